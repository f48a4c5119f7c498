/*
 * Builds the props of a western film set: house fronts, a painted mountain, lamps, a water tower,
 * cactuses and small furniture. AddTo registers a named delegate for each model, and simple ones
 * are built right in their lambda. Shapes needed more than once have a method of their own: Front
 * serves the four houses, Cactus the two round cactuses, and Props sets the wooden supports behind
 * both the houses and the mountain. The public side of a front or the mountain faces +z and its
 * supports stand towards -z. Nothing is kept between calls except what the lambdas capture.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>"One More Take": the set of a western that was never finished. Houses are one wall deep.</summary>
static class WesternModels
{
    public static void AddTo(ModelRecipes all)
    {
        all.Add("Front.Hotel", (mesh, palette) => Front(mesh, palette.Warm, Paint.Cream, 14, 13, 2));
        all.Add("Front.Bakery", (mesh, palette) => Front(mesh, Rgba.Of(0xF0C46A), palette.Cool, 11, 9, 1));
        all.Add("Front.Bank", (mesh, palette) => Front(mesh, palette.Cool, Paint.Cream, 13, 10.5f, 1));
        all.Add("Front.Tearoom", (mesh, palette) => Front(mesh, Rgba.Of(0xC98AA8), palette.Warm, 12, 11.5f, 2));
        all.Add("CanvasMountain", (mesh, palette) =>
        {
            // Painted, a little crumpled, held up from behind.
            Rgba[] layers = [palette.Land.Shade(0.74f), palette.Land.Shade(0.86f), palette.Plants.Shade(0.9f)];
            // Outlines from left to right, one for each entry in layers, from the back to the
            // front. The x values must rise within an outline, since the plates below are built
            // from neighbouring points and would be turned over if the order were reversed.
            Vector2[][] hills =
            [
                [new(-22, 0), new(-14, 13), new(-9, 13), new(-5, 8), new(3, 21), new(9, 21), new(14, 10), new(22, 0)],
                [new(-22, 0), new(-18, 7), new(-8, 9.5f), new(0, 5), new(9, 11), new(17, 7), new(22, 0)],
                [new(-22, 0), new(-12, 3.4f), new(-2, 2.2f), new(8, 4), new(22, 0)],
            ];
            for (var layer = 0; layer < hills.Length; layer++)
                for (var i = 0; i + 1 < hills[layer].Length; i++)
                {
                    var (a, b, z) = (hills[layer][i], hills[layer][i + 1], layer * 0.3f);
                    // Each pair of points becomes one upright plate reaching down to -0.3, so that
                    // even an end point at height 0 leaves some board below the ground line.
                    // Layers are 0.3 apart and plates 0.25 thick, which keeps them from cutting
                    // into each other.
                    using (mesh.At(0, 0, z)) mesh.Plate([new(a.X, -0.3f), new(b.X, -0.3f), b, a], 0.25f, layers[layer].Shade(i % 2 == 0 ? 1 : 1.05f));
                }
            // Snow on the highest peak, in the plane of the rearmost layer. It is 0.3 thick
            // against the 0.25 of the painted board, so it stands out instead of sharing its
            // surface.
            for (var i = 0; i < 2; i++) mesh.Plate(
                [new(3 + i * 2.6f, 17.4f + i), new(5 + i * 2.6f, 17 + i), new(6.4f + i * 1.6f, 20.8f), new(3.6f + i * 2, 20.8f)], 0.3f, Paint.White);
            Props(mesh, [-15, -6, 5, 14], 9);
        });
        all.Add("SunLamp", mesh =>
        {
            for (var i = 0; i < 3; i++) using (mesh.At(0, 0, 0, i * 120)) mesh.Beam(new(0, 0, 4), new(0, 13, 0), 0.4f, Paint.Iron);
            mesh.Column(0, 12, 0, 0.35f, 0.35f, 5, Paint.Iron, 7);
            // A pitch of 90 would point the lamp level, so 74 leaves it facing 16 degrees above
            // the horizon. The twelve flaps are placed in the same frame and tilt with it.
            using (mesh.At(0, 19, 0, pitch: 74))
            {
                mesh.Column(0, -1, 0, 4, 4.6f, 1.6f, Paint.Coal, 16);
                mesh.Column(0, 0.61f, 0, 4, 4, 0.2f, Rgba.Of(0xFFF8D0), 16);
                for (var i = 0; i < 12; i++) using (mesh.At(0, 0.3f, 0, i * 30)) mesh.Box(0, 0, 5.4f, 1, 0.4f, 1.6f, Paint.Orange, 0.1f);
            }
            mesh.Pipe([new(0, 0.1f, 3), new(3, 0, 5), new(6, 0, 4.4f), new(9, 0, 6)], 0.22f, Paint.Coal, 4);
        });
        all.Add("WaterTower", (mesh, palette) =>
        {
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(1, 1), (-1, 1), (1, -1), (-1, -1)])
                mesh.Beam(new(x * 4.4f, -0.3f, z * 4.4f), new(x * 3, 12, z * 3), 0.7f, Paint.Wood);
            // The braces draw in by 0.1 for each unit of height to follow the legs, which lean in
            // by 1.4 over 12.3. They start 3.5 from the middle at height 4 and 3.1 at height 8.
            foreach (var y in (ReadOnlySpan<float>)[4, 8])
                foreach (var yaw in (ReadOnlySpan<float>)[0, 90, 180, 270])
                using (mesh.At(0, y, 0, yaw)) mesh.Beam(new(-3.9f + y * 0.1f, 0, 3.9f - y * 0.1f), new(3.6f - y * 0.1f, 3.4f, 3.5f - y * 0.1f), 0.35f,
                Paint.Wood);
            mesh.Column(0, 11.7f, 0, 5.6f, 5.6f, 0.5f, Paint.Plank, 14);
            // The angle needs 360f, because whole-number division would make the steps uneven. A
            // ring of 14 with its outer faces at 4.3 + 0.25 = 4.55 needs staves about 2.08 wide,
            // so 2.1 closes it with a slight overlap.
            for (var i = 0; i < 14; i++) using (mesh.At(0, 12.2f, 0, i * 360f / 14))
                mesh.Box(0, 0, 4.3f, 2.1f, 7, 0.5f, i % 2 == 0 ? Paint.Plank : Paint.Wood.Shade(1.1f));
            foreach (var y in (ReadOnlySpan<float>)[13.4f, 17.4f]) mesh.Column(0, y, 0, 4.72f, 4.72f, 0.4f, Paint.Iron, 14);
            mesh.Column(0, 19.2f, 0, 5.3f, 0.4f, 3, palette.Warm, 14);
            // It never held water.
            Rgba[] confetti = [palette.Warm, palette.Cool, Paint.Yellow, Paint.Pink, Paint.Green, Paint.White];
            var random = new Random(4);
            for (var i = 0; i < 60; i++)
            {
                // fall is how far a piece has dropped and side where it lies across the stream. At
                // fall 0 they start at height 15 within 0.4 of the middle in z; at fall 1 they lie
                // on the ground, spread over 2.4 to either side.
                var (fall, side) = (random.NextSingle(), random.NextSingle() * 2 - 1);
                using (mesh.At(5.2f + fall * 2 + side * fall, 15 - fall * 15, 1.4f + side * (0.4f + fall * 2), random.Next(360), random.Next(90)))
                    mesh.Box(0, 0, 0, 0.45f, 0.08f, 0.45f, confetti[i % 6]);
            }
            using (mesh.At(4.2f, 14.6f, 1.4f, roll: -62)) mesh.Column(0, 0, 0, 0.7f, 0.6f, 1.8f, Paint.Iron, 9);
        });
        all.Add("HorseStatue", mesh =>
        {
            mesh.Box(0, -0.2f, 0, 7, 1, 9, Paint.Cream, 0.2f);
            mesh.Box(0, 0.8f, 0, 5, 3, 7, Paint.Cream.Shade(0.95f), 0.2f);
            mesh.Box(0, 1.6f, 3.55f, 3, 1.3f, 0.12f, Paint.Brass);
            // Stands at 3.8, the top of the plinth (0.8 + 3), so a change to the plinth's height
            // has to move the horse too.
            using (mesh.At(0, 3.8f, -0.4f, scale: 1.7f)) ClassicModels.Horse(mesh, Paint.Gold, Paint.Gold.Shade(1.25f));
        });
        all.Add("RaffleStand", (mesh, palette) =>
        {
            mesh.Box(0, 0, 0, 9, 0.7f, 5, Paint.Plank, 0.15f);
            mesh.Box(0, 0.7f, 0, 8, 0.35f, 4, palette.Warm, 0.1f);
            using (mesh.At(0, 1, 0, scale: 1.25f)) IconModels.RaffleWheel(mesh);
        });
        all.Add("Cactus.0", (mesh, palette) => Cactus(mesh, palette.Plants, 5.4f));
        all.Add("Cactus.1", (mesh, palette) => { using (mesh.At(0, 0, 0, yaw: 70)) Cactus(mesh, palette.Plants.Shade(1.1f), 3.6f); });
        all.Add("Cactus.Paper", (mesh, palette) =>
        {
            // Cut out of board, with its stand.
            mesh.Plate([new(-0.8f, -0.2f), new(0.8f, -0.2f), new(0.8f, 4.6f), new(0, 5.4f), new(-0.8f, 4.6f)], 0.2f, palette.Plants);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 1.7f, 1.9f, 0.1f, 0.8f, 2.2f, 0.2f, palette.Plants);
            mesh.Box(0, 1.9f, 0.1f, 3.6f, 0.8f, 0.2f, palette.Plants);
            mesh.Beam(new(0, 3, 0), new(0, 0, -2), 0.25f, Paint.Plank);
        });
        all.Add("FilmCamera", mesh =>
        {
            for (var i = 0; i < 3; i++) using (mesh.At(0, 0, 0, i * 120 + 60)) mesh.Beam(new(0, 0, 1.7f), new(0, 3.6f, 0), 0.24f, Paint.Wood);
            mesh.Box(0, 3.6f, 0, 1.2f, 1.5f, 2.2f, Paint.Coal, 0.15f);
            using (mesh.At(0, 4.3f, 1.1f, pitch: 90)) mesh.Column(0, 0, 0, 0.45f, 0.6f, 0.8f, Paint.Iron, 10);
            // The reels' axes lie across the camera after the roll, and starting at -0.3 with a
            // length of 0.6 centres them. At 5.9 with radius 0.85 they reach down to 5.05 and just
            // sink into the body, whose top is at 5.1.
            foreach (var z in (ReadOnlySpan<float>)[-0.8f, 0.6f])
                using (mesh.At(0, 5.9f, z, roll: 90)) mesh.Column(0, -0.3f, 0, 0.85f, 0.85f, 0.6f, Paint.Iron, 12, 0.08f);
        });
        all.Add("DirectorChair", (mesh, palette) =>
        {
            foreach (var x in (ReadOnlySpan<float>)[-0.9f, 0.9f])
            {
                mesh.Beam(new(x, 0, 0.8f), new(x, 1.7f, -0.7f), 0.18f, Paint.Plank);
                mesh.Beam(new(x, 0, -0.8f), new(x, 1.7f, 0.7f), 0.18f, Paint.Plank);
                mesh.Box(x, 1.7f, -0.7f, 0.18f, 1.9f, 0.18f, Paint.Plank);
                mesh.Box(x, 2.3f, 0, 0.22f, 0.16f, 1.7f, Paint.Plank);
            }
            mesh.Box(0, 1.6f, 0, 1.9f, 0.14f, 1.5f, palette.Warm);
            mesh.Box(0, 2.6f, -0.75f, 1.9f, 0.9f, 0.14f, palette.Warm);
        });
        all.Add("Spotlight", mesh =>
        {
            for (var i = 0; i < 3; i++) using (mesh.At(0, 0, 0, i * 120)) mesh.Beam(new(0, 0, 1.6f), new(0, 2, 0), 0.2f, Paint.Iron);
            mesh.Column(0, 1.8f, 0, 0.16f, 0.16f, 4, Paint.Iron, 6);
            // At 105 degrees the lamp points 15 below level, towards the ground in front of it.
            using (mesh.At(0, 6, 0, pitch: 105))
            {
                mesh.Column(0, -0.9f, 0, 0.8f, 1, 1.8f, Paint.Coal, 10);
                mesh.Column(0, 0.91f, 0, 0.85f, 0.85f, 0.06f, Paint.Lamp, 10);
            }
        });
        all.Add("Tumbleweed", mesh => {
            // Seven rings about one centre, each turned further than the last on two axes, make a
            // loose ball. Centre height and radius are both 0.9, so it rests on the ground.
            for (var i = 0; i < 7; i++) using (mesh.At(0, 0.9f, 0, i * 52, i * 41)) mesh.Ring(0, 0, 0, 0.9f, 0.07f, Rgba.Of(0xB98A54), 9, 3); });
        all.Add("Trough", mesh =>
        {
            mesh.Box(0, 0.2f, 0, 4.4f, 1.3f, 1.6f, Paint.Wood, 0.1f);
            // The trough is a solid box with its top at 1.5, so the water is a thin sheet laid on
            // it at 1.51.
            mesh.Box(0, 1.51f, 0, 3.9f, 0.02f, 1.1f, Rgba.Of(0x7FC6D4));
            foreach (var x in (ReadOnlySpan<float>)[-2.6f, 2.6f]) mesh.Box(x, 0, -1.4f, 0.3f, 3, 0.3f, Paint.Plank);
            mesh.Box(0, 2.6f, -1.4f, 5.6f, 0.25f, 0.25f, Paint.Plank);
        });
    }

    /// <summary>
    /// For each x it builds a triangle behind the scenery: a post, a brace from 80 percent of the
    /// height, and a foot beam half as long as the height. With height 9 the brace runs from 7.2
    /// down to z -4.5, where the sandbag lies.
    /// </summary>
    static void Props(MeshBuilder mesh, ReadOnlySpan<float> places, float height)
    {
        foreach (var x in places)
        {
            mesh.Box(x, -0.2f, -0.3f, 0.45f, height, 0.45f, Paint.Plank);
            mesh.Beam(new(x, height * 0.8f, -0.3f), new(x, 0, -height * 0.5f), 0.4f, Paint.Plank);
            mesh.Box(x, -0.2f, -height * 0.25f, 0.4f, 0.35f, height * 0.5f, Paint.Wood);
            mesh.Box(x, 0.1f, -height * 0.5f, 1.2f, 0.7f, 0.8f, Rgba.Of(0xC9B98A), 0.2f); // a sandbag
        }
    }

    /// <summary>
    /// Proportions follow width and height, but doors, windows and the sign keep fixed heights.
    /// floors adds the upper windows and lifts the sign by 0.2; it doesn't raise the wall. Upper
    /// windows end at 9.3, so a front with two floors needs a height well above that.
    /// </summary>
    static void Front(MeshBuilder mesh, Rgba wall, Rgba trim, float width, float height, int floors)
    {
        mesh.Box(0, -0.2f, 2, width + 0.8f, 0.6f, 4.4f, Paint.Plank, 0.08f);
        mesh.Box(0, 0, 0, width, height, 0.5f, wall, 0.05f);
        // The strips are a little deeper than the wall and moved forward, so they stand out 0.03
        // at the front and stay hidden at the back.
        for (var y = 0.9f; y < height - 1; y += 0.95f) mesh.Box(0, y, 0.02f, width, 0.08f, 0.52f, wall.Shade(0.88f));
        mesh.Box(0, height - 0.3f, 0.1f, width + 0.9f, 0.8f, 1, trim, 0.1f);
        mesh.Box(0, height + 0.4f, 0.05f, width * 0.56f, 1.9f, 0.6f, wall, 0.08f);
        mesh.Box(0, height + 2.2f, 0.1f, width * 0.6f, 0.5f, 0.9f, trim, 0.08f);
        mesh.Box(0, 4.7f + (floors - 1) * 0.2f, 0.4f, width * 0.66f, 1.3f, 0.3f, Paint.Cream, 0.08f);
        // Six blocks stand for lettering. They span 5 * 0.09 + 0.055, about half the width, and so
        // fit the sign, which takes 0.66 of it.
        for (var i = 0; i < 6; i++) mesh.Box((i - 2.5f) * width * 0.09f, 5 + (floors - 1) * 0.2f, 0.56f, width * 0.055f, 0.7f, 0.1f, trim.Shade(0.6f));
        mesh.Door(0, 0.25f, 2.2f, 3.4f, trim.Shade(0.85f));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Window(side * width * 0.33f, 1.5f, 0.25f, 2, 2, trim);
            if (floors > 1) mesh.Window(side * width * 0.26f, 7.2f, 0.25f, 1.9f, 2.1f, trim);
            mesh.Box(side * (width / 2 - 0.2f), 0.3f, 3.8f, 0.35f, 4, 0.35f, trim);
        }
        using (mesh.At(0, 4.2f, 2.2f, pitch: 9)) mesh.Box(0, 0, 0, width + 0.4f, 0.3f, 4.2f, trim, 0.06f);
        Props(mesh, [-width * 0.32f, width * 0.32f], height * 0.85f);
    }

    /// <summary>
    /// Arms start at 0.35 and 0.5 of the height and rise by 0.4 of it, so their tips stay below the
    /// top of the trunk. Their reach and thickness are fixed, which makes a short cactus look
    /// stouter.
    /// </summary>
    static void Cactus(MeshBuilder mesh, Rgba green, float height)
    {
        mesh.Column(0, -0.3f, 0, 0.85f, 0.75f, height, green, 8, 0.3f);
        foreach (var (side, y) in (ReadOnlySpan<(float, float)>)[(-1, height * 0.35f), (1, height * 0.5f)])
        {
            mesh.Beam(new(0, y, 0), new(side * 1.7f, y, 0), 0.95f, green, 7);
            mesh.Column(side * 1.7f, y - 0.45f, 0, 0.5f, 0.45f, height * 0.4f, green, 7, 0.2f);
        }
        mesh.Ball(0, height - 0.2f, 0.2f, 0.35f, Paint.Pink, 6);
    }
}

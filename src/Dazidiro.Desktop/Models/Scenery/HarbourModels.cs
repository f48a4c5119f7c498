/*
 * Registers the recipes for the harbour's boats, its lighthouse and the gear on the sand and the
 * quay. Stranded boats are the ordinary ones with other colours, drawn inside a tilted placing, so
 * a change to a boat shows in both. Ferry and Cutter get their shape from Hull, which spans a skin
 * over half an outline and its mirror image. Stall and Flat serve more than one model and are open
 * to other classes; Stall leaves the goods to its caller.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>"Low Tide": a harbour that the sea has left, with everything that swam in it.</summary>
static class HarbourModels
{
    public static void AddTo(ModelRecipes all)
    {
        all.Add("Ferry", (mesh, palette) => Ferry(mesh, palette, clean: true));
        // The tilt takes in everything that Ferry draws, flag and hay too, as the placings inside
        // it build on this one.
        all.Add("Ferry.Tilted", (mesh, palette) => { using (mesh.At(0, 0.4f, 0, yaw: 4, roll: -13)) Ferry(mesh, palette, clean: false); });
        all.Add("Cutter", (mesh, palette) => Cutter(mesh, palette.Warm, palette.Cool));
        all.Add("Cutter.Tilted", (mesh, palette) =>
            { using (mesh.At(0, 0.2f, 0, roll: 17)) Cutter(mesh, Rgba.Lerp(palette.Warm, Paint.Rust, 0.5f), Paint.Steel); });
        all.Add("Rowboat", (mesh, palette) => GarageModels.RowingBoat(mesh, palette.Cool));
        all.Add("Rowboat.Tilted", (mesh, palette) => { using (mesh.At(0, 0.1f, 0, roll: -18)) GarageModels.RowingBoat(mesh, palette.Warm); });
        all.Add("Lighthouse", Lighthouse);
        all.Add("Lighthouse.Light", mesh =>
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                mesh.Profile(0, 0.9f, side > 0 ? [new(0.7f, -0.3f), new(7, -0.9f), new(7, 0.9f), new(0.7f, 0.3f)]
                : [new(-0.7f, 0.3f), new(-7, 0.9f), new(-7, -0.9f), new(-0.7f, -0.3f)], Rgba.Of(0xFFF6CF));
        }, 24);
        all.Add("Buoy", (mesh, palette) => Buoy(mesh, palette.Warm, Paint.White));
        all.Add("Buoy.Old", (mesh, _) => { using (mesh.At(0, 0, 0, roll: 24)) Buoy(mesh, Rgba.Of(0xB98A7C), Rgba.Of(0xC9C3B8)); });
        all.Add("Anchor", mesh =>
        {
            using (mesh.At(0, 0.3f, 0, pitch: -16))
            {
                mesh.Box(0, 0, 0, 0.55f, 5, 0.45f, Paint.Iron, 0.1f);
                mesh.Box(0, 3.9f, 0, 2.8f, 0.45f, 0.45f, Paint.Iron, 0.1f);
                using (mesh.At(0, 5.4f, 0, pitch: 90)) mesh.Ring(0, 0, 0, 0.55f, 0.17f, Paint.Iron, 10, 4);
                mesh.Pipe([new(-2.3f, 1.9f, 0), new(-1.6f, 0.6f, 0), new(0, 0.1f, 0), new(1.6f, 0.6f, 0), new(2.3f, 1.9f, 0)], 0.55f, Paint.Iron, 6);
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    using (mesh.At(side * 2.2f, 1.9f, 0, roll: -side * 25)) mesh.Column(0, 0, 0, 0.6f, 0.02f, 1.1f, Paint.Iron, 4);
            }
        });
        all.Add("Bollard", mesh =>
        {
            mesh.Column(0, -0.1f, 0, 0.7f, 0.5f, 1.3f, Paint.Coal, 10);
            mesh.Column(0, 1.1f, 0, 0.85f, 0.75f, 0.5f, Paint.Coal, 10, 0.1f);
        });
        all.Add("Ropes", mesh =>
        {
            // Each ring is higher by 0.3 and narrower by 0.08, and so the coil tapers upwards.
            for (var i = 0; i < 3; i++) mesh.Ring(0, 0.2f + i * 0.3f, 0, 1.05f - i * 0.08f, 0.2f, i % 2 == 0 ? Rgba.Of(0xDDBE86) : Rgba.Of(0xCFAE74), 12, 4);
            mesh.Ring(2.3f, 0.2f, 0.6f, 0.8f, 0.18f, Paint.Red, 12, 4);
            mesh.Ring(2.3f, 0.5f, 0.6f, 0.75f, 0.18f, Paint.Cream, 12, 4);
        });
        all.Add("Ropes.Loose", mesh =>
        {
            Span<Vector3> rope = stackalloc Vector3[18];
            for (var i = 0; i < rope.Length; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 1.15f);
                // Remainders by 5, 3 and 4 make a tangle without chance: together they repeat only
                // after 60 steps, and the rope has 18. Point 7 has the factors 1.6 in x and 2.05
                // in z and lies at 0.24.
                rope[i] = new(cos * (0.6f + i % 5 * 0.5f), 0.12f + i % 3 * 0.12f, sin * (0.7f + i % 4 * 0.45f));
            }
            mesh.Pipe(rope, 0.24f, Rgba.Of(0xCFAE74), 4);
        });
        all.Add("LobsterPots", (mesh, palette) =>
        {
            // The third pot is raised by 1.35 to rest on the hoops of the other two, which end at
            // 1.3.
            foreach (var (x, y, z, yaw) in (ReadOnlySpan<(float, float, float, float)>)[(0, 0, 0, 10), (2.2f, 0, 0.4f, -14), (1, 1.35f, 0.1f, 30)])
                using (mesh.At(x, y, z, yaw))
                {
                    mesh.Profile(0, 1.9f, [new(-0.7f, 0), new(0.7f, 0), new(0.7f, 0.7f), new(0.3f, 1.2f), new(-0.3f, 1.2f), new(-0.7f, 0.7f)],
                        palette.Cool.Shade(0.8f));
                    foreach (var end in (ReadOnlySpan<float>)[-0.9f, 0, 0.9f])
                        mesh.Profile(end, 0.16f, [new(-0.78f, 0), new(0.78f, 0), new(0.78f, 0.75f), new(0.35f, 1.3f), new(-0.35f, 1.3f), new(-0.78f, 0.75f)],
                        Paint.Plank);
                }
        });
        all.Add("Lifebelt", mesh =>
        {
            mesh.Box(0, -0.1f, -0.3f, 0.3f, 3.6f, 0.3f, Paint.Cream, 0.05f);
            // The ring is worked out lying flat, and pitch 90 stands it up. Eight beams, an even
            // count, let red and white alternate all the way round.
            using (mesh.At(0, 2.6f, 0, pitch: 90))
                for (var i = 0; i < 8; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
                    var (nextSin, nextCos) = MathF.SinCos((i + 1) * MathF.Tau / 8);
                    mesh.Beam(new(cos * 0.95f, 0, sin * 0.95f), new(nextCos * 0.95f, 0, nextSin * 0.95f), 0.42f, i % 2 == 0 ? Paint.Red : Paint.White, 6);
                }
        });
        all.Add("Puddle", (mesh, _) => Flat(mesh, 3, 2, Rgba.Of(0xB5E3EA)));
        all.Add("Raked", (mesh, palette) =>
        {
            for (var i = 0; i < 5; i++) mesh.Pipe(
                [new(-5, 0.02f, -3 + i * 1.5f), new(-2, 0.02f, -2.5f + i * 1.5f), new(2, 0.02f, -3.5f + i * 1.5f), new(5, 0.02f, -3 + i * 1.5f)], 0.2f,
                palette.Land.Shade(1.7f), 4);
        });
        // i / 3 is a division of whole numbers, so the plants stand in two rows of three, and each
        // is turned by 60 degrees more.
        all.Add("Seaweed", mesh => { for (var i = 0; i < 6; i++) using (mesh.At(i % 3 * 0.8f - 0.8f, -0.2f, i / 3 * 0.9f, i * 60, 55)) mesh.Column(0, 0, 0,
            0.3f, 0.05f, 2, Rgba.Of(0x5F8F5A).Shade(1 + i % 2 * 0.1f), 4); });
        // The star is made standing, so pitch -90 lays it on its back.
        all.Add("Starfish", mesh => { using (mesh.At(0, 0.02f, 0, pitch: -90)) BoxModels.Star(mesh, 0.9f, 0.12f, Paint.Orange); });
        all.Add("Gull", mesh =>
        {
            mesh.Ball(0, 0.7f, 0, 0.5f, Paint.White, 7, 0.8f);
            mesh.Ball(0, 1.25f, 0.42f, 0.32f, Paint.White, 7);
            mesh.Column(0, 1.2f, 0.7f, 0.1f, 0.02f, 0.1f, Paint.Orange, 4);
            using (mesh.At(0, 1.22f, 0.68f, pitch: 90)) mesh.Column(0, 0, 0, 0.1f, 0.02f, 0.35f, Paint.Orange, 4);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                mesh.Box(side * 0.42f, 0.6f, -0.15f, 0.15f, 0.35f, 1.1f, Paint.Steel, 0.05f);
                mesh.Box(side * 0.18f, 0, 0, 0.08f, 0.4f, 0.08f, Paint.Orange);
            }
        });
        all.Add("Slipway", (mesh, palette) =>
        {
            foreach (var x in (ReadOnlySpan<float>)[-1.5f, 1.5f]) mesh.Beam(new(x, 0.2f, -7), new(x, 1.6f, 7), 0.45f, Paint.Iron);
            // The sleepers climb with the rails, which rise by 1.4 over a length of 14, so by 0.1
            // per unit.
            for (var z = -6f; z < 7; z += 2) mesh.Box(0, -0.2f + (z + 7) * 0.1f, z, 4.6f, 0.4f, 0.7f, Paint.Wood, 0.06f);
            // The pitch is the angle of that slope, whose tangent is 0.1; a change to the rails
            // must be carried over to both the sleepers and the boat.
            using (mesh.At(0, 1.7f, 0, pitch: -5.7f)) GarageModels.RowingBoat(mesh, palette.Warm);
        });
        all.Add("BreadStall", (mesh, palette) => Stall(mesh, palette.Warm, stall =>
        {
            // The remainder by 2 sets the loaves in two staggered rows, and every third one is
            // baked darker.
            for (var i = 0; i < 6; i++) stall.Ball(-1.9f + i * 0.75f, 2.3f, i % 2 * 0.5f - 0.1f, 0.42f, i % 3 == 0 ? Rgba.Of(0xC98240) : Rgba.Of(0xE0A458), 7,
                0.7f);
        }));
        all.Add("Pier", mesh =>
        {
            // Five planks, 0.8 apart and 0.74 wide, fill the 4 units with narrow gaps; those at
            // 1.6 and 2.4 are the lighter ones.
            for (var z = 0f; z < 4; z += 0.8f)
                mesh.Box(0, 0.1f, z + 0.4f, 6, 0.3f, 0.74f, z is > 1.5f and < 2.5f ? Paint.Plank : Paint.Plank.Shade(0.94f), 0.04f);
            foreach (var x in (ReadOnlySpan<float>)[-2.8f, 2.8f]) mesh.Column(x, -0.4f, 0.3f, 0.4f, 0.36f, 1.7f, Paint.Wood, 7);
        });
    }

    /// <summary>A counter under a striped roof; what it sells lies on y = 2.</summary>
    public static void Stall(MeshBuilder mesh, Rgba colour, Action<MeshBuilder> goods)
    {
        mesh.Box(0, 0, 0, 5, 1.8f, 1.7f, Paint.Plank, 0.1f);
        mesh.Box(0, 0.4f, 0.87f, 4.2f, 0.9f, 0.08f, colour, 0.04f);
        mesh.Box(0, 1.8f, 0, 5.4f, 0.22f, 2.1f, Paint.Cream, 0.06f);
        foreach (var x in (ReadOnlySpan<float>)[-2.4f, 2.4f]) mesh.Box(x, 0, -1, 0.25f, 4.8f, 0.25f, Paint.Cream);
        // The pitch lets the roof fall towards the front. Seven stripes, an odd count, put the
        // stall's colour at both ends.
        using (mesh.At(0, 4.5f, -0.1f, pitch: 16))
            for (var i = 0; i < 7; i++) mesh.Box(-2.55f + i * 0.85f, 0, 0, 0.85f, 0.16f, 3, i % 2 == 0 ? colour : Paint.Cream);
        // Called after the roof's placing has ended, or the goods would be tilted with it.
        goods(mesh);
    }

    /// <summary>A flat patch on the land, oval.</summary>
    public static void Flat(MeshBuilder mesh, float width, float depth, Rgba colour, float y = -0.24f)
    {
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            var (nextSin, nextCos) = MathF.SinCos((i + 1) * MathF.Tau / 12);
            mesh.Triangle(new(0, y, 0), new(nextCos * width, y, nextSin * depth), new(cos * width, y, sin * depth), colour);
        }
    }

    /// <summary>A hull along +Z from its keel to the rim, the rim outline given for its left half from stern to bow.</summary>
    static void Hull(MeshBuilder mesh, ReadOnlySpan<Vector2> half, float height, Rgba colour, Rgba belly)
    {
        for (var i = 0; i + 1 < half.Length; i++)
            foreach (var side in (ReadOnlySpan<float>)[1, -1])
            {
                // Part runs from 0 at the keel to 1 at the rim. The keel has 55 percent of the
                // width and 88 percent of the length, and only the rim is lifted towards the bow.
                // For the ferry's stern (4.6, -17) the keel is at x = 2.53 and z = -14.96, and the
                // bow's rim rises from 5.2 to about 6.57.
                Vector3 At(Vector2 p, float part) =>
                    new(side * p.X * (0.55f + 0.45f * part), height * part + (part > 0.9f ? MathF.Max(0, p.Y) * 0.07f : 0), p.Y * (0.88f + 0.12f * part));
                // The points come in as arguments because a local function cannot capture a span.
                void Strip(float low, float high, Rgba paint, Vector2 a, Vector2 b)
                {
                    // Mirroring turns the sense of the corners round, so the other side lists them
                    // in reverse to keep facing outwards.
                    if (side > 0) mesh.Quad(At(b, low), At(a, low), At(a, high), At(b, high), paint);
                    else mesh.Quad(At(a, low), At(b, low), At(b, high), At(a, high), paint);
                }
                Strip(0, 0.4f, belly, half[i], half[i + 1]);
                Strip(0.4f, 0.5f, Paint.White, half[i], half[i + 1]);
                Strip(0.5f, 1, colour, half[i], half[i + 1]);
                // The deck from the middle out.
                var (a1, b1) = (At(half[i], 1), At(half[i + 1], 1));
                var (m1, m2) = (a1 with { X = 0 }, b1 with { X = 0 });
                // The deck lies 0.4 below the rim, and the callers must set their loads by that:
                // the ferry's is at 5.2 - 0.4 = 4.8.
                if (side > 0) mesh.Quad(m1 - Vector3.UnitY * 0.4f, m2 - Vector3.UnitY * 0.4f, b1 - Vector3.UnitY * 0.4f, a1 - Vector3.UnitY * 0.4f,
                    Paint.Plank);
                else mesh.Quad(a1 - Vector3.UnitY * 0.4f, b1 - Vector3.UnitY * 0.4f, m2 - Vector3.UnitY * 0.4f, m1 - Vector3.UnitY * 0.4f, Paint.Plank);
                mesh.Beam(a1, b1, 0.35f, Paint.White);
            }
        var stern = half[0];
        // Repeats the keel's factors 0.55 and 0.88 by hand, so they must change together with
        // those in At. It leaves out the lift, which is right only while the stern lies at z = 0
        // or less.
        mesh.Quad(new(-stern.X * 0.55f, 0, stern.Y * 0.88f), new(-stern.X, height, stern.Y), new(stern.X, height, stern.Y),
            new(stern.X * 0.55f, 0, stern.Y * 0.88f), colour.Shade(0.9f));
    }

    /// <summary>
    /// Clean only chooses colours; the dirty ferry has the same shape, with its red and its hull
    /// mixed with rust.
    /// </summary>
    static void Ferry(MeshBuilder mesh, Palette palette, bool clean)
    {
        var (white, red) = clean ? (Paint.White, palette.Warm) : (Rgba.Of(0xD8CDBB), Rgba.Lerp(palette.Warm, Paint.Rust, 0.45f));
        Hull(mesh, [new(4.6f, -17), new(5.4f, -10), new(5.6f, 4), new(4.4f, 12), new(2.2f, 17), new(0.1f, 19.5f)], 5.2f,
            clean ? palette.Cool : Rgba.Lerp(palette.Cool, Paint.Rust, 0.35f), red);
        mesh.Box(0, 4.8f, 1, 8, 3, 16, white, 0.3f);
        // Six windows per side, from z = -5.4 to 7.1, within the house that reaches from -7 to 9.
        for (var z = -5.4f; z < 8; z += 2.5f) foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 4, 6, z, 0.14f, 1.1f, 1.5f, Paint.Pane, 0.05f);
        mesh.Box(0, 7.8f, 4.6f, 6.4f, 2.6f, 6, white, 0.3f);
        mesh.Box(0, 8.7f, 7.6f, 5.4f, 1.1f, 0.16f, Paint.Pane, 0.05f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 3.2f, 8.7f, 5, 0.16f, 1.1f, 4.4f, Paint.Pane, 0.05f);
        mesh.Box(0, 10.4f, 4.6f, 7, 0.4f, 6.6f, red, 0.12f);
        mesh.Column(0, 7.8f, -2.6f, 1.7f, 1.45f, 5.4f, red, 12);
        // The band is about 0.05 wider than the funnel, which has narrowed to some 1.55 here.
        mesh.Column(0, 11, -2.6f, 1.6f, 1.56f, 0.9f, Paint.White, 12);
        mesh.Column(0, 12.9f, -2.6f, 1.5f, 1.5f, 0.6f, Paint.Coal, 12);
        // The hay that it was taking somewhere.
        foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(-2, 4.8f, -12), (1.6f, 4.8f, -12.6f), (-0.2f, 4.8f, -9.6f), (2.4f, 4.8f, -9.4f),
            (-2.6f, 4.8f, -9), (0, 6.6f, -11.4f), (1.4f, 6.6f, -9.8f)])
            using (mesh.At(x, y, z, yaw: x * 20)) mesh.Box(0, 0, 0, 2.5f, 1.8f, 2, Rgba.Of(0xE9C766).Shade(0.95f + y * 0.015f), 0.2f);
        mesh.Flag(0, 4.9f, 16, 4, palette.Warm);
    }

    static void Cutter(MeshBuilder mesh, Rgba colour, Rgba cabin)
    {
        Hull(mesh, [new(1.9f, -5), new(2.2f, -1), new(1.7f, 3), new(0.1f, 6)], 2.5f, colour, colour.Shade(0.7f));
        mesh.Box(0, 2.2f, -1.6f, 2.4f, 2.4f, 2.8f, Paint.White, 0.2f);
        mesh.Box(0, 3.3f, -0.2f, 1.9f, 0.9f, 0.14f, Paint.Pane, 0.04f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 1.2f, 3.3f, -1.6f, 0.14f, 0.9f, 1.8f, Paint.Pane, 0.04f);
        mesh.Box(0, 4.6f, -1.6f, 2.8f, 0.3f, 3.2f, cabin, 0.1f);
        mesh.Column(0, 2.2f, 1.6f, 0.2f, 0.14f, 6.4f, Paint.Plank, 6);
        // The spar ends at (5.4, 4.4) in y and z, where the stay from the mast at 8.4 meets it;
        // move one and the other must follow.
        mesh.Beam(new(0, 3.4f, 1.6f), new(0, 5.4f, 4.4f), 0.2f, Paint.Plank);
        mesh.Beam(new(0, 8.4f, 1.6f), new(0, 5.4f, 4.4f), 0.08f, Paint.Cream);
        mesh.Beam(new(0, 8.4f, 1.6f), new(0, 2.4f, -4.6f), 0.08f, Paint.Cream);
    }

    /// <summary>
    /// The cones stand on each other, and each begins with the radius at which the one below ends,
    /// 0.85 and then 0.5, so the sides run on without a step.
    /// </summary>
    static void Buoy(MeshBuilder mesh, Rgba one, Rgba two)
    {
        using (mesh.At(0, -0.2f, 0)) mesh.Turned([new(0, 0), new(1.1f, 0.4f), new(1.5f, 1.2f), new(1.3f, 1.7f)], one.Shade(0.9f), 10);
        mesh.Column(0, 1.4f, 0, 1.25f, 0.85f, 1.2f, one, 10);
        mesh.Column(0, 2.6f, 0, 0.85f, 0.5f, 1, two, 10);
        mesh.Column(0, 3.6f, 0, 0.5f, 0.25f, 0.8f, one, 10);
        mesh.Ball(0, 4.7f, 0, 0.42f, Paint.Lamp, 8);
    }

    static void Lighthouse(MeshBuilder mesh, Palette palette)
    {
        for (var i = 0; i < 6; i++)
        {
            // The top of each ring is the foot of the next, 3.35 after the first, so the tower
            // narrows smoothly. Six rings of 3.3 from -0.3 end at 19.5, where the gallery begins.
            var (low, high) = (3.6f - i * 0.25f, 3.35f - i * 0.25f);
            mesh.Column(0, -0.3f + i * 3.3f, 0, low, high, 3.3f, i % 2 == 0 ? Paint.White : palette.Warm, 12);
        }
        mesh.Column(0, 19.5f, 0, 3.2f, 3.2f, 0.5f, Paint.Coal, 12, 0.1f);
        for (var i = 0; i < 12; i++) using (mesh.At(0, 20, 0, i * 30)) mesh.Box(0, 0, 3, 0.14f, 1, 0.14f, Paint.White);
        mesh.Column(0, 20, 0, 1.8f, 1.8f, 2.6f, Paint.Lamp, 10);
        // Five bars, 72 degrees apart, are as high as the lamp and end under the roof at 22.6.
        for (var i = 0; i < 5; i++) using (mesh.At(0, 20, 0, i * 72)) mesh.Box(0, 0, 1.8f, 0.2f, 2.6f, 0.2f, Paint.Coal);
        mesh.Column(0, 22.6f, 0, 2.3f, 0.3f, 2, palette.Warm, 12);
        mesh.Ball(0, 24.7f, 0, 0.35f, Paint.Gold, 7);
        mesh.Door(0, 3.5f, 1.9f, 3.2f, palette.Cool);
        // At this height the fourth ring stands, 2.85 in radius at its foot, so the window sits
        // right on the wall; at another height z has to change with it.
        using (mesh.At(0, 10.5f, 2.85f)) mesh.Window(0, 0, 0, 1.2f, 1.5f);
        foreach (var (x, z, r) in (ReadOnlySpan<(float, float, float)>)[(4, 1, 1.6f), (-3.9f, 1.8f, 1.8f), (2, 4.2f, 1.2f), (-1.6f, -4, 1.5f)])
            mesh.Ball(x, 0, z, r, Rgba.Of(0xA5A39E), 6, 0.7f);
    }
}

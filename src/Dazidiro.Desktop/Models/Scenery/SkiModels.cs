/*
 * Builds the meshes of a snowed-in mountain village out of primitives such as boxes, columns,
 * balls and quads. AddTo is the entry point: it gives ModelRecipes a named recipe per model,
 * either an inline lambda or a call to a private helper, and makes variants by passing other
 * colours, seeds, scales or flags. A recipe draws into the MeshBuilder it receives and may take
 * colours from a Palette beside the fixed snow and rock tones. A placement opened with mesh.At
 * lasts for its using block and nests, so coordinates inside it are relative. Y points up, and the
 * y of a box or column is its underside.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;
using Dazidiro.Levels;

namespace Dazidiro.Desktop.Models;

/// <summary>"Back Soon": a ski village whose people left a note on the door years ago.</summary>
static class SkiModels
{
    static readonly Rgba Snow = Paint.White, Shade = Rgba.Of(0xE3ECF5), Ice = Rgba.Of(0xC4E4F2), Rock = Rgba.Of(0x9DA3AE);

    /// <summary>
    /// Recipes that take only a mesh, or name the palette _, look the same under any palette; the
    /// others are recoloured by it. Variants share one helper, so a change to Chalet or Gondola
    /// reaches all recipes that call it.
    /// </summary>
    public static void AddTo(ModelRecipes all)
    {
        all.Add("Chalet", (mesh, palette) => Chalet(mesh, palette.Warm, palette.Cool));
        // The scale wraps the whole call, so the placements Chalet opens itself shrink too and its
        // measures need no second set. The 12-wide walls come out 9 wide.
        all.Add("Chalet.Small", (mesh, palette) => { using (mesh.At(0, 0, 0, scale: 0.75f)) Chalet(mesh, palette.Plants, palette.Warm); });
        all.Add("Mountain", mesh => Mountain(mesh, 4, 46, 44));
        all.Add("Mountain.Small", mesh => Mountain(mesh, 9, 30, 25));
        all.Add("CableCar", CableCar);
        all.Add("Gondola", (mesh, palette) => Gondola(mesh, palette.Warm), 14);
        all.Add("Gondola.Iced", (mesh, _) =>
        {
            Gondola(mesh, Rgba.Of(0xB5A6A4));
            mesh.Box(0, -3.1f, 0, 3.4f, 0.7f, 4.3f, Snow, 0.3f);
            // Icicles thin from 0.16 at the top to 0.02 at the tip. The lower start and the extra
            // length cancel out, so the tops all sit at -6.6 while the tips hang at -7.6, -7.9 and
            // -8.2 in turn.
            for (var i = 0; i < 6; i++) mesh.Column(-1.4f + i * 0.55f, -7.6f - i % 3 * 0.3f, 1.9f, 0.02f, 0.16f, 1 + i % 3 * 0.3f, Ice, 4);
        }, 14);
        all.Add("SnowTunnel", SnowTunnel);
        all.Add("Snowman", (mesh, palette) =>
        {
            mesh.Ball(0, 0.9f, 0, 1.5f, Snow, 9, 0.9f);
            mesh.Ball(0, 2.7f, 0, 1.1f, Snow, 9);
            mesh.Ball(0, 4.1f, 0, 0.8f, Snow, 9);
            // A column grows along Y; the pitch of 90 lays it along +Z, so the nose sticks out of
            // the face and narrows from 0.18 to 0.02.
            using (mesh.At(0, 4.1f, 0.7f, pitch: 90)) mesh.Column(0, 0, 0, 0.18f, 0.02f, 0.9f, Paint.Orange, 6);
            foreach (var x in (ReadOnlySpan<float>)[-0.3f, 0.3f]) mesh.Box(x, 4.35f, 0.7f, 0.16f, 0.16f, 0.1f, Paint.Coal);
            mesh.Column(0, 3.3f, 0, 0.85f, 0.85f, 0.4f, palette.Warm, 9);
            mesh.Box(0.5f, 2.2f, 0.95f, 0.45f, 1.3f, 0.2f, palette.Warm, 0.05f);
            mesh.Column(0, 4.7f, 0, 0.95f, 0.95f, 0.12f, Paint.Coal, 9);
            mesh.Column(0, 4.8f, 0, 0.62f, 0.56f, 0.9f, Paint.Coal, 9);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Beam(new(side * 0.9f, 2.9f, 0), new(side * 2.2f, 3.8f, 0.3f), 0.13f, Paint.Bark);
        });
        all.Add("Skis", (mesh, palette) => Skis(mesh, palette, inPairs: true));
        all.Add("Skis.Mess", (mesh, palette) => Skis(mesh, palette, inPairs: false));
        all.Add("Sledges", (mesh, palette) =>
            { for (var i = 0; i < 4; i++) using (mesh.At(i * 2 - 3, 0, 0)) Sledge(mesh, i % 2 == 0 ? palette.Warm : palette.Cool); });
        // Whole-number division puts sledges 0 and 1 on the ground and 2 and 3 a layer higher, at
        // y = 0.7 and z = 1.2. Sledge 3, for example, lies at x = 1.6, turned by 201 degrees and
        // rolled by 69.
        all.Add("Sledges.Mess", (mesh, palette) =>
            { for (var i = 0; i < 4; i++) using (mesh.At(i % 2 * 2.6f - 1, i / 2 * 0.7f, i / 2 * 1.2f, i * 67, 0, i * 23)) Sledge(mesh,
            i % 2 == 0 ? palette.Warm : palette.Cool); });
        all.Add("Pole", (mesh, palette) =>
        {
            mesh.Column(0, -0.3f, 0, 0.16f, 0.16f, 4.6f, palette.Warm, 6);
            foreach (var y in (ReadOnlySpan<float>)[1.6f, 3]) mesh.Column(0, y, 0, 0.18f, 0.18f, 0.6f, Paint.Coal, 6);
        });
        all.Add("Rink", mesh =>
        {
            // Squeezing Z to 0.62 turns the round columns into ovals: a radius of 12.6 along X
            // becomes about 7.8 along Z.
            using (mesh.At(Matrix4x4.CreateScale(1, 1, 0.62f)))
            {
                mesh.Column(0, -0.2f, 0, 12.6f, 12.6f, 0.62f, Snow, 18, 0.2f);
                // The bank's top is at 0.42 (-0.2 + 0.62), so the ice starts 0.01 above it; at the
                // same height the two faces would flicker through each other.
                mesh.Column(0, 0.43f, 0, 11.4f, 11.4f, 0.02f, Ice, 18);
            }
            // The scratches are placed after the squeeze has ended, so their lengths and angles
            // stay true. Their height of 0.47 clears the ice, which ends at 0.45.
            foreach (var (x, z, w) in (ReadOnlySpan<(float, float, float)>)[(-4, 1, 5), (3, -2, 6), (1, 3, 4)])
                using (mesh.At(x, 0.47f, z, x * 20)) mesh.Inlay(0, 0, 0, w, 0.16f, Snow);
        });
        all.Add("Rink.Snowed", mesh =>
        {
            using (mesh.At(Matrix4x4.CreateScale(1, 1, 0.62f))) mesh.Column(0, -0.2f, 0, 12.6f, 12.6f, 0.62f, Snow, 18, 0.2f);
            foreach (var (x, z, r) in (ReadOnlySpan<(float, float, float)>)[(-5, -1, 3.4f), (2, 2, 4), (5.5f, -2, 2.8f), (-1, -3, 2.6f)])
                mesh.Ball(x, 0.3f, z, r, Shade, 9, 0.34f);
        });
        all.Add("Drift", mesh =>
        {
            mesh.Ball(0, -0.3f, 0, 3, Snow, 10, 0.4f);
            mesh.Ball(2.4f, -0.3f, 0.8f, 2, Shade, 9, 0.42f);
            mesh.Ball(-2, -0.3f, 1, 1.8f, Snow, 9, 0.4f);
        });
        all.Add("Igloo", mesh =>
        {
            // The points pair a radius with a height and are spun round the Y axis. The last
            // radius has to stay 0, or the dome would have a hole at its crown.
            using (mesh.At(0, -0.2f, 0)) mesh.Turned([new(3.2f, 0), new(3, 1.2f), new(2.2f, 2.4f), new(0.9f, 3.1f), new(0, 3.2f)], Shade, 12);
            mesh.Box(0, -0.2f, 3.1f, 2.4f, 1.9f, 1.8f, Snow, 0.5f);
            // The entrance ends at z = 4 and this panel at 4.01, just far enough out to show as a
            // dark opening.
            mesh.Box(0, 0, 3.96f, 1.3f, 1.2f, 0.1f, Rgba.Of(0x5A7898), 0.2f);
        });
        all.Add("CocoaHut", (mesh, palette) =>
        {
            // The mugs go into the builder that Stall hands to the callback. Each mug ends at y =
            // 2.6, where its drink starts as a disc of radius 0.26, inside the rim of 0.32.
            HarbourModels.Stall(mesh, palette.Warm, stall =>
            {
                for (var i = 0; i < 5; i++)
                {
                    stall.Column(-1.8f + i * 0.9f, 2, 0.2f, 0.28f, 0.32f, 0.6f, i % 2 == 0 ? Paint.Red : Paint.White, 7);
                    stall.Column(-1.8f + i * 0.9f, 2.6f, 0.2f, 0.26f, 0.26f, 0.04f, Paint.Brown, 7);
                }
            });
            mesh.Box(0, 5.2f, -0.3f, 6.2f, 0.5f, 2.6f, Snow, 0.2f);
        });
        all.Add("CocoaHut.Closed", (mesh, _) =>
        {
            mesh.Box(0, 0, 0, 5, 4, 1.8f, Rgba.Of(0xA08A74), 0.1f);
            using (mesh.At(0, 1.4f, 0.9f)) mesh.Boards(0, 0, 3.6f, 2);
            mesh.Box(0, 4, 0, 6, 1, 2.8f, Snow, 0.35f);
        });
        all.Add("Sauna", (mesh, palette) =>
        {
            Vector3 smoke = new(0.9f, 7.2f, -0.4f);
            // Gondola draws downwards from its origin, so it is lifted to stand on the ground
            // here. Its roof then ends at 4.9 (8.2 - 3.3), which is why the stovepipe can start at
            // 4.8 without a gap.
            using (mesh.At(0, 8.2f, 0)) Gondola(mesh, palette.Warm);
            mesh.Box(0, 0, 0, 5, 0.5f, 6, Paint.Plank, 0.08f);
            mesh.Column(smoke.X, 4.8f, smoke.Z, 0.28f, 0.28f, 2, Paint.Coal, 7);
            mesh.Box(2.6f, 0.5f, 3.2f, 1.2f, 1.1f, 1.2f, Paint.Wood, 0.1f);
            foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(0.9f, 7.3f, 0.5f), (1.3f, 8.2f, 0.7f), (0.8f, 9.3f, 0.9f)])
                mesh.Ball(x, y, -0.4f, r, Snow, 7);
        });
        all.Add("Garland", (mesh, palette) =>
        {
            // Lights over 12 units along X.
            Rgba[] lamps = [Paint.Lamp, palette.Warm, Paint.Lamp, palette.Cool];
            foreach (var x in (ReadOnlySpan<float>)[-6, 6]) mesh.Column(x, -0.3f, 0, 0.2f, 0.15f, 7, Paint.Bark, 6);
            for (var i = 0; i < 12; i++)
            {
                // A parabola stands in for the hanging wire: x * x / 36 is 0 in the middle and 1
                // at the poles, so the height runs from 5.4 to 6.6. Wire and lamps both read it,
                // which keeps the lamps 0.3 under the wire.
                float Sag(float x) => 5.4f + x * x / 36 * 1.2f;
                mesh.Beam(new(-6 + i, Sag(-6 + i), 0), new(-5 + i, Sag(-5 + i), 0), 0.08f, Paint.Coal);
                mesh.Ball(-5.5f + i, Sag(-5.5f + i) - 0.3f, 0, 0.28f, lamps[i % 4], 6);
            }
        });
        all.Add("Grit", (mesh, _) =>
        {
            // The constant seed scatters the grit in the same way at each build. X is drawn before
            // Z for each grain, so an extra draw in between would move the later ones.
            var random = new Random(2);
            for (var i = 0; i < 22; i++) mesh.Inlay(random.NextSingle() * 5 - 2.5f, RoadNetwork.Surface + 0.01f, random.NextSingle() * 7 - 3.5f, 0.26f, 0.26f,
                Rgba.Of(0x5E6068));
        });
        all.Add("IcePatch", (mesh, _) => HarbourModels.Flat(mesh, 2.4f, 3.2f, Ice, RoadNetwork.Surface + 0.01f));
    }

    static void Chalet(MeshBuilder mesh, Rgba shutters, Rgba door)
    {
        var wood = Rgba.Of(0xA8744A);
        mesh.Box(0, -0.3f, 0, 12.4f, 2.4f, 9.4f, Rgba.Of(0xC9C4BC), 0.15f);
        mesh.Box(0, 2, 0, 12, 4.6f, 9, wood, 0.1f);
        // Five dark strips, at 2.8 to 6.4, run round the walls. They are 0.08 wider than the walls
        // and so stand out by 0.04 on each side; at equal size they would vanish into the wood.
        for (var y = 2.8f; y < 6.5f; y += 0.9f) mesh.Box(0, y, 0, 12.08f, 0.1f, 9.08f, wood.Shade(0.85f));
        mesh.Door(-3.6f, 4.7f, 1.8f, 3.2f, door);
        foreach (var x in (ReadOnlySpan<float>)[0.2f, 3.7f])
        {
            mesh.Window(x, 3.1f, 4.5f, 1.6f, 1.7f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(x + side * 1.3f, 3, 4.55f, 0.7f, 1.9f, 0.14f, shutters, 0.04f);
        }
        // A window faces +Z by default, so the yaw of 90 turns it to face +X on the side wall at x
        // = 6.
        using (mesh.At(6, 0, 0, yaw: 90)) mesh.Window(0, 3.1f, 0, 2.2f, 1.7f);
        // The ridge runs along X at 11.1 (6.5 + 4.6). The snow outline below is given as pairs of
        // Z and Y and must follow this roof: its underside peaks 0.2 above the ridge, and it is
        // 0.9 thick there and 0.8 at the eaves. Change the roof's height or depth and the outline
        // has to change with it.
        mesh.Gable(0, 6.5f, 0, 14, 4.6f, 12, Paint.Wood.Shade(0.8f));
        // Snow lies on both sides of the roof.
        mesh.Profile(0, 14.3f, [new(-6.2f, 6.7f), new(0, 11.3f), new(6.2f, 6.7f), new(6.3f, 7.5f), new(0, 12.2f), new(-6.3f, 7.5f)], Snow);
        mesh.Box(3.6f, 9, -2, 1.5f, 4.4f, 1.5f, Rgba.Of(0xB08070), 0.08f);
        mesh.Box(3.6f, 13.3f, -2, 1.8f, 0.5f, 1.8f, Snow, 0.15f);
        mesh.Box(0, 2.2f, 5.6f, 12.4f, 0.2f, 1.8f, Paint.Plank);
        // The posts at -4.5 and -3 are left out to keep the way to the door at x = -3.6 open. The
        // rail below starts at -2.3 for the same reason.
        for (var x = -6f; x <= 6; x += 1.5f) if (x is < -5 or > -2.4f) mesh.Box(x, 2.3f, 6.4f, 0.16f, 1.1f, 0.16f, wood);
        mesh.Box(1.9f, 3.3f, 6.4f, 8.4f, 0.2f, 0.2f, wood);
    }

    /// <summary>
    /// Stacks two bands of quads and a cap of triangles on nine uneven sides. The seed settles the
    /// shape and the rock tones, and the draws come in a fixed order, so adding, dropping or moving
    /// one changes the mountain from there on.
    /// </summary>
    static void Mountain(MeshBuilder mesh, int seed, float radius, float height)
    {
        var random = new Random(seed);
        const int sides = 9;
        Vector3[] foot = new Vector3[sides], line = new Vector3[sides];
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
            // The foot strays by up to 15 percent either way: for a radius of 46 it lies between
            // 39.1 and 52.9.
            var r = radius * (0.85f + random.NextSingle() * 0.3f);
            foot[i] = new(cos * r, -0.3f, sin * r);
            // The snow line sits at 42 to 54 percent of the height. Its distance from the axis
            // shrinks by the same part, and by 4 percent more, so a higher point also lies further
            // in.
            var part = 0.42f + random.NextSingle() * 0.12f;
            line[i] = new(cos * r * (1 - part) * 0.96f, height * part, sin * r * (1 - part) * 0.96f);
        }
        var top = new Vector3(random.NextSingle() * 4, height, random.NextSingle() * 4);
        for (var i = 0; i < sides; i++)
        {
            // The remainder joins side 8 back to side 0. The knee points depend only on their own
            // corner, so b of one side equals a of the next and the slope closes without cracks.
            var next = (i + 1) % sides;
            // A knee in the slope, rock here and there where the snow slid off.
            var (a, b) = (Vector3.Lerp(foot[i], line[i], 0.5f) * new Vector3(1.08f, 0.85f, 1.08f),
                Vector3.Lerp(foot[next], line[next], 0.5f) * new Vector3(1.08f, 0.85f, 1.08f));
            mesh.Quad(foot[next], foot[i], a, b, Shade.Shade(0.97f));
            // Sides 1, 4 and 7 stay snowy, the other six show rock. A random tone is drawn only
            // for rock, so changing this test also shifts the draws behind the caps.
            mesh.Quad(b, a, line[i], line[next], i % 3 == 1 ? Shade : Rock.Shade(0.95f + random.NextSingle() * 0.12f));
            mesh.Triangle(line[next], line[i], top, random.Next(2) == 0 ? Snow : Shade);
        }
    }

    /// <summary>Up to the mountain along -Z: a station at the origin, the cable from y = 13 to 39 over 100 units, two pylons.</summary>
    static void CableCar(MeshBuilder mesh, Palette palette)
    {
        mesh.Box(0, -0.3f, 4, 12, 1, 12, Rgba.Of(0xC9C4BC), 0.15f);
        mesh.Box(0, 0.6f, 6, 10.6f, 8, 7, palette.Warm, 0.15f);
        mesh.Window(-3, 3, 9.5f, 2.4f, 2.4f);
        mesh.Door(2.6f, 9.5f, 2.2f, 3.8f, palette.Cool);
        mesh.Box(0, 8.6f, 4, 12.4f, 1, 12, Snow, 0.35f);
        foreach (var x in (ReadOnlySpan<float>)[-5, 5]) mesh.Box(x, 0.6f, -1, 0.8f, 8, 0.8f, palette.Warm.Shade(0.8f), 0.08f);
        // The wheel's radius of 4 matches the two cables at x = -4 and 4, so these have to change
        // together.
        using (mesh.At(0, 11.4f, 1)) mesh.Turned([new(0, 0), new(4, 0.1f), new(4, 0.8f), new(0, 0.9f)], Paint.Coal, 14);
        mesh.Box(0, 9.5f, 1, 1.4f, 2, 1.4f, Paint.Iron);
        foreach (var z in (ReadOnlySpan<float>)[-34, -68])
        {
            // This is the cable's height at z, since it climbs 26 over 100 units: 21.84 at the
            // first pylon and 30.68 at the second. Move an end of the cable and the 13 and 0.26
            // must follow.
            var top = 13 - z * 0.26f;
            mesh.Lattice(0, -0.3f, z, 2.4f, top - 0.4f, 0.5f, Paint.Steel);
            mesh.Box(0, top - 0.9f, z, 10.4f, 0.8f, 1.4f, palette.Warm, 0.1f);
            mesh.Box(0, top - 0.1f, z, 10.6f, 0.4f, 1.6f, Snow, 0.15f);
        }
        foreach (var x in (ReadOnlySpan<float>)[-4, 4]) mesh.Beam(new(x, 13, 0), new(x, 39, -100), 0.25f, Paint.Coal);
    }

    /// <summary>Hangs from the cable at the origin.</summary>
    static void Gondola(MeshBuilder mesh, Rgba colour)
    {
        // The stack reaches from the grip at the cable down to the cabin's floor at -7.2.
        // Neighbouring parts overlap by 0.1 to 0.2, so no gap opens between them.
        mesh.Box(0, -0.4f, 0, 0.5f, 0.6f, 1.6f, Paint.Coal, 0.1f);
        mesh.Box(0, -3.4f, 0, 0.3f, 3.2f, 0.3f, Paint.Coal);
        mesh.Box(0, -7.2f, 0, 3, 1.9f, 3.9f, colour, 0.35f);
        mesh.Box(0, -5.4f, 0, 2.85f, 1.7f, 3.75f, Paint.Pane, 0.15f);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(1.35f, 1.8f), (-1.35f, 1.8f), (1.35f, -1.8f), (-1.35f, -1.8f), (1.42f, 0), (-1.42f, 0)])
            mesh.Box(x, -5.4f, z, 0.24f, 1.7f, 0.24f, Paint.White);
        mesh.Box(0, -3.8f, 0, 3.2f, 0.5f, 4.1f, colour, 0.2f);
    }

    /// <summary>Over a road along Z, 14 long.</summary>
    static void SnowTunnel(MeshBuilder mesh)
    {
        const int steps = 8;
        // Gives point i of a half circle, from the +X foot at i = 0 over the crown at i = 4 to the
        // -X foot at i = 8. The arch is stretched by 1.08 and sunk by 0.3, so its feet are
        // underground and the inner crown is at 5.1.
        Vector3 At(int i, float radius, float z)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / steps);
            return new(cos * radius, sin * radius * 1.08f - 0.3f, z);
        }
        for (var i = 0; i < steps; i++)
        {
            var colour = i % 2 == 0 ? Snow : Shade;
            // The outer and inner skins list their corners in opposite order, so one faces the sky
            // and the other the road. The inner one is longer, 14 against 12.8, so the end rings
            // slope back from the mouth.
            mesh.Quad(At(i + 1, 7.4f, 6.4f), At(i, 7.4f, 6.4f), At(i, 7.4f, -6.4f), At(i + 1, 7.4f, -6.4f), colour);
            mesh.Quad(At(i, 5, 7), At(i + 1, 5, 7), At(i + 1, 5, -7), At(i, 5, -7), Rgba.Of(0x8CA4BC));
            mesh.Quad(At(i, 5, 7), At(i, 7.4f, 6.4f), At(i + 1, 7.4f, 6.4f), At(i + 1, 5, 7), Rgba.Of(0xF4F8FC));
            mesh.Quad(At(i + 1, 5, -7), At(i + 1, 7.4f, -6.4f), At(i, 7.4f, -6.4f), At(i, 5, -7), Rgba.Of(0xF4F8FC));
        }
        foreach (var (x, z, r) in (ReadOnlySpan<(float, float, float)>)[(7.6f, 4, 2.6f), (-7.6f, -3, 3), (7.4f, -4, 2.2f), (-7.4f, 4.4f, 2)])
            mesh.Ball(x, -0.3f, z, r, Snow, 8, 0.6f);
    }

    /// <summary>
    /// Draws eight skis, either as four pairs of one colour each leaning on a rack, or as a random
    /// pile in which the colours repeat after four.
    /// </summary>
    static void Skis(MeshBuilder mesh, Palette palette, bool inPairs)
    {
        Rgba[] colours = [palette.Warm, palette.Cool, Paint.Yellow, palette.Plants];
        var random = new Random(8);
        // In a pair the skis are 0.5 apart, and the pairs follow at 1.5. In the pile each ski is
        // tipped by 80 to 93 degrees, almost flat, and lies 0.06 higher than the one before, so
        // that they don't share a plane.
        for (var i = 0; i < 8; i++)
            using (inPairs ? mesh.At(i / 2 * 1.5f - 2.2f + i % 2 * 0.5f, 0, 0, pitch: -10)
                : mesh.At(random.NextSingle() * 5 - 2.5f, 0.1f + i * 0.06f, random.NextSingle() * 3, random.Next(360), 80 + random.Next(14)))
            {
                mesh.Box(0, 0, 0, 0.42f, 4.6f, 0.14f, colours[inPairs ? i / 2 : i % 4], 0.05f);
                // The tip is placed inside the ski's own placement, so it bends forward from the
                // ski's end at 4.5 however the ski itself lies.
                using (mesh.At(0, 4.5f, 0, pitch: 30)) mesh.Box(0, 0, 0, 0.38f, 0.6f, 0.14f, colours[inPairs ? i / 2 : i % 4], 0.05f);
                mesh.Box(0, 1.9f, 0.1f, 0.46f, 0.7f, 0.2f, Paint.Coal);
            }
        // Only the neat version gets the rack: the rail behind the leaning skis and its two posts.
        if (!inPairs) return;
        mesh.Box(0, 2.6f, -0.7f, 6.4f, 0.25f, 0.25f, Paint.Plank);
        foreach (var x in (ReadOnlySpan<float>)[-3, 3]) mesh.Box(x, 0, -0.9f, 0.3f, 2.9f, 0.3f, Paint.Wood);
    }

    static void Sledge(MeshBuilder mesh, Rgba colour)
    {
        foreach (var x in (ReadOnlySpan<float>)[-0.5f, 0.5f])
            mesh.Pipe([new(x, 0.1f, -1.6f), new(x, 0.1f, 1.4f), new(x, 0.6f, 2), new(x, 1, 1.8f)], 0.16f, colour, 4);
        foreach (var x in (ReadOnlySpan<float>)[-0.45f, 0, 0.45f]) mesh.Box(x, 0.55f, -0.1f, 0.36f, 0.14f, 3, Paint.Plank);
        // The crosspieces span from the runners at 0.1 to 0.6, a little into the slats that start
        // at 0.55, and so tie seat and runners together.
        foreach (var z in (ReadOnlySpan<float>)[-1, 0.9f]) mesh.Box(0, 0.1f, z, 1.1f, 0.5f, 0.16f, Paint.Wood);
    }
}

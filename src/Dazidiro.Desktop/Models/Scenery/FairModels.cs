/*
 * Registers the recipes for the fair's buildings, machines and ornaments. Simple models are built
 * right in the lambdas of AddTo, while those that come in a working and a run-down state go
 * through one shared method, where a flag or a set of colours tells the two apart, so that a
 * change of shape reaches both. Solids are sunk a little into each other to leave no gaps, and
 * thin layers stand slightly proud of what they cover. Pieces on a circle are placed by turning
 * the builder with At, and each such placing holds until its using ends. The stall and the scrap
 * heap are borrowed from HarbourModels and JunkModels.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>"Old Tomorrow": a world's fair about the future, long after it has come.</summary>
static class FairModels
{
    /// <summary>
    /// Glow and Dark work as a pair: what shines in Glow, such as a rocket's window or a robot's
    /// eye, turns Dark when the thing is out of order, so the two must stay easy to tell apart.
    /// </summary>
    static readonly Rgba Chrome = Rgba.Of(0xDCE3F0), Glow = Rgba.Of(0xFFF2B0), Neon = Rgba.Of(0xFF7FC2), Mint = Rgba.Of(0x8FF0DC), Dark = Rgba.Of(0x6F6A86);

    public static void AddTo(ModelRecipes all)
    {
        all.Add("Globe", (mesh, palette) => Globe(mesh, palette, lit: true));
        all.Add("Globe.Dull", (mesh, palette) => Globe(mesh, palette, lit: false));
        all.Add("Rocket", (mesh, palette) => Rocket(mesh, palette, lit: true));
        all.Add("Rocket.Dull", (mesh, palette) => Rocket(mesh, palette, lit: false));
        all.Add("Saucer", (mesh, palette) =>
        {
            mesh.Column(0, -0.3f, 0, 5.4f, 3.6f, 1, Chrome, 14, 0.15f);
            // The legs lean inwards, from 6.4 out at the ground to 3 out at the top. They end at
            // 8.6, a little inside the hull, whose underside is at about 8.35 there.
            for (var i = 0; i < 4; i++) using (mesh.At(0, 0, 0, i * 90 + 45)) mesh.Beam(new(0, 0.2f, 6.4f), new(0, 8.6f, 3), 0.8f, Paint.Cream);
            mesh.Column(0, 0.4f, 0, 1.6f, 1.6f, 8.2f, palette.Cool, 10);
            // The outline gives radius and height from the bottom centre to the top centre,
            // counted from 8.2, so the top comes to 8.2 + 6.7 = 14.9.
            using (mesh.At(0, 8.2f, 0)) mesh.Turned(
                [new(0, 0), new(4, 0.2f), new(9, 1.9f), new(9.2f, 2.4f), new(8.6f, 2.9f), new(5.4f, 3.7f), new(4.2f, 5.6f), new(1.8f, 6.6f), new(0, 6.7f)],
                Paint.Cream, 18);
            // 18 lights at 20 degrees close the circle, and the even count keeps the two colours
            // alternating across the join.
            for (var i = 0; i < 18; i++) using (mesh.At(0, 8.2f, 0, i * 20)) mesh.Box(0, 2, 9.05f, 1.3f, 0.7f, 0.3f, i % 2 == 0 ? palette.Warm : Glow, 0.08f);
            // The pane follows the hull between its points at radius 5.4 and 4.2, but 0.1 to 0.15
            // further out. It needs the same 18 sides as the hull, or the flat facets would cut
            // through each other.
            using (mesh.At(0, 8.2f, 0)) mesh.Turned([new(5.5f, 3.72f), new(4.35f, 5.55f)], Paint.Pane, 18);
            // Starts 0.2 below the top of the hull, so that the mast has no gap at its foot.
            mesh.Column(0, 14.7f, 0, 0.2f, 0.1f, 4, Chrome, 6);
            mesh.Ball(0, 18.8f, 0, 0.55f, palette.Warm, 8);
        });
        all.Add("Arch", (mesh, palette) =>
        {
            // The gate of the fair, with a name in lights that nobody can read any more.
            Span<Vector3> arch = stackalloc Vector3[11];
            for (var i = 0; i < arch.Length; i++)
            {
                // The angle runs over half a turn only: point 0 is at (9, 0), point 5 at the crown
                // (0, 13) and point 10 at (-9, 0).
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 10);
                arch[i] = new(cos * 9, sin * 13, 0);
            }
            for (var i = 0; i + 1 < arch.Length; i++) mesh.Beam(arch[i], arch[i + 1], 1.5f, i % 2 == 0 ? palette.Warm : Paint.Cream, 6);
            mesh.Box(0, 8.4f, 0.2f, 12, 2.6f, 0.7f, palette.Cool, 0.2f);
            // Letters 2 and 5 of the eight have gone out.
            for (var i = 0; i < 8; i++) mesh.Box(-4.6f + i * 1.3f, 9, 0.6f, 0.8f, 1.4f, 0.2f, i % 3 == 2 ? Dark : Glow, 0.06f);
        });
        all.Add("Turnstile", (mesh, palette) => Turnstile(mesh, palette.Warm, open: true));
        all.Add("Turnstile.Shut", (mesh, _) => Turnstile(mesh, Dark, open: false));
        all.Add("Robot", (mesh, palette) => Robot(mesh, palette.Cool, Glow));
        // Pitch -82 tips the robot over backwards, so it lies with its face up; the lift of 0.6
        // makes up for the part of its back that would otherwise sink into the land.
        all.Add("Robot.Asleep", (mesh, _) => { using (mesh.At(0, 0.6f, 0, 20, -82)) Robot(mesh, Rgba.Of(0x9A8F9C), Dark); });
        all.Add("Toaster", (mesh, palette) =>
        {
            mesh.Box(0, 0.4f, 0, 8, 6, 4.6f, Chrome, 1.2f);
            mesh.Box(0, 0, 0, 8.3f, 0.7f, 4.9f, Paint.Coal, 0.2f);
            foreach (var z in (ReadOnlySpan<float>)[-0.95f, 0.95f])
            {
                // The slot is only a dark strip laid 0.04 above the top of the case, which is at
                // 0.4 + 6 = 6.4.
                mesh.Box(0, 6.36f, z, 5.4f, 0.08f, 1, Paint.Coal);
                // The height depends on z, so the slices stick out unevenly: the one at -0.95 ends
                // at 7.82, the one at 0.95 at 8.58.
                mesh.Box(0, 4.6f, z, 4.8f, 3.6f + z * 0.4f, 0.7f, Rgba.Of(0xD9A25C), 0.35f);
            }
            mesh.Box(4.1f, 3.4f, 0, 0.5f, 0.7f, 1.6f, palette.Warm, 0.15f);
            mesh.Box(0, 1.6f, 2.33f, 3, 0.5f, 0.1f, palette.Warm);
        });
        all.Add("NeonSign", (mesh, palette) => NeonSign(mesh, Neon, Mint, palette.Warm));
        all.Add("NeonSign.Off", (mesh, _) => NeonSign(mesh, Dark, Dark.Shade(1.15f), Dark.Shade(0.85f)));
        all.Add("TalkingMap", (mesh, palette) => MapBoard(mesh, palette, talks: true));
        all.Add("TalkingMap.Mute", (mesh, palette) => MapBoard(mesh, palette, talks: false));
        all.Add("NoodleBar", (mesh, palette) =>
        {
            // Stall draws counter and roof and then calls back with the same builder, so the bowls
            // are given in the stall's own coordinates and stand on its counter at y = 2.
            HarbourModels.Stall(mesh, palette.Warm, stall =>
                { for (var i = 0; i < 4; i++) { stall.Column(-1.7f + i * 1.1f, 2, 0.2f, 0.3f, 0.5f, 0.5f, Paint.Red, 8);
                stall.Ball(-1.7f + i * 1.1f, 2.5f, 0.2f, 0.4f, Rgba.Of(0xF2D58A), 7, 0.5f); } });
            mesh.Column(0, 5.2f, -0.2f, 0.8f, 1.5f, 1.1f, Paint.White, 12);
            mesh.Ball(0, 6.3f, -0.2f, 1.3f, Rgba.Of(0xF2D58A), 9, 0.5f);
            foreach (var x in (ReadOnlySpan<float>)[0.3f, 0.7f]) mesh.Beam(new(x, 6, 0), new(x + 1.2f, 9, -0.8f), 0.16f, Paint.Wood);
        });
        all.Add("DanceFloor", (mesh, palette) =>
        {
            Rgba[] tiles = [palette.Warm, Neon, palette.Cool, Mint, Glow];
            mesh.Box(0, -0.1f, 0, 13, 0.5f, 13, Chrome, 0.15f);
            // One step in x moves the colour on by 2 and one step in z by 3, neither a multiple of
            // 5, so tiles that share an edge never match: (0, 0) takes colour 0, (1, 0) colour 2,
            // (0, 1) colour 3. This rests on there being five colours. The tiles lie 0.02 above
            // the floor, whose top is at 0.4.
            for (var x = 0; x < 6; x++) for (var z = 0; z < 6; z++) mesh.Inlay(-5 + x * 2, 0.42f, -5 + z * 2, 1.8f, 1.8f, tiles[(x * 2 + z * 3) % 5]);
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-6.6f, -6.6f), (6.6f, -6.6f)])
            {
                mesh.Box(x, 0, z, 1.8f, 4.6f, 1.6f, Paint.Coal, 0.15f);
                // Pitch 90 lays the upright column along +Z, and z + 0.8 is the front face of the
                // box, so the discs look out over the floor.
                foreach (var y in (ReadOnlySpan<float>)[1.2f, 3.2f])
                    using (mesh.At(x, y, z + 0.8f, pitch: 90)) mesh.Column(0, 0, 0, 0.65f, 0.5f, 0.12f, Chrome, 10);
            }
            mesh.Beam(new(-6.6f, 7.4f, -6.6f), new(6.6f, 7.4f, -6.6f), 0.35f, Chrome);
            foreach (var x in (ReadOnlySpan<float>)[-6.6f, 6.6f]) mesh.Box(x, 4.6f, -6.6f, 0.35f, 3, 0.35f, Chrome);
            mesh.Ball(0, 6, -6.6f, 1.1f, Chrome, 10);
        });
        all.Add("RoofGarden", (mesh, palette) =>
        {
            foreach (var (x, z, w) in (ReadOnlySpan<(float, float, float)>)[(-3, 0.4f, 4), (2.4f, 0.8f, 3)])
            {
                mesh.Box(x, 0, z, w, 0.8f, 1.6f, Paint.Wood, 0.1f);
                // Each bush stands in the middle of one quarter of its trough: for w = 4 they are
                // 1.5 and 0.5 to either side of x.
                for (var i = 0; i < 4; i++) mesh.Ball(x - w / 2 + (i + 0.5f) * w / 4, 1, z, 0.55f, i % 2 == 0 ? palette.Plants : Paint.Green, 7);
            }
        });
        all.Add("Fountain", (mesh, palette) =>
        {
            mesh.Column(0, -0.1f, 0, 5, 5, 1.1f, Paint.Cream, 16, 0.15f);
            // The water lies 0.01 above the rim of the basin at 1.0; at the same height the two
            // faces would fight for the same pixels.
            mesh.Column(0, 1.01f, 0, 4.4f, 4.4f, 0.02f, Rgba.Of(0x9FDDF0), 16);
            mesh.Column(0, 1, 0, 0.7f, 0.45f, 2.6f, Chrome, 10);
            mesh.Column(0, 3.4f, 0, 0.5f, 2, 0.7f, Paint.Cream, 12);
            mesh.Column(0, 4.08f, 0, 1.8f, 1.8f, 0.05f, Rgba.Of(0x9FDDF0), 12);
            mesh.Column(0, 4, 0, 0.5f, 0.1f, 2.2f, Paint.White, 8);
            // Eight jets, 45 degrees apart, start above the lip of the upper bowl and come down
            // 3.6 from the middle, inside the water's radius of 4.4.
            for (var i = 0; i < 8; i++) using (mesh.At(0, 0, 0, i * 45))
                mesh.Pipe([new(0, 4.2f, 1.9f), new(0, 3.8f, 2.9f), new(0, 1, 3.6f)], 0.28f, Paint.White, 5);
        });
        all.Add("Monorail.Track", mesh =>
        {
            // The beam reaches from z = -0.1 to 8.1, so pieces set 8 apart overlap instead of
            // leaving a crack.
            mesh.Box(0, 9.2f, 4, 1.3f, 1.2f, 8.2f, Paint.Cream, 0.1f);
            mesh.Column(0, -0.3f, 0, 0.9f, 0.6f, 9.6f, Chrome, 8);
            mesh.Box(0, 8.4f, 0, 3, 0.8f, 1.2f, Chrome, 0.15f);
        });
        all.Add("Monorail", (mesh, palette) =>
        {
            // The cars trail off towards -Z, 6.2 apart; with bodies 5.8 long that leaves a gap of
            // 0.4 between them.
            for (var i = 0; i < 3; i++)
                using (mesh.At(0, 0, -i * 6.2f))
                {
                    // The points are pairs of z and y, drawn out across x. The first car alone
                    // gets the slanted nose, which reaches z = 4.2, while the others are plain
                    // boxes.
                    mesh.Profile(0, 3.6f, i == 0 ? [new(-2.9f, 0.3f), new(3.6f, 0.3f), new(4.2f, 1.2f), new(2.4f, 3.6f), new(-2.9f, 3.8f)]
                        : [new(-2.9f, 0.3f), new(2.9f, 0.3f), new(2.9f, 3.8f), new(-2.9f, 3.8f)], Paint.White, 0.35f);
                    // The stripe is 0.06 wider than the body, so it shows by 0.03 on either side.
                    mesh.Box(0, 0.6f, 0, 3.66f, 0.7f, 5.4f, palette.Warm, 0.08f);
                    foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 1.78f, 1.9f, -0.2f, 0.12f, 1.2f, 4.6f, Paint.Pane, 0.05f);
                }
        }, 10);
        all.Add("Ball", (mesh, palette) =>
        {
            // Garden balls on stalks, the lamps of the future.
            foreach (var (x, z, h, r) in (ReadOnlySpan<(float, float, float, float)>)[(0, 0, 5, 1), (1.7f, 0.8f, 3.4f, 0.75f), (-1.2f, 1.2f, 2.6f, 0.6f)])
            {
                mesh.Column(x, -0.3f, z, 0.14f, 0.14f, h, Chrome, 6);
                // The radius also chooses the colour: only the ball of radius 1 passes 0.9 and is
                // cool, the two smaller ones are warm.
                mesh.Ball(x, h, z, r, r > 0.9f ? palette.Cool.Shade(1.3f) : palette.Warm.Shade(1.2f), 10);
            }
        });
        all.Add("Scrap.Tomorrow", mesh =>
        {
            JunkModels.Heap(mesh, RecycleType.Metal, new(3.4f, 2.6f), 2.2f, 30, 19);
            // The same colours as the sleeping robot, so the one on the heap reads as one of its
            // kind.
            using (mesh.At(0.6f, 1.6f, 0.6f, 30, -50)) Robot(mesh, Rgba.Of(0x9A8F9C), Dark);
        });
    }

    /// <summary>
    /// Builds the globe round a centre at y = 12.4. With a radius of 10 its lowest point is at 2.4,
    /// below the top of the plinth at 3.2, so it sits in the plinth rather than on it. The dull
    /// state changes the colours and leaves out the lamps.
    /// </summary>
    static void Globe(MeshBuilder mesh, Palette palette, bool lit)
    {
        var (glass, rib) = lit ? (Rgba.Of(0xBDF1F5), Paint.White) : (Rgba.Of(0x9D97B4), Rgba.Of(0xB3AAB8));
        mesh.Column(0, 0, 0, 13, 12, 0.8f, Paint.Cream, 20, 0.2f);
        mesh.Column(0, 0.8f, 0, 8, 6.4f, 2.4f, palette.Cool, 16, 0.2f);
        mesh.Ball(0, 12.4f, 0, 10, glass, 18);
        // A ring upright on its edge covers both sides of the globe, so six of them over half a
        // turn give all the meridians.
        for (var i = 0; i < 6; i++)
            using (mesh.At(0, 12.4f, 0, i * 30, pitch: 90)) mesh.Ring(0, 0, 0, 10.1f, 0.24f, rib, 24, 4);
        using (mesh.At(0, 12.4f, 0)) mesh.Ring(0, 0, 0, 10.15f, 0.35f, lit ? palette.Warm : rib, 24, 4);
        // The radius follows from the height: the square root of 10.1² - 5.2² is about 8.65, which
        // keeps these rings as far from the glass as the meridians. Change one number and the
        // other must follow.
        foreach (var y in (ReadOnlySpan<float>)[-5.2f, 5.2f]) using (mesh.At(0, 12.4f + y, 0)) mesh.Ring(0, 0, 0, 8.65f, 0.22f, rib, 24, 4);
        // The continents, as one thought of them.
        foreach (var (yaw, pitch, w, h) in (ReadOnlySpan<(float, float, float, float)>)[(20, -18, 5, 4), (60, 12, 4, 5.4f), (-24, 24, 4.4f, 3),
            (104, -26, 4, 3), (-60, -8, 3.6f, 5)])
            using (mesh.At(0, 12.4f, 0, yaw, pitch)) mesh.Box(0, -h / 2, 9.55f, w, h, 0.6f, lit ? palette.Warm.Shade(1.12f) : Dark, 0.5f);
        if (!lit) return;
        // The lamps stand on the base, whose top is at 0.8 and still 12 wide in radius, so 11.4
        // leaves them just inside its edge.
        for (var i = 0; i < 16; i++) using (mesh.At(0, 0, 0, i * 22.5f)) mesh.Ball(0, 1.2f, 11.4f, 0.42f, Glow, 6);
    }

    /// <summary>
    /// Builds the rocket, its launch pad and the gantry. Both states share every shape but the
    /// lamps; the dull one swaps the colours and mixes 55 percent of Dark into the red.
    /// </summary>
    static void Rocket(MeshBuilder mesh, Palette palette, bool lit)
    {
        var (white, red, window) = lit ? (Paint.White, palette.Warm, Glow) : (Rgba.Of(0xC9BFC6), Rgba.Lerp(palette.Warm, Dark, 0.55f), Dark);
        mesh.Column(0, -0.3f, 0, 11, 10.4f, 1.2f, Chrome, 18, 0.2f);
        mesh.Column(0, 0.91f, 0, 8.6f, 8.6f, 0.02f, lit ? Rgba.Of(0xE0D8EA) : Rgba.Of(0x9A90A8), 18);
        using (mesh.At(0, 3.6f, 0)) mesh.Turned([new(0, 0), new(2.2f, 0), new(3.7f, 5), new(3.9f, 10), new(3.3f, 16), new(1.9f, 21), new(0, 24)], white, 14);
        // The red tip repeats the last points of the body, about 0.05 further out, and the next
        // line lays a band round the body in the same way. Both need the body's 14 sides and its
        // placing, or the white would break through.
        using (mesh.At(0, 3.6f, 0)) mesh.Turned([new(3.36f, 16), new(1.95f, 21), new(0, 24.1f)], red, 14);
        using (mesh.At(0, 3.6f, 0)) mesh.Turned([new(3.75f, 4.6f), new(3.9f, 6.4f)], red, 14);
        for (var i = 0; i < 4; i++)
            using (mesh.At(0, 0, 0, i * 90 + 45))
                mesh.Profile(0, 0.6f, [new(2, 9), new(2.6f, 3), new(6.2f, 0.8f), new(6.4f, 3.6f), new(4.4f, 8), new(3.4f, 11)], red, 0.12f);
        // Pitch 90 points the column outwards and yaw picks the side. Two windows share yaw 35,
        // one above the other.
        foreach (var (yaw, y) in (ReadOnlySpan<(float, float)>)[(35, 17), (35, 12.6f), (80, 14.8f), (-10, 14.8f)])
            using (mesh.At(0, y, 0, yaw, 90))
            {
                // The frame ends 3.9 from the axis and the pane 4.0, so the pane stands out in
                // front of it.
                mesh.Column(0, 3.3f, 0, 1.15f, 1.15f, 0.6f, Chrome, 12);
                mesh.Column(0, 3.7f, 0, 0.8f, 0.8f, 0.3f, window, 12);
            }
        // The gantry with its stairs.
        mesh.Lattice(-6.6f, 0.9f, -4.6f, 2.2f, 17, 0.35f, red);
        mesh.Box(-4.6f, 15.6f, -3, 5, 0.35f, 1.6f, Chrome, 0.06f);
        if (lit) for (var i = 0; i < 12; i++) using (mesh.At(0, 0, 0, i * 30)) mesh.Ball(0, 1.1f, 9.6f, 0.4f, Glow, 6);
    }

    /// <summary>
    /// Three posts leave two lanes, and open decides what is in them: a single arm hanging down
    /// from the post on the left, or two rusty bars right across.
    /// </summary>
    static void Turnstile(MeshBuilder mesh, Rgba colour, bool open)
    {
        foreach (var x in (ReadOnlySpan<float>)[-3.4f, 0, 3.4f])
        {
            mesh.Box(x, 0, 0, 0.9f, 2.6f, 2, colour, 0.2f);
            mesh.Box(x, 2.6f, 0, 1.1f, 0.3f, 2.2f, Chrome, 0.1f);
        }
        // These are the middles of the lanes. A lane is 3.4 - 0.9 = 2.5 wide and a closing bar
        // 2.6, so the bar runs 0.05 into the post at each end.
        foreach (var x in (ReadOnlySpan<float>)[-1.7f, 1.7f])
            if (open) mesh.Beam(new(x - 1.2f, 1.7f, 0), new(x - 0.4f, 0.5f, 0), 0.2f, Chrome);
            else foreach (var y in (ReadOnlySpan<float>)[0.9f, 1.8f]) mesh.Box(x, y, 0, 2.6f, 0.22f, 0.22f, Paint.Rust);
    }

    /// <summary>
    /// Builds the robot upright, its feet at y = 0 and its face to +Z; a caller that wants it lying
    /// down tilts the builder first. Eyes in Dark are all that make it look switched off, besides
    /// the body colour.
    /// </summary>
    static void Robot(MeshBuilder mesh, Rgba colour, Rgba eyes)
    {
        // Limbs and eyes are mirrored by the sign of side, so a change to one half reaches the
        // other.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 0.6f, 0, 0, 0.7f, 1.7f, 0.8f, Chrome, 0.12f);
            mesh.Box(side * 0.6f, 0, 0.2f, 0.9f, 0.45f, 1.3f, colour.Shade(0.8f), 0.12f);
            mesh.Pipe([new(side * 1.25f, 3.7f, 0), new(side * 1.85f, 2.8f, 0.2f), new(side * 1.6f, 1.9f, 0.6f)], 0.34f, Chrome, 6);
            mesh.Ball(side * 1.6f, 1.7f, 0.7f, 0.35f, colour, 6);
            mesh.Box(side * 0.42f, 5.2f, 0.85f, 0.45f, 0.45f, 0.12f, eyes, 0.08f);
        }
        mesh.Box(0, 1.6f, 0, 2.2f, 2.5f, 1.6f, colour, 0.25f);
        mesh.Box(0, 2.5f, 0.82f, 1.2f, 0.9f, 0.1f, Paint.Cream, 0.05f);
        // Only the middle button is red; the test for exactly 0 holds because the value comes
        // straight from the list and is not calculated.
        foreach (var x in (ReadOnlySpan<float>)[-0.3f, 0, 0.3f]) mesh.Box(x, 2.7f, 0.9f, 0.18f, 0.45f, 0.06f, x is 0 ? Paint.Red : Paint.Coal);
        mesh.Box(0, 4.3f, 0, 2, 1.9f, 1.7f, colour.Shade(1.15f), 0.3f);
        mesh.Box(0, 4.65f, 0.86f, 1, 0.2f, 0.06f, Paint.Coal);
        mesh.Column(0, 6.1f, 0, 0.08f, 0.08f, 0.9f, Chrome, 5);
        mesh.Ball(0, 7.1f, 0, 0.28f, Paint.Red, 7);
    }

    /// <summary>
    /// The sign has no flag for its state: the caller switches it off by passing three dim colours
    /// in place of the bright ones.
    /// </summary>
    static void NeonSign(MeshBuilder mesh, Rgba one, Rgba two, Rgba arrow)
    {
        mesh.Column(0, -0.3f, 0, 0.35f, 0.3f, 10, Paint.Iron, 7);
        mesh.Box(0, 6.4f, 0, 5, 4.6f, 0.7f, Rgba.Of(0x4A4668), 0.25f);
        // Moves the origin to the middle of the board, 6.4 + 4.6 / 2 = 8.7, and in front of its
        // face at z = 0.35, so star and bulbs can be placed round zero.
        using (mesh.At(0, 8.7f, 0.5f))
        {
            BoxModels.Star(mesh, 1.6f, 0.12f, one);
            for (var i = 0; i < 14; i++)
            {
                // Fourteen bulbs share a full turn, on an oval a little wider than it is high.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
                mesh.Ball(cos * 2.1f, sin * 1.9f, 0, 0.18f, two, 5);
            }
        }
        mesh.Pipe([new(2.8f, 9.8f, 0.2f), new(3.9f, 8.4f, 0.2f), new(3.4f, 6, 0.2f), new(1.6f, 5, 0.2f)], 0.34f, arrow, 6);
        using (mesh.At(1.4f, 4.9f, 0, roll: 62)) mesh.Plate([new(-0.8f, -0.2f), new(0.8f, -0.2f), new(0, 1.3f)], 0.4f, arrow);
    }

    /// <summary>
    /// Builds the board and its map. While it talks, the map has colours and a speech bubble; when
    /// mute, the same marks stay in shades of Dark.
    /// </summary>
    static void MapBoard(MeshBuilder mesh, Palette palette, bool talks)
    {
        foreach (var x in (ReadOnlySpan<float>)[-2.8f, 2.8f]) mesh.Box(x, -0.2f, 0, 0.45f, 5.6f, 0.45f, Chrome, 0.08f);
        mesh.Box(0, 1.6f, 0, 6.4f, 4.4f, 0.5f, palette.Cool, 0.2f);
        mesh.Box(0, 1.95f, 0.2f, 5.7f, 3.7f, 0.2f, talks ? Rgba.Of(0xE4DAEF) : Dark, 0.1f);
        using (mesh.At(0, 3.8f, 0.32f, pitch: 90)) mesh.Ring(0, 0, 0, 1.25f, 0.16f, talks ? palette.Plants : Dark.Shade(1.2f), 14, 4);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1.2f, 4.3f), (1.5f, 3.4f), (0.1f, 2.6f), (-2, 2.7f)])
            mesh.Ball(x, y, 0.4f, 0.26f, talks ? palette.Warm : Dark.Shade(1.2f), 6);
        // All below belongs to the speech bubble, so anything that both states need must come
        // before this line.
        if (!talks) return;
        mesh.Box(3.6f, 6.2f, 0.2f, 3.4f, 1.9f, 0.3f, Paint.White, 0.4f);
        mesh.Box(2.6f, 5.7f, 0.2f, 0.5f, 0.7f, 0.3f, Paint.White, 0.1f);
        foreach (var x in (ReadOnlySpan<float>)[2.7f, 3.6f, 4.5f]) mesh.Ball(x, 7.15f, 0.4f, 0.2f, Paint.Coal, 6);
    }
}

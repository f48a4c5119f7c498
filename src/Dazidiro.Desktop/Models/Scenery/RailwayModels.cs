/*
 * Builds the meshes of a railway terminus, from track and vehicles to buildings and luggage, and
 * registers them by name in the ModelRecipes it is given. Several intact and worn pairs share one
 * helper and differ in a colour, a flag or an angle, so a change of shape there reaches both.
 * Engine, Wagon and Tram stand on the axles that Wheels draws, at a height that has to suit the
 * rails. The turntable's bridge and the clock hands are recipes of their own, drawn about the
 * origin, so they can be turned apart from what they belong to.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>"Last Stop": the end of a railway, with its turntable and its clock. Rails run along Z, 2.8 apart.</summary>
static class RailwayModels
{
    const float Gauge = 1.4f; // half of it

    public static void AddTo(ModelRecipes all)
    {
        all.Add("Rail", mesh =>
        {
            // Sleepers lie at 0.5, 1.5, 2.5 and 3.5 in a piece that runs from 0 to 4, so the
            // spacing of 1 carries on when pieces are laid end to end.
            for (var z = 0.5f; z < 4; z += 1) mesh.Box(0, -0.3f, z, 4.2f, 0.52f, 0.5f, Paint.Wood.Shade(0.82f));
            Rails(mesh, 0, 4, 0.2f);
        });
        all.Add("Rail.Crossing", mesh =>
        {
            mesh.Box(0, 0.2f, 0, 6.2f, 0.17f, 8.6f, Paint.Plank.Shade(0.9f));
            // The deck's top is at 0.37, the joints at 0.38 and the rails at 0.39. The small steps
            // decide what covers what; at equal heights the flat faces would fight for the same
            // pixels.
            for (var z = -3.8f; z < 4; z += 1.25f) mesh.Inlay(0, 0.38f, z, 6.1f, 0.16f, Paint.Wood);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Inlay(side * Gauge, 0.39f, 0, 0.34f, 8.6f, Paint.Silver);
        });
        all.Add("Buffer", mesh =>
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                mesh.Box(side * Gauge, -0.2f, 0, 0.5f, 2.4f, 0.6f, Paint.Iron, 0.06f);
                mesh.Beam(new(side * Gauge, 2, 0), new(side * Gauge, 0, 2.2f), 0.4f, Paint.Iron);
                // Pitch -90 points the column along -Z, away from the braces behind it, and it
                // widens from 0.3 to 0.55 towards its free end.
                using (mesh.At(side * Gauge, 1.7f, -0.3f, pitch: -90)) mesh.Column(0, 0, 0, 0.3f, 0.55f, 0.7f, Paint.Coal, 9);
            }
            mesh.Box(0, 1.3f, 0, 4, 0.9f, 0.5f, Paint.Red, 0.08f);
            // The stripes are as deep as the beam but moved by 0.03 towards -Z, so they show on
            // the side that faces the track's end and are buried at the back.
            foreach (var x in (ReadOnlySpan<float>)[-1.2f, 0, 1.2f]) mesh.Box(x, 1.32f, -0.03f, 0.55f, 0.86f, 0.5f, Paint.White);
        });
        all.Add("Turntable", mesh =>
        {
            mesh.Column(0, -0.3f, 0, 10.4f, 10.4f, 0.75f, Rgba.Of(0xC3B9A8), 24, 0.12f);
            mesh.Column(0, 0.46f, 0, 9.5f, 9.5f, 0.02f, Rgba.Of(0x8F8578), 24);
            using (mesh.At(0, 0.5f, 0)) mesh.Turned([new(9, 0), new(8.6f, 0)], Paint.Iron, 24);
            mesh.Column(0, 0.4f, 0, 1.4f, 1.2f, 0.5f, Paint.Iron, 12);
        });
        all.Add("Turntable.Bridge", (mesh, palette) =>
        {
            mesh.Box(0, 0.75f, 0, 4.4f, 0.4f, 18.4f, Paint.Plank, 0.06f);
            for (var z = -8.6f; z < 9; z += 1.2f) mesh.Box(0, 1.12f, z, 4.2f, 0.08f, 0.6f, Paint.Wood);
            Rails(mesh, -9.2f, 9.2f, 1.15f);
            foreach (var side in (ReadOnlySpan<float>)[-2.3f, 2.3f])
            {
                mesh.Box(side, 0.7f, 0, 0.3f, 1, 18.4f, palette.Cool.Shade(0.85f), 0.06f);
                mesh.Box(side, 2.2f, 0, 0.16f, 0.16f, 18, Paint.Cream);
                // Steps of 3 from -9 are exact in float, so the test with <= surely reaches the
                // post at 9.
                for (var z = -9f; z <= 9; z += 3) mesh.Box(side, 1.6f, z, 0.16f, 0.7f, 0.16f, Paint.Cream);
            }
            mesh.Box(3.4f, 0.7f, 7.4f, 1.9f, 3, 1.9f, palette.Warm, 0.12f);
            mesh.Box(3.4f, 3.7f, 7.4f, 2.3f, 0.4f, 2.3f, Paint.Cream, 0.1f);
            mesh.Box(3.4f, 1.9f, 8.35f, 1.2f, 1.1f, 0.1f, Paint.Pane);
        });
        all.Add("Engine", (mesh, palette) => Engine(mesh, palette.Cool, Paint.Red, Paint.Brass));
        all.Add("Engine.Dusty", (mesh, _) => Engine(mesh, Rgba.Of(0x8E887E), Rgba.Of(0x8A5A48), Rgba.Of(0xA89468)));
        all.Add("Wagon.0", (mesh, palette) => Wagon(mesh, palette.Warm, 0));
        all.Add("Wagon.1", (mesh, palette) => Wagon(mesh, palette.Cool, 1));
        all.Add("Wagon.2", (mesh, _) => Wagon(mesh, Paint.Crane, 2));
        all.Add("Wagon.Fallen", (mesh, _) => { using (mesh.At(0, 0.9f, 0, 14, 0, 74)) Wagon(mesh, Paint.Rust, 0); });
        all.Add("Tram", (mesh, palette) => Tram(mesh, palette.Warm, Paint.Cream));
        all.Add("Tram.Dusty", (mesh, _) => Tram(mesh, Rgba.Of(0xA08478), Rgba.Of(0xC9C0B0)));
        all.Add("Hall", Hall);
        all.Add("ClockTower", ClockTower);
        // The pivot is the origin: the hand starts 0.2 below it and reaches 1.7 above, which stays
        // inside the white dial of radius 2.15 in ClockTower.
        all.Add("Clock.Hand", mesh => mesh.Box(0, -0.2f, 0, 0.3f, 1.9f, 0.12f, Paint.Coal), 20);
        all.Add("Clock.Hand.Short", mesh => mesh.Box(0, -0.2f, 0, 0.36f, 1.3f, 0.12f, Paint.Red), 20);
        all.Add("Platform", (mesh, palette) =>
        {
            mesh.Box(0, -0.3f, 2, 6, 1.5f, 4, Rgba.Of(0xCFC6B6), 0.08f);
            mesh.Box(-2.7f, 1.15f, 2, 0.5f, 0.08f, 4, Paint.Cream);
            mesh.Box(0, 1.17f, 2, 4.4f, 0.04f, 3.8f, palette.Yard.Shade(0.94f));
        });
        all.Add("Signal", (mesh, palette) => Signal(mesh, palette.Warm, works: true));
        all.Add("Signal.Off", (mesh, _) => Signal(mesh, Paint.Rust, works: false));
        all.Add("Barrier", mesh => Barrier(mesh, 0));
        all.Add("Barrier.Broken", mesh => Barrier(mesh, 38));
        all.Add("Suitcases", (mesh, palette) => Suitcases(mesh, palette, sorted: true));
        all.Add("Suitcases.Mess", (mesh, palette) => Suitcases(mesh, palette, sorted: false));
        all.Add("Piano", mesh =>
        {
            var wood = Rgba.Of(0x6B3F30);
            mesh.Box(0, 0, -0.4f, 4.2f, 3.6f, 1.4f, wood, 0.12f);
            mesh.Box(0, 1.5f, 0.7f, 4.2f, 0.5f, 1.2f, wood, 0.08f);
            mesh.Box(0, 2, 0.75f, 3.6f, 0.1f, 0.8f, Paint.White);
            for (var i = 0; i < 9; i++) mesh.Box(-1.6f + i * 0.4f, 2.08f, 0.6f, 0.2f, 0.1f, 0.5f, Paint.Coal);
            foreach (var x in (ReadOnlySpan<float>)[-1.9f, 1.9f]) mesh.Box(x, 0, 1.1f, 0.3f, 1.5f, 0.3f, wood);
            mesh.Box(0, 0, 2.7f, 1.6f, 1.1f, 0.9f, Paint.Red, 0.1f);
            mesh.Box(0, 3.6f, -0.4f, 1, 0.7f, 0.1f, Paint.Cream);
        });
        all.Add("WaffleStall", (mesh, palette) => HarbourModels.Stall(mesh, palette.Warm, stall =>
        {
            for (var i = 0; i < 5; i++) stall.Box(-1.8f + i * 0.9f, 2, 0.1f, 0.75f, 0.25f + i % 2 * 0.2f, 0.9f, Rgba.Of(0xE0A04A), 0.06f);
            stall.Column(0, 4.9f, 0.6f, 0.9f, 0.9f, 0.3f, Rgba.Of(0xE0A04A), 8);
        }));
        all.Add("Leaves", (mesh, palette) =>
        {
            // The fixed seed gives the same scatter on each build. C# evaluates arguments from
            // left to right, so a leaf draws x, z and yaw in that order, and swapping them would
            // change the whole pattern.
            var random = new Random(3);
            for (var i = 0; i < 16; i++) using (mesh.At(random.NextSingle() * 5 - 2.5f, -0.22f, random.NextSingle() * 5 - 2.5f, random.Next(360)))
                mesh.Inlay(0, 0, 0, 0.5f, 0.35f, i % 3 == 0 ? palette.Warm : palette.Plants.Shade(0.9f + i % 4 * 0.1f));
        });
    }

    static void Rails(MeshBuilder mesh, float from, float to, float y)
    {
        // A box is placed by its middle along Z, hence the mean of the two ends; from must be less
        // than to for a positive length.
        foreach (var side in (ReadOnlySpan<float>)[-Gauge, Gauge]) mesh.Box(side, y, (from + to) / 2, 0.28f, 0.3f, to - from, Paint.Silver);
    }

    /// <summary>
    /// Sets a pair of wheels at each z in places. Their centre is at 0.35 + radius, so the lowest
    /// point is at 0.35 for any size, and Engine can mix radii of 1.15 and 0.7. The Rail recipe's
    /// top is at 0.5, so the wheels reach 0.15 into it; a change to either height needs a look at
    /// the other.
    /// </summary>
    static void Wheels(MeshBuilder mesh, float radius, Rgba colour, params ReadOnlySpan<float> places)
    {
        foreach (var z in places)
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Wheel(side * 1.5f, 0.35f + radius, z, radius, 0.35f, colour, Paint.Silver, 12);
    }

    static void Engine(MeshBuilder mesh, Rgba body, Rgba trim, Rgba brass)
    {
        mesh.Box(0, 1.5f, 0, 3, 0.7f, 14, Paint.Coal, 0.1f);
        mesh.Box(0, 1.3f, 7.1f, 3.8f, 1, 0.5f, trim, 0.1f);
        // Pitch 90 turns the column's height into +Z, so y inside this block is a distance along
        // the engine: -3.6 to 4.6 here becomes -1.4 to 6.8 in the model.
        using (mesh.At(0, 4, 2.2f, pitch: 90))
        {
            mesh.Column(0, -3.6f, 0, 1.9f, 1.9f, 8.2f, body, 14);
            mesh.Column(0, 4.4f, 0, 1.95f, 1.95f, 0.5f, Paint.Coal, 14, 0.1f);
            foreach (var y in (ReadOnlySpan<float>)[-2.4f, 0, 2.4f]) mesh.Column(0, y, 0, 1.96f, 1.96f, 0.25f, brass, 14);
        }
        mesh.Column(0, 5.6f, 5.2f, 0.7f, 0.75f, 2.2f, Paint.Coal, 10);
        mesh.Column(0, 7.7f, 5.2f, 1.05f, 0.95f, 0.6f, brass, 10);
        mesh.Column(0, 5.6f, 2.4f, 0.75f, 0.5f, 1, brass, 10, 0.15f);
        mesh.Box(0, 2.1f, -3.6f, 4, 5, 3.4f, body, 0.15f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 1.97f, 4.3f, -3.6f, 0.14f, 1.6f, 1.8f, Paint.Pane, 0.05f);
        mesh.Box(0, 4.5f, -1.86f, 3, 1.4f, 0.12f, Paint.Pane, 0.05f);
        mesh.Box(0, 7.1f, -3.6f, 4.6f, 0.5f, 4.4f, trim, 0.15f);
        mesh.Box(0, 2.1f, -6.2f, 3.6f, 2.4f, 1.8f, body, 0.12f);
        mesh.Box(0, 4.4f, -6.2f, 3, 0.3f, 1.4f, Paint.Coal);
        using (mesh.At(0, 4.4f, 6.9f, pitch: 90)) mesh.Column(0, 0, 0, 0.6f, 0.6f, 0.5f, Paint.Lamp, 10);
        Wheels(mesh, 1.15f, trim, -3.6f, -0.8f, 2);
        Wheels(mesh, 0.7f, trim, 4.4f, 6, -6.2f);
        // The rod runs from -3.7 to 2.1 and so spans the three large axles at -3.6, -0.8 and 2.
        // Its height of 1.4 to 1.7 takes in their centre at 0.35 + 1.15 = 1.5.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 1.85f, 1.4f, -0.8f, 0.16f, 0.3f, 5.8f, Paint.Silver);
    }

    static void Wagon(MeshBuilder mesh, Rgba colour, int kind)
    {
        mesh.Box(0, 1.4f, 0, 3.2f, 0.5f, 8.4f, Paint.Coal, 0.08f);
        foreach (var z in (ReadOnlySpan<float>)[-4.4f, 4.4f]) mesh.Box(0, 1.4f, z, 0.5f, 0.4f, 0.7f, Paint.Iron);
        Wheels(mesh, 0.75f, Paint.Iron, -2.8f, 2.8f);
        // Kind 0 is a closed wagon and returns early; the others go on to the low open sides below
        // and then get their load.
        if (kind == 0)
        {
            mesh.Box(0, 1.9f, 0, 3.8f, 3.6f, 8, colour, 0.12f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                mesh.Box(side * 1.95f, 2, 0, 0.16f, 3.2f, 2.6f, colour.Shade(0.82f), 0.05f);
                foreach (var z in (ReadOnlySpan<float>)[-2.8f, 2.8f])
                    mesh.Beam(new(side * 1.95f, 2.1f, z - 1), new(side * 1.95f, 5.2f, z + 1), 0.22f, colour.Shade(0.85f));
            }
            mesh.Profile(0, 4, [new(-4.2f, 5.4f), new(4.2f, 5.4f), new(4.1f, 5.8f), new(-4.1f, 5.8f)], Paint.Cream, 0.1f);
            return;
        }
        // One pass draws a long side at x = 1.75 * side and an end at z = 3.9 * side, so two
        // passes close the box.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 1.75f, 1.9f, 0, 0.25f, 1.7f, 8, colour, 0.06f);
            mesh.Box(0, 1.9f, side * 3.9f, 3.7f, 1.7f, 0.25f, colour, 0.06f);
        }
        // Kind 1 carries scrap and any other kind logs. The integer division i / 3 picks the
        // layer: logs 0 to 2 lie at x = -1.1, 0.05 and 1.2 at height 2.7, and log 3 lies at x = 0
        // at height 3.9.
        if (kind == 1) using (mesh.At(0, 2, 0)) JunkModels.Heap(mesh, RecycleType.Metal, new(1.6f, 3.6f), 2.2f, 30, 8, square: true);
        else for (var i = 0; i < 4; i++)
            using (mesh.At(0, 2.7f + i / 3 * 1.2f, 0, pitch: 90)) mesh.Column(i % 3 * 1.15f - 1.1f + i / 3 * 1.1f, -3.6f, 0, 0.62f, 0.58f, 7.2f, Paint.Bark, 8);
    }

    static void Tram(MeshBuilder mesh, Rgba colour, Rgba cream)
    {
        mesh.Box(0, 0.9f, 0, 3.8f, 2.4f, 10, colour, 0.4f);
        mesh.Box(0, 3.2f, 0, 3.7f, 2, 9.6f, cream, 0.25f);
        // Five windows, from -3.8 to 3.8. The limit of 4.5 lies well past the last one, so
        // rounding in the repeated addition can't drop it or add a sixth.
        for (var z = -3.8f; z < 4.5f; z += 1.9f)
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 1.86f, 3.4f, z, 0.14f, 1.4f, 1.4f, Paint.Pane, 0.05f);
        foreach (var end in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(0, 3.4f, end * 4.8f, 2.8f, 1.4f, 0.14f, Paint.Pane, 0.05f);
        mesh.Box(0, 5.2f, 0, 4.1f, 0.5f, 10, colour, 0.2f);
        mesh.Box(0, 5.7f, 0, 2.4f, 0.5f, 6, cream, 0.15f);
        mesh.Pipe([new(0, 6.2f, -1), new(0, 8.2f, 0.6f), new(0, 9, -1)], 0.16f, Paint.Coal, 4);
        using (mesh.At(0, 1.8f, 5, pitch: 90)) mesh.Column(0, 0, 0, 0.5f, 0.5f, 0.2f, Paint.Lamp, 9);
        Wheels(mesh, 0.6f, Paint.Coal, -2.8f, 2.8f);
    }

    static void Hall(MeshBuilder mesh, Palette palette)
    {
        mesh.Box(0, -0.2f, 0, 23, 0.6f, 11, Paint.Silver, 0.1f);
        mesh.Box(0, 0.3f, 0, 22, 6.6f, 10, palette.Yard.Shade(0.98f), 0.15f);
        mesh.Box(0, 0.3f, 0, 22.3f, 1.1f, 10.3f, palette.Warm.Shade(0.9f), 0.1f);
        for (var i = 0; i < 5; i++)
        {
            var x = -8.4f + i * 4.2f;
            // The middle one of the five places is at x = 0 and gets the open gate, the others a
            // window.
            if (i == 2) mesh.Gate(x, 5, 3, 4.4f, palette.Warm, open: true);
            else mesh.Window(x, 2, 5, 2.2f, 3.2f, palette.Warm);
        }
        // With the frame moved to x = 11 and yawed by 90, x inside it runs along the end wall, and
        // z = 0 is the wall's own plane, half of the width of 22.
        using (mesh.At(11, 0, 0, yaw: 90)) foreach (var x in (ReadOnlySpan<float>)[-2.6f, 2.6f]) mesh.Window(x, 2, 0, 2.2f, 3.2f, palette.Warm);
        mesh.Gable(0, 6.8f, 0, 23.6f, 4.4f, 12.4f, palette.Cool);
        // The ribs follow the slope from eaves to ridge. The roof peaks at 6.8 + 4.4 = 11.2 and
        // the ribs end at 11.3, so they lie on it and aren't buried.
        for (var x = -10.5f; x < 11; x += 3) mesh.Beam(new(x, 6.9f, 6.25f), new(x, 11.3f, 0.05f), 0.3f, palette.Cool.Shade(1.14f));
        mesh.Box(0, 11, 0, 23.8f, 0.5f, 0.8f, Paint.Cream, 0.12f);
        // A roof over the platform.
        using (mesh.At(0, 5.4f, 6.6f, pitch: 10)) mesh.Box(0, 0, 0, 20, 0.3f, 4.4f, palette.Warm, 0.08f);
        // The roof tilts down by 10 degrees away from the hall, so at z = 8.2, which is 1.6 past
        // its middle, it has dropped by about 0.28 to 5.12. The columns end at 5.1, and both have
        // to change together.
        for (var x = -8.4f; x < 9; x += 5.6f) mesh.Column(x, 0, 8.2f, 0.25f, 0.25f, 5.1f, Paint.Cream, 7);
    }

    static void ClockTower(MeshBuilder mesh, Palette palette)
    {
        mesh.Box(0, -0.2f, 0, 7, 1, 7, Rgba.Of(0xC3B9A8), 0.15f);
        mesh.Box(0, 0.6f, 0, 5.6f, 16, 5.6f, palette.Yard, 0.2f);
        foreach (var y in (ReadOnlySpan<float>)[5, 11.4f]) mesh.Box(0, y, 0, 6.1f, 0.6f, 6.1f, palette.Warm, 0.12f);
        mesh.Box(0, 16.4f, 0, 6.8f, 6, 6.8f, palette.Warm, 0.25f);
        foreach (var yaw in (ReadOnlySpan<float>)[0, 90, 180, 270])
            using (mesh.At(0, 0, 0, yaw))
            {
                mesh.Window(0, 7, 2.8f, 1.5f, 2.6f);
                // The dial's centre is the middle of the upper block, 16.4 + 6 / 2, and lies on
                // its face at 3.4. The white disc starts 0.01 in front of the brass one, or it
                // would be hidden in it.
                using (mesh.At(0, 19.4f, 3.4f, pitch: 90))
                {
                    mesh.Column(0, 0, 0, 2.5f, 2.5f, 0.25f, Paint.Brass, 16);
                    mesh.Column(0, 0.26f, 0, 2.15f, 2.15f, 0.04f, Paint.White, 16);
                }
                for (var i = 0; i < 12; i += 3) using (mesh.At(0, 19.4f, 3.72f, roll: i * 30)) mesh.Box(0, 1.6f, 0, 0.2f, 0.4f, 0.06f, Paint.Coal);
            }
        // The yaw of 45 turns the four-sided roof so that its edges run along the tower's walls
        // and its corners sit above the tower's corners.
        using (mesh.At(0, 22.3f, 0, yaw: 45)) mesh.Column(0, 0, 0, 5.4f, 0.1f, 5, palette.Cool, 4);
        mesh.Flag(0, 27, 0, 2.6f, palette.Warm);
    }

    static void Signal(MeshBuilder mesh, Rgba arm, bool works)
    {
        mesh.Box(0, -0.2f, 0, 1.2f, 0.7f, 1.2f, Paint.Silver, 0.1f);
        mesh.Column(0, 0.4f, 0, 0.2f, 0.16f, 7.6f, Paint.Cream, 6);
        using (mesh.At(0, 7, 0.3f, roll: works ? 40 : -12))
        {
            mesh.Box(1.5f, -0.3f, 0, 3, 0.75f, 0.16f, arm, 0.05f);
            mesh.Box(2.3f, -0.3f, 0.02f, 0.4f, 0.76f, 0.16f, Paint.White);
        }
        mesh.Ball(-0.5f, 7.1f, 0.3f, 0.38f, works ? Rgba.Of(0x7BE08A) : Paint.Iron, 8);
        mesh.Ball(0, 8.1f, 0, 0.28f, Paint.Brass, 6);
    }

    /// <summary>
    /// With hangs at 0 the boom stands raised at 62 degrees. A positive value marks it as broken
    /// and tilts it the other way by 0.3 of the value, so 38 gives -11.4.
    /// </summary>
    static void Barrier(MeshBuilder mesh, float hangs)
    {
        mesh.Box(0, -0.2f, 0, 1.1f, 2.2f, 1.1f, Paint.Iron, 0.12f);
        using (mesh.At(0, 1.6f, 0, roll: hangs > 0 ? -hangs * 0.3f : 62))
        {
            // Boards 5 to 7 of a broken boom move by 0.5 in z, more than their depth of 0.3, so
            // the outer end is visibly split from the rest.
            for (var i = 0; i < 8; i++) mesh.Box(0.2f + i * 1, 0, hangs > 0 && i > 4 ? 0.5f : 0, 1, 0.4f, 0.3f, i % 2 == 0 ? Paint.Red : Paint.White, 0.04f);
            mesh.Box(-1, -0.3f, 0, 1.1f, 1, 0.8f, Paint.Coal, 0.1f);
        }
        using (mesh.At(0, 3.4f, 0)) foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(0, 0, 0, roll: side * 60)) mesh.Box(0, -1, 0.3f, 0.35f, 2, 0.14f, side > 0 ? Paint.White : Paint.Red);
        mesh.Box(0, 2, 0, 0.2f, 1.4f, 0.2f, Paint.Cream);
    }

    static void Suitcases(MeshBuilder mesh, Palette palette, bool sorted)
    {
        Rgba[] colours = [palette.Warm, palette.Cool, Paint.Crane, Rgba.Of(0x7A5238)];
        var random = new Random(5);
        for (var i = 0; i < 12; i++)
        {
            // Twelve cases make four columns of three. Sorted, they stand at x = -3.15, -1.05,
            // 1.05 and 3.15 in layers 0.95 apart. The conditional evaluates one branch, so random
            // is drawn from just for the mess, four times per case.
            var (column, row) = (i / 3, i % 3);
            using (sorted ? mesh.At(column * 2.1f - 3.15f, row * 0.95f, 0)
                : mesh.At(random.NextSingle() * 7 - 3.5f, i % 4 == 0 ? 0.8f : 0.1f, random.NextSingle() * 4 - 2, random.Next(360), random.Next(40) - 20,
                i % 3 == 0 ? 70 : 8))
            {
                // Both indexes stay within 0 to 3, the range of colours; with more cases, the
                // column could run past its end.
                var colour = colours[sorted ? column : i % 4];
                mesh.Box(0, 0, 0, 1.9f, 0.9f, 1.3f, colour, 0.15f);
                foreach (var x in (ReadOnlySpan<float>)[-0.55f, 0.55f]) mesh.Box(x, 0, 0, 0.18f, 0.93f, 1.34f, colour.Shade(0.7f));
                mesh.Box(0, 0.35f, 0.72f, 0.6f, 0.2f, 0.18f, Paint.Coal);
            }
        }
    }
}

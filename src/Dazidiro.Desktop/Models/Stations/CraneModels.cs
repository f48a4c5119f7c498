using System.Numerics;
using Dazidiro.Engine.Meshes;
using Dazidiro.Levels;

namespace Dazidiro.Desktop.Models;

/// <summary>
/// Cranes in four steps. The mast stands in the corner of the pad; its arm turns on top and reaches along +Z, the rope
/// hangs from its tip. Each crane has a tool of its own on the hook.
/// </summary>
static class CraneModels
{
    public static void AddTo(ModelRecipes all)
    {
        for (var step = 0; step < StationLayout.Steps; step++)
        {
            var own = step;
            all.Add(ModelKeys.StationBody(StationType.PickUp, step), (mesh, palette) => Body(mesh, palette, own));
            all.Add(ModelKeys.CraneArm(step), mesh => Arm(mesh, own), CraneLayout.MastHeight(step));
        }
        all.Add(ModelKeys.StationAsleep(StationType.PickUp), Asleep);
        all.Add(ModelKeys.CraneRope, mesh => mesh.Column(0, -1, 0, 0.1f, 0.1f, 1, Paint.Coal, 5), 8);
        Action<MeshBuilder>[] tools = [Magnet, Claw, Net, Spoon, Birdcage, OvenGlove, Umbrella];
        for (var i = 0; i < tools.Length; i++) all.Add(ModelKeys.CraneTool(i), tools[i], 5);
    }

    static void Pad(MeshBuilder mesh, Palette palette)
    {
        mesh.Box(0, -0.1f, 0, 18, 0.5f, 14, palette.Yard.Shade(0.86f), 0.12f);
        // Sleepers keep the heap from the road.
        foreach (var x in (ReadOnlySpan<float>)[-6.5f, -2.2f, 2.1f]) mesh.Box(x, 0.35f, 6.4f, 4, 0.75f, 0.7f, Paint.Wood.Shade(0.85f), 0.1f);
        mesh.Box(-8.5f, 0.35f, 0.5f, 0.7f, 0.75f, 11.5f, Paint.Wood.Shade(0.8f), 0.1f);
    }

    static void Body(MeshBuilder mesh, Palette palette, int step)
    {
        Pad(mesh, palette);
        var height = CraneLayout.MastHeight(step);
        var (x, z) = (CraneLayout.Mast.X, CraneLayout.Mast.Y);
        if (step == 0)
        {
            mesh.Box(x, 0.3f, z, 3.4f, 0.6f, 3.4f, Paint.Wood.Shade(0.75f), 0.12f);
            mesh.Box(x, 0.8f, z, 1, height - 0.8f, 1, Paint.Plank, 0.1f);
            foreach (var (sx, sz) in (ReadOnlySpan<(float, float)>)[(1.4f, 1.4f), (-1.4f, 1.4f), (1.4f, -1.4f), (-1.4f, -1.4f)])
                mesh.Beam(new(x + sx, 0.7f, z + sz), new(x, height * 0.55f, z), 0.45f, Paint.Wood);
            foreach (var h in (ReadOnlySpan<float>)[0.35f, 0.62f, 0.9f]) mesh.Box(x, height * h, z, 1.25f, 0.35f, 1.25f, Paint.Rust, 0.05f);
            return;
        }

        mesh.Box(x, 0.3f, z, 4, 1.3f, 4, Paint.Iron, 0.25f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(x + side * 1.75f, 1.5f, z + 1.75f, 0.35f, 0.3f, 0.35f, Paint.Lamp);
        if (step == 1) mesh.Box(x, 1.5f, z, 1.5f, height - 1.5f, 1.5f, Paint.Crane, 0.18f);
        else mesh.Lattice(x, 1.5f, z, 1.5f, height - 1.5f, 0.36f, Paint.Crane);
        mesh.Box(x, height - 0.8f, z, 2.2f, 0.8f, 2.2f, Paint.Coal, 0.15f);
        // A ladder up the side that one sees.
        foreach (var side in (ReadOnlySpan<float>)[-0.35f, 0.35f]) mesh.Box(x + side, 1.6f, z + 1.1f, 0.12f, height - 2.6f, 0.12f, Paint.Silver);
        for (var h = 2.2f; h < height - 1.4f; h += 0.9f) mesh.Box(x, h, z + 1.1f, 0.8f, 0.12f, 0.12f, Paint.Silver);
        if (step < 3) return;
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            mesh.Ball(x + cos * 1.7f, height - 1.5f, z + sin * 1.7f, 0.3f, Paint.Lamp, 6);
        }
        using (mesh.At(x, height - 1.5f, z)) mesh.Ring(0, 0, 0, 1.5f, 0.18f, Paint.Silver, 12, 4);
    }

    static void Arm(MeshBuilder mesh, int step)
    {
        var reach = CraneLayout.Reach;
        if (step == 0)
        {
            mesh.Box(0, 0, 0, 1.3f, 0.5f, 1.3f, Paint.Rust, 0.08f);
            mesh.Box(0, 0.4f, reach / 2 - 1, 0.7f, 0.7f, reach + 2.4f, Paint.Plank, 0.1f);
            mesh.Box(0, 0.4f, 0, 0.6f, 3, 0.6f, Paint.Plank, 0.08f);
            mesh.Beam(new(0, 3.2f, 0), new(0, 1, reach), 0.14f, Paint.Cream);
            mesh.Beam(new(0, 3.2f, 0), new(0, 1, -2), 0.14f, Paint.Cream);
            mesh.Crate(0, -0.9f, -2.1f, 1.4f);
            return;
        }
        mesh.Column(0, 0, 0, 1, 0.9f, 0.5f, Paint.Iron, 10, 0.08f);
        if (step < 3) mesh.Box(0, 0.4f, reach / 2 - 1.2f, 1.25f, 1.2f, reach + 3.6f, Paint.Crane, 0.16f);
        else
        {
            foreach (var side in (ReadOnlySpan<float>)[-0.75f, 0.75f])
            {
                mesh.Box(side, 0.4f, reach / 2 - 1.2f, 0.55f, 1, reach + 3.6f, Paint.Crane, 0.12f);
                for (var z = 0.5f; z < reach; z += 1.6f) mesh.Box(side, 1.35f, z, 0.3f, 0.3f, 0.3f, Paint.Lamp);
            }
            for (var z = -2.4f; z < reach + 0.6f; z += 1.6f) mesh.Box(0, 0.7f, z, 1.2f, 0.35f, 0.35f, Paint.Crane.Shade(0.85f));
        }
        mesh.Box(0, 0.2f, reach, 1.5f, 0.7f, 1.5f, Paint.Coal, 0.12f);
        foreach (var z in (ReadOnlySpan<float>)[2.2f, 5, 7.8f]) mesh.Box(0, 0.38f, z, 1.3f, 1.24f, 0.7f, Paint.Coal, 0.14f);
        if (step < 2) return;

        mesh.Box(0, -0.6f, -2.6f, 2.1f, 2.4f, 1.9f, Paint.Iron, 0.2f);
        mesh.Beam(new(0, 4, 0), new(0, 1.5f, reach - 1), 0.16f, Paint.Coal);
        mesh.Beam(new(0, 4, 0), new(0, 1.6f, -2.6f), 0.16f, Paint.Coal);
        mesh.Box(0, 1.4f, 0, 0.6f, 2.8f, 0.6f, Paint.Crane, 0.1f);
        mesh.Box(-1.7f, -1.1f, 0.7f, 1.9f, 2.3f, 2.2f, Paint.Cream, 0.25f);
        mesh.Box(-1.7f, -0.3f, 0.85f, 1.96f, 1.1f, 2, Paint.Pane, 0.1f);
        mesh.Box(-1.7f, 1.15f, 0.7f, 2.2f, 0.3f, 2.5f, Paint.Red, 0.1f);
        if (step == 3) mesh.Flag(0, 4, 0, 2.6f, Paint.Red);
    }

    /// <summary>The old crane has lain down for a nap beside a heap under a cloth.</summary>
    static void Asleep(MeshBuilder mesh, Palette palette)
    {
        Pad(mesh, palette);
        using (mesh.At(Matrix4x4.CreateScale(1, 0.62f, 1) * Matrix4x4.CreateTranslation(-1.2f, 0.3f, -0.8f)))
            JunkModels.Heap(mesh, RecycleType.Any, new(6.4f, 4.8f), 5, 90, 21);
        using (mesh.At(-1.6f, 2.3f, -1.4f, 20, -6, 4)) mesh.Box(0, 0, 0, 6.2f, 0.9f, 4.6f, palette.Cool.Shade(0.8f), 0.5f);
        using (mesh.At(6.4f, 0.6f, 1, yaw: 12, pitch: 88)) mesh.Box(0, -4, 0, 0.9f, 8.5f, 0.9f, Paint.Wood, 0.1f);
        mesh.Box(7.2f, 0.3f, 4.6f, 3, 0.5f, 3, Paint.Wood.Shade(0.75f), 0.12f);
        Weeds(mesh, palette, 7, [new(8, 3), new(5.4f, 5.6f), new(-8, -5), new(-7.6f, 5.4f), new(7.8f, -4.6f)]);
    }

    /// <summary>Tufts of what grows where nobody works.</summary>
    public static void Weeds(MeshBuilder mesh, Palette palette, int seed, ReadOnlySpan<Vector2> places)
    {
        var random = new Random(seed);
        foreach (var place in places)
            for (var i = 0; i < 5; i++)
                using (mesh.At(place.X + random.NextSingle() * 0.9f - 0.45f, 0, place.Y + random.NextSingle() * 0.9f - 0.45f, random.Next(360),
                    14 + random.Next(14)))
                    mesh.Column(0, 0, 0, 0.26f, 0.02f, 1 + random.NextSingle() * 0.9f, palette.Plants.Shade(0.85f + 0.3f * random.NextSingle()), 4);
    }

    static void Magnet(MeshBuilder mesh)
    {
        mesh.Column(0, -0.6f, 0, 0.35f, 0.25f, 0.6f, Paint.Coal, 8);
        mesh.Column(0, -1.5f, 0, 1.5f, 1.3f, 0.9f, Paint.Red, 14, 0.15f);
        mesh.Column(0, -1.8f, 0, 1.35f, 1.45f, 0.35f, Paint.Silver, 14);
    }

    static void Claw(MeshBuilder mesh)
    {
        mesh.Box(0, -0.9f, 0, 1.1f, 0.9f, 1.1f, Paint.Iron, 0.15f);
        for (var i = 0; i < 5; i++)
            using (mesh.At(0, -0.8f, 0, i * 72))
                mesh.Pipe([new(0, 0, 0.4f), new(0, -0.6f, 1.5f), new(0, -1.7f, 1.4f), new(0, -2.3f, 0.6f)], 0.32f, Paint.Crane, 4);
    }

    static void Net(MeshBuilder mesh)
    {
        for (var i = 0; i < 8; i++)
            using (mesh.At(0, 0, 0, i * 45))
                mesh.Pipe([new(0, 0, 0), new(0, -0.9f, 1.2f), new(0, -1.9f, 1.3f), new(0, -2.6f, 0.6f), new(0, -2.8f, 0)], 0.12f, Paint.Cream, 4);
        foreach (var (y, r) in (ReadOnlySpan<(float, float)>)[(-0.9f, 1.2f), (-1.9f, 1.3f)]) mesh.Ring(0, y, 0, r, 0.09f, Paint.Cream, 10, 4);
        mesh.Ball(0, -1.7f, 0, 0.95f, Paint.Teal, 8);
    }

    static void Spoon(MeshBuilder mesh)
    {
        mesh.Box(0, -1.6f, 0, 0.35f, 1.6f, 0.22f, Paint.Silver, 0.06f);
        using (mesh.At(0, -2.2f, 0.3f, pitch: 60))
            mesh.Turned([new(0, -0.4f), new(0.8f, -0.2f), new(1.15f, 0.25f), new(1, 0.25f), new(0.6f, -0.05f), new(0, -0.15f)], Paint.Silver, 12);
    }

    static void Birdcage(MeshBuilder mesh)
    {
        mesh.Column(0, -2.7f, 0, 1.15f, 1.15f, 0.25f, Paint.Brass, 12, 0.05f);
        for (var i = 0; i < 10; i++)
            using (mesh.At(0, -2.6f, 0, i * 36)) mesh.Pipe([new(0, 0, 1.05f), new(0, 1.5f, 1.05f), new(0, 2.2f, 0.6f), new(0, 2.5f, 0)], 0.1f, Paint.Brass, 4);
        mesh.Ball(0, -1.9f, 0, 0.42f, Paint.Yellow, 7);
    }

    static void OvenGlove(MeshBuilder mesh)
    {
        mesh.Box(0, -0.8f, 0, 1.3f, 0.6f, 0.8f, Paint.Cream, 0.15f);
        mesh.Box(0, -2.6f, 0, 1.7f, 1.9f, 1, Paint.Red, 0.4f);
        using (mesh.At(-0.8f, -1.9f, 0, roll: 35)) mesh.Box(0, -0.3f, 0, 0.7f, 1.2f, 0.8f, Paint.Red.Shade(0.92f), 0.25f);
        foreach (var y in (ReadOnlySpan<float>)[-2.1f, -1.5f]) mesh.Box(0, y, 0, 1.74f, 0.2f, 1.04f, Paint.Cream);
    }

    static void Umbrella(MeshBuilder mesh)
    {
        mesh.Column(0, -1.4f, 0, 0.16f, 0.16f, 1.4f, Paint.Silver, 6);
        Span<Vector3> hook = stackalloc Vector3[8];
        for (var i = 0; i < hook.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 6.2f);
            hook[i] = new(0, -1.4f - sin * 0.9f, 0.8f - cos * 0.8f);
        }
        mesh.Pipe(hook, 0.4f, Paint.Wood, 6);
    }
}

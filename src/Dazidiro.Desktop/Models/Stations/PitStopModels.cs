using System.Numerics;
using Dazidiro.Engine.Meshes;
using Dazidiro.Levels;

namespace Dazidiro.Desktop.Models;

/// <summary>Pit stops in four steps. The truck stands on the ramps in front of the workshop wall.</summary>
static class PitStopModels
{
    public static void AddTo(ModelRecipes all)
    {
        for (var step = 0; step < StationLayout.Steps; step++)
        {
            var own = step;
            all.Add(ModelKeys.StationBody(StationType.Maintenance, step), (mesh, palette) => Body(mesh, palette, own));
        }
        all.Add(ModelKeys.StationAsleep(StationType.Maintenance), Asleep);
        all.Add(ModelKeys.PitStopLift, mesh =>
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                mesh.Box(side * 5.8f, 0, 0, 1.2f, 0.7f, 1.2f, Paint.Coal, 0.1f);
                foreach (var z in (ReadOnlySpan<float>)[1.4f, 3.6f]) mesh.Beam(new(side * 5.6f, 0.25f, 0.3f), new(side * 2.6f, 0.25f, z), 0.35f, Paint.Coal);
            }
        }, 0.6f);
        all.Add(ModelKeys.PitStopSign(0, neon: false), mesh => Spanner(mesh, Paint.Silver), 8);
        all.Add(ModelKeys.PitStopSign(0, neon: true), mesh => Spanner(mesh, Paint.Lamp), 8);
        all.Add(ModelKeys.PitStopSign(1, neon: false), mesh => Tyre(mesh, Paint.Rubber, Paint.Silver), 8);
        all.Add(ModelKeys.PitStopSign(1, neon: true), mesh => Tyre(mesh, Paint.Pink, Paint.Lamp), 8);
    }

    static void Body(MeshBuilder mesh, Palette palette, int step)
    {
        var (wall, trim) = (palette.Cool.Shade(1.05f), palette.Warm);
        mesh.Box(0, -0.1f, 0.2f, 13, 0.5f, 9.4f, Paint.Silver.Shade(0.9f), 0.1f);
        Ramps(mesh, Paint.Crane);
        Toolbox(mesh, -5, -2.6f);
        if (step == 0)
        {
            mesh.Box(2.6f, 0.3f, -3.4f, 4.6f, 0.25f, 1.3f, Paint.Plank, 0.05f);
            foreach (var x in (ReadOnlySpan<float>)[0.7f, 4.5f]) mesh.Box(x, 0.3f, -3.4f, 0.3f, 1.5f, 1.1f, Paint.Wood);
            mesh.Box(2.6f, 1.7f, -3.4f, 4.8f, 0.25f, 1.5f, Paint.Plank, 0.05f);
            mesh.Barrel(5.6f, 0.3f, -3.2f, 0.6f, 1.6f, trim);
            return;
        }

        mesh.Box(0, 0.3f, -3.9f, 12.4f, 6.4f, 1.2f, wall, 0.15f);
        mesh.Box(0, 0.3f, -3.2f, 12.5f, 1.1f, 0.3f, trim, 0.06f);
        for (var i = 0; i < 5; i++) mesh.Box(-1 + i * 0.9f, 3.2f + i % 2 * 0.3f, -3.2f, 0.25f, 1.3f - i % 2 * 0.3f, 0.2f,
            i % 2 == 0 ? Paint.Silver : Paint.Red, 0.05f);
        mesh.Box(0.8f, 2.7f, -3.25f, 5.6f, 2.3f, 0.12f, Paint.Plank);
        // The posts of the lift.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 5.8f, 0.3f, -0.6f, 0.9f, 6.2f, 0.9f, Paint.Red, 0.12f);
        }
        if (step < 3)
        {
            mesh.FlatRoof(0, 6.5f, -1.3f, 14, 6.8f, Paint.Cream);
            for (var x = -5.6f; x < 6; x += 2.8f) mesh.Box(x, 6.45f, 2.1f, 1.4f, 0.95f, 0.3f, trim, 0.08f);
        }
        else
        {
            mesh.Box(0, 6.5f, -1.3f, 14, 0.8f, 6.8f, Paint.Cream, 0.2f);
            Span<Vector2> arch = stackalloc Vector2[7];
            for (var i = 0; i < arch.Length; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 6);
                arch[i] = new(cos * 2.7f - 1.7f, 7.2f + sin * 2.5f);
            }
            mesh.Profile(0, 12.6f, arch, trim, 0.2f);
            foreach (var x in (ReadOnlySpan<float>)[-4.2f, 0, 4.2f])
                mesh.Profile(x, 0.6f, [.. arch.ToArray().Select(point => new Vector2((point.X + 1.7f) * 1.05f - 1.7f, (point.Y - 7.2f) * 1.05f + 7.2f))],
                Paint.Cream);
            for (var x = -6.4f; x < 7; x += 1.6f) mesh.Ball(x, 6.9f, 2.2f, 0.28f, Paint.Lamp, 6);
        }
        if (step < 2) return;
        foreach (var (x, n) in (ReadOnlySpan<(float, int)>)[(7.9f, 4), (7.9f, 3)])
            for (var i = 0; i < n; i++) mesh.Ring(x, 0.4f + i * 0.62f, n == 4 ? -3.4f : -1.2f, 0.75f, 0.32f, Paint.Rubber, 12);
        mesh.Box(-8, 0, -2.8f, 3, 4.4f, 3.2f, wall.Shade(0.92f), 0.15f);
        mesh.Box(-8, 4.4f, -2.8f, 3.6f, 0.5f, 3.8f, Paint.Cream, 0.12f);
        using (mesh.At(-8, 0, -1.2f)) mesh.Door(0, 0, 1.5f, 2.9f, trim);
    }

    static void Ramps(MeshBuilder mesh, Rgba colour)
    {
        foreach (var z in (ReadOnlySpan<float>)[0.6f, 3.4f])
        {
            mesh.Box(0, 0.3f, z, 9, 0.14f, 1.3f, colour, 0.04f);
            for (var x = -4f; x <= 4; x += 1.3f) mesh.Box(x, 0.32f, z, 0.45f, 0.16f, 1.3f, Paint.Coal);
        }
    }

    static void Toolbox(MeshBuilder mesh, float x, float z)
    {
        mesh.Box(x, 0.3f, z, 1.9f, 1.9f, 1.2f, Paint.Red, 0.12f);
        foreach (var y in (ReadOnlySpan<float>)[0.7f, 1.25f, 1.8f]) mesh.Box(x, y, z + 0.6f, 1.5f, 0.12f, 0.12f, Paint.Silver);
        mesh.Box(x, 2.2f, z, 0.9f, 0.25f, 0.25f, Paint.Coal, 0.05f);
    }

    static void Asleep(MeshBuilder mesh, Palette palette)
    {
        mesh.Box(0, -0.1f, 0.2f, 13, 0.4f, 9.4f, palette.Yard.Shade(0.86f), 0.1f);
        Ramps(mesh, Paint.Rust);
        mesh.Crate(-4.6f, 0.3f, -2.8f, 1.7f, 14, Paint.Wood);
        using (mesh.At(2, 0.4f, -2.7f, 12, roll: 6)) mesh.Box(0, 0, 0, 4, 0.3f, 1.6f, Paint.Wood, 0.06f);
        CraneModels.Weeds(mesh, palette, 4, [new(-1, -1.4f), new(4.8f, 1.9f), new(-4.4f, 2), new(5.6f, -3.4f), new(0.4f, 2.1f)]);
    }

    static void Spanner(MeshBuilder mesh, Rgba metal)
    {
        using (mesh.At(0, 2, 0, roll: 35))
        {
            mesh.Box(0, -1.5f, 0, 0.7f, 3, 0.4f, metal, 0.1f);
            foreach (var end in (ReadOnlySpan<float>)[-1, 1])
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    using (mesh.At(side * 0.5f, end * 1.9f, 0, roll: -side * end * 20)) mesh.Box(0, -0.6f, 0, 0.55f, 1.2f, 0.45f, metal, 0.1f);
        }
    }

    static void Tyre(MeshBuilder mesh, Rgba tyre, Rgba hub)
    {
        using (mesh.At(0, 2, 0, pitch: 90))
        {
            mesh.Ring(0, 0, 0, 1.4f, 0.5f, tyre, 14);
            mesh.Column(0, -0.2f, 0, 1, 1, 0.4f, hub, 10, 0.08f);
        }
    }
}

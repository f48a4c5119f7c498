using System.Numerics;
using Dazidiro.Engine.Meshes;
using Dazidiro.Levels;

namespace Dazidiro.Desktop.Models;

/// <summary>Sorters in four steps: a tray that trucks tip into, and a horn that puffs bundles over to the workshops.</summary>
static class SorterModels
{
    public static void AddTo(ModelRecipes all)
    {
        for (var step = 0; step < StationLayout.Steps; step++)
        {
            var own = step;
            all.Add(ModelKeys.StationBody(StationType.DropOff, step), (mesh, palette) => Body(mesh, palette, own));
        }
        all.Add(ModelKeys.StationAsleep(StationType.DropOff), Asleep);
        all.Add(ModelKeys.SorterBelt, Belt, 3);
        Action<MeshBuilder, bool>[] horns = [Stovepipe, Gramophone, Tuba, Funnel];
        for (var i = 0; i < horns.Length; i++)
        {
            var horn = horns[i];
            all.Add(ModelKeys.SorterHorn(i, golden: false), mesh => horn(mesh, false), 4);
            all.Add(ModelKeys.SorterHorn(i, golden: true), mesh => horn(mesh, true), 4);
        }
    }

    static void Body(MeshBuilder mesh, Palette palette, int step)
    {
        var (tray, wall) = (palette.Cool.Shade(0.92f), palette.Cool.Shade(0.76f));
        mesh.Box(0, 0, 0, 17, 0.6f, 9, tray, 0.2f);
        mesh.Box(0, 0.6f, 0.4f, 15, 0.06f, 7.2f, tray.Shade(0.86f));
        var high = step == 0 ? 1.3f : 3;
        mesh.Box(0, 0.5f, -4.1f, 17, high, 0.8f, wall, 0.16f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 8.1f, 0.5f, -0.5f, 0.8f, high, 8, wall, 0.16f);
            // Posts striped like a barrier, so that nobody backs into them.
            for (var i = 0; i < 4; i++) mesh.Box(side * 8.1f, i * 0.55f, 3.9f, 1, 0.55f, 1, i % 2 == 0 ? Paint.Crane : Paint.Coal, 0.06f);
        }
        for (var x = -6.4f; x < 7; x += 3.2f) mesh.Box(x, 0.5f, -3.6f, 0.4f, high * 0.9f, 0.3f, wall.Shade(0.85f), 0.05f);
        HornStand(mesh, step);
        if (step == 0)
        {
            mesh.Barrel(-9.6f, 0, -3, 0.75f, 1.9f, palette.Warm);
            mesh.Crate(-9.6f, 0, -0.9f, 1.5f, 12);
            return;
        }

        // The belt that lifts what is sorted up to the horn.
        mesh.Box(-1.2f, 2.4f, -5.3f, 13, 0.45f, 1.8f, Paint.Coal, 0.06f);
        foreach (var z in (ReadOnlySpan<float>)[-4.5f, -6.1f]) mesh.Box(-1.2f, 2.5f, z, 13.2f, 0.55f, 0.25f, Paint.Crane, 0.06f);
        for (var x = -7f; x < 5; x += 2.9f) mesh.Box(x, 0, -5.3f, 0.4f, 2.5f, 1.6f, Paint.Iron, 0.06f);
        if (step < 2) return;

        foreach (var x in (ReadOnlySpan<float>)[-7.9f, 0, 7.9f])
        {
            mesh.Box(x, 0.5f, -3.9f, 0.55f, 6.4f, 0.55f, Paint.Cream, 0.08f);
            mesh.Beam(new(x, 5.2f, -3.7f), new(x, 6.5f, -1), 0.4f, Paint.Cream);
        }
        using (mesh.At(0, 6.7f, -2.6f, pitch: -9)) Roof(mesh, palette, step);
    }

    static void Roof(MeshBuilder mesh, Palette palette, int step)
    {
        if (step == 2)
        {
            mesh.Box(0, 0, 0, 18, 0.45f, 5.2f, Paint.Cream, 0.12f);
            for (var x = -7.6f; x < 8.5f; x += 3.8f) mesh.Box(x, 0.12f, 0, 1.9f, 0.4f, 5.25f, palette.Warm, 0.1f);
            return;
        }
        // Glass between ribs, bent like a hothouse.
        Span<Vector2> bend = stackalloc Vector2[7];
        for (var i = 0; i < bend.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 6);
            bend[i] = new(cos * 3.4f, sin * 2.3f);
        }
        mesh.Profile(0, 17.2f, bend, Paint.Pane);
        for (var x = -8.6f; x < 9; x += 2.86f)
            for (var i = 0; i + 1 < bend.Length; i++) mesh.Beam(new(x, bend[i].Y, bend[i].X), new(x, bend[i + 1].Y, bend[i + 1].X), 0.34f, Paint.Cream);
        foreach (var i in (ReadOnlySpan<int>)[0, 3, 6]) mesh.Box(0, bend[i].Y - 0.1f, bend[i].X, 17.6f, 0.4f, 0.4f, Paint.Cream, 0.08f);
    }

    static void HornStand(MeshBuilder mesh, int step)
    {
        var (x, z) = (SorterLayout.Horn.X, SorterLayout.Horn.Z);
        mesh.Box(x, 0, z, 2.8f, 1.1f, 2.4f, Paint.Iron, 0.2f);
        mesh.Column(x, 1, z, 0.85f, 0.7f, SorterLayout.Horn.Y - 1, step == 3 ? Paint.Gold : Paint.Steel, 10);
        mesh.Column(x, SorterLayout.Horn.Y - 0.5f, z, 1, 1, 0.5f, Paint.Coal, 10, 0.1f);
    }

    static void Asleep(MeshBuilder mesh, Palette palette)
    {
        var tray = Rgba.Lerp(palette.Cool, Paint.Steel, 0.55f);
        mesh.Box(0, 0, 0, 17, 0.5f, 9, tray, 0.2f);
        mesh.Box(0, 0.5f, 0.4f, 15, 0.05f, 7.2f, tray.Shade(0.85f));
        mesh.Box(-3, 0.4f, -4.1f, 11, 1.2f, 0.8f, tray.Shade(0.8f), 0.15f);
        mesh.Box(-8.1f, 0.4f, -0.5f, 0.8f, 1.2f, 8, tray.Shade(0.8f), 0.15f);
        using (mesh.At(5.4f, 0.5f, -3.4f, 24, roll: 82)) mesh.Box(0, 0, 0, 0.8f, 4.6f, 1.2f, tray.Shade(0.8f), 0.15f);
        mesh.Crate(-4, 0.5f, 1.2f, 1.7f, 20, Paint.Wood);
        mesh.Barrel(3.2f, 0.5f, 1.6f, 0.8f, 2, Paint.Rust);
        CraneModels.Weeds(mesh, palette, 3, [new(-8.6f, 4.6f), new(1, 4.5f), new(7.8f, 3.4f), new(8.6f, -2), new(-1.4f, -1), new(5.8f, 0.4f)]);
    }

    /// <summary>What rides on the belt, one thing every <see cref="SorterLayout.BeltSpacing"/>.</summary>
    static void Belt(MeshBuilder mesh)
    {
        for (var i = 0; i < 5; i++)
            using (mesh.At(-5.2f + i * SorterLayout.BeltSpacing, 0, 0, i * 47))
                mesh.Box(0, 0, 0, 1.1f, 0.85f, 1, JunkModels.Anything[i], 0.1f);
    }

    // A horn turns about its foot and puffs upwards along +Z.
    static void Stovepipe(MeshBuilder mesh, bool golden)
    {
        var (metal, band) = golden ? (Paint.Gold, Paint.Cream) : (Paint.Coal.Shade(1.12f), Paint.Silver);
        mesh.Column(0, 0, 0, 0.75f, 0.75f, 2.4f, metal, 10);
        using (mesh.At(0, 2.2f, 0, pitch: 42))
        {
            mesh.Column(0, -0.2f, 0, 0.75f, 0.75f, 3, metal, 10);
            mesh.Column(0, 0.1f, 0, 0.85f, 0.85f, 0.35f, band, 10);
            mesh.Column(0, 2.6f, 0, 0.95f, 1, 0.5f, band, 10);
            mesh.Column(0, 3.11f, 0, 0.75f, 0.75f, 0.02f, Paint.Rubber, 10);
        }
    }

    static void Gramophone(MeshBuilder mesh, bool golden)
    {
        var metal = golden ? Paint.Gold : Paint.Brass;
        mesh.Box(0, 0, 0, 2, 1, 2, golden ? Paint.Cream : Paint.Wood, 0.15f);
        mesh.Pipe([new(0, 1, -0.5f), new(0, 2.4f, -0.8f), new(0, 3, 0)], 0.4f, metal, 6);
        using (mesh.At(0, 2.9f, -0.1f, pitch: 52)) Bell(mesh, metal, golden ? Paint.Cream : Paint.Red.Shade(0.8f), 2.1f, 2.8f);
    }

    static void Tuba(MeshBuilder mesh, bool golden)
    {
        var metal = golden ? Paint.Gold : Paint.Brass;
        using (mesh.At(0, 1.5f, 0, pitch: 90, yaw: 90)) mesh.Ring(0, 0, 0, 1.1f, 0.42f, metal, 12, 6);
        using (mesh.At(0, 1.6f, -0.6f, pitch: 34)) Bell(mesh, metal, metal.Shade(0.6f), 1.9f, 3.4f);
        foreach (var z in (ReadOnlySpan<float>)[-0.3f, 0.2f, 0.7f]) mesh.Column(0.5f, 1.6f, z, 0.18f, 0.18f, 1.2f, Paint.Cream, 6);
    }

    static void Funnel(MeshBuilder mesh, bool golden)
    {
        using (mesh.At(0, 0, 0, pitch: 16))
        {
            mesh.Column(0, 0, 0, 1.3f, 1.15f, 4.2f, golden ? Paint.Gold : Paint.Red, 12);
            mesh.Column(0, 2.2f, 0, 1.27f, 1.22f, 0.9f, Paint.Cream, 12);
            mesh.Column(0, 3.7f, 0, 1.3f, 1.3f, 0.7f, Paint.Coal, 12, 0.08f);
            mesh.Column(0, 4.41f, 0, 1, 1, 0.02f, Paint.Rubber, 12);
        }
    }

    /// <summary>The wide end of a horn, opening upwards.</summary>
    public static void Bell(MeshBuilder mesh, Rgba metal, Rgba inside, float radius, float length)
    {
        mesh.Turned([new(0.25f, 0), new(0.35f, length * 0.4f), new(0.6f, length * 0.7f), new(radius * 0.65f, length * 0.9f), new(radius, length)], metal, 12);
        mesh.Turned([new(radius, length), new(radius * 0.6f, length * 0.93f), new(0, length * 0.72f)], inside, 12);
    }
}

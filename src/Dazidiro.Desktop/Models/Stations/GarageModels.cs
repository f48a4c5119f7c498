using System.Numerics;
using Dazidiro.Engine.Meshes;
using Dazidiro.Levels;

namespace Dazidiro.Desktop.Models;

/// <summary>Garages in four steps: one gate after the other opens, then comes a deck with a rowing boat that has parked there.</summary>
static class GarageModels
{
    static readonly Rgba[] Gates = [Paint.Red, Paint.Blue, Paint.Green];

    public static void AddTo(ModelRecipes all)
    {
        for (var id = 0; id < Gates.Length; id++)
            for (var step = 0; step < StationLayout.Steps; step++)
            {
                var (gate, own, number) = (Gates[id], step, id);
                all.Add(ModelKeys.Garage(id, step), (mesh, palette) => Body(mesh, number == 0 ? palette.Cool : palette.Warm, palette, gate, own));
            }
        for (var id = 0; id < Gates.Length; id++)
        {
            var gate = Gates[id];
            all.Add(ModelKeys.GarageGate(id), mesh =>
                { for (var i = 0; i < 5; i++) mesh.Box(0, -GarageLayout.GateHeight * (i + 1) / 5, 0, GarageLayout.GateWidth,
                GarageLayout.GateHeight / 5 - 0.08f, 0.3f, i % 2 == 0 ? gate : gate.Shade(0.92f), 0.05f); }, GarageLayout.GateHeight);
        }
        all.Add(ModelKeys.StationAsleep(StationType.Garage), (mesh, palette) =>
            Body(mesh, Rgba.Lerp(palette.Cool, Rgba.Of(0xB7A894), 0.6f), palette, Rgba.Of(0xA59C90), -1));
    }

    /// <param name="step">-1 is asleep: boarded up and pale.</param>
    static void Body(MeshBuilder mesh, Rgba wall, Palette palette, Rgba gate, int step)
    {
        var roof = step < 0 ? Rgba.Of(0xCFC8BA) : Paint.Cream;
        mesh.Box(0, 0, 0.4f, 31, 0.35f, 13.6f, Paint.Silver, 0.1f);
        mesh.Box(0, 0.2f, 0, 30, 7.3f, 12, wall, 0.2f);
        mesh.Box(0, 0.2f, 0, 30.24f, 1, 12.24f, wall.Shade(0.78f), 0.12f);
        mesh.FlatRoof(0, 7.5f, 0, 31, 13, roof);
        for (var i = 0; i < 3; i++)
        {
            var x = i * 9 - 9f;
            if (step < 0 || i > step) mesh.Boards(x, 6, 6.2f, 5);
            else
            {
                mesh.Gate(x, 6, GarageLayout.GateWidth, GarageLayout.GateHeight, gate, open: i == 0);
                mesh.Box(x, 5.9f, 6.3f, 1.5f, 1.3f, 0.25f, gate, 0.12f);
                mesh.Box(x, 6.2f, 6.4f, 0.3f + i * 0.35f, 0.7f, 0.22f, Paint.Cream);
            }
        }
        foreach (var x in (ReadOnlySpan<float>)[-13.6f, -4.5f, 4.5f, 13.6f]) mesh.Box(x, 0.2f, 6, 0.9f, 7.3f, 0.6f, wall.Shade(0.9f), 0.1f);
        using (mesh.At(15, 0, 0, yaw: 90))
        {
            if (step < 0) using (mesh.At(0, 2.8f, 0)) mesh.Boards(0, 0, 3.4f, 1.8f);
            else
            {
                mesh.Window(-2.9f, 2.9f, 0, 3, 1.9f);
                mesh.Window(2.6f, 2.9f, 0, 3, 1.9f);
            }
        }
        if (step < 0)
        {
            CraneModels.Weeds(mesh, palette, 2, [new(-14, 7.2f), new(-4.4f, 7.3f), new(4.8f, 7), new(13.2f, 7.2f), new(15.8f, 2), new(15.9f, -4)]);
            return;
        }

        // A fuel pump and what mechanics leave lying about.
        mesh.Box(13.4f, 0.3f, 7.2f, 1.3f, 2.6f, 0.9f, gate, 0.15f);
        mesh.Box(13.4f, 1.7f, 7.66f, 0.9f, 0.7f, 0.1f, Paint.Lamp);
        mesh.Box(13.4f, 2.9f, 7.2f, 1.5f, 0.4f, 1.1f, Paint.Cream, 0.1f);
        for (var i = 0; i < 3; i++) mesh.Ring(-14, 0.6f + i * 0.62f, 7.4f, 0.75f, 0.32f, Paint.Rubber, 12);
        if (step < 3)
        {
            mesh.Box(-8, 8.4f, -0.5f, 9, 1.5f, 5, wall.Shade(0.85f), 0.3f);
            for (var x = -11f; x < -4; x += 1.5f) mesh.Box(x, 9.9f, -0.5f, 0.5f, 0.12f, 4, wall.Shade(0.7f));
            mesh.Column(6, 8.4f, -2, 1.1f, 1.1f, 1.1f, Paint.Silver, 10, 0.15f);
            mesh.Column(9, 8.4f, -2, 1.1f, 1.1f, 1.1f, Paint.Silver, 10, 0.15f);
            return;
        }

        mesh.Box(0, 8.35f, 0, 28.5f, 0.25f, 10.5f, Paint.Plank, 0.05f);
        for (var x = -13.3f; x < 14; x += 1.9f) mesh.Inlay(x, 8.62f, 0, 0.95f, 10.4f, Paint.Plank.Shade(0.93f));
        foreach (var (x, z, width, depth) in (ReadOnlySpan<(float, float, float, float)>)[(0, 5.6f, 29, 0.2f), (14.5f, 0, 0.2f, 11.2f)])
            mesh.Box(x, 9.7f, z, width, 0.22f, depth, Paint.Cream);
        for (var x = -14.4f; x < 15; x += 2.4f) mesh.Box(x, 8.4f, 5.6f, 0.2f, 1.4f, 0.2f, Paint.Cream);
        for (var z = -5f; z < 5.6f; z += 2.4f) mesh.Box(14.5f, 8.4f, z, 0.2f, 1.4f, 0.2f, Paint.Cream);
        using (mesh.At(-5, 8.9f, 0, yaw: 78)) RowingBoat(mesh, gate);
        mesh.Column(8, 8.6f, 0.5f, 0.15f, 0.15f, 3.6f, Paint.Cream, 6);
        mesh.Column(8, 11.2f, 0.5f, 2.7f, 0.1f, 1.3f, gate, 10);
        mesh.Column(8, 8.6f, 0.5f, 1.1f, 1.1f, 0.9f, Paint.Wood, 10, 0.08f);
        foreach (var x in (ReadOnlySpan<float>)[5.9f, 10.1f]) mesh.Box(x, 8.6f, 0.6f, 0.9f, 0.8f, 1.2f, Paint.Plank, 0.08f);
    }

    /// <summary>Along +Z, 8 units long.</summary>
    public static void RowingBoat(MeshBuilder mesh, Rgba colour)
    {
        Vector2[] rim = [new(1.5f, -3.4f), new(1.7f, 0), new(1.2f, 2.8f), new(0.15f, 4.3f), new(-0.15f, 4.3f), new(-1.2f, 2.8f), new(-1.7f, 0),
            new(-1.5f, -3.4f)];
        for (var i = 0; i < rim.Length; i++)
        {
            var (a, b) = (rim[i], rim[(i + 1) % rim.Length]);
            Vector3 Low(Vector2 p) => new(p.X * 0.6f, 0, p.Y * 0.85f);
            Vector3 High(Vector2 p, float inwards = 1) => new(p.X * inwards, 1.6f + MathF.Max(0, p.Y) * 0.08f, p.Y * inwards);
            mesh.Quad(Low(b), Low(a), High(a), High(b), i % 2 == 0 ? colour : colour.Shade(0.95f));
            mesh.Quad(High(b), High(a), High(a, 0.86f), High(b, 0.86f), Paint.Cream);
            mesh.Quad(High(b, 0.86f), High(a, 0.86f), Low(a) + new Vector3(0, 0.3f, 0), Low(b) + new Vector3(0, 0.3f, 0), Paint.Wood);
        }
        mesh.Slab([.. rim.Select(p => new Vector2(p.X * 0.62f, p.Y * 0.87f))], 0.1f, 0.35f, Paint.Wood.Shade(0.85f));
        foreach (var z in (ReadOnlySpan<float>)[-1.6f, 1]) mesh.Box(0, 1.1f, z, 2.8f, 0.2f, 0.7f, Paint.Plank, 0.04f);
        mesh.Beam(new(-2.6f, 1.8f, -2), new(2.2f, 1.9f, 1.6f), 0.2f, Paint.Plank);
    }
}

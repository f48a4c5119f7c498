using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>The boxes that hold prizes, by their id from 1 on.</summary>
static class BoxModels
{
    public static void AddTo(ModelRecipes all)
    {
        Action<MeshBuilder>[] boxes = [PaperBag, PicnicBasket, RustyToolbox, RedToolbox, SundayTable, ShipsTrunk, PropBox];
        for (var i = 0; i < boxes.Length; i++) all.Add(PictureKeys.Box(i + 1), boxes[i], ModelRecipes.Studio);
    }

    static void PaperBag(MeshBuilder mesh)
    {
        var paper = Rgba.Of(0xC99F6C);
        mesh.Box(0, 0, 0, 5, 6, 3.4f, paper, 0.15f);
        // A zigzag rim, and one bite missing.
        for (var i = 0; i < 7; i++)
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                if (side < 0 || i is not (4 or 5))
                    using (mesh.At(-2.14f + i * 0.71f, 5.9f, side * 1.62f)) mesh.Profile(0, 0.71f, [new(-0.08f, 0), new(0.08f, 0), new(0, 0.8f)], paper.Shade(1.06f));
        mesh.Ball(1.6f, 5.8f, 1.6f, 0.95f, Rgba.Of(0x8A683F), 9);
        mesh.Box(0, 2, 1.72f, 2.4f, 2.2f, 0.1f, Paint.Cream, 0.05f);
        mesh.Ball(0, 3.1f, 1.75f, 0.75f, Paint.Red, 8);
        mesh.Box(-0.6f, 5.6f, 0, 2.6f, 1.2f, 1.4f, Rgba.Of(0xE9C07A), 0.35f);
    }

    static void PicnicBasket(MeshBuilder mesh)
    {
        var (wicker, dark) = (Rgba.Of(0xD6A04F), Rgba.Of(0xB5803A));
        for (var i = 0; i < 4; i++) mesh.Box(0, i * 0.95f, 0, 6.4f + i * 0.16f, 0.93f, 4 + i * 0.12f, i % 2 == 0 ? wicker : dark, 0.2f);
        for (var i = 0; i < 6; i++)
            for (var k = 0; k < 4; k++) mesh.Box(-2.9f + i * 1.16f, 3.75f, -1.75f + k * 1.16f, 1.15f, 0.55f, 1.15f, (i + k) % 2 == 0 ? Paint.Red : Paint.White, 0.08f);
        for (var i = 0; i < 6; i++) mesh.Box(-2.9f + i * 1.16f, 2.5f - i % 2 * 0.3f, 2.25f, 1.15f, 1.6f + i % 2 * 0.3f, 0.16f, i % 2 == 0 ? Paint.White : Paint.Red);
        mesh.Pipe([new(-3.3f, 3.6f, 0), new(-2.9f, 5.8f, 0), new(0, 6.8f, 0), new(2.9f, 5.8f, 0), new(3.3f, 3.6f, 0)], 0.5f, dark, 6);
        // Ants with manners wait in a line.
        for (var i = 0; i < 3; i++)
        {
            mesh.Ball(-2 + i * 1.5f, 0.3f, 3.2f, 0.3f, Paint.Coal, 6);
            mesh.Ball(-1.6f + i * 1.5f, 0.35f, 3.2f, 0.22f, Paint.Coal, 6);
        }
    }

    static void Toolbox(MeshBuilder mesh, Rgba colour, int drawers)
    {
        mesh.Box(0, 0, 0, 7, 3.4f, 3.8f, colour, 0.3f);
        mesh.Box(0, 3.4f, 0, 7.2f, 1, 4, colour.Shade(0.88f), 0.35f);
        for (var i = 0; i < drawers; i++)
        {
            mesh.Box(0, 0.25f + i * 1.05f, 1.95f, 6.2f, 0.85f, 0.14f, colour.Shade(1.12f), 0.06f);
            mesh.Box(0, 0.6f + i * 1.05f, 2.08f, 1.8f, 0.22f, 0.2f, Paint.Silver, 0.05f);
        }
        mesh.Pipe([new(-1.8f, 4.2f, 0), new(-1.7f, 5.4f, 0), new(1.7f, 5.4f, 0), new(1.8f, 4.2f, 0)], 0.45f, Paint.Coal, 6);
        foreach (var x in (ReadOnlySpan<float>)[-2.6f, 2.6f]) mesh.Box(x, 3, 2, 0.8f, 0.9f, 0.3f, Paint.Silver, 0.08f);
    }

    static void RustyToolbox(MeshBuilder mesh)
    {
        Toolbox(mesh, Rgba.Of(0x8E7A6C), 0);
        foreach (var (x, y, w, h) in (ReadOnlySpan<(float, float, float, float)>)[(-2, 0.5f, 1.6f, 1), (1.9f, 1.5f, 1.2f, 1.3f), (-0.6f, 2, 1, 0.8f), (2.8f, 0.2f, 0.9f, 0.7f)]) mesh.Box(x, y, 1.9f, w, h, 0.08f, Paint.Rust);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(0, 0.5f), (1.8f, -0.9f)]) mesh.Box(x, 4.36f, z, 1.5f, 0.08f, 1, Paint.Rust);
        // String instead of a lock.
        mesh.Box(0.9f, 0, 0, 0.22f, 4.5f, 4.15f, Paint.Cream);
        mesh.Box(0, 1.7f, 0, 7.3f, 0.22f, 4.15f, Paint.Cream);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) using (mesh.At(0.9f, 1.9f, 2.2f, roll: side * 55)) mesh.Box(0, 0, 0, 0.3f, 1.2f, 0.2f, Paint.Cream, 0.08f);
    }

    static void RedToolbox(MeshBuilder mesh) => Toolbox(mesh, Paint.Red, 3);

    static void SundayTable(MeshBuilder mesh)
    {
        mesh.Box(0, 4, 0, 8, 0.35f, 4.6f, Paint.Plank, 0.1f);
        // It walks in by itself, so its legs are in step.
        foreach (var (x, lean) in (ReadOnlySpan<(float, float)>)[(-3, 16), (3, -16)])
            foreach (var z in (ReadOnlySpan<float>)[-1.7f, 1.7f])
                using (mesh.At(x, 4, z, roll: z > 0 ? lean : -lean))
                {
                    mesh.Box(0, -3.9f, 0, 0.45f, 3.9f, 0.45f, Paint.Wood, 0.08f);
                    mesh.Box(0.25f, -4, 0, 1, 0.4f, 0.6f, Paint.Red, 0.12f);
                }
        for (var i = 0; i < 7; i++) mesh.Box(-3.45f + i * 1.15f, 3.4f, 0, 1.14f, 1, 4.7f, i % 2 == 0 ? Paint.White : Paint.Blue, 0.04f);
        mesh.Column(-2, 4.4f, 0.3f, 1, 1.3f, 0.3f, Paint.White, 12);
        mesh.Ball(-2, 5.1f, 0.3f, 0.95f, Rgba.Of(0xD98A3F), 9, 0.7f);
        mesh.Column(0.5f, 4.4f, -0.6f, 0.75f, 0.85f, 1.6f, Paint.Teal, 10);
        mesh.Column(0.5f, 6, -0.6f, 0.5f, 0.2f, 0.4f, Paint.Gold, 8);
        using (mesh.At(2.4f, 4.4f, 0.3f, yaw: 30)) mesh.Profile(0, 1.2f, [new(-1.1f, 0), new(1.1f, 0), new(-1.1f, 1.3f)], Rgba.Of(0xF7C843));
    }

    static void ShipsTrunk(MeshBuilder mesh)
    {
        var leather = Rgba.Of(0x7A4B34);
        mesh.Box(0, 0, 0, 8, 3.6f, 5, leather, 0.25f);
        mesh.Profile(0, 8, [new(-2.5f, 3.6f), new(2.5f, 3.6f), new(2.4f, 4.7f), new(1.5f, 5.5f), new(-1.5f, 5.5f), new(-2.4f, 4.7f)], leather.Shade(1.12f), 0.2f);
        foreach (var x in (ReadOnlySpan<float>)[-2.6f, 2.6f]) mesh.Profile(x, 0.8f, [new(-2.6f, 0), new(2.6f, 0), new(2.6f, 4.75f), new(1.6f, 5.65f), new(-1.6f, 5.65f), new(-2.6f, 4.75f)], Paint.Wood);
        foreach (var x in (ReadOnlySpan<float>)[-3.7f, 3.7f])
            foreach (var (y, z) in (ReadOnlySpan<(float, float)>)[(0, 2.2f), (0, -2.2f), (3, 2.2f), (3, -2.2f)]) mesh.Box(x, y, z, 0.95f, 0.95f, 0.95f, Paint.Brass, 0.2f);
        mesh.Box(0, 2.9f, 2.6f, 1.5f, 1.5f, 0.35f, Paint.Brass, 0.1f);
        mesh.Box(0, 3.2f, 2.8f, 0.35f, 0.6f, 0.14f, Paint.Coal);
        mesh.Box(0, 3.5f, 0.05f, 8.1f, 0.2f, 5.05f, Paint.Brass, 0.04f);
    }

    static void PropBox(MeshBuilder mesh)
    {
        mesh.Box(0, 0, 0, 7.4f, 4.6f, 5, Rgba.Of(0x3B4C8C), 0.2f);
        mesh.Box(0, 4.6f, 0, 7.7f, 0.9f, 5.3f, Rgba.Of(0x33427A), 0.25f);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(3.5f, 2.3f), (-3.5f, 2.3f), (3.5f, -2.3f), (-3.5f, -2.3f)]) mesh.Box(x, 0, z, 0.7f, 4.7f, 0.7f, Paint.Silver, 0.1f);
        using (mesh.At(0, 2.4f, 2.55f)) Star(mesh, 1.7f, 0.25f, Paint.Gold);
        using (mesh.At(3.75f, 2.4f, 0, yaw: 90)) Star(mesh, 1.4f, 0.2f, Paint.Gold);
    }

    /// <summary>Five points, upright, looking along +Z.</summary>
    public static void Star(MeshBuilder mesh, float radius, float thick, Rgba colour)
    {
        for (var i = 0; i < 10; i++)
        {
            Vector3 Point(int n)
            {
                var (sin, cos) = MathF.SinCos(n * MathF.PI / 5);
                var r = n % 2 == 0 ? radius : radius * 0.48f;
                return new(sin * r, cos * r, 0);
            }
            mesh.Triangle(new(0, 0, thick * 2), Point(i + 1), Point(i), colour.Shade(i % 2 == 0 ? 1 : 0.86f));
            mesh.Triangle(new(0, 0, -thick), Point(i), Point(i + 1), colour);
        }
    }
}

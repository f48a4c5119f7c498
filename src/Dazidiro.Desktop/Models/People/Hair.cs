using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>Hair, beards and what people wear on their heads, in the space of <see cref="Face"/>.</summary>
static class Hair
{
    const float Top = Face.Top, Half = Face.Half, Front = Face.Front;

    /// <summary>Close to the head, down to the ears or lower.</summary>
    /// <param name="hat">Leaves the top to what is worn on it.</param>
    public static void Cap(MeshBuilder mesh, Rgba colour, float down = 1.9f, float thick = 0.55f, bool hat = false)
    {
        if (!hat) mesh.Box(0, Top - 0.75f, -0.05f, Half * 2 + thick, 0.75f + thick, Front * 2 + thick, colour, 0.55f);
        mesh.Box(0, Top - down, -Front + 0.35f, Half * 2 + thick, down, 1.3f + thick, colour, 0.4f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * (Half + 0.08f), Top - down * 0.62f, -0.3f, thick, down * 0.62f, 2.2f, colour, 0.15f);
    }

    public static void Fringe(MeshBuilder mesh, Rgba colour, float low = 1.15f)
    {
        for (var i = 0; i < 5; i++) mesh.Box(-1.6f + i * 0.8f, Top - low - i % 2 * 0.12f, Front + 0.06f, 0.85f, low, 0.4f, colour.Shade(i % 2 == 0 ? 1 : 0.94f), 0.12f);
    }

    public static void Curls(MeshBuilder mesh, Rgba colour, float size = 0.95f)
    {
        Cap(mesh, colour, 2.1f);
        foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)
            [(0, 0.6f, 1), (-1.5f, 0.4f, 1.2f), (1.5f, 0.4f, 1.2f), (-0.8f, 0.2f, 1.8f), (0.8f, 0.2f, 1.8f), (0, 0.9f, -0.5f), (-1.6f, 0.5f, -0.6f), (1.6f, 0.5f, -0.6f), (-2.2f, -0.6f, 0), (2.2f, -0.6f, 0), (-2.1f, -0.7f, -1.4f), (2.1f, -0.7f, -1.4f), (0, -0.3f, -2.1f)])
            mesh.Ball(x, Top + y, z, size, colour.Shade(x > 0 ? 1 : 0.93f), 6);
    }

    /// <summary>Straight down to the chin on both sides.</summary>
    public static void Bob(MeshBuilder mesh, Rgba colour)
    {
        Cap(mesh, colour, 3.6f, 0.7f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * (Half + 0.15f), Face.Chin + 0.5f, -0.1f, 0.75f, 3.6f, 2.9f, colour, 0.25f);
        Fringe(mesh, colour, 0.9f);
    }

    public static void Bun(MeshBuilder mesh, Rgba colour, float high = 1.2f, float size = 1.15f)
    {
        Cap(mesh, colour);
        Fringe(mesh, colour, 0.55f);
        mesh.Ball(0, Top + high, high > 1 ? -0.5f : -2, size, colour.Shade(0.94f), 8);
    }

    public static void Ponytail(MeshBuilder mesh, Rgba colour)
    {
        Cap(mesh, colour);
        Fringe(mesh, colour, 0.7f);
        mesh.Ball(1, Top, -2.3f, 0.6f, Paint.Red, 6);
        mesh.Pipe([new(1, Top, -2.4f), new(2.4f, Top - 0.6f, -2.7f), new(2.9f, Top - 2.6f, -2.4f)], 1.1f, colour, 7);
    }

    /// <summary>A braid over the shoulder, or one on each side.</summary>
    public static void Plait(MeshBuilder mesh, Rgba colour, bool both = false, bool hat = false)
    {
        Cap(mesh, colour, hat: hat);
        if (!hat) Fringe(mesh, colour, 0.7f);
        foreach (var side in both ? (ReadOnlySpan<float>)[-1, 1] : [1])
        {
            for (var i = 0; i < 5; i++) mesh.Ball(side * (2.3f + i % 2 * 0.12f), 4.6f - i * 0.8f, 1.2f + i * 0.15f, 0.56f - i * 0.03f, colour.Shade(i % 2 == 0 ? 1 : 0.92f), 6);
            mesh.Ball(side * 2.4f, 0.7f, 1.9f, 0.3f, Paint.Red, 6);
        }
    }

    public static void Quiff(MeshBuilder mesh, Rgba colour)
    {
        Cap(mesh, colour, 1.6f, 0.4f);
        for (var i = 0; i < 3; i++) using (mesh.At(-0.9f + i * 0.9f, Top - 0.1f, 1.1f, pitch: -24)) mesh.Box(0, 0, 0, 1, 1.5f + i % 2 * 0.3f, 1.3f, colour.Shade(1 - i * 0.03f), 0.35f);
    }

    public static void Parting(MeshBuilder mesh, Rgba colour)
    {
        Cap(mesh, colour, 1.7f, 0.4f);
        using (mesh.At(0.5f, Top - 0.3f, Front - 0.2f, roll: -9)) mesh.Box(0, 0, 0, 3.4f, 0.75f, 0.9f, colour, 0.25f);
        using (mesh.At(-1.7f, Top - 0.5f, Front - 0.2f, roll: 22)) mesh.Box(0, 0, 0, 1.1f, 0.75f, 0.8f, colour.Shade(0.93f), 0.2f);
    }

    public static void Wild(MeshBuilder mesh, Rgba colour)
    {
        Cap(mesh, colour, 2.6f, 0.8f);
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var out_ = 0.5f + i / 13f * 1.9f;
            using (mesh.At(cos * out_, Top + 0.2f - out_ * 0.25f, sin * out_ - 0.5f, roll: -cos * 55, pitch: sin * 50)) mesh.Column(0, 0, 0, 0.7f, 0.05f, 1.7f, colour.Shade(i % 2 == 0 ? 1 : 0.94f), 5);
        }
    }

    public static void Beard(MeshBuilder mesh, Rgba colour)
    {
        mesh.Box(0, Face.Chin - 0.7f, 0.9f, Half * 2 + 0.3f, 1.5f, 2.9f, colour, 0.45f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * (Half - 0.1f), Face.Chin + 0.5f, 0.9f, 0.7f, 1.7f, 2.4f, colour, 0.2f);
            using (mesh.At(side * 0.65f, Face.Chin + 1.1f, Front + 0.1f, roll: -side * 14)) mesh.Box(0, 0, 0, 1.4f, 0.42f, 0.4f, colour.Shade(1.05f), 0.12f);
        }
    }

    public static void Glasses(MeshBuilder mesh, Rgba frame, float size = 1.25f)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            using (mesh.At(side * 1, Face.Chin + 2.45f, Front + 0.28f, pitch: 90)) mesh.Ring(0, 0, 0, size * 0.62f, 0.13f, frame, 12, 4);
            mesh.Box(side * (Half + 0.1f), Face.Chin + 2.4f, 0.9f, 0.16f, 0.2f, 2.6f, frame);
        }
        mesh.Box(0, Face.Chin + 2.4f, Front + 0.28f, 0.5f, 0.18f, 0.18f, frame);
    }

    public static void Goggles(MeshBuilder mesh, Rgba glass)
    {
        mesh.Box(0, Top - 1.15f, 0, Half * 2 + 0.35f, 0.5f, Front * 2 + 0.3f, Paint.Coal, 0.12f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(side * 0.95f, Top - 0.9f, Front, pitch: 90))
            {
                mesh.Column(0, 0, 0, 0.85f, 0.8f, 0.45f, Paint.Silver, 10);
                mesh.Column(0, 0.42f, 0, 0.62f, 0.62f, 0.08f, glass, 10);
            }
    }

    /// <summary>A round hat with its brim to the front, or all round.</summary>
    public static void PeakedCap(MeshBuilder mesh, Rgba colour)
    {
        mesh.Box(0, Top - 0.7f, -0.1f, Half * 2 + 0.7f, 1.7f, Front * 2 + 0.7f, colour, 0.75f);
        mesh.Box(0, Top - 0.7f, Front + 0.75f, Half * 2 + 0.2f, 0.32f, 1.7f, colour.Shade(0.86f), 0.12f);
        mesh.Ball(0, Top + 1, -0.1f, 0.28f, colour.Shade(0.86f), 6);
    }

    public static void Helmet(MeshBuilder mesh, Rgba colour)
    {
        using (mesh.At(Matrix4x4.CreateTranslation(0, Top - 0.8f, 0)))
        {
            mesh.Turned([new(3.1f, 0), new(3.1f, 0.25f), new(2.75f, 0.4f), new(2.5f, 1.5f), new(1.4f, 2.3f), new(0, 2.4f)], colour, 12);
            mesh.Box(0, 1.5f, 0, 0.8f, 1.05f, 3.2f, colour.Shade(0.9f), 0.3f);
        }
    }

    public static void Beret(MeshBuilder mesh, Rgba colour)
    {
        using (mesh.At(0.5f, Top - 0.5f, -0.2f, roll: -13))
        {
            mesh.Turned([new(2.3f, 0), new(2.9f, 0.5f), new(2.6f, 1.1f), new(0.3f, 1.4f), new(0, 1.4f)], colour, 12);
            mesh.Column(0, 1.35f, 0, 0.14f, 0.1f, 0.5f, colour, 5);
        }
    }

    public static void BrimmedHat(MeshBuilder mesh, Rgba colour, Rgba band, float brim = 4, float high = 1.9f)
    {
        mesh.Column(0, Top - 0.75f, 0, brim, brim - 0.1f, 0.25f, colour, 14);
        mesh.Column(0, Top - 0.55f, 0, 2.6f, 2.2f, high, colour, 12, 0.35f);
        mesh.Column(0, Top - 0.5f, 0, 2.65f, 2.55f, 0.55f, band, 12);
    }

    public static void Headscarf(MeshBuilder mesh, Rgba colour, ReadOnlySpan<Rgba> spots)
    {
        Cap(mesh, colour, 2.9f, 0.75f);
        mesh.Box(0, Top - 0.75f, 0.2f, Half * 2 + 0.85f, 0.6f, Front * 2 + 0.5f, colour.Shade(0.92f), 0.15f);
        mesh.Ball(0, Top - 2, -2.9f, 0.6f, colour, 6);
        for (var i = 0; i < 9; i++) mesh.Box(-1.9f + i % 3 * 1.9f, Top + 0.52f, -1.4f + i / 3 * 1.3f, 0.5f, 0.1f, 0.5f, spots[i % spots.Length]);
        for (var i = 0; i < 4; i++) mesh.Box(-1.8f + i * 1.2f, Top - 0.35f + i % 2 * 0.3f, Front + 0.42f, 0.42f, 0.42f, 0.12f, spots[i % spots.Length]);
    }
}

/*
 * Builds trees, bushes, flowers, rocks and dead wood and registers them by name in the
 * ModelRecipes it is given. Variants come from one helper with a kind, or a seed and a size, as
 * its parameter. Scatter comes from Random with a fixed seed, so a recipe gives the same shape
 * each time it is run.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>What grows, in the greens of its place (which may be orange, or violet).</summary>
static class PlantModels
{
    public static void AddTo(ModelRecipes all)
    {
        for (var i = 0; i < 3; i++)
        {
            // A copy for the lambdas: i is one variable for the whole loop and ends at 3, which
            // the switches in Pine and Round would take for their last case.
            var kind = i;
            all.Add($"Tree.Pine.{i}", (mesh, palette) => Pine(mesh, palette, kind));
            all.Add($"Tree.Round.{i}", (mesh, palette) => Round(mesh, palette, kind));
        }
        all.Add("Bush", Bush);
        all.Add("Grass", (mesh, palette) => CraneModels.Weeds(mesh, palette, 5, [new(0, 0), new(0.9f, 0.5f), new(-0.5f, 0.9f)]));
        all.Add("Flowers", Flowers);
        all.Add("Rock.0", mesh => Rock(mesh, 3, 1.5f));
        all.Add("Rock.1", mesh => Rock(mesh, 8, 2.4f));
        all.Add("Log", Log);
        all.Add("Stump", Stump);
    }

    static void Pine(MeshBuilder mesh, Palette palette, int kind)
    {
        var green = palette.Plants.Shade(kind switch { 0 => 1, 1 => 1.14f, _ => 0.92f });
        mesh.Column(0, -0.3f, 0, 0.75f, 0.5f, 3.2f, Paint.Bark, 7);
        // Skirts that widen a little at their rim, each turned against the one below.
        var skirts = kind == 2 ? 4 : 3;
        for (var i = 0; i < skirts; i++)
        {
            // The cast keeps part a fraction; it stays below 1. For kind 0 and i = 2, part is
            // 0.667, which gives y = 7, a radius of 1.82 and a height of 3.6.
            var (part, y) = ((float)i / skirts, 2 + i * (kind == 2 ? 2.2f : 2.5f));
            var (radius, height) = (3.5f * (1 - part * 0.72f), 4.4f - part * 1.2f);
            using (mesh.At(0, y, 0, i * 23 + kind * 11))
                mesh.Turned([new(0, 0.5f), new(radius, 0), new(radius * 0.94f, 0.45f), new(i + 1 == skirts ? 0.02f : radius * 0.25f, height)],
                    green.Shade(0.94f + 0.1f * part), 9);
        }
        // Position and yaw repeat those of the topmost skirt, so a change to the loop's formulas
        // must be made here too. The cap's tip at 3.75 then clears the skirt's own, which is at
        // 3.6, or 3.5 for kind 2.
        if (palette == Palette.Snow)
            using (mesh.At(0, 2 + (skirts - 1) * (kind == 2 ? 2.2f : 2.5f), 0, (skirts - 1) * 23 + kind * 11))
                mesh.Turned([new(0.95f, 1.75f), new(0.9f, 1.95f), new(0.02f, 3.75f)], Paint.White, 9);
    }

    static void Round(MeshBuilder mesh, Palette palette, int kind)
    {
        var green = palette.Plants.Shade(kind switch { 0 => 1.08f, 1 => 0.96f, _ => 1.2f });
        mesh.Column(0, -0.3f, 0, 0.7f, 0.45f, 4, Paint.Bark, 7);
        mesh.Beam(new(0, 2.4f, 0), new(1.4f, 4.2f, 0.4f), 0.35f, Paint.Bark);
        (Vector3 At, float Radius)[] crowns = kind == 1
            ? [(new(0, 5.6f, 0), 2.9f), (new(1.5f, 4.5f, 1), 1.8f)]
            : [(new(0, 6, 0), 2.7f), (new(1.9f, 4.8f, 0.5f), 1.9f), (new(-1.6f, 4.7f, 0.9f), 1.8f)];
        // The frame moves to the crown's x and z before it is yawed, so a ball turns about its own
        // axis and doesn't swing round the trunk.
        foreach (var (at, radius) in crowns)
            using (mesh.At(at.X, 0, at.Z, kind * 20)) mesh.Ball(0, at.Y, 0, radius, green.Shade(at.Y > 5 ? 1.04f : 0.96f), 9, 0.9f);
    }

    static void Bush(MeshBuilder mesh, Palette palette)
    {
        mesh.Ball(0, 0.7f, 0, 1.3f, palette.Plants, 8, 0.8f);
        mesh.Ball(1.1f, 0.4f, 0.5f, 0.95f, palette.Plants.Shade(1.1f), 7, 0.8f);
        mesh.Ball(-0.9f, 0.4f, 0.6f, 0.85f, palette.Plants.Shade(0.93f), 7, 0.8f);
    }

    static void Flowers(MeshBuilder mesh, Palette palette)
    {
        // Three draws per flower, in the order x, z, height; one more draw in the loop would move
        // the flowers that follow.
        var random = new Random(6);
        Rgba[] petals = [Paint.Cream, Paint.Yellow, palette.Warm, Paint.Pink];
        for (var i = 0; i < 9; i++)
        {
            var (x, z, height) = (random.NextSingle() * 3 - 1.5f, random.NextSingle() * 3 - 1.5f, 0.7f + random.NextSingle() * 0.5f);
            mesh.Beam(new(x, -0.3f, z), new(x, height, z), 0.1f, palette.Plants);
            mesh.Column(x, height, z, 0.3f, 0.34f, 0.16f, petals[i % petals.Length], 6);
        }
    }

    static void Rock(MeshBuilder mesh, int seed, float size)
    {
        var random = new Random(seed);
        // The spread fills an array once. Left as a lazy query, it would draw new random radii
        // when the second slab reads it, and that stone would no longer be a small copy of the
        // first.
        Vector2[] rim = [.. Enumerable.Range(0, 7).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            return new Vector2(cos, sin) * (size * (0.8f + random.NextSingle() * 0.35f));
        })];
        mesh.Slab(rim, -0.3f, size * 0.85f, Rgba.Of(0xB4B2AC), size * 0.38f);
        if (size > 2) mesh.Slab([.. rim.Select(point => point * 0.45f + new Vector2(size * 0.95f, size * 0.5f))], -0.3f, size * 0.35f, Rgba.Of(0xA5A39E),
            size * 0.14f);
    }

    static void Log(MeshBuilder mesh)
    {
        using (mesh.At(0, 0.45f, 0, roll: 90))
        {
            mesh.Column(0, -2.6f, 0, 0.75f, 0.7f, 5.2f, Paint.Bark, 9);
            // The core is 0.02 longer than the bark at both ends, so the cut faces show.
            mesh.Column(0, -2.62f, 0, 0.55f, 0.55f, 5.24f, Paint.Plank, 9);
        }
    }

    static void Stump(MeshBuilder mesh)
    {
        mesh.Column(0, -0.3f, 0, 1, 0.8f, 1.2f, Paint.Bark, 9);
        mesh.Column(0, 0.9f, 0, 0.66f, 0.66f, 0.03f, Paint.Plank, 9);
    }
}

using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>"Ten Corners": houses of a friendly town, and the ten heaps that talk.</summary>
static class CityModels
{
    /// <summary>What shows between the things of a heap.</summary>
    static readonly Rgba[] Cores = [Rgba.Of(0x6E86A8), Rgba.Of(0x7C74A8), Rgba.Of(0x5F9A94), Rgba.Of(0xA8788E)];

    public static void AddTo(ModelRecipes all)
    {
        Rgba[] colours = [Rgba.Of(0xE58A5C), Rgba.Of(0x6F8FC9), Rgba.Of(0xE8C77A), Rgba.Of(0xC98AA8), Rgba.Of(0x7FB9A8)];
        for (var i = 0; i < colours.Length; i++)
        {
            var (colour, floors, number) = (colours[i], 2 + i * 2 % 3, i);
            all.Add($"House.{i}", (mesh, palette) => House(mesh, colour, palette, floors, number));
        }
        all.Add("StreetCorner", (mesh, palette) =>
        {
            mesh.Box(0, -0.3f, 0, 16, 0.6f, 12, palette.Yard, 0.15f);
            for (var x = -6f; x < 8; x += 4) mesh.Inlay(x, 0.31f, 0, 0.12f, 11.6f, palette.Yard.Shade(0.88f));
        });
        all.Add("PostBox", (mesh, palette) =>
        {
            mesh.Column(0, 0, 0, 0.8f, 0.8f, 2.7f, palette.Warm, 12);
            mesh.Column(0, 2.7f, 0, 0.95f, 0.5f, 0.6f, palette.Warm, 12, 0.1f);
            mesh.Box(0, 2.1f, 0.75f, 0.9f, 0.2f, 0.2f, Paint.Coal);
        });

        Action<MeshBuilder, Random>[] things = [Loaf, Button, Umbrella, Clock, Piano, Lamp, Hat, Map, Bell, Key];
        for (var i = 0; i < things.Length; i++)
        {
            var (thing, seed) = (things[i], i + 3);
            all.Add(ModelKeys.Heap(i + 1), mesh => Heap(mesh, thing, seed));
        }
    }

    static void House(MeshBuilder mesh, Rgba wall, Palette palette, int floors, int number)
    {
        var height = floors * 4.4f + 1;
        mesh.Box(0, -0.3f, 0, 12.4f, 0.7f, 10.4f, Paint.Silver, 0.1f);
        mesh.Box(0, 0.3f, 0, 12, height, 10, wall, 0.12f);
        mesh.Box(0, 0.3f, 0, 12.3f, 4.4f, 10.3f, wall.Shade(0.85f), 0.1f);
        for (var floor = 1; floor < floors; floor++)
            for (var i = 0; i < 3; i++)
            {
                mesh.Window(-3.8f + i * 3.8f, 0.9f + floor * 4.4f, 5, 1.7f, 2.2f);
                if (floor == 1 && number % 2 == 0) mesh.Box(-3.8f + i * 3.8f, 5, 5.5f, 2.2f, 0.5f, 0.7f, palette.Plants, 0.12f);
                if (i < 2) using (mesh.At(6, 0, 0, yaw: 90)) mesh.Window(-2.4f + i * 4.8f, 0.9f + floor * 4.4f, 0, 1.7f, 2.2f);
            }
        mesh.Door(-3.4f, 5.15f, 1.8f, 3, palette.Cool);
        mesh.Window(2.2f, 1.4f, 5.15f, 4, 2, Paint.Wood);
        using (mesh.At(2.2f, 3.9f, 5.1f, pitch: 24)) for (var i = 0; i < 6; i++) mesh.Box(-2.1f + i * 0.84f, 0, 0.9f, 0.84f, 0.16f, 1.9f, i % 2 == 0 ? palette.Warm : Paint.Cream);
        if (number % 2 == 0) mesh.Gable(0, height + 0.3f, 0, 13, 4, 11.6f, palette.Cool.Shade(0.8f));
        else
        {
            mesh.FlatRoof(0, height + 0.3f, 0, 13, 11, Paint.Cream);
            mesh.Box(-3, height + 1.1f, -1, 2.4f, 2.4f, 2.4f, Paint.Plank, 0.1f);
        }
        mesh.Box(4, height + 1, -2.6f, 1.3f, 4, 1.3f, Rgba.Of(0xB08070), 0.08f);
    }

    /// <summary>A heap of one kind of thing, with eyes, a mouth, and one of it for a hat.</summary>
    static void Heap(MeshBuilder mesh, Action<MeshBuilder, Random> thing, int seed)
    {
        var random = new Random(seed);
        using (mesh.At(0, -0.2f, 0)) mesh.Turned([new(0, 0), new(5.6f, 0), new(5, 3), new(3.6f, 6.6f), new(1.6f, 8.6f), new(0, 9)], Cores[seed % Cores.Length], 12);
        const int pieces = 74;
        for (var i = 0; i < pieces; i++)
        {
            var part = (i + 0.5f) / pieces;
            var turn = i * 137.5f;
            var (radius, y) = (5.5f * MathF.Cos(part * 1.35f), 8.4f * part);
            // The face stays free.
            if (MathF.Abs(MathF.IEEERemainder(turn - 90, 360)) < 34 && y is > 2.6f and < 7) continue;
            using (mesh.At(MathF.Cos(turn * MathF.PI / 180) * radius, y, MathF.Sin(turn * MathF.PI / 180) * radius, 90 - turn + random.Next(40) - 20, 20 + random.Next(30), random.Next(50) - 25, 0.9f + random.NextSingle() * 0.35f)) thing(mesh, random);
        }
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(side * 1.25f, 5.6f, 3.9f, side * 12, 76))
            {
                mesh.Column(0, 0, 0, 1.15f, 1.1f, 0.6f, Paint.White, 12);
                mesh.Column(-side * 0.15f, 0.6f, 0.1f, 0.5f, 0.5f, 0.12f, Paint.Coal, 9);
            }
        using (mesh.At(0, 3.4f, 4.95f, pitch: -14))
        {
            mesh.Box(0, 0, 0, 2.8f, 0.9f, 0.4f, Rgba.Of(0x5A2F38), 0.2f);
            mesh.Box(0, 0.62f, 0.12f, 2.2f, 0.28f, 0.36f, Paint.White);
        }
        using (mesh.At(0, 8.8f, 0, 15, -8, 6, 2.3f)) thing(mesh, random);
    }

    // Each some 2 units large, standing on y = 0.
    static void Loaf(MeshBuilder mesh, Random random)
    {
        mesh.Box(0, 0, 0, 2.2f, 1, 1.1f, Rgba.Of(0xD9964A), 0.35f);
        foreach (var x in (ReadOnlySpan<float>)[-0.5f, 0, 0.5f]) mesh.Box(x, 0.93f, 0, 0.14f, 0.1f, 0.7f, Rgba.Of(0xF2D09A));
    }

    static void Button(MeshBuilder mesh, Random random)
    {
        Rgba[] colours = [Paint.Red, Paint.Blue, Paint.Yellow, Paint.Teal, Paint.Pink];
        var colour = colours[random.Next(colours.Length)];
        mesh.Column(0, 0, 0, 1.05f, 1.05f, 0.35f, colour, 12, 0.08f);
        mesh.Column(0, 0.3f, 0, 0.7f, 0.7f, 0.1f, colour.Shade(0.85f), 12);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(0.22f, 0.22f), (-0.22f, 0.22f), (0.22f, -0.22f), (-0.22f, -0.22f)]) mesh.Column(x, 0.38f, z, 0.11f, 0.11f, 0.04f, Paint.Coal, 6);
    }

    static void Umbrella(MeshBuilder mesh, Random random)
    {
        Rgba[] colours = [Paint.Red, Paint.Blue, Paint.Violet, Paint.Green, Paint.Orange];
        var colour = colours[random.Next(colours.Length)];
        mesh.Column(0, 0, 0, 0.07f, 0.07f, 1.6f, Paint.Wood, 5);
        using (mesh.At(0, 0.8f, 0)) mesh.Turned([new(1.3f, 0), new(0.9f, 0.6f), new(0, 0.85f)], colour, 8);
    }

    static void Clock(MeshBuilder mesh, Random random)
    {
        using (mesh.At(0, 0.9f, 0, pitch: 90))
        {
            mesh.Column(0, -0.25f, 0, 0.95f, 0.95f, 0.5f, random.Next(2) == 0 ? Paint.Red : Paint.Teal, 12, 0.08f);
            mesh.Column(0, 0.25f, 0, 0.75f, 0.75f, 0.05f, Paint.White, 12);
        }
        mesh.Box(0, 0.9f, 0.31f, 0.1f, 0.55f, 0.05f, Paint.Coal);
        mesh.Box(0.2f, 0.85f, 0.31f, 0.4f, 0.1f, 0.05f, Paint.Coal);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Ball(side * 0.5f, 1.85f, 0, 0.3f, Paint.Brass, 6);
    }

    static void Piano(MeshBuilder mesh, Random random)
    {
        var wood = random.Next(2) == 0 ? Rgba.Of(0x6B3F30) : Rgba.Of(0x3B3A4A);
        mesh.Box(0, 0, 0, 1.9f, 1.6f, 0.7f, wood, 0.06f);
        mesh.Box(0, 0.65f, 0.5f, 1.9f, 0.25f, 0.5f, wood, 0.04f);
        mesh.Box(0, 0.9f, 0.52f, 1.7f, 0.05f, 0.36f, Paint.White);
    }

    static void Lamp(MeshBuilder mesh, Random random)
    {
        mesh.Column(0, 0, 0, 0.6f, 0.5f, 0.2f, Paint.Brass, 9);
        mesh.Column(0, 0.2f, 0, 0.12f, 0.12f, 0.9f, Paint.Brass, 6);
        mesh.Column(0, 0.9f, 0, 0.95f, 0.5f, 0.9f, random.Next(2) == 0 ? Paint.Lamp : Paint.Pink, 10);
    }

    static void Hat(MeshBuilder mesh, Random random)
    {
        Rgba[] colours = [Paint.Coal, Paint.Brown, Paint.Red, Rgba.Of(0xE9C766), Paint.Blue];
        var colour = colours[random.Next(colours.Length)];
        mesh.Column(0, 0, 0, 1.2f, 1.2f, 0.14f, colour, 12);
        mesh.Column(0, 0.1f, 0, 0.72f, 0.66f, 1, colour, 10, 0.1f);
        mesh.Column(0, 0.12f, 0, 0.75f, 0.73f, 0.25f, Paint.Cream, 10);
    }

    static void Map(MeshBuilder mesh, Random random)
    {
        using (mesh.At(0, 0.45f, 0, roll: 90))
        {
            mesh.Column(0, -1.1f, 0, 0.4f, 0.4f, 2.2f, Rgba.Of(0xF1E2BE), 9);
            mesh.Column(0, -0.3f, 0, 0.43f, 0.43f, 0.5f, random.Next(2) == 0 ? Paint.Red : Paint.Green, 9);
        }
    }

    static void Bell(MeshBuilder mesh, Random random)
    {
        mesh.Turned([new(1, 0), new(0.95f, 0.2f), new(0.6f, 0.8f), new(0.5f, 1.3f), new(0, 1.5f)], random.Next(3) == 0 ? Paint.Silver : Paint.Gold, 10);
        mesh.Ball(0, 0, 0, 0.3f, Paint.Coal, 6);
        mesh.Ball(0, 1.6f, 0, 0.2f, Paint.Brass, 6);
    }

    static void Key(MeshBuilder mesh, Random random)
    {
        var metal = random.Next(2) == 0 ? Paint.Brass : Paint.Silver;
        using (mesh.At(-0.8f, 0.5f, 0, pitch: 90)) mesh.Ring(0, 0, 0, 0.42f, 0.15f, metal, 10, 4);
        mesh.Box(0.45f, 0.4f, 0, 1.8f, 0.24f, 0.24f, metal);
        foreach (var x in (ReadOnlySpan<float>)[0.8f, 1.2f]) mesh.Box(x, 0, 0, 0.2f, 0.5f, 0.2f, metal);
    }
}

/*
 * Makes junk in four forms for every RecycleType: pile, stock, truck load and single piece. AddTo
 * registers them; Heap sets up a dull core and strews pieces over it, and Piece draws one thing in
 * the shapes and colours of its material. Heap hands its one seeded Random on to Piece, so the
 * same seed gives the same heap, and a draw added, dropped or moved changes everything that comes
 * after it.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>Junk, lying in heaps and on trucks. A heap is made at its full height, so that it grows when it is stretched.</summary>
static class JunkModels
{
    public static readonly Rgba[] Anything =
        [Rgba.Of(0xC9603F), Rgba.Of(0x7E8A96), Rgba.Of(0xE8B64C), Rgba.Of(0x5B93A8), Rgba.Of(0xA0674E), Rgba.Of(0xC3C9CE), Rgba.Of(0x6FA36B)];

    static readonly Rgba[]
        Papers = [Rgba.Of(0xF1E6CB), Rgba.Of(0xE4D3AC), Rgba.Of(0xC99F6C), Rgba.Of(0xF7F1E2), Rgba.Of(0xD9B88A)],
        Plastics = [Rgba.Of(0xF2655A), Rgba.Of(0x45B5D9), Rgba.Of(0xF7C843), Rgba.Of(0x63C27A), Rgba.Of(0xF08FB0)],
        Metals = [Rgba.Of(0x7E8A96), Rgba.Of(0x9FAEBB), Rgba.Of(0x5F7F96), Rgba.Of(0xC3C9CE), Rgba.Of(0xB5693F)],
        Glasses = [Rgba.Of(0xB5E8EE), Rgba.Of(0x8FD6DE), Rgba.Of(0xA4DDBF), Rgba.Of(0xD5F3F5), Rgba.Of(0x7FC0D0)];

    public static void AddTo(ModelRecipes all)
    {
        foreach (var material in Enum.GetValues<RecycleType>())
        {
            all.Add(ModelKeys.Pile(material), mesh => Heap(mesh, material, new(7.6f, 5.6f), 6.4f, 170, seed: 11));
            all.Add(ModelKeys.Stock(material), mesh => Heap(mesh, material, new(7.2f, 2.9f), 3.4f, 90, seed: 5));
            all.Add(ModelKeys.Load(material), mesh => Heap(mesh, material, new(1.9f, 3.05f), 1.9f, 44, seed: 3, square: true), 2);
            all.Add(ModelKeys.Piece(material), mesh => Piece(mesh, material, new Random(4), 1.4f), 3);
        }
    }

    /// <param name="reach">Half its width and depth.</param>
    /// <param name="square">It fills a box, as on a truck.</param>
    public static void Heap(MeshBuilder mesh, RecycleType material, Vector2 reach, float top, int pieces, int seed, bool square = false)
    {
        var random = new Random(seed);
        // A dull core, so that nobody looks through between the pieces.
        using (mesh.At(Matrix4x4.CreateScale(reach.X, 1, reach.Y)))
            mesh.Turned([new(0, 0), new(square ? 1.1f : 0.95f, 0), new(square ? 0.95f : 0.55f, top * 0.42f), new(0.2f, top * 0.78f), new(0, top * 0.8f)],
                Core(material), square ? 8 : 10);

        // Pieces grow with the heap's reach, up to 1.25. The pile, 7.6 by 5.6, would get 1.7 and
        // is held at 1.25; a truck load comes to about 0.87.
        var size = MathF.Min(1.25f, MathF.Sqrt(reach.X * reach.Y) * (square ? 0.36f : 0.26f));
        for (var i = 0; i < pieces; i++)
        {
            // Spiralling out from the top covers the core evenly.
            var out_ = MathF.Sqrt((i + 0.5f) / pieces);
            // The golden angle, about 137.5 degrees, keeps the pieces from lining up in spokes,
            // and the square root above gives equal areas equal numbers.
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            // Pushes the circle out towards a square: 1 along the axes and 1.41 in the corners,
            // there capped at 1.25. The larger of sine and cosine is at least 0.7, so nothing is
            // divided by zero.
            var stretch = square ? MathF.Min(1.25f, 1 / MathF.Max(MathF.Abs(sin), MathF.Abs(cos))) : 1;
            // A heap falls evenly from 0.91 of top in the middle to 0.05 at the edge; a load is
            // flatter, from 0.85 to 0.35.
            var y = top * (square ? 0.85f - 0.5f * out_ * out_ : 0.86f * (1 - out_) + 0.05f) * Between(random, 0.85f, 1.08f);
            // y is meant for the middle of the piece, so 0.45 of its size is taken off to find its
            // foot. Max keeps that foot from sinking below the ground.
            using (mesh.At(cos * out_ * reach.X * stretch, MathF.Max(0, y - size * 0.45f), sin * out_ * reach.Y * stretch, random.Next(360),
                Between(random, -28, 28), Between(random, -28, 28)))
                Piece(mesh, material, random, size * Between(random, 0.8f, 1.35f));
        }
    }

    public static void Piece(MeshBuilder mesh, RecycleType material, Random random, float size)
    {
        // Next leaves out its upper bound, so one of the values 1 to 4 replaces Any and goes on to
        // the switch; the nameless box returns before it.
        if (material == RecycleType.Any)
        {
            // Mostly things past naming, and one in four that a workshop would know at once.
            if (random.Next(4) == 0) material = (RecycleType)random.Next(1, 5);
            else
            {
                mesh.Box(0, 0, 0, size * Between(random, 1, 1.9f), size * Between(random, 0.6f, 1.1f), size, Pick(Anything, random), 0);
                return;
            }
        }
        // The guards are tried from top to bottom and draw a number only for their own material.
        // For metal a quarter become tyres, a third of the rest, again a quarter, become pipes,
        // and half stay boxes.
        switch (material)
        {
            case RecycleType.Paper when random.Next(4) == 0:
                // Lying down, the roll is lifted by its own radius, so that it rests on the
                // ground.
                using (mesh.At(0, size * 0.4f, 0, pitch: 90)) mesh.Column(0, -size * 0.8f, 0, size * 0.4f, size * 0.4f, size * 1.6f, Pick(Papers, random), 8);
                break;
            case RecycleType.Paper:
                mesh.Box(0, 0, 0, size * 1.7f, size * Between(random, 0.3f, 0.7f), size * 1.25f, Pick(Papers, random));
                break;
            case RecycleType.Plastic when random.Next(3) == 0:
                mesh.Ring(0, size * 0.3f, 0, size * 0.65f, size * 0.24f, Pick(Plastics, random), 9, 4);
                break;
            case RecycleType.Plastic:
                mesh.Column(0, 0, 0, size * 0.42f, size * 0.6f, size * 1.15f, Pick(Plastics, random), 7);
                break;
            case RecycleType.Metal when random.Next(4) == 0:
                mesh.Ring(0, size * 0.3f, 0, size * 0.62f, size * 0.28f, Paint.Rubber, 10, 4);
                break;
            case RecycleType.Metal when random.Next(3) == 0:
                using (mesh.At(0, size * 0.3f, 0, pitch: 90)) mesh.Column(0, -size * 1.1f, 0, size * 0.3f, size * 0.3f, size * 2.2f, Pick(Metals, random), 7);
                break;
            case RecycleType.Metal:
                mesh.Box(0, 0, 0, size * Between(random, 0.9f, 1.7f), size * Between(random, 0.6f, 1), size, Pick(Metals, random));
                break;
            // Glass lands here, and so would a value without a case of its own.
            default:
                if (random.Next(3) == 0) using (mesh.At(0, 0, 0))
                    mesh.Turned([new(0, 0), new(size * 0.42f, 0), new(size * 0.42f, size * 0.9f), new(size * 0.16f, size * 1.25f),
                    new(size * 0.16f, size * 1.6f), new(0, size * 1.6f)], Pick(Glasses, random), 7);
                else mesh.Slab([new(size * 0.7f, -size * 0.5f), new(0, size * 0.75f), new(-size * 0.7f, -size * 0.5f)], 0, size * 1.1f, Pick(Glasses, random));
                break;
        }
    }

    static Rgba Core(RecycleType material) => material switch
    {
        RecycleType.Paper => Rgba.Of(0xB8986A),
        RecycleType.Plastic => Rgba.Of(0xB05548),
        RecycleType.Metal => Rgba.Of(0x4F5A66),
        RecycleType.Glass => Rgba.Of(0x6FAFBC),
        _ => Rgba.Of(0x6E5548),
    };

    /// <summary>
    /// The array must not be empty, or the index fails.
    /// </summary>
    static Rgba Pick(Rgba[] colours, Random random) => colours[random.Next(colours.Length)];

    /// <summary>
    /// NextSingle starts at 0 and stays below 1, so a draw of 0.5 between -28 and 28 gives 0.
    /// </summary>
    static float Between(Random random, float low, float high) => low + (high - low) * random.NextSingle();
}

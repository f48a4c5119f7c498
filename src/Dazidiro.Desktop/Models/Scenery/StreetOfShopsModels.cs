/*
 * Builds the meshes for a rolling shopping street and registers them by name in a ModelRecipes
 * table. AddTo is the entry point: it hands over delegates, and the private methods fulfil them by
 * writing boxes, quads and flat inlays into the MeshBuilder they receive. They share no changing
 * state, only the constants and the two colour tables. Where chance is used the seed is fixed, so
 * the random numbers repeat on every run. Painted layers lie a hundredth or so above what they
 * cover, so a change to a surface's height must be carried over to its marks.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>What rolls past in "Ten Corners": the street in pieces, shops with large signs, the far town and the sky.</summary>
static class StreetOfShopsModels
{
    /// <summary>
    /// TileLength must stay a multiple of 12, the spacing of the road dashes, or the pattern breaks
    /// where tiles meet. BayWidth is measured along the street: between lines turned by 24 degrees
    /// the distance is 7.9 times the cosine of 24, about 7.2.
    /// </summary>
    public const float TileLength = 24, HalfRoad = 9, BayWidth = 7.9f, BayTurn = 24;

    /// <summary>
    /// Picked by shop number modulo the length, so shop 7 takes the first colour while shops 1 and
    /// 8 share the second. Adding a colour repaints other shops too.
    /// </summary>
    static readonly Rgba[] Walls = [Rgba.Of(0xF2B98A), Rgba.Of(0x8FB3DE), Rgba.Of(0xF0D48C), Rgba.Of(0xE3A3B5), Rgba.Of(0x9CCFBE), Rgba.Of(0xF5EBD8),
        Rgba.Of(0xC3B1E0)];

    /// <summary>Each corner has its own hour: the sky from above to the roofs.</summary>
    static readonly (uint Top, uint Middle, uint Low)[] Skies =
    [
        (0x9ED4F0, 0xFFE0B8, 0xFFC58A), (0xA8CDEE, 0xFFD9DC, 0xFBB5B5), (0x8EC7EE, 0xC4E4F6, 0xEAF4F2), (0x7FD0D8, 0xC9F0E4, 0xF7F3D6),
            (0x9A92CC, 0xD8C4E0, 0xF5D6CE),
        (0x8C8FD0, 0xF5A68C, 0xFFCF8A), (0x8E7CC8, 0xD3B0E6, 0xFAD2DC), (0x8CCBEA, 0xD2EFC8, 0xF6F2C4), (0x86BEE8, 0xFFE9A8, 0xFFD069),
            (0x5E78AC, 0xA9BDDA, 0xE4DCE4),
    ];

    public static void AddTo(ModelRecipes all)
    {
        // The same street comes in two cuts: Ground and Marks part the surfaces from the pattern
        // on them, Road and Park part the far strip from the near one. Showing both cuts at one
        // place would draw the same faces twice.
        all.Add("Street.Ground", Ground);
        all.Add("Street.Marks", Marks);
        all.Add("Street.Road", Road);
        all.Add("Street.Park", Park);
        all.Add("Street.Side", SideStreet);
        all.Add("Street.Bays", Bays);
        all.Add("Street.Turn", Turn);
        for (var i = 0; i < 10; i++)
        {
            // A fresh variable in each pass, because the lambdas capture it. If they captured i,
            // they would share one variable that ends at 10. It runs from 1 to 10, so number - 1
            // fits the ten skies.
            var number = i + 1;
            all.Add($"Shop.{number}", (mesh, palette) => Shop(mesh, palette, number, lit: false));
            all.Add($"Shop.{number}.Lit", (mesh, palette) => Shop(mesh, palette, number, lit: true));
            all.Add($"Skip.{number}", mesh => Skip(mesh, number, 16));
            all.Add($"Sky.{number}", mesh => Sky(mesh, Skies[number - 1]));
            all.Add($"Skyline.{number}", mesh => Skyline(mesh, Skies[number - 1]));
        }
    }

    /// <summary>The road with the pavement before the shops, and the park on the near side: what looks the same everywhere.</summary>
    static void Ground(MeshBuilder mesh, Palette palette)
    {
        RoadGround(mesh, palette);
        ParkGround(mesh, palette);
    }

    /// <summary>What lies on it: by this one sees that the street rolls.</summary>
    static void Marks(MeshBuilder mesh, Palette palette)
    {
        RoadMarks(mesh, palette);
        ParkMarks(mesh, palette);
    }

    static void Road(MeshBuilder mesh, Palette palette)
    {
        RoadGround(mesh, palette);
        RoadMarks(mesh, palette);
    }

    static void Park(MeshBuilder mesh, Palette palette)
    {
        ParkGround(mesh, palette);
        ParkMarks(mesh, palette);
    }

    static void RoadGround(MeshBuilder mesh, Palette palette)
    {
        // The top of the road is height 0 (-0.4 + 0.4), the kerbs reach 0.45 and the pavement 0.4.
        // The kerb spans 9 to 9.8 from the middle and the pavement starts at 9.75, so no gap
        // shows.
        mesh.Box(0, -0.4f, 0, TileLength, 0.4f, HalfRoad * 2, Rgba.Of(0x858B98));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Box(0, -0.4f, side * (HalfRoad + 0.4f), TileLength, 0.85f, 0.8f, Rgba.Of(0xD9DCE0), 0.1f);
        mesh.Box(0, -0.4f, -HalfRoad - 7, TileLength, 0.8f, 12.5f, palette.Yard);
    }

    static void RoadMarks(MeshBuilder mesh, Palette palette)
    {
        // Joints fall at -10, -6 and so on to 10, and the next tile's first one at -10 + 24 = 14,
        // again 4 further on.
        for (var x = -10f; x < 12; x += 4) mesh.Inlay(x, 0.41f, -HalfRoad - 7, 0.14f, 12.5f, palette.Yard.Shade(0.9f));
        foreach (var x in (ReadOnlySpan<float>)[-6, 6]) mesh.Inlay(x, 0.01f, 0, 5, 0.5f, Paint.Cream);
    }

    static void ParkGround(MeshBuilder mesh, Palette palette)
    {
        // The paving stops at 15.8, where the grass begins 0.05 lower, with its top at 0.35. That
        // is why the patches in ParkMarks lie at 0.36 but the joints at 0.41.
        mesh.Box(0, -0.4f, HalfRoad + 3.8f, TileLength, 0.8f, 6, palette.Yard);
        mesh.Box(0, -0.4f, HalfRoad + 51.8f, TileLength, 0.75f, 90, palette.Plants.Shade(1.12f));
    }

    /// <summary>All low, so that nothing hides the crew.</summary>
    static void ParkMarks(MeshBuilder mesh, Palette palette)
    {
        for (var x = -10f; x < 12; x += 4) mesh.Inlay(x, 0.41f, HalfRoad + 3.8f, 0.14f, 6, palette.Yard.Shade(0.9f));
        mesh.Box(0, 0, HalfRoad + 7.6f, TileLength - 5, 1.7f, 1.5f, palette.Plants.Shade(0.86f), 0.4f);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-7, 12), (4, 15), (9, 24), (-3, 27)]) using (mesh.At(x, 0.36f, HalfRoad + z))
            mesh.Inlay(0, 0, 0, 4, 2.4f, palette.Plants.Shade(1.2f));
    }

    /// <summary>
    /// What differs between shops is worked out from the number, and lit changes only the windows,
    /// so both versions of a shop have the same outline and can be exchanged in place.
    /// </summary>
    static void Shop(MeshBuilder mesh, Palette palette, int number, bool lit)
    {
        var wall = Walls[number % Walls.Length];
        // Evaluated from the left as ((number * 3) % 5) / 2, which gives 0, 1 or 2. Shop 3: 9 % 5
        // = 4, 4 / 2 = 2, so three floors and a height of 6 + 13.8 = 19.8.
        var floors = 1 + number * 3 % 5 / 2;
        var height = 6 + floors * 4.6f;
        mesh.Box(0, 0, 0, 13.4f, height, 10, wall, 0.12f);
        // The shop: a large window in dark wood under a striped awning.
        var front = Rgba.Lerp(wall, Rgba.Of(0x3A4A70), 0.62f);
        mesh.Box(0, 0, 5.1f, 13.4f, 6.2f, 0.5f, front, 0.08f);
        mesh.Box(-1.9f, 1.2f, 5.3f, 7.4f, 3.6f, 0.3f, lit ? Rgba.Of(0xFFE3A0, 0) : Rgba.Of(0xFFF0C2));
        foreach (var x in (ReadOnlySpan<float>)[-5.6f, -1.9f, 1.8f]) mesh.Box(x, 1.1f, 5.45f, 0.25f, 3.8f, 0.3f, front);
        mesh.Box(4.3f, 0.3f, 5.35f, 2.5f, 4.4f, 0.25f, Rgba.Of(0xBFE6F2));
        mesh.Box(4.3f, 0.3f, 5.45f, 2.5f, 1.4f, 0.25f, front.Shade(0.8f));
        // The strips begin at the frame's origin on the wall, so the pitch swings the awning about
        // its back edge. Ten strips of 1.32 make 13.2, just inside the 13.4 of the house.
        using (mesh.At(0, 5.9f, 5.2f, pitch: 28))
            for (var i = 0; i < 10; i++) mesh.Box(-5.94f + i * 1.32f, 0, 1.3f, 1.32f, 0.2f, 2.7f, i % 2 == 0 ? palette.Warm : Paint.Cream);
        // What it sells hangs over the door.
        using (mesh.At(4.3f, 9.4f, 5.2f))
        {
            using (mesh.At(0, 0, 0, pitch: 90)) mesh.Column(0, 0, 0, 2.3f, 2.3f, 0.4f, Paint.Cream, 18, 0.1f);
            using (mesh.At(0, 0, 0.5f)) HeapModels.Sign(mesh, number, 1.25f);
        }
        // The lowest row has two windows, as a third at x 4.1 would sit behind the round sign. The
        // next row starts at 12.2, clear of the sign's upper edge at 11.7.
        for (var floor = 0; floor < floors; floor++)
            for (var i = 0; i < (floor == 0 ? 2 : 3); i++)
            {
                mesh.Window(-4.1f + i * 4.1f, 7.6f + floor * 4.6f, 5, 1.9f, 2.5f);
                // Over a full row i * 2 passes through every remainder of 3, so exactly one window
                // stays dark. Shop 1, floor 1: the sums are 2, 4 and 6, and the third is dark.
                if (lit && (i * 2 + floor + number) % 3 != 0)
                    mesh.Box(-4.1f + i * 4.1f, 7.65f + floor * 4.6f, 5.1f, 1.8f, 2.4f, 0.26f, Rgba.Of(0xFFDF94, 0.1f));
                if ((i + floor + number) % 3 == 0) mesh.Box(-4.1f + i * 4.1f, 7.1f + floor * 4.6f, 5.6f, 2.4f, 0.8f, 0.8f, palette.Plants, 0.2f);
            }
        if (number % 2 == 0) mesh.Gable(0, height, 0, 14.2f, 5, 11.6f, Rgba.Of(0xC96A50));
        else
        {
            mesh.FlatRoof(0, height, 0, 14.2f, 11, Paint.Cream);
            mesh.Box(-3.6f, height + 0.9f, -1, 1.8f, 2.6f, 1.8f, Rgba.Of(0xC08070), 0.08f);
        }
    }

    /// <summary>Leads away between two houses.</summary>
    static void SideStreet(MeshBuilder mesh, Palette palette)
    {
        mesh.Box(0, -0.4f, -22, 9, 0.83f, 44, Rgba.Of(0x858B98));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 4.8f, -0.4f, -22, 0.8f, 0.95f, 44, Rgba.Of(0xD9DCE0), 0.1f);
        for (var i = 0; i < 5; i++) mesh.Inlay(-3.4f + i * 1.7f, 0.45f, -2.2f, 0.9f, 3.6f, Paint.Cream);
    }

    /// <summary>The rest of the town, so far away that it has nearly the colour of the sky.</summary>
    static void Skyline(MeshBuilder mesh, (uint Top, uint Middle, uint Low) sky)
    {
        // The sky enters only the colours, so the ten skylines share one silhouette. Adding or
        // dropping a random call reshapes the houses that come after it.
        var random = new Random(5);
        foreach (var (z, near) in (ReadOnlySpan<(float, float)>)[(-16, 0.16f), (0, 0.34f)])
            for (var x = -400f; x < 170;)
            {
                // The width is a whole number from 6 to 12, hence the 2f in its halves below:
                // integer division would shift odd houses. The far row, at z -16, gains 8 in
                // height and so shows above the near one.
                var (width, height) = (6 + random.Next(7), 15 + random.Next(8) - z * 0.5f);
                var colour = Rgba.Lerp(Rgba.Lerp(Rgba.Of(sky.Middle), Rgba.Of(sky.Low), 0.4f), Rgba.Of(0x7F93BE), near + random.NextSingle() * 0.07f).Fade(0);
                mesh.Box(x + width / 2f, -5, z, width, height + 5, 6, colour);
                if (random.Next(3) > 0) mesh.Gable(x + width / 2f, height, z, width, width * 0.4f, 6, colour);
                if (random.Next(5) == 0) mesh.Column(x + width / 2f, height, z, 1.4f, 0, 13, colour, 6);
                x += width;
            }
        mesh.Quad(new(-600, -4, 25), new(300, -4, 25), new(300, -4, -150), new(-600, -4, -150),
            Rgba.Lerp(Rgba.Of(sky.Middle), Rgba.Of(0x7F93BE), 0.16f).Fade(0));
    }

    /// <summary>Where a crew waits for its turn: a bay for each, from the far street through to the near one.</summary>
    static void Bays(MeshBuilder mesh, Palette palette)
    {
        // The near street's middle is 9 + 15 + 5.5 = 29.5, so it spans 24 to 35 and runs under the
        // edge of the bay floor, which is 0.01 higher and ends at 24.5.
        const float from = HalfRoad, depth = 15, near = from + depth + 5.5f;
        var (tar, stone) = (Rgba.Of(0x858B98), Rgba.Of(0xD9DCE0));
        mesh.Box(0, -0.4f, from + depth / 2, 120, 0.42f, depth + 1, tar.Shade(1.08f));
        mesh.Box(0, -0.4f, near, 300, 0.41f, 11, tar);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 85, -0.4f, from + depth / 2, 131, 0.85f, depth - 1, stone, 0.2f);
            mesh.Box(side * 85, -0.4f, from + depth / 2, 129.6f, 0.95f, depth - 2.4f, palette.Plants.Shade(1.1f));
        }
        // Five lines enclose four bays, hence the <=; their middles run from -14.9 to 16.7.
        for (var i = 0; i <= 4; i++)
            using (mesh.At(-14.9f + i * BayWidth, 0.04f, from + depth / 2 + 0.2f, BayTurn)) mesh.Inlay(0, 0, 0, 0.45f, 13, Paint.Cream);
        for (var x = -144; x < 150; x += 12) mesh.Inlay(x, 0.03f, near, 5, 0.5f, Paint.Cream);
        mesh.Box(0, -0.4f, near + 5.9f, 300, 0.85f, 0.8f, stone, 0.1f);
        mesh.Box(0, -0.4f, near + 36.3f, 300, 0.8f, 60, palette.Yard);
        for (var x = -120f; x < 120; x += 4) mesh.Inlay(x, 0.41f, near + 36.3f, 0.14f, 60, palette.Yard.Shade(0.93f));
    }

    /// <summary>Where the crew tips what it has loaded: it fills as the heap shrinks.</summary>
    static void Skip(MeshBuilder mesh, int number, int things)
    {
        var blue = Rgba.Of(0x3F7FC8);
        mesh.Box(0, 0.5f, 0, 15, 0.4f, 6.4f, Paint.Iron);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            using (mesh.At(0, 0.5f, side * 3.2f, pitch: side * 9)) mesh.Box(0, 0, 0, 16, 3.8f, 0.35f, blue, 0.08f);
            using (mesh.At(side * 7.6f, 0.5f, 0, roll: side * -14)) mesh.Box(0, 0, 0, 0.35f, 3.8f, 6.6f, blue.Shade(0.92f), 0.08f);
            for (var x = -6f; x < 7; x += 3) using (mesh.At(x, 0.5f, side * 3.35f, pitch: side * 9)) mesh.Box(0, 0, 0, 0.4f, 3.6f, 0.35f, blue.Shade(0.85f));
            mesh.Box(side * 5, 0, 0, 1.2f, 0.6f, 6, Paint.Iron);
        }
        var random = new Random(2);
        // Twelve things fill a layer, in two rows of six. Thing 13 is in column 1, row 0, layer 1:
        // x -3.4, y 3.4, z -1.5.
        for (var i = 0; i < things; i++)
            using (mesh.At(-5.6f + i % 6 * 2.2f, 2.2f + i / 12 * 1.2f, (i / 6 % 2 - 0.5f) * 3, random.Next(360), random.Next(-40, 40), random.Next(-40, 40),
                1.2f)) HeapModels.Thing(mesh, number, i);
    }

    /// <summary>Lies under the truck whose turn it is.</summary>
    static void Turn(MeshBuilder mesh)
    {
        const int sides = 36;
        for (var i = 0; i < sides; i++)
        {
            // A point on an ellipse, reach units outside its 6.1 by 3.1 half axes. At(36) comes
            // round to At(0), which closes the ring.
            Vector3 At(int at, float reach)
            {
                var (sin, cos) = MathF.SinCos(at * MathF.Tau / sides);
                return new(cos * (6.1f + reach), 0.06f, sin * (3.1f + reach));
            }
            mesh.Quad(At(i, 0), At(i + 1, 0), At(i + 1, 0.9f), At(i, 0.9f), Rgba.Of(0xFFD94A, 0));
            mesh.Triangle(At(i + 1, 0), At(i, 0), new(0, 0.05f, 0), Rgba.Of(0xC9B070));
        }
    }

    static void Sky(MeshBuilder mesh, (uint Top, uint Middle, uint Low) colours)
    {
        // In bands, as corners of one colour each give no gradient.
        const int bands = 48;
        const float low = -20, high = 120;
        for (var i = 0; i < bands; i++)
        {
            // The colour is taken at the middle of the band. Band 21 gives 21.5 / 48 = 0.448 and
            // is the last to blend from Low to Middle; band 22 gives 0.469 and starts towards Top.
            var at = (i + 0.5f) / bands;
            var colour = at < 0.45f ? Rgba.Lerp(Rgba.Of(colours.Low), Rgba.Of(colours.Middle), at / 0.45f)
                : Rgba.Lerp(Rgba.Of(colours.Middle), Rgba.Of(colours.Top), (at - 0.45f) / 0.55f);
            float y = low + (high - low) * i / bands, next = low + (high - low) * (i + 1) / bands;
            mesh.Quad(new(-800, y, 0), new(420, y, 0), new(420, next, 0), new(-800, next, 0), colour.Fade(0));
        }
    }
}

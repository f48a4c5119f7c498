/*
 * Draws nine prize boxes, each either closed or open. AddTo registers the closed ones as studio
 * pictures, while Draw is the way to either state for a caller with a mesh of its own; both find
 * the drawing method through the table Boxes. Most methods build the body first, cover its top
 * with a thin sheet that turns to Light when open, and then build the lid inside the frame from
 * Lid. Toolbox is the common body of two toolboxes and two suitcases, and Star also serves other
 * models.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>The boxes that hold prizes, by their id from 1 on, closed and open. Open ones are full of light.</summary>
static class BoxModels
{
    /// <summary>
    /// Colour of the sheet at the mouth of an open box. No lamp is involved, just a bright surface.
    /// </summary>
    static readonly Rgba Light = Rgba.Of(0xFFF7C4);

    /// <summary>
    /// The order is the id: the first entry is box 1. New boxes belong at the end, as an insertion
    /// would give later ids another look.
    /// </summary>
    static readonly Action<MeshBuilder, bool>[] Boxes =
        [PaperBag, PicnicBasket, RustyToolbox, RedToolbox, SundayTable, ShipsTrunk, PropBox, Suitcase, GoodSuitcase];

    public static int Count => Boxes.Length;

    public static void AddTo(ModelRecipes all)
    {
        for (var i = 0; i < Count; i++)
        {
            // A copy for each round; the lambda would otherwise share i, which ends at Count. It
            // also shifts from index to id, so Box(1) is the paper bag.
            var own = i + 1;
            all.Add(PictureKeys.Box(own), mesh => Draw(mesh, own, isOpen: false), ModelRecipes.Studio);
        }
    }

    /// <summary>
    /// Valid ids are 1 to Count; 0 or Count + 1 throws on the array access.
    /// </summary>
    public static void Draw(MeshBuilder mesh, int id, bool isOpen) => Boxes[id - 1](mesh, isOpen);

    /// <summary>What is built until the result is disposed hangs on the upper back edge of the box, which is its origin.</summary>
    static MeshBuilder.Placing Lid(MeshBuilder mesh, float y, float back, bool isOpen) => mesh.At(0, y, back, pitch: isOpen ? -62 : 0);

    static void PaperBag(MeshBuilder mesh, bool isOpen)
    {
        var (paper, inside, bread) = (Rgba.Of(0xCFA270), Rgba.Of(0x8A683F), Rgba.Of(0xF0C884));
        mesh.Box(0, 0, 0, 5.4f, 4.6f, 3.6f, paper);
        mesh.Box(0, 4.4f, 0, 5, 0.25f, 3.2f, isOpen ? Light : inside);
        // The upper edge, with one bite missing at the right.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The right side ends at z = 0.6 and not at 1.8, which opens the corner where the
            // front is bitten too.
            mesh.Box(side * 2.62f, 4.6f, side > 0 ? -0.6f : 0, 0.16f, 1.9f, side > 0 ? 2.4f : 3.6f, paper.Shade(0.93f));
            for (var i = 0; i < 8; i++)
            {
                var x = -2.36f + i * 0.675f;
                // The bite is in the front row alone: pieces 5, 6 and 7 drop to 1.1, 0.25 and 0.05
                // while the others keep 1.9.
                var height = side > 0 ? i switch { 5 => 1.1f, 6 => 0.25f, 7 => 0.05f, _ => 1.9f } : 1.9f;
                mesh.Box(x, 4.6f, side * 1.72f, 0.68f, height, 0.16f, paper);
                // Just the pieces of full height get a pointed tip, at 4.6 + 1.9 = 6.5; the bitten
                // ones stay blunt.
                if (height > 1.5f) using (mesh.At(x, 6.5f, side * 1.72f))
                    mesh.Plate([new(-0.34f, 0), new(0.34f, 0), new(0, 0.42f)], 0.08f, paper.Shade(1.08f));
            }
        }
        // The sandwich sticks out of a closed bag; in an open one it would stand in the light.
        if (!isOpen)
            using (mesh.At(-0.5f, 4.4f, -0.1f, roll: 8))
            {
                mesh.Box(0, 0, 0, 3.2f, 2.9f, 0.8f, bread, 0.5f);
                mesh.Box(0, 0, 0.65f, 3.3f, 2.7f, 0.35f, Paint.Green, 0.4f);
                mesh.Box(0, 0, 1.1f, 3.2f, 2.8f, 0.7f, bread, 0.5f);
            }
        // A heart, so that it finds its owner.
        using (mesh.At(-0.2f, 1.1f, 1.82f))
        {
            // Two discs make the round tops, and the plate below fills the gap between them and
            // runs down to the tip at 0, 0.
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) using (mesh.At(side * 0.52f, 1.35f, 0, pitch: 90))
                mesh.Column(0, 0, 0, 0.62f, 0.62f, 0.12f, Paint.Red, 14);
            mesh.Plate([new(0, 0), new(1.02f, 1), new(0.55f, 1.5f), new(-0.55f, 1.5f), new(-1.02f, 1)], 0.12f, Paint.Red);
        }
    }

    static void PicnicBasket(MeshBuilder mesh, bool isOpen)
    {
        var (wicker, dark) = (Rgba.Of(0xDBA653), Rgba.Of(0xB5803A));
        for (var i = 0; i < 4; i++)
            for (var k = 0; k < 9; k++)
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    mesh.Box(-2.9f + k * 0.725f, i * 0.95f, side * (1.95f + i * 0.06f), 0.74f, 0.94f, (i + k) % 2 == 0 ? 0.5f : 0.32f,
                        (i + k) % 2 == 0 ? wicker : dark, 0.08f);
        for (var i = 0; i < 4; i++) mesh.Box(0, i * 0.95f, 0, 6.6f + i * 0.16f, 0.93f, 3.8f + i * 0.12f, i % 2 == 0 ? wicker : dark, 0.1f);
        mesh.Box(0, 3.75f, 0, 6.3f, 0.1f, 3.7f, isOpen ? Light : dark);
        using (Lid(mesh, 3.75f, -2.1f, isOpen))
        {
            for (var i = 0; i < 6; i++)
                for (var k = 0; k < 4; k++)
                    mesh.Box(-2.95f + i * 1.18f, 0.05f, 0.35f + k * 1.17f, 1.18f, 0.55f, 1.17f, (i + k) % 2 == 0 ? Paint.Red : Paint.White, 0.08f);
            for (var i = 0; i < 6; i++)
                mesh.Box(-2.95f + i * 1.18f, -1.1f - i % 2 * 0.35f, 4.42f, 1.18f, 1.6f + i % 2 * 0.35f, 0.16f, i % 2 == 0 ? Paint.White : Paint.Red);
        }
        // Outside the frame of the lid, so the handle stays upright when the lid swings back.
        mesh.Pipe([new(-3.45f, 3.4f, 0), new(-3.1f, 5.9f, 0), new(-1.5f, 7, 0), new(1.5f, 7, 0), new(3.1f, 5.9f, 0), new(3.45f, 3.4f, 0)], 0.5f, dark, 6);
        // Ants with manners wait in a line.
        for (var i = 0; i < 3; i++)
            using (mesh.At(-1.6f + i * 1.5f, 0, 3.5f))
            {
                foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(-0.42f, 0.34f), (0, 0.22f), (0.36f, 0.27f)])
                    mesh.Ball(x, 0.36f, 0, size, Paint.Coal, 7);
                // Doubling side at the tip spreads the feelers apart.
                foreach (var side in (ReadOnlySpan<float>)[-0.12f, 0.12f]) mesh.Beam(new(0.45f, 0.5f, side), new(0.68f, 0.92f, side * 2), 0.07f, Paint.Coal);
            }
    }

    /// <summary>
    /// Fits up to three drawers: they start at 0.25, 1.3 and 2.35, and the third ends at 3.2 under
    /// the rim at 3.4. A fourth would run into the lid.
    /// </summary>
    static void Toolbox(MeshBuilder mesh, Rgba colour, int drawers, bool isOpen)
    {
        mesh.Box(0, 0, 0, 7, 3.4f, 3.8f, colour, 0.3f);
        mesh.Box(0, 3.38f, 0, 6.4f, 0.1f, 3.2f, isOpen ? Light : Paint.Coal);
        for (var i = 0; i < drawers; i++)
        {
            mesh.Box(0, 0.25f + i * 1.05f, 1.95f, 6.2f, 0.85f, 0.14f, colour.Shade(1.12f), 0.06f);
            mesh.Box(0, 0.6f + i * 1.05f, 2.08f, 1.8f, 0.22f, 0.2f, Paint.Silver, 0.05f);
        }
        using (Lid(mesh, 3.4f, -1.9f, isOpen))
        {
            mesh.Box(0, 0, 1.9f, 7.2f, 1.1f, 4, colour.Shade(0.88f), 0.38f);
            mesh.Pipe([new(-1.8f, 0.9f, 1.9f), new(-1.7f, 2.1f, 1.9f), new(1.7f, 2.1f, 1.9f), new(1.8f, 0.9f, 1.9f)], 0.45f, Paint.Coal, 6);
            foreach (var x in (ReadOnlySpan<float>)[-2.6f, 2.6f]) mesh.Box(x, -0.4f, 3.95f, 0.8f, 0.9f, 0.3f, Paint.Silver, 0.08f);
        }
    }

    static void RustyToolbox(MeshBuilder mesh, bool isOpen)
    {
        Toolbox(mesh, Rgba.Of(0x9C8675), 0, isOpen);
        foreach (var (x, y, w, h) in (ReadOnlySpan<(float, float, float, float)>)[(-2, 0.5f, 1.6f, 1), (1.9f, 1.5f, 1.2f, 1.3f), (-0.6f, 2, 1, 0.8f),
            (2.8f, 0.2f, 0.9f, 0.7f)]) mesh.Box(x, y, 1.9f, w, h, 0.08f, Paint.Rust);
        // String instead of a lock.
        mesh.Box(0, 1.7f, 0, 7.3f, 0.26f, 4.15f, Paint.Cream);
        // What follows lies over body and lid together, at 4.5 and above, and would hang in the
        // air without a closed lid. The band round the body stays in both states.
        if (isOpen) return;
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.6f, 0.5f), (2.3f, -0.9f)]) mesh.Box(x, 4.46f, z, 1.5f, 0.08f, 1, Paint.Rust);
        mesh.Box(0.9f, 0, 0, 0.26f, 4.62f, 4.15f, Paint.Cream);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) using (mesh.At(0.9f, 1.9f, 2.2f, roll: side * 55))
            mesh.Box(0, 0, 0, 0.36f, 1.4f, 0.2f, Paint.Cream, 0.08f);
    }

    static void RedToolbox(MeshBuilder mesh, bool isOpen) => Toolbox(mesh, Paint.Red, 3, isOpen);

    static void Suitcase(MeshBuilder mesh, bool isOpen) => Luggage(mesh, Rgba.Of(0x4F9C94), isOpen);
    static void GoodSuitcase(MeshBuilder mesh, bool isOpen) => Luggage(mesh, Rgba.Of(0xE0A03A), isOpen);

    /// <summary>Straps, and stickers of where it has been.</summary>
    static void Luggage(MeshBuilder mesh, Rgba leather, bool isOpen)
    {
        Toolbox(mesh, leather, 0, isOpen);
        // At 3.3 the straps end below the lid, so they fit both states; their x matches that of
        // the clasps in Toolbox.
        foreach (var x in (ReadOnlySpan<float>)[-2.6f, 2.6f]) mesh.Box(x, 0, 0.03f, 0.7f, 3.3f, 4, Paint.Rust.Shade(0.7f), 0.05f);
        using (mesh.At(-0.9f, 1.5f, 1.9f, pitch: 90)) mesh.Column(0, 0, 0, 0.9f, 0.9f, 0.1f, Paint.Cream, 16);
        using (mesh.At(1, 1, 1.95f, roll: 12)) mesh.Box(0, 0, 0, 1.5f, 1, 0.1f, Paint.Red);
    }

    static void SundayTable(MeshBuilder mesh, bool isOpen)
    {
        mesh.Box(0, 4, 0, 8, 0.35f, 4.6f, Paint.Plank, 0.1f);
        // It walks in by itself, so its legs are in step.
        foreach (var (x, lean) in (ReadOnlySpan<(float, float)>)[(-3, 16), (3, -16)])
            foreach (var z in (ReadOnlySpan<float>)[-1.7f, 1.7f])
                using (mesh.At(x, 4, z, roll: z > 0 ? lean : -lean))
                {
                    mesh.Box(0, -3.9f, 0, 0.5f, 3.9f, 0.5f, Paint.Wood, 0.08f);
                    mesh.Box(0.25f, -4, 0, 1.2f, 0.5f, 0.8f, Paint.Red, 0.15f);
                }
        for (var i = 0; i < 7; i++)
            mesh.Box(-3.45f + i * 1.15f, 3.4f - i % 2 * 0.25f, 0, 1.15f, 1 + i % 2 * 0.25f, 4.7f, i % 2 == 0 ? Paint.White : Paint.Blue, 0.04f);
        // Nobody knows what is under the cover.
        mesh.Column(0, 4.4f, 0, 2.3f, 2.5f, 0.25f, Paint.Gold, 20);
        mesh.Column(0, 4.62f, 0, 2, 2, 0.08f, isOpen ? Light : Paint.Gold, 20);
        // Either frame carries the same cover: lifted and tipped when open, resting on the plate
        // at 4.65 when closed. There is no hinge, so Lid isn't used.
        using (isOpen ? mesh.At(-0.4f, 7.4f, -1.2f, pitch: -26, roll: 24) : mesh.At(0, 4.65f, 0))
        {
            // Pairs of radius and height, from the rim up to the middle, turned round the upright
            // axis.
            mesh.Turned([new(2.1f, 0), new(2.15f, 0.25f), new(2, 1), new(1.5f, 1.75f), new(0.8f, 2.2f), new(0, 2.3f)], Paint.Silver.Shade(1.25f), 18);
            if (isOpen) mesh.Turned([new(0, 0.05f), new(2.1f, 0)], Light, 18);
            mesh.Ball(0, 2.6f, 0, 0.42f, Paint.Gold, 9);
        }
        foreach (var (x, colour) in (ReadOnlySpan<(float, Rgba)>)[(-3.2f, Paint.Teal), (3.2f, Paint.Orange)])
        {
            mesh.Column(x, 4.4f, 0.9f, 0.45f, 0.55f, 0.95f, colour, 10);
            mesh.Column(x, 5.34f, 0.9f, 0.46f, 0.46f, 0.03f, Paint.Brown, 10);
        }
    }

    static void ShipsTrunk(MeshBuilder mesh, bool isOpen)
    {
        var leather = Rgba.Of(0x8A5539);
        mesh.Box(0, 0, 0, 8, 3.6f, 5, leather, 0.2f);
        mesh.Box(0, 3.58f, 0, 7.3f, 0.1f, 4.3f, isOpen ? Light : Paint.Coal);
        foreach (var x in (ReadOnlySpan<float>)[-2.6f, 2.6f]) mesh.Box(x, 0, 0, 0.8f, 3.6f, 5.2f, Paint.Wood);
        foreach (var x in (ReadOnlySpan<float>)[-3.7f, 3.7f])
            foreach (var (y, z) in (ReadOnlySpan<(float, float)>)[(0, 2.2f), (0, -2.2f), (2.7f, 2.2f), (2.7f, -2.2f)])
                mesh.Box(x, y, z, 0.95f, 0.95f, 0.95f, Paint.Brass, 0.2f);
        mesh.Box(0, 3.35f, 0, 8.1f, 0.27f, 5.34f, Paint.Brass, 0.04f);
        mesh.Box(0, 2.3f, 2.6f, 1.5f, 1.3f, 0.35f, Paint.Brass, 0.1f);
        mesh.Box(0, 2.6f, 2.8f, 0.35f, 0.6f, 0.14f, Paint.Coal);
        using (Lid(mesh, 3.6f, -2.5f, isOpen))
        {
            // The points are a side view, with distance from the hinge first and height second,
            // drawn out 8 wide along x. The wooden bands repeat it slightly larger, so they lie on
            // top of the leather.
            mesh.Profile(0, 8, [new(0, 0), new(5, 0), new(4.9f, 1.1f), new(4, 1.9f), new(1, 1.9f), new(0.1f, 1.1f)], leather.Shade(1.12f), 0.2f);
            foreach (var x in (ReadOnlySpan<float>)[-2.6f, 2.6f])
                mesh.Profile(x, 0.8f, [new(-0.1f, 0), new(5.1f, 0), new(5.1f, 1.15f), new(4.1f, 2.05f), new(0.9f, 2.05f), new(-0.1f, 1.15f)], Paint.Wood);
            foreach (var x in (ReadOnlySpan<float>)[-3.7f, 3.7f]) mesh.Box(x, 0, 4.7f, 0.95f, 0.8f, 0.8f, Paint.Brass, 0.2f);
            mesh.Box(0, -0.25f, 5.1f, 1.1f, 1, 0.3f, Paint.Brass, 0.1f);
            // The lining is just under the lid, where it can be seen only once the lid is up.
            if (isOpen) using (mesh.At(0, -0.03f, 2.5f)) mesh.Box(0, 0, 0, 7.2f, 0.02f, 4.2f, Rgba.Of(0xB3363E));
        }
    }

    static void PropBox(MeshBuilder mesh, bool isOpen)
    {
        var (blue, dark) = (Rgba.Of(0x4459A8), Rgba.Of(0x364890));
        mesh.Box(0, 0, 0, 7.4f, 4.6f, 5, blue, 0.2f);
        mesh.Box(0, 4.58f, 0, 6.8f, 0.1f, 4.4f, isOpen ? Light : Paint.Coal);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(3.5f, 2.3f), (-3.5f, 2.3f), (3.5f, -2.3f), (-3.5f, -2.3f)])
            mesh.Box(x, 0, z, 0.7f, 4.6f, 0.7f, Paint.Silver, 0.1f);
        using (mesh.At(0, 2.4f, 2.55f)) Star(mesh, 1.9f, 0.25f, Paint.Gold);
        using (mesh.At(3.75f, 2.4f, 0, yaw: 90)) Star(mesh, 1.5f, 0.2f, Paint.Gold);
        using (Lid(mesh, 4.6f, -2.5f, isOpen))
        {
            mesh.Box(0, 0, 2.5f, 7.8f, 0.95f, 5.4f, dark, 0.25f);
            // Stripes like those of a film clapper.
            for (var i = 0; i < 6; i++) using (mesh.At(-3.25f + i * 1.3f, 0.1f, 5.2f))
                mesh.Plate([new(-0.45f, 0), new(0.2f, 0), new(0.5f, 0.72f), new(-0.15f, 0.72f)], 0.06f, Paint.White);
        }
    }

    /// <summary>Five points, upright, looking along +Z.</summary>
    public static void Star(MeshBuilder mesh, float radius, float thick, Rgba colour)
    {
        for (var i = 0; i < 10; i++)
        {
            Vector3 Point(int n)
            {
                // Ten points, 36 degrees apart, clockwise from the top as seen from the front.
                // Even ones are tips, odd ones notches at 0.48 of the radius; point 10 falls on
                // point 0 and closes the ring.
                var (sin, cos) = MathF.SinCos(n * MathF.PI / 5);
                var r = n % 2 == 0 ? radius : radius * 0.48f;
                return new(sin * r, cos * r, 0);
            }
            // The middle is raised by twice the thickness, and alternating shades bring out the
            // facets. The back swaps the two outer points, because its triangles have to face the
            // other way.
            mesh.Triangle(new(0, 0, thick * 2), Point(i + 1), Point(i), colour.Shade(i % 2 == 0 ? 1 : 0.86f));
            mesh.Triangle(new(0, 0, -thick), Point(i), Point(i + 1), colour);
        }
    }
}

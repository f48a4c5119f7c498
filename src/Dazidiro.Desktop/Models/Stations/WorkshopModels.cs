/*
 * Builds the models of the workshops out of boxes, columns and other simple shapes. AddTo
 * registers a recipe for every pair of id and step, and one more for the sleeping recycle station.
 * Body lays the slab and leaves step 0 to Shed; steps 1 to 3 share a ground floor, and the step
 * then decides on upper floor, chimneys and Tower before Yard adds the clutter at the door. The
 * numbers depend on each other: what stands on a roof repeats the height of the walls below it.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;
using Dazidiro.Levels;

namespace Dazidiro.Desktop.Models;

/// <summary>Workshops in four steps, each with walls of its own: shed, white roof, upper floor, tower with its product on top.</summary>
static class WorkshopModels
{
    /// <summary>By id, from Workshop 1 on.</summary>
    static readonly Rgba[] Walls = [Rgba.Of(0xEE8D4A), Rgba.Of(0x58B5A8), Rgba.Of(0xB08AD6), Rgba.Of(0x5E9BE0), Rgba.Of(0xF2C14E), Rgba.Of(0xE5534B),
        Rgba.Of(0x6FA36B)];
    /// <summary>
    /// Paired with Walls by index. AddTo takes its bound from Walls alone, so a wall without a trim
    /// beside it would make Trims[id] throw.
    /// </summary>
    static readonly Rgba[] Trims = [Rgba.Of(0xE5534B), Rgba.Of(0x3B7F8F), Rgba.Of(0x7C59AE), Rgba.Of(0x35659F), Rgba.Of(0xC98A2B), Rgba.Of(0x9F3A3F),
        Rgba.Of(0x47724A)];

    public static void AddTo(ModelRecipes all)
    {
        for (var id = 0; id < Walls.Length; id++)
            for (var step = 0; step < StationLayout.Steps; step++)
            {
                // Fresh locals in every round, because the lambda keeps variables and not values.
                // If it used id and step themselves, a recipe drawn after the loops would see
                // their final values and index nothing that exists.
                var (wall, trim, own, number) = (Walls[id], Trims[id], step, id);
                all.Add(ModelKeys.Workshop(id, step), mesh => Body(mesh, wall, trim, own, number));
            }
        all.Add(ModelKeys.StationAsleep(StationType.Recycle), Asleep);
    }

    static void Body(MeshBuilder mesh, Rgba wall, Rgba trim, int step, int id)
    {
        mesh.Box(0, 0, 0, 13.8f, 0.4f, 10.8f, Paint.Silver, 0.1f);
        if (step == 0)
        {
            Shed(mesh, wall, trim);
            return;
        }

        // A box is centred in x and z but stands on its y: 0.2 plus 6.8 puts the top of the walls
        // at 7, the height that the roof starts from.
        mesh.Box(0, 0.2f, 0, 13, 6.8f, 10, wall, 0.2f);
        mesh.Box(0, 0.2f, 0, 13.24f, 1, 10.24f, trim, 0.12f);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(6.4f, 4.9f), (-6.4f, 4.9f), (6.4f, -4.9f)])
            mesh.Box(x, 0.2f, z, 0.7f, 6.8f, 0.7f, wall.Shade(0.88f), 0.08f);
        mesh.Gate(-3.2f, 5, 4, 4.4f, trim, open: true);
        mesh.Window(3.2f, 2.9f, 5, 3.6f, 2.1f);
        // Turned by 90 degrees, what faces +Z looks along +X, so these windows sit in the right
        // wall. The turn ends with the using block; anything moved inside it is turned too.
        using (mesh.At(6.5f, 0, 0, yaw: 90))
        {
            mesh.Window(2.3f, 2.9f, 0, 2.9f, 2.1f);
            mesh.Window(-2.3f, 2.9f, 0, 2.9f, 2.1f);
        }
        Awning(mesh, -3.2f, 5, 5.2f, 5, trim);
        // Height of the topmost walls: 7, or 12.4 with the upper floor (7.8 plus 4.6). Things on
        // the roof add 0.9 to it.
        var roof = 7f;
        if (step >= 2)
        {
            mesh.FlatRoof(0, 7, 0, 14, 11, Paint.Cream);
            mesh.Box(-1.6f, 7.8f, -0.9f, 9, 4.6f, 7.4f, wall.Shade(1.06f), 0.18f);
            mesh.Window(-3.6f, 9.2f, 2.8f, 2.4f, 1.7f);
            mesh.Window(0.4f, 9.2f, 2.8f, 2.4f, 1.7f);
            using (mesh.At(2.9f, 0, -0.9f, yaw: 90)) mesh.Window(0, 9.2f, 0, 3.4f, 1.7f);
            // A rail round the terrace.
            mesh.Box(0, 8.4f, 5, 13, 0.18f, 0.18f, Paint.Silver);
            mesh.Box(6.5f, 8.4f, 0.4f, 0.18f, 0.18f, 9.4f, Paint.Silver);
            // Seven posts, from -6.4 to 6.2; the next would be at 8.3, past the corner. They end
            // at 8.5, just inside the rail that starts at 8.4.
            for (var x = -6.4f; x < 7; x += 2.1f) mesh.Box(x, 7.8f, 5, 0.18f, 0.7f, 0.18f, Paint.Silver);
            for (var z = -4.2f; z < 5; z += 2.1f) mesh.Box(6.5f, 7.8f, z, 0.18f, 0.7f, 0.18f, Paint.Silver);
            using (mesh.At(-1.6f, 12.4f, -0.9f)) mesh.FlatRoof(0, 0, 0, 10, 8.4f, Paint.Cream);
            roof = 12.4f;
        }
        else mesh.FlatRoof(0, 7, 0, 14, 11, Paint.Cream);

        // The upper floor reaches to x = 2.9, so from step 2 on the chimney stands beside it on
        // the terrace at 7.8, not on the upper roof. The Y of the vector is a z in the model.
        var chimneys = step >= 2 ? new Vector2(4.9f, -3) : WorkshopLayout.Chimney;
        mesh.Chimney(chimneys.X, step >= 2 ? 7.8f : roof + 0.9f, chimneys.Y, 1.35f, step >= 2 ? 7.4f : 5.4f, trim);
        if (step == 1) mesh.Chimney(-0.6f, roof + 0.9f, -2.6f, 1, 3.8f, trim);
        if (step == 3) Tower(mesh, wall, trim);
        else
        {
            mesh.Box(-3.6f, roof + 0.9f, 0.6f, 3.6f, 1.2f, 2.6f, trim, 0.25f);
            mesh.Box(-3.6f, roof + 1.2f, 0.6f, 3.7f, 0.2f, 2.7f, trim.Shade(0.8f));
        }
        Yard(mesh, id, trim);
    }

    static void Shed(MeshBuilder mesh, Rgba wall, Rgba trim)
    {
        mesh.Box(0, 0.2f, 0, 12, 4.8f, 9, wall, 0.12f);
        for (var x = -5.4f; x < 6; x += 1.2f) mesh.Box(x, 0.2f, 4.5f, 0.14f, 4.8f, 0.14f, wall.Shade(0.85f));
        for (var z = -3.9f; z < 4.5f; z += 1.2f) mesh.Box(6, 0.2f, z, 0.14f, 4.8f, 0.14f, wall.Shade(0.85f));
        mesh.Gate(-2.6f, 4.5f, 3.8f, 3.8f, trim, open: true);
        mesh.Window(3, 2, 4.5f, 2.6f, 1.7f, Paint.Wood);
        using (mesh.At(6, 0, 0, yaw: 90)) mesh.Window(0, 2, 0, 3, 1.7f, Paint.Wood);
        // A patched roof of sheets that hangs over.
        mesh.Gable(0, 4.9f, 0, 13, 3, 10.6f, Rgba.Of(0xA8B2BC));
        using (mesh.At(0, 4.95f, 0))
            foreach (var (x, from, to, colour) in (ReadOnlySpan<(float, float, float, Rgba)>)[(-4.6f, 0.1f, 0.6f, Paint.Rust), (0.6f, 0.35f, 0.9f, trim),
                (4, 0.05f, 0.5f, Paint.Plank)])
            {
                // from and to are shares of the way up the slope. The 3 and 5.3 are the rise and
                // half the depth of the gable above and must change with it. For 0.1 to 0.6 the
                // sheet runs from y 0.3, z 4.77 to y 1.8, z 2.12.
                var (low, high) = (new Vector3(x, from * 3, 5.3f * (1 - from)), new Vector3(x, to * 3, 5.3f * (1 - to)));
                // The negative parts of the subtracted vectors turn into a lift, so all four
                // corners move up by 0.08 and out by 0.05 and stay clear of the roof.
                mesh.Quad(low - new Vector3(1.1f, -0.08f, -0.05f), low + new Vector3(1.1f, 0.08f, 0.05f), high + new Vector3(1.1f, 0.08f, 0.05f),
                    high - new Vector3(1.1f, -0.08f, -0.05f), colour);
            }
        mesh.Chimney(WorkshopLayout.Chimney.X, 5.5f, WorkshopLayout.Chimney.Y, 0.9f, 4.6f, trim);
        mesh.Barrel(7.4f, 0.2f, 3.2f, 0.8f, 2, Paint.Rust);
        mesh.Crate(-7.4f, 0, 3.4f, 1.6f, 8);
    }

    static void Awning(MeshBuilder mesh, float x, float z, float width, float y, Rgba colour)
    {
        const int stripes = 6;
        using (mesh.At(x, y + 0.4f, z, pitch: 24))
            for (var i = 0; i < stripes; i++)
                mesh.Box((i + 0.5f) * width / stripes - width / 2, 0, 0.9f, width / stripes, 0.18f, 1.9f, i % 2 == 0 ? colour : Paint.Cream);
    }

    static void Tower(MeshBuilder mesh, Rgba wall, Rgba trim)
    {
        var (x, y, z) = (WorkshopLayout.Product.X, 13.3f, WorkshopLayout.Product.Z);
        mesh.Box(x, y, z, 3.6f, 3.2f, 3.6f, wall, 0.15f);
        mesh.Window(x, y + 0.9f, z + 1.8f, 1.5f, 1.4f);
        using (mesh.At(x + 1.8f, 0, z, yaw: 90)) mesh.Window(0, y + 0.9f, 0, 1.5f, 1.4f);
        mesh.Column(x, y + 3.2f, z, 2.8f, 2.5f, 0.6f, Paint.Cream, 12, 0.15f);
        // The height is what is left up to the product, so the column ends exactly at Product.Y.
        // That has to lie above 17.1, or the height is not positive.
        mesh.Column(x, y + 3.8f, z, 1.5f, 1.2f, WorkshopLayout.Product.Y - y - 3.8f, trim, 12, 0.1f);
    }

    /// <summary>Each leaves something else standing before its door.</summary>
    static void Yard(MeshBuilder mesh, int id, Rgba trim)
    {
        // Four sets for seven ids, so they repeat: 0 and 4 get crates, 1 and 5 barrels, 2 and 6
        // rings, 3 the plants.
        switch (id % 4)
        {
            case 0:
                mesh.Crate(0.4f, 0.3f, 6.1f, 1.6f, 10);
                mesh.Crate(0.5f, 1.9f, 6.1f, 1.2f, 35);
                break;
            case 1:
                mesh.Barrel(0.3f, 0.3f, 6.1f, 0.75f, 1.9f, trim);
                mesh.Barrel(1.9f, 0.3f, 6, 0.75f, 1.9f, Paint.Crane);
                break;
            case 2:
                mesh.Ring(0.6f, 0.6f, 6.3f, 0.75f, 0.32f, Paint.Rubber, 12);
                mesh.Ring(0.7f, 1.2f, 6.3f, 0.75f, 0.32f, Paint.Rubber, 12);
                mesh.Ring(0.5f, 1.8f, 6.3f, 0.75f, 0.32f, Paint.Rubber, 12);
                break;
            default:
                mesh.Box(0.8f, 0.3f, 6.1f, 2.6f, 0.7f, 1.1f, Paint.Wood, 0.08f);
                foreach (var x in (ReadOnlySpan<float>)[0, 0.8f, 1.6f]) mesh.Ball(x, 1.3f, 6.1f, 0.55f, Palette.Meadow.Plants, 7);
                break;
        }
    }

    static void Asleep(MeshBuilder mesh, Palette palette)
    {
        var wall = Rgba.Of(0xB7A894);
        mesh.Box(0, 0, 0, 13.4f, 0.3f, 10.4f, palette.Yard.Shade(0.84f), 0.1f);
        mesh.Box(0, 0.2f, 0, 12, 4.8f, 9, wall, 0.12f);
        for (var x = -5.4f; x < 6; x += 1.2f) mesh.Box(x, 0.2f, 4.5f, 0.14f, 4.8f, 0.14f, wall.Shade(0.85f));
        mesh.Boards(-2.6f, 4.5f, 3.6f, 3.8f);
        using (mesh.At(3, 1.9f, 4.5f)) mesh.Boards(0, 0, 2.4f, 1.7f);
        using (mesh.At(6, 1.9f, 0, yaw: 90)) mesh.Boards(0, 0, 2.8f, 1.7f);
        mesh.Gable(0, 4.9f, 0, 13, 2.7f, 10.6f, Rgba.Of(0x97918A));
        // A dark patch on the front slope. A rise of 2.7 over 5.3 is about 27 degrees, the same as
        // the tilt here.
        using (mesh.At(2.2f, 6.5f, 2.3f, 15, 27)) mesh.Box(0, 0, 0, 2.6f, 0.1f, 2.2f, Rgba.Of(0x4E4A50));
        CraneModels.Weeds(mesh, palette, 9, [new(6.6f, 4.8f), new(0.4f, 5.2f), new(-5.6f, 5.3f), new(6.8f, -2), new(6.7f, 2.2f)]);
    }
}

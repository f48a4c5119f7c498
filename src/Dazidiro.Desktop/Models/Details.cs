/*
 * Extends MeshBuilder with parts put together from its basic shapes. Boxes and columns stand on
 * their y and are centred on x and z, so overlapping pieces are given slightly different depths or
 * sizes to keep the later ones visible. Parts that need turning or an origin of their own are
 * drawn inside a using of mesh.At, which ends with the block.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>Small parts that many models share. They look along +Z unless turned.</summary>
static class Details
{
    /// <summary>A window with its frame, set on a wall that ends at z.</summary>
    public static void Window(this MeshBuilder mesh, float x, float y, float z, float width, float height, Rgba? frame = null)
    {
        // Frame, pane, sill and bar reach 0.12, 0.17, 0.37 and 0.22 in front of z; surfaces at
        // equal depth would flicker. Only frame and bar take the given colour.
        mesh.Box(x, y - 0.15f, z, width + 0.4f, height + 0.3f, 0.24f, frame ?? Paint.Cream, 0.04f);
        mesh.Box(x, y, z + 0.05f, width, height, 0.24f, Paint.Pane);
        mesh.Box(x, y - 0.3f, z + 0.12f, width + 0.7f, 0.2f, 0.5f, Paint.Cream, 0.04f);
        mesh.Box(x, y, z + 0.1f, 0.12f, height, 0.24f, frame ?? Paint.Cream);
    }

    public static void Door(this MeshBuilder mesh, float x, float z, float width, float height, Rgba colour)
    {
        mesh.Box(x, 0, z, width + 0.5f, height + 0.25f, 0.24f, Paint.Cream, 0.05f);
        mesh.Box(x, 0, z + 0.07f, width, height, 0.24f, colour, 0.04f);
        // The handle sits 0.34 of the width from the middle: on a door 2 wide that is 0.68, with
        // the edge at 1.
        mesh.Box(x + width * 0.34f, height * 0.45f, z + 0.2f, 0.2f, 0.3f, 0.16f, Paint.Brass);
        // The step reaches from 0.05 to 1.15 in front of z and hides the lowest 0.25 of the door.
        mesh.Box(x, 0, z + 0.6f, width + 0.8f, 0.25f, 1.1f, Paint.Silver, 0.06f);
    }

    /// <summary>A wide gate of slats; open, it shows the dark inside.</summary>
    public static void Gate(this MeshBuilder mesh, float x, float z, float width, float height, Rgba colour, bool open)
    {
        mesh.Box(x, 0, z, width + 0.9f, height + 0.5f, 0.3f, Paint.Cream, 0.08f);
        mesh.Box(x, 0, z + 0.08f, width, height, 0.3f, Paint.Coal);
        if (open) return;
        // Each slat is 0.08 shorter than its fifth of the height, so the dark behind shows as a
        // gap: a height of 4 gives slats of 0.72 every 0.8. The height must exceed 0.4 for slats
        // to have any.
        for (var i = 0; i < 5; i++) mesh.Box(x, height * i / 5, z + 0.18f, width, height / 5 - 0.08f, 0.3f, i % 2 == 0 ? colour : colour.Shade(0.92f), 0.05f);
    }

    /// <summary>Planks nailed over an opening.</summary>
    public static void Boards(this MeshBuilder mesh, float x, float z, float width, float height)
    {
        mesh.Box(x, 0, z, width + 0.6f, height + 0.3f, 0.24f, Paint.Wood.Shade(0.7f), 0.05f);
        // The boards start at 0.1, 0.33, 0.56 and 0.79 of the height and are 0.15 of it tall, so
        // the last ends at 0.94 before tilting.
        for (var i = 0; i < 4; i++)
            using (mesh.At(x, height * (0.1f + i * 0.23f), z + 0.16f, roll: i % 2 == 0 ? 4 : -5))
                mesh.Box(0, 0, 0, width + 0.9f, height * 0.15f, 0.22f, i % 2 == 0 ? Paint.Plank : Paint.Wood, 0.04f);
    }

    public static void Chimney(this MeshBuilder mesh, float x, float y, float z, float radius, float height, Rgba band)
    {
        mesh.Column(x, y, z, radius * 1.25f, radius * 1.2f, 0.5f, Paint.Steel, 12, 0.1f);
        // The shaft starts 0.1 below the top of the foot, so no gap opens between them.
        mesh.Column(x, y + 0.4f, z, radius, radius * 0.82f, height - 0.4f, Paint.Silver, 12);
        mesh.Column(x, y + height - 1.5f, z, radius * 0.98f, radius * 0.95f, 0.7f, band, 12);
        mesh.Column(x, y + height - 0.25f, z, radius, radius, 0.5f, band, 12, 0.08f);
        // The rim ends 0.25 above the nominal height; this thin dark disc lies 0.01 higher and
        // passes for the opening.
        mesh.Column(x, y + height + 0.26f, z, radius * 0.65f, radius * 0.65f, 0.02f, Paint.Coal, 10);
    }

    /// <summary>A flat roof with its rim, standing on y.</summary>
    public static void FlatRoof(this MeshBuilder mesh, float x, float y, float z, float width, float depth, Rgba colour)
    {
        mesh.Box(x, y, z, width, 0.9f, depth, colour, 0.22f);
        // Lies 0.03 above the box and leaves a rim of 0.65 on each side, so width and depth must
        // both exceed 1.3.
        mesh.Inlay(x, y + 0.93f, z, width - 1.3f, depth - 1.3f, colour.Shade(0.93f));
    }

    /// <summary>A flat patch of colour, to lie just above what it is on.</summary>
    public static void Inlay(this MeshBuilder mesh, float x, float y, float z, float width, float depth, Rgba colour) =>
        mesh.Quad(new(x - width / 2, y, z + depth / 2), new(x + width / 2, y, z + depth / 2), new(x + width / 2, y, z - depth / 2),
            new(x - width / 2, y, z - depth / 2), colour);

    public static void Crate(this MeshBuilder mesh, float x, float y, float z, float size, float yaw = 0, Rgba? colour = null)
    {
        var wood = colour ?? Paint.Plank;
        using (mesh.At(x, y, z, yaw))
        {
            mesh.Box(0, 0, 0, size * 0.92f, size * 0.95f, size * 0.92f, wood.Shade(0.88f));
            // Posts centred at 0.42 of the size and 0.16 thick end at 0.5, flush with the crate's
            // edge; the core is smaller, so they stand out.
            foreach (var (sx, sz) in (ReadOnlySpan<(int, int)>)[(1, 1), (1, -1), (-1, 1), (-1, -1)])
                mesh.Box(sx * size * 0.42f, 0, sz * size * 0.42f, size * 0.16f, size, size * 0.16f, wood);
            foreach (var h in (ReadOnlySpan<float>)[0, 0.84f]) mesh.Box(0, h * size, 0, size, size * 0.16f, size, wood);
        }
    }

    public static void Barrel(this MeshBuilder mesh, float x, float y, float z, float radius, float height, Rgba colour)
    {
        // The outline holds pairs of radius and height, from the axis at the bottom round to the
        // axis at 0.94 of the height, which sinks the lid below the rim.
        using (mesh.At(x, y, z))
            mesh.Turned([new(0, 0), new(radius * 0.9f, 0), new(radius, height * 0.3f), new(radius, height * 0.7f), new(radius * 0.9f, height),
                new(radius * 0.7f, height), new(radius * 0.7f, height * 0.94f), new(0, height * 0.94f)], colour, 10);
        foreach (var h in (ReadOnlySpan<float>)[0.22f, 0.7f])
            mesh.Column(x, y + height * h, z, radius * 1.05f, radius * 1.05f, height * 0.08f, colour.Shade(0.75f), 10);
    }

    /// <summary>A pole with a small flag.</summary>
    public static void Flag(this MeshBuilder mesh, float x, float y, float z, float height, Rgba colour)
    {
        mesh.Column(x, y, z, 0.14f, 0.1f, height, Paint.Cream, 6);
        mesh.Ball(x, y + height, z, 0.22f, Paint.Gold, 6);
        // The points are pairs of z and y, so the flag flies towards +Z.
        mesh.Profile(x, 0.1f, [new(z + 0.1f, y + height - 1.5f), new(z + 2.2f, y + height - 0.9f), new(z + 0.1f, y + height - 0.2f)], colour);
    }

    /// <summary>A square tower of struts from the ground up.</summary>
    public static void Lattice(this MeshBuilder mesh, float x, float y, float z, float width, float height, float thickness, Rgba colour)
    {
        var w = width / 2;
        // Listed round the square, so that the next index, modulo 4, is always a neighbour.
        Vector2[] corners = [new(w, -w), new(w, w), new(-w, w), new(-w, -w)];
        foreach (var corner in corners) mesh.Box(x + corner.X, y, z + corner.Y, thickness, height, thickness, colour);
        // Floors are about 1.25 widths tall: width 2 and height 10 give 4. A low tower still gets
        // one.
        var floors = Math.Max(1, (int)MathF.Round(height / (width * 1.25f)));
        for (var i = 0; i < floors; i++)
            for (var side = 0; side < 4; side++)
            {
                var (a, b) = (corners[side], corners[(side + 1) % 4]);
                // Swapping the ends on odd floors starts each strut where the one below ended,
                // which makes a zigzag.
                if (i % 2 == 1) (a, b) = (b, a);
                mesh.Beam(new(x + a.X, y + height * i / floors, z + a.Y), new(x + b.X, y + height * (i + 1) / floors, z + b.Y), thickness * 0.7f,
                    colour.Shade(0.9f));
            }
    }
}

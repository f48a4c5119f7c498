/*
 * Builds the managers' props from simple solids, straight into the builder it is given, and keeps
 * nothing between calls. ManagerModels names these methods in its table Raised and passes them to
 * Clothes.RaisedHand along with the arm. A box is placed by the middle of its bottom, so handles
 * that begin at -0.6 or -0.7 reach down through the fist at the origin. Where parts meet they
 * touch or run into each other, so a changed length has to be carried on to the next part.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>What people hold up beside their head, so that one knows them by their outline. It stands on the fist, at the origin.</summary>
static class Held
{
    public static void Key(MeshBuilder mesh)
    {
        mesh.Box(0, -0.6f, 0, 0.42f, 3, 0.42f, Paint.Gold, 0.08f);
        foreach (var y in (ReadOnlySpan<float>)[-0.5f, 0.2f]) mesh.Box(0.5f, y, 0, 0.9f, 0.36f, 0.36f, Paint.Gold);
        // Pitched upright, the ring reaches down to 3.2 - 0.95 = 2.25 and so into the shaft, which
        // ends at 2.4.
        using (mesh.At(0, 3.2f, 0, pitch: 90)) mesh.Ring(0, 0, 0, 0.95f, 0.3f, Paint.Gold, 12, 5);
    }

    public static void TuningFork(MeshBuilder mesh)
    {
        mesh.Box(0, -0.6f, 0, 0.4f, 1.9f, 0.4f, Paint.Silver, 0.08f);
        mesh.Box(0, 1.1f, 0, 1.6f, 0.42f, 0.42f, Paint.Silver, 0.1f);
        foreach (var side in (ReadOnlySpan<float>)[-0.6f, 0.6f]) mesh.Box(side, 1.3f, 0, 0.38f, 2.4f, 0.42f, Paint.Silver, 0.08f);
    }

    public static void Hammer(MeshBuilder mesh)
    {
        mesh.Box(0, -0.7f, 0, 0.45f, 3.2f, 0.45f, Paint.Wood, 0.08f);
        mesh.Box(0.1f, 2, 0, 2.2f, 1, 1, Paint.Iron, 0.18f);
        mesh.Box(1.2f, 1.85f, 0, 0.5f, 1.3f, 1.3f, Paint.Steel, 0.12f);
    }

    public static void Bottle(MeshBuilder mesh)
    {
        using (mesh.At(0, -0.5f, 0))
            mesh.Turned([new(0, 0), new(0.85f, 0), new(0.9f, 0.2f), new(0.9f, 2), new(0.38f, 2.9f), new(0.38f, 3.6f), new(0, 3.6f)], Rgba.Of(0x63D2A0), 10);
        mesh.Column(0, 3, 0, 0.5f, 0.5f, 0.45f, Paint.Red, 9);
        // The label lies 0.04 outside the glass. The flats of a ten-sided column of 0.94 come as
        // near to the axis as 0.894, so it needs the same 10 sides as the glass.
        mesh.Column(0, 0.2f, 0, 0.94f, 0.94f, 0.9f, Paint.White, 10);
    }

    public static void FilmCamera(MeshBuilder mesh)
    {
        // Seen from its side, so that the two reels show. It looks at the sky.
        using (mesh.At(0.45f, 0, 0, yaw: -78, pitch: -14))
        {
            mesh.Box(0, 0, 0, 1.3f, 1.7f, 2.1f, Paint.Steel, 0.2f);
            using (mesh.At(0, 0.85f, 1, pitch: 90))
            {
                mesh.Column(0, 0, 0, 0.45f, 0.68f, 0.75f, Paint.Coal, 10);
                mesh.Column(0, 0.74f, 0, 0.55f, 0.55f, 0.05f, Paint.Pane, 10);
            }
            // Each reel is lifted by its own radius, so that both rest at 1.5, which is 0.2 inside
            // the body.
            foreach (var (z, radius) in (ReadOnlySpan<(float, float)>)[(0.75f, 0.8f), (-0.85f, 0.95f)])
                using (mesh.At(0, 1.5f + radius, z, roll: 90))
                {
                    mesh.Column(0, -0.25f, 0, radius, radius, 0.5f, Paint.Coal, 14);
                    mesh.Column(0, -0.3f, 0, radius * 0.4f, radius * 0.4f, 0.6f, Paint.Silver, 8);
                }
        }
    }

    public static void Brush(MeshBuilder mesh)
    {
        mesh.Box(0, -0.7f, 0, 0.4f, 2, 0.4f, Paint.Wood, 0.08f);
        mesh.Box(0, 1.2f, 0, 1.6f, 0.7f, 0.6f, Paint.Silver, 0.06f);
        mesh.Box(0, 1.9f, 0, 1.5f, 0.8f, 0.55f, Paint.Plank);
        mesh.Box(0, 2.6f, 0, 1.55f, 0.75f, 0.6f, Paint.Red, 0.15f);
    }

    /// <summary>Always the right one.</summary>
    public static void Shoe(MeshBuilder mesh)
    {
        using (mesh.At(0.2f, 0.4f, 0.4f, yaw: -35, roll: -12, scale: 0.92f))
        {
            // The points are Z and Y, with the toe towards +Z; the shoe is 1.5 wide along X.
            mesh.Profile(0, 1.5f, [new(-1.3f, 0), new(1.6f, 0), new(1.7f, 0.6f), new(0.9f, 1.2f), new(0, 1.5f), new(-0.2f, 2.6f), new(-1.3f, 2.6f)],
                Paint.Red, 0.2f);
            mesh.Box(0, -0.2f, 0.15f, 1.7f, 0.4f, 3.2f, Paint.White, 0.12f);
            for (var i = 0; i < 3; i++) mesh.Box(0, 1.1f + i * 0.42f, 0.35f - i * 0.2f, 1.1f, 0.16f, 0.5f, Paint.White);
        }
    }
}

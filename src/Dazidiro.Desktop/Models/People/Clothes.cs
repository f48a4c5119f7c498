/*
 * Builds garments as boxes, plates and bands laid over the chest that Face.Chest draws, a box 6
 * wide, 3 high and 3.6 deep standing on y = 0. The methods add parts to the caller's MeshBuilder
 * and keep no state. Parts on the chest are placed from Front or go round it through Band, so a
 * change to the chest's size has to be made here too. RaisedHand draws an arm beside the head and
 * can lend its own space to a callback.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>What people wear over the shirt that <see cref="Face.Bust"/> gives them.</summary>
static class Clothes
{
    /// <summary>
    /// The chest ends at z = 1.8, half of 3.6, so this is 0.03 before it.
    /// </summary>
    const float Front = 1.83f; // of the chest

    /// <summary>All round the chest.</summary>
    static void Band(MeshBuilder mesh, float y, float height, Rgba colour)
    {
        // Half the chest's width and depth plus 0.04, with the chest's own corner of 0.8; below 3
        // and 1.8 the band would sink into it.
        const float x = 3.04f, z = 1.84f, corner = 0.8f;
        mesh.Slab([new(x, corner - z), new(x, z - corner), new(x - corner, z), new(corner - x, z), new(-x, z - corner), new(-x, corner - z),
            new(corner - x, -z), new(x - corner, -z)], y, y + height, colour);
    }

    /// <summary>A bib with two straps: dungarees and aprons.</summary>
    public static void Bib(MeshBuilder mesh, Rgba colour)
    {
        mesh.Box(0, -0.02f, Front - 0.05f, 3.4f, 1.9f, 0.3f, colour, 0.12f);
        Band(mesh, -0.02f, 0.7f, colour);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 1.35f, 1.7f, Front - 0.05f, 0.5f, 1, 0.3f, colour, 0.08f);
            mesh.Box(side * 1.35f, 2.55f, 0, 0.5f, 0.55f, 3, colour, 0.1f);
            mesh.Box(side * 1.35f, 1.55f, Front + 0.1f, 0.36f, 0.36f, 0.16f, Paint.Brass);
        }
        mesh.Box(0, 0.55f, Front + 0.12f, 1.5f, 0.75f, 0.12f, colour.Shade(0.88f), 0.05f);
    }

    public static void Stripes(MeshBuilder mesh, Rgba colour)
    {
        for (var i = 0; i < 3; i++) Band(mesh, 0.2f + i * 0.75f, 0.34f, colour);
    }

    /// <summary>Open at the front.</summary>
    public static void Jacket(MeshBuilder mesh, Rgba colour, Rgba? collar = null)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Each half spans 0.95 to 3.15 from the middle, which leaves 1.9 of the shirt free.
            mesh.Box(side * 2.05f, -0.02f, 0.02f, 2.2f, 3.08f, 3.85f, colour, 0.5f);
            using (mesh.At(side * 1.05f, 1.3f, Front + 0.1f, roll: side * 14)) mesh.Box(0, 0, 0, 0.6f, 1.6f, 0.2f, collar ?? colour.Shade(1.12f), 0.08f);
        }
        // The back ends at z = 0.75, behind the chest's front, and so does not close that gap.
        mesh.Box(0, -0.02f, -0.6f, 5.9f, 3.08f, 2.7f, colour, 0.4f);
    }

    public static void Scarf(MeshBuilder mesh, Rgba colour)
    {
        mesh.Box(0, 2.4f, 0.05f, 4.3f, 1.25f, 4.2f, colour, 0.45f);
        // The wind has its other end.
        for (var i = 0; i < 4; i++) using (mesh.At(-2.2f - i * 0.85f, 2.75f + MathF.Sin(i * 1.3f) * 0.35f, 0.4f, roll: 90 + (i % 2 * 24 - 12)))
            mesh.Box(0, 0, 0, 1.25f, 1, 0.4f, colour.Shade(i % 2 == 0 ? 1.1f : 0.82f), 0.08f);
        using (mesh.At(0.9f, 0.3f, Front + 0.15f, roll: 6))
            for (var i = 0; i < 3; i++) mesh.Box(0, i * 0.8f, 0, 1.2f, 0.8f, 0.4f, colour.Shade(i % 2 == 0 ? 0.82f : 1.1f), 0.08f);
    }

    public static void BowTie(MeshBuilder mesh, Rgba colour)
    {
        // A yaw of 180 turns local Z round as well, hence the negated depth for the left wing.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(0, 2.5f, Front + 0.2f, yaw: side > 0 ? 0 : 180))
                mesh.Plate([new(0.1f, -0.25f), new(1.55f, -0.85f), new(1.55f, 0.75f), new(0.1f, 0.25f)], side > 0 ? 0.4f : -0.4f, colour, 0);
        mesh.Box(0, 2.15f, Front + 0.45f, 0.6f, 0.7f, 0.4f, colour.Shade(0.8f), 0.12f);
    }

    public static void Tartan(MeshBuilder mesh, Rgba one, Rgba two)
    {
        for (var i = 0; i < 3; i++)
        {
            // These end at z = 1.83 and the bands at 1.84, so the two do not share a plane where
            // they cross.
            mesh.Box(-1.7f + i * 1.7f, 0, Front - 0.08f, 0.3f, 2.5f, 0.16f, one);
            Band(mesh, 0.3f + i * 0.75f, 0.18f, two);
        }
    }

    public static void Pin(MeshBuilder mesh, float x, float y, Rgba colour) => mesh.Box(x, y, Front + 0.2f, 0.5f, 0.5f, 0.16f, colour, 0.08f);

    /// <summary>A forearm with its hand, raised beside the head: x below 0 is on the left of the picture.</summary>
    /// <param name="held">Closes the hand round it.</param>
    public static void RaisedHand(MeshBuilder mesh, float x, Rgba sleeve, Rgba skin, float lean = 12, Action<MeshBuilder>? held = null)
    {
        // A positive roll tips the top towards -X, so a positive lean takes the arm away from the
        // head on either side.
        using (mesh.At(x, 0.2f, 0.7f, roll: x < 0 ? lean : -lean))
        {
            mesh.Box(0, -0.6f, 0, 1.7f, 3.2f, 1.8f, sleeve, 0.35f);
            mesh.Box(0, 2.4f, 0, 1.8f, 0.45f, 1.9f, sleeve.Shade(0.88f), 0.15f);
            mesh.Box(0, 2.8f, 0, 1.45f, 1.3f, 0.95f, skin, 0.3f);
            // The fist takes the place of the open fingers and thumb. What is held gets drawn in
            // the arm's tilted space, with its origin at the grip.
            if (held is not null)
            {
                mesh.Box(0, 2.9f, 0.45f, 1.4f, 1.1f, 0.6f, skin.Shade(0.95f), 0.2f);
                using (mesh.At(0, 3.8f, 0.1f)) held(mesh);
                return;
            }
            for (var i = 0; i < 4; i++) mesh.Box(-0.54f + i * 0.36f, 3.9f, 0, 0.32f, 0.75f + (i is 1 or 2 ? 0.18f : 0), 0.7f, skin, 0.1f);
            using (mesh.At(x < 0 ? 0.6f : -0.6f, 3.1f, 0, roll: x < 0 ? -45 : 45)) mesh.Box(0, 0, 0, 0.36f, 0.9f, 0.7f, skin, 0.1f);
        }
    }
}

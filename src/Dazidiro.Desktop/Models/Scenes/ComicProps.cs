using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>What people of the comic hold, and the glove that is the player.</summary>
static class ComicProps
{
    /// <summary>The player is only ever seen as a knitted glove.</summary>
    public static readonly Rgba Wool = Rgba.Of(0x3FA39C), Cuff = Rgba.Of(0xFBE3A8);

    /// <summary>Upside down in a hand, its opening up, the price tag swinging.</summary>
    public static void GlossHat(MeshBuilder mesh)
    {
        mesh.Column(0, 0, 0, 3.5f, 3.4f, 0.3f, Paint.White, 14);
        mesh.Column(0, 0.2f, 0, 2.6f, 2.2f, 2.7f, Paint.White, 12, 0.35f);
        mesh.Column(0, 0.25f, 0, 2.66f, 2.56f, 0.6f, Paint.Blue, 12);
        using (mesh.At(2.9f, 0.2f, 1.2f, yaw: 20, roll: 12))
        {
            mesh.Beam(new(0, 0.1f, 0), new(0.2f, -0.9f, 0), 0.1f, Paint.Coal);
            mesh.Box(0.3f, -2.6f, 0, 1.6f, 1.7f, 0.14f, Paint.Yellow, 0.05f);
            foreach (var y in (ReadOnlySpan<float>)[-2f, -1.6f]) mesh.Box(0.3f, y, 0.08f, 1, 0.2f, 0.12f, Paint.Coal);
        }
    }

    public static void Mug(MeshBuilder mesh, Rgba colour)
    {
        mesh.Column(0, 0, 0, 0.95f, 1.02f, 1.9f, colour, 12);
        mesh.Column(0, 0.25f, 0, 0.99f, 1, 0.3f, Paint.Cream, 12);
        mesh.Column(0, 1.91f, 0, 0.84f, 0.84f, 0.02f, Rgba.Of(0x8A4F2C), 12);
        mesh.Pipe([new(0.95f, 1.5f, 0), new(1.6f, 1.2f, 0), new(1.55f, 0.7f, 0), new(0.95f, 0.4f, 0)], 0.3f, colour, 6);
    }

    /// <summary>A right glove, palm up, the wrist towards +Z and the fingers towards -Z; the palm is 4 wide and lies on y = 0.</summary>
    /// <param name="curl">0 is flat, 1 holds something.</param>
    public static void Glove(MeshBuilder mesh, float curl)
    {
        mesh.Box(0, -1.5f, 0, 4.3f, 1.5f, 4.6f, Wool, 0.55f);
        // The sleeve comes from the player himself, out of the picture.
        using (mesh.At(0, -0.75f, 2, pitch: 90))
        {
            mesh.Column(0, 0, 0, 1.95f, 2.05f, 0.7f, Cuff, 12, 0.15f);
            mesh.Column(0, 0.7f, 0, 2.05f, 2.1f, 0.7f, Wool, 12, 0.15f);
            mesh.Column(0, 1.4f, 0, 2.1f, 2.2f, 0.7f, Cuff, 12, 0.15f);
            mesh.Column(0, 2, 0, 2.5f, 3, 9, Rgba.Of(0x5A4A78), 12);
        }
        for (var i = 0; i < 4; i++)
        {
            var (x, length) = (-1.62f + i * 1.08f, i switch { 0 => 2.6f, 1 => 3.3f, 2 => 3.1f, _ => 2.3f });
            Vector3 root = new(x, -0.8f, -2), middle = root + new Vector3(0, curl * 0.9f, -length * 0.55f),
                tip = middle + new Vector3(0, curl * 1.7f, -length * (0.5f - curl * 0.35f));
            Finger(mesh, root, middle, tip, 1.12f);
        }
        Finger(mesh, new(-1.7f, -0.8f, 0.9f), new(-3.1f, -0.1f + curl * 0.3f, -0.3f), new(-3.3f + curl * 1.1f, 0.4f + curl * 0.7f, -1.7f), 1.25f);
    }

    static void Finger(MeshBuilder mesh, Vector3 root, Vector3 middle, Vector3 tip, float thickness)
    {
        mesh.Beam(root, middle, thickness, Wool, 8);
        mesh.Ball(middle.X, middle.Y, middle.Z, thickness * 0.5f, Wool, 8);
        mesh.Beam(middle, tip, thickness * 0.96f, Wool.Shade(1.04f), 8);
        mesh.Ball(tip.X, tip.Y, tip.Z, thickness * 0.5f, Cuff, 8);
    }
}

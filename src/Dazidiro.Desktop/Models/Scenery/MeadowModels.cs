/*
 * Builds the meshes of a meadow scene from simple solids and registers them by name in the
 * ModelRecipes it is given. AddTo hands over delegates that draw when they are called, and those
 * whose colours depend on the place take a palette as well. Shapes used by several recipes sit in
 * helper methods, which draw in whatever frame mesh.At has opened; the using block closes that
 * frame again, so it must enclose the parts it places. Hub ties the windmill's shaft to the wings
 * set on it.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>"Second Prize": a meadow with a windmill that has lost three of its wings.</summary>
static class MeadowModels
{
    /// <summary>Where the wings turn, in front of the windmill.</summary>
    static readonly Vector3 Hub = new(0, 16.5f, 4.6f);

    public static void AddTo(ModelRecipes all)
    {
        all.Add("Windmill", Windmill);
        for (var i = 0; i < 4; i++)
        {
            // The lambda needs its own copy of the angle. It would share the loop variable i,
            // which stands at 4 once the loop has ended, so a later call would turn all four wings
            // by 360 degrees.
            var turn = i * 90;
            all.Add($"Windmill.Wing.{i}", (mesh, palette) => { using (mesh.At(0, 0, 0, roll: turn)) Wing(mesh, palette); }, Hub.Y);
        }
        all.Add("Windmill.Whole", (mesh, palette) =>
        {
            Windmill(mesh, palette);
            // Here the wings sit at Hub, at 30, 120, 210 and 300 degrees, while the single wing
            // recipes above keep their pivot at the origin.
            for (var i = 0; i < 4; i++) using (mesh.At(Hub.X, Hub.Y, Hub.Z, roll: 30 + i * 90)) Wing(mesh, palette);
        });
        all.Add("Gate", (mesh, palette) => Gate(mesh, palette.Warm, hung: true));
        all.Add("Gate.Broken", (mesh, palette) => Gate(mesh, Paint.Wood, hung: false));
        all.Add("Churns", mesh =>
        {
            Churn(mesh, 0, 0);
            Churn(mesh, 1.5f, 0.5f);
            using (mesh.At(0.3f, 0.6f, 1.7f, 30, 90)) Churn(mesh, 0, 0);
        });
        all.Add("Cartwheel", mesh => { using (mesh.At(0, 1.5f, 0, pitch: -14)) Cartwheel(mesh, 1.7f); });
        all.Add("Haystack", mesh =>
        {
            using (mesh.At(0, -0.2f, 0)) mesh.Turned([new(0, 0), new(2.4f, 0), new(2.7f, 1.4f), new(1.9f, 3), new(0.3f, 4.3f), new(0, 4.3f)],
                Rgba.Of(0xE9C766), 10);
            mesh.Column(0, 3.9f, 0, 0.12f, 0.12f, 1.3f, Paint.Wood, 5);
        });
        all.Add("Haybale", mesh =>
        {
            // Roll 90 lays the upright column on its side, and starting at -1.2 for a length of
            // 2.4 centres it. The bands have a radius of 1.45 against 1.4, so they stand 0.05
            // proud of the bale.
            using (mesh.At(0, 1.25f, 0, roll: 90))
            {
                mesh.Column(0, -1.2f, 0, 1.4f, 1.4f, 2.4f, Rgba.Of(0xE9C766), 12, 0.12f);
                foreach (var y in (ReadOnlySpan<float>)[-0.7f, 0.4f]) mesh.Column(0, y, 0, 1.45f, 1.45f, 0.25f, Rgba.Of(0xD2AE50), 12);
            }
        });
        all.Add("Beehives", mesh =>
        {
            foreach (var (x, colour) in (ReadOnlySpan<(float, Rgba)>)[(-2, Paint.Yellow), (0, Paint.Blue), (2, Paint.Cream)])
            {
                foreach (var leg in (ReadOnlySpan<float>)[-0.5f, 0.5f]) mesh.Box(x + leg, -0.2f, 0, 0.2f, 0.8f, 1, Paint.Wood);
                for (var i = 0; i < 3; i++) mesh.Box(x, 0.5f + i * 0.7f, 0, 1.5f, 0.66f, 1.4f, colour.Shade(1 - i * 0.04f), 0.05f);
                mesh.Box(x, 2.6f, 0, 1.8f, 0.3f, 1.7f, Paint.Silver, 0.08f);
                mesh.Box(x, 0.65f, 0.72f, 0.8f, 0.16f, 0.1f, Paint.Coal);
            }
        });
        all.Add("Cart", mesh =>
        {
            mesh.Box(0, 1.3f, 0, 2.6f, 0.3f, 4.6f, Paint.Plank, 0.06f);
            foreach (var x in (ReadOnlySpan<float>)[-1.3f, 1.3f]) mesh.Box(x, 1.5f, 0, 0.2f, 1.1f, 4.6f, Paint.Wood, 0.05f);
            foreach (var x in (ReadOnlySpan<float>)[-1.7f, 1.7f]) using (mesh.At(x, 1.2f, -0.6f, yaw: 90)) Cartwheel(mesh, 1.2f);
            foreach (var x in (ReadOnlySpan<float>)[-0.8f, 0.8f]) mesh.Beam(new(x, 1.4f, 2.2f), new(x, 0.2f, 5), 0.2f, Paint.Wood);
            mesh.Ball(-0.3f, 1.9f, 0.4f, 1, Rgba.Of(0xE9C766), 8, 0.7f);
            mesh.Ball(0.4f, 1.9f, -1.2f, 0.9f, Rgba.Of(0xE0BC5A), 8, 0.7f);
        });
    }

    static void Windmill(MeshBuilder mesh, Palette palette)
    {
        using (mesh.At(0, -0.3f, 0))
        {
            mesh.Turned([new(0, 0), new(5.6f, 0), new(5.6f, 1.2f), new(5, 1.5f)], Rgba.Of(0xC3BCB0), 10);
            mesh.Turned([new(5, 1.4f), new(3.3f, 14.5f), new(0, 14.5f)], Paint.Cream, 10);
            mesh.Turned([new(3.62f, 12.2f), new(3.45f, 13.4f)], palette.Warm, 10);
            mesh.Turned([new(3.9f, 14.3f), new(4, 14.9f), new(2.6f, 18.4f), new(0.2f, 20), new(0, 20)], palette.Warm, 10);
            mesh.Turned([new(6.6f, 6), new(6.6f, 6.4f), new(4, 6.4f)], Paint.Plank, 10);
            // Ten sides lie 36 degrees apart. At 6.1 from the axis a side is 2 * 6.1 * tan(18) =
            // 3.96 long, so the rails of 4.1 overlap a little at the corners.
            for (var i = 0; i < 10; i++)
                using (mesh.At(0, 0, 0, i * 36 + 18))
                {
                    mesh.Box(0, 6.4f, 6.1f, 0.2f, 1.4f, 0.2f, Paint.Wood);
                    mesh.Box(0, 7.6f, 6.1f, 4.1f, 0.2f, 0.2f, Paint.Wood);
                    mesh.Beam(new(0, 3.6f, 4.4f), new(0, 6.1f, 6), 0.3f, Paint.Wood);
                }
        }
        using (mesh.At(0, -0.3f, 0, pitch: 0)) mesh.Door(0, 4.9f, 2.2f, 3.4f, palette.Cool);
        // The wall leans in by 1.7 over a height of 13.1, about 7.4 degrees, so a pitch of -7 lays
        // the window nearly flat against it.
        using (mesh.At(0, 9.6f, 4.05f, pitch: -7)) mesh.Window(0, 0, 0, 1.5f, 1.7f);
        using (mesh.At(4.05f, 9.6f, 0, yaw: 90, pitch: -7)) mesh.Window(0, 0, 0, 1.5f, 1.7f);
        // Hub doesn't include the 0.3 by which the tower is sunk, so the shaft is drawn after that
        // block has closed; inside it, the shaft would end up below the wings.
        mesh.Beam(new(0, Hub.Y, 1), Hub + new Vector3(0, 0, 0.3f), 0.8f, Paint.Wood, 8);
        mesh.Ball(0, Hub.Y, Hub.Z + 0.4f, 0.75f, Paint.Gold, 8);
    }

    /// <summary>Upwards from the hub, a frame with its cloth.</summary>
    static void Wing(MeshBuilder mesh, Palette palette)
    {
        mesh.Box(0, 0, 0, 0.5f, 12, 0.35f, Paint.Wood, 0.06f);
        mesh.Box(1.25f, 2.6f, 0, 2.1f, 9, 0.14f, Paint.Cream);
        mesh.Box(1.25f, 2.6f, 0.03f, 2.1f, 1.6f, 0.14f, palette.Warm);
        for (var y = 2.5f; y < 12; y += 1.8f) mesh.Box(1.1f, y, 0.08f, 2.6f, 0.22f, 0.2f, Paint.Plank);
        mesh.Box(2.35f, 2.5f, 0.05f, 0.22f, 9.2f, 0.2f, Paint.Plank);
    }

    static void Gate(MeshBuilder mesh, Rgba colour, bool hung)
    {
        foreach (var x in (ReadOnlySpan<float>)[-5.2f, 5.2f])
        {
            mesh.Box(x, -0.3f, 0, 1.3f, 6.6f, 1.3f, Paint.Wood, 0.15f);
            mesh.Box(x, 6.3f, 0, 1.7f, 0.5f, 1.7f, Paint.Cream, 0.12f);
        }
        if (hung)
        {
            mesh.Box(0, 5, 0, 11, 0.7f, 0.7f, Paint.Wood, 0.1f);
            mesh.Box(0, 5.7f, 0.1f, 7, 1.9f, 0.4f, colour, 0.12f);
            mesh.Box(0, 6.2f, 0.25f, 5.6f, 0.3f, 0.2f, Paint.Cream);
            mesh.Box(0, 6.9f, 0.25f, 4.2f, 0.25f, 0.2f, Paint.Cream);
        }
        // A leaf has its origin at the hinge, 4.5 from the middle, and its boards run along -side
        // towards the middle, so the signs of x and yaw mirror the pair. Unhung, the leaf at +4.5
        // drops from 0.4 to 0 and rolls by 14 degrees.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (hung ? mesh.At(side * 4.5f, 0.4f, 0, side * 62) : mesh.At(side * 4.5f, side < 0 ? 0.4f : 0, 0, side * 8, 0, side < 0 ? 0 : 14))
            {
                foreach (var y in (ReadOnlySpan<float>)[0.2f, 2.7f]) mesh.Box(-side * 2.1f, y, 0, 4.2f, 0.45f, 0.25f, colour, 0.05f);
                for (var i = 0; i < 5; i++) mesh.Box(-side * (0.3f + i * 0.9f), 0, 0, 0.45f, 3.5f, 0.2f, i == 3 && !hung ? Paint.Rust : colour.Shade(1.06f),
                    0.05f);
            }
    }

    static void Churn(MeshBuilder mesh, float x, float z)
    {
        using (mesh.At(x, 0, z)) mesh.Turned(
            [new(0, 0), new(0.7f, 0), new(0.75f, 1.3f), new(0.4f, 1.8f), new(0.4f, 2.1f), new(0.52f, 2.15f), new(0.5f, 2.4f), new(0, 2.4f)], Paint.Silver, 10);
    }

    /// <summary>Upright, seen from the front, its middle at the origin.</summary>
    public static void Cartwheel(MeshBuilder mesh, float radius)
    {
        using (mesh.At(0, 0, 0, pitch: 90)) mesh.Ring(0, 0, 0, radius, radius * 0.13f, Paint.Wood, 14, 4);
        // A bar is as long as the diameter and passes through the middle, so four of them at steps
        // of 45 degrees make eight spokes.
        for (var i = 0; i < 4; i++) using (mesh.At(0, 0, 0, roll: i * 45)) mesh.Box(0, -radius, 0, radius * 0.12f, radius * 2, radius * 0.12f, Paint.Plank);
        using (mesh.At(0, 0, -radius * 0.16f, pitch: 90)) mesh.Column(0, 0, 0, radius * 0.24f, radius * 0.24f, radius * 0.32f, Paint.Iron, 8);
    }
}

/*
 * Draws ten finished goods from simple solids and registers each under the key of the item it is
 * made from. AddTo pairs item names with drawing methods and gives them the same turning value,
 * Tower. The methods share no state: each writes into the mesh it is handed. Boxes and columns are
 * placed by the middle of their base, balls by their centre, and an At scope moves or tilts what
 * is drawn inside it until it is disposed.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>What the workshops make of each item, some 4 units large and standing on its own.</summary>
static class ProductModels
{
    const float Tower = 18; // where they turn

    public static void AddTo(ModelRecipes all)
    {
        // The string is the item that goes in and the method draws what comes out, so a new
        // product needs one more pair here.
        foreach (var (item, draw) in (ReadOnlySpan<(string, Action<MeshBuilder>)>)
            [("Newspaper", EggBox), ("Cardboard", Kite), ("Bottle", GardenChair), ("BathDuck", RainBoots), ("Can", BicycleBell),
             ("Bicycle", Weathercock), ("Engine", MusicBox), ("Jar", Lantern), ("Window", Greenhouse), ("Spectacles", Telescope)])
            all.Add(ModelKeys.Product(item), draw, Tower);
    }

    static void EggBox(MeshBuilder mesh)
    {
        var paper = Rgba.Of(0xC9B79C);
        mesh.Box(0, 0, 0, 4.4f, 1.1f, 3, paper, 0.3f);
        // The lid's box is pushed forward by 1.5, half its depth of 3, so its rear edge lies on
        // the origin of the tilt and the lid swings open as on a hinge.
        using (mesh.At(0, 1.1f, -1.4f, pitch: -68)) mesh.Box(0, 0, 1.5f, 4.4f, 0.9f, 3, paper.Shade(1.1f), 0.3f);
        // Integer division makes two rows of three: egg 4 has i % 3 = 1 and i / 3 = 1, which puts
        // it at x = 0, z = 0.65.
        for (var i = 0; i < 6; i++) mesh.Ball(-1.35f + i % 3 * 1.35f, 1.25f, -0.65f + i / 3 * 1.3f, 0.62f, i % 2 == 0 ? Paint.White : Rgba.Of(0xE8C49A), 8,
            1.2f);
    }

    static void Kite(MeshBuilder mesh)
    {
        using (mesh.At(0, 2.4f, 0, roll: -18))
        {
            var (top, left, right, low) = (new Vector3(0, 2.4f, 0), new Vector3(-1.7f, 0.5f, 0), new Vector3(1.7f, 0.5f, 0), new Vector3(0, -2.3f, 0));
            var middle = new Vector3(0, 0.5f, 0.35f);
            // The edges run round the rim, each starting at the corner where the one before ended,
            // so the four coloured fields close without a gap.
            foreach (var (a, b, colour) in (ReadOnlySpan<(Vector3, Vector3, Rgba)>)[(top, left, Paint.Red), (left, low, Paint.Yellow),
                (low, right, Paint.Blue), (right, top, Paint.Cream)])
            {
                mesh.Triangle(middle, a, b, colour);
                // The back of the field takes the corners in the opposite order to face the other
                // way. Its middle lies 0.1 further back while the rim corners are shared, so front
                // and back meet at the edge.
                mesh.Triangle(middle - new Vector3(0, 0, 0.1f), b, a, colour);
            }
            // The tail starts at the kite's own lowest corner, so it stays attached if that corner
            // moves.
            mesh.Pipe([low, new(0.7f, -3, 0), new(-0.2f, -3.7f, 0), new(0.8f, -4.4f, 0)], 0.12f, Paint.Wood, 4);
            // The bows sit on the two inner bends of the tail and repeat their coordinates; y -
            // 0.2 centres a bow 0.4 high on its bend.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(0.7f, -3), (-0.2f, -3.7f)]) mesh.Box(x, y - 0.2f, 0, 0.8f, 0.4f, 0.14f, Paint.Teal);
        }
    }

    static void GardenChair(MeshBuilder mesh)
    {
        var green = Rgba.Of(0x58C2A8);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-1.4f, 1.2f), (1.4f, 1.2f), (-1.4f, -1.2f), (1.4f, -1.2f)])
            mesh.Box(x, 0, z, 0.4f, 1.9f, 0.4f, green, 0.08f);
        mesh.Box(0, 1.7f, 0, 3.4f, 0.4f, 3, green, 0.15f);
        // Four slats at x = -1.23, -0.41, 0.41 and 1.23, even about the middle. The tilt starts at
        // their feet, so they lean back from the seat.
        using (mesh.At(0, 2, -1.3f, pitch: -12)) for (var i = 0; i < 4; i++) mesh.Box(-1.23f + i * 0.82f, 0, 0, 0.6f, 2.7f, 0.3f, green.Shade(1.1f), 0.1f);
        // Slats 2.7 long at 12 degrees end near y = 4.64, z = -1.86; the rail is placed there by
        // hand with the same tilt and must follow when either changes.
        using (mesh.At(0, 4.4f, -1.85f, pitch: -12)) mesh.Box(0, 0, 0, 3.4f, 0.5f, 0.35f, green, 0.12f);
        foreach (var side in (ReadOnlySpan<float>)[-1.7f, 1.7f])
        {
            mesh.Box(side, 3, -0.1f, 0.45f, 0.25f, 2.9f, green, 0.1f);
            mesh.Box(side, 1.8f, 1.1f, 0.35f, 1.3f, 0.35f, green, 0.08f);
        }
    }

    static void RainBoots(MeshBuilder mesh)
    {
        foreach (var (x, z, yaw) in (ReadOnlySpan<(float, float, float)>)[(-1.1f, 0, 8), (1.1f, 0.2f, -14)])
            using (mesh.At(x, 0, z, yaw))
            {
                mesh.Column(0, 0.6f, -0.5f, 0.8f, 0.95f, 3, Paint.Yellow, 10);
                mesh.Box(0, 0.35f, 0.35f, 1.6f, 1.2f, 2.6f, Paint.Yellow, 0.45f);
                mesh.Box(0, 0, 0.3f, 1.7f, 0.4f, 2.8f, Paint.Orange, 0.12f);
                mesh.Column(0, 3.3f, -0.5f, 1.02f, 1.02f, 0.35f, Paint.Orange, 10);
                // This disc ends at 3.66, just above the orange rim's 3.65, and so shows as the
                // dark opening of the boot.
                mesh.Column(0, 3.6f, -0.5f, 0.8f, 0.8f, 0.06f, Paint.Brown, 10);
            }
    }

    static void BicycleBell(MeshBuilder mesh)
    {
        mesh.Column(0, 0, 0, 1.2f, 1.2f, 0.5f, Paint.Coal, 12, 0.1f);
        mesh.Column(0, 0.4f, 0, 1.9f, 1.9f, 0.45f, Paint.Iron, 14, 0.1f);
        // The outline is given as radius and height and is spun round the upright axis; it ends at
        // radius 0, which closes the dome at the top.
        using (mesh.At(0, 0.85f, 0)) mesh.Turned([new(2.3f, 0), new(2.3f, 0.4f), new(1.9f, 1.4f), new(1, 2), new(0, 2.1f)], Paint.Silver, 16);
        mesh.Ball(0, 3, 0, 0.42f, Paint.Gold, 8);
        mesh.Beam(new(1.7f, 0.8f, 1), new(3, 1.1f, 1.6f), 0.4f, Paint.Coal);
        mesh.Ball(3.1f, 1.15f, 1.65f, 0.45f, Paint.Red, 7);
    }

    static void Weathercock(MeshBuilder mesh)
    {
        mesh.Column(0, 0, 0, 0.18f, 0.18f, 3, Paint.Iron, 6);
        mesh.Ball(0, 1.2f, 0, 0.35f, Paint.Brass, 7);
        mesh.Box(0, 1.9f, 0, 3.4f, 0.16f, 0.16f, Paint.Iron);
        mesh.Box(0, 1.9f, 0, 0.16f, 0.16f, 3.4f, Paint.Iron);
        // The bird is drawn in profile along Z; the quarter turn lays it along X.
        using (mesh.At(0, 2.7f, 0, yaw: 90))
        {
            mesh.Profile(0, 0.5f, [new(-1.3f, 0.9f), new(-0.4f, 0), new(0.7f, 0), new(1.2f, 0.9f), new(1, 1.5f), new(-1, 1.5f)], Paint.Gold, 0.12f);
            mesh.Profile(0, 0.5f, [new(0.5f, 1.1f), new(1.4f, 1.1f), new(1.3f, 2.5f), new(0.7f, 2.5f)], Paint.Gold, 0.12f);
            mesh.Profile(0, 0.4f, [new(1.25f, 1.9f), new(1.9f, 1.95f), new(1.25f, 2.3f)], Paint.Orange);
            foreach (var i in (ReadOnlySpan<int>)[0, 1, 2])
            {
                mesh.Box(0, 2.4f, 0.7f + i * 0.25f, 0.3f, 0.45f, 0.25f, Paint.Red, 0.06f);
                // The tail fans out from one point: the feathers lean back by 20, 42 and 64
                // degrees and shorten from 1.9 to 1.7 and 1.5.
                using (mesh.At(0, 1.1f, -0.9f, pitch: -20 - i * 22))
                    mesh.Box(0, 0, 0, 0.35f, 1.9f - i * 0.2f, 0.5f, i % 2 == 0 ? Paint.Teal : Paint.Gold, 0.12f);
            }
        }
    }

    static void MusicBox(MeshBuilder mesh)
    {
        mesh.Box(0, 0, 0, 4, 2, 3, Rgba.Of(0x9C4A58), 0.2f);
        mesh.Box(0, 0.3f, 0.05f, 4.1f, 0.25f, 3.05f, Paint.Gold, 0.05f);
        // Hinged like the lid of the egg box: 1.5 is half the depth, so the tilt goes round the
        // rear edge.
        using (mesh.At(0, 2, -1.4f, pitch: -62)) mesh.Box(0, 0, 1.5f, 4, 0.35f, 3, Rgba.Of(0x9C4A58), 0.12f);
        mesh.Box(0, 2, 0.1f, 3.4f, 0.05f, 2.4f, Paint.Coal);
        // A column grows upwards from its base, so it starts at -1.3, half its length of 2.6, to
        // lie centred once the roll has laid it on its side.
        using (mesh.At(0, 2.4f, 0.3f, roll: 90)) mesh.Column(0, -1.3f, 0, 0.45f, 0.45f, 2.6f, Paint.Gold, 10);
        // The two beams of the crank share the point (2.8, 1, 0); move both ends together or the
        // handle comes apart.
        mesh.Beam(new(2, 1, 0), new(2.8f, 1, 0), 0.25f, Paint.Silver);
        mesh.Beam(new(2.8f, 1, 0), new(2.8f, 1.9f, 0), 0.25f, Paint.Silver);
        mesh.Ball(2.8f, 2.1f, 0, 0.3f, Paint.Cream, 7);
    }

    static void Lantern(MeshBuilder mesh)
    {
        mesh.Column(0, 0, 0, 1.4f, 1.5f, 0.5f, Paint.Iron, 10, 0.1f);
        mesh.Column(0, 0.5f, 0, 1.2f, 1.2f, 2.4f, Rgba.Of(0xFFE9A0), 10);
        mesh.Column(0, 1, 0, 0.5f, 0.1f, 1.4f, Paint.Orange, 7);
        // Five bars 72 degrees apart make the full circle. At 1.25 from the axis they stand at the
        // skin of the glass, whose radius is 1.2.
        for (var i = 0; i < 5; i++) using (mesh.At(0, 0.5f, 0, i * 72)) mesh.Box(0, 0, 1.25f, 0.24f, 2.4f, 0.24f, Paint.Iron);
        mesh.Column(0, 2.9f, 0, 1.6f, 0.5f, 1, Paint.Teal, 10);
        mesh.Column(0, 3.8f, 0, 0.55f, 0.55f, 0.3f, Paint.Iron, 8);
        mesh.Pipe([new(-1, 3.2f, 0), new(-0.9f, 4.6f, 0), new(0, 5.1f, 0), new(0.9f, 4.6f, 0), new(1, 3.2f, 0)], 0.18f, Paint.Silver, 5);
    }

    static void Greenhouse(MeshBuilder mesh)
    {
        mesh.Box(0, 0, 0, 4.2f, 0.7f, 3.2f, Paint.Rust, 0.1f);
        mesh.Box(0, 0.6f, 0, 3.9f, 1.8f, 2.9f, Paint.Pane);
        mesh.Gable(0, 2.4f, 0, 3.9f, 1.6f, 2.9f, Paint.Pane.Shade(1.2f));
        foreach (var x in (ReadOnlySpan<float>)[-2, 0, 2])
        {
            foreach (var z in (ReadOnlySpan<float>)[-1.5f, 1.5f])
            {
                mesh.Box(x, 0.6f, z, 0.22f, 1.9f, 0.22f, Paint.Cream);
                // Rafters climb from the wall posts to 4.05 over the middle, a little above the
                // gable's top at 2.4 + 1.6 = 4, so the frame shows on the panes.
                mesh.Beam(new(x, 2.4f, z), new(x, 4.05f, 0), 0.22f, Paint.Cream);
            }
        }
        mesh.Box(0, 3.95f, 0, 4.2f, 0.24f, 0.24f, Paint.Cream);
        foreach (var (x, r) in (ReadOnlySpan<(float, float)>)[(-1, 0.7f), (1, 0.55f)]) mesh.Ball(x, 1.4f, 1.2f, r, Paint.Green, 7);
    }

    static void Telescope(MeshBuilder mesh)
    {
        foreach (var i in (ReadOnlySpan<int>)[0, 1, 2])
        {
            // Three legs a third of a turn apart; the 0.4 radians turn the whole tripod. They meet
            // at one point inside the brass ball.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3 + 0.4f);
            mesh.Beam(new(cos * 1.6f, 0, sin * 1.6f), new(0, 2.6f, 0), 0.28f, Paint.Wood);
        }
        mesh.Ball(0, 2.7f, 0, 0.45f, Paint.Brass, 8);
        // The tube is built upright along local Y and tilted as a whole. Its sections overlap, the
        // first ending at -0.5 and the next starting at -0.7, so no gaps show; the lens begins at
        // 2.3, where the last one ends.
        using (mesh.At(0, 3, 0, yaw: 25, pitch: 58))
        {
            mesh.Column(0, -1.9f, 0, 0.45f, 0.45f, 1.4f, Paint.Brass, 10);
            mesh.Column(0, -0.7f, 0, 0.6f, 0.6f, 1.6f, Rgba.Of(0x2F5FA8), 10);
            mesh.Column(0, 0.8f, 0, 0.75f, 0.8f, 1.5f, Paint.Brass, 12);
            mesh.Column(0, 2.3f, 0, 0.65f, 0.65f, 0.03f, Paint.Pane, 12);
        }
    }
}

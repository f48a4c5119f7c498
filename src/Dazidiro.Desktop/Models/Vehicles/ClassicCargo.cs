/*
 * Draws the load that a classic vehicle carries in its picture. AddTo moves to the bed and calls
 * the entry of Cargo at the vehicle's number, so the order of that array is the link between
 * vehicle and load. The loads share no state and work in bed coordinates, with the floor at y = 0
 * and the front at positive Z. Where many pieces are strewn about, their places are computed from
 * the loop index, so the picture comes out the same each time.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>
/// What a classic has on its bed for its own picture, where junk would make all of them alike. The bed is some 3.6 wide and
/// 6 long, its floor at y = 0.
/// </summary>
static class ClassicCargo
{
    static readonly Rgba Hay = Rgba.Of(0xF0CB5E), Card = Rgba.Of(0xC99F6C);

    /// <summary>
    /// Indexed by the classic's number, 0 to 18. Inserting or removing an entry shifts the loads of
    /// the later ones; the empty lambda keeps number 15 in place with nothing on its bed. A number
    /// beyond the end throws.
    /// </summary>
    static readonly Action<MeshBuilder>[] Cargo =
    [
        Parcels, Seats, Sofa, Milk, Bales, Snowman, LifeBelts, Leaves, IceCream, Sugar, MoonRock, Books, Foam, Logs, OneOfEach, _ =>
            { }, Luggage, PaintedWater, Coal,
    ];

    public static void AddTo(MeshBuilder mesh, int classic)
    {
        using (mesh.At(0, 2.15f, -1.2f)) Cargo[classic](mesh);
    }

    /// <summary>
    /// The two strings are slim boxes that run right through the parcel and are 0.05 higher and
    /// 0.08 longer than it, so they show as bands on its sides and top.
    /// </summary>
    static void Parcel(MeshBuilder mesh, float x, float y, float z, float width, float height, float depth, Rgba colour, Rgba string_, float yaw = 0)
    {
        using (mesh.At(x, y, z, yaw))
        {
            mesh.Box(0, 0, 0, width, height, depth, colour, 0.08f);
            mesh.Box(0, 0, 0, 0.22f, height + 0.05f, depth + 0.08f, string_);
            mesh.Box(0, 0, 0, width + 0.08f, height + 0.05f, 0.22f, string_);
        }
    }

    static void Parcels(MeshBuilder mesh)
    {
        Parcel(mesh, -0.7f, 0, 1.6f, 2, 2.1f, 2, Card, Paint.Red, 6);
        Parcel(mesh, 0.95f, 0, 1.4f, 1.4f, 1.3f, 1.8f, Paint.Cream, Paint.Blue, -5);
        Parcel(mesh, 0.3f, 0, -1, 2.8f, 1.7f, 2, Card.Shade(0.88f), Paint.Cream);
        // This parcel's y of 1.7 is the height of the one beneath; change both together.
        Parcel(mesh, 0.5f, 1.7f, -1, 1.7f, 1.6f, 1.5f, Paint.Blue.Shade(1.15f), Paint.White, 18);
        Parcel(mesh, -0.3f, 0, -2.6f, 2.6f, 1.2f, 1, Paint.Red, Paint.White);
    }

    static void Seats(MeshBuilder mesh)
    {
        // Three rows at z = 1.9, -0.1 and -2.1, with a seat on either side.
        for (var row = 0; row < 3; row++)
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                using (mesh.At(side * 0.95f, 0, 1.9f - row * 2))
                {
                    mesh.Box(0, 0.5f, 0, 1.5f, 0.6f, 1.2f, Paint.Yellow, 0.18f);
                    mesh.Box(0, 0.9f, -0.5f, 1.5f, 1.9f, 0.4f, Paint.Yellow.Shade(0.92f), 0.15f);
                    mesh.Box(0, 2.5f, -0.5f, 1.1f, 0.5f, 0.42f, Paint.White, 0.1f);
                }
    }

    static void Sofa(MeshBuilder mesh)
    {
        var teal = Rgba.Of(0x45B8AC);
        // The sofa is 4.4 long and the bed some 3.6 wide, so it is turned to lie along the bed.
        using (mesh.At(0, 0, -0.4f, yaw: 90))
        {
            mesh.Box(0, 0.2f, 0, 4.4f, 1, 2.4f, teal, 0.25f);
            mesh.Box(0, 0.8f, -0.95f, 4.4f, 2, 0.8f, teal.Shade(0.92f), 0.35f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                mesh.Box(side * 2.1f, 0.3f, 0.1f, 0.8f, 1.7f, 2.5f, teal.Shade(0.92f), 0.3f);
                mesh.Box(side * 0.9f, 1.1f, 0.2f, 1.7f, 0.4f, 1.7f, teal.Shade(1.2f), 0.15f);
            }
            using (mesh.At(0.9f, 1.5f, -0.2f, roll: 20)) mesh.Box(0, 0, 0, 1, 1, 0.4f, Paint.Yellow, 0.15f);
        }
    }

    static void Milk(MeshBuilder mesh)
    {
        for (var i = 0; i < 6; i++)
            using (mesh.At(i % 2 * 1.5f - 0.75f, 0, 1.9f - i / 2 * 1.9f))
            {
                mesh.Box(0, 0, 0, 1.4f, 0.9f, 1.7f, Paint.Blue, 0.08f);
                // Four bottles in two rows of two: k = 3 stands at x = 0.3, z = 0.35 in its crate.
                // The crates are laid out the same way, i % 2 for the side and i / 2 for the row.
                for (var k = 0; k < 4; k++)
                    using (mesh.At(k % 2 * 0.6f - 0.3f, 0.3f, k / 2 * 0.7f - 0.35f))
                        mesh.Turned([new(0, 0), new(0.27f, 0), new(0.27f, 1), new(0.13f, 1.35f), new(0.16f, 1.6f), new(0, 1.6f)], Paint.White, 7);
            }
    }

    static void Bales(MeshBuilder mesh)
    {
        foreach (var (x, y, z, yaw) in (ReadOnlySpan<(float, float, float, float)>)[(-0.9f, 0, 1.5f, 0), (0.95f, 0, 1.4f, 4), (-0.9f, 0, -1.3f, -4),
            (0.95f, 0, -1.3f, 0), (0, 1.4f, 0.4f, 82)])
            using (mesh.At(x, y, z, yaw))
            {
                // The fifth bale lies across the others at y = 1.4, their height. Its height also
                // darkens it slightly, to 1 - 1.4 * 0.03 = 0.958.
                mesh.Box(0, 0, 0, 1.7f, 1.4f, 2.6f, Hay.Shade(1 - y * 0.03f), 0.16f);
                foreach (var band in (ReadOnlySpan<float>)[-0.7f, 0.7f]) mesh.Box(0, 0, band, 1.76f, 1.45f, 0.14f, Paint.Red);
            }
    }

    static void Snowman(MeshBuilder mesh)
    {
        mesh.Ball(0, 0.2f, -0.2f, 2.1f, Paint.White, 11, 0.7f);
        mesh.Ball(0.2f, 0, -1.9f, 1.6f, Rgba.Of(0xE6F0F7), 9, 0.6f);
        mesh.Ball(0, 2.2f, -0.1f, 1.25f, Paint.White, 10);
        mesh.Ball(0, 3.8f, -0.1f, 0.9f, Paint.White, 10);
        mesh.Box(0, 2.95f, -0.1f, 1.9f, 0.45f, 1.9f, Paint.Red, 0.18f);
        // The pitch of 90 points the tapering column forward. It starts at z = 0.7, inside the
        // head, which reaches 0.8, so no gap shows behind the nose.
        using (mesh.At(0, 3.8f, 0.7f, pitch: 90)) mesh.Column(0, 0, 0, 0.2f, 0.02f, 0.9f, Paint.Orange, 6);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 0.32f, 4.05f, 0.7f, 0.2f, 0.24f, 0.2f, Paint.Coal);
        mesh.Column(0, 4.5f, -0.1f, 1, 1, 0.18f, Paint.Coal, 10);
        mesh.Column(0, 4.6f, -0.1f, 0.65f, 0.6f, 0.9f, Paint.Coal, 10);
    }

    static void LifeBelts(MeshBuilder mesh)
    {
        for (var belt = 0; belt < 2; belt++)
            using (mesh.At(0.1f - belt * 0.4f, 0.5f + belt * 0.85f, -0.4f - belt * 0.5f, 20 + belt * 40))
            {
                mesh.Ring(0, 0, 0, 1.15f, 0.48f, Paint.White, 16);
                // A band every quarter turn, centred on the tube. At 1.04 it is a little thicker
                // than the tube's 2 * 0.48 = 0.96 and so covers it.
                for (var i = 0; i < 4; i++) using (mesh.At(0, 0, 0, i * 90)) mesh.Box(1.15f, -0.52f, 0, 1.04f, 1.04f, 0.62f, Paint.Red, 0.3f);
            }
    }

    static void Leaves(MeshBuilder mesh)
    {
        Rgba[] autumn = [Rgba.Of(0xE8793A), Rgba.Of(0xF2B63C), Rgba.Of(0xC9463B), Rgba.Of(0xA8C04A)];
        mesh.Ball(0, 0, 0, 2, Rgba.Of(0xB86A38), 9, 0.7f);
        for (var i = 0; i < 46; i++)
        {
            // Successive leaves turn by about 137.5 degrees, which winds them outwards without
            // lining up in spokes. The root below spreads them evenly over the area; without it
            // they would crowd in the middle.
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var away = MathF.Sqrt(i / 46f);
            // The heap is an oval dome: halfway through, i = 23 gives away = 0.71 and a height of
            // 1.75 - 0.7 = 1.05. The remainders stand in for chance and keep the pitch within -30
            // to 29 and the roll within -25 to 24.
            using (mesh.At(cos * away * 1.7f, 1.75f - away * away * 1.4f, sin * away * 2.7f, i * 47, i * 31 % 60 - 30, i * 17 % 50 - 25))
                mesh.Box(0, 0, 0, 0.85f, 0.16f, 0.62f, autumn[i % 4], 0.05f);
        }
    }

    static void IceCream(MeshBuilder mesh)
    {
        // One colour for each of the six tubs; more tubs need more colours, or the index runs out.
        Rgba[] sorts = [Paint.Pink, Rgba.Of(0x9BDCC8), Rgba.Of(0xFFE08A), Rgba.Of(0x9A6A4A), Paint.White, Paint.Red.Shade(1.15f)];
        for (var i = 0; i < 6; i++)
            using (mesh.At(i % 2 * 1.8f - 0.9f, 0, 1.9f - i / 2 * 1.9f))
            {
                mesh.Column(0, 0, 0, 0.75f, 0.85f, 1.3f, Paint.Cream, 10);
                mesh.Ball(0, 1.5f, 0, 0.9f, sorts[i], 9);
            }
    }

    static void Sugar(MeshBuilder mesh)
    {
        // The last two cubes sit at y = 1.6, on top of the others, which are 1.6 high.
        foreach (var (x, y, z, yaw) in (ReadOnlySpan<(float, float, float, float)>)[(-0.9f, 0, 1.5f, 5), (0.9f, 0, 1.3f, -7), (-0.9f, 0, -0.5f, -4),
            (0.9f, 0, -0.7f, 8), (0, 0, -2.3f, 3), (-0.3f, 1.6f, 0.4f, 25), (0.5f, 1.6f, -1.5f, -12)])
            mesh.Box(x, y, z, 1.6f, 1.6f, 1.6f, Paint.White, 0.2f, yaw);
    }

    static void MoonRock(MeshBuilder mesh)
    {
        var grey = Rgba.Of(0xBFC3CF);
        mesh.Ball(0, 1.3f, -0.4f, 2.1f, grey, 9, 0.95f);
        // The craters share the ball's centre, so yaw and pitch alone choose their spot on the
        // surface. Heights in the outline are distances from that centre, and r sets just the
        // width.
        foreach (var (yaw, pitch, r) in (ReadOnlySpan<(float, float, float)>)[(20, 50, 0.65f), (80, 60, 0.5f), (-40, 65, 0.45f), (60, 20, 0.5f),
            (150, 50, 0.6f)])
            using (mesh.At(0, 1.3f, -0.4f, yaw, pitch))
                mesh.Turned([new(0, 1.86f), new(r * 0.7f, 1.84f), new(r, 2.05f), new(r * 1.25f, 1.8f)], grey.Shade(0.78f), 9);
    }

    static void Books(MeshBuilder mesh)
    {
        Rgba[] covers = [Paint.Teal, Paint.Yellow, Paint.Red, Paint.Blue, Paint.Orange, Paint.Green];
        // The count also shifts the colours, so the stacks of 5, 3 and 4 start with green, blue
        // and orange.
        foreach (var (x, z, count) in (ReadOnlySpan<(float, float, int)>)[(-0.2f, 1.5f, 5), (0.1f, -0.6f, 3), (-0.1f, -2.4f, 4)])
            for (var i = 0; i < count; i++)
                using (mesh.At(x, i * 0.72f, z, i * 53 % 30 - 15))
                {
                    mesh.Box(0, 0, 0, 2.7f, 0.68f, 1.7f, covers[(i + count) % 6], 0.06f);
                    // The pages stand 0.03 out of the cover at both ends and 0.07 at one long
                    // side, but stop short of the other, which is left as the spine.
                    mesh.Box(0.12f, 0.12f, 0, 2.6f, 0.44f, 1.76f, Paint.Cream);
                }
    }

    static void Foam(MeshBuilder mesh)
    {
        mesh.Box(0, 0.9f, 0, 3.3f, 0.4f, 5.4f, Rgba.Of(0x8FD6EE), 0.8f);
        for (var i = 0; i < 17; i++)
        {
            // The same spiral as for the leaves, stretched to 1.5 by 2.6. Height and size change
            // with i % 3 and i % 4, so the pattern repeats only after 12 bubbles.
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var away = MathF.Sqrt(i / 17f);
            mesh.Ball(cos * away * 1.5f, 1.5f + i % 3 * 0.2f, sin * away * 2.6f, 0.65f + i % 4 * 0.12f, i % 3 == 0 ? Rgba.Of(0xE4F3FA) : Paint.White, 7);
        }
        using (mesh.At(0, 2.1f, 0.3f, yaw: 30))
        {
            mesh.Ball(0, 0.5f, 0, 1, Paint.Yellow, 9, 0.85f);
            mesh.Ball(0, 1.65f, 0.5f, 0.72f, Paint.Yellow, 9);
            mesh.Box(0, 1.4f, 1.25f, 0.6f, 0.25f, 0.6f, Paint.Orange, 0.08f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 0.42f, 1.75f, 0.98f, 0.18f, 0.24f, 0.2f, Paint.Coal);
        }
    }

    static void Logs(MeshBuilder mesh)
    {
        // The lower logs lie at y = 0.95, their radius, and so touch the floor; the third rests in
        // the groove between them.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1, 0.95f), (0.95f, 0.95f), (0, 2.5f)])
            using (mesh.At(x, y, 0, pitch: 90))
            {
                mesh.Column(0, -3.5f, 0, 0.95f, 0.9f, 6.9f, Paint.Bark.Shade(1.1f), 9);
                // The cut face ends at 3.46, beyond the bark's 3.4, and the heartwood at 3.5, so
                // the rings show one on top of the other.
                mesh.Column(0, 3.3f, 0, 0.75f, 0.75f, 0.16f, Paint.Plank.Shade(1.2f), 9);
                mesh.Column(0, 3.4f, 0, 0.4f, 0.4f, 0.1f, Paint.Wood, 9);
            }
    }

    static void OneOfEach(MeshBuilder mesh)
    {
        Parcel(mesh, -0.9f, 0, 1.7f, 1.6f, 1.9f, 1.6f, Card, Paint.Red, 8);
        mesh.Box(0.9f, 0, 1.6f, 1.6f, 1.4f, 1.9f, Hay, 0.16f);
        mesh.Ball(0.9f, 2.1f, 1.6f, 0.8f, Paint.Pink, 9);
        using (mesh.At(0.2f, 0.6f, -1.1f, 25)) mesh.Ring(0, 0, 0, 1.2f, 0.48f, Paint.White, 14);
        // The cube has the same centre as the life belt and stands up through it.
        mesh.Box(0.2f, 0.3f, -1.1f, 1.5f, 1.5f, 1.5f, Paint.White, 0.2f, 20);
        mesh.Ball(-0.6f, 0.6f, -2.6f, 0.8f, Paint.Yellow, 8);
        mesh.Box(0.9f, 0, -2.6f, 1.4f, 1.9f, 0.7f, Paint.Teal, 0.1f);
    }

    static void Luggage(MeshBuilder mesh)
    {
        foreach (var (x, y, z, w, h, d, colour) in (ReadOnlySpan<(float, float, float, float, float, float, Rgba)>)
            [(-0.2f, 0, 1.5f, 3, 1.9f, 1.8f, Paint.Teal), (0, 0, -0.9f, 2.8f, 1.4f, 2, Paint.Brown.Shade(1.15f)),
                (0.2f, 1.4f, -0.9f, 2.2f, 1.1f, 1.5f, Paint.Crane)])
        {
            mesh.Box(x, y, z, w, h, d, colour, 0.2f);
            // Straps sit at 28 percent of the width to either side, 0.84 for the case 3 wide, and
            // are slightly larger than the case so that they show all round.
            foreach (var side in (ReadOnlySpan<float>)[-0.28f, 0.28f]) mesh.Box(x + side * w, y, z, 0.28f, h + 0.05f, d + 0.08f, Paint.Plank);
        }
        mesh.Column(0, 0, -2.6f, 1.1f, 1.1f, 1.5f, Paint.Pink, 12);
        mesh.Column(0, 1.4f, -2.6f, 1.2f, 1.2f, 0.45f, Paint.White, 12);
    }

    static void PaintedWater(MeshBuilder mesh)
    {
        var blue = Rgba.Of(0x3FA6DE);
        mesh.Box(0, 1.2f, 0, 4.1f, 0.35f, 6.5f, blue);
        // The strokes are turned by 24 degrees in alternation. A stroke of 1.02 then covers about
        // 0.93 across, the same as the step, so the ends meet in a zigzag. Their base of 1.55 is
        // the top of the board.
        for (var i = 0; i < 5; i++)
            for (var k = 0; k < 4; k++)
                using (mesh.At(-1.4f + k * 0.93f, 1.55f, -2.5f + i * 1.25f, k % 2 == 0 ? 24 : -24)) mesh.Box(0, 0, 0, 1.02f, 0.08f, 0.26f, Paint.White);
        // The fish is painted, too.
        using (mesh.At(0.2f, 1.5f, 0.3f, yaw: 60, roll: 6))
        {
            mesh.Profile(0, 0.2f, [new(-1.2f, 0.7f), new(0.2f, 0), new(1.3f, 0.6f), new(0.6f, 1.5f), new(-0.5f, 1.5f)], Paint.Orange);
            mesh.Profile(0, 0.2f, [new(-2.2f, 0.1f), new(-1, 0.9f), new(-2.2f, 1.7f)], Paint.Orange.Shade(0.85f));
            // The eyes are centred on the sides of a body 0.2 thick and stand 0.06 out of them.
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 0.1f, 0.75f, 0.75f, 0.12f, 0.28f, 0.28f, Paint.Coal);
        }
    }

    static void Coal(MeshBuilder mesh)
    {
        for (var i = 0; i < 26; i++)
        {
            // Spiral placement once more, here with a height that falls evenly from 1.9 in the
            // middle to about 1 at the edge, which makes a cone.
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var away = MathF.Sqrt(i / 26f);
            // Four shades from 0.75 to 1.14 take turns, so that single lumps can be told apart in
            // the dark heap.
            mesh.Ball(cos * away * 1.5f, 1.9f - away * 0.9f, sin * away * 2.6f, 0.72f, Paint.Coal.Shade(0.75f + i % 4 * 0.13f), 5);
        }
    }
}

/*
 * Builds flat pieces for the interface, drawn in x and y and layered by small steps in z. AddTo
 * registers them through its local Add, which tilts a drawing by the signs' yaw and pitch. The
 * wheel, its single slot and its ring are separate recipes that share one measure: Radius, and
 * Direction, which counts angles in slots, clockwise from the top. SizeOf goes by the beginning of
 * the key, so it also answers 192 for a key that nobody registered.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>
/// Things that the interface shows straight from the front and may turn: the raffle wheel, clapper sticks, stamps. They lie
/// back like the signs, so that the lamp meets them.
/// </summary>
static class FlatModels
{
    /// <summary>The wheel fills the screen's width; the others are small.</summary>
    public static int SizeOf(string key) => key.StartsWith("Flat.Wheel", StringComparison.Ordinal) ? 768
        : key.StartsWith("Flat.Clapper", StringComparison.Ordinal) ? 768 : 192;

    public static void AddTo(ModelRecipes all)
    {
        Add("Flat.Clapper", mesh => Stripes(mesh, 0.9f));
        Add("Flat.Clapper.Lower", mesh => Stripes(mesh, -0.9f));
        Add("Flat.Wheel", mesh => { for (var slot = 0; slot < Slots; slot++) Sector(mesh, slot, Fields[slot]); Pegs(mesh); });
        Add("Flat.Wheel.Slot", mesh => { Sector(mesh, 0, Rgba.White); Reach(mesh); });
        Add("Flat.Wheel.Ring", Ring);
        Add("Flat.Stamp", Stamp);
        Add("Flat.Stamp.Star", mesh =>
        {
            Stamp(mesh);
            // The red field leaves 4.6 - 3.4 = 1.2 of white on each side. The depths of 0.3 and
            // then 0.7 put the layers one before the other.
            using (mesh.At(0, 0, 0.3f)) mesh.Plate([new(-3.4f, -3.4f), new(3.4f, -3.4f), new(3.4f, 3.4f), new(-3.4f, 3.4f)], 0.2f, Paint.Red);
            using (mesh.At(0, 0, 0.7f)) BoxModels.Star(mesh, 2.4f, 0.1f, Paint.Gold);
        });
        Add("Flat.Postmark", mesh =>
        {
            foreach (var (radius, thick) in (ReadOnlySpan<(float, float)>)[(4.6f, 0.42f), (3.3f, 0.3f)])
                for (var i = 0; i < 40; i++)
                {
                    // Direction counts 8 to a turn, so forty pieces of 8 / 40 = 0.2 slots, or 9
                    // degrees, close the circle. This 8 has to follow Slots if that changes.
                    var (a, b) = (Direction(i * 8f / 40), Direction((i + 1) * 8f / 40));
                    // b lies clockwise of a, so going from b to a gives corners that run against
                    // the clock as seen from the front. Sector and Ring keep the same order.
                    mesh.Quad(new(b * (radius - thick), 0), new(b * radius, 0), new(a * radius, 0), new(a * (radius - thick), 0), Rgba.White);
                }
            // A piece ends at the sine of i + 1, where the next one begins, so the wave has no
            // breaks. It runs from x = 4.6, the outer ring's edge, to 10.6.
            for (var line = -1; line <= 1; line++)
                for (var i = 0; i < 10; i++)
                    mesh.Beam(new(4.6f + i * 0.6f, line * 1.5f + MathF.Sin(i * 1.3f) * 0.35f, 0),
                        new(5.2f + i * 0.6f, line * 1.5f + MathF.Sin((i + 1) * 1.3f) * 0.35f, 0), 0.34f, Rgba.White);
            using (mesh.At(0, 0, 0)) BoxModels.Star(mesh, 2, 0.05f, Rgba.White);
        });
        Add("Flat.Pointer", mesh =>
        {
            mesh.Plate([new(0, -3.4f), new(1.9f, 1.2f), new(1.9f, 2.6f), new(-1.9f, 2.6f), new(-1.9f, 1.2f)], 0.7f, Paint.Cream, 0.25f);
            using (mesh.At(0, 0, 0.5f))
                mesh.Plate([new(0, -2.5f), new(1.35f, 1.1f), new(1.35f, 2.1f), new(-1.35f, 2.1f), new(-1.35f, 1.1f)], 0.5f, Paint.Red, 0.12f);
            using (mesh.At(0, 1.1f, 0.9f, pitch: 90)) mesh.Column(0, 0, 0, 0.65f, 0.55f, 0.4f, Paint.Gold, 12, 0.08f);
        });
        Add("Flat.Hub", mesh =>
        {
            using (mesh.At(0, 0, 0, pitch: 90))
            {
                mesh.Column(0, 0, 0, 5, 5, 0.5f, Paint.Gold.Shade(0.85f), 28, 0.2f);
                mesh.Column(0, 0.4f, 0, 4.2f, 4, 0.6f, Paint.Gold.Shade(1.15f), 28, 0.2f);
            }
            using (mesh.At(0, 0, 1)) BoxModels.Star(mesh, 2.7f, 0.2f, Rgba.Of(0xD5544C));
        });

        // The drawings know nothing of the tilt, so a new picture only needs to be drawn in x and
        // y and passed through here.
        void Add(string key, Action<MeshBuilder> draw) =>
            all.Add(key, mesh => { using (mesh.At(0, 0, 0, SignModels.Yaw, -SignModels.Pitch)) draw(mesh); }, ModelRecipes.Studio);
    }

    /// <summary>White, with its little teeth; whoever shows it prints on it.</summary>
    static void Stamp(MeshBuilder mesh)
    {
        const int teeth = 7;
        // Seven teeth along 9.2 make a step of about 1.31. Their centres lie at half steps, from
        // -3.94 to 3.94, and a radius of 0.36 steps leaves a gap between neighbours.
        const float half = 4.6f, step = 2 * half / teeth;
        mesh.Plate([new(-half, -half), new(half, -half), new(half, half), new(-half, half)], 0.2f, Rgba.White);
        for (var i = 0; i < teeth; i++)
            foreach (var side in (ReadOnlySpan<float>)[-half, half])
                foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(side, -half + (i + 0.5f) * step), (-half + (i + 0.5f) * step, side)])
                    using (mesh.At(x, y, 0, pitch: 90)) mesh.Column(0, 0, 0, step * 0.36f, step * 0.36f, 0.2f, Rgba.White, 10);
    }

    /// <summary>
    /// Fields needs at least this many colours, otherwise drawing the wheel would run past its end.
    /// </summary>
    const int Slots = 8;
    const float Radius = 10;

    /// <summary>The best prize lies on gold; the others take turns, so that pictures stand out from them.</summary>
    static readonly Rgba[] Fields =
        [Rgba.Of(0x5FB9C0), Rgba.Of(0xFFF1D6), Rgba.Of(0xE8695C), Rgba.Of(0xFFF1D6), Rgba.Of(0x5FB9C0), Rgba.Of(0xFFF1D6), Rgba.Of(0xE8695C),
            Rgba.Of(0xFFC93C)];

    /// <summary>The first one stands at the top, the others follow with the clock.</summary>
    static void Sector(MeshBuilder mesh, int slot, Rgba colour)
    {
        const int steps = 8;
        // A ring starts where the one before it ends. The first starts at 0, so its quads shrink
        // to triangles that meet in the middle.
        ReadOnlySpan<(float From, float To, float Shade)> rings = [(0, 3.4f, 0.82f), (3.4f, 6.2f, 0.93f), (6.2f, 9.3f, 1), (9.3f, Radius, 0.88f)];
        for (var i = 0; i < steps; i++)
        {
            // Half a slot is taken off, so that slot 0 reaches from -22.5 to 22.5 degrees with its
            // middle at the top. The cast and the 1f keep the division from being done in whole
            // numbers.
            var (a, b) = (Direction(slot - 0.5f + (float)i / steps), Direction(slot - 0.5f + (i + 1f) / steps));
            foreach (var (from, to, shade) in rings) mesh.Quad(new(b * from, 0), new(b * to, 0), new(a * to, 0), new(a * from, 0), colour.Shade(shade));
        }
    }

    static void Pegs(MeshBuilder mesh)
    {
        for (var i = 0; i < Slots; i++)
        {
            // Half a slot on from a sector's middle lies its border with the next one.
            var at = Direction(i + 0.5f);
            mesh.Beam(new(at * 1.5f, 0.05f), new(at * 9.9f, 0.05f), 0.2f, Rgba.Of(0xE9AE3A));
            using (mesh.At(at.X * 9.45f, at.Y * 9.45f, 0, pitch: 90)) mesh.Column(0, 0, 0, 0.38f, 0.32f, 0.6f, Rgba.Of(0xFFDF8A), 10, 0.1f);
        }
    }

    /// <summary>Points so far out that the picture is as large as that of the whole wheel.</summary>
    static void Reach(MeshBuilder mesh)
    {
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(Radius, 0), (-Radius, 0), (0, Radius), (0, -Radius)])
            mesh.Box(x * 0.9999f, y * 0.9999f, 0, 0.002f, 0.002f, 0.002f, Rgba.White);
    }

    /// <summary>Stands still round the wheel and carries the bulbs.</summary>
    static void Ring(MeshBuilder mesh)
    {
        const int steps = 64;
        ReadOnlySpan<(float From, float To, Rgba Colour)> rings = [(8.72f, 8.95f, Rgba.Of(0xFFD878)), (8.95f, 9.8f, Rgba.Of(0x9E2C3E)),
            (9.8f, Radius, Rgba.Of(0xF2B63A))];
        for (var i = 0; i < steps; i++)
        {
            // Here too the 8 is a whole turn in Direction's measure. The middle up to 8.72 stays
            // open, so that the wheel can show through.
            var (a, b) = (Direction(i * 8f / steps), Direction((i + 1) * 8f / steps));
            foreach (var (from, to, colour) in rings) mesh.Quad(new(b * from, 0), new(b * to, 0), new(a * to, 0), new(a * from, 0), colour);
        }
    }

    /// <param name="slot">8 make a turn; 0 points up.</param>
    static Vector2 Direction(float slot)
    {
        // Sine goes to x and cosine to y, which makes 0 point up and the count run with the clock:
        // slot 2 is a quarter turn and gives (1, 0). Fractions and negative slots work as well.
        var (sin, cos) = MathF.SinCos(slot * MathF.Tau / Slots);
        return new(sin, cos);
    }

    /// <summary>As wide as high: whoever shows it makes it a stick again.</summary>
    static void Stripes(MeshBuilder mesh, float lean)
    {
        const int count = 9;
        var white = Rgba.White;
        var coal = Rgba.Of(0x2B3354);
        const float width = 10f / count;
        mesh.Plate([new(-5, -5), new(5, -5), new(5, 5), new(-5, 5)], 0.1f, coal);
        for (var i = 0; i < count; i++)
        {
            // White takes the left half of a stripe's 1.11, and the coal plate shows in the rest.
            // The foot moves by a quarter of lean one way and the head by a quarter the other, so
            // 0.9 shifts them by 0.225 each.
            var left = -5 + i * width;
            var right = left + width / 2;
            using (mesh.At(0, 0, 0.1f))
                mesh.Plate([new(Clamp(left - lean / 4), -5), new(Clamp(right - lean / 4), -5), new(Clamp(right + lean / 4), 5), new(Clamp(left + lean / 4), 5)],
                    0.05f, white);
        }

        // Without this the first stripe would poke out of the square: at a lean of 0.9 its foot
        // would start at -5.225.
        static float Clamp(float x) => Math.Clamp(x, -5, 5);
    }
}

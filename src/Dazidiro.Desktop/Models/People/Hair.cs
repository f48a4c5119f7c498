/*
 * Adds hair, beards, glasses and headgear to a head drawn by Face.Head, placed by Face's measures.
 * Cap is the base of the hairstyles: it covers back and sides and calls Crown for the top unless a
 * hat goes there, and the styles then lay locks, balls or plates over it. A caller that puts a hat
 * on hair passes hat: true to Cap or Plait. Neighbouring locks differ a little in shade, so that
 * they can be told apart.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>Hair, beards and what people wear on their heads, in the space of <see cref="Face"/>.</summary>
static class Hair
{
    const float Top = Face.Top, Half = Face.Half, Front = Face.Front;

    /// <summary>Close to the head, down to the ears or lower.</summary>
    /// <param name="hat">Leaves the top to what is worn on it.</param>
    public static void Cap(MeshBuilder mesh, Rgba colour, float down = 1.9f, float thick = 0.55f, bool hat = false)
    {
        if (!hat) Crown(mesh, colour, Half * 2 + thick, thick);
        // down counts from Top: 1.9 takes the back to y = 5.7, while the sides get 0.62 of it and
        // stop at about 6.42.
        mesh.Box(0, Top - down, -Front + 0.35f, Half * 2 + thick, down, 1.3f + thick, colour, 0.4f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * (Half + 0.08f), Top - down * 0.62f, -0.3f, thick, down * 0.62f, 2.2f, colour, 0.15f);
    }

    /// <summary>Round over the head, with the hairline higher at the front: hair, not a hat.</summary>
    static void Crown(MeshBuilder mesh, Rgba colour, float width, float thick)
    {
        var (front, back, up) = (Front + thick / 2, -Front - thick / 2, Top + thick);
        // A side view in (z, y), drawn out across width. It starts at Top - 1.2 at the back but at
        // Top - 0.5 in front, which keeps the forehead free.
        mesh.Profile(0, width,
            [new(back, Top - 1.2f), new(front - 0.1f, Top - 0.5f), new(front, Top - 0.1f), new(front - 0.5f, up - 0.12f), new(front - 1.4f, up + 0.22f),
                new(back + 1.4f, up + 0.22f), new(back + 0.4f, up - 0.2f), new(back, Top - 0.4f)], colour, 0.55f);
    }

    public static void Fringe(MeshBuilder mesh, Rgba colour, float low = 1.15f)
    {
        // Locks that end in a point, each a little lower or higher than the one before.
        for (var i = 0; i < 5; i++)
        {
            var tip = Top - low - (i % 2 == 0 ? 0.12f : 0);
            // The points count from tip, but the upper edge is worked back to Top + 0.15, so that
            // the locks end level there. low has to stay above 0.27, or that edge drops below the
            // points at 0.42 and the outline crosses itself.
            using (mesh.At(-1.76f + i * 0.88f, tip, Front + 0.02f))
                mesh.Plate([new(-0.1f, 0), new(0.22f, 0.04f), new(0.5f, 0.42f), new(0.5f, Top + 0.15f - tip), new(-0.5f, Top + 0.15f - tip),
                    new(-0.5f, 0.36f)], 0.34f, colour.Shade(i % 2 == 0 ? 1.03f : 0.97f), 0.08f);
        }
    }

    public static void Curls(MeshBuilder mesh, Rgba colour, float size = 0.95f)
    {
        Cap(mesh, colour, 2.1f);
        // Heights are offsets from Top. The cap beneath fills the gaps between the balls.
        foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)
            [(0, 0.6f, 1), (-1.5f, 0.4f, 1.2f), (1.5f, 0.4f, 1.2f), (-0.8f, 0.2f, 1.8f), (0.8f, 0.2f, 1.8f), (0, 0.9f, -0.5f), (-1.6f, 0.5f, -0.6f),
                (1.6f, 0.5f, -0.6f), (-2.2f, -0.6f, 0), (2.2f, -0.6f, 0), (-2.1f, -0.7f, -1.4f), (2.1f, -0.7f, -1.4f), (0, -0.3f, -2.1f)])
            mesh.Ball(x, Top + y, z, size, colour.Shade(x > 0 ? 1 : 0.93f), 6);
    }

    /// <summary>Straight down to the chin on both sides.</summary>
    public static void Bob(MeshBuilder mesh, Rgba colour)
    {
        Cap(mesh, colour, 3.6f, 0.7f);
        // The cap's own sides stop at about y = 5.37, 0.62 of the way down; these go on to 3.7.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * (Half + 0.15f), Face.Chin + 0.5f, -0.1f, 0.75f, 3.6f, 2.9f, colour, 0.25f);
        Fringe(mesh, colour, 0.9f);
    }

    public static void Bun(MeshBuilder mesh, Rgba colour, float high = 1.2f, float size = 1.15f)
    {
        Cap(mesh, colour);
        Fringe(mesh, colour, 0.55f);
        // Above 1 the bun sits on top, at z = -0.5; at 1 or less it moves to the back of the head,
        // at z = -2. The default 1.2 gives y = 8.8.
        mesh.Ball(0, Top + high, high > 1 ? -0.5f : -2, size, colour.Shade(0.94f), 8);
    }

    public static void Ponytail(MeshBuilder mesh, Rgba colour)
    {
        Cap(mesh, colour);
        Fringe(mesh, colour, 0.7f);
        mesh.Ball(1.5f, Top + 0.9f, -1.3f, 0.62f, Paint.Red, 7);
        Vector3[] tail = [new(1.7f, Top + 1.1f, -1.3f), new(2.8f, Top + 1.3f, -1.5f), new(3.6f, Top + 0.4f, -1.5f), new(3.9f, Top - 1.2f, -1.3f),
            new(3.6f, Top - 2.7f, -1.1f)];
        mesh.Pipe(tail, 1.25f, colour, 7);
        // Balls round off the bends. The first point needs none, since it lies inside the red
        // ball, and the last gets a smaller one to end the tail.
        for (var i = 1; i < tail.Length; i++) mesh.Ball(tail[i].X, tail[i].Y, tail[i].Z, i < tail.Length - 1 ? 0.64f : 0.5f, colour.Shade(0.95f), 7);
    }

    /// <summary>A braid over the shoulder, or one on each side.</summary>
    public static void Plait(MeshBuilder mesh, Rgba colour, bool both = false, bool hat = false, Rgba? tie = null)
    {
        Cap(mesh, colour, hat: hat);
        if (!hat) Fringe(mesh, colour, 0.7f);
        foreach (var side in both ? (ReadOnlySpan<float>)[-1, 1] : [1])
        {
            // The centres are about 0.94 apart and the radii go from 0.68 to 0.52, so neighbours
            // overlap without gaps. A single braid hangs at +X.
            for (var i = 0; i < 5; i++)
                mesh.Ball(side * (2.75f + i * 0.26f), 4.9f - i * 0.88f, 1 + i * 0.2f, 0.68f - i * 0.04f, colour.Shade(i % 2 == 0 ? 1 : 0.9f), 6);
            mesh.Ball(side * 4, 0.6f, 2, 0.42f, tie ?? Paint.Red, 6);
        }
    }

    public static void Quiff(MeshBuilder mesh, Rgba colour)
    {
        // The three waves are 1.6 wide but 1.25 apart, so they overlap; the middle one is 0.4
        // higher.
        Cap(mesh, colour, 1.6f, 0.4f);
        // A wave that rises over the forehead and falls to the back.
        for (var i = 0; i < 3; i++)
            using (mesh.At(-1.25f + i * 1.25f, Top - 0.1f, 1.35f, pitch: 12, roll: (i - 1) * -6))
                mesh.Profile(0, 1.6f, [new(-2.6f, 0), new(0.7f, 0), new(1.25f, 1), new(1, 1.7f + i % 2 * 0.4f), new(-0.2f, 2 + i % 2 * 0.4f),
                    new(-1.7f, 1.2f)], colour.Shade(i % 2 == 0 ? 1 : 1.05f), 0.35f);
    }

    public static void Parting(MeshBuilder mesh, Rgba colour)
    {
        // Each lock is 1.02 deep and the next lies 1.05 further back, so their faces do not
        // coincide.
        Cap(mesh, colour, 1.7f, 0.4f);
        // Combed over from one side, in locks that end in the air.
        for (var i = 0; i < 4; i++)
            using (mesh.At(-1.3f + i * 0.35f, Top - 0.15f + i * 0.12f, 1.8f - i * 1.05f, roll: -14))
                mesh.Plate([new(-0.9f, -0.3f), new(2.2f, -0.25f), new(4.1f, 0.6f), new(3.4f, 1.15f), new(1.2f, 1.25f), new(-0.5f, 0.8f)], 1.02f,
                    colour.Shade(i % 2 == 0 ? 1.07f : 1), 0.2f);
    }

    public static void Wild(MeshBuilder mesh, Rgba colour)
    {
        Cap(mesh, colour, 2.9f, 0.8f);
        for (var i = 0; i < 22; i++)
        {
            // 2.39996 radians is the golden angle, about 137.5 degrees, which spreads the locks
            // evenly as out_ grows from 0.4 to 2.5.
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var out_ = 0.4f + i / 22f * 2.2f;
            // The further out, the lower a lock starts and the more it leans: at out_ = 2.5 it has
            // dropped by 1.25, and one right at the side would lie level, with a roll of 90
            // degrees.
            using (mesh.At(cos * out_, Top + 0.3f - out_ * out_ * 0.2f, sin * out_ * 0.8f - 0.5f, roll: -cos * out_ * 36, pitch: sin * 45))
                mesh.Column(0, 0, 0, 0.85f, 0.04f, 2.3f + i % 3 * 0.4f, colour.Shade(i % 2 == 0 ? 1 : 0.93f), 5);
        }
    }

    public static void Beard(MeshBuilder mesh, Rgba colour)
    {
        mesh.Box(0, Face.Chin - 0.7f, 0.9f, Half * 2 + 0.7f, 1.7f, 3, colour, 0.45f);
        mesh.Box(0, Face.Chin - 1.5f, 1.2f, Half * 2 - 0.4f, 1.2f, 2.4f, colour.Shade(0.96f), 0.4f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * (Half - 0.1f), Face.Chin + 0.5f, 0.9f, 0.7f, 1.7f, 2.4f, colour, 0.2f);
            using (mesh.At(side * 0.65f, Face.Chin + 1.1f, Front + 0.1f, roll: -side * 14)) mesh.Box(0, 0, 0, 1.4f, 0.42f, 0.4f, colour.Shade(1.05f), 0.12f);
        }
    }

    public static void Glasses(MeshBuilder mesh, Rgba frame, float size = 1.25f)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Ring lies flat, so pitch 90 stands it up before the eye. At size 1.25 the radius is
            // 0.775 and the inner side, at x = 0.225, meets the bridge, which reaches 0.25; a much
            // smaller size leaves a gap.
            using (mesh.At(side * 1, Face.Chin + 2.45f, Front + 0.28f, pitch: 90)) mesh.Ring(0, 0, 0, size * 0.62f, 0.13f, frame, 12, 4);
            mesh.Box(side * (Half + 0.1f), Face.Chin + 2.4f, 0.9f, 0.16f, 0.2f, 2.6f, frame);
        }
        mesh.Box(0, Face.Chin + 2.4f, Front + 0.28f, 0.5f, 0.18f, 0.18f, frame);
    }

    public static void Goggles(MeshBuilder mesh, Rgba glass)
    {
        mesh.Box(0, Top - 1.15f, 0, Half * 2 + 0.35f, 0.5f, Front * 2 + 0.3f, Paint.Coal, 0.12f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(side * 1.12f, Top - 0.7f, Front, pitch: 90))
            {
                // After pitch 90 local Y points forward and local Z down, so y is the distance
                // from the forehead, and the glint's z = -0.2 is above the middle of the glass.
                mesh.Column(0, 0, 0, 1.12f, 1.05f, 0.6f, Paint.Brass, 12);
                mesh.Column(0, 0.57f, 0, 0.84f, 0.84f, 0.08f, glass, 12);
                mesh.Box(-0.3f, 0.62f, -0.2f, 0.2f, 0.06f, 0.5f, Paint.White);
            }
    }

    /// <summary>A round hat with its brim to the front, or all round.</summary>
    public static void PeakedCap(MeshBuilder mesh, Rgba colour)
    {
        mesh.Box(0, Top - 0.7f, -0.1f, Half * 2 + 0.7f, 1.7f, Front * 2 + 0.7f, colour, 0.75f);
        mesh.Box(0, Top - 0.7f, Front + 0.75f, Half * 2 + 0.2f, 0.32f, 1.7f, colour.Shade(0.86f), 0.12f);
        mesh.Ball(0, Top + 1, -0.1f, 0.28f, colour.Shade(0.86f), 6);
    }

    public static void Helmet(MeshBuilder mesh, Rgba colour)
    {
        using (mesh.At(Matrix4x4.CreateTranslation(0, Top - 0.8f, 0)))
        {
            // Points are (radius, height) from the rim up. The last one lies on the axis and
            // closes the dome; the underside stays open.
            mesh.Turned([new(3.1f, 0), new(3.1f, 0.25f), new(2.75f, 0.4f), new(2.5f, 1.5f), new(1.4f, 2.3f), new(0, 2.4f)], colour, 12);
            mesh.Box(0, 1.5f, 0, 0.8f, 1.05f, 3.2f, colour.Shade(0.9f), 0.3f);
        }
    }

    public static void Beret(MeshBuilder mesh, Rgba colour)
    {
        // Moved towards +X and tipped the same way, so that it hangs over one side.
        using (mesh.At(0.5f, Top - 0.5f, -0.2f, roll: -13))
        {
            mesh.Turned([new(2.3f, 0), new(2.9f, 0.5f), new(2.6f, 1.1f), new(0.3f, 1.4f), new(0, 1.4f)], colour, 12);
            mesh.Column(0, 1.35f, 0, 0.14f, 0.1f, 0.5f, colour, 5);
        }
    }

    public static void BrimmedHat(MeshBuilder mesh, Rgba colour, Rgba band, float brim = 4, float high = 1.9f)
    {
        mesh.Column(0, Top - 0.75f, 0, brim, brim - 0.1f, 0.25f, colour, 14);
        mesh.Column(0, Top - 0.55f, 0, 2.6f, 2.2f, high, colour, 12, 0.35f);
        // 0.05 wider than the crown, so that it shows. It ends at Top + 0.05, so high has to
        // exceed 0.6 for the crown to rise above it.
        mesh.Column(0, Top - 0.5f, 0, 2.65f, 2.55f, 0.55f, band, 12);
    }

    /// <summary>
    /// spots must not be empty: its length is a divisor below, and zero throws a
    /// DivideByZeroException.
    /// </summary>
    public static void Headscarf(MeshBuilder mesh, Rgba colour, ReadOnlySpan<Rgba> spots)
    {
        Cap(mesh, colour, 2.9f, 0.75f);
        mesh.Box(0, Top - 0.8f, 0.1f, Half * 2 + 0.9f, 0.75f, Front * 2 + 0.75f, colour.Shade(0.9f), 0.2f);
        // Tied over the forehead, with both ends up.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(side * 0.3f, Top + 0.1f, Front + 0.2f, roll: -side * 38))
                mesh.Plate([new(-0.35f, 0), new(0.35f, 0), new(0.75f, 1.7f), new(0, 2.3f), new(-0.75f, 1.7f)], 0.45f, colour, 0.12f);
        mesh.Ball(0, Top + 0.1f, Front + 0.5f, 0.55f, colour.Shade(0.9f), 7);
        // i / 2 is a whole number, so the balls go in pairs, left and right, at z = 1.5, 0 and
        // -1.5.
        for (var i = 0; i < 6; i++) mesh.Ball(i % 2 == 0 ? -2.2f : 2.2f, Top - 0.1f + i * 0.1f, 1.5f - i / 2 * 1.5f, 0.42f, spots[i % spots.Length], 6);
        for (var i = 0; i < 4; i++) mesh.Box(-1.95f + i * 1.3f, Top - 0.65f, Front + 0.48f, 0.48f, 0.45f, 0.1f, spots[i % spots.Length], 0.06f);
    }
}

/*
 * Builds the interface signs out of a few flat shapes and registers them under their picture keys.
 * AddTo holds a table of keys and drawings; most drawings are short lambdas over Bar, Disc and
 * Arc, the longer ones are methods of their own. A drawing is made upright, round the origin and
 * looking along +Z, and AddTo then tilts it by Yaw and -Pitch in one place. Outlines handed to
 * Plate run against the clock as seen from the front, and a new one should do the same. Gear is
 * open to other classes and takes its own size and colour.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>White signs that the interface tints. They lie back so far that lamp and camera see them straight from the front.</summary>
static class SignModels
{
    /// <summary>From where they are seen.</summary>
    public const float Yaw = -14, Pitch = 50;

    /// <summary>
    /// White is for the main shape and Shade for details that must stay apart from it after
    /// tinting.
    /// </summary>
    static readonly Rgba White = Rgba.White, Shade = Rgba.Of(0xB9C2D6);

    public static void AddTo(ModelRecipes all)
    {
        // The loop wraps each drawing in the common tilt, so entries need not know the viewing
        // angle. Positive roll turns against the clock, which is why Back uses 90 and Next -90 on
        // a chevron that points up.
        foreach (var (key, draw) in (ReadOnlySpan<(string, Action<MeshBuilder>)>)
            [
                (PictureKeys.Close, mesh => { foreach (var roll in (ReadOnlySpan<float>)[45, -45]) Bar(mesh, 0, 0, 1.1f, 5.4f, roll); }),
                (PictureKeys.Menu, mesh => { foreach (var y in (ReadOnlySpan<float>)[-1.7f, 0, 1.7f]) Bar(mesh, 0, y, 5.2f, 0.95f); }),
                (PictureKeys.Back, mesh => Chevron(mesh, 90)), (PictureKeys.Next, mesh => Chevron(mesh, -90)), (PictureKeys.Up, mesh => Chevron(mesh, 0)),
                (PictureKeys.Down, mesh => Chevron(mesh, 180)),
                (PictureKeys.Plus, mesh => { Bar(mesh, 0, 0, 1.2f, 4.8f); Bar(mesh, 0, 0, 4.8f, 1.2f); }),
                (PictureKeys.Minus, mesh => Bar(mesh, 0, 0, 4.8f, 1.2f)),
                (PictureKeys.Check, mesh => { Bar(mesh, -1.25f, -0.45f, 1.1f, 2.7f, 45); Bar(mesh, 0.7f, 0.25f, 1.1f, 4.8f, -40); }),
                (PictureKeys.Lock, Lock),
                (PictureKeys.Info, mesh => { Disc(mesh, 0, 1.9f, 0.62f); Bar(mesh, 0, -0.8f, 1.05f, 3.2f); }),
                (PictureKeys.Alert, mesh => { Disc(mesh, 0, -1.9f, 0.68f); Bar(mesh, 0, 0.85f, 1.15f, 3.4f); }),
                (PictureKeys.Question, mesh => { Arc(mesh, 0, 1.1f, 1.25f, 0.85f, -70, 200); Bar(mesh, 0, -0.55f, 0.85f, 1.1f); Disc(mesh, 0, -2, 0.6f); }),
                (PictureKeys.Play, mesh => mesh.Plate([new(-1.6f, -2.4f), new(2.6f, 0), new(-1.6f, 2.4f)], 0.6f, White, 0.2f)),
                (PictureKeys.Copy, mesh => { mesh.Box(0.7f, -1.2f, -0.6f, 3.2f, 4, 0.4f, Shade, 0.12f);
                // The front sheet spans 0 to 0.4 in depth and the shaded one -0.8 to -0.4, so they
                // stay clearly apart where they overlap.
                mesh.Box(-0.7f, -2.8f, 0.2f, 3.2f, 4, 0.4f, White, 0.12f); }),
                (PictureKeys.Link, mesh => { foreach (var side in (ReadOnlySpan<float>)[-1, 1]) using (mesh.At(0, 0, 0, roll: -45)) using (
                mesh.At(0, side * 1.35f, 0)) { Arc(mesh, 0, side * 0.5f, 0.95f, 0.6f, side > 0 ? 0 : 180,
                180); foreach (var x in (ReadOnlySpan<float>)[-0.95f, 0.95f]) Bar(mesh, x, 0, 0.6f, 1.1f); } }),
                (PictureKeys.Percent, mesh => { Bar(mesh, 0, 0, 0.8f, 5.2f, -35);
                Arc(mesh, -1.5f, 1.3f, 0.8f, 0.55f, 0, 360); Arc(mesh, 1.5f, -1.3f, 0.8f, 0.55f, 0, 360); }),
                (PictureKeys.Clock, mesh => { Arc(mesh, 0, 0, 2.3f, 0.7f, 0, 360); Bar(mesh, 0, 0.7f, 0.55f, 1.7f); Bar(mesh, 0.5f, 0, 1.3f, 0.55f); }),
                (PictureKeys.Star, mesh => BoxModels.Star(mesh, 2.8f, 0.2f, White)),
                (PictureKeys.Sound, Sound),
                (PictureKeys.Music, mesh => { foreach (var side in (ReadOnlySpan<float>)[-1, 1]) { Disc(mesh, side * 1.3f - 0.4f, -1.7f, 0.8f);
                // The stems stand at -1.15 and 1.45, to the right of their heads. With half a stem
                // added on either side they reach from -1.4 to 1.7, which is just the width of the
                // beam on top.
                Bar(mesh, side * 1.3f + 0.15f, 0, 0.5f, 3.6f); } Bar(mesh, 0.15f, 1.6f, 3.1f, 0.9f); }),
                (PictureKeys.Person, mesh => { Disc(mesh, 0, 1.5f, 1.25f);
                mesh.Plate([new(-2.2f, -2.5f), new(2.2f, -2.5f), new(2, -0.9f), new(1.1f, 0), new(-1.1f, 0), new(-2, -0.9f)], 0.6f, White, 0.15f); }),
                (PictureKeys.Speech, mesh => { Bar(mesh, 0, 0.6f, 5.4f, 3.8f);
                mesh.Plate([new(-1.6f, -2.9f), new(0.6f, -0.9f), new(-1.5f, -0.9f)], 0.6f, White);
                foreach (var x in (ReadOnlySpan<float>)[-1.4f, 0, 1.4f]) mesh.Box(x, 0.25f, 0.36f, 0.75f, 0.75f, 0.1f, Shade); }),
                (PictureKeys.Wrench, Wrench),
                (PictureKeys.Arrow, mesh => { Bar(mesh, -0.7f, 0, 3.4f, 1.3f); mesh.Plate([new(0.6f, -2), new(3, 0), new(0.6f, 2)], 0.6f, White, 0.15f); }),
                (PictureKeys.Flask, mesh => { Bar(mesh, 0, 1.7f, 1.3f, 1.9f); Bar(mesh, 0, 2.6f, 2, 0.5f);
                // The shaded liquid shares its place with the white glass and differs in
                // thickness, 0.75 against 0.6, so its face stands out and the two don't fight for
                // the same plane. Shield and Flame use the same trick.
                mesh.Plate([new(-2.2f, -2.5f), new(2.2f, -2.5f), new(0.65f, 1), new(-0.65f, 1)], 0.6f, White,
                0.15f); mesh.Plate([new(-1.6f, -2.1f), new(1.6f, -2.1f), new(1, -0.8f), new(-1, -0.8f)], 0.75f, Shade); }),
                (PictureKeys.Lightning, mesh => { mesh.Plate([new(-1.4f, -0.5f), new(0.9f, -0.5f), new(1.1f, 2.9f), new(0, 2.9f)], 0.6f, White);
                // The zigzag has inward corners, so it is put together from two overlapping convex
                // plates.
                mesh.Plate([new(-0.9f, -2.9f), new(1.5f, 0.5f), new(-0.7f, 0.5f)], 0.6f, White); }),
                (PictureKeys.Weight, mesh => { mesh.Plate([new(-2.5f, -2.4f), new(2.5f, -2.4f), new(1.7f, 1), new(-1.7f, 1)], 0.6f, White, 0.15f);
                Arc(mesh, 0, 1.5f, 0.85f, 0.5f, 0, 360); }),
                (PictureKeys.Shield, mesh => { mesh.Plate([new(0, -2.9f), new(1.9f, -1), new(2.3f, 2.2f), new(0, 2.8f), new(-2.3f, 2.2f), new(-1.9f, -1)],
                0.6f, White, 0.2f); mesh.Plate([new(0, -2), new(1.2f, -0.7f), new(1.5f, 1.6f), new(0, 2)], 0.7f, Shade); }),
                (PictureKeys.Hand, Hand),
                (PictureKeys.Gear, mesh => Gear(mesh, 2.7f, 0.7f, White)),
                (PictureKeys.Trash, mesh => { mesh.Plate([new(-1.6f, -2.7f), new(1.6f, -2.7f), new(2, 1.2f), new(-2, 1.2f)], 0.5f, White, 0.12f);
                foreach (var x in (ReadOnlySpan<float>)[-0.9f, 0, 0.9f])
                mesh.Box(x, -2.1f, 0.5f, 0.32f, 2.7f, 0.1f, Shade); Bar(mesh, 0, 1.9f, 4.6f, 0.7f); Bar(mesh, 0, 2.5f, 1.4f, 0.5f); }),
                (PictureKeys.Flame, mesh => { mesh.Plate([new(0, -2.7f), new(1.7f, -1.9f), new(2, -0.3f), new(0.3f, 3), new(-1.9f, 0), new(-1.8f, -1.8f)],
                0.5f, White, 0.15f); mesh.Plate([new(0, -2.2f), new(0.9f, -1.5f), new(0.1f, 0.6f), new(-0.9f, -1.4f)], 0.6f, Shade); }),
                (PictureKeys.Coins, mesh => { foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-0.9f, 0.9f), (1, -0.6f)]) {
                // The x of a coin also sets its depth, -0.18 for the left one and 0.2 for the
                // right, so the right coin lies in front where they overlap.
                Disc(mesh, x, y, 1.8f, x * 0.2f); using (mesh.At(x, y, 0.36f + x * 0.2f)) mesh.Box(0, -0.9f, 0, 0.5f, 1.8f, 0.1f, Shade); } }),
                (PictureKeys.Load, mesh => Crate(mesh, 180)), (PictureKeys.Unload, mesh => Crate(mesh, 0)),
                (PictureKeys.Tray, mesh => { Bar(mesh, 0, -2, 5.4f, 0.9f);
                // The walls are centred at 2.3 and 0.8 wide, so their outer sides end at 2.7,
                // flush with the floor of 5.4.
                foreach (var x in (ReadOnlySpan<float>)[-2.3f, 2.3f])
                Bar(mesh, x, -0.8f, 0.8f, 2.6f); foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-0.8f, -0.7f), (0.9f, -0.7f), (0, 0.9f)]) mesh.Box(x,
                y - 0.7f, 0, 1.4f, 1.4f, 0.6f, Shade, 0.1f); }),
                (PictureKeys.Wheel, mesh => { Arc(mesh, 0, 0, 2.1f, 1, 0, 360);
                // A bar runs through the hub to both sides, so three of them at 0, 60 and 120
                // degrees give six spokes.
                Disc(mesh, 0, 0, 0.7f); for (var i = 0; i < 3; i++) Bar(mesh, 0, 0, 0.4f, 3.6f, i * 60); }),
                (PictureKeys.Angry, mesh => { foreach (var side in (ReadOnlySpan<float>)[-1, 1]) { Bar(mesh, side * 1.6f, 1.5f, 2.7f, 0.8f, side * 25);
                // The mouth runs from 20 to 160 degrees, the upper part of a circle, so its
                // corners hang down.
                Disc(mesh, side * 1.4f, 0.1f, 0.7f); } Arc(mesh, 0, -2.9f, 1.5f, 0.75f, 20, 140); }),
                (PictureKeys.Cycle, mesh => { foreach (var turn in (ReadOnlySpan<float>)[0, 180]) using (mesh.At(0, 0, 0, roll: turn)) {
                // The arc covers 20 to 150 degrees and its copy, half a turn on, 200 to 330, which
                // leaves two gaps of 50 degrees. The arrowhead is set by hand near the 150 degree
                // end, so it must move if the sweep changes.
                Arc(mesh, 0, 0, 2, 0.75f, 20, 130); using (mesh.At(-1.75f, 0.75f, 0, roll: 35)) mesh.Plate([new(-1.2f, 0.3f), new(0, -1.6f), new(1.2f, 0.3f)],
                0.6f, White); } }),
            ])
            all.Add(key, mesh => { using (mesh.At(0, 0, 0, Yaw, -Pitch)) draw(mesh); }, ModelRecipes.Studio);
    }

    /// <summary>
    /// A flat bar with cut corners. Unlike a Box, it is placed by its centre and rolls about it.
    /// </summary>
    static void Bar(MeshBuilder mesh, float x, float y, float width, float height, float roll = 0)
    {
        // The cut is 24 percent of the shorter side, for example 0.264 for a bar of 1.1 by 5.4.
        // Staying below half keeps the corners from crossing at any size.
        var b = MathF.Min(width, height) * 0.24f;
        var (w, h) = (width / 2, height / 2);
        using (mesh.At(x, y, 0, roll: roll))
            mesh.Plate([new(w - b, -h), new(w, b - h), new(w, h - b), new(w - b, h), new(b - w, h), new(-w, h - b), new(-w, b - h), new(b - w, -h)], 0.6f,
            White, 0.1f);
    }

    static void Disc(MeshBuilder mesh, float x, float y, float radius, float z = 0)
    {
        // A column stands along Y; the pitch of 90 lays its axis along Z so the round face looks
        // to the front.
        using (mesh.At(x, y, z, pitch: 90)) mesh.Column(0, 0, 0, radius, radius, 0.6f, White, 16, 0.08f);
    }

    /// <summary>A part of a ring, against the clock from three o'clock on.</summary>
    static void Arc(MeshBuilder mesh, float x, float y, float radius, float thickness, float from, float sweep)
    {
        // About one plate for 20 degrees, rounded down, but at least 4: a full ring gets 18, a
        // sweep of 290 gets 14 and one of 90 gets 4.
        var steps = Math.Max(4, (int)(sweep / 20));
        var (inner, outer) = (radius - thickness / 2, radius + thickness / 2);
        for (var i = 0; i < steps; i++)
        {
            var (sin, cos) = MathF.SinCos((from + sweep * i / steps) * MathF.PI / 180);
            // The end angle of a plate is worked out by the same formula as the start of the next
            // one, so neighbours share an edge exactly. Angles come in degrees and SinCos wants
            // radians.
            var (sin2, cos2) = MathF.SinCos((from + sweep * (i + 1) / steps) * MathF.PI / 180);
            using (mesh.At(x, y, 0)) mesh.Plate(
                [new(cos * inner, sin * inner), new(cos * outer, sin * outer), new(cos2 * outer, sin2 * outer), new(cos2 * inner, sin2 * inner)], 0.6f, White);
        }
    }

    static void Chevron(MeshBuilder mesh, float roll)
    {
        // The bars lean 45 degrees towards each other and meet at the top, so roll 0 points up and
        // the callers turn it from there.
        using (mesh.At(0, 0, 0, roll: roll)) foreach (var side in (ReadOnlySpan<float>)[-1, 1]) Bar(mesh, side * 1.15f, 0, 1.15f, 4.2f, side * 45);
    }

    static void Lock(MeshBuilder mesh)
    {
        Arc(mesh, 0, 0.9f, 1.35f, 0.65f, 0, 180);
        // The legs carry on the two ends of the half ring, so their x must match its radius of
        // 1.35. They reach down to 0.1, into the body that ends at 0.4.
        foreach (var x in (ReadOnlySpan<float>)[-1.35f, 1.35f]) Bar(mesh, x, 0.6f, 0.65f, 1);
        mesh.Box(0, -2.7f, 0.25f, 4.4f, 3.1f, 0.8f, White, 0.25f);
        // The body's face lies at 0.25 + 0.4 = 0.65 and the keyhole reaches 0.71, so it shows on
        // top of it.
        mesh.Box(0, -1.7f, 0.66f, 0.6f, 1.2f, 0.1f, Shade);
    }

    static void Sound(MeshBuilder mesh)
    {
        Bar(mesh, -2, 0, 1.3f, 1.9f);
        mesh.Plate([new(-1.7f, -0.8f), new(0.3f, -2.3f), new(0.3f, 2.3f), new(-1.7f, 0.8f)], 0.6f, White, 0.1f);
        // Both waves share the centre (0.3, 0) at the mouth of the speaker and open 45 degrees up
        // and down.
        Arc(mesh, 0.3f, 0, 1.4f, 0.5f, -45, 90);
        Arc(mesh, 0.3f, 0, 2.5f, 0.5f, -45, 90);
    }

    static void Wrench(MeshBuilder mesh)
    {
        using (mesh.At(0, 0, 0, roll: -45))
        {
            Bar(mesh, 0, -0.9f, 1.15f, 4);
            // From 125 degrees on, 290 degrees of ring leave the part between 55 and 125 open.
            // That gap is centred on 90, straight away from the handle.
            Arc(mesh, 0, 2, 1.15f, 0.95f, 125, 290);
        }
    }

    static void Hand(MeshBuilder mesh)
    {
        mesh.Box(0, -2.6f, 0.3f, 3, 2.8f, 0.6f, White, 0.2f);
        // The two middle fingers sit 0.35 higher; the step of 0.77 is wider than a finger's 0.66,
        // which keeps them apart.
        for (var i = 0; i < 4; i++) Bar(mesh, -1.15f + i * 0.77f, 0.9f + (i is 1 or 2 ? 0.35f : 0), 0.66f, 2.6f);
        Bar(mesh, 1.9f, -0.8f, 0.75f, 2.3f, -35);
    }

    /// <summary>
    /// The arrow's roll tells the signs apart: 180 points down into the box for Load, 0 up and out
    /// of it for Unload.
    /// </summary>
    static void Crate(MeshBuilder mesh, float arrow)
    {
        Bar(mesh, 0, -2.1f, 4.4f, 0.8f);
        foreach (var x in (ReadOnlySpan<float>)[-1.85f, 1.85f]) Bar(mesh, x, -1.2f, 0.75f, 2.4f);
        // Shaft and head reach from -1.8 to 1.8 about this point, so the arrow fills the same
        // space whichever way it is turned.
        using (mesh.At(0, 0.9f, 0, roll: arrow))
        {
            Bar(mesh, 0, -0.8f, 0.95f, 2);
            mesh.Plate([new(-1.5f, 0), new(1.5f, 0), new(0, 1.8f)], 0.6f, White, 0.1f);
        }
    }

    /// <summary>Upright, looking along +Z.</summary>
    public static void Gear(MeshBuilder mesh, float radius, float thickness, Rgba colour)
    {
        using (mesh.At(0, 0, 0, pitch: 90))
        {
            // The outline goes round a rectangle and returns to its first point, which closes the
            // ring on the inside too and leaves a hole of 0.36 of the radius.
            mesh.Turned([new(radius * 0.36f, thickness), new(radius * 0.36f, 0), new(radius * 0.78f, 0), new(radius * 0.78f, thickness),
                new(radius * 0.36f, thickness)], colour, 16);
            // Teeth reach from 0.65 to 1.05 of the radius. They bite into the ring, which ends at
            // 0.78, and stick out a little past the radius asked for: with 2.7 the gear goes out
            // to about 2.84.
            for (var i = 0; i < 8; i++) using (mesh.At(0, 0, 0, i * 45))
                mesh.Box(0, 0, radius * 0.85f, radius * 0.36f, thickness, radius * 0.4f, colour, radius * 0.04f);
        }
    }
}

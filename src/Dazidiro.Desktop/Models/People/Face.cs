/*
 * Draws a person's bust from boxes: Bust calls Chest and Head, and Head adds eyes, brows and mouth
 * as a Mood asks. Chest and Head can also be drawn apart. Box takes the middle in x and z but the
 * bottom in y, so the head starts at Chin and is Top - Chin high. The flat features lie a few
 * hundredths before the front plane, and details on them a little further out, so that surfaces do
 * not coincide.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>What a face does. Brows rise (above 0) or frown, one of them by itself for a smirk.</summary>
readonly record struct Mood(Eyes Eyes, Mouth Mouth, float Brows = 0, bool OneBrow = false)
{
    /// <summary>
    /// Equal to default(Mood), since Open and Smile come first in their enums.
    /// </summary>
    public static readonly Mood Calm = new(Eyes.Open, Mouth.Smile);
}

enum Eyes { Open, Wide, Shut, Proud, Aside, Up }

enum Mouth { Smile, Grin, Talk, Flat, Round, Whistle, Smirk, Down }

/// <summary>
/// A person from the chest up, looking along +Z: shoulders on y = 0, the head from <see cref="Chin"/> to <see cref="Top"/>.
/// Hair, hats and clothes lean on these numbers.
/// </summary>
static class Face
{
    public const float Chin = 3.2f, Top = 7.6f, Half = 2.2f, Front = 2.05f;
    static readonly Rgba Ink = Rgba.Of(0x2B3350);

    public static void Bust(MeshBuilder mesh, Rgba skin, Rgba clothes, Mood mood)
    {
        Chest(mesh, clothes);
        Head(mesh, skin, mood);
    }

    public static void Chest(MeshBuilder mesh, Rgba clothes) => mesh.Box(0, 0, 0, 6, 3, 3.6f, clothes, 0.8f);

    public static void Head(MeshBuilder mesh, Rgba skin, Mood mood)
    {
        // The neck runs from 2.6 to 3.5 and so reaches into both the chest, which ends at 3, and
        // the head, which starts at 3.2.
        mesh.Column(0, 2.6f, -0.1f, 1.1f, 1.1f, 0.9f, skin.Shade(0.9f), 8);
        mesh.Box(0, Chin, 0, Half * 2, Top - Chin, Front * 2, skin, 0.75f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * (Half + 0.1f), Chin + 1.5f, -0.1f, 0.5f, 1.1f, 0.9f, skin, 0.16f);
        mesh.Box(0, Chin + 1.55f, Front + 0.15f, 0.6f, 0.7f, 0.5f, skin.Shade(0.94f), 0.14f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            Eye(mesh, side, mood.Eyes);
            mesh.Box(side * 1.15f, Chin + 1.1f, Front, 0.55f, 0.36f, 0.06f, Rgba.Lerp(skin, Rgba.Of(0xE0605A), 0.22f));
            // OneBrow keeps the brow at x below 0 at rest; the one that moves is on the side where
            // Mouth.Smirk lifts.
            var rise = mood.OneBrow && side < 0 ? 0 : mood.Brows;
            // A frown tilts without shifting: Brows = -1 rolls the inner ends down by 20 degrees.
            // Brows = 1 lifts by 0.35 and tilts 5 degrees the other way.
            using (mesh.At(side * 1, Chin + 3.1f + MathF.Max(0, rise) * 0.35f, Front + 0.04f, roll: side * (rise < 0 ? -rise * 20 : -rise * 5)))
                mesh.Box(0, 0, 0, 0.95f, 0.2f, 0.14f, Ink.Shade(0.9f));
        }
        Speak(mesh, mood.Mouth, skin);
    }

    static void Eye(MeshBuilder mesh, float side, Eyes eyes)
    {
        var (x, y, z) = (side * 1f, Chin + 2.1f, Front + 0.02f);
        switch (eyes)
        {
            case Eyes.Shut:
                // Two bars tilted against each other make an arch with its peak in the middle.
                foreach (var part in (ReadOnlySpan<float>)[-1, 1])
                    using (mesh.At(x + part * 0.2f, y + 0.25f, z, roll: -part * 28)) mesh.Box(0, 0, 0, 0.5f, 0.16f, 0.1f, Ink);
                break;
            case Eyes.Wide:
                mesh.Box(x, y - 0.2f, z, 0.95f, 1.1f, 0.08f, Paint.White, 0.05f);
                mesh.Box(x, y + 0.1f, z + 0.06f, 0.42f, 0.5f, 0.08f, Ink);
                break;
            case Eyes.Aside or Eyes.Up:
                mesh.Box(x, y, z, 0.85f, 0.8f, 0.08f, Paint.White, 0.05f);
                // Both eyes shift the same way, so they look in one direction. For Up the pupil
                // ends at 0.38 + 0.42 = 0.8, the upper edge of the white.
                mesh.Box(x + (eyes == Eyes.Aside ? 0.2f : 0.1f), y + (eyes == Eyes.Up ? 0.38f : 0.1f), z + 0.06f, 0.42f, 0.42f, 0.08f, Ink);
                break;
            default:
                mesh.Box(x, y, z, 0.52f, 0.78f, 0.1f, Ink, 0.05f);
                mesh.Box(x + 0.1f, y + 0.48f, z + 0.06f, 0.16f, 0.18f, 0.06f, Paint.White);
                break;
        }
    }

    static void Speak(MeshBuilder mesh, Mouth mouth, Rgba skin)
    {
        var (lip, y, z) = (Rgba.Lerp(skin, Rgba.Of(0x8C2F3A), 0.62f), Chin + 0.75f, Front + 0.02f);
        switch (mouth)
        {
            case Mouth.Grin:
                mesh.Box(0, y - 0.34f, z, 1.75f, 0.85f, 0.06f, Rgba.Of(0x7A2A36), 0.05f);
                mesh.Box(0, y + 0.2f, z + 0.04f, 1.5f, 0.26f, 0.06f, Paint.White);
                mesh.Box(0, y - 0.3f, z + 0.04f, 1, 0.24f, 0.06f, Rgba.Of(0xE07A82), 0.04f);
                break;
            case Mouth.Round:
                mesh.Box(0, y - 0.3f, z, 0.85f, 0.95f, 0.08f, Rgba.Of(0x7A2A36), 0.06f);
                break;
            case Mouth.Flat:
                mesh.Box(0, y, z, 1.2f, 0.2f, 0.08f, lip);
                break;
            case Mouth.Smirk:
                mesh.Box(-0.2f, y, z, 0.8f, 0.2f, 0.08f, lip);
                using (mesh.At(0.42f, y + 0.1f, z, roll: 30)) mesh.Box(0, 0, 0, 0.65f, 0.2f, 0.08f, lip);
                break;
            default:
                // Values without a case of their own come here and curve upwards, save Down. A
                // smile has its middle at y - 0.1 and its ends at y + 0.06, rolled by 35 degrees;
                // Down flips these signs.
                var bend = mouth == Mouth.Down ? -1 : 1;
                mesh.Box(0, y - bend * 0.1f, z, 0.8f, 0.2f, 0.08f, lip);
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    using (mesh.At(side * 0.58f, y + bend * 0.06f, z, roll: side * bend * 35)) mesh.Box(0, -0.05f, 0, 0.5f, 0.2f, 0.08f, lip);
                break;
        }
    }
}

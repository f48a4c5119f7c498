/*
 * Builds Mr Gloss from simple solids for one expression. Gloss lays down the trunk first, then
 * opens a tilted frame at the neck so that GlossHead and the hat move as one, and last poses an
 * arm and its prop outside that frame, in body coordinates. The expression picks angles, heights
 * and props; no state is kept between calls. GlossHead leaves the hat to its caller, because
 * GlossActs uses the same head for scenes.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

// Mr Gloss sells everything new, his hat included: the price tag is still on it.
static partial class SpeakerModels
{
    static void Gloss(MeshBuilder mesh, Expression expression)
    {
        var (suit, tie) = (White, Paint.Blue);
        // A closed jacket makes Body leave out the shirt and shorten the lapels, which clears the
        // front for buttons at y 0.5, -0.8 and -2.1.
        var isButtoned = expression == Expression.Angry;
        Body(mesh, suit, Mist, suit.Shade(0.88f), isButtoned);
        if (isButtoned) for (var i = 0; i < 3; i++) mesh.Ball(0, 0.5f - i * 1.3f, Chest + 0.1f, 0.36f, Paint.Gold, 10);
        BowTie(mesh, tie);
        var tilt = expression switch { Expression.Happy => 7, Expression.CountSmirk => 5, _ => 0 };
        // Negative pitch lifts the chin: he looks down his nose at -11 by default and lowers his
        // brow only in anger, at 5.
        var chinUp = expression switch { Expression.Default => -11, Expression.Explaining => -5, Expression.Angry => 5, _ => 0 };
        using (mesh.At(0, Neck, 0, roll: tilt, pitch: chinUp))
        {
            GlossHead(mesh, expression);
            // The happy pose draws the hat at half size over his raised hand instead, so a picture
            // has one hat.
            if (expression != Expression.Happy)
            {
                var (height, isShocked) = (expression is Expression.Shocked or Expression.CountSmirk ? 4.95f : 4.6f, expression == Expression.Shocked);
                // This frame nests in that of the head: the hat first follows the neck, then adds
                // its own lean of 8 degrees when he is shocked.
                using (mesh.At(0, height, 0, roll: isShocked ? 8 : 0)) Hat(mesh, isShocked);
            }
        }

        // Arm finds the shoulder from the sign of the elbow's x, and a prop knows nothing of the
        // hand. Move the hand and its prop together.
        switch (expression)
        {
            case Expression.Explaining:
                using (mesh.At(2.7f, -1.2f, 4.2f, yaw: -8, pitch: -8)) Catalogue(mesh);
                Arm(mesh, suit.Shade(0.96f), Peach, new(4.4f, -2.4f, 1.6f), new(5.3f, -0.2f, 4.4f));
                break;
            case Expression.CountSmirk:
                Arm(mesh, suit.Shade(0.96f), Peach, new(4.6f, -1.6f, 1.6f), new(1.7f, 0.7f, 3.5f));
                break;
            case Expression.Angry:
                Arm(mesh, suit.Shade(0.96f), Peach, new(4.6f, -1.9f, 1.6f), new(0.95f, -0.7f, 3.1f));
                break;
            case Expression.Happy:
                using (mesh.At(4.6f, 5.6f, 1.6f, roll: -16, scale: 0.5f)) Hat(mesh, false);
                Arm(mesh, suit.Shade(0.96f), Peach, new(4.8f, 0.2f, 0.8f), new(4.8f, 4.3f, 1.6f));
                break;
            case Expression.Shocked:
                Arm(mesh, suit.Shade(0.96f), Peach, new(4.6f, -0.9f, 1.2f), new(3.9f, 1.6f, 2.8f));
                break;
            default:
                Arm(mesh, suit.Shade(0.96f), Peach, new(4.5f, -2, 1.4f), new(1.9f, -0.4f, 2.9f));
                break;
        }
    }

    /// <summary>His hat hides his hair, until he takes it off.</summary>
    static void GlossHead(MeshBuilder mesh, Expression expression)
    {
        TalkingFace.Draw(mesh, Peach, Chestnut, expression, expression == Expression.Default ? Eyes.Proud : null);
        Moustache(mesh, expression switch { Expression.Shocked => 20, Expression.Happy => 16, Expression.Angry => -22, _ => 6 });
        mesh.Soft(0, 1.9f, -1, 6.6f, 3.3f, 3.9f, 1.2f, Chestnut);
        if (expression == Expression.Happy) Knots(mesh);
    }

    static void BowTie(MeshBuilder mesh, Rgba colour)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(side * 0.95f, 0.65f, Chest + 0.6f, roll: side * 9)) mesh.Soft(0, 0, 0, 1.5f, 1.3f, 0.6f, 0.28f, colour);
        // The knot sits 0.2 further forward than the wings, so it covers the place where they
        // meet.
        mesh.Soft(0, 0.95f, Chest + 0.8f, 0.6f, 0.75f, 0.6f, 0.25f, colour.Shade(0.8f));
    }

    /// <param name="up">Degrees to which its tips rise.</param>
    static void Moustache(MeshBuilder mesh, float up)
    {
        // The root stays at y 1.72 while middle and tip swing with the angle. At 20 degrees the
        // sine is 0.34 and the tip reaches 1.72 + 0.62 + 0.25 = 2.59; at -22 it drops to 1.30. The
        // fixed 0.25 keeps a curl even at 0.
        var (sin, cos) = MathF.SinCos(up * MathF.PI / 180);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Line(TalkingFace.Front + 0.16f, 0.44f, Chestnut, new(side * 0.3f, 1.72f), new(side * (0.3f + cos), 1.6f + sin * 0.9f),
                new(side * (0.3f + 1.75f * cos), 1.72f + sin * 1.8f + 0.25f));
    }

    /// <summary>What a hat does to hair.</summary>
    static void Knots(MeshBuilder mesh)
    {
        mesh.Soft(0, 4.3f, -0.2f, 6.6f, 1.9f, 5.5f, 0.9f, Chestnut);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-2.9f, 5.3f, 1), (-1.7f, 6.2f, 1.15f), (0.1f, 6.3f, 1.25f),
            (1.8f, 6.2f, 1.05f), (3, 5.2f, 1), (-3.5f, 3.9f, 0.75f), (3.4f, 3.9f, 0.75f)])
            mesh.Ball(x, y, 0.5f, size, Chestnut.Shade(x > 0 ? 1.08f : 0.95f), 10);
        foreach (var (x, y, roll) in (ReadOnlySpan<(float, float, float)>)[(-1.2f, 7.7f, 18), (1, 7.9f, -14), (-3.4f, 6.6f, 50)])
            using (mesh.At(x, y, 0.5f, pitch: 90, roll: roll)) mesh.Ring(0, 0, 0, 0.72f, 0.27f, Chestnut.Shade(1.15f), 12, 6);
    }

    static void Hat(MeshBuilder mesh, bool tagSpins)
    {
        mesh.Column(0, 0, 0, 4.4f, 4.5f, 0.4f, White, 24, 0.1f);
        mesh.Column(0, 0.3f, 0, 3.35f, 3, 3, White, 20, 0.6f);
        // The band is 0.07 wider than the foot of the crown and narrows with it, so its colour
        // stays outside the white.
        mesh.Column(0, 0.35f, 0, 3.42f, 3.35f, 0.95f, Paint.Blue, 20);
        // The tag hangs at the edge of the brim: (3.5, 2.7) lies 4.42 from the middle, and the
        // brim's radius begins at 4.4.
        using (mesh.At(3.5f, 0.1f, 2.7f, roll: tagSpins ? 62 : 8))
        {
            mesh.Beam(new(0, 0.1f, 0), new(0.1f, -0.7f, 0), 0.14f, Paint.Coal);
            mesh.Soft(0.1f, -2.9f, 0, 1.7f, 2.2f, 0.3f, 0.14f, Paint.Yellow);
            mesh.Oval(0.1f, -1.1f, 0.17f, 0.2f, 0.2f, Paint.Coal);
            foreach (var y in (ReadOnlySpan<float>)[-1.75f, -2.35f]) mesh.Line(0.17f, 0.26f, Paint.Coal, new(-0.35f, y), new(0.55f, y));
        }
        if (!tagSpins) return;
        // Two strokes of 80 degrees on opposite sides, from -100 to -20 and from 80 to 160, show
        // the swing.
        foreach (var turn in (ReadOnlySpan<float>)[0, 180]) using (mesh.At(4.6f, -0.7f, 3.6f)) mesh.Arc(0, 0, 0, 2, 2, turn - 100, turn - 20, 0.24f,
            Paint.Cream);
    }

    static void Catalogue(MeshBuilder mesh)
    {
        // Each half is 2.9 wide and centred 1.45 from the middle, so the covers meet at x 0, the
        // axis about which both fold. Fronts step forward from cover (0.1) over page (0.22) to
        // print (0.26); at equal depth they would flicker.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(0, 0, 0, yaw: -side * 16))
            {
                mesh.Box(side * 1.45f, 0, 0, 2.9f, 3.9f, 0.2f, Paint.Blue);
                mesh.Box(side * 1.4f, 0.2f, 0.12f, 2.6f, 3.5f, 0.2f, White);
                mesh.Patch(0.26f, side < 0 ? Paint.Gold : Rgba.Of(0x8FD0F0), new(side * 1.4f - 0.95f, 1.5f), new(side * 1.4f + 0.95f, 1.5f),
                    new(side * 1.4f + 0.95f, 3.3f), new(side * 1.4f - 0.95f, 3.3f));
                mesh.Line(0.26f, 0.22f, Paint.Steel, new(side * 1.4f - 0.8f, 0.9f), new(side * 1.4f + 0.8f, 0.9f));
            }
    }
}

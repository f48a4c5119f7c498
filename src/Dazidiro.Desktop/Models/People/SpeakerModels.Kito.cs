/*
 * Builds Kito from simple solids for one expression. Kito draws trunk, head and scarf, then a
 * switch adds the arms and props of the mood. KitoHead puts the helmet on by itself, so the actor
 * made by KitoActs wears it too. Scarf, cloud and props stay outside the tilted frame of the head
 * and keep their place when it leans. The props are drawn about their own origins, which lets
 * Letter serve at several sizes and angles.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

// Kito rides the post round. He is delighted before he has read what the letter says.
static partial class SpeakerModels
{
    static void Kito(MeshBuilder mesh, Expression expression)
    {
        var (jacket, scarf) = (Paint.Teal, Paint.Red);
        Body(mesh, jacket, Paint.Cream, Paint.Yellow);
        var tilt = expression switch { Expression.Happy => -5, Expression.CountSmirk => 8, Expression.Explaining => -4, Expression.Default => 3, _ => 0 };
        using (mesh.At(0, Neck, 0, roll: tilt, pitch: expression == Expression.CountSmirk ? -8 : 0)) KitoHead(mesh, expression);
        // The wrap reaches from y 1.1 to 2.8 and so hides the joint at the neck (2.1), however the
        // head tilts.
        mesh.Soft(0, 1.1f, 0.2f, 5.4f, 1.7f, 4.9f, 0.8f, scarf);
        if (expression == Expression.Shocked)
        {
            // It stands up like a cat's tail.
            Vector3[] tail = [new(-2.4f, 2, -0.5f), new(-4.2f, 3, -0.5f), new(-4.5f, 5.2f, -0.5f), new(-3.9f, 7, -0.5f), new(-4.6f, 8.8f, -0.5f)];
            // Four beams join the five points, alternately darker and lighter so that the folds
            // show.
            for (var i = 1; i < tail.Length; i++) mesh.Beam(tail[i - 1], tail[i], 1.35f, scarf.Shade(i % 2 == 0 ? 1 : 0.9f), 10);
            // A ball at each point, with about half the beam's width as its radius, fills the
            // notch where two beams meet at an angle.
            foreach (var point in tail) mesh.Ball(point.X, point.Y, point.Z, 0.66f, scarf.Shade(0.95f), 10);
        }
        else using (mesh.At(-1.4f, -1.9f, 2.35f, roll: -6)) mesh.Soft(0, 0, 0, 1.6f, 3.6f, 0.6f, 0.25f, scarf.Shade(0.9f));

        switch (expression)
        {
            case Expression.Explaining:
                // The rolls of the map lie 3.6 to either side of x 0.4, at 4 and -3.2; the hands
                // below go to 4.1 and -3.3. A negative elbow x gives the second arm the other
                // shoulder.
                using (mesh.At(0.4f, -1.9f, 3.6f, pitch: -12)) PostMap(mesh);
                Arm(mesh, jacket, Umber, new(4.4f, -2.2f, 1.6f), new(4.1f, -0.2f, 3.9f));
                Arm(mesh, jacket, Umber, new(-4.2f, -2.2f, 1.6f), new(-3.3f, -0.2f, 3.9f));
                break;
            case Expression.Happy:
                foreach (var (x, y, roll) in (ReadOnlySpan<(float, float, float)>)
                    [(-4.6f, 8.1f, 24), (-1.5f, 9.3f, -12), (2.2f, 9.1f, 16), (5, 7.2f, -22)])
                    using (mesh.At(x, y, 1, roll: roll)) Letter(mesh);
                Arm(mesh, jacket, Umber, new(4.6f, 0.6f, 0.6f), new(4.9f, 4.6f, 0.8f));
                Arm(mesh, jacket, Umber, new(-4.3f, 0.6f, 0.6f), new(-4.5f, 4.6f, 0.8f));
                break;
            case Expression.Angry:
                using (mesh.At(2.2f, -1.7f, 4.2f, roll: 5, scale: 1.5f)) Letter(mesh);
                // Foot, grip and fist overlap in height: the red foot ends at 0.5, the wood runs
                // from 0.4 to 1.7, and the fist closes around its upper end.
                mesh.Soft(2.4f, -0.1f, 4.5f, 1.7f, 0.6f, 0.9f, 0.2f, Paint.Red);
                mesh.Soft(2.4f, 0.4f, 4.5f, 0.7f, 1.3f, 0.7f, 0.3f, Paint.Wood);
                Arm(mesh, jacket, Umber, new(4.8f, 0.2f, 1.8f), new(2.6f, 1.7f, 4.3f));
                foreach (var (x, y, roll) in (ReadOnlySpan<(float, float, float)>)[(0.3f, 0.9f, 50), (5, -0.1f, -62)])
                    using (mesh.At(x, y, 4.8f, roll: roll)) mesh.Soft(0, 0, 0, 0.26f, 0.9f, 0.2f, 0.1f, Paint.Cream);
                break;
            case Expression.Shocked:
                Arm(mesh, jacket, Umber, new(4.6f, -0.6f, 1), new(4.3f, 2.2f, 2.6f));
                break;
            // Default and CountSmirk share the ride; only the daydream adds a cloud.
            default:
                Handlebar(mesh);
                Arm(mesh, jacket, Umber, new(4.6f, -2, 1.2f), new(3.4f, -0.45f, 3.3f));
                if (expression == Expression.CountSmirk) Cloud(mesh);
                break;
        }
    }

    static void KitoHead(MeshBuilder mesh, Expression expression)
    {
        var isDreaming = expression == Expression.CountSmirk;
        TalkingFace.Draw(mesh, Umber, Raven, expression, isDreaming ? Eyes.Up : null, isDreaming ? Mouth.Whistle : null);
        mesh.Soft(0, 2, -1, 6.6f, 3, 3.8f, 1.2f, Raven);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Beam(new(side * 3.05f, 4.2f, 0.6f), new(side * 2.5f, 0.4f, 1.4f), 0.32f, Raven.Shade(1.15f));
        // Raised brows need room, so the helmet sits 0.4 higher in these two moods.
        using (mesh.At(0, expression is Expression.Shocked or Expression.CountSmirk ? 4.9f : 4.5f, -0.1f)) BicycleHelmet(mesh);
    }

    static void Cloud(MeshBuilder mesh)
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(4.1f, 9.1f, 0.8f), (5.1f, 9.4f, 1), (5.9f, 9, 0.7f), (5, 8.8f, 0.8f)])
            mesh.Ball(x, y, -1, size, White, 12, 0.8f);
    }

    static void BicycleHelmet(MeshBuilder mesh)
    {
        // The flattening in depth covers shell, rim and ribs alike, so they keep fitting each
        // other.
        using (mesh.At(Matrix4x4.CreateScale(1, 1, 0.92f)))
        {
            // Points are radius and height, from the rim up; the last radius of 0 closes the top.
            mesh.Turned([new(3.45f, 0), new(3.45f, 0.7f), new(3.15f, 1.55f), new(2.5f, 2.3f), new(1.4f, 2.8f), new(0, 2.95f)], Rgba.Of(0x2C5F66), 16);
            mesh.Turned([new(3.5f, -0.15f), new(3.8f, 0.05f), new(3.8f, 0.6f), new(3.5f, 0.85f)], Paint.Teal, 16);
            // Ribs, over the top from front to back, with air between them.
            foreach (var x in (ReadOnlySpan<float>)[-2.35f, -0.8f, 0.8f, 2.35f])
            {
                // Measured near the rib's inner edge, where the dome is higher than at its middle.
                var inner = MathF.Abs(x) - 0.5f;
                // Away from the middle a round dome is cut in a smaller arc, so the rib shrinks by
                // the same share. At x 0.8 inner is 0.3 and the factor 0.996; at 2.35 it is 1.85
                // and 0.848, which lowers the top from 3.15 to 2.67. Keep inner below about 3.49,
                // or the root has no real value.
                var slice = MathF.Sqrt(1 - inner * inner / 12.2f);
                Vector2[] rise = [new(3.7f, 0.62f), new(3.66f, 1.1f), new(3.3f, 1.8f), new(2.55f, 2.65f), new(1.4f, 3.15f)];
                // The outline climbs the front half, then takes the same points backwards with
                // their sign turned to descend behind. Without the reversal it would cross itself.
                mesh.Profile(x, 1.08f, [.. rise.Select(point => point * slice),
                    .. rise.Reverse().Select(point => new Vector2(-point.X, point.Y) * slice)], Paint.Lamp, 0.12f);
            }
        }
    }

    static void Handlebar(MeshBuilder mesh)
    {
        mesh.Beam(new(-1, -2, 4), new(2.2f, -1, 3.6f), 0.6f, Paint.Silver, 10);
        // The grip starts where the bar ends and is thicker, so it swallows the end of the bar.
        mesh.Beam(new(2.2f, -1, 3.6f), new(5.6f, -0.9f, 3.2f), 0.95f, Paint.Coal, 10);
        using (mesh.At(1.7f, -0.9f, 3.9f)) mesh.Turned([new(1.15f, 0), new(1.1f, 0.45f), new(0.8f, 0.9f), new(0.3f, 1.15f), new(0, 1.15f)], Paint.Gold, 16);
        mesh.Ball(1.7f, 0.35f, 3.9f, 0.24f, Paint.Brass, 8);
    }

    static void PostMap(MeshBuilder mesh)
    {
        var paper = Rgba.Of(0xF8EED6);
        // The front of the paper is at z 0.08. Land and water lie at 0.1, the route at 0.12 and
        // the cross at 0.13, so each covers the one before.
        mesh.Box(0, 0, 0, 7, 4, 0.16f, paper);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Column(side * 3.6f, -0.15f, 0.1f, 0.42f, 0.42f, 4.3f, paper.Shade(0.9f), 12);
        mesh.Oval(-1.7f, 2.6f, 0.1f, 1.1f, 0.75f, Rgba.Of(0xA8D88A));
        mesh.Oval(1.6f, 1.2f, 0.1f, 1.2f, 0.7f, Rgba.Of(0x9AD2EC));
        // Each dash is 0.35 long in a step of 0.8. Taking the sine 0.4 further on for its end
        // makes the dashes follow one wave, which stops at x 1.65, short of the cross at 1.9.
        for (var i = 0; i < 5; i++) mesh.Line(0.12f, 0.26f, Paint.Orange, new(-1.9f + i * 0.8f, 1.1f + MathF.Sin(i) * 0.5f),
            new(-1.55f + i * 0.8f, 1.2f + MathF.Sin(i + 0.4f) * 0.5f));
        mesh.Line(0.13f, 0.34f, Paint.Red, new(1.9f, 2.4f), new(2.7f, 3.2f));
        mesh.Line(0.13f, 0.34f, Paint.Red, new(1.9f, 3.2f), new(2.7f, 2.4f));
    }

    static void Letter(MeshBuilder mesh)
    {
        mesh.Box(0, 0, 0, 2.3f, 1.5f, 0.16f, White);
        mesh.Line(0.1f, 0.14f, Rgba.Of(0xAEBBD2), new(-1.05f, 1.4f), new(0, 0.6f), new(1.05f, 1.4f));
        // The seal covers the point of the flap at y 0.6.
        mesh.Oval(0, 0.62f, 0.13f, 0.3f, 0.3f, Paint.Red);
    }
}

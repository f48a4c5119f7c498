/*
 * Builds Marga from simple solids for one expression. Marga sets the trunk, lets MargaHead draw
 * face, hair, cap and plait in a tilted frame at the neck, then adds an arm with a mug or, when
 * she explains, a spanner. The mug carries the mood by its tilt, its drops or its steam. Mug and
 * Spanner are drawn upright about their own origins, and the caller tilts them into the hand.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

// Marga mends and drinks tea. Her mug tells more than she does.
static partial class SpeakerModels
{
    static void Marga(MeshBuilder mesh, Expression expression)
    {
        var jacket = Paint.Orange;
        Body(mesh, jacket, Paint.Cream, jacket.Shade(0.82f));
        var tilt = expression switch { Expression.Happy => 5, Expression.CountSmirk => -6, Expression.Explaining => 3, _ => 0 };
        using (mesh.At(0, Neck, 0, roll: tilt, pitch: expression == Expression.Angry ? 6 : 0)) MargaHead(mesh, expression);

        switch (expression)
        {
            case Expression.Explaining:
                using (mesh.At(4.2f, 2.2f, 3, roll: -11)) Spanner(mesh);
                Arm(mesh, jacket, Ivory, new(4.7f, -1, 1.2f), new(4.3f, 2, 2.2f));
                break;
            case Expression.Shocked:
                using (mesh.At(3.8f, 0.9f, 3.4f, roll: -24)) Mug(mesh);
                // The drops have the colour of the tea in Mug; change both together.
                foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(5.2f, 3.6f, 0.46f), (5.9f, 2.9f, 0.32f), (4.7f, 4.7f, 0.34f)])
                    mesh.Ball(x, y, 3.4f, size, Rgba.Of(0xB5763E), 8);
                Arm(mesh, jacket, Ivory, new(4.4f, -1.6f, 1.2f), new(3.6f, 0.9f, 2.6f));
                break;
            case Expression.Happy:
                using (mesh.At(4.2f, 2.4f, 3.2f, roll: 8)) Mug(mesh);
                Arm(mesh, jacket, Ivory, new(4.5f, -0.8f, 1.2f), new(4.1f, 2.6f, 2.3f));
                break;
            default:
                using (mesh.At(3, -0.7f, 4)) Mug(mesh);
                // Steam starts at the rim, which is at about y 1.3, and swells on its way up
                // before the last puff shrinks.
                if (expression == Expression.Angry)
                    foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)
                        [(3, 1.7f, 0.5f), (3.7f, 2.6f, 0.68f), (4.4f, 3.9f, 0.9f), (3.9f, 5.5f, 0.7f)])
                        mesh.Ball(x, y, 4, size, White, 12);
                Arm(mesh, jacket, Ivory, new(4.3f, -2.2f, 1.4f), new(2.6f, -0.3f, 3.1f));
                break;
        }
    }

    static void MargaHead(MeshBuilder mesh, Expression expression)
    {
        TalkingFace.Draw(mesh, Ivory, Grey.Shade(0.72f), expression);
        mesh.Soft(0, 1.6f, -0.9f, 6.7f, 4.2f, 4, 1.4f, Grey);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Soft(side * 2.75f, 2.9f, 1.2f, 0.8f, 1.8f, 1.6f, 0.35f, Grey.Shade(1.1f));
        // The cap jumps to 5.95 here; this hair, from 4.3 to 6.1, reaches up into it so that no
        // gap opens.
        if (expression == Expression.Shocked) mesh.Soft(0, 4.3f, -0.25f, 6.5f, 1.8f, 5.4f, 0.85f, Grey.Shade(1.1f));
        // The cap goes up with the brows.
        var height = expression switch { Expression.Shocked => 5.95f, Expression.Angry => 4.55f, Expression.CountSmirk => 5.05f, _ => 4.75f };
        using (mesh.At(0, height, 0, roll: expression == Expression.Shocked ? -13 : 0)) FlatCap(mesh);
        // The plait hangs over her other shoulder.
        for (var i = 0; i < 5; i++)
            mesh.Ball(-3.15f + i * 0.12f, 1.2f - i * 1.05f, 1.4f + i * 0.22f, 0.78f - i * 0.04f, Grey.Shade(i % 2 == 0 ? 1.08f : 0.94f), 10, 0.85f);
        // The last ball of the plait is at about (-2.67, -3, 2.28) with radius 0.62, so this band
        // overlaps its end. Another count or step in the loop means moving the band as well.
        mesh.Ball(-2.6f, -3.7f, 2.5f, 0.5f, Paint.Red, 8);
    }

    static void FlatCap(MeshBuilder mesh)
    {
        mesh.Soft(0, 0, -0.2f, 6.9f, 2.7f, 6.3f, 1.6f, Paint.Yellow, edge: 1.1f);
        using (mesh.At(0, 0.1f, 2.7f, pitch: -5)) mesh.Soft(0, 0, 0.7f, 5.7f, 0.5f, 3, 0.25f, Paint.Orange);
        mesh.Ball(0, 2.65f, -0.35f, 0.4f, Paint.Orange, 8);
        // The front of the cap is at z 2.95; the badge and its centre lie 0.02 and 0.04 before it,
        // or they would sink in.
        mesh.Oval(0, 1.35f, 2.97f, 0.62f, 0.62f, Paint.Cream);
        mesh.Oval(0, 1.35f, 2.99f, 0.3f, 0.3f, Paint.Orange);
    }

    static void Spanner(MeshBuilder mesh)
    {
        mesh.Soft(0, -1.4f, 0, 0.85f, 4.6f, 0.6f, 0.25f, Paint.Silver);
        // Each jaw has two pieces rolled opposite ways: the lower leads outwards, the upper turns
        // back, which leaves the mouth open at the top.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            using (mesh.At(side * 0.55f, 2.7f, 0, roll: -side * 24)) mesh.Soft(0, 0, 0, 0.75f, 1, 0.7f, 0.25f, Paint.Silver);
            using (mesh.At(side * 0.85f, 3.3f, 0, roll: side * 14)) mesh.Soft(0, 0, 0, 0.72f, 1.35f, 0.7f, 0.25f, Paint.Silver);
        }
    }

    static void Mug(MeshBuilder mesh)
    {
        mesh.Column(0, 0, 0, 1.05f, 1.15f, 2, Paint.Blue, 18);
        mesh.Column(0, 0.75f, 0, 1.12f, 1.15f, 0.42f, White, 18);
        // The mug is a solid column 2 high, so the tea is a thin disc just above its top, narrower
        // than the rim.
        mesh.Column(0, 2.01f, 0, 0.98f, 0.98f, 0.02f, Rgba.Of(0xB5763E), 18);
        using (mesh.At(1.2f, 1, 0, pitch: 90)) mesh.Ring(0, 0, 0, 0.6f, 0.2f, Paint.Blue, 14, 8);
    }
}

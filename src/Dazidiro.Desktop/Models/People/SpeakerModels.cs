using System.Numerics;
using Dazidiro.Desktop.Pictures;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>
/// The three who talk, each with the six faces of a dialog and something in the hand that takes part. They stand on the
/// left of the screen and look to its middle, so what they hold is in the hand at +X, which is free to reach out.
/// </summary>
static partial class SpeakerModels
{
    /// <summary>All portraits are taken from one place: a face stays where it is when its mood changes.</summary>
    public const float Yaw = -17, Pitch = 5;
    public static readonly PictureFrame Frame = new(new(0.6f, 4.5f, 0), 6.6f);

    const float Neck = 2.1f, Chest = 1.95f; // height of the chin, front of the body

    static readonly Rgba
        Ivory = Rgba.Of(0xFFDDB8), Umber = Rgba.Of(0xAE7044), Peach = Rgba.Of(0xFFD3AC),
        Grey = Rgba.Of(0xC3C6CE), Chestnut = Rgba.Of(0x6A4A33), Raven = Rgba.Of(0x2F2A33),
        White = Rgba.Of(0xFBF9F3), Mist = Rgba.Of(0xD9E1EE);

    public static void AddTo(ModelRecipes all)
    {
        foreach (var expression in Enum.GetValues<Expression>())
        {
            all.Add(PictureKeys.Speaker(nameof(Marga), expression.ToString()), mesh => Marga(mesh, expression), ModelRecipes.Studio);
            all.Add(PictureKeys.Speaker(nameof(Kito), expression.ToString()), mesh => Kito(mesh, expression), ModelRecipes.Studio);
            all.Add(PictureKeys.Speaker(nameof(Gloss), expression.ToString()), mesh => Gloss(mesh, expression), ModelRecipes.Studio);
        }
        all.Add("Speaker.Marga", mesh => Figure(mesh, Marga, Rgba.Of(0x4A5A80)));
        all.Add("Speaker.Kito", mesh => Figure(mesh, Kito, Paint.Coal));
        all.Add("Speaker.Gloss", mesh => Figure(mesh, Gloss, White));
    }

    /// <summary>The same three as actors, for scenes. Mr Gloss has his hat in his hand.</summary>
    public static Actor MargaActs(Expression mood) => Acts(Ivory, Paint.Orange, Paint.Orange.Shade(0.85f), Rgba.Of(0x4A5A80), head => MargaHead(head, mood));
    public static Actor KitoActs(Expression mood) =>
        Acts(Umber, Paint.Teal, Paint.Yellow, Rgba.Of(0x3A4150), head => KitoHead(head, mood), chest => Clothes.Scarf(chest, Paint.Red));
    public static Actor GlossActs(Expression mood) =>
        Acts(Peach, White, Mist, White, head => GlossHead(head, mood), chest => Clothes.BowTie(chest, Paint.Blue));

    static Actor Acts(Rgba skin, Rgba jacket, Rgba collar, Rgba legs, Action<MeshBuilder> head, Action<MeshBuilder>? more = null) => new(skin, jacket, legs,
        mesh =>
        {
            Face.Chest(mesh, Paint.Cream);
            Clothes.Jacket(mesh, jacket, collar);
            more?.Invoke(mesh);
        },
        mesh =>
        {
            mesh.Column(0, 2.6f, -0.1f, 1.1f, 1.1f, 0.9f, skin.Shade(0.9f), 8);
            using (mesh.At(0, Face.Chin, 0, scale: (Face.Top - Face.Chin) / TalkingFace.Height)) head(mesh);
        });

    /// <summary>On his own feet, a little taller than a manager.</summary>
    static void Figure(MeshBuilder mesh, Action<MeshBuilder, Expression> bust, Rgba legs)
    {
        const float scale = 0.24f, hips = 1;
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 0.4f, 0, 0, 0.62f, hips + 0.2f, 0.7f, legs, 0.1f);
            mesh.Box(side * 0.4f, 0, 0.14f, 0.7f, 0.32f, 1, Paint.Coal, 0.1f);
        }
        using (mesh.At(0, hips + 5 * scale, 0, scale: scale)) bust(mesh, Expression.Default);
    }

    /// <summary>Shoulders and chest; the picture ends before they do.</summary>
    static void Body(MeshBuilder mesh, Rgba jacket, Rgba shirt, Rgba lapel, bool closed = false)
    {
        mesh.Soft(0, -5, 0, 6.4f, 7.5f, Chest * 2, 1.5f, jacket);
        if (!closed)
            mesh.Patch(Chest + 0.02f, shirt, new(-0.6f, -3.4f), new(0.6f, -3.4f), new(1.35f, 1.9f), new(-1.35f, 1.9f));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Line(Chest + 0.1f, 0.6f, lapel, closed ? [new(side * 0.35f, 1.1f), new(side * 1.3f, 1.9f)] : [new(side * 0.75f, -1.4f),
                new(side * 1.5f, 1.7f)]);
        mesh.Soft(0, Neck - 0.7f, 0, 2.2f, 1.4f, 2, 0.6f, shirt);
    }

    /// <summary>From the shoulder over the elbow to a fist with its thumb up.</summary>
    static void Arm(MeshBuilder mesh, Rgba sleeve, Rgba skin, Vector3 elbow, Vector3 hand, bool thumbInside = true)
    {
        var shoulder = new Vector3(MathF.Sign(elbow.X) * 2.7f, 1.1f, 0.3f);
        var wrist = Vector3.Lerp(elbow, hand, 0.78f);
        var inwards = thumbInside ? -MathF.Sign(elbow.X) : MathF.Sign(elbow.X);
        mesh.Ball(shoulder.X, shoulder.Y, shoulder.Z, 1.15f, sleeve, 12);
        mesh.Beam(shoulder, elbow, 1.9f, sleeve, 12);
        mesh.Ball(elbow.X, elbow.Y, elbow.Z, 0.95f, sleeve, 12);
        mesh.Beam(elbow, wrist, 1.75f, sleeve, 12);
        mesh.Beam(Vector3.Lerp(elbow, wrist, 0.82f), wrist + (wrist - elbow) * 0.04f, 2, sleeve.Shade(0.84f), 12);
        mesh.Soft(hand.X, hand.Y - 0.75f, hand.Z, 1.6f, 1.5f, 1.5f, 0.6f, skin);
        mesh.Soft(hand.X + inwards * 0.6f, hand.Y + 0.1f, hand.Z + 0.35f, 0.6f, 1.05f, 0.6f, 0.28f, skin.Shade(0.96f));
    }
}

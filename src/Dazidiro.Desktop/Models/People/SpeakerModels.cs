using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>The three who talk, each with the six faces of a dialog and something in the hand that takes part.</summary>
static class SpeakerModels
{
    static readonly Rgba Ivory = Rgba.Of(0xF7D3B4), Umber = Rgba.Of(0x9C6644), Peach = Rgba.Of(0xF5CDB0), Grey = Rgba.Of(0xB9BBC2), White = Rgba.Of(0xFAF8F2);

    public static void AddTo(ModelRecipes all)
    {
        foreach (var expression in Enum.GetValues<Expression>())
        {
            all.Add(PictureKeys.Speaker(nameof(Marga), expression.ToString()), mesh => Marga(mesh, expression), ModelRecipes.Studio);
            all.Add(PictureKeys.Speaker(nameof(Kito), expression.ToString()), mesh => Kito(mesh, expression), ModelRecipes.Studio);
            all.Add(PictureKeys.Speaker(nameof(Gloss), expression.ToString()), mesh => Gloss(mesh, expression), ModelRecipes.Studio);
        }
        all.Add("Speaker.Marga", mesh => ManagerModels.Figure(mesh, bust => Marga(bust, Expression.Default), Rgba.Of(0x4A5A80)));
        all.Add("Speaker.Kito", mesh => ManagerModels.Figure(mesh, bust => Kito(bust, Expression.Default), Rgba.Of(0x3A4150)));
        all.Add("Speaker.Gloss", mesh => ManagerModels.Figure(mesh, bust => Gloss(bust, Expression.Default), White));
    }

    enum Expression { Default, Explaining, Shocked, CountSmirk, Angry, Happy }

    static Mood MoodOf(Expression expression) => expression switch
    {
        Expression.Explaining => new(Eyes.Open, Mouth.Grin, 0.5f),
        Expression.Shocked => new(Eyes.Wide, Mouth.Round, 1.4f),
        Expression.CountSmirk => new(Eyes.Aside, Mouth.Smirk, 1.1f, OneBrow: true),
        Expression.Angry => new(Eyes.Open, Mouth.Down, -1.1f),
        Expression.Happy => new(Eyes.Shut, Mouth.Grin, 0.7f),
        _ => Mood.Calm,
    };

    static void Marga(MeshBuilder mesh, Expression expression)
    {
        Face.Bust(mesh, Ivory, Paint.Cream, MoodOf(expression));
        Hair.Plait(mesh, Grey, hat: true);
        Clothes.Jacket(mesh, Paint.Orange, Paint.Orange.Shade(0.85f));
        using (mesh.At(0, expression == Expression.Shocked ? 1.5f : 0, 0)) Hair.PeakedCap(mesh, Paint.Yellow);
        if (expression == Expression.Explaining)
        {
            Hand(mesh, -3, 1.6f, 2.4f, Ivory);
            using (mesh.At(-3, 2, 2.6f, roll: 24))
            {
                mesh.Box(0, 0, 0, 0.5f, 3, 0.35f, Paint.Silver, 0.08f);
                foreach (var side in (ReadOnlySpan<float>)[-1, 1]) using (mesh.At(side * 0.4f, 2.8f, 0, roll: -side * 16)) mesh.Box(0, 0, 0, 0.42f, 1.1f, 0.4f, Paint.Silver, 0.08f);
            }
            return;
        }
        Hand(mesh, -1.9f, 0.6f, 2.8f, Ivory);
        Mug(mesh, -1.9f, 0.7f, 3.4f);
        if (expression != Expression.Angry) return;
        for (var i = 0; i < 3; i++) mesh.Ball(-2.3f + i * 0.4f, 2.6f + i * 0.7f, 3.4f, 0.35f + i * 0.12f, White, 6);
    }

    static void Kito(MeshBuilder mesh, Expression expression)
    {
        Face.Bust(mesh, Umber, Paint.Cream, MoodOf(expression));
        Hair.Cap(mesh, Rgba.Of(0x2F2A33), 1.9f, hat: true);
        Clothes.Jacket(mesh, Paint.Teal, Paint.Yellow);
        if (expression == Expression.Shocked)
        {
            mesh.Box(0, 2.55f, 0.05f, 3.9f, 0.95f, 3.7f, Paint.Red, 0.35f);
            using (mesh.At(2.4f, 2.8f, -1, roll: -24)) mesh.Box(0, 0, 0, 1, 3.4f, 0.35f, Paint.Red.Shade(0.94f), 0.1f);
        }
        else Clothes.Scarf(mesh, Paint.Red);
        // A bicycle helmet with its slits.
        using (mesh.At(0, Face.Top - 0.6f, -0.1f))
        {
            mesh.Turned([new(2.75f, 0), new(2.8f, 0.7f), new(2.2f, 1.7f), new(1, 2.2f), new(0, 2.2f)], Paint.Lamp, 12);
            foreach (var x in (ReadOnlySpan<float>)[-1.1f, 0, 1.1f]) mesh.Box(x, 1.15f, 0, 0.45f, 1.17f - MathF.Abs(x) * 0.28f, 2.7f - MathF.Abs(x) * 0.4f, Paint.Teal, 0.2f);
        }
        switch (expression)
        {
            case Expression.Explaining:
                using (mesh.At(-1.7f, 0.5f, 2.7f, pitch: -18, roll: 6))
                {
                    mesh.Box(0, 0, 0, 3.4f, 2.3f, 0.14f, Rgba.Of(0xF1E6CB));
                    mesh.Box(-0.6f, 0.4f, 0.08f, 1.2f, 0.9f, 0.1f, Paint.Green);
                    mesh.Pipe([new(-1.3f, 1.8f, 0.16f), new(0, 1.4f, 0.16f), new(1.2f, 0.6f, 0.16f)], 0.14f, Paint.Red, 4);
                }
                Hand(mesh, -3.2f, 0.9f, 2.8f, Umber);
                break;
            case Expression.Happy:
                for (var i = 0; i < 4; i++) using (mesh.At(-3.4f + i * 2.2f, 7.6f + i % 2 * 1.7f, 1.6f, roll: i * 27 - 40)) Letter(mesh);
                break;
            case Expression.Angry:
                using (mesh.At(-1.7f, 0.4f, 2.8f, roll: -6)) Letter(mesh);
                Hand(mesh, -1.7f, 2.1f, 3.1f, Umber);
                mesh.Box(-1.7f, 1.3f, 3.1f, 0.8f, 0.8f, 0.6f, Paint.Wood, 0.1f);
                break;
            default:
                Hand(mesh, -1.9f, 0.7f, 2.8f, Umber);
                using (mesh.At(-1.9f, 1.3f, 3.1f)) mesh.Turned([new(0.9f, 0), new(0.8f, 0.45f), new(0.3f, 0.75f), new(0, 0.75f)], Paint.Silver, 10);
                break;
        }
    }

    static void Gloss(MeshBuilder mesh, Expression expression)
    {
        Face.Bust(mesh, Peach, Rgba.Of(0xDDE3EC), MoodOf(expression));
        Clothes.Jacket(mesh, White, Rgba.Of(0xDDE3EC));
        Clothes.BowTie(mesh, Paint.Blue);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) using (mesh.At(side * 0.65f, Face.Chin + 1.15f, Face.Front + 0.1f, roll: side * 16)) mesh.Box(0, 0, 0, 1.2f, 0.24f, 0.24f, Rgba.Of(0x5A4636), 0.06f);
        if (expression == Expression.Happy)
        {
            Hair.Wild(mesh, Rgba.Of(0x5A4636));
            using (mesh.At(-3.9f, -1, 2.4f, roll: 24)) Hat(mesh, 0);
            return;
        }
        Hair.Cap(mesh, Rgba.Of(0x5A4636), 1.7f, hat: true);
        Hat(mesh, expression == Expression.Shocked ? 50 : 0);
        if (expression == Expression.Explaining)
        {
            Hand(mesh, -3.1f, 0.8f, 2.7f, Peach);
            using (mesh.At(-1.7f, 0.6f, 2.8f, pitch: -16))
            {
                mesh.Quad(new(-1.6f, 0, 0.3f), new(0, 0, 0), new(0, 2.2f, 0), new(-1.6f, 2.2f, 0.3f), White);
                mesh.Quad(new(0, 0, 0), new(1.6f, 0, 0.3f), new(1.6f, 2.2f, 0.3f), new(0, 2.2f, 0), Rgba.Of(0xE8ECF2));
                mesh.Box(-0.8f, 0.8f, 0.18f, 0.9f, 0.9f, 0.06f, Paint.Blue);
                mesh.Box(0.8f, 0.8f, 0.18f, 0.9f, 0.9f, 0.06f, Paint.Gold);
            }
        }
        else if (expression == Expression.CountSmirk) Hand(mesh, -0.9f, 1.7f, 2.6f, Peach);
        else if (expression == Expression.Angry) for (var i = 0; i < 3; i++) mesh.Ball(0, 0.3f + i * 0.65f, 2, 0.2f, Paint.Gold, 6);

        static void Hat(MeshBuilder mesh, float spin)
        {
            Hair.BrimmedHat(mesh, White, Paint.Blue, 3.5f, 2.7f);
            using (mesh.At(2.9f, Face.Top - 0.6f, 1.4f, yaw: 30 + spin, roll: spin))
            {
                mesh.Beam(new(0, 0.1f, 0), new(0.2f, -0.7f, 0), 0.08f, Paint.Coal);
                mesh.Box(0.3f, -1.9f, 0, 1.3f, 1.2f, 0.1f, Paint.Yellow, 0.04f);
                mesh.Box(0.3f, -1.5f, 0.06f, 0.8f, 0.16f, 0.1f, Paint.Coal);
                mesh.Box(0.3f, -1.2f, 0.06f, 0.8f, 0.16f, 0.1f, Paint.Coal);
            }
        }
    }

    static void Hand(MeshBuilder mesh, float x, float y, float z, Rgba skin) => mesh.Box(x, y, z, 0.95f, 0.85f, 0.85f, skin, 0.25f);

    static void Mug(MeshBuilder mesh, float x, float y, float z)
    {
        mesh.Column(x, y, z, 0.7f, 0.75f, 1.4f, Paint.Blue, 10);
        mesh.Column(x, y + 1.41f, z, 0.62f, 0.62f, 0.02f, Paint.Brown, 10);
        mesh.Pipe([new(x - 0.7f, y + 1.1f, z), new(x - 1.15f, y + 0.8f, z), new(x - 0.7f, y + 0.35f, z)], 0.2f, Paint.Blue, 5);
    }

    static void Letter(MeshBuilder mesh)
    {
        mesh.Box(0, 0, 0, 2, 1.3f, 0.12f, White, 0.03f);
        mesh.Triangle(new(-1, 1.3f, 0.09f), new(0, 0.55f, 0.09f), new(1, 1.3f, 0.09f), Rgba.Of(0xD5DCE8));
        mesh.Box(0.68f, 0.15f, 0.05f, 0.36f, 0.4f, 0.1f, Paint.Red);
    }
}

/*
 * Builds one picture, an upright work glove, from soft blocks that reach into one another so that
 * the joins are covered: palm, raised finger, bent fingers, thumb, sleeve and cuff.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>What points at things: a work glove, its finger up.</summary>
static class GuideModels
{
    public const float Yaw = -10, Pitch = 12;

    static readonly Rgba Cuff = Rgba.Of(0xFFC83D), Leather = Rgba.Of(0xFFFFFF), Seam = Rgba.Of(0xB9C6DE);

    public static void AddTo(ModelRecipes all) => all.Add("Guide.Hand", Hand, ModelRecipes.Studio);

    static void Hand(MeshBuilder mesh)
    {
        mesh.Soft(0.5f, 0, 0, 4.4f, 4, 2.2f, 1, Leather);
        mesh.Soft(-0.95f, 2, 0, 1.5f, 6.2f, 1.6f, 0.74f, Leather);
        // The others are bent.
        for (var i = 0; i < 3; i++)
            mesh.Soft(0.45f + i * 1.12f, 2.1f - i * 0.22f, 0.45f, 1.25f, 2.7f, 1.9f, 0.6f, i % 2 == 0 ? Leather.Shade(0.97f) : Leather);
        using (mesh.At(-1.5f, 0.7f, 0.3f, roll: 38)) mesh.Soft(0, 0, 0, 1.4f, 3.2f, 1.5f, 0.68f, Leather);
        // The seams lie at depth 1.13, just before the palm's front at 2.2 / 2 = 1.1, and end at
        // 1.6, below the bent fingers.
        foreach (var x in (ReadOnlySpan<float>)[0.2f, 1.1f, 2]) mesh.Line(1.13f, 0.16f, Seam, new(x, 0.6f), new(x, 1.6f));
        mesh.Soft(0.5f, -2.9f, 0, 4.7f, 3.3f, 2.7f, 0.6f, Paint.Blue);
        mesh.Soft(0.5f, -0.2f, 0, 5.1f, 1, 3.1f, 0.45f, Cuff);
    }
}

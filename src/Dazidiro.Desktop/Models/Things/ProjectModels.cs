/*
 * Draws four tools and registers them under project picture keys with the studio setting of
 * ModelRecipes. AddTo pairs the names with the methods, which share no state and draw into the
 * mesh they get. The bins come from StreetModels, so a change there shows here too.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>Tools that stand for projects which leave little to look at.</summary>
static class ProjectModels
{
    public static void AddTo(ModelRecipes all)
    {
        foreach (var (type, draw) in (ReadOnlySpan<(string, Action<MeshBuilder>)>)[("Broom", Broom), ("Roller", Roller), ("Soap", Soap), ("Bins", Bins)])
            all.Add(PictureKeys.Project(type), draw, ModelRecipes.Studio);
    }

    static void Broom(MeshBuilder mesh)
    {
        using (mesh.At(0, 0, 0, roll: -24))
        {
            mesh.Column(0, 2.6f, 0, 0.22f, 0.22f, 6, Paint.Plank, 8);
            mesh.Column(0, 1.9f, 0, 1, 0.5f, 1, Paint.Red, 10);
            // Offsets count from the middle bundle: i = 4 hangs straight, i = 0 is rolled by 20
            // degrees and i = 8 by -20. The boxes start at -2.3 and are 2.4 high, so they hang
            // down from the point they turn about.
            for (var i = 0; i < 9; i++) using (mesh.At(-0.9f + i * 0.22f, 2, 0, roll: -(i - 4) * 5f))
                mesh.Box(0, -2.3f, 0, 0.3f, 2.4f, 0.8f, i % 2 == 0 ? Rgba.Of(0xE9C766) : Rgba.Of(0xD2AE50));
        }
    }

    static void Roller(MeshBuilder mesh)
    {
        // Both rollers are laid on their side at a height equal to their radius, 1.5 and 1.3, so
        // they touch the ground at y = 0.
        using (mesh.At(0, 1.5f, 2, roll: 90)) mesh.Column(0, -1.7f, 0, 1.5f, 1.5f, 3.4f, Paint.Silver, 14, 0.12f);
        using (mesh.At(0, 1.3f, -2, roll: 90)) mesh.Column(0, -1.5f, 0, 1.3f, 1.3f, 3, Paint.Rubber, 14, 0.12f);
        mesh.Box(0, 1.9f, -1, 2.8f, 1.8f, 3.4f, Paint.Crane, 0.25f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 1.85f, 1.4f, 1.1f, 0.25f, 0.6f, 2.4f, Paint.Crane.Shade(0.85f), 0.06f);
            // Posts 2.2 high from 3.6 end at 5.8, exactly where the roof begins.
            foreach (var z in (ReadOnlySpan<float>)[-2.4f, 0.2f]) mesh.Box(side * 1.2f, 3.6f, z, 0.2f, 2.2f, 0.2f, Paint.Coal);
        }
        mesh.Box(0, 5.8f, -1.1f, 3.1f, 0.35f, 3.4f, Paint.Crane, 0.12f);
        mesh.Box(0, 3.6f, -1.8f, 1.4f, 1.1f, 0.4f, Paint.Coal, 0.1f);
    }

    static void Soap(MeshBuilder mesh)
    {
        mesh.Box(0, 0, 0, 5, 2, 3.2f, Rgba.Of(0x8FD9C8), 0.7f);
        mesh.Box(0, 1.98f, 0, 2.6f, 0.14f, 1.2f, Rgba.Of(0x74C2B0), 0.05f);
        // Height also picks the colour: the bubbles at 4.5 and 4.3 turn blue, while the one at
        // exactly 4 stays white.
        foreach (var (x, y, z, r) in (ReadOnlySpan<(float, float, float, float)>)[(-1.6f, 2.4f, 0.6f, 0.9f), (-0.4f, 3, -0.4f, 1.2f),
            (1.2f, 2.5f, 0.4f, 0.8f), (0.6f, 4.5f, 0, 0.65f), (-1.4f, 4.3f, 0.2f, 0.5f), (2.2f, 4, 0, 0.4f)]) mesh.Ball(x, y, z, r,
            y > 4 ? Rgba.Of(0xD3F0FA) : Paint.White, 9);
    }

    static void Bins(MeshBuilder mesh)
    {
        // The bins are drawn at the origin of their scope, so the shift of 2.4 is what sets them
        // side by side.
        foreach (var (x, colour) in (ReadOnlySpan<(float, Rgba)>)[(-2.4f, Rgba.Of(0xEE8D4A)), (0, Rgba.Of(0x58B5A8)), (2.4f, Rgba.Of(0xB08AD6))])
            using (mesh.At(x, 0, 0)) StreetModels.Bin(mesh, colour);
    }
}

/*
 * Registers one worker for each of four kinds of station, and the box they carry. AddTo pairs a
 * kind with its colours and hands Worker over as a recipe; Worker then stacks boxes from the feet
 * up, facing +Z, with both arms held out in front.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>Workers in the colour of those they help. They stand; their legs, all that is below the hips, walk by themselves.</summary>
static class WorkerModels
{
    public static void AddTo(ModelRecipes all)
    {
        // Pick-up and drop-off share a jacket colour and differ in skin alone.
        foreach (var (kind, colour, skin) in (ReadOnlySpan<(StationType, Rgba, Rgba)>)
            [(StationType.PickUp, Rgba.Of(0xF5A623), Rgba.Of(0xDDA273)), (StationType.DropOff, Rgba.Of(0xF5A623), Rgba.Of(0x96613F)),
                (StationType.Maintenance, Rgba.Of(0x3F8BE0), Rgba.Of(0xF2C39A)), (StationType.Recycle, Rgba.Of(0x53B86A), Rgba.Of(0xC08552))])
            all.Add(ModelKeys.Worker(kind), mesh => Worker(mesh, colour, skin));
        all.Add(ModelKeys.WorkerBox, mesh => mesh.Crate(0, 0, 0, 1), 1.6f);
    }

    public static void Worker(MeshBuilder mesh, Rgba colour, Rgba skin)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The frame sits at the hip, y 1.2. The leg reaches only 0.05 above it, into the body,
            // so no seam shows.
            using (mesh.At(side * 0.36f, 1.2f, 0))
            {
                mesh.Box(0, -1.15f, 0, 0.5f, 1.2f, 0.55f, Rgba.Of(0x4A5A80), 0.08f);
                mesh.Box(0, -1.18f, 0.12f, 0.56f, 0.3f, 0.8f, Paint.Coal, 0.08f);
            }
            // Both arms hold what is carried.
            using (mesh.At(side * 0.85f, 2.2f, 0, pitch: -62))
            {
                mesh.Box(0, -1.1f, 0, 0.36f, 1.1f, 0.4f, colour.Shade(0.9f), 0.08f);
                mesh.Box(0, -1.35f, 0, 0.36f, 0.35f, 0.4f, skin, 0.1f);
            }
        }
        mesh.Box(0, 1.15f, 0, 1.4f, 1.3f, 0.95f, colour, 0.2f);
        // Slightly larger than the body on all four sides, or the stripe would vanish inside it.
        mesh.Box(0, 1.55f, 0, 1.43f, 0.22f, 0.98f, Paint.Cream, 0.05f);
        mesh.Box(0, 2.4f, 0, 1.35f, 1.25f, 1.25f, skin, 0.25f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 0.3f, 2.95f, 0.62f, 0.17f, 0.26f, 0.05f, Paint.Coal);
        using (mesh.At(0, 3.35f, 0))
        {
            mesh.Turned([new(0.98f, 0), new(0.96f, 0.12f), new(0.8f, 0.2f), new(0.62f, 0.6f), new(0, 0.78f)], colour, 10);
            mesh.Box(0, 0, 0.75f, 0.9f, 0.1f, 0.55f, colour, 0.04f);
        }
    }
}

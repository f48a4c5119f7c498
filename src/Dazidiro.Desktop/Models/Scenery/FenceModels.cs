/*
 * Registers the recipes for straight pieces of fence, wall and quay, each built in its own lambda.
 * A post stands only at the origin, since the next piece brings the one at z = 4; the last piece
 * of a row therefore ends without a post. A part centred on z = 2 and 4 long fills the piece
 * exactly, and changing either number opens a gap or an overlap at the joints.
 */
namespace Dazidiro.Desktop.Models;

/// <summary>Pieces of fences and walls, 4 units long: they run along +Z from their origin and end where the next begins.</summary>
static class FenceModels
{
    public static void AddTo(ModelRecipes all)
    {
        all.Add("Fence.Rail", mesh =>
        {
            mesh.Box(0, -0.2f, 0, 0.75f, 3.4f, 0.75f, Paint.Wood.Shade(0.86f), 0.12f);
            foreach (var y in (ReadOnlySpan<float>)[0.9f, 1.95f]) mesh.Box(0, y, 2, 0.3f, 0.5f, 4, Paint.Plank.Shade(0.94f), 0.05f);
        });
        all.Add("Fence.Iron", mesh =>
        {
            mesh.Box(0, -0.2f, 0, 0.5f, 3.3f, 0.5f, Paint.Iron, 0.08f);
            mesh.Ball(0, 3.2f, 0, 0.34f, Paint.Brass, 6);
            foreach (var y in (ReadOnlySpan<float>)[0.5f, 2.5f]) mesh.Box(0, y, 2, 0.2f, 0.22f, 4, Paint.Iron);
            // Bars stand at 0.8, 1.6, 2.4 and 3.2; the one at 4 is left out, as the next post
            // takes its place.
            for (var z = 0.8f; z < 4; z += 0.8f) mesh.Box(0, 0.1f, z, 0.16f, 2.9f, 0.16f, Paint.Iron);
        });
        all.Add("Fence.Rope", mesh =>
        {
            mesh.Column(0, -0.2f, 0, 0.42f, 0.36f, 2.6f, Paint.Wood, 8);
            mesh.Column(0, 1.9f, 0, 0.46f, 0.46f, 0.3f, Paint.Cream, 8);
            // The rope starts and ends at y = 2, so it runs on unbroken into the next piece.
            mesh.Pipe([new(0, 2, 0), new(0, 1.35f, 1.3f), new(0, 1.35f, 2.7f), new(0, 2, 4)], 0.2f, Paint.Cream, 5);
        });
        all.Add("Fence.Snow", mesh =>
        {
            // Profiles are drawn out across x, so yaw 90 lays them along the fence. Each lump is
            // 2.2 long, which makes them overlap by 0.2 in the middle and reach 0.1 past both
            // ends.
            using (mesh.At(0, 0, 2, yaw: 90))
            {
                mesh.Profile(-1, 2.2f, [new(-1.6f, -0.3f), new(1.6f, -0.3f), new(0.9f, 1.1f), new(-0.6f, 1.5f)], Paint.White);
                mesh.Profile(1, 2.2f, [new(-1.8f, -0.3f), new(1.5f, -0.3f), new(0.7f, 1.4f), new(-0.8f, 1.2f)], Rgba.Of(0xF4F8FC));
            }
        });
        all.Add("Wall.Stone", mesh =>
        {
            mesh.Box(0, -0.3f, 2, 1.3f, 2, 4, Rgba.Of(0xC3BCB0), 0.12f);
            foreach (var (y, z) in (ReadOnlySpan<(float, float)>)[(0.1f, 0.8f), (0.1f, 2.9f), (0.9f, 1.9f)])
                mesh.Box(0, y, z, 1.42f, 0.6f, 1.5f, Rgba.Of(0xB3AB9E), 0.08f);
            mesh.Box(0, 1.6f, 2, 1.6f, 0.35f, 4, Rgba.Of(0xD8D2C6), 0.08f);
        });
        all.Add("Quay", mesh =>
        {
            mesh.Box(0, -0.3f, 2, 1.6f, 0.75f, 4, Rgba.Of(0xCFC8BC), 0.1f);
            mesh.Box(0, 0.45f, 2, 1.7f, 0.15f, 3.8f, Rgba.Of(0xDFD9CE), 0.05f);
        });
    }
}

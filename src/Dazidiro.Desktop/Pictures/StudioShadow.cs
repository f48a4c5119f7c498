/*
 * Renders a depth map of the model from the lamp's side and hands it to the shader that draws the
 * lit picture. Cast must come first: it fills the map and leaves the matrix and tolerance in
 * fields, which Show then passes to Surface together with the map's depth. Both passes have to use
 * that same matrix, or the shadows would not line up with the models.
 */
using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Desktop.World;
using Raylib_cs;

namespace Dazidiro.Desktop.Pictures;

/// <summary>The soft shadows in large pictures.</summary>
sealed class StudioShadow : IDisposable
{
    const int MapSize = 2048;

    readonly ShaderProgram shader = new("Shadow");
    readonly Canvas map = new(MapSize, MapSize, colours: 0);
    Matrix4x4 sun;
    float tolerance;

    /// <summary>Draws models with them.</summary>
    public ShaderProgram Surface { get; } = new("World", "SHADOW_TAPS 25");

    /// <summary>Draws the model as the lamp sees it.</summary>
    public void Cast(UploadedModels models, ModelPicture sitting, Vector3 toLamp, VertexStream<WorldInstance> instances)
    {
        // Without a set, the box around the model gives the measures: half its diagonal plus 0.5
        // is the reach, so the model fits from whatever side the lamp shines.
        var (centre, reach, depth) = sitting.Set is { } set ? (set.Target, set.Reach, 400) : Round(models.Shape(sitting.Model).Positions);
        // The eye stands half the depth from the centre, which puts the centre midway between the
        // near and far planes. This counts on toLamp having length 1.
        sun = Matrix4x4.CreateLookTo(centre + toLamp * depth / 2, -toLamp, Vector3.UnitY) * Matrix4x4.CreateOrthographic(2 * reach, 2 * reach, 0, depth);
        // Two map pixels plus 0.1, as a share of the depth range: reach 10.24 and depth 400 give
        // (0.1 + 0.02) / 400 = 0.0003.
        tolerance = (0.1f + 4 * reach / MapSize) / depth; // pixels of a wide map are coarser
        // What raylib has batched so far must be drawn now, or it would land in the map.
        Rlgl.DrawRenderBatchActive();
        map.Begin(clear: true);
        Rlgl.EnableDepthTest();
        shader.Use();
        shader.Set("sun", sun);
        Rlgl.DisableBackfaceCulling();
        models.Mesh(sitting.Model).Draw(instances, 0, 1);
        Rlgl.EnableBackfaceCulling();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableDepthTest();
        Canvas.End();
    }

    /// <summary>To be called while <see cref="Surface"/> is in use.</summary>
    public void Show(float strength)
    {
        Surface.Set("sun", sun);
        Surface.Set("tolerance", tolerance);
        Surface.Set("shadows", strength);
        Surface.Set("shadowMap", map.Depth, slot: 1);
    }

    public void Dispose()
    {
        shader.Dispose();
        Surface.Dispose();
        map.Dispose();
    }

    static (Vector3 Centre, float Reach, float Depth) Round(IEnumerable<Vector3> positions)
    {
        Vector3 min = positions.Aggregate(Vector3.Min), max = positions.Aggregate(Vector3.Max);
        var reach = Vector3.Distance(min, max) / 2 + 0.5f;
        return ((min + max) / 2, reach, 2 * reach);
    }
}

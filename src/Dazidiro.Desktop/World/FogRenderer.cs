using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Objects;
using Raylib_cs;

namespace Dazidiro.Desktop.World;

/// <summary>Lays the fog round a level over its land, once that is drawn.</summary>
sealed class FogRenderer : IDisposable
{
    readonly ShaderProgram shader = new("Fog");
    FogRing? ring;
    GpuMesh? mesh;

    /// <summary>There is one at a time. True if it is another than in the last frame.</summary>
    public bool Show(FogRing? fog)
    {
        if (fog == ring) return false;
        ring = fog;
        mesh?.Dispose();
        mesh = fog is null ? null : new([.. fog.Mesh.Triangles.Select(corner => new WorldVertex(fog.Node.Position + fog.Mesh.Corners[corner], Vector3.UnitY,
            fog.Color.Fade(fog.Mesh.Density[corner]).Packed))]);
        return true;
    }

    public void Draw(in Matrix4x4 lens, VertexStream<WorldInstance> instances)
    {
        if (mesh is null) return;
        shader.Use();
        shader.Set("camera", lens);
        Rlgl.EnableColorBlend();
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        mesh.Draw(instances, 0, 1);
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
    }

    public void Dispose()
    {
        shader.Dispose();
        mesh?.Dispose();
    }
}

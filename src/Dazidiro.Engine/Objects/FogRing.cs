using Dazidiro.Engine.Meshes;

namespace Dazidiro.Engine.Objects;

/// <summary>Fog that lies round the node, so that nobody sees where the land ends. It stands still.</summary>
public sealed class FogRing(FogMesh mesh, Rgba color) : Component
{
    public FogMesh Mesh => mesh;

    /// <summary>In the light of noon it has this colour; other lights change it as they change the land.</summary>
    public Rgba Color => color;
}

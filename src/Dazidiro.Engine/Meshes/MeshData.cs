using System.Numerics;

namespace Dazidiro.Engine.Meshes;

/// <summary>Triangles without a graphics card: three corners each, with the flat normal and the packed colour of every corner.</summary>
public sealed record MeshData(Vector3[] Positions, Vector3[] Normals, uint[] Colours)
{
    public int Triangles => Positions.Length / 3;
}

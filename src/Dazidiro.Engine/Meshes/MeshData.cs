using System.Numerics;

namespace Dazidiro.Engine.Meshes;

/// <summary>Triangles without a graphics card: three corners each, with the flat normal and the packed colour of every corner.</summary>
public sealed record MeshData(Vector3[] Positions, Vector3[] Normals, uint[] Colours)
{
    public int Triangles => Positions.Length / 3;

    /// <summary>Some of its triangles, by their numbers.</summary>
    public MeshData Only(int[] triangles)
    {
        int[] corners = [.. triangles.SelectMany(triangle => (int[])[triangle * 3, triangle * 3 + 1, triangle * 3 + 2])];
        return new([.. Positions.Permute(corners)], [.. Normals.Permute(corners)], [.. Colours.Permute(corners)]);
    }
}

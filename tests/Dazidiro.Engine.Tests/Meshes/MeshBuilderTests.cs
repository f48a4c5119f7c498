/*
 * Checks that the builder's solids are closed, face outwards and are shaded near the ground. Each
 * shape is drawn into a new builder, built into a mesh without indices, where three positions in a
 * row are a triangle, and then measured by its signed volume.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Engine.Tests;

public sealed class MeshBuilderTests
{
    /// <summary>
    /// Each entry has the volume that geometry gives: the scale of 2 makes a unit box 2 * 2 * 2 =
    /// 8, the roof is half of 4 * 3 * 2, and the ring is 2 * 9.87 * 2 * 0.25. Round shapes are made
    /// of flat faces and come out a little smaller, which the tolerance of 2% allows for.
    /// </summary>
    public static TheoryData<string, Action<MeshBuilder>, float> Shapes => new()
    {
        { "box", mesh => mesh.Box(0, 0, 0, 2, 3, 4, Rgba.White), 24 },
        { "bevelled box", mesh => mesh.Box(0, 0, 0, 2, 3, 4, Rgba.White, 0.1f), 23.8f },
        { "turned and moved box", mesh => { using (mesh.At(5, -2, 9, 30, 40, 50, 2)) mesh.Box(0, 0, 0, 1, 1, 1, Rgba.White); }, 8 },
        { "roof", mesh => mesh.Gable(0, 0, 0, 4, 3, 2, Rgba.White), 12 },
        { "plate", mesh => mesh.Plate([new(0, 0), new(2, 0), new(2, 1), new(0, 1)], 0.5f, Rgba.White), 1 },
        { "column", mesh => mesh.Column(0, 0, 0, 1, 1, 2, Rgba.White, 64), 6.28f },
        { "ball", mesh => mesh.Ball(0, 0, 0, 1, Rgba.White, 64), 4.18f },
        { "ring", mesh => mesh.Ring(0, 0, 0, 2, 0.5f, Rgba.White, 64, 64), 9.87f },
        { "beam", mesh => mesh.Beam(new(1, 1, 1), new(1, 1, 6), 1, Rgba.White), 5 },
    };

    /// <summary>The volume between faces is only right if every one of them looks outwards and none is missing.</summary>
    [Theory, MemberData(nameof(Shapes))]
    public void A_shape_is_closed_and_looks_outwards(string name, Action<MeshBuilder> draw, float volume)
    {
        var builder = new MeshBuilder();
        draw(builder);
        var mesh = builder.Build();
        var found = 0f;
        // Each triangle makes a tetrahedron with the origin, counted as negative if it faces the
        // origin. For a closed shape the sum doesn't depend on where the origin is, so the moved
        // box needs no other treatment.
        for (var i = 0; i < mesh.Positions.Length; i += 3)
            found += Vector3.Dot(mesh.Positions[i], Vector3.Cross(mesh.Positions[i + 1], mesh.Positions[i + 2])) / 6;
        Assert.True(MathF.Abs(found / volume - 1) < 0.02f, $"{name}: {found} instead of {volume}");
    }

    [Fact]
    public void Things_are_darker_where_they_meet_the_ground_but_the_ground_is_not()
    {
        var builder = new MeshBuilder();
        builder.Box(0, 0, 0, 1, 8, 1, Rgba.White);
        // This quad lies flat at height 0, where the box's foot gets darker, yet it must stay
        // fully white.
        builder.Quad(new(5, 0, 1), new(6, 0, 1), new(6, 0, 0), new(5, 0, 0), Rgba.White);
        var mesh = builder.Build();
        // Colours run parallel to positions, and the lowest byte is enough as white has equal
        // channels. The first matching corner is taken, so each condition must pick corners of one
        // thing only.
        uint ColourAt(Func<Vector3, bool> place) => mesh.Colours[Array.FindIndex(mesh.Positions, corner => place(corner))] & 255;
        Assert.True(ColourAt(corner => corner is { X: < 1, Y: 0 }) < 210);
        Assert.Equal(255u, ColourAt(corner => corner.Y == 8));
        Assert.Equal(255u, ColourAt(corner => corner.X >= 5));
    }
}

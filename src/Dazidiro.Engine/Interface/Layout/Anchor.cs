using System.Numerics;

namespace Dazidiro.Engine.Interface;

/// <summary>
/// Where a node hangs in its parent: two points of the parent from 0,0 (left top) to 1,1, and the node's own point that
/// goes there. Where the two points differ, the node stretches with its parent.
/// </summary>
public readonly record struct Anchor(Vector2 Min, Vector2 Max, Vector2 Pivot)
{
    public static readonly Anchor
        TopLeft = At(0, 0), Top = At(0.5f, 0), TopRight = At(1, 0),
        Left = At(0, 0.5f), Centre = At(0.5f, 0.5f), Right = At(1, 0.5f),
        BottomLeft = At(0, 1), Bottom = At(0.5f, 1), BottomRight = At(1, 1);

    /// <summary>All of the parent.</summary>
    public static readonly Anchor Fill = new(Vector2.Zero, Vector2.One, new(0.5f));

    /// <summary>The whole width or height, along one edge or through the middle.</summary>
    public static readonly Anchor
        FillTop = Wide(0), FillMiddle = Wide(0.5f), FillBottom = Wide(1),
        FillLeft = High(0), FillCentre = High(0.5f), FillRight = High(1);

    public static Anchor At(float x, float y) => new(new(x, y), new(x, y), new(x, y));

    static Anchor Wide(float y) => new(new(0, y), new(1, y), new(0.5f, y));
    static Anchor High(float x) => new(new(x, 0), new(x, 1), new(x, 0.5f));
}

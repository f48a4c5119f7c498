using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Sizes of item tiles, from the smallest on.</summary>
public enum GameItemStepScalingType
{
    XS = 0,
    S = 1,
    M = 2,
    L = 3,
    XL = 4,
}

/// <summary>Tiles in one row or two, as large as the room allows, all together in its middle. Only the smallest ones take more rows.</summary>
public sealed class GameItemContainerView : UiNode
{
    const int MostRows = 2, UsualRow = 3;
    const float Gap = 18;

    static readonly float[] Sizes = [104, 134, 170, 214, 264];

    public GameItemStepScalingType MaxScalingType { get; init; } = GameItemStepScalingType.L;

    /// <summary>Rather sticks out than shrinks.</summary>
    public bool ForceMaxScalingType { get; init; }
    public int MaxRows { get; init; } = MostRows;

    /// <summary>For the names under the tiles; without it they have none.</summary>
    public TextStyle? Captions { get; init; }

    int Rows => Math.Clamp(MaxRows, 1, MostRows);

    protected override float MeasureWidth() => Length(Sizes[(int)MaxScalingType], Math.Max(Share(Rows), Math.Min(Children.Count, UsualRow)));

    protected override float MeasureHeight(float width)
    {
        var (tile, rows) = Choose(new(width, float.PositiveInfinity));
        return HeightOf(tile, rows);
    }

    protected override void Arrange(Vector2 size)
    {
        var (tile, rows) = Choose(size);
        for (var (row, first) = (0, 0); row < rows; row++)
        {
            var inRow = Math.Min(Share(rows), Children.Count - first);
            var place = (size - new Vector2(Length(tile, inRow), HeightOf(tile, rows))) / 2 + new Vector2(0, row * (HeightOf(tile, 1) + Gap));
            for (var i = 0; i < inRow; i++) Place(Children[first++], place.X + i * (tile + Gap), place.Y, tile, tile);
        }
    }

    /// <summary>The largest size at which all fit, in no more rows than they need.</summary>
    (float Tile, int Rows) Choose(Vector2 room)
    {
        if (Children.Count == 0) return default;
        for (var type = MaxScalingType;; type = type.Previous())
        {
            var isSmallest = type == GameItemStepScalingType.XS;
            var (tile, rows, mostRows) = (Sizes[(int)type], 1, !isSmallest || ForceMaxScalingType ? Rows : Children.Count);
            while (rows < mostRows && Length(tile, Share(rows)) > room.X) rows++;
            if (ForceMaxScalingType || isSmallest || Length(tile, Share(rows)) <= room.X && HeightOf(tile, rows) <= room.Y) return (tile, rows);
        }
    }

    /// <summary>Tiles in each row but the last, which may have fewer.</summary>
    int Share(int rows) => (Children.Count + rows - 1) / rows;

    float HeightOf(float tile, int rows) => Length(tile + (Captions is null ? 0 : GameItemView.CaptionHeight), rows);

    static float Length(float tile, int count) => count == 0 ? 0 : (tile + Gap) * count - Gap;
}

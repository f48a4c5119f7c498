using System.Numerics;

namespace Dazidiro.Foundation;

/// <summary>
/// Maps of hexagonal tiles that stand on a point, in rows upwards. Every odd row lies half a tile to the right. Maps
/// are flat arrays, row after row.
/// </summary>
public static class HexagonalGridExtensions
{
    const float RowDistance = 0.8660254f; // half the root of 3, in tiles

    static readonly HexagonDirection[] BinaryOrder =
        [HexagonDirection.LeftBottom, HexagonDirection.RightBottom, HexagonDirection.Left, HexagonDirection.Right, HexagonDirection.LeftTop,
            HexagonDirection.RightTop];

    public static Vector2 GridToWorldPosition(this Vector2 gridCoordinates, float tileSize) =>
        new((gridCoordinates.X + RowShift((int)MathF.Floor(gridCoordinates.Y)) * 0.5f) * tileSize, gridCoordinates.Y * RowDistance * tileSize);

    public static Vector2 GridToWorldPosition(this GridPosition gridCoordinates, float tileSize) =>
        new Vector2(gridCoordinates.X, gridCoordinates.Y).GridToWorldPosition(tileSize);

    /// <summary>Exact for centres; near the slanted edges it may give the cell beside.</summary>
    public static GridPosition WorldToGridPosition(this Vector2 worldPosition, float tileSize)
    {
        var row = (int)MathF.Round(worldPosition.Y / tileSize / RowDistance);
        return new((int)MathF.Round(worldPosition.X / tileSize - RowShift(row) * 0.5f), row);
    }

    public static GridPosition GetNeighbour(this GridPosition hexagonalCoordinates, HexagonDirection direction) =>
        hexagonalCoordinates + Offset(direction, hexagonalCoordinates.Y);

    /// <summary>The cells at most this many steps away, the centre included, row by row from below.</summary>
    public static List<GridPosition> GetNeighboursInRadius(this GridPosition position, int radius)
    {
        var cells = new List<GridPosition>();
        for (var dy = -radius; dy <= radius; dy++)
        {
            var shift = RowShift(position.Y) * RowShift(dy);
            var narrower = Math.Abs(dy);
            for (var dx = -radius + shift + narrower / 2; dx <= radius + shift - (narrower + 1) / 2; dx++) cells.Add(position + new GridPosition(dx, dy));
        }
        return cells;
    }

    /// <summary>The direction of an offset from this cell; <see cref="HexagonDirection.Right"/> when it leads to no neighbour.</summary>
    public static HexagonDirection GridToHexagonDirection(this GridPosition gridDirection, GridPosition gridPosition) =>
        EnumHelper<HexagonDirection>.Iterator.FirstOrDefault(direction => Offset(direction, gridPosition.Y) == gridDirection);

    /// <summary>A number from 0 to 63 that says on which sides there are neighbours, to choose a tile by.</summary>
    public static int GetNeighborhoodBinaryIndex(this GridPosition position, IEnumerable<GridPosition> neighbours) =>
        neighbours.Sum(neighbour => 1 << Array.IndexOf(BinaryOrder, (neighbour - position).GridToHexagonDirection(position)));

    public static bool AreNeighbours(this GridPosition origin, GridPosition target) =>
        EnumHelper<HexagonDirection>.Iterator.Any(direction => origin.GetNeighbour(direction) == target);

    /// <summary>Counts from the middle of the map instead of its corner.</summary>
    public static GridPosition ToOffsetPosition(this GridPosition gridCoordinates, int width, int height) =>
        gridCoordinates - new GridPosition(width / 2, height / 2);

    public static int ToGridArrayIndex(this GridPosition position, int width) => position.Y * width + position.X;

    public static GridPosition ToGridPosition(this int index, int width) => new(index % width, index / width);

    /// <summary>A map of the new size with the cells that both have; new cells are empty.</summary>
    public static T[] ResizeGridMap<T>(this T[] map, GridPosition oldSize, GridPosition newSize)
    {
        var resized = new T[newSize.X * newSize.Y];
        var rowLength = Math.Min(oldSize.X, newSize.X);
        for (var y = 0; y < Math.Min(oldSize.Y, newSize.Y); y++) Array.Copy(map, y * oldSize.X, resized, y * newSize.X, rowLength);
        return resized;
    }

    static int RowShift(int row) => row & 1;

    static GridPosition Offset(HexagonDirection direction, int row) => direction switch
    {
        HexagonDirection.Right => new(1, 0),
        HexagonDirection.RightBottom => new(RowShift(row), -1),
        HexagonDirection.LeftBottom => new(RowShift(row) - 1, -1),
        HexagonDirection.Left => new(-1, 0),
        HexagonDirection.LeftTop => new(RowShift(row) - 1, 1),
        HexagonDirection.RightTop => new(RowShift(row), 1),
        _ => default,
    };
}

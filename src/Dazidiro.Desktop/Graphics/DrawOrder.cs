using System.Numerics;

namespace Dazidiro.Desktop.Graphics;

/// <summary>
/// Sorts things that come back to front into few layers, one kind after another in turn, so that each layer is one draw
/// call. What overlaps keeps its order; what doesn't may change places.
/// </summary>
/// <param name="kinds">How many there are.</param>
sealed class DrawOrder(int kinds)
{
    const int CellSize = 20; // pixels; smaller finds fewer false overlaps and costs more

    byte[] tops = [];
    int columns, rows;

    public void Begin(Vector2 window)
    {
        columns = (int)window.X / CellSize + 1;
        rows = (int)window.Y / CellSize + 1;
        if (tops.Length < columns * rows) tops = new byte[columns * rows];
        Array.Clear(tops);
    }

    /// <param name="min">Left top of the part that shows, in window pixels.</param>
    /// <param name="max">Right bottom of it.</param>
    /// <param name="kind">Has every so many layers one of its own.</param>
    public int LayerOf(Vector2 min, Vector2 max, int kind)
    {
        int left = Cell(min.X, columns), right = Cell(max.X, columns), top = Cell(min.Y, rows), bottom = Cell(max.Y, rows);
        byte layer = 0;
        for (var y = top; y <= bottom; y++)
            foreach (var below in tops.AsSpan(y * columns + left, right - left + 1))
                layer = Math.Max(layer, below);
        while (layer % kinds != kind) layer++;
        for (var y = top; y <= bottom; y++) tops.AsSpan(y * columns + left, right - left + 1).Fill(layer);
        return layer;
    }

    static int Cell(float place, int count) => Math.Clamp((int)(place / CellSize), 0, count - 1);
}

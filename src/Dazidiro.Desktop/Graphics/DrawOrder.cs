using System.Numerics;

namespace Dazidiro.Desktop.Graphics;

/// <summary>
/// Sorts things that come back to front into few layers, plain shapes and textured things in turn, so that each layer is
/// one draw call. What overlaps keeps its order; what doesn't may change places.
/// </summary>
sealed class DrawOrder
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
    /// <param name="textured">Even layers are for shapes, odd ones for textured things.</param>
    public int LayerOf(Vector2 min, Vector2 max, bool textured)
    {
        int left = Cell(min.X, columns), right = Cell(max.X, columns), top = Cell(min.Y, rows), bottom = Cell(max.Y, rows);
        byte layer = 0;
        for (var y = top; y <= bottom; y++)
            foreach (var below in tops.AsSpan(y * columns + left, right - left + 1))
                layer = Math.Max(layer, below);
        if (layer % 2 != (textured ? 1 : 0)) layer++;
        for (var y = top; y <= bottom; y++) tops.AsSpan(y * columns + left, right - left + 1).Fill(layer);
        return layer;
    }

    static int Cell(float place, int count) => Math.Clamp((int)(place / CellSize), 0, count - 1);
}

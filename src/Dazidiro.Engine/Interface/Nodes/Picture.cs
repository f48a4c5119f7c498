using System.Drawing;
using System.Numerics;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Engine.Interface;

/// <summary>A picture by its key, as large as the node or as fits into it.</summary>
public class Picture : Graphic
{
    public Picture() { }

    /// <param name="key">Null shows nothing.</param>
    /// <param name="size">Width and height; 0 leaves them to the layout.</param>
    public Picture(string? key, float size = 0)
    {
        Key = key;
        if (size > 0) Size = new(size);
    }

    public string? Key { get; set; }

    /// <summary>Width to height. Pictures of models are square; 0 stretches the picture to the node.</summary>
    public float Aspect { get; set; } = 1;

    /// <summary>Borders that keep their form while the middle stretches, as shares of the picture; 0 for none.</summary>
    public Edges Slices { get; set; }

    /// <summary>Size of a sliced picture's corners in units, for a picture that would be 100 wide.</summary>
    public float CornerScale { get; set; } = 1;

    protected override void Paint(UiPainter painter, Vector2 size)
    {
        if (Key is null) return;
        var masked = painter.State;
        if (IgnoresMasks) painter.IgnoreMasks();
        if (Slices != default) PaintSliced(painter, size);
        else
        {
            var area = Aspect == 0 ? size : size.X > size.Y * Aspect ? new(size.Y * Aspect, size.Y) : new(size.X, size.X / Aspect);
            painter.Picture(Key, new((size.X - area.X) / 2, (size.Y - area.Y) / 2, area.X, area.Y), Colors);
        }
        painter.State = masked;
    }

    void PaintSliced(UiPainter painter, Vector2 size)
    {
        var corner = 100 * CornerScale;
        ReadOnlySpan<float> x = [0, Slices.Left * corner, size.X - Slices.Right * corner, size.X], u = [0, Slices.Left, 1 - Slices.Right, 1];
        ReadOnlySpan<float> y = [0, Slices.Top * corner, size.Y - Slices.Bottom * corner, size.Y], v = [0, Slices.Top, 1 - Slices.Bottom, 1];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                var area = RectangleF.FromLTRB(x[column], y[row], x[column + 1], y[row + 1]);
                if (area is { Width: > 0, Height: > 0 }) painter.Picture(Key!, area, Colors, new(u[column], v[row], u[column + 1], v[row + 1]));
            }
    }
}

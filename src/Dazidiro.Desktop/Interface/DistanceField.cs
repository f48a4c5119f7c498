namespace Dazidiro.Desktop.Interface;

/// <summary>
/// Turns a letter's ink into distances from its edge, so that it stays sharp at every size and can get an outline:
/// 128 is the edge, 255 the given reach inside it, 0 the reach outside.
/// </summary>
static class DistanceField
{
    const float Far = 1e20f;

    /// <param name="ink">Coverage of the pixels, 0 to 255, without any border.</param>
    /// <param name="width">Of the ink, in pixels.</param>
    /// <param name="height">Of the ink, in pixels.</param>
    /// <param name="reach">Distance in pixels that the field covers on both sides of the edge, and width of the border that it adds.</param>
    /// <param name="shrink">Pixels of ink for one pixel of the result.</param>
    public static (byte[] Field, int Width, int Height) Of(ReadOnlySpan<byte> ink, int width, int height, int reach, int shrink)
    {
        // Rounded up to whole pixels of the result.
        int wide = (width + 2 * reach + shrink - 1) / shrink * shrink, high = (height + 2 * reach + shrink - 1) / shrink * shrink;
        float[] outside = new float[wide * high], inside = new float[wide * high];
        Array.Fill(outside, Far);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                var cover = ink[y * width + x] / 255f;
                var place = (y + reach) * wide + x + reach;
                // A half covered pixel has the edge in its middle.
                outside[place] = cover >= 1 ? 0 : cover <= 0 ? Far : Square(MathF.Max(0, 0.5f - cover));
                inside[place] = cover >= 1 ? Far : cover <= 0 ? 0 : Square(MathF.Max(0, cover - 0.5f));
            }
        Spread(outside, wide, high);
        Spread(inside, wide, high);

        int fieldWidth = wide / shrink, fieldHeight = high / shrink;
        var field = new byte[fieldWidth * fieldHeight];
        for (var y = 0; y < fieldHeight; y++)
            for (var x = 0; x < fieldWidth; x++)
            {
                var sum = 0f;
                for (var dy = 0; dy < shrink; dy++)
                    for (var dx = 0; dx < shrink; dx++)
                    {
                        var place = (y * shrink + dy) * wide + x * shrink + dx;
                        sum += MathF.Sqrt(inside[place]) - MathF.Sqrt(outside[place]);
                    }
                field[y * fieldWidth + x] = (byte)Math.Clamp(128 + sum / (shrink * shrink) / reach * 127, 0, 255);
            }
        return (field, fieldWidth, fieldHeight);
    }

    static float Square(float x) => x * x;

    /// <summary>From squared distances of single pixels to the nearest edge anywhere: first down the columns, then along the rows.</summary>
    static void Spread(float[] grid, int width, int height)
    {
        var longest = Math.Max(width, height);
        float[] line = new float[longest], borders = new float[longest + 1];
        var nearest = new int[longest];
        for (var x = 0; x < width; x++) Spread(grid, x, width, height, line, nearest, borders);
        for (var y = 0; y < height; y++) Spread(grid, y * width, 1, width, line, nearest, borders);
    }

    /// <summary>Each pixel is a parabola over the line; the lowest of them at a place is its distance.</summary>
    static void Spread(float[] grid, int start, int step, int length, float[] line, int[] nearest, float[] borders)
    {
        for (var i = 0; i < length; i++) line[i] = grid[start + i * step];
        var top = 0;
        nearest[0] = 0;
        borders[0] = -Far;
        borders[1] = Far;
        for (var i = 1; i < length; i++)
        {
            float border;
            do
            {
                var other = nearest[top];
                border = (line[i] - line[other] + (float)i * i - (float)other * other) / (2 * (i - other));
            }
            while (border <= borders[top] && --top >= 0);
            top++;
            nearest[top] = i;
            borders[top] = border;
            borders[top + 1] = Far;
        }
        for (int i = 0, at = 0; i < length; i++)
        {
            while (borders[at + 1] < i) at++;
            grid[start + i * step] = Square(i - nearest[at]) + line[nearest[at]];
        }
    }
}

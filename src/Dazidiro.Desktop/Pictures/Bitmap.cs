namespace Dazidiro.Desktop.Pictures;

/// <summary>A square picture in memory: red, green, blue and alpha, with the alpha multiplied in.</summary>
sealed record Bitmap(byte[] Pixels, int Size)
{
    /// <summary>Half as wide and high, every pixel the mean of four.</summary>
    public Bitmap Halve()
    {
        var half = Size / 2;
        var result = new byte[half * half * 4];
        for (var y = 0; y < half; y++)
            for (var x = 0; x < half * 4; x++)
            {
                var from = 2 * y * Size * 4 + x / 4 * 8 + x % 4;
                result[y * half * 4 + x] = (byte)((Pixels[from] + Pixels[from + 4] + Pixels[from + Size * 4] + Pixels[from + Size * 4 + 4] + 2) / 4);
            }
        return new(result, half);
    }

    /// <summary>Halved so many times.</summary>
    public Bitmap Halve(int times) => times == 0 ? this : Halve().Halve(times - 1);
}

namespace Dazidiro.Desktop.Pictures;

/// <summary>A picture in the making. It comes strip by strip, so that no frame has to wait for the whole.</summary>
sealed class Exposure
{
    const int PixelsOfStrip = 1 << 17;

    readonly TaskCompletionSource<bool> drawn = new(TaskCreationOptions.RunContinuationsAsynchronously);
    readonly int fineness;
    byte[] pixels = []; // there from the first strip on: many pictures may wait for their turn

    public Exposure(ModelPicture sitting)
    {
        Sitting = sitting;
        // Each pixel is the mean of so many by so many, which gives smooth edges on every graphics card. Large ones cost most and need it least.
        fineness = sitting.Size > 384 ? 2 : 4;
        Size = sitting.Size * fineness;
        Height = Math.Min(Size, PixelsOfStrip / Size);
    }

    public ModelPicture Sitting { get; }

    /// <summary>Pixels along each side, before they are mixed.</summary>
    public int Size { get; }

    /// <summary>Of a strip; the last one may stick out.</summary>
    public int Height { get; }

    /// <summary>Where the next strip begins.</summary>
    public int Top { get; private set; }

    public bool HasShadow { get; set; }

    /// <summary>It is drawn or given up.</summary>
    public bool IsOver => drawn.Task.IsCompleted;

    public void Add(ReadOnlySpan<byte> strip)
    {
        if (Top == 0) pixels = new byte[Size * Size * 4];
        var rows = Math.Min(Height, Size - Top);
        strip[..(rows * Size * 4)].CopyTo(pixels.AsSpan(Top * Size * 4));
        Top += rows;
        if (Top == Size) drawn.SetResult(true);
    }

    public void GiveUp() => drawn.SetResult(false);

    /// <summary>The finished picture, mixed beside the main thread; null if it was given up.</summary>
    public async Task<Bitmap?> Develop()
    {
        if (!await drawn.Task) return null;
        if (Sitting.Set is not null)
            for (var i = 3; i < pixels.Length; i += 4) pixels[i] = 255; // halos have left holes
        var picture = new Bitmap(pixels, Size);
        for (var mixed = fineness; mixed > 1; mixed /= 2) picture = picture.Halve();
        return picture;
    }
}

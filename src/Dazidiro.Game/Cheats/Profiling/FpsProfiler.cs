using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Time;

namespace Dazidiro.Cheats;

/// <summary>Pictures in a second: the last measurement, and those of the last minute.</summary>
public interface IFpsProfiler
{
    int CurrentFps { get; }
    int MinFps { get; }
    int MaxFps { get; }
    int AverageFps { get; }
}

/// <summary>Counts only while somebody looks at it.</summary>
public sealed class FpsProfiler(UiTree tree, GameClock clock) : IFpsProfiler
{
    const double UpdateFrequencySeconds = 0.33, BufferSeconds = 60;

    readonly int[] buffer = new int[(int)(BufferSeconds / UpdateFrequencySeconds)];
    int index;
    long lastPicture;
    TimeSpan lastMeasured;

    public int CurrentFps { get; private set; }
    public int MinFps { get; private set; }
    public int MaxFps { get; private set; }
    public int AverageFps { get; private set; }

    public IDisposable Run()
    {
        (lastPicture, lastMeasured) = (tree.PictureCount, clock.Monotonic);
        return MainThread.EveryUpdate.Subscribe(_ => Measure());
    }

    void Measure()
    {
        var elapsed = clock.Monotonic - lastMeasured;
        if (elapsed.TotalSeconds < UpdateFrequencySeconds) return;
        CurrentFps = buffer[index] = (int)Math.Round((tree.PictureCount - lastPicture) / elapsed.TotalSeconds);
        index = (index + 1) % buffer.Length;
        (lastPicture, lastMeasured) = (tree.PictureCount, clock.Monotonic);

        // What stood still, or was never measured, is no frame rate.
        var (count, sum, least, most) = (0, 0, int.MaxValue, 0);
        foreach (var fps in buffer)
            if (fps > 0) (count, sum, least, most) = (count + 1, sum + fps, Math.Min(least, fps), Math.Max(most, fps));
        (MinFps, MaxFps, AverageFps) = count == 0 ? (0, 0, 0) : (least, most, (int)Math.Round((double)sum / count));
    }
}

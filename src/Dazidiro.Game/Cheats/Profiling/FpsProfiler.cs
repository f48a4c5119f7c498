using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Time;

namespace Dazidiro.Cheats;

/// <summary>Pictures in a second: the last measurement, and those of the last minute. They are counted only while somebody looks at them.</summary>
public interface IFpsProfiler
{
    int CurrentFps { get; }
    int MinFps { get; }
    int MaxFps { get; }
    int AverageFps { get; }

    /// <summary>Counts until the result is disposed.</summary>
    IDisposable Run();
}

public sealed class FpsProfiler(UiTree tree, GameClock clock) : IFpsProfiler
{
    const double UpdateFrequencySeconds = 0.33, BufferSeconds = 60;

    readonly ValueTracker lastMinute = new((int)(BufferSeconds / UpdateFrequencySeconds)); // what stood still is no frame rate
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
        CurrentFps = (int)Math.Round((tree.PictureCount - lastPicture) / elapsed.TotalSeconds);
        lastMinute.AddValue(CurrentFps);
        (lastPicture, lastMeasured) = (tree.PictureCount, clock.Monotonic);

        var measured = lastMinute.Values.DefaultIfEmpty().ToArray();
        (MinFps, MaxFps, AverageFps) = ((int)measured.Min(), (int)measured.Max(), (int)Math.Round(measured.Average()));
    }
}

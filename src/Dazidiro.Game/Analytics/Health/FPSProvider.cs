using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Time;

namespace Dazidiro.Analytics;

public interface IFPSProvider
{
    /// <summary>0 in the first seconds.</summary>
    float FPS { get; }
}

public interface ITechnicalHealth
{
    /// <summary>As it was at the latest measurement.</summary>
    TechnicalHealthDto Current { get; }
}

/// <summary>How well the game runs. The sizes that only phones report are 0.</summary>
public sealed record TechnicalHealthDto(
    float FramesPerSecond, long AllocatedRamMb, long TotalReservedMemoryMb, long TotalAllocatedMemoryMb, float PersistentDataSizeMb,
    bool ComputeShaderSupported = false, float AndroidAppSizeMb = 0, float AndroidCacheSizeMb = 0, float AndroidDataSizeMb = 0,
    float AndroidExternalCacheSizeMb = 0);

/// <summary>Measures every few seconds, as asking for the memory with each event would take longer than the event.</summary>
public sealed class FPSProvider(GameClock clock, IStorageStats storage) : IFPSProvider, ITechnicalHealth, ITickable
{
    const double UpdateInterval = 5;

    TimeSpan lastTime = clock.Monotonic;
    long lastFrame = clock.FrameCount;

    public float FPS { get; private set; }
    public TechnicalHealthDto Current { get; private set; } = new(0, MemoryUsageProvider.GetRamUsageMb(), 0, 0, 0);

    public void Tick()
    {
        var seconds = (clock.Monotonic - lastTime).TotalSeconds;
        if (seconds < UpdateInterval) return;
        if (seconds < 2 * UpdateInterval) FPS = (float)((clock.FrameCount - lastFrame) / seconds); // else the game was minimised
        (lastTime, lastFrame) = (clock.Monotonic, clock.FrameCount);
        Current = new(FPS, MemoryUsageProvider.GetRamUsageMb(), MemoryUsageProvider.GetTotalReservedMemoryMb(),
            MemoryUsageProvider.GetTotalAllocatedMemoryMb(), storage.CurrentPersistentDataSize);
    }
}

using System.ComponentModel;
using Dazidiro.Entities;

namespace Dazidiro.Cheats;

/// <summary>What the simulation of this level costs.</summary>
[Category("Performance")]
public sealed class EntitySystemsCheatContainer(EntityWorldRegistry world, ILogger logger) : ICheatContainer, IDisposable
{
    readonly CorvaneLog log = new(logger);
    SystemsProfiler? profiler;

    /// <summary>All of them together; the measured frame has each by itself.</summary>
    public bool MeasureEntitySystems
    {
        get => profiler is not null;
        set
        {
            if (value == MeasureEntitySystems) return;
            if (value) profiler = new(world.Runner);
            else Stop();
        }
    }

    public void LogEntitySystems() => log.Log(profiler?.GetLogableResults() ?? "The entity systems are not measured");

    void IDisposable.Dispose() => Stop();

    /// <summary>What was measured is told once more.</summary>
    void Stop()
    {
        if (profiler is null) return;
        LogEntitySystems();
        profiler.Dispose();
        profiler = null;
    }
}

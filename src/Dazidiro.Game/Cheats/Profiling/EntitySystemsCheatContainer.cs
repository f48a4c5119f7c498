using System.ComponentModel;
using Dazidiro.Entities;

namespace Dazidiro.Cheats;

/// <summary>What the simulation of this level costs.</summary>
[Category("Performance")]
public sealed class EntitySystemsCheatContainer(EntityWorldRegistry world, ILogger logger) : ICheatContainer, IDisposable
{
    readonly CorvaneLog log = new(logger);
    CorvaneProfiler? profiler;

    /// <summary>All of them together; the measured frame has each by itself.</summary>
    public bool MeasureEntitySystems
    {
        get => profiler is not null;
        set
        {
            if (value == MeasureEntitySystems) return;
            profiler?.Dispose();
            profiler = value ? new(world.Runner, log) : null;
        }
    }

    public void LogEntitySystems()
    {
        if (profiler is null) log.Log("The entity systems are not measured");
        else profiler.LogResults();
    }

    void IDisposable.Dispose() => profiler?.Dispose();
}

using System.ComponentModel;
using Dazidiro.Engine.Composition;
using Dazidiro.Entities;

namespace Dazidiro.Cheats;

/// <summary>What the simulation of this level costs.</summary>
[Category("Performance")]
public sealed class EntitySystemsCheatContainer(EntityWorldRegistry world, ILogger logger) : ICheatContainer, IDisposable
{
    SystemsProfiler? profiler;

    public bool MeasureEntitySystems
    {
        get => profiler is not null;
        set
        {
            if (value == MeasureEntitySystems) return;
            profiler?.Dispose();
            profiler = value ? new(world.Runner) : null;
        }
    }

    public void LogEntitySystems() => logger.Log(LogLevel.Information, profiler?.GetLogableResults() ?? "The entity systems are not measured");

    void IDisposable.Dispose() => profiler?.Dispose();
}

using Dazidiro.Engine.Composition;
using Dazidiro.Entities;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>Nothing moves before the economy knows all its values: stock and batches of a savegame would be judged by zeros.</summary>
public sealed class SimulationStart(IEntityRunnerPausingService pausing, IOrlicketConvergeTracker convergeTracker) : IInitializable
{
    public void Initialize() => HoldUntilSettled().Forget();

    async Task HoldUntilSettled()
    {
        pausing.RequestPause(PauseReason.StatsSettling);
        await convergeTracker.StartTracking();
        pausing.ReleasePause(PauseReason.StatsSettling);
    }
}

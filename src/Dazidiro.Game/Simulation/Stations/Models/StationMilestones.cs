/*
 * Turns a station's levels into progress towards its next reward, as reactive values that follow
 * the stored level, the highest level and the current balance. The constructor sets up everything:
 * a garage measures its unlock bracket and gets constant zeros for workers, while other stations
 * count in tens and read the worker brackets. Observe joins the inputs, and PartOf makes a
 * fraction of a bracket.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;

namespace Dazidiro.Simulation;

/// <summary>How far a station is to its next reward: an idea, a truck, a place for a worker.</summary>
public sealed class StationMilestones
{
    const int DefaultStepsPerUpgradeMilestone = 10;

    /// <param name="maxWorkerLevel">Nobody asks for a garage's.</param>
    public StationMilestones(
        IStationPersistence persistence, IReadOnlyReactiveProperty<int> maxLevel, IReadOnlyReactiveProperty<int> maxWorkerLevel,
        IGameBalanceProvider gameBalanceProvider, ICurrentStage currentStage, IDisposer disposer)
    {
        var (type, id, stage, balance) = (persistence.StationType, persistence.Id, (int)currentStage.CurrentId.Value, gameBalanceProvider.CurrentBalance);
        if (type == StationType.Garage)
        {
            Progress = Observe(persistence.Level, maxLevel, (now, level, max) =>
                PartOf(now.TruckStationUnlocksProvider.GetCurrentUnlockBracket(stage, id, level), level, max));
            WorkerProgress = new ReactiveProperty<float>(0);
            WorkerReward = new ReactiveProperty<int>(0);
            return;
        }
        // The remainder restarts at each milestone: level 27 gives 7 / 10 = 0.7, level 30 gives 0.
        // The cast keeps this from being an integer division.
        Progress = persistence.Level.Select(level => level % DefaultStepsPerUpgradeMilestone / (float)DefaultStepsPerUpgradeMilestone)
            .ToReactiveProperty().AddTo(disposer);
        WorkerProgress = Observe(persistence.FrictionLevel, maxWorkerLevel, (now, level, max) =>
            PartOf(now.WorkerStationUnlocksProvider.GetCurrentUnlockBracket(stage, type, id, level), level, max));
        WorkerReward = Observe(persistence.FrictionLevel, maxWorkerLevel, (now, level, _) => GetWorkerMilestoneDelta(now.WorkerStationUnlocksProvider, level));

        IReadOnlyReactiveProperty<T> Observe<T>(IObservable<int> level, IObservable<int> max, Func<GameBalance, int, int, T> look) =>
            balance.CombineLatest(level, max, look).ToReactiveProperty().AddTo(disposer);

        static float PartOf((int Start, int Next) bracket, int level, int max)
        {
            // A negative Next means that no bracket follows, so the highest level ends this one.
            var end = bracket.Next < 0 ? max : bracket.Next;
            // Start 5 and end 15 at level 8 give 3 / 10 = 0.3. An empty bracket gives 0 instead of
            // dividing by zero, and the clamp catches a highest level that is still 0 because it
            // is not known.
            return end == bracket.Start ? 0 : Math.Clamp((level - bracket.Start) / (float)(end - bracket.Start), 0, 1);
        }

        int GetWorkerMilestoneDelta(IWorkerStationUnlocksProvider unlocks, int level)
        {
            var (start, next) = unlocks.GetCurrentUnlockBracket(stage, type, id, level);
            // Slots are totals per level, so the reward is a difference: 2 at the start and 3 at
            // the next bracket give 1.
            return next < 0 ? 0 : unlocks.GetUnlockedStationSlotsCount(stage, type, id, next) - unlocks.GetUnlockedStationSlotsCount(stage, type, id, start);
        }
    }

    public IReadOnlyReactiveProperty<float> Progress { get; }
    public IReadOnlyReactiveProperty<float> WorkerProgress { get; }
    public IReadOnlyReactiveProperty<int> WorkerReward { get; }
}

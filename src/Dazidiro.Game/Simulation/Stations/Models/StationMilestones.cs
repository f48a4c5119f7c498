using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Economy;

namespace Dazidiro.Simulation;

/// <summary>How far a station is to its next reward: an idea, a truck, a place for a worker.</summary>
public sealed class StationMilestones
{
    const int StepsPerUpgradeMilestone = 10;

    public StationMilestones(
        IStationPersistence persistence, IReadOnlyReactiveProperty<int> maxLevel, IGameBalanceProvider gameBalanceProvider, ICurrentStage currentStage, IDisposer disposer)
    {
        var (type, id, stage, balance) = (persistence.StationType, persistence.Id, (int)currentStage.CurrentId.Value, gameBalanceProvider.CurrentBalance);
        if (type == StationType.Garage)
        {
            Progress = Observe((now, level) => PartOf(now.TruckStationUnlocksProvider.GetCurrentUnlockBracket(stage, id, level), level), persistence.Level);
            WorkerProgress = new ReactiveProperty<float>(0);
            WorkerReward = new ReactiveProperty<int>(0);
            return;
        }
        Progress = persistence.Level.Select(level => level % StepsPerUpgradeMilestone / (float)StepsPerUpgradeMilestone).ToReactiveProperty().AddTo(disposer);
        WorkerProgress = Observe((now, level) => PartOf(now.WorkerStationUnlocksProvider.GetCurrentUnlockBracket(stage, type, id, level), level), persistence.FrictionLevel);
        WorkerReward = Observe((now, level) => PlacesAt(now.WorkerStationUnlocksProvider, level), persistence.FrictionLevel);

        IReadOnlyReactiveProperty<T> Observe<T>(Func<GameBalance, int, T> look, IObservable<int> level) =>
            balance.CombineLatest(level, maxLevel, (now, reached, _) => look(now, reached)).ToReactiveProperty().AddTo(disposer);

        float PartOf((int Start, int Next) bracket, int level)
        {
            var end = bracket.Next < 0 ? maxLevel.Value : bracket.Next;
            return end == bracket.Start ? 0 : Math.Clamp((level - bracket.Start) / (float)(end - bracket.Start), 0, 1);
        }

        int PlacesAt(IWorkerStationUnlocksProvider unlocks, int level)
        {
            var (start, next) = unlocks.GetCurrentUnlockBracket(stage, type, id, level);
            return next < 0 ? 0 : unlocks.GetUnlockedStationSlotsCount(stage, type, id, next) - unlocks.GetUnlockedStationSlotsCount(stage, type, id, start);
        }
    }

    public IReadOnlyReactiveProperty<float> Progress { get; }
    public IReadOnlyReactiveProperty<float> WorkerProgress { get; }
    public IReadOnlyReactiveProperty<int> WorkerReward { get; }
}

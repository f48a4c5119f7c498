using Dazidiro.Engine.Composition;

namespace Dazidiro.Simulation;

/// <summary>Outlives a change of junkyards, as shop packages do, so each one tells it anew.</summary>
public sealed class CashUse : ICashUse
{
    readonly ReactiveProperty<bool> hasAny = new(true);

    public IReadOnlyReactiveProperty<bool> HasAny => hasAny;
    public void Follow(IObservable<bool> hasAny, IDisposer disposer) => hasAny.Subscribe(value => this.hasAny.Value = value).AddTo(disposer);
}

/// <summary>There is none once every station, its workers and whatever else costs cash are as good as they get.</summary>
public sealed class JunkyardCashUse(CashUse cashUse, IAllStationsCollectionModel stations, IReadOnlyList<IUpgradeableModel> others, IDisposer disposer)
    : IInitializable
{
    public void Initialize() => cashUse.Follow(
        stations.All.SelectMany(station => new[]
        {
            station.UnlockModel.IsUnlocked, station.UpgradeModel.HasReachedMaxLevel,
            station.StationType == StationType.Garage ? station.UnlockModel.IsUnlocked : station.UpgradeModel.HasReachedMaxFrictionLevel,
        }).Concat(others.Select(other => other.HasReachedMaxLevel)).ToArray().ThrottleMergeByAnd(1).Negate(), disposer);
}

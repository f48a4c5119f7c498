using Dazidiro.Engine.Composition;
using Dazidiro.Simulation;

namespace Dazidiro.Shop;

/// <summary>Whether cash still buys anything in this junkyard. Packages outlive a change of junkyards, so each one tells it anew.</summary>
public interface ICashUse
{
    IReadOnlyReactiveProperty<bool> HasAny { get; }
    void Follow(IObservable<bool> hasAny, IDisposer disposer);
}

public sealed class CashUse : ICashUse
{
    readonly ReactiveProperty<bool> hasAny = new(true);

    public IReadOnlyReactiveProperty<bool> HasAny => hasAny;
    public void Follow(IObservable<bool> hasAny, IDisposer disposer) => hasAny.Subscribe(value => this.hasAny.Value = value).AddTo(disposer);
}

/// <summary>There is none once every station, its workers and whatever else costs cash are as good as they get.</summary>
public sealed class JunkyardCashUse(ICashUse cashUse, IAllStationsCollectionModel stations, IReadOnlyList<IUpgradeableModel> others, IDisposer disposer)
    : IInitializable
{
    public void Initialize() => cashUse.Follow(
        stations.All.SelectMany(station => new[]
        {
            station.UnlockModel.IsUnlocked, station.UpgradeModel.HasReachedMaxLevel,
            station.StationType == StationType.Garage ? station.UnlockModel.IsUnlocked : station.UpgradeModel.HasReachedMaxFrictionLevel,
        }).Concat(others.Select(other => other.HasReachedMaxLevel)).CombineUsingAnd().Negate(), disposer);
}

/// <summary>Nobody is sold cash that buys nothing.</summary>
public sealed class CashUseConstraintComponent : SharedConstraintComponent
{
    public CashUseConstraintComponent(ICashUse cashUse) => Follow(cashUse.HasAny);
}

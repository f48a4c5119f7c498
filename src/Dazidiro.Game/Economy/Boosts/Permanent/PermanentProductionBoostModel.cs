using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Inventory;
using Dazidiro.Stats;

namespace Dazidiro.Economy;

/// <summary>Radios multiply all income for good: the small one by two, the large one by four, both by eight.</summary>
public sealed class PermanentProductionBoostModel
{
    static readonly StatId ProductionStat =
        new(StatOwner.PermanentBoosts, StatId.AnyOwner, StatNames.PermanentBoosts.Production, StatCategories.PermanentBoosts.Multiplier);

    public PermanentProductionBoostModel(IGameItemCollectionModel gameItems, IStatRegistry statRegistry, IOrlicketResetModel orlicketResetModel,
        IDisposer disposer) =>
        Factor(gameItems, 2).CombineLatest(Factor(gameItems, 4), (small, large) => small * large)
            .CombineUsingA(orlicketResetModel.OnReset.StartWith(Unit.Default)) // it clears this stat, too
            .SkipWhile(factor => factor <= 1)
            .Subscribe(factor => statRegistry.UpdateOrRegisterStat(ProductionStat, factor)).AddTo(disposer);

    static IObservable<double> Factor(IGameItemCollectionModel gameItems, int factor) =>
        gameItems[GameItemType.PermanentBoost, factor].EffectiveHasAny.Select(isOn => isOn ? factor : 1d);
}

/*
 * Counts what the player gains of one currency or one type of item, by the amount gained; spending
 * takes nothing off. The component chooses the source, and the increases go to the base class
 * together with the disposer that ends them.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;

namespace Dazidiro.Seasons;

/// <summary>Get so much of a currency, or so many boxes.</summary>
public sealed class CollectTaskRequirementModel(
    TaskRequirementDto task, ITaskRequirementPersistence persistence, IStageCurrencyProvider currencies, IGameItemCollectionModel gameItems, ILogger logger)
    : TaskRequirementTrackingModel(task, persistence, logger)
{
    public sealed class Factory(CustomFactory factory) : TrackerFactory<CollectTaskRequirementModel>(TaskType.Collect, factory);

    /// <summary>
    /// Tries the component as a currency first, then as an item type; if it is neither, that is
    /// logged and nothing is counted. For items, those already there and those created later are
    /// merged into one stream.
    /// </summary>
    public override void StartTrackingProgress(IDisposer progressDisposer) => Component.ToCurrencyType()
        .Select(currency => currencies[currency].Amount.RegisterIncreaseDelta())
        .Alternatively(() => Component.ToGameItemType().Select(IncreasesOf))
        .Apply(increases => Add(increases, progressDisposer), LogUnknownComponent);

    protected override string DescriptionKey => Component == TaskComponent.Gacha ? "Missions.Description.Boxes" : base.DescriptionKey;

    /// <summary>Also of those that the player has never had.</summary>
    IObservable<double> IncreasesOf(GameItemType type) => gameItems.OnGameItemModelLazyCreated.Where(item => item.GameItemType == type)
        .StartWith([.. gameItems.OfType(type)]).SelectMany(item => item.Amount.RegisterIncreaseDelta());
}

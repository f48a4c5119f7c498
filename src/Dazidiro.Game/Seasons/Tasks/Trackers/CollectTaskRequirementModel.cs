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

    public override void StartTrackingProgress(IDisposer progressDisposer) => Component.ToCurrencyType().Apply(
        currency => Add(currencies[currency].Amount.RegisterIncreaseDelta(), progressDisposer),
        () => Component.ToGameItemType().Apply(type => FollowItems(type, progressDisposer), LogUnknownComponent));

    protected override string DescriptionKey => Component == TaskComponent.Gacha ? "Missions.Description.Boxes" : base.DescriptionKey;

    void FollowItems(GameItemType type, IDisposer progressDisposer)
    {
        foreach (var item in gameItems.OfType(type).ToArray()) Follow(item);
        gameItems.OnGameItemModelLazyCreated.Where(item => item.GameItemType == type).Subscribe(Follow).AddTo(progressDisposer);

        void Follow(IGameItemModel item) => Add(gameItems[type, item.SubType].Amount.RegisterIncreaseDelta(), progressDisposer);
    }
}

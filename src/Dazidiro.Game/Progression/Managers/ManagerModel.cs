using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Simulation;

namespace Dazidiro.Progression;

public sealed class ManagerModel : AbstractManagerModel
{
    IStationModel? managedStation;

    public ManagerModel(
        int id, IManagerCollectionPersistence persistences, IGameItemCollectionModel gameItems, IGameBalanceProvider gameBalanceProvider, CustomFactory factory,
        IDisposer disposer) : base(persistences[id], gameItems[GameItemType.ManagerCard, id], disposer)
    {
        Rarity = gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider.GetManagerRarity(id);
        StationType = gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider.GetStationType(id);
        UpgradeModel = factory.Create<ManagerUpgradeModel>(Persistence, Rarity, Lifecycle);
        IsUnlocked.SubscribeBlind(UpdateOrderWeight).AddTo(Lifecycle);
        IsUnlocked.IfTrue().SubscribeBlindOnce(() => factory.Create<ManagerStageStats>(Persistence, Lifecycle)).AddTo(Lifecycle);
    }

    public override Rarity Rarity { get; }
    public override CollectableCardType CollectableCardType => CollectableCardType.Manager;
    public override StationType StationType { get; }
    public override IStationModel? ManagedStation => managedStation;
    public override IManagerUpgradeModel UpgradeModel { get; }
    public override UpgradeableStatDTO? UpgradeAffectedStatDto => ManagedStation?.UpgradeableStats.FindByColumn(false, stat => stat.IsFriction);

    public override void AssignStation(IStationModel stationModel)
    {
        managedStation = stationModel;
        if (!CanBeCollected.Value) stationModel.UnlockModel.IsUnlocked.IfTrue()
            .SubscribeBlindOnce(() => Persistence.CanBeCollected.Value = true).AddTo(Lifecycle);
        UpdateOrderWeight();
    }

    void UpdateOrderWeight()
    {
        const int unlocked = 100, atWork = 50;
        SetOrderWeight(IsUnlocked.Value ? unlocked : ManagedStation is not null ? atWork : 0, (int)StationType);
    }
}

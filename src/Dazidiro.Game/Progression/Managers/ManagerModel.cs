/*
 * Models a single manager under the current balance. The base class turns his cards into unlock
 * and copies; this class adds rarity and station from the balance, an upgrade model, and his stats
 * as soon as he is unlocked. The station of the level being played arrives later through
 * AssignStation and affects both whether his cards can be collected and his place in lists.
 */
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Simulation;

namespace Dazidiro.Progression;

public sealed class ManagerModel : AbstractManagerModel
{
    readonly ILogger logger;
    IStationModel? managedStation;

    public ManagerModel(
        int id, IManagerCollectionPersistence persistences, IGameItemCollectionModel gameItems, IGameBalanceProvider gameBalanceProvider, CustomFactory factory,
        ILogger logger, IDisposer disposer) : base(persistences[id], gameItems[GameItemType.ManagerCard, id], disposer)
    {
        this.logger = logger;
        // Rarity and station type must be set before the lines below, which use them for the
        // upgrade model and the order weight. They are read once, as a new balance brings a new
        // model.
        Rarity = gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider.GetManagerRarity(id);
        StationType = gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider.GetStationType(id);
        UpgradeModel = factory.Create<ManagerUpgradeModel>(Persistence, Rarity, Lifecycle);
        IsUnlocked.SubscribeBlind(UpdateOrderWeight).AddTo(Lifecycle);
        // Created once, at the first unlock or right away if he is unlocked already.
        // ManagerStageStats itself watches whether he stays unlocked.
        IsUnlocked.IfTrue().SubscribeBlindOnce(() => factory.Create<ManagerStageStats>(Persistence, Lifecycle)).AddTo(Lifecycle);
    }

    public override Rarity Rarity { get; }
    public override CollectableCardType CollectableCardType => CollectableCardType.Manager;
    public override StationType StationType { get; }
    public override IStationModel? ManagedStation => managedStation;
    public override IManagerUpgradeModel UpgradeModel { get; }
    /// <summary>
    /// Null until a station has been assigned.
    /// </summary>
    public override UpgradeableStatDTO? UpgradeAffectedStatDto => ManagedStation?.UpgradeableStats.FindByColumn(false, stat => stat.IsFriction);

    public override void AssignStation(IStationModel stationModel)
    {
        managedStation = stationModel;
        // His cards become collectable when his station is unlocked. The flag is saved, so once it
        // is set there is no need to wait again.
        if (!CanBeCollected.Value) stationModel.UnlockModel.IsUnlocked.IfTrue()
            .SubscribeBlindOnce(() => Persistence.CanBeCollected.Value = true).AddTo(Lifecycle);
        // The station is a plain field that notifies nobody, so the weight has to be recalculated
        // by hand.
        UpdateOrderWeight();
    }

    void UpdateOrderWeight()
    {
        const int own = 100, atWork = 50;
        var (unlockable, unlocked) = (ManagedStation is null ? 0 : atWork, IsUnlocked.Value ? own : 0);
        // The larger value counts, not the sum: unlocked gives 100 with or without a station,
        // locked gives 50 with one and 0 without.
        SetOrderWeight(Math.Max(unlockable, unlocked), (int)StationType);
        logger.Debug("UnlockableWeight: {0}, LockWeight: {1}, TypeWeight: {2}, Rarity: {3} = {4}",
            unlockable, unlocked, (int)StationType, 10 * (int)Rarity, OrderWeight.Value);
    }
}

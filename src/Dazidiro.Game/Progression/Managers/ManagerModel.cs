using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Simulation;

namespace Dazidiro.Progression;

public sealed class ManagerModel : IManagerModel
{
    readonly IManagerPersistence persistence;
    readonly IGameItemModel cards;
    readonly DisposalScope lifecycle = new();
    readonly ReactiveProperty<int> orderWeight;

    public ManagerModel(
        int id, IManagerCollectionPersistence persistences, IGameItemCollectionModel gameItems, IGameBalanceProvider gameBalanceProvider, CustomFactory factory,
        IDisposer disposer)
    {
        disposer.Add(lifecycle);
        persistence = persistences[id];
        Rarity = gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider.GetManagerRarity(id);
        StationType = gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider.GetStationType(id);
        orderWeight = new ReactiveProperty<int>(0).AddTo(lifecycle);
        cards = gameItems[GameItemType.ManagerCard, id];
        cards.Amount.Where(amount => amount >= 1).Subscribe(amount => AddCards((int)amount)).AddTo(lifecycle);
        HasBeenReceivedInToolboxBefore = IsUnlocked.Value;
        UpgradeModel = factory.Create<ManagerUpgradeModel>(persistence, Rarity, lifecycle);
        IsUnlocked.SubscribeBlind(UpdateOrderWeight).AddTo(lifecycle);
        IsUnlocked.IfTrue().SubscribeBlindOnce(() => factory.Create<ManagerStageStats>(persistence, lifecycle)).AddTo(lifecycle);
    }

    public int Id => persistence.Id;
    public Rarity Rarity { get; }
    public CollectableCardType CollectableCardType => CollectableCardType.Manager;
    public StationType StationType { get; }
    public IStationModel? ManagedStation { get; private set; }
    public IManagerUpgradeModel UpgradeModel { get; }
    public IReadOnlyReactiveProperty<bool> IsUnlocked => persistence.IsUnlocked;
    public IReadOnlyReactiveProperty<bool> CanBeCollected => persistence.CanBeCollected;
    public IReadOnlyReactiveProperty<int> Copies => persistence.Copies;
    public IReadOnlyReactiveProperty<int> Level => persistence.Level;
    public IReadOnlyReactiveProperty<int> Rank => persistence.Rank;
    public IReadOnlyReactiveProperty<bool> DebutPerformed => persistence.DebutPerformed;
    public IReadOnlyReactiveProperty<int> OrderWeight => orderWeight;
    public bool HasBeenReceivedInToolboxBefore { get; private set; }

    public UpgradeableStatDTO? UpgradeAffectedStatDto => ManagedStation?.UpgradeableStats.FindByColumn(false, stat => stat.IsFriction);

    public void AssignStation(IStationModel stationModel)
    {
        ManagedStation = stationModel;
        if (!CanBeCollected.Value) stationModel.UnlockModel.IsUnlocked.IfTrue().SubscribeBlindOnce(() => persistence.CanBeCollected.Value = true).AddTo(lifecycle);
        UpdateOrderWeight();
    }

    public void SetAsSeen() => HasBeenReceivedInToolboxBefore = true;
    public void MarkManagerDebutPerformed() => persistence.DebutPerformed.Value = true;
    public void Dispose() => lifecycle.Dispose();

    /// <summary>The first card unlocks him, the others are copies.</summary>
    void AddCards(int amount)
    {
        var copies = amount;
        if (!IsUnlocked.Value)
        {
            persistence.Level.Value = 1;
            persistence.IsUnlocked.Value = true;
            copies--;
        }
        persistence.Copies.Value += copies;
        cards.DeductAmount(amount);
    }

    void UpdateOrderWeight()
    {
        const int unlocked = 100, atWork = 50, rarityStep = 10;
        orderWeight.Value = (IsUnlocked.Value ? unlocked : ManagedStation is not null ? atWork : 0) + (int)StationType + rarityStep * (int)Rarity;
    }
}

/*
 * Turns collected cards into progress. The constructor watches the amount of the manager's card
 * item; AddCopies takes the cards out of the inventory, spends the first on unlocking if he is
 * still locked, and adds the rest to his copies. Progress itself is held by the persistence object
 * and shown here through read-only properties. Derived classes supply rarity, station and upgrade
 * model, and call SetOrderWeight when his place in lists changes. Subscriptions hang on Lifecycle,
 * which ends with Dispose or with the disposer that was passed in.
 */
using System.Reactive.Linq;
using Dazidiro.Inventory;
using Dazidiro.Simulation;

namespace Dazidiro.Progression;

/// <summary>What managers and classics have in common: cards unlock them and become copies.</summary>
public abstract class AbstractManagerModel : IManagerModel
{
    readonly IGameItemModel cards;
    /// <summary>
    /// Standing plus ten times the rarity's number plus kind: 100, rarity 2 and kind 3 give 123. It
    /// stays 0 until a derived class calls SetOrderWeight.
    /// </summary>
    readonly ReactiveProperty<int> orderWeight;

    protected AbstractManagerModel(IManagerPersistence persistence, IGameItemModel cards, IDisposer disposer)
    {
        disposer.Add(Lifecycle);
        Persistence = persistence;
        this.cards = cards;
        orderWeight = new ReactiveProperty<int>(0).AddTo(Lifecycle);
        // AddCopies lowers the very amount that is watched here; the filter drops the resulting 0.
        // Three cards for a locked manager end as level 1, two copies and no cards left.
        cards.Amount.Where(amount => amount >= 1).Subscribe(amount => AddCopies((int)amount)).AddTo(Lifecycle);
        // Read after the subscription above, so an unlock made there from waiting cards already
        // counts as received.
        HasBeenReceivedInToolboxBefore = IsUnlocked.Value;
    }

    public int Id => Persistence.Id;
    public abstract Rarity Rarity { get; }
    public abstract CollectableCardType CollectableCardType { get; }
    public abstract StationType StationType { get; }
    public abstract IStationModel? ManagedStation { get; }
    public abstract IManagerUpgradeModel UpgradeModel { get; }
    public abstract UpgradeableStatDTO? UpgradeAffectedStatDto { get; }
    public IReadOnlyReactiveProperty<bool> IsUnlocked => Persistence.IsUnlocked;
    public IReadOnlyReactiveProperty<bool> CanBeCollected => Persistence.CanBeCollected;
    public IReadOnlyReactiveProperty<int> Copies => Persistence.Copies;
    public IReadOnlyReactiveProperty<int> Level => Persistence.Level;
    public IReadOnlyReactiveProperty<int> Rank => Persistence.Rank;
    public IReadOnlyReactiveProperty<bool> DebutPerformed => Persistence.DebutPerformed;
    public IReadOnlyReactiveProperty<int> OrderWeight => orderWeight;
    public bool HasBeenReceivedInToolboxBefore { get; private set; }

    protected IManagerPersistence Persistence { get; }
    protected DisposalScope Lifecycle { get; } = new();

    public abstract void AssignStation(IStationModel stationModel);
    public void SetAsSeen() => HasBeenReceivedInToolboxBefore = true;
    public void MarkManagerDebutPerformed() => Persistence.DebutPerformed.Value = true;
    public void Dispose() => Lifecycle.Dispose();

    /// <param name="standing">The player's own come first.</param>
    /// <param name="kind">Among equals.</param>
    protected void SetOrderWeight(int standing, int kind) => orderWeight.Value = standing + 10 * (int)Rarity + kind;

    /// <summary>The first card unlocks, the others are copies.</summary>
    void AddCopies(int amount)
    {
        var copies = amount;
        if (!IsUnlocked.Value)
        {
            // The level comes before the unlock, so that whoever reacts to the unlock finds level
            // 1 and not 0.
            Persistence.Level.Value = 1;
            Persistence.IsUnlocked.Value = true;
            copies--;
        }
        Persistence.Copies.Value += copies;
        // The unlocking card is deducted too, hence the amount and not the copies. A card left
        // behind would be counted again at the next change.
        cards.DeductAmount(amount);
    }
}

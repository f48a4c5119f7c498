/*
 * Answers questions about a card from the current balance and the saved progress, without going
 * through the collection models, so a card can be shown even if no model exists for its id. The
 * balance is read anew at each call, so answers follow a change of balance. Where a card type is
 * passed, whatever is not a manager is looked up among the classics.
 */
using Dazidiro.Balance;
using Dazidiro.Simulation;

namespace Dazidiro.Progression;

/// <summary>What a card needs to know of its manager or classic, whether he is in the collection of this stage or not.</summary>
public interface IManagerCardDataProvider
{
    Rarity GetRarity(CollectableCardType cardType, int cardId);
    bool HasBeenReceivedInToolboxBefore(CollectableCardType cardType, int cardId);

    /// <summary>Of a classic.</summary>
    TruckArchetype GetTruckArchetype(int cardId);

    /// <summary>Where a manager works.</summary>
    (StationType StationType, int StationId) GetManagerStation(int cardId);
}

public sealed class ManagerCardDataProvider(
    IGameBalanceProvider gameBalanceProvider, IManagerCollectionPersistence managers, ISuperTruckCollectionPersistence superTrucks) : IManagerCardDataProvider
{
    public Rarity GetRarity(CollectableCardType cardType, int cardId) => cardType == CollectableCardType.Manager
        ? gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider.GetManagerRarity(cardId)
        : gameBalanceProvider.CurrentBalance.Value.SuperTruckDataProvider.GetRarity(cardId);

    /// <summary>
    /// True once the card is unlocked in the saved progress. The models' property of the same name
    /// differs: it is taken at construction and then changes only through SetAsSeen.
    /// </summary>
    public bool HasBeenReceivedInToolboxBefore(CollectableCardType cardType, int cardId) =>
        (cardType == CollectableCardType.Manager ? managers[cardId] : superTrucks[cardId]).IsUnlocked.Value;

    /// <summary>
    /// The id must belong to a classic, since no card type is passed that could tell.
    /// </summary>
    public TruckArchetype GetTruckArchetype(int cardId) => gameBalanceProvider.CurrentBalance.Value.SuperTruckDataProvider.GetSuperTruckType(cardId).Archetype;

    public (StationType StationType, int StationId) GetManagerStation(int cardId)
    {
        var managers = gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider;
        return (managers.GetStationType(cardId), managers.GetStationId(cardId));
    }
}

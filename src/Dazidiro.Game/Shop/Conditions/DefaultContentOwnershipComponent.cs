using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Simulation;

namespace Dazidiro.Shop;

public interface IClientGameItemAmountProvider
{
    IReadOnlyReactiveProperty<bool> GetIsOwnedForId(int gameItemId);
}

/// <summary>
/// What the player has of the things in the catalogue. Cards are used up as they come, and Quiet for Good is not kept as an
/// item, so there it is what they have brought.
/// </summary>
public sealed class ClientGameItemAmountProvider(
    IGameItemData catalogue, IGameItemCollectionModel gameItems, IManagerCollectionPersistence managers, ISuperTruckCollectionPersistence superTrucks,
    INoAdsModel noAds, IDisposer disposer) : IClientGameItemAmountProvider
{
    public IReadOnlyReactiveProperty<bool> GetIsOwnedForId(int gameItemId)
    {
        var (_, type, subType) = catalogue.Get(gameItemId);
        return type switch
        {
            GameItemType.ManagerCard => managers[subType].IsUnlocked,
            GameItemType.TruckCard => superTrucks[subType].IsUnlocked,
            GameItemType.NoAdsPermanent => noAds.IsPermanent,
            _ => gameItems.ObserveAmount(type, subType).Select(amount => amount > 0).ToReactiveProperty().AddTo(disposer),
        };
    }
}

/// <summary>Whoever has everything that is in a package need not buy it.</summary>
public sealed class DefaultContentOwnershipComponent : AbstractContentOwnershipComponent
{
    public DefaultContentOwnershipComponent(IAvailabilityComponentPayload payload, IClientGameItemAmountProvider amounts)
    {
        if (payload.GameItemIds.Count > 0) Follow(payload.GameItemIds.Select(amounts.GetIsOwnedForId).CombineUsingAnd()); // nobody owns nothing
    }
}

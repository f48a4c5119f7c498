namespace Dazidiro.Shop;

public interface IClientGameItemAmountProvider
{
    IReadOnlyReactiveProperty<bool> GetIsOwnedForId(int gameItemId);
}

/// <summary>Who has everything that is in a package need not buy it.</summary>
public sealed class DefaultContentOwnershipComponent : AbstractContentOwnershipComponent
{
    public DefaultContentOwnershipComponent(IAvailabilityComponentPayload payload, IClientGameItemAmountProvider amounts) =>
        Follow(payload.GameItemIds.Select(amounts.GetIsOwnedForId).CombineUsingAnd());
}

/*
 * Makes one test for each listed item and joins them with And, so a single failing item withholds
 * the package. A missing or empty list follows nothing.
 */
using System.Reactive.Linq;
using Dazidiro.Inventory;

namespace Dazidiro.Shop;

/// <summary>For players who have these things, or who lack them.</summary>
public sealed class GameItemOwnedConstraintComponent : AbstractConstraintComponent
{
    public GameItemOwnedConstraintComponent(IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IGameItemCollectionModel gameItems)
    {
        // The >= is evaluated before the ==. With Amount 3 and AvailableWhenGameItemOwned false,
        // having 2 gives false == false and passes, while having 3 fails.
        if (parser.ParsePayload<MultiGameItemOwnedAvailabilityPayload>(payload.RemotePayload)?.GameItemConstraints is { Length: > 0 } wanted)
            Follow(wanted.Select(item => gameItems.ObserveAmount(item.GameItemType, item.GameItemSubType)
                .Select(amount => amount >= (item.Amount ?? 1) == (item.AvailableWhenGameItemOwned ?? true))).CombineUsingAnd());
    }

    public readonly record struct MultiGameItemOwnedAvailabilityPayload(GameItemOwnedAvailabilityPayload[]? GameItemConstraints);

    public readonly record struct GameItemOwnedAvailabilityPayload(
        GameItemType GameItemType, int GameItemSubType, int? Amount, bool? AvailableWhenGameItemOwned);
}

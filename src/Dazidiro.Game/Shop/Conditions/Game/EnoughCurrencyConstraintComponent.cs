/*
 * Holds the player's amount of one currency against the amount in the payload, again at each
 * change.
 */
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>For players who have so much of a currency, or who have not.</summary>
public sealed class EnoughCurrencyConstraintComponent : AbstractConstraintComponent
{
    public EnoughCurrencyConstraintComponent(IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IInGameCurrencyStore currencies)
    {
        if (parser.ParsePayload<EnoughCurrencyAvailabilityPayload>(payload.RemotePayload) is not { } wanted) return;
        var whenEnough = wanted.AvailableWhenEnoughCurrency ?? true;
        // Everybody has 0 or less, so no currency is looked up for it. Otherwise, with 100 wanted,
        // 100 is enough and 99 is not; whenEnough false reverses the answer.
        if (wanted.Amount <= 0) SetIsAvailable(whenEnough);
        else if (currencies.TryGet((int)wanted.Type, out var currency)) Follow(currency.Amount.Select(amount => amount >= wanted.Amount == whenEnough));
    }

    public readonly record struct EnoughCurrencyAvailabilityPayload(CurrencyType Type, double Amount, bool? AvailableWhenEnoughCurrency);
}

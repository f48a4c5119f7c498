/*
 * Checks offers in their JSON form and answers with sentences or names. FindFaults reads the offer
 * strictly, then goes through its conditions, price, sections and appearance, with local functions
 * that all add to one list. FindCircle needs all offers at once and leaves the search to
 * OfferCircles.
 */
using Dazidiro.Backend;
using Dazidiro.Economy;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using static Dazidiro.Shop.AvailableInPoolConstraintComponent;

namespace Dazidiro.Shop;

/// <summary>What must hold for an offer before anybody sees it. The game itself is more patient with what it is sent.</summary>
public static class OfferRules
{
    /// <summary>
    /// A member that the type does not know is an error here, so a misspelt name is reported
    /// instead of being ignored.
    /// </summary>
    static readonly JsonSerializer Strict = JsonSerializer.Create(new() { MissingMemberHandling = MissingMemberHandling.Error });

    /// <returns>The names of offers whose LinkedPackage leads back to themselves.</returns>
    public static IReadOnlySet<string> FindCircle(IEnumerable<JObject> offers) => OfferCircles.FindNames(
        offers.Select(offer => ((string?)offer["OfferName"], offer["Conditions"] as IEnumerable<KeyValuePair<string, JToken?>>)));

    /// <param name="content">The offer as it is sent.</param>
    /// <param name="isOffer">Knows offers by their ids.</param>
    /// <returns>The sentences that are to be mended.</returns>
    public static IEnumerable<string> FindFaults(JObject content, Func<string, bool> isOffer)
    {
        List<string> faults = [];
        // The other checks need the typed offer, so if it cannot be read, that fault is the only
        // one.
        if (Read(content, typeof(ShopPackageBackendDto), "the offer") is not ShopPackageBackendDto offer) return faults;
        // Conditions and Appearance are still raw JSON in the offer, so the strict reading above
        // did not look into them and each is read again with its own type. A payload that fails
        // gives null, which OfCondition lets pass, since Read has already noted the fault.
        foreach (var (name, payload) in offer.Conditions ?? [])
            if (!ConditionKinds.All.TryGetValue(name, out var kind)) faults.Add($"there is no condition {name}");
            else if (kind.Payload is not null) OfCondition(Read(payload, kind.Payload, name));
        OfPrice(offer.Purchasing);
        var sections = ConfigFile.Read<ShopSectionConfig>().SectionIds;
        // Except also drops duplicates, so an unknown section that is named twice is reported
        // once.
        faults.AddRange((offer.Placement?.Sections ?? []).Select(place => place.SectionType).Except(sections).Select(id => $"there is no section {id}"));
        if (Read(offer.Appearance, typeof(RemoteAppearanceDto), "Appearance") is RemoteAppearanceDto appearance) OfAppearance(appearance);
        return faults;

        object? Read(JToken? token, Type type, string where)
        {
            try
            {
                // A null result takes the same way as unreadable text, for which IsBadText must
                // accept a FormatException.
                return token?.ToObject(type, Strict) ?? throw new FormatException("it is missing");
            }
            catch (Exception e) when (JsonConvertProxy.IsBadText(e))
            {
                faults.Add($"{where}: {e.Message}");
                return null;
            }
        }

        void OfCondition(object? condition)
        {
            switch (condition)
            {
                // A missing PoolId is a fault as well, as null is not DailyDeals. The case below
                // lets a null or empty ResetId pass.
                case AvailableInPoolAvailabilityPayload { PoolId: not MaxAmountSinceResetConstraintResetId.DailyDeals and var id }:
                    faults.Add($"there is no pool {id}");
                    break;
                case MaxAmountSinceResetPayload { ResetId: not (null or "" or MaxAmountSinceResetConstraintResetId.DailyDeals) and var id }:
                    faults.Add($"there is no reset {id}");
                    break;
            }
        }

        void OfPrice(PackagePurchasingBackendDto? price)
        {
            // Without a price the left side is null, and comparing with true counts that as a
            // failure. A type that can be parsed but has no name in the enum is refused too. A
            // price in currency also needs a known currency and an amount above 0.
            if (price?.PurchaseType.TryAsShopPurchaseType(out var type) != true || type == ShopPurchaseType.Invalid || !Enum.IsDefined(type))
                faults.Add($"there is no PurchaseType {price?.PurchaseType}");
            else if (type == ShopPurchaseType.InGameCurrency && !(Enum.IsDefined(price.CurrencyType.ToCurrencyType()) && price.CurrencyAmount > 0))
                faults.Add("it costs nothing that there is");
        }

        void OfAppearance(RemoteAppearanceDto appearance)
        {
            if (appearance.DiscountPercentage is < 0 or > 99) faults.Add("DiscountPercentage goes from 0 to 99");
            // A discount of 20 on an offer that is not paid in game currency is a fault, one of 0
            // is not.
            if (appearance.DiscountPercentage > 0 && offer.Purchasing?.PurchaseType.IsShopPurchaseType(ShopPurchaseType.InGameCurrency) != true)
                faults.Add("only what costs a currency can be cheaper than usual");
            if (appearance.FeedbackType == RewardFeedbackType.Toolbox) faults.Add("boxes show themselves, so its FeedbackType is Silent");
            faults.AddRange((appearance.LinkedRemoteOffersDto?.LinkedOffers ?? []).Where(id => !isOffer(id)).Select(id => $"there is no offer {id}"));
            // What follows is only about popups, so a check for all offers belongs above this
            // line.
            if (appearance.Popup is not { } popup) return;
            var conditions = popup.Conditions ?? [];
            // All is true for an empty list, so a popup without conditions is reported too.
            if (conditions.All(condition => condition.Key != PopupConditionTypes.AllPanelsClosed))
                faults.Add("its popup would cover others: AllPanelsClosed is missing");
            // The condition must be there with Minutes above 0: 30 passes, 0 does not. Read is
            // strict here as well, so a payload with an unknown member adds its own fault before
            // this one.
            if (!conditions.Any(condition => condition.Key == PopupConditionTypes.TimeSinceLastAutoOpen
                && Read(JToken.Parse(condition.Payload ?? "{}"), typeof(TimeSinceLastAutoOpenPopupCondition.Payload), "TimeSinceLastAutoOpen")
                    is TimeSinceLastAutoOpenPopupCondition.Payload { Minutes: > 0 }))
                faults.Add("its popup would come again and again: TimeSinceLastAutoOpen is missing");
        }
    }
}

/*
 * Maps the name of a condition to the component type that watches it and the payload type that
 * goes with it, and picks the factory type for a name. The table is built once and shared.
 * FactoryOf looks a name up, may exchange the component for one that goes by another clock, and
 * closes one of two generic factories over the result. It creates no component itself, it only
 * returns a Type. Nothing here checks that the listed payload is the one the component's
 * constructor parses, so the two have to be changed together.
 */
using static Dazidiro.Common.ShopPurchaseType;
using static Dazidiro.Shop.ImplicitAvailabilityConditionsResolver;
using static Dazidiro.Shop.ShopConstraints;

namespace Dazidiro.Shop;

/// <summary>
/// Every condition that an offer can name: who watches it, and what it reads. A new one joins with its line, its value in
/// <see cref="ShopConstraints"/> and its line in <see cref="RemoteConstraintsSchemaDto"/>.
/// </summary>
static class ConditionKinds
{
    /// <summary>
    /// Names are compared without regard to case, so "default" finds "Default". As the entries are
    /// set through the indexer, two names that differ only in case would not throw: the later line
    /// would replace the earlier one. A null payload type stands where none is listed, as for
    /// OnlyCash, whose component takes nothing but an ICashUse.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, (Type Component, Type? Payload)> All =
        new Dictionary<string, (Type, Type?)>(StringComparer.OrdinalIgnoreCase)
        {
            // Some keys are computed from a purchase type, some are plain strings and the rest
            // come from nameof. Renaming a member used in nameof therefore changes the key as
            // well, and offers that still use the old name would no longer be found.
            [GetShopPurchaseTypeConstraintsName(InGameCurrency)] = (typeof(PurchaseTypeInGameCurrencyConstraintComponent), null),
            [GetShopPurchaseTypeConstraintsName(AdWatch)] = (typeof(PurchaseTypeAdWatchConstraintComponent), null),
            [GetShopPurchaseTypeConstraintsName(Free)] = (typeof(PurchaseTypeFreeConstraintComponent), null),
            [GetShopPurchaseTypeConstraintsName(Invalid)] =
                (typeof(DefaultConstraintComponent), typeof(DefaultConstraintComponent.DefaultAvailabilityPayload)),
            [OnlyCash] = (typeof(CashUseConstraintComponent), null),
            ["network-connection"] = (typeof(NetworkConnectionConstraintComponent), null),
            ["Default"] = (typeof(DefaultConstraintComponent), typeof(DefaultConstraintComponent.DefaultAvailabilityPayload)),
            ["MaxAmountOfPurchases"] = (typeof(MaxAmountPackageOwnershipComponent), typeof(int)),
            ["ContentOwned"] = (typeof(DefaultContentOwnershipComponent), null),

            [nameof(AvailableInPool)] =
                (typeof(AvailableInPoolConstraintComponent), typeof(AvailableInPoolConstraintComponent.AvailableInPoolAvailabilityPayload)),
            [nameof(MaxAmountPurchasedSinceReset)] = (typeof(MaxAmountSinceResetPackageConstraintComponent), typeof(MaxAmountSinceResetPayload)),
            [nameof(AvailableInStage)] =
                (typeof(AvailableInStageConstraintComponent), typeof(AvailableInStageConstraintComponent.AvailableInBankAvailabilityPayload)),
            [nameof(Duration)] = (typeof(DurationConstraintComponent), typeof(DurationConstraintComponent.DurationPayload)),
            [nameof(EnoughCurrency)] =
                (typeof(EnoughCurrencyConstraintComponent), typeof(EnoughCurrencyConstraintComponent.EnoughCurrencyAvailabilityPayload)),
            [nameof(FeatureUnlock)] =
                (typeof(FeatureUnlockConstraintComponent), typeof(FeatureUnlockConstraintComponent.FeatureUnlockAvailabilityPayload)),
            [nameof(GameItemOwned)] =
                (typeof(GameItemOwnedConstraintComponent), typeof(GameItemOwnedConstraintComponent.MultiGameItemOwnedAvailabilityPayload)),
            [nameof(GlobalTime)] =
                (typeof(GlobalServerTimeConstraintComponent), typeof(GlobalServerTimeConstraintComponent.GlobalTimeAvailabilityPayload)),
            [nameof(LinkedPackage)] =
                (typeof(LinkedPackageConstraintComponent), typeof(LinkedPackageConstraintComponent.MultiLinkedPackageAvailabilityPayload)),
            [nameof(LinkedPackageOwned)] =
                (typeof(LinkedPackageOwnedConstraintComponent), typeof(LinkedPackageOwnedConstraintComponent.MultiLinkedPackageOwnedAvailabilityPayload)),
            [nameof(TimeAfterPurchase)] = (typeof(TimeAfterPurchaseConstraintComponent), typeof(TimeAfterPurchaseConstraintComponent.Payload)),
            [nameof(ToggleableFeatureEnable)] = (typeof(ToggleableFeatureEnabledConstraintComponent),
                typeof(ToggleableFeatureEnabledConstraintComponent.ToggleableFeatureAvailabilityPayload)),
            [nameof(NoAdsIsActive)] = (typeof(NoAdsIsActiveConstraintComponent), typeof(NoAdsIsActiveConstraintComponent.Payload)),
            [nameof(MissionCompleted)] = (typeof(MissionCompletedConstraintComponent), typeof(MissionCompletedConstraintComponent.Payload)),
            [nameof(MaxAmountOfLinkedOffers)] =
                (typeof(MaxAmountOfLinkedOffersConstraintComponent), typeof(MaxAmountOfLinkedOffersConstraintComponent.Payload)),
            [nameof(HasPurchasedOffer)] = (typeof(HasPurchasedOfferConstraintComponent), typeof(HasPurchasedOfferConstraintComponent.Payload)),
            [nameof(ChainShopPackage)] = (typeof(ChainShopPackageConstraintComponent), typeof(ChainShopPackageConstraintComponent.Payload)),
            [nameof(InsideEventDazidiro)] = (typeof(InsideEventDazidiroConstraintComponent), typeof(InsideEventDazidiroConstraintComponent.Payload)),
        };

    /// <summary>Makes the conditions of one kind.</summary>
    public static Type FactoryOf(string name, ShopClock clock)
    {
        // The indexer throws for a name that is not in the table, so callers must pass a known
        // one.
        var component = All[name].Component;
        // Comes before the factory is chosen, because the factory is closed over this type. The
        // exchange is local: All keeps naming the server's component, and other conditions are the
        // same for either clock.
        if (clock == ShopClock.Computer && component == typeof(GlobalServerTimeConstraintComponent)) component = typeof(GlobalTimeConstraintComponent);
        // CashUseConstraintComponent derives from SharedConstraintComponent and so gives
        // SharedComponentFactory<CashUseConstraintComponent>. A component that does not derive
        // from it gets AvailabilityComponentFactory instead.
        return (component.IsSubclassOf(typeof(SharedConstraintComponent))
            ? typeof(SharedComponentFactory<>) : typeof(AvailabilityComponentFactory<>)).MakeGenericType(component);
    }
}

/*
 * Lists, as a one-of schema, the conditions an offer can carry. Each field ties one
 * ShopConstraints name to the payload type its component parses, so the schema follows those types
 * when they change. Each ShopConstraints value has one field here, and a new condition needs both,
 * or offer writers will not find it in the schema.
 */
namespace Dazidiro.Shop;

/// <summary>The game's conditions and what each reads, for those who write offers. Nothing reads it while the game runs.</summary>
[CreateSchema(allowAutoGeneration: false), OneOf]
public sealed class RemoteConstraintsSchemaDto
{
    /// <summary>
    /// Taken from the member itself, so renaming it changes the attributes below too.
    /// </summary>
    const string Key = nameof(OneOfKeyValue<,>.key);

    [OneOfKey(ShopConstraints.AvailableInPool, Key)] public Constraint<AvailableInPoolConstraintComponent.AvailableInPoolAvailabilityPayload>? AvailableInPool;
    /// <summary>
    /// MaxAmount is compared with the purchases since the reset that ResetId names. A missing
    /// ResetId is read as empty, which means no reset at all.
    /// </summary>
    [OneOfKey(ShopConstraints.MaxAmountPurchasedSinceReset, Key)] public Constraint<MaxAmountSinceResetPayload>? MaxAmountPurchasedSinceReset;
    [OneOfKey(ShopConstraints.AvailableInStage, Key)]
    public Constraint<AvailableInStageConstraintComponent.AvailableInBankAvailabilityPayload>? AvailableInStage;
    /// <summary>
    /// Written in minutes, while the component counts in seconds: 90 becomes 5400.
    /// </summary>
    [OneOfKey(ShopConstraints.Duration, Key)] public Constraint<DurationConstraintComponent.DurationPayload>? Duration;
    [OneOfKey(ShopConstraints.EnoughCurrency, Key)] public Constraint<EnoughCurrencyConstraintComponent.EnoughCurrencyAvailabilityPayload>? EnoughCurrency;
    [OneOfKey(ShopConstraints.FeatureUnlock, Key)] public Constraint<FeatureUnlockConstraintComponent.FeatureUnlockAvailabilityPayload>? FeatureUnlock;
    [OneOfKey(ShopConstraints.GameItemOwned, Key)] public Constraint<GameItemOwnedConstraintComponent.MultiGameItemOwnedAvailabilityPayload>? GameItemOwned;
    /// <summary>
    /// Both dates are optional. The payload type is declared in the abstract base class and reached
    /// here through the derived one.
    /// </summary>
    [OneOfKey(ShopConstraints.GlobalTime, Key)] public Constraint<GlobalServerTimeConstraintComponent.GlobalTimeAvailabilityPayload>? GlobalTime;
    /// <summary>
    /// A named package that does not exist counts as not available, so a link that wants it
    /// unavailable is met.
    /// </summary>
    [OneOfKey(ShopConstraints.LinkedPackage, Key)] public Constraint<LinkedPackageConstraintComponent.MultiLinkedPackageAvailabilityPayload>? LinkedPackage;
    [OneOfKey(ShopConstraints.LinkedPackageOwned, Key)]
    public Constraint<LinkedPackageOwnedConstraintComponent.MultiLinkedPackageOwnedAvailabilityPayload>? LinkedPackageOwned;
    [OneOfKey(ShopConstraints.ToggleableFeatureEnable, Key)]
    public Constraint<ToggleableFeatureEnabledConstraintComponent.ToggleableFeatureAvailabilityPayload>? ToggleableFeatureEnable;
    [OneOfKey(ShopConstraints.TimeAfterPurchase, Key)] public Constraint<TimeAfterPurchaseConstraintComponent.Payload>? TimeAfterPurchase;
    [OneOfKey(ShopConstraints.NoAdsIsActive, Key)] public Constraint<NoAdsIsActiveConstraintComponent.Payload>? NoAdsIsActive;
    [OneOfKey(ShopConstraints.MissionCompleted, Key)] public Constraint<MissionCompletedConstraintComponent.Payload>? MissionCompleted;
    /// <summary>
    /// Counterpart of HasPurchasedOffer: with the same group and the number 3, this one ends at the
    /// third purchase and the other begins there.
    /// </summary>
    [OneOfKey(ShopConstraints.MaxAmountOfLinkedOffers, Key)] public Constraint<MaxAmountOfLinkedOffersConstraintComponent.Payload>? MaxAmountOfLinkedOffers;
    [OneOfKey(ShopConstraints.HasPurchasedOffer, Key)] public Constraint<HasPurchasedOfferConstraintComponent.Payload>? HasPurchasedOffer;
    [OneOfKey(ShopConstraints.ChainShopPackage, Key)] public Constraint<ChainShopPackageConstraintComponent.Payload>? ChainShopPackage;
    [OneOfKey(ShopConstraints.InsideEventDazidiro, Key)] public Constraint<InsideEventDazidiroConstraintComponent.Payload>? InsideEventDazidiro;

    /// <summary>
    /// Fixes the key type to ShopConstraints, so that the fields differ only in their payload.
    /// </summary>
    public sealed class Constraint<TPayload> : OneOfKeyValue<ShopConstraints, TPayload>;
}

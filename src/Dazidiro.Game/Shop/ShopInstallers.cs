/*
 * Registers the shop's classes with the binder, grouped by context and topic.
 * RemoteShopServiceInstaller covers the backend, the fallback, the caches and shared helpers.
 * ShopClientInstaller covers the player's side and itself installs ShopAvailabilityInstaller and
 * ShopPackagePopupInstaller, so these two need no separate call beside it. It takes the build info
 * through its constructor, which must therefore exist before its bindings can be made. Most lines
 * only name a class; the choices lie in the debug check, the shop clock and the condition
 * factories.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Shop;

/// <summary>What outlives a savegame: the offers, shipped and from afar, and what everybody in the shop uses.</summary>
public sealed class RemoteShopServiceInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // Read while the bindings are made, not when somebody first asks for it, so the config has
        // to be readable by then.
        binder.Instance(ConfigFile.Read<RemoteShopFallbackConfig>());
        binder.Bind<RemoteShopBackendRepository>();
        binder.Bind<ShopPackageBackendDtoFactory>();
        binder.Bind<RemoteShopBackendService>();
        binder.Bind<RemoteShopFallbackStorage>();

        binder.Bind<RemoteShopLogger>();
        binder.Bind<RemoteShopBuildInfo>();
        binder.Bind<RemoteShopSavegameFactory>();
        binder.Bind<ShopPurchaseIdGenerator>();
        binder.Bind<ShopPayloadParsingService>();
        binder.Bind<RemoteShopEventBus>();

        binder.Bind<DefaultAssetCachePathProvider>();
        binder.Bind<RemoteLayer>();
        binder.Bind<CacheLayer>();
        binder.Bind<RemoteTextureAssetsProvider>();
    }
}

/// <summary>What a player has to do with the shop: which packages he can buy, and how he does. Game context.</summary>
public sealed class ShopClientInstaller(IRemoteShopBuildInfo buildInfo) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(ConfigFile.Read<PurchaseTypeConfig>());
        binder.Instance(ConfigFile.Read<ShopPurchaseConfig>());
        // Goes into the same binder, so the conditions are bound in the same context as the
        // packages below.
        binder.Install<ShopAvailabilityInstaller>();

        binder.Bind<RemoteShopPackageCollectionModel>();
        binder.Bind<ShopPackageModel.Factory>();
        binder.Bind<ShopPackageDtoFactory>();
        binder.Bind<MultiLanguageStringFactory>();
        binder.Bind<AppearanceBackendDtoValidator>();
        binder.Bind<ShopAppearanceDtoFactory>();
        binder.Bind<ShopOfferDataService>().Eager(); // before there are packages: their conditions ask for it
        binder.Bind<StaticShopOfferIdProvider>();
        binder.Bind<IncomeOverviewConfigProvider>();

        binder.Bind<RemoteShopPurchaseHistoryModel>();
        binder.Bind<ShopPurchaseMediator>();
        binder.Bind<PaidPurchase>();
        binder.Bind<FallbackPurchaseStrategy>();
        binder.Bind<InGameCurrencyPurchaseStrategy>();
        binder.Bind<AdWatchPurchaseStrategy>();
        binder.Bind<FreePurchaseStrategy>();
        binder.Bind<InGameCurrencyStore>();
        binder.Bind<AdWatchStore>();
        binder.Bind<ShopPurchasePayoutProcessor>();
        binder.Bind<ShopPurchaseModel>();
        binder.Bind<ShopEconomyTransactionPayloadFactory>();
        binder.Bind<ShopPurchaseTrackingModel>();
        binder.Bind<PurchaseSaver>();

        binder.Install<ShopPackagePopupInstaller>();
        binder.Bind<ShopContentUpdateModel>();
        // In other builds this installer makes no binding for DebugRemoteShop, so nothing that has
        // to work there may depend on it.
        if (buildInfo.IsDebugBuild) binder.Bind<DebugRemoteShop>();
    }
}

/// <summary>Every condition that an offer can name.</summary>
public sealed class ShopAvailabilityInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<AvailabilityDtoFactory>();
        binder.Bind<ImplicitAvailabilityConditionsResolver>();
        binder.Bind<AvailabilityComponentCache>();
        binder.Bind<DailyDealsResetTimeProvider>();
        binder.Bind<ResetTimeProviderCollection>();
        binder.Bind<DefaultSinceResetPurchaseHistoryProvider>();
        binder.Bind<DailyDealsPurchaseHistoryProvider>();
        binder.Bind<SinceResetPurchaseHistoryProviderCollection>();
        binder.Bind<DailyDealsOfferPool>();
        binder.Bind<ShopOffersPoolCollection>();
        binder.Bind<ChainShopPackageCollectionModel>();
        binder.Bind<ChainTurnProvider>();
        binder.Bind<ClientGameItemAmountProvider>();
        binder.Bind<ShopOpenedDurationConstraintTriggerStrategy>();
        binder.Bind<ShopPopupDurationConstraintTriggerStrategy>();

        // Read once and used twice: it decides whether ShopTimeService is bound, and it goes to
        // FactoryOf for each condition. That way the time service and the conditions follow the
        // same choice.
        var clock = ConfigFile.Read<ShopClockConfig>().Clock;
        if (clock == ShopClock.Computer) binder.Bind<ShopTimeService>(); // in the place of the game's
        // Makes one factory binding for each key of ConditionKinds.All and hands it that key. A
        // kind added to that table gets its binding here without a change to the loop.
        foreach (var name in ConditionKinds.All.Keys) binder.Bind(ConditionKinds.FactoryOf(name, clock)).With(name);
    }
}

/// <summary>Offers that come up by themselves. Game context.</summary>
public sealed class ShopPackagePopupInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<ShopPackagePopupPanelModel>();
        binder.Bind<PopupPanelFeatureModel>();
        binder.Bind<PopupDtoFactory>();
        binder.Bind<ImplicitPopupConditionsResolver>();
        binder.Bind<PopupConditionCache>();
        // Bound under IInvalidPopupCondition only, unlike the conditions below, for which
        // factories are bound.
        binder.Bind<InvalidPopupCondition>().Only<IInvalidPopupCondition>();
        // The lifetime is chosen for each condition: AllPanelsClosed is Global, the other three
        // are Local.
        Condition<OfferPurchasablePopupCondition>(PopupConditionTypes.OfferPurchasable, PopupConditionLifetime.Local);
        Condition<TutorialInactivePopupCondition>(PopupConditionTypes.TutorialIsInactive, PopupConditionLifetime.Local);
        Condition<AllPanelsClosedPopupCondition>(PopupConditionTypes.AllPanelsClosed, PopupConditionLifetime.Global);
        Condition<TimeSinceLastAutoOpenPopupCondition>(PopupConditionTypes.TimeSinceLastAutoOpen, PopupConditionLifetime.Local);

        // Binds a factory for T, not T itself, and hands it the type and the lifetime. The
        // compiler checks only that T is a class that implements IPopupCondition. Whether the enum
        // value belongs to T is up to the caller, so a mixed-up pair would still compile.
        void Condition<T>(PopupConditionTypes type, PopupConditionLifetime lifetime) where T : class, IPopupCondition =>
            binder.Bind<PopupConditionFactory<T>>().With(type, lifetime);
    }
}

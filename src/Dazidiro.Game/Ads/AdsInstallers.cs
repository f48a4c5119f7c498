/*
 * Registers the classes behind consent, advertisements and attribution with a binder, in three
 * installers, each with a single InstallBindings that runs from top to bottom. Settings are read
 * from config files during that run and handed over as finished instances, while the other classes
 * are bound by type. Two bindings depend on a condition: one on the mediation config just read,
 * one on the platform passed to the constructor.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Ads;

/// <summary>For the whole run: what the player allows.</summary>
public sealed class AdsProjectInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // Read runs while the bindings are being made, not when somebody first asks for the
        // config. If it throws, the installation stops here and none of the bindings below are
        // made.
        binder.Instance(ConfigFile.Read<DataPrivacyConfig>());
        binder.Bind<DataPrivacyStorage>();
        binder.Bind<CachedDataPrivacyAnalyticsEventBus>();
        binder.Bind<DataPrivacyService>();
        binder.Bind<DefaultDataPrivacyAppState>();
        binder.Bind<DataPrivacyAgeGateLocalization>();
        // Both views are bound under the same base type and told apart only by the AgeGateForm id.
        // AgeGate takes both factories by these ids and picks one by its config, so a further form
        // needs a binding here and a choice there.
        binder.BindViewFactoryWithId<DataPrivacyAgeGatePromptView, AgeSliderPromptView>(AgeGateForm.Slider);
        binder.BindViewFactoryWithId<DataPrivacyAgeGatePromptView, AgeTogglesPromptView>(AgeGateForm.Toggles);
        binder.Bind<AgeGate>();
        binder.Bind<ValleyConsentKit>();
        binder.Bind<DataPrivacyProcessor>();
        binder.Bind<PersonalizedAdsStatusChangedEventBus>();
        binder.Bind<NotesConsent>();
        binder.Bind<OwnAttributionKit>();
        binder.Bind<AttributionMetadata>();
    }
}

/// <summary>What outlives a savegame: one commercial of each kind is always ready.</summary>
public sealed class AdsServiceInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // Kept in a variable because it is needed twice: as a binding, and below to decide whether
        // PermittedUserIdProvider is bound.
        var mediation = ConfigFile.Read<AdMediationConfig>();
        binder.Instance(mediation);
        // With KnowsPlayers false this installer makes no binding for PermittedUserIdProvider, so
        // nothing bound here should count on having one.
        if (mediation.KnowsPlayers) binder.Bind<PermittedUserIdProvider>();
        binder.Instance(ConfigFile.Read<DefaultAdMediationSegmentConfig>()).Only<DefaultAdMediationSegmentConfig>();
        binder.Instance(ConfigFile.Read<InterstitialAdLocalConfig>());
        binder.Instance(ConfigFile.Read<InterstitialAdAdapterConfig>());
        binder.Bind<FilmSound>();
        binder.Bind<ValleyAdKit>();
        binder.Bind<InterruptedRewardedAdPersistence>();
        binder.Bind<RemoteAdMediationSegmentConfig>();
        binder.Bind<AdMediationSegmentProvider>();
        binder.Bind<MediationAdNetwork>();
        binder.Bind<RewardedVideoService>().Eager();
        binder.Bind<InterstitialAdConfigProvider>();
        binder.Bind<MediationInterstitialAdAdapter>();
        binder.Bind<AttributionKitService>();
        binder.Bind<AttributionKitAnalyticsProvider>();
        binder.Bind<AttributionReport>();
        binder.Bind<DataPrivacyCachedEventSender>();
        binder.Bind<MobileAdIdService>();
        binder.Bind<RequestTrackingService>();
        binder.Bind<AdvertiserIdentifierService>();
    }
}

/// <summary>What a savegame knows: whether the player is without ads, and what he has watched.</summary>
public sealed class AdsGameInstaller(IApplicationPlatformService platform) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(ConfigFile.Read<RewardedVideoConfig>());
        binder.Bind<NoAdsModel>();
        binder.Bind<RewardedVideoDataPlatformAnalyticsProvider>();
        binder.Bind<RewardedVideoAnalyticsService>();
        binder.Bind<RewardedVideoStatisticsModel>().Eager();
        binder.Bind<MaxSegmentSelectionModel>();
        binder.Bind<RemoteRewardedVideoFreeFlagProvider>();
        // The nested factory is bound, not OptionalRewardedVideoModel itself; the same goes for
        // RewardedVideoButtonController below. Whoever needs one of these two has to go through
        // its factory.
        binder.Bind<OptionalRewardedVideoModel.Factory>();
        binder.Bind<OptionalRewardedVideoCollectionModel>();
        binder.Bind<RewardedVideoModel>();
        binder.Bind<RewardedVideoMediator>();
        binder.Bind<RewardedVideoButtonController.Factory>();
        binder.Bind<CommercialFeedback>();
        binder.Bind<InterstitialAdService>();
        binder.Bind<DataPrivacySettingsModel>();
        binder.Bind<DataPrivacyRemoteDisableModel>();
        // On Android this model has no binding here, so code that runs on both platforms must not
        // require it.
        if (!platform.IsAndroid) binder.Bind<PersonalizedAdsPanelModel>();
    }
}

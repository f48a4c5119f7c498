/*
 * Binds the help services in three contexts. HelpServiceInstaller reads RateUsConfig and binds it
 * as an instance; HelpLevelInstaller takes it in its constructor, so the root context must be
 * installed before a junkyard's. What the level binds are the panels with their controllers and
 * the models behind them.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>Root context.</summary>
public sealed class HelpServiceInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Install<PushNotificationInstaller>();
        binder.Bind<NativeInAppReviewDesktop>();
        binder.Instance(ConfigFile.Read<RateUsConfig>());
    }
}

/// <summary>Game context.</summary>
public sealed class HelpGameInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Install<SupportChatInstaller>();
        binder.Install<AppNotificationsInstaller>();
        binder.Instance(ConfigFile.Read<SocialsFallbackConfig>());
        binder.Bind<SocialsDataProvider>();
    }
}

/// <summary>Context of a junkyard.</summary>
public sealed class HelpLevelInstaller(RateUsConfig rateUs) : Installer
{
    /// <summary>
    /// HasPanel picks just one of two listeners, the game's own panel or the platform's review;
    /// with both, one request would be answered twice.
    /// </summary>
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<HelpGuide>();
        binder.Bind<HelpFacts>();
        binder.BindPanel<HelpPanelController, HelpPanelView>();

        // Whoever listens comes before the model that asks.
        if (rateUs.HasPanel) binder.BindPanel<RateUsPanelController, RateUsPanelView>();
        else binder.Bind<NativeRateUsController>();
        binder.Bind<RateUsModel>();
        binder.Bind<PlayerFeedbackModel>();
        binder.BindPanel<PlayerFeedbackPanelController, PlayerFeedbackPanelView>();

        binder.Bind<AccountDeletionRemoteDataProvider>();
        binder.Bind<AccountDeletionModel>();
        binder.BindPanel<AccountDeletionLegalPanelController, AccountDeletionLegalPanelView>();
        // Opened by the legal panel's controller, so the two are bound together.
        binder.BindPanel<AccountDeletionConsequencesPanelController, AccountDeletionConsequencesPanelView>();
    }
}

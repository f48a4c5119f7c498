/*
 * Connects the rows of the settings panel with the services behind them. InitializeView fills the
 * view and makes the subscriptions, which last until the Disposer ends them; OnOpen renews what is
 * read at each opening, the socials and the account deletion. The toggles first take their state
 * from the services and then write changes back. The ways to the cloud save and to the support
 * close this panel before they go on.
 */
using Dazidiro.Engine.Systems;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

public sealed class SettingsPanelController(
    IViewFactory<SettingsPanelView> viewFactory, IPanelControllerDependenciesProvider dependenciesProvider, IOpenPanelService panels, IAudioService audio,
    IAddressOpener addressOpener, IClipboard clipboard, IFeedbackBannerModel feedbackBanner, IBuildInfoProvider buildInfo, IPBStorage account,
    IOpenCloudSavePanelModel cloudSave, IOpenCloudSavePanelModifier cloudSavePanel, IDataPrivacySettingsModel privacy,
    ILocalPushNotificationsPermissionModel reminders, ISupportChatService support, ISocialsDataProvider socials, IAccountDeletionModel accountDeletion)
    : PanelController<SettingsPanelView>(viewFactory, dependenciesProvider, OpenPanelType.OnTop, isViewFullScreen: false)
{
    /// <summary>What the support asks for: version, backend, build and player.</summary>
    string PlayerIdLine =>
        $"{buildInfo.Version}{(buildInfo.IsIos ? "i" : "")}{(buildInfo.IsDevelopmentBackend ? "d" : "r")} ({buildInfo.BuildNumber}) {account.AccountId}";

    protected override void InitializeView()
    {
        Link(View.TermsButton, WebLinks.TermsAndConditions);
        Link(View.PrivacyButton, WebLinks.PrivacyPolicy);
        Link(View.ImprintButton, WebLinks.Imprint);

        View.LanguageButton.OnClickAsObservable().Subscribe(panels.OpenPanel<LanguageSettingPanelView>).AddTo(Disposer);
        // With a single language there is nothing to choose, and the view gets null instead of a
        // name.
        View.Language = LocalizationService.AvailableLanguages.Count() > 1 ? LanguageSettingPanelView.NameOf(LocalizationService.Language) : null;

        cloudSave.NeedsPlayer.Subscribe(needsPlayer => View.CloudSaveRow.Active = needsPlayer).AddTo(Disposer);
        cloudSave.HasConflict.Subscribe(hasConflict => View.CloudSaveAlert.Active = hasConflict).AddTo(Disposer);
        View.CloudSaveTriggerButton.OnClickAsObservable().Subscribe(() =>
        {
            // Skipping the transition hides this panel at once; otherwise it would still be on its
            // way out when the next one opens.
            Close(skipTransition: true);
            cloudSavePanel.OpenFromSettings();
        }).AddTo(Disposer);

        // Both must hold for the row to show, and it follows when either of them changes.
        privacy.CanOpen.CombineUsingAnd(privacy.CanModify).Subscribe(isPossible => View.NotesRow.Active = isPossible).AddTo(Disposer);
        View.DataPrivacySettingsButton.OnClickAsObservable().Subscribe(privacy.Open).AddTo(Disposer);

        // Version 1.2.0 with build 34 reads "1.2.0id (34)" on iOS with the development backend and
        // "1.2.0r (34)" elsewhere with the other one, each followed by the account id.
        View.PlayerIdText = PlayerIdLine;
        View.PlayerIdButton.OnClickAsObservable().Subscribe(() =>
        {
            // Copies the text as the view shows it, so what the player pastes matches what he
            // sees.
            clipboard.Text = View.PlayerIdText;
            feedbackBanner.ShowBanner(LocalizationService.Localize("Feedback.Description.PlayerIdCopied"));
        }).AddTo(Disposer);

        support.UnreadMessagesCount.Subscribe(count => View.AnswersAlert.Count = count).AddTo(Disposer);
        View.WriteUsButton.OnClickAsObservable().Subscribe(() =>
        {
            Close(skipTransition: true);
            support.ShowFaq();
        }).AddTo(Disposer);
        View.DeleteAccountButton.OnClickAsObservable().Subscribe(accountDeletion.Open).AddTo(Disposer);

        // The states are set before the subscriptions below, because a reactive property hands on
        // its current value at once: a toggle not yet set would overwrite the stored choice.
        View.MusicToggle.IsOn = audio.MusicEnabled;
        View.SoundToggle.IsOn = audio.SoundEnabled;
        View.HasReminders = reminders.IsAvailable;
        // IsEnabled is read only if reminders are available; without them the toggle stays off and
        // is not subscribed, so nothing is written back.
        View.NotificationsToggle.IsOn = reminders.IsAvailable && reminders.IsEnabled.Value;
        View.MusicToggle.IsOnAsReactiveProperty.Subscribe(isOn => audio.MusicEnabled = isOn).AddTo(Disposer);
        View.SoundToggle.IsOnAsReactiveProperty.Subscribe(isOn => audio.SoundEnabled = isOn).AddTo(Disposer);
        if (reminders.IsAvailable) View.NotificationsToggle.IsOnAsReactiveProperty.Subscribe(reminders.SetIsEnabled).AddTo(Disposer);
    }

    /// <summary>
    /// Asked at each opening and not just once, so that a change since the last time shows.
    /// </summary>
    protected override void OnOpen()
    {
        View.Socials.Show(socials, addressOpener);
        View.DeleteAccountButton.Active = accountDeletion.IsOffered;
        View.DeleteAccountButton.Text = accountDeletion.ButtonText;
    }

    /// <summary>
    /// A button whose address is no URL is hidden. Its click is subscribed all the same, which does
    /// nothing as long as nobody can press it.
    /// </summary>
    void Link(PushButton button, string address)
    {
        button.Active = address.IsUrl();
        button.OnClickAsObservable().Subscribe(() => addressOpener.Open(address)).AddTo(Disposer);
    }
}

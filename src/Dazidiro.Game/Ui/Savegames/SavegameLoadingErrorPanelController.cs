/*
 * Opens a panel for a reported load error. Show stores the error, clears the flag of a new game
 * and sets up the view before it opens; the mail button and OnClose read these fields later.
 * Beginning anew sets the savegame aside, closes the panel, waits for the cloud save and then
 * loads the game.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Systems;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;
using Dazidiro.Savegames;

namespace Dazidiro.Ui;

/// <summary>
/// Says why there is no savegame, and helps to write to the support or to begin anew. Without a game behind it, closing it ends the program.
/// </summary>
public sealed class SavegameLoadingErrorPanelController(
    IViewFactory<SavegameLoadingErrorPanelView> viewFactory, IPanelControllerDependenciesProvider dependenciesProvider,
    ISavegameLoadingErrorPanelTrigger trigger, ISavegameArchive archive, ISceneManagementService scenes,
    ICloudSaveSavegamePreloader cloudSave, IAddressOpener addressOpener, IClientInfoService client, FrameLoop loop)
    : PanelController<SavegameLoadingErrorPanelView>(viewFactory, dependenciesProvider, OpenPanelType.OnTop, isViewFullScreen: false), IInitializable
{
    ILoadError? error;
    bool beginsAnew;

    /// <summary>
    /// While the root scene is the active one, there is no level to return to.
    /// </summary>
    bool HasNoGame => scenes.ActiveScene.Value == SceneId.GameRootScene;

    public void Initialize() => trigger.OnError.Subscribe(Show).AddTo(Disposer);

    protected override void InitializeView()
    {
        var mailbox = WebLinks.FeedbackEmailAddress;
        View.ContactUsButton.Active = mailbox.IsUrl();
        // The error is not null here, since Show stores it before it opens the panel.
        View.ContactUsButton.OnClickAsObservable().Subscribe(() =>
            addressOpener.SendEmail(mailbox, LocalizationService.ErrorEmailSubject, error!.GetEmailBody(client.CompleteInfoFormatted.Trim()))).AddTo(Disposer);
        // Drop ignores further clicks while a new game is still being prepared.
        View.NewGameButton.OnClickAsObservable().SubscribeAwait((_, _) => BeginAnew(), AwaitOperation.Drop).AddTo(Disposer);
    }

    protected override void OnClose()
    {
        if (HasNoGame && !beginsAnew) loop.Quit();
    }

    void Show(ILoadError error)
    {
        this.error = error;
        beginsAnew = false;
        View.Description = error.ForPlayer();
        // Not offered while a game is running, nor for a savegame whose version is too high.
        View.OffersNewGame = HasNoGame && error.Reason != LoadErrorReason.SavegameVersionTooHigh;
        Open();
    }

    async Task BeginAnew()
    {
        // Must come before Close: OnClose would otherwise take this for giving up and quit the
        // loop.
        beginsAnew = true;
        archive.SetAside();
        Close();
        await cloudSave.Resolve();
        scenes.LoadGame();
    }
}

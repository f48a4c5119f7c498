using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Systems;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;
using Dazidiro.Savegames;

namespace Dazidiro.Ui;

/// <summary>Says why there is no savegame, and helps to write to the support. Without a game behind it, closing it ends the program.</summary>
public sealed class SavegameLoadingErrorPanelController(
    IViewFactory<SavegameLoadingErrorPanelView> viewFactory, IPanelControllerDependenciesProvider dependenciesProvider,
    ISavegameLoadingErrorPanelTrigger trigger,
    ISceneManagementService scenes, IAddressOpener addressOpener, IPlayerPrefs playerPrefs, FrameLoop loop)
    : PanelController<SavegameLoadingErrorPanelView>(viewFactory, dependenciesProvider, OpenPanelType.OnTop, isViewFullScreen: false), IInitializable
{
    ILoadError? error;

    public void Initialize() => trigger.OnError.Subscribe(Show).AddTo(Disposer);

    protected override void InitializeView()
    {
        var mailbox = WebLinks.FeedbackEmailAddress;
        View.ContactUsButton.Active = mailbox.Length > 0;
        View.ContactUsButton.OnClickAsObservable().Subscribe(() => addressOpener.Open(error!.SupportMail(mailbox, playerPrefs.SavegameId))).AddTo(Disposer);
    }

    protected override void OnClose()
    {
        if (scenes.ActiveScene.Value == SceneId.GameRootScene) loop.Quit();
    }

    void Show(ILoadError error)
    {
        this.error = error;
        View.Description = error.ForPlayer();
        Open();
    }
}

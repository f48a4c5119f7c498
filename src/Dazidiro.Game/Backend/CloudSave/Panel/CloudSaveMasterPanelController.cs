using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>Says how savegames here and in the cloud stand to each other, and asks what only the player can know.</summary>
public sealed class CloudSaveMasterPanelController(
    IViewFactory<CloudSaveMasterPanelView> viewFactory, IPanelControllerDependenciesProvider dependenciesProvider, ICloudSavePanelMediatorModel mediator,
    ICloudSaveSynchronizer synchronizer, ICountdownTimerFactory timers, BackendConnection connection, CloudSaveItems items,
    IAppStoreHelper store, CloudSaveAnalyticsModel analytics)
    : PanelController<CloudSaveMasterPanelView>(viewFactory, dependenciesProvider, OpenPanelType.OnTop, isViewFullScreen: false)
{
    /// <summary>So long nobody can press what he has not read.</summary>
    const double ReadingSeconds = 3.5;

    const float PictureSize = 250;

    protected override void InitializeView() => mediator.Status.Subscribe(status => View.Show(MakeCard(status))).AddTo(Disposer);

    static string Text(string key) => LocalizationService.Localize("CloudSave." + key);

    UiNode? MakeCard(CloudSavePanelStatus status) => status switch
    {
        CloudSavePanelStatus.None => null,
        CloudSavePanelStatus.Conflict => MakeConflictCard(),

        CloudSavePanelStatus.Upload => Ask("UploadCloudSaveDescription", UiInteractionGoBackReason.CancelUploadSavegame,
            UiInteractionConfirmReason.UploadSavegame, mediator.ConfirmLocalSave)
            .With(PictureKeys.Drawer, aside: 250, scale: 0.62f).With(YardOf(synchronizer.LocalMetaData), scale: 1.12f)
            .With(PictureKeys.Computer, aside: -240, scale: 0.66f),
        CloudSavePanelStatus.Download => Ask("DownloadCloudsaveDescription", UiInteractionGoBackReason.CancelDownloadSavegame,
            UiInteractionConfirmReason.DownloadSavegame, mediator.ConfirmCloudSave)
            .With(PictureKeys.Drawer, aside: 250, scale: 0.62f).With(YardOf(synchronizer.RemoteMetaData), scale: 1.12f)
            .With(PictureKeys.Cloud, aside: -240, scale: 0.66f),
        CloudSavePanelStatus.Cancel => Ask("CancelCloudSaveDescription", UiInteractionGoBackReason.CancelQuitCloudSave,
            UiInteractionConfirmReason.BackToSettings, CloseForNow)
            .With(PictureKeys.Cloud, aside: 130).With(PictureKeys.Computer, aside: -130),

        CloudSavePanelStatus.Synchronized =>
            Card("Synchronized", SynchronizedText, Button("Awesome", ButtonStyle.Green, CloudSaveElementType.AwesomeButton, CloseForNow))
            .With(PictureKeys.Cloud, aside: 120).With(PictureKeys.Computer, aside: -120),
        CloudSavePanelStatus.NoInternet =>
            Card("NoInternetConnectionTitle", Text("NoInternetConnectionDescription"), GoBack(UiInteractionGoBackReason.NoInternetConnection))
            .With(PictureKeys.CloudAway),
        CloudSavePanelStatus.GooglePlay =>
            Card("Cloudsave", Text("ConnectGoogleDescription"), GoBack(UiInteractionGoBackReason.NoGooglePlayGamesConnection),
                Button("Connect", ButtonStyle.Green, CloudSaveElementType.ConnectButton, mediator.ConnectDevicePlatform))
            .With(PictureKeys.Cloud),
        CloudSavePanelStatus.GameCenter =>
            Card("Gamecenter", Text("ConnectGameCenterDescription"), GoBack(UiInteractionGoBackReason.NoGameCenterConnection)).With(PictureKeys.Computer),
        CloudSavePanelStatus.Update => MakeUpdateCard().With(PictureKeys.Cloud),
        _ => Card("SomethingWentWrong", ErrorText, Confirm(ButtonStyle.Gray, UiInteractionConfirmReason.GenericError, CloseForNow))
            .With(PictureKeys.CloudAway),
    };

    string SynchronizedText =>
        $"{Text("SynchronizedDescription")} {Text(connection.Setting is null ? "OnThisComputer" : "IfYouWishToSwitchPlatformDescription")}";

    string ErrorText => $"{Text("GenericErrorDescription")} {LocalizationService.Localize("CloudSave.ErrorCode", (int)mediator.ErrorCode)}";

    static PictureCard Card(string title, string text, params UiNode[] buttons) => new(PictureSize, Text(title), text, buttons);

    UiNode MakeConflictCard()
    {
        var timer = StartReading(out var lifetime);
        CloudSaveConflictCard card = null!;
        card = new(
            items.Describe(synchronizer.LocalMetaData!, synchronizer.RemoteMetaData!),
            items.Describe(synchronizer.RemoteMetaData!, synchronizer.LocalMetaData!),
            Lock(Button("Label.Upload", ButtonStyle.Green, CloudSaveElementType.TakeLocalButton, () => Choose(CloudSavePanelStatus.Upload)), timer),
            Lock(Button("Label.Download", ButtonStyle.Green, CloudSaveElementType.TakeRemoteButton, () => Choose(CloudSavePanelStatus.Download)), timer),
            Lock(Button("Label.Cancel", ButtonStyle.Gray, CloudSaveElementType.CancelButton, () => mediator.SetStatus(CloudSavePanelStatus.Cancel)), timer));
        card.Lifetime.Add(lifetime);
        return card;

        void Choose(CloudSavePanelStatus next) => ChooseAndAsk(card, next).Forget();
    }

    async Task ChooseAndAsk(CloudSaveConflictCard card, CloudSavePanelStatus next)
    {
        await card.Choose(cloud: next == CloudSavePanelStatus.Download);
        if (mediator.Status.Value == CloudSavePanelStatus.Conflict) mediator.SetStatus(next);
    }

    PictureCard MakeUpdateCard()
    {
        var text = Text("UpdateGameVersionDescription");
        if (!store.HasStore) return Card("Update", text, GoBack(UiInteractionGoBackReason.GameNeedsUpdate));
        var timer = StartReading(out var lifetime);
        var card = Card("Update", text, Lock(GoBack(UiInteractionGoBackReason.GameNeedsUpdate), timer),
            Lock(Button("Update", ButtonStyle.Green, CloudSaveElementType.UpdateButton, () => store.OpenPlatformStore()), timer));
        card.Lifetime.Add(lifetime);
        return card;
    }

    /// <summary>A second thought before something happens.</summary>
    PictureCard Ask(string text, UiInteractionGoBackReason backReason, UiInteractionConfirmReason confirmReason, Action confirm)
    {
        var timer = StartReading(out var lifetime);
        var card = Card("AreYouSure", Text(text),
            GoBack(backReason, mediator.StartCloudSaveProgress), Lock(Confirm(ButtonStyle.Green, confirmReason, confirm), timer));
        card.Lifetime.Add(lifetime);
        return card;
    }

    PushButton GoBack(UiInteractionGoBackReason reason, Action? goBack = null) => Button("GoBack", ButtonStyle.Gray,
        nameof(CloudSaveElementType.GoBackButton), () => analytics.PublishGoBackButtonEvent(reason), goBack ?? CloseForNow);

    PushButton Confirm(ButtonStyle style, UiInteractionConfirmReason reason, Action confirm) =>
        Button("Confirm", style, nameof(CloudSaveElementType.ConfirmButton), () => analytics.PublishConfirmButtonEvent(reason), confirm);

    PushButton Button(string term, ButtonStyle style, CloudSaveElementType element, Action click) =>
        Button(term, style, element.ToString(), () => analytics.PublishEvent(element), click);

    static PushButton Button(string term, ButtonStyle style, string name, Action publish, Action click)
    {
        var text = term.StartsWith("Label.", StringComparison.Ordinal) ? LocalizationService.Localize(term) : Text(term);
        var button = new PushButton(text, style) { Name = name };
        button.OnClickAsObservable().Subscribe(() =>
        {
            publish();
            click();
        }).AddTo(button.Lifetime);
        return button;
    }

    ICountdownTimer StartReading(out DisposalScope lifetime)
    {
        lifetime = new();
        var timer = timers.Create(TimeBaseType.UnscaledTime, lifetime);
        timer.StartFromNow(ReadingSeconds);
        return timer;
    }

    /// <summary>Gray, and counting, until the time is up.</summary>
    static PushButton Lock(PushButton button, ICountdownTimer timer)
    {
        var text = button.Text;
        timer.IsRunning.Subscribe(isRunning => button.Interactable = !isRunning).AddTo(button.Lifetime);
        timer.SecondsLeft.Select(Math.Ceiling).DistinctUntilChanged()
            .Subscribe(seconds => button.Text = LocalizationService.GetTermWithSeconds(text, seconds)).AddTo(button.Lifetime);
        return button;
    }

    string YardOf(CloudSaveMetadata? metadata) => PictureKeys.Yard(items.YardOf(metadata));

    void CloseForNow() => Close();

    protected override void OnClose() => mediator.SetStatus(CloudSavePanelStatus.None);
}

using System.Globalization;
using System.Reactive.Linq;
using Dazidiro.Analytics;
using Dazidiro.Balance;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>Says how savegames here and in the cloud stand to each other, and asks what only the player can know.</summary>
public sealed class CloudSaveMasterPanelController(
    IViewFactory<CloudSaveMasterPanelView> viewFactory, IPanelControllerDependenciesProvider dependenciesProvider, ICloudSavePanelMediatorModel mediator,
    ICloudSaveSynchronizer synchronizer, ICountdownTimerFactory timers, BackendConnection connection, CloudSaveItems items,
    IAddressOpener addresses, IDataPlatformSdk? dataPlatform = null)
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

        CloudSavePanelStatus.Upload => Ask("UploadCloudSaveDescription", "CancelUploadSavegame", "UploadSavegame", mediator.ConfirmLocalSave)
            .With(PictureKeys.Drawer, aside: 250, scale: 0.62f).With(YardOf(synchronizer.LocalMetaData), scale: 1.12f)
            .With(PictureKeys.Computer, aside: -240, scale: 0.66f),
        CloudSavePanelStatus.Download => Ask("DownloadCloudsaveDescription", "CancelDownloadSavegame", "DownloadSavegame", mediator.ConfirmCloudSave)
            .With(PictureKeys.Drawer, aside: 250, scale: 0.62f).With(YardOf(synchronizer.RemoteMetaData), scale: 1.12f)
            .With(PictureKeys.Cloud, aside: -240, scale: 0.66f),
        CloudSavePanelStatus.Cancel => Ask("CancelCloudSaveDescription", "CancelQuitCloudSave", "BackToSettings", CloseForNow)
            .With(PictureKeys.Cloud, aside: 130).With(PictureKeys.Computer, aside: -130),

        CloudSavePanelStatus.Synchronized => Card("Synchronized", SynchronizedText, Button("Awesome", ButtonStyle.Green, CloseForNow, "AwesomeButton"))
            .With(PictureKeys.Cloud, aside: 120).With(PictureKeys.Computer, aside: -120),
        CloudSavePanelStatus.NoInternet => Card("NoInternetConnectionTitle", Text("NoInternetConnectionDescription"), Back("NoInternetConnection"))
            .With(PictureKeys.CloudAway),
        CloudSavePanelStatus.GooglePlay =>
            Card("Cloudsave", Text("ConnectGoogleDescription"), Back("NoGooglePlayGamesConnection"),
                Button("Connect", ButtonStyle.Green, mediator.ConnectDevicePlatform, "ConnectButton"))
            .With(PictureKeys.Cloud),
        CloudSavePanelStatus.GameCenter => Card("Gamecenter", Text("ConnectGameCenterDescription"), Back("NoGameCenterConnection")).With(PictureKeys.Computer),
        CloudSavePanelStatus.Update => MakeUpdateCard().With(PictureKeys.Cloud),
        _ => Card("SomethingWentWrong", ErrorText, Button("Confirm", ButtonStyle.Gray, CloseForNow, "ConfirmButton", "GenericError"))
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
            Lock(Button("Label.Upload", ButtonStyle.Green, () => Choose(CloudSavePanelStatus.Upload), "TakeLocalButton"), timer),
            Lock(Button("Label.Download", ButtonStyle.Green, () => Choose(CloudSavePanelStatus.Download), "TakeRemoteButton"), timer),
            Lock(Button("Label.Cancel", ButtonStyle.Gray, () => mediator.SetStatus(CloudSavePanelStatus.Cancel), "CancelButton"), timer));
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
        if (!WebLinks.IsPage(WebLinks.Store)) return Card("Update", text, Back("GameNeedsUpdate"));
        var timer = StartReading(out var lifetime);
        var card = Card("Update", text, Lock(Back("GameNeedsUpdate"), timer),
            Lock(Button("Update", ButtonStyle.Green, () => addresses.Open(WebLinks.Store), "UpdateButton"), timer));
        card.Lifetime.Add(lifetime);
        return card;
    }

    /// <summary>A second thought before something happens.</summary>
    PictureCard Ask(string text, string backReason, string confirmReason, Action confirm)
    {
        var timer = StartReading(out var lifetime);
        var card = Card("AreYouSure", Text(text),
            Button("GoBack", ButtonStyle.Gray, mediator.StartCloudSaveProgress, "GoBackButton", backReason),
            Lock(Button("Confirm", ButtonStyle.Green, confirm, "ConfirmButton", confirmReason), timer));
        card.Lifetime.Add(lifetime);
        return card;
    }

    PushButton Back(string reason) => Button("GoBack", ButtonStyle.Gray, CloseForNow, "GoBackButton", reason);

    PushButton Button(string term, ButtonStyle style, Action click, string element, string? reason = null)
    {
        var button = new PushButton(term.StartsWith("Label.", StringComparison.Ordinal) ? LocalizationService.Localize(term) : Text(term), style)
        {
            Name = element,
        };
        button.OnClickAsObservable().Subscribe(() =>
        {
            var context = reason is null ? null : new Dictionary<string, object> { ["Reason"] = reason };
            dataPlatform?.Publish(new UiInteractionPayload("CloudSave", element, context));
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

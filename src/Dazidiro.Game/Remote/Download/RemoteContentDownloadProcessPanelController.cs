/*
 * Follows a running download frame by frame and moves the truck accordingly. OnOpen takes the
 * service from the model and calls Track, which resets the counters and has Follow run on every
 * update. Follow reads the service's progress and state, and ends in completion or in one of the
 * two failure cards, from which Retry starts over.
 */
using System.Reactive.Disposables;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Remote;

public sealed class RemoteContentDownloadProcessPanelController(
    IViewFactory<RemoteContentDownloadProcessPanelView> viewFactory, IPanelControllerDependenciesProvider dependenciesProvider,
    IRemoteContentDownloadProcessPanelModel panelModel, GameClock clock)
    : PanelController<RemoteContentDownloadProcessPanelView>(viewFactory, dependenciesProvider, OpenPanelType.OnTop, isViewFullScreen: false)
{
    /// <summary>The truck needs so long for the whole way, however fast the network is.</summary>
    const float FastestSeconds = 0.9f;

    /// <summary>
    /// Holds one subscription at a time: setting a new one, or null, disposes the one before.
    /// </summary>
    readonly SerialDisposable tracking = new();
    IRemoteContentService service = null!;
    long total, arrived;
    double lastTime;
    float shown;

    protected override void InitializeView()
    {
        tracking.AddTo(Disposer);
        View.LeaveButton.OnClickAsObservable().Subscribe(() => Close()).AddTo(Disposer);
        foreach (var buttons in new[] { View.ErrorButtons, View.NoConnectionButtons })
        {
            buttons.Retry.OnClickAsObservable().Subscribe(Retry).AddTo(Disposer);
            buttons.Cancel.OnClickAsObservable().Subscribe(() => Close()).AddTo(Disposer);
        }
    }

    protected override void OnOpen()
    {
        service = panelModel.RemoteContentService!;
        View.Show(service.Picture, LocalizationService.Localize(service.ContentNameLocalizationKey));
        Track();
    }

    /// <summary>However it was closed.</summary>
    protected override void OnClose()
    {
        tracking.Disposable = null;
        panelModel.Cancel();
    }

    void Retry()
    {
        // Comes before Track, which reads the state at once: a state still left at the error would
        // bring the failure card back.
        panelModel.Retry();
        Track();
    }

    void Track()
    {
        (total, arrived, shown, lastTime) = (0, 0, 0, clock.UnscaledTime);
        View.ShowProgress();
        Follow();
        tracking.Disposable = MainThread.EveryUpdate.Subscribe(_ => Follow());
    }

    void Follow()
    {
        if (service.ContentDownloadProgress is { } progress) (total, arrived) = (progress.TotalBytes, progress.DownloadedBytes);
        else if (service.ContentState == ContentState.Ready) arrived = total;
        // Without the check for 0, a total not yet known would give 0 / 0, and the bar would get
        // NaN.
        var (seconds, reached) = ((float)(clock.UnscaledTime - lastTime), total == 0 ? 0 : (float)arrived / total);
        lastTime = clock.UnscaledTime;
        // Never ahead of the bytes: a frame of 0.09 s moves the truck by at most a tenth of the
        // road.
        shown = MathF.Min(reached, shown + seconds / FastestSeconds);
        View.ProgressBar.Show(shown, $"{DownloadBar.SizeOf((long)(shown * total))} / {DownloadBar.SizeOf(total)}");
        switch (service.ContentState)
        {
            case ContentState.Downloading: return;
            case ContentState.Ready:
                // The pack is here but the truck is not; the following frames bring it to the end.
                if (shown < reached) return;
                // Must come before Close, whose OnClose would otherwise settle the wait as given
                // up.
                panelModel.Complete();
                Close();
                return;
            default:
                tracking.Disposable = null;
                // Any other error, or none at all, leads to the general card.
                if (service.DownloadError is QuorrelsNoConnectionException) View.ShowNoConnection();
                else View.ShowError();
                return;
        }
    }
}

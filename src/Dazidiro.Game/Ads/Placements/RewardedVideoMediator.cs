using System.Reactive.Disposables;
using System.Reactive.Linq;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

/// <summary>Lets one player's wish wait for a commercial.</summary>
public interface IRewardedVideoMediator
{
    /// <summary>Runs the action as soon as a commercial can be shown, maybe inside this call. Another wish or another panel ends the wait.</summary>
    /// <returns>Ends the wait.</returns>
    IDisposable ShowWhenReady(Action onReady, AdLocation adLocation);
}

public sealed class RewardedVideoMediator(
    IPanelManagementService panels, IRewardedVideoService rewardedVideos, IRewardedVideoCollectionModel<AdLocation> places, IDisposer disposer)
    : IRewardedVideoMediator
{
    readonly SerialDisposable waiting = new SerialDisposable().AddTo(disposer);

    public IDisposable ShowWhenReady(Action onReady, AdLocation adLocation)
    {
        var request = new CompositeDisposable();
        if (places[adLocation].CanSkip.Value)
        {
            onReady();
            return request;
        }
        waiting.Disposable = request;
        panels.OpenPanelsCount.Skip(1).SubscribeBlindOnce(request.Dispose).AddTo(request);
        rewardedVideos.State.Where(state => state == RewardedVideoState.Ready).SubscribeBlindOnce(() =>
        {
            request.Dispose();
            onReady();
        }).AddTo(request);
        return request;
    }
}

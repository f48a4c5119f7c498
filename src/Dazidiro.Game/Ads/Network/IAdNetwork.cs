using System.Reactive;

namespace Dazidiro.Ads;

/// <summary>Who keeps one commercial ready and shows it when asked.</summary>
public interface IAdNetwork
{
    /// <summary>Exactly one for each commercial that was asked for.</summary>
    IObservable<INetworkAdCallbackPayload> OnRewardedVideoResult { get; }

    /// <summary>It leaves <see cref="RewardedVideoState.Started"/> when the commercial is over.</summary>
    IReadOnlyReactiveProperty<RewardedVideoState> State { get; }
    IObservable<IAdInfo> VideoReady { get; }
    IObservable<IAdErrorInfo> AdFailedToLoad { get; }
    IObservable<IAdErrorInfo> AdFailedToDisplay { get; }
    IObservable<IAdInfo> VideoOpened { get; }
    IObservable<Unit> VideoClosed { get; }

    IPromise<AdResponse> ShowVideo(string adPlacement, string adFunnelId);
}

/// <summary>What became of one commercial.</summary>
public interface INetworkAdCallbackPayload
{
    IAdInfo? NetworkData { get; }
    IAdErrorInfo? ErrorInfo { get; }
    RewardedVideoResult VideoResult { get; }
}

public sealed record MediationAdCallbackPayload(RewardedVideoResult VideoResult, IAdInfo? NetworkData, IAdErrorInfo? ErrorInfo) : INetworkAdCallbackPayload;

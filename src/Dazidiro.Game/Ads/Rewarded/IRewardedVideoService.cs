using System.Reactive;

namespace Dazidiro.Ads;

using Context = IReadOnlyDictionary<string, object>;

public enum RewardedVideoState
{
    Unavailable = 0,
    Ready = 1,
    Started = 2,
}

/// <summary>The single gate to commercials for a reward. It reports every step of a request, and mutes the game while one runs.</summary>
public interface IRewardedVideoService
{
    /// <summary>To its end.</summary>
    IObservable<RewardedVideoWatchedEvent> OnVideoWatched { get; }

    /// <summary>The reward came without a commercial.</summary>
    IObservable<RewardedVideoSkippedEvent> OnVideoSkipped { get; }
    IReadOnlyReactiveProperty<RewardedVideoState> State { get; }
    IObservable<RewardedVideoPreStartEvent> VideoPreStart { get; }

    /// <summary>Also for what is then refused.</summary>
    IObservable<RewardedVideoRequestedEvent> VideoRequested { get; }
    IObservable<RewardedVideoStartedEvent> VideoStarted { get; }
    IObservable<IAdInfo> VideoReady { get; }
    IObservable<IAdInfo> VideoOpened { get; }
    IObservable<Unit> VideoClosed { get; }
    IObservable<Unit> VideoFailedToStart { get; }

    /// <summary>It did not start, was closed early, or never answered.</summary>
    IObservable<RewardedVideoLoadFailedEvent> OnVideoLoadFailed { get; }

    IPromise<AdResponse> Show(string adPlacement, Context? context);
    Task<AdResponse> ShowAsync(string adPlacement, Context? context, CancellationToken cancellationToken = default);
    void Skip(string adPlacement, string skipReason, Context? context);
}

/// <summary>Lets the makers see every state of a watch button.</summary>
public interface ICheatRewardedVideoService
{
    /// <summary>Null for the true one.</summary>
    RewardedVideoState? OverriddenState { get; }
    void OverrideRewardedVideoState(RewardedVideoState state);
    void RemoveVideoStateOverride();
}

public sealed record RewardedVideoRequestedEvent(string AdPlacement, string AdFunnelId, Context? Context);
public sealed record RewardedVideoPreStartEvent(string AdPlacement, string AdFunnelId, Context? Context);
public sealed record RewardedVideoStartedEvent(
    string? AdPlacement, string AdUnitIdentifier, string AdNetwork, string CreativeIdentifier, string? AdFunnelId, Context? Context);
public sealed record RewardedVideoWatchedEvent(string AdPlacement, IAdInfo ADInfo, string AdFunnelId, Context? Context)
{
    public string CreativeIdentifier => ADInfo.CreativeIdentifier;
}
public sealed record RewardedVideoLoadFailedEvent(string AdPlacement, string AdFunnelId, string ErrorCode, string ErrorMessage, Context? Context);
public sealed record RewardedVideoSkippedEvent(string AdPlacement, string SkipReason, Context? Context);

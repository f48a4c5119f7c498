using System.Globalization;
using System.Reactive.Concurrency;
using System.Reactive.Linq;

namespace Dazidiro.Backend;

/// <summary>Whether the time is certain enough for what is offered for a limited time.</summary>
public interface IServerConnectionAvailabilityModel
{
    IReadOnlyReactiveProperty<bool> IsConnected { get; }
}

public interface ICheatServerConnectionAvailabilityModel
{
    /// <summary>The answer, if there is one.</summary>
    bool? OverrideIsConnected { set; }
}

/// <param name="MaxTimeUntilValidationIsRequiredInSeconds">So long the game trusts its own counting.</param>
public sealed record ServerTimeValidationConfig(int MaxTimeUntilValidationIsRequiredInSeconds);

/// <summary>Counts how long the service has not confirmed the time, also while the game was minimised or closed.</summary>
public sealed class ServerConnectionAvailabilityModel : IServerConnectionAvailabilityModel, ICheatServerConnectionAvailabilityModel
{
    const string Key = "DurnhalGames.ServerConnectionAvailability.";
    const string ServerConnectionSessionEndedAtKey = Key + "SessionEndedAt", ServerConnectionOfflineTimeKey = Key + "OfflineSeconds";

    readonly ServerTimeValidationConfig config;
    readonly IServerTimeService serverTime;
    readonly ITimeService timeService;
    readonly PlayerPrefsStorage preferences;
    readonly ICustomLifecycle sessionLifecycle;

    public ServerConnectionAvailabilityModel(
        ServerTimeValidationConfig config, IServerTimeService serverTime, IDispatcher dispatcher, ITimeService timeService, PlayerPrefsStorage preferences,
        IScheduler scheduler,
        ICustomLifecycle sessionLifecycle, IDisposer disposer)
    {
        this.config = config;
        this.serverTime = serverTime;
        this.timeService = timeService;
        this.preferences = preferences;
        this.sessionLifecycle = sessionLifecycle;
        OnSessionStarted();
        dispatcher.OnAppPauseEnter().Merge(dispatcher.OnAppQuit()).Subscribe(() => EndedAt = timeService.UtcNow).AddTo(disposer);
        dispatcher.OnAppPauseLeave().Subscribe(OnSessionStarted).AddTo(disposer);
        IsConnected = Observable.Interval(TimeSpan.FromSeconds(1), scheduler).Select(_ => GetIsConnected()).ToReactiveProperty(GetIsConnected())
            .AddTo(disposer);
        IsConnected.IfFalse().SubscribeBlind(serverTime.ForceSyncOnNextUpdate).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> IsConnected { get; }
    public bool? OverrideIsConnected { private get; set; }

    DateTime EndedAt
    {
        get =>
            DateTime.TryParse(preferences.GetString(ServerConnectionSessionEndedAtKey), CultureInfo.InvariantCulture,
                DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time) ? time : DateTime.MinValue;
        set => preferences.SetString(ServerConnectionSessionEndedAtKey, value.ToString("G", CultureInfo.InvariantCulture));
    }

    double OfflineSeconds
    {
        get => double.TryParse(preferences.GetString(ServerConnectionOfflineTimeKey), CultureInfo.InvariantCulture, out var seconds) ? seconds : 0;
        set => preferences.SetString(ServerConnectionOfflineTimeKey, value.ToString(CultureInfo.InvariantCulture));
    }

    void OnSessionStarted()
    {
        sessionLifecycle.Reset();
        OfflineSeconds += Math.Abs((timeService.UtcNow - EndedAt).TotalSeconds);
        serverTime.IsInSync.IfTrue().SubscribeBlind(() => OfflineSeconds = 0).AddTo(sessionLifecycle);
    }

    bool GetIsConnected() => OverrideIsConnected
        ?? (serverTime.UtcNow - serverTime.LastServerTime).TotalSeconds + OfflineSeconds < config.MaxTimeUntilValidationIsRequiredInSeconds;
}

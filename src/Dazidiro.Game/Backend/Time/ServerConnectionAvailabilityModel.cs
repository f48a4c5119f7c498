/*
 * Decides once a second whether the service has confirmed the time recently enough, and publishes
 * the answer as IsConnected. The age of the last confirmation is added to the seconds spent away,
 * which lie in the preferences so that they outlast the process. Pausing and quitting note an end,
 * starting and resuming add the gap since that end, and a sync sets the sum back to 0. A false
 * answer makes the service's clock ask again at its next update.
 */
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

/// <summary>The service must have confirmed the time in the last minutes, those included in which the game was minimised or closed.</summary>
public sealed class ServerConnectionAvailabilityModel : IServerConnectionAvailabilityModel, ICheatServerConnectionAvailabilityModel
{
    const string KeyBase = "DurnhalGames.ServerConnectionAvailability.";
    const string ServerConnectionSessionStartedAtKey = KeyBase + "SessionStartedAt";
    const string ServerConnectionSessionEndedAtKey = KeyBase + "SessionEndedAt";
    const string ServerConnectionOfflineTimeKey = KeyBase + "OfflineSeconds";

    readonly IServerTimeService serverTime;
    readonly ITimeService timeService;
    readonly IServerTimeValidationConfig config;
    readonly PlayerPrefsStorage preferences;
    readonly ICustomLifecycle session;
    bool? overrideIsConnected;

    public ServerConnectionAvailabilityModel(
        IServerTimeService serverTime, IDispatcher dispatcher, ITimeService timeService, IServerTimeValidationConfig config, PlayerPrefsStorage preferences,
        ICustomLifecycle session, IScheduler scheduler, IDisposer disposer)
    {
        (this.serverTime, this.timeService, this.config, this.preferences, this.session) = (serverTime, timeService, config, preferences, session);
        // Must come before IsConnected is built, whose first value already reads OfflineSeconds.
        OnSessionStarted();
        // If neither event comes, the earlier end stays stored and the next start counts the gap
        // from there.
        dispatcher.OnAppPauseEnter().Merge(dispatcher.OnAppQuit()).Subscribe(() => EndedAt = timeService.UtcNow).AddTo(disposer);
        dispatcher.OnAppPauseLeave().Subscribe(OnSessionStarted).AddTo(disposer);
        IsConnected = Observable.Interval(TimeSpan.FromSeconds(1), scheduler).Select(_ => GetIsConnected()).ToReactiveProperty(GetIsConnected())
            .AddTo(disposer);
        IsConnected.IfFalse().SubscribeBlind(serverTime.ForceSyncOnNextUpdate).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> IsConnected { get; }
    /// <summary>
    /// Shows in IsConnected at the next poll, up to a second later; null returns to the
    /// calculation.
    /// </summary>
    public bool? OverrideIsConnected { set => overrideIsConnected = value; }

    DateTime StartedAt
    {
        get => ReadTime(ServerConnectionSessionStartedAtKey);
        set => WriteTime(ServerConnectionSessionStartedAtKey, value);
    }

    DateTime EndedAt
    {
        get => ReadTime(ServerConnectionSessionEndedAtKey);
        set => WriteTime(ServerConnectionSessionEndedAtKey, value);
    }

    /// <summary>Spent away from the game since the service last confirmed the time.</summary>
    double OfflineSeconds
    {
        get => double.TryParse(preferences.GetString(ServerConnectionOfflineTimeKey), NumberStyles.Float, CultureInfo.InvariantCulture, out var seconds)
            ? seconds : 0;
        set => preferences.SetString(ServerConnectionOfflineTimeKey, value.ToString("G17", CultureInfo.InvariantCulture));
    }

    void OnSessionStarted()
    {
        session.Reset();
        StartedAt = timeService.UtcNow;
        // The absolute value keeps a clock that was set back from lowering the sum: an end at
        // 12:00 and a start at 11:50 add 600 seconds. Without a readable end, ReadTime gives
        // DateTime.MinValue, and the huge gap means not connected until a sync.
        OfflineSeconds += Math.Abs((StartedAt - EndedAt).TotalSeconds);
        serverTime.IsInSync.IfTrue().SubscribeBlind(() => OfflineSeconds = 0).AddTo(session);
    }

    /// <summary>
    /// With an answer 100 seconds old, 150 seconds away and a limit of 300, 250 is below it and the
    /// result is true; exactly 300 is false.
    /// </summary>
    bool GetIsConnected() => overrideIsConnected
        ?? (serverTime.UtcNow - serverTime.LastServerTime).TotalSeconds + OfflineSeconds < config.MaxTimeUntilValidationIsRequiredInSeconds;

    DateTime ReadTime(string key) =>
        DateTime.TryParse(preferences.GetString(key), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal,
            out var time) ? time : DateTime.MinValue;

    /// <summary>
    /// The text has whole seconds and no zone, so ReadTime has to take it as UTC, or the computer's
    /// offset would enter the gap.
    /// </summary>
    void WriteTime(string key, DateTime time) => preferences.SetString(key, time.ToString(CultureInfo.InvariantCulture));
}

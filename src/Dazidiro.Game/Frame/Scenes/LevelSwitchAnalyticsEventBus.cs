/*
 * Turns each announced change of level into a payload for the analytics, with the app's pauses and
 * the number of switches so far. SceneManagementService raises that number and then announces the
 * change, which this bus maps for its subscribers.
 */
using System.Reactive.Linq;
using Dazidiro.Analytics;
using Dazidiro.Savegames;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Dazidiro.Frame;

public interface ISceneSwitchTrackingService
{
    int SceneSwitchAmount { get; }
    void IncrementSwitchCount();
}

/// <summary>Changes of level since the program was started. Another savegame begins anew.</summary>
public sealed class SceneSwitchTrackingService : ISceneSwitchTrackingService, IDebugSavegameResetListener
{
    public int SceneSwitchAmount { get; private set; }

    public void IncrementSwitchCount() => SceneSwitchAmount++;
    public void OnDebugSavegameLoaded() => SceneSwitchAmount = 0;
}

public interface ILevelSwitchedEventBus : IDedicatedEventSource<LevelSwitchedPayload>;

/// <summary>
/// The converter writes the level's name into the JSON instead of its number.
/// </summary>
public sealed record LevelContext([property: JsonConverter(typeof(StringEnumConverter))] LevelId Stage);

/// <summary>Tells the analytics of every change of level.</summary>
public sealed class LevelSwitchAnalyticsEventBus(ISceneSwitchTrackingService sceneSwitches, ISessionService session, ILevelSwitchAnalyticsEventSource levels)
    : ILevelSwitchedEventBus
{
    /// <summary>
    /// The counters are read when a change comes through. As the switch is counted before it is
    /// announced, the first one carries 1.
    /// </summary>
    public IObservable<LevelSwitchedPayload> OnEvent { get; } = levels.OnLevelChanged.Select(change =>
        new LevelSwitchedPayload(session.AppPausesSinceStart.Value, sceneSwitches.SceneSwitchAmount, new LevelContext(change.From),
            new LevelContext(change.To)));
}

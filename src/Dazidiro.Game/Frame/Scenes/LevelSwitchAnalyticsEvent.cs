/*
 * Describes a change of level; From is LevelId.None if no level was loaded.
 */
namespace Dazidiro.Frame;

public readonly record struct LevelSwitchAnalyticsEvent(LevelId From, LevelId To);

public interface ILevelSwitchAnalyticsEventSource
{
    /// <summary>Speaks before the load begins.</summary>
    IObservable<LevelSwitchAnalyticsEvent> OnLevelChanged { get; }
}

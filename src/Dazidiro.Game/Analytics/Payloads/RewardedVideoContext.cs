/*
 * Holds the keys under which RewardedVideoContextFactory files its values. Each text is the name
 * of its constant, so renaming a constant also changes the key in the reports.
 */
namespace Dazidiro.Analytics;

/// <summary>What is told about the moment in which a player asks for a commercial.</summary>
public static class RewardedVideoContext
{
    public const string InstantCashDisplaysSinceSessionStart = nameof(InstantCashDisplaysSinceSessionStart);
    public const string InstantCashWatchesSinceSessionStart = nameof(InstantCashWatchesSinceSessionStart);
    public const string IdleCash = nameof(IdleCash);
    public const string IdleTimeSeconds = nameof(IdleTimeSeconds);
    public const string IdleTimeLimitSeconds = nameof(IdleTimeLimitSeconds);
    public const string IdleBolts = nameof(IdleBolts);
    public const string IdleBoltsSeconds = nameof(IdleBoltsSeconds);
    public const string CityCleanupStageId = nameof(CityCleanupStageId);
    public const string SessionsCount = nameof(SessionsCount);
    /// <summary>
    /// Added to each context the factory makes; CityCleanupStageId is a separate number, given by
    /// the caller.
    /// </summary>
    public const string StageId = nameof(StageId);
}

/*
 * Builds the dictionaries that go with a request for a commercial. Each public method puts in its
 * own values and passes the dictionary on to InSession, which adds the session count and calls
 * AtStage, or straight to AtStage, which adds the last stage. The dictionary is new for each call,
 * so the helpers may fill it in place.
 */
using Dazidiro.Economy;
using static Dazidiro.Analytics.RewardedVideoContext;

namespace Dazidiro.Analytics;

public sealed class RewardedVideoContextFactory(ISessionPersistence session, IStageStateCollectionPersistence stages) : IRewardedVideoContextFactory
{
    int? sessionCount; // of the first request: when this is made, the session has not begun

    public IReadOnlyDictionary<string, object> CreateInstantCashContext(int instantCashShownCount, int instantCashWatchCount) => InSession(new()
    {
        [InstantCashDisplaysSinceSessionStart] = instantCashShownCount,
        [InstantCashWatchesSinceSessionStart] = instantCashWatchCount,
    });

    public IReadOnlyDictionary<string, object> CreateIdleCashContext(double idleCash, double idleTimeSeconds, long idleTimeLimitSeconds) => InSession(new()
    {
        [IdleCash] = idleCash,
        [IdleTimeSeconds] = idleTimeSeconds,
        [IdleTimeLimitSeconds] = idleTimeLimitSeconds,
    });

    public IReadOnlyDictionary<string, object> CreateProductionBoostContext() => InSession([]);

    public IReadOnlyDictionary<string, object> CreateCityCleanupFuelRechargeContext(int stageId) => CreateCityCleanupContext(stageId);

    /// <summary>
    /// Goes straight to AtStage, so city cleanup contexts have no SessionsCount, unlike the idle
    /// bolt one.
    /// </summary>
    public IReadOnlyDictionary<string, object> CreateCityCleanupContext(int stageId) => AtStage(new() { [CityCleanupStageId] = stageId });

    public IReadOnlyDictionary<string, object> CreateIdleBoltContext(double idleBolts, double idleBoltsSeconds, int cityCleanupStageId) => InSession(new()
    {
        [IdleBolts] = idleBolts,
        [IdleBoltsSeconds] = idleBoltsSeconds,
        [CityCleanupStageId] = cityCleanupStageId,
    });

    Dictionary<string, object> InSession(Dictionary<string, object> context)
    {
        // Read at the first call and kept: if it is 7 then, later contexts also say 7, even if the
        // persistence has moved on.
        context[SessionsCount] = sessionCount ??= session.SessionCount;
        return AtStage(context);
    }

    Dictionary<string, object> AtStage(Dictionary<string, object> context)
    {
        // Read anew each time, unlike the session count, so it follows the player to the next
        // stage.
        context[RewardedVideoContext.StageId] = (int)stages.LastStageId.Value;
        return context;
    }
}

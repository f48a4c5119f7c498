namespace Dazidiro.Common;

/// <summary>What the reports about a commercial say of the moment in which it was asked for.</summary>
public interface IRewardedVideoContextFactory
{
    /// <param name="instantCashShownCount">Since the session has started.</param>
    /// <param name="instantCashWatchCount">Since the session has started.</param>
    IReadOnlyDictionary<string, object> CreateInstantCashContext(int instantCashShownCount, int instantCashWatchCount);
    IReadOnlyDictionary<string, object> CreateIdleCashContext(double idleCash, double idleTimeSeconds, long idleTimeLimitSeconds);
    IReadOnlyDictionary<string, object> CreateProductionBoostContext();
    IReadOnlyDictionary<string, object> CreateCityCleanupFuelRechargeContext(int stageId);
    IReadOnlyDictionary<string, object> CreateCityCleanupContext(int stageId);
    IReadOnlyDictionary<string, object> CreateIdleBoltContext(double idleBolts, double idleBoltsSeconds, int cityCleanupStageId);
}

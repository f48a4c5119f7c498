using Dazidiro.Economy;

namespace Dazidiro.Analytics;

/// <summary>What the reports about a commercial say of the moment in which it was asked for.</summary>
public interface IRewardedVideoContextFactory
{
    IReadOnlyDictionary<string, object> CreateIdleCashContext(double idleCash, double idleTimeSeconds, long idleTimeLimitSeconds);

    /// <param name="shown">How often the offer came since the game was started.</param>
    /// <param name="watched">How often its commercial was asked for.</param>
    IReadOnlyDictionary<string, object> CreateInstantCashContext(int shown, int watched);
    IReadOnlyDictionary<string, object> CreateProductionBoostContext();
}

public sealed class RewardedVideoContextFactory(ISessionPersistence session, IStageStateCollectionPersistence stages) : IRewardedVideoContextFactory
{
    readonly int sessionCount = session.SessionCount;

    public IReadOnlyDictionary<string, object> CreateIdleCashContext(double idleCash, double idleTimeSeconds, long idleTimeLimitSeconds) =>
        InSession(new() { ["IdleCash"] = idleCash, ["IdleTimeSeconds"] = idleTimeSeconds, ["IdleTimeLimitSeconds"] = idleTimeLimitSeconds });

    public IReadOnlyDictionary<string, object> CreateInstantCashContext(int shown, int watched) =>
        InSession(new() { ["InstantCashDisplaysSinceSessionStart"] = shown, ["InstantCashWatchesSinceSessionStart"] = watched });

    public IReadOnlyDictionary<string, object> CreateProductionBoostContext() => InSession([]);

    Dictionary<string, object> InSession(Dictionary<string, object> context)
    {
        context["SessionsCount"] = sessionCount;
        context["StageId"] = (int)stages.LastStageId.Value;
        return context;
    }
}

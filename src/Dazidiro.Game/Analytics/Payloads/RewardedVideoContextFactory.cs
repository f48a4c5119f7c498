using Dazidiro.Economy;

namespace Dazidiro.Analytics;

/// <summary>What the reports about a commercial say of the moment in which it was asked for.</summary>
public interface IRewardedVideoContextFactory
{
    IReadOnlyDictionary<string, object> CreateIdleCashContext(double idleCash, double idleTimeSeconds, long idleTimeLimitSeconds);
}

public sealed class RewardedVideoContextFactory(ISessionPersistence session, IStageStateCollectionPersistence stages) : IRewardedVideoContextFactory
{
    readonly int sessionCount = session.SessionCount;

    public IReadOnlyDictionary<string, object> CreateIdleCashContext(double idleCash, double idleTimeSeconds, long idleTimeLimitSeconds) =>
        new Dictionary<string, object>
    {
        ["IdleCash"] = idleCash,
        ["IdleTimeSeconds"] = idleTimeSeconds,
        ["IdleTimeLimitSeconds"] = idleTimeLimitSeconds,
        ["SessionsCount"] = sessionCount,
        ["StageId"] = (int)stages.LastStageId.Value,
    };
}

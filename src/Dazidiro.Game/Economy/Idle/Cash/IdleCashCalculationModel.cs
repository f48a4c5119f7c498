using Dazidiro.Stats;

namespace Dazidiro.Economy;

public interface IIdleCalculationModel
{
    /// <summary>What a player gets for so many seconds away.</summary>
    double GetTotalIdleCurrency(double idleDuration);
}

/// <summary>For cash it is a part of what the junkyard earns.</summary>
public interface IIdleCashCalculationModel : IIdleCalculationModel
{
    /// <summary>What it would have earned in so many seconds from the moment on when the player left.</summary>
    double GetTotalActiveCurrency(double idleDuration);

    /// <summary>The time in which boosts ran out has been paid.</summary>
    void ForgetBoosts();
}

/// <summary>The estimated income, and for as long as boosts still ran, the income with them.</summary>
public sealed class IdleCashCalculationModel(
    IStageActiveCashCalculationModel activeCash, ITimedBoostCollectionModel timedBoosts, ICurrentStage currentStage, StatsDeepPredictor predictor,
    IIdleTimeProvider idleTimeProvider, IIdleCurrencyData idleCurrencyData) : IIdleCashCalculationModel
{
    readonly StatId cashPerSecond = StageActiveCashCalculationModel.CashPerSecondStatId(currentStage.CurrentId.Value);

    public double GetTotalIdleCurrency(double idleDuration) => GetTotalActiveCurrency(idleDuration) * idleCurrencyData.Settings.Value.IdleCashFactor;

    public void ForgetBoosts() => timedBoosts.ConsumeExhaustedBoosts();

    public double GetTotalActiveCurrency(double idleDuration)
    {
        var (from, end) = (idleTimeProvider.StartedAtUtc, idleTimeProvider.StartedAtUtc.AddSeconds(idleDuration));
        var ranOut = timedBoosts.GetExhaustedBoosts().Where(boost => boost.EndTime > from).OrderBy(boost => boost.EndTime).ToArray();
        var total = 0d;
        for (var i = 0; i < ranOut.Length && from < end; i++)
        {
            var until = SystemTimeUtility.MinTimestamp(ranOut[i].EndTime, end);
            if (until > from) total += (until - from).TotalSeconds * predictor.GetPredictedValue([.. ranOut.Skip(i).Select(boost => boost.Stat)],
                cashPerSecond);
            from = until;
        }
        return total + (end - from).TotalSeconds * activeCash.ActiveCashPerSecond.Value;
    }
}

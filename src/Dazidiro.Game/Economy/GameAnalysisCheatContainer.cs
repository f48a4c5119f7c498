/*
 * Adds up the increases of the stage's cash during a recording and derives the rate per second and
 * its distance from the estimate. Toggling starts or stops it. What must end with a recording
 * hangs on the record lifecycle, whose reset drops the subscriptions and restores the idle cash
 * setting.
 */
using System.ComponentModel;
using System.Reactive.Linq;

namespace Dazidiro.Economy;

/// <summary>Measures what the junkyard really earns.</summary>
[Category("Game Analysis")]
public sealed class GameAnalysisCheatContainer(
    IStageCurrencyProvider currencies, IInstantCurrencyEstimationProviderCollection estimations, IIdleCashTimeModel idleCash, IVirtualGameTimeProvider time,
    IDisposer disposer) : ICheatContainer
{
    static readonly TimeSpan Refresh = TimeSpan.FromSeconds(5);

    readonly ICustomLifecycle record = CustomLifecycle.Create(disposer);
    bool isRecording;
    double start, elapsed, accumulated;

    [Sort(1)] public string CashPerSecondRecordState => isRecording ? "Cash Per Second Recording..." : "Cash Per Second Record Stopped.";
    [Sort(2)] public string AccumulatedCash => Numbers.Minified(accumulated);
    [Sort(3)] public string ElapsedTime => NumberFormatter.ConvertTimeToHoursMinuteSeconds((long)elapsed);
    [Sort(3)] public string AverageCashPerSecond => !isRecording ? "" : elapsed > 0 ? $"{Numbers.Minified(accumulated / elapsed)}/s" : "0";

    /// <summary>Time away is paid by an estimate. Where it is far off, the traffic of the level's file has to be measured again.</summary>
    [Sort(4)]
    public string ComparedWithEstimate
    {
        get
        {
            // 90 earned in 10 s against an estimate of 12/s gives 0.75, shown as less. Before any
            // time has passed, 0 / 0 gives NaN and no exception, hence the check that follows.
            var share = accumulated / elapsed / estimations.ForCurrentStage.AmountPerSecond.Value;
            return !share.IsAmount() ? "" : share < 1 ? $"{share.AsNegativePercentage(0)}% less" : $"{share.AsAdditivePercentage(0)}% more";
        }
    }

    [Sort(0)]
    public void ToggleCashPerSecondRecording()
    {
        isRecording = !isRecording;
        // On a stop this ends the subscriptions and restores idle cash; the totals stay until the
        // next start.
        record.Reset();
        if (!isRecording) return;
        (start, elapsed, accumulated) = (time.Time, 0, 0);
        // Read before it is switched off, so that the end of the recording brings back the earlier
        // setting.
        var isIdleCashPaid = idleCash.Enabled.Value;
        idleCash.SetIsEnabled(false); // time away would count as earned in a moment
        record.OnDisposal(() => idleCash.SetIsEnabled(isIdleCashPaid));
        // Spending does not lower the sum. The balance is chosen once, at the start, so the
        // recording does not follow a switch of stage.
        currencies[CurrencyType.Cash].Amount.RegisterIncreaseDelta().Subscribe(earned =>
        {
            accumulated += earned;
            Update();
        }).AddTo(record);
        // Keeps the elapsed time moving while nothing is earned, so the average can fall.
        Observable.Interval(Refresh, MainThread.Scheduler).SubscribeBlind(Update).AddTo(record);
    }

    void Update() => elapsed = time.Time - start;
}

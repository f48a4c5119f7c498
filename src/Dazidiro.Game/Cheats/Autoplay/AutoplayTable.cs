/*
 * Gathers figures about a junkyard while it is played and prints them as a table with a closing
 * summary. The constructor subscribes to payments, unlocks, levels and investments, and these
 * handlers add to counters until the disposer ends them. WriteMinute turns the counters into a row
 * and starts them afresh, so it has to be called once after each minute of game time. WriteSummary
 * uses the totals and the income that the last WriteMinute left.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Time;
using Dazidiro.Simulation;

namespace Dazidiro.Cheats;

/// <summary>Prints how a junkyard gets on: cash, income, trucks, levels, and what was bought.</summary>
public sealed class AutoplayTable
{
    /// <summary>
    /// Gives the order of the columns to the header and the rows alike.
    /// </summary>
    static readonly StationType[] Kinds = [StationType.PickUp, StationType.DropOff, StationType.Recycle, StationType.Maintenance, StationType.Garage];

    readonly TextWriter output;
    readonly IAllStationsCollectionModel stations;
    readonly ITruckCollectionModel trucks;
    readonly IReadOnlyReactiveProperty<double> cash, estimate;
    readonly GameClock clock;
    readonly List<string> opened = [];
    readonly double start;
    double earnedBefore, lastPay;
    int levels, projects;

    public AutoplayTable(
        TextWriter output, IAllStationsCollectionModel stations, ITruckCollectionModel trucks, IInvestmentCollectionModel investments, ICoreLoopEventBus events,
        IStageCurrencyProvider currencies, IStageActiveCashCalculationModel activeCash, GameClock clock, IDisposer disposer)
    {
        this.output = output;
        this.stations = stations;
        this.trucks = trucks;
        this.clock = clock;
        cash = currencies[CurrencyType.Cash].Amount;
        estimate = activeCash.ActiveCashPerSecond;
        start = lastPay = clock.Time;
        events.OnAwardCash.Subscribe(OnPaid).AddTo(disposer);
        foreach (var station in stations.All)
        {
            station.UnlockModel.IsUnlocked.IfSwitchedToTrue().SubscribeBlind(() => opened.Add(station.Name)).AddTo(disposer);
            // Levels of the station and of its workers go into one sum, so that upgrades of either
            // kind count. A signal adds one, however big the rise.
            station.Level.CombineLatest(station.UpgradeModel.FrictionLevel, (level, workers) => level + workers)
                .RegisterIncrease().SubscribeBlind(() => levels++).AddTo(disposer);
        }
        // The first value is the progress already made, not a project bought.
        investments.TierProgress.Skip(1).SubscribeBlind(() => projects++).AddTo(disposer);
    }

    /// <summary>In seconds of game time; null if nothing was earned.</summary>
    public double? FirstCash { get; private set; }
    public double LongestPause { get; private set; }
    public double Earned { get; private set; }

    /// <summary>Of the last minute, a second.</summary>
    public double Income { get; private set; }

    public IReadOnlyList<IStationModel> Stations => stations.All;

    public void WriteHeader() => output.WriteLine(
        $"{"minute",6}{"cash",10}{"income/s",10}{"estimate",10}{"trucks",8}  "
        + string.Join("  ", Kinds.Select(kind => LocalizationService.GetStationTypeName(kind).PadRight(WidthOf(kind)))) + "  bought");

    public void WriteMinute(int minute)
    {
        // When Earned went from 1,800 to 3,000 within the minute, this gives 20 a second.
        Income = (Earned - earnedBefore) / 60;
        // Counts the pause that is still going on too; otherwise a junkyard that stopped paying
        // would show only the pauses before its last pay.
        if (Earned > 0) LongestPause = Math.Max(LongestPause, clock.Time - lastPay);
        earnedBefore = Earned;
        string[] bought = [.. opened, .. Count(levels, "level"), .. Count(projects, "project")];
        output.WriteLine(
            $"{minute,6}{Numbers.MinifiedStat(cash.Value),10}{Numbers.MinifiedStat(Income),10}{Numbers.MinifiedStat(estimate.Value),10}{trucks.All.Count,8}  "
            + $"{string.Join("  ", Kinds.Select(LevelsOf))}  {string.Join(", ", bought)}");
        opened.Clear();
        levels = projects = 0;
    }

    /// <summary>
    /// Expects seconds of game time for each second of the wall clock.
    /// </summary>
    public void WriteSummary(double speed)
    {
        output.WriteLine();
        output.WriteLine(FirstCash is { } first
            ? $"First cash after {first:0} s; {Numbers.MinifiedStat(Earned)} earned, {Numbers.MinifiedStat(Income)} a second at the end; "
                + $"never more than {LongestPause:0} s without pay."
            : "Nothing was earned.");
        output.WriteLine($"{speed:0} times as fast as life.");
    }

    void OnPaid(double award)
    {
        FirstCash ??= clock.Time - start;
        // Must come before the award is added: while Earned is 0 this is the first pay, and the
        // wait for it belongs to FirstCash, not to the pauses.
        if (Earned > 0) LongestPause = Math.Max(LongestPause, clock.Time - lastPay);
        lastPay = clock.Time;
        Earned += award;
    }

    string LevelsOf(StationType kind) => string.Join(' ', stations[kind].Select(station => $"{station.Level.Value,2}")).PadRight(WidthOf(kind));
    /// <summary>
    /// A level takes two places and a blank parts it from the next, so 4 stations need 4 * 3 - 1 =
    /// 11. The name of the type may be wider and then decides.
    /// </summary>
    int WidthOf(StationType kind) => Math.Max(LocalizationService.GetStationTypeName(kind).Length, stations[kind].Count * 3 - 1);

    static IEnumerable<string> Count(int count, string what) => count == 0 ? [] : [$"{count} {what}{(count == 1 ? "" : "s")}"];
}

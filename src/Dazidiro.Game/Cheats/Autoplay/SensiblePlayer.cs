/*
 * Runs a junkyard unattended: a timer calls Act, which collects rewards, lets the helpers for
 * shop, event, projects and staff do their part, and spends what cash is left on stations.
 * SensibleShopper picks the station, and the choice stays in plan across rounds until its level is
 * reached. Milestones and waits are timed on the game clock for the summary. After a return to the
 * same yard, GoOnAs has to take over the earlier figures before the summary is written.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Time;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>
/// Plays a junkyard as a sensible person does: buys what pays back soonest and is not too far off, takes the jobs along,
/// builds projects, feeds managers and classics. It looks at the yard once a second.
/// </summary>
public sealed class SensiblePlayer
{
    readonly IInvestmentCollectionModel investments;
    readonly IMissionCollectionModel missions;
    readonly IMilestoneModel milestones;
    readonly IPanelManagementService panels;
    readonly IIdleCurrencyCollectionModel idleCurrencies;
    readonly IReadOnlyReactiveProperty<double> cash;
    readonly IReadOnlyReactiveProperty<bool> canBuild;
    readonly GameClock clock;
    readonly SensibleEmployer employer;
    readonly SensibleShopper shopper;
    readonly SensibleCustomer customer;
    readonly SensibleGuest? guest;
    readonly List<double> milestoneTimes = []; // seconds after the start
    (IStationModel Station, int UntilLevel)? plan;
    double start, lastPurchase;
    int reachedMilestone;

    public SensiblePlayer(
        IInvestmentCollectionModel investments, IMissionCollectionModel missions, IMilestoneModel milestones, IPanelManagementService panels,
        IStageCurrencyProvider currencies, IFeatureUnlockCollectionModel features, ICurrentStage stage,
        IIdleCurrencyCollectionModel idleCurrencies, CustomFactory factory, GameClock clock, IDisposer disposer)
    {
        this.investments = investments;
        this.missions = missions;
        this.milestones = milestones;
        this.panels = panels;
        this.idleCurrencies = idleCurrencies;
        this.clock = clock;
        // This and canBuild hold live properties, not values, so a later round sees the state of
        // that moment.
        cash = currencies[CurrencyType.Cash].Amount;
        canBuild = features[FeatureId.Investment].IsUnlocked;
        start = lastPurchase = clock.Time;
        // Milestones completed before this point get no time, as TakeRewards notes only those
        // above it.
        reachedMilestone = milestones.HighestCompletedMilestoneId;
        employer = factory.Create<SensibleEmployer>();
        shopper = factory.Create<SensibleShopper>();
        customer = factory.Create<SensibleCustomer>();
        guest = stage.CurrentId.Value.IsEventDazidiro() ? factory.Create<SensibleGuest>() : null;
        Observable.Interval(TimeSpan.FromSeconds(1), MainThread.Scheduler).Subscribe(_ => Act()).AddTo(disposer);
    }

    /// <summary>Between two purchases, in seconds.</summary>
    public double LongestWait { get; private set; }

    public bool HasFinished => milestones.IsDazidiroCompleted.Value;

    /// <summary>He was in Ten Corners and is back in the same junkyard.</summary>
    public void GoOnAs(SensiblePlayer before)
    {
        // lastPurchase is not taken over, so the time away does not count as a wait. Call this
        // before the first round: the earlier milestone times are appended and would otherwise
        // land behind newer ones.
        start = before.start;
        milestoneTimes.AddRange(before.milestoneTimes);
        LongestWait = before.LongestWait;
    }

    public void WriteSummary(TextWriter output)
    {
        output.WriteLine(
            $"Milestones at minute {string.Join(", ", milestoneTimes.Select(time => $"{time / 60:0}"))}. "
            + $"Never more than {LongestWait:0} s between two purchases.{(HasFinished ? " Everything is done here." : "")}\n");
        customer.WriteSummary(output);
        guest?.WriteSummary(output);
    }

    void Act()
    {
        TakeRewards();
        customer.LookRound();
        guest?.LookRound();
        if (canBuild.Value)
            foreach (var investment in investments.AvailableInvestments.ToArray()) investment.TryPurchase();
        employer.LookRound();
        shopper.LookRound();
        // At most twenty purchases a round. If a plan runs to level 20 and the station is at 17,
        // three single levels fulfil it and the next choice follows. When a purchase fails the
        // round ends, but the plan stays and is tried again a second later.
        for (var purchases = 0; purchases < 20; purchases++)
        {
            plan ??= shopper.Choose(cash.Value, clock.Time - start);
            if (plan is not { } next || !TryBuy(next.Station)) return;
            // Only a purchase updates this, so a wait that is still running is not in it.
            LongestWait = Math.Max(LongestWait, clock.Time - lastPurchase);
            lastPurchase = clock.Time;
            if (next.Station.Level.Value >= next.UntilLevel) plan = null;
        }
    }

    void TakeRewards()
    {
        idleCurrencies.CurrentPanelModel.Value?.Claim();
        panels.CloseAllPanels();
        foreach (var mission in missions.All.ToArray()) mission.RewardModel.CollectReward();
        milestones.CompleteAndGrantRewards();
        // Completion can jump by more than one: from 3 to 5 adds two entries with the same time.
        for (; reachedMilestone < milestones.HighestCompletedMilestoneId; reachedMilestone++) milestoneTimes.Add(clock.Time - start);
    }

    static bool TryBuy(IStationModel station)
    {
        // Success is read from the level, so opening a station counts only because its level rises
        // too, say from 0 to 1.
        var before = station.Level.Value;
        if (station.UnlockModel.IsUnlocked.Value) station.UpgradeModel.TryUpgrade();
        else station.UnlockModel.TryUnlock();
        return station.Level.Value > before;
    }
}

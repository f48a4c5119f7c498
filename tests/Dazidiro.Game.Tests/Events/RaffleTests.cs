/*
 * Tests the raffle wheel from its prices to its picture. A spin takes the tickets, draws and pays
 * out the prize at once; the turning wheel and the feedback panel only present what is already
 * decided. The tests therefore look at the models right after the press, then interrupt the show
 * by closing panels, moving the clock or ending the event. The last two leave the panels aside and
 * check the draw's odds and the angles of WheelRun.
 */
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Ui;

namespace Dazidiro.Events.Tests;

public sealed class RaffleTests
{
    [Fact]
    public async Task Tickets_become_a_prize_at_the_press_and_the_wheel_only_shows_it()
    {
        await using var yard = EventYard.Start();
        var (rewards, items) = (yard.Resolve<ILuckyWheelRewardModel>(), yard.Resolve<IGameItemCollectionModel>());
        // One ticket short of a triple spin, which costs 15, so the first press must change
        // nothing.
        yard.Give(CurrencyType.RngCurrency, 14);
        yard.Open();
        yard.Game.Tap("Raffle/Triple");
        yard.Game.Tap("Raffle/Spin"); // 14 of 15
        Assert.Equal(14, yard.Tickets);
        // Switches triple off again. A single spin costs 5, so 14 tickets become 9, or 19 if the
        // prize is ten tickets.
        yard.Game.Tap("Raffle/Triple");

        // Counted before the spin, because the prize is credited during the press and not when the
        // wheel stops.
        var before = Possessions();
        yard.Game.Tap("Raffle/Spin");
        var won = rewards.RewardSlots[rewards.CurrentRewardIndex].Rewards[0]!;
        Assert.Equal(won.GameItemType == GameItemType.RngCurrency ? 19 : 9, yard.Tickets);
        // Tickets were checked just above, and cash and truck cards are not counted by
        // Possessions. Any other prize must have raised the sum.
        Assert.True(won.GameItemType is GameItemType.RngCurrency or GameItemType.InstantCash or GameItemType.RandomTruckCard || Possessions() > before);
        Assert.False(yard.Resolve<IUserInputModel>().IsEnabled.Value);
        Assert.DoesNotContain("Continue", yard.Game.Tappable);
        yard.Game.Do(() => yard.Resolve<ILuckyWheelRewardModel>().SetMultiRewardDraw(false)); // nothing that happens meanwhile changes it

        // Nine seconds of play, with the date put back by five after each one. The date ends
        // earlier than it began, yet input must be on again, so the show may not wait for a date
        // to come.
        for (var i = 0; i < 9; i++)
        {
            yard.Game.Run(TimeSpan.FromSeconds(1));
            yard.Game.Time.SetDate(yard.Game.Time.GetUtcNow().AddSeconds(-5)); // no party is longer for it
        }
        Assert.True(yard.Resolve<IUserInputModel>().IsEnabled.Value);

        // Adds up the three currencies a prize can raise without being checked in another way.
        // Read it once before and once after the spin.
        double Possessions() => ((ReadOnlySpan<GameItemType>)[GameItemType.PremiumCurrency, GameItemType.ManagerCurrency, GameItemType.SuperTruckCurrency])
            .ToArray().Sum(type => items.OfType(type).Sum(item => item.Amount.Value));
    }

    [Fact]
    public async Task A_panel_that_closes_while_the_wheel_turns_leaves_nothing_behind()
    {
        await using var yard = EventYard.Start();
        yard.Give(CurrencyType.RngCurrency, 20);
        yard.Open();
        yard.Game.Tap("Raffle/Spin");
        yard.Game.Run(TimeSpan.FromSeconds(1));
        // Closes the raffle one second into the turn. Input must come back although the wheel
        // never came to rest, and the prize is still shown in a feedback panel of its own.
        yard.Game.Do(yard.Resolve<IPanelManagementService>().CloseAllPanels);
        yard.Game.Run(TimeSpan.FromSeconds(1));
        Assert.True(yard.Resolve<IUserInputModel>().IsEnabled.Value);
        Assert.Equal(1, yard.Resolve<IPanelManagementService>().OpenPanelsCount.Value); // what was won
        yard.Game.Tap("DefaultFeedback/Continue");
        yard.Game.Run(TimeSpan.FromSeconds(2));

        yard.Open();
        // Read afresh, since the first spin may have won tickets. The check below asks only for a
        // different number: the price lowers it, but a prize in tickets may raise it above where
        // it was.
        var tickets = yard.Tickets;
        yard.Game.Tap("Raffle/Spin");
        Assert.NotEqual(tickets, yard.Tickets);
    }

    [Fact]
    public async Task An_event_that_ends_while_the_wheel_turns_waits_for_the_prize()
    {
        await using var yard = EventYard.Start();
        var panels = yard.Resolve<IPanelManagementService>();
        yard.Give(CurrencyType.RngCurrency, 5);
        yard.Open();
        yard.Game.Tap("Raffle/Spin");
        // The record of cash earned in the event, on which milestones depend. It is kept here to
        // show that it stands still once the event is over.
        var tracked = yard.Resolve<ICurrencyTrackingCollectionPersistence>().GetOrAdd(StageId.Event_WildWest, CurrencyType.Cash).Amount;
        var reached = tracked.Value;
        // Twenty days are more than the 11.6 for which the event was scheduled, so it ends while
        // the spin is still being shown.
        yard.Game.Pause(TimeSpan.FromDays(20));
        yard.Game.Run(TimeSpan.FromSeconds(1.1));
        yard.Give(CurrencyType.Cash, 1e9);
        Assert.Equal(reached, tracked.Value); // too late for another milestone
        yard.Game.RunUntil(() => panels.IsPanelOpen(typeof(DefaultFeedbackPanelView)));
        // The announcement gets three seconds in which it could wrongly appear. It may open only
        // after the feedback with the prize has been closed.
        yard.Game.Run(TimeSpan.FromSeconds(3));
        Assert.False(panels.IsPanelOpen(typeof(EventDazidiroAnnouncementPanelView)));
        yard.Game.Do(panels.CloseAllPanels);
        yard.Game.RunUntil(() => panels.IsPanelOpen(typeof(EventDazidiroAnnouncementPanelView)));
    }

    [Fact]
    public async Task An_empty_wheel_takes_no_tickets_and_the_last_level_no_cash()
    {
        await using var yard = EventYard.Start();
        var (balance, wheel) = (yard.Resolve<IGameBalanceProvider>(), yard.Resolve<RngModel>());
        var last = balance.CurrentBalance.Value.GetAdditionalSheet<RNGLevelProgressionSheet>().Rows[^1];
        yard.Give(CurrencyType.Cash, 1e12);
        // More presses than there are levels; the next assertion proves that the last one was
        // reached. Over 9e11 of the 1e12 cash must be left, so presses at the top may not go on
        // charging.
        for (var i = 0; i < 20; i++) yard.Game.Do(wheel.LevelUpRng);
        Assert.Equal((last.LevelId, true, false), (wheel.Level.Value, wheel.HasReachedMaxLevel.Value, wheel.CanLevelUpRng.Value));
        Assert.Equal(last.IdleSheriffBadge, wheel.GenerateAmountPerSecond.Value);
        Assert.True(yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount.Value > 9e11);

        // Applies the same balance again without its rewards sheet, which leaves the wheel with
        // nothing to win. A spin must then be refused before the 20 tickets are touched.
        var current = balance.CurrentBalance.Value;
        yard.Game.Do(() => balance.ApplyStageBalanceData(
            new(StageId.Event_WildWest, current.Data, [.. current.AdditionalSheets.Values.Where(sheet => sheet is not RNGRewardsSheet)])));
        yard.Give(CurrencyType.RngCurrency, 20);
        Assert.False(yard.Resolve<ILuckyWheelSpinModel>().TrySpin(Task.CompletedTask));
        Assert.Equal(20, yard.Tickets);
    }

    [Fact]
    public async Task Whoever_comes_to_the_wheel_is_shown_the_horseshoes_that_wait_there_but_not_every_time()
    {
        await using var yard = EventYard.Start();
        var horseshoes = yard.Resolve<IStageCurrencyProvider>()[CurrencyType.SuperTruckCurrency];
        // Pretends that the last collection was an hour ago, so that something waits when the
        // wheel is opened.
        yard.Game.Do(() => yard.Resolve<IIdleBoltPersistence>().LastIdleBoltCollectionTime.Value = yard.Resolve<ITimeService>().UtcNow.AddHours(-1));
        yard.Game.Run(TimeSpan.FromSeconds(2));
        yard.Open();
        yard.Game.Tap("IdleCurrency/Claim");
        yard.Game.Run(TimeSpan.FromSeconds(2));
        // An hour yields about 10. The small margin above it leaves room for the seconds the test
        // itself takes.
        Assert.InRange(horseshoes.Amount.Value, 10, 10.2);

        // Another hour's worth waits, so only the recent showing can be what keeps the claim from
        // popping up again.
        yard.Game.Do(() => yard.Resolve<IIdleBoltPersistence>().LastIdleBoltCollectionTime.Value = yard.Resolve<ITimeService>().UtcNow.AddHours(-1));
        yard.Game.Tap("Raffle/Close");
        yard.Game.Run(TimeSpan.FromSeconds(2));
        yard.Open();
        Assert.DoesNotContain("Claim", yard.Game.Tappable);
    }

    [Fact]
    public async Task Each_prize_comes_as_often_as_its_chance_says()
    {
        await using var yard = EventYard.Start();
        var rewards = yard.Resolve<ILuckyWheelRewardModel>();
        var hits = new double[rewards.RewardSlots.Count];
        for (var i = 0; i < 20_000; i++)
        {
            rewards.DrawReward();
            hits[rewards.CurrentRewardIndex]++;
        }
        // Chances are weights and need not add up to 1, so each is divided by their sum. A slot
        // with a quarter of the weight should be hit 5,000 times in 20,000 and passes from 4,600
        // to 5,400. For independent draws that is more than five standard deviations, so chance
        // alone hardly fails it.
        var all = rewards.RewardSlots.Sum(slot => slot.Probability);
        Assert.All(rewards.RewardSlots.Zip(hits), slot => Assert.Equal(slot.First.Probability / all, slot.Second / 20_000, tolerance: 0.02));
    }

    [Fact]
    public void Each_turn_ends_with_the_drawn_field_on_top()
    {
        // Forty turns in a row, eight fields with five values of luck, each starting at the angle
        // where the one before it stopped.
        for (var (field, from) = (0, 0f); field < 8; field++)
            foreach (var luck in (ReadOnlySpan<float>)[0, 0.4f, 0.69f, 0.7f, 0.99f])
            {
                var run = WheelRun.Full(from, field, 8, luck);
                // A turn cut short after 1.5 seconds goes on from the angle reached by then and
                // must still end on the same field.
                var hurried = WheelRun.Short(run.At(1.5f), run.To, field, 8);
                // Fields are 45 degrees apart, so field 3 is on top at 225 degrees: 225 + 135 =
                // 360. IEEERemainder gives the distance to the nearest full turn, so 359.995
                // counts as almost 0, where % would make it a miss.
                Assert.Equal(0, MathF.IEEERemainder(run.At(run.Duration) + field * 45, 360), 0.01);
                Assert.Equal(0, MathF.IEEERemainder(hurried.At(hurried.Duration) + field * 45, 360), 0.01);
                Assert.InRange(run.Duration, 3.5, 5.5);
                // Compares neighbouring frames at 60 per second. The wheel may roll back by at
                // most 3 degrees a frame and advance by at most 12.1, so it never jumps. The first
                // 0.3 seconds are left out.
                for (var time = 0.3f; time < run.Duration; time += 1 / 60f) Assert.InRange(run.At(time) - run.At(time - 1 / 60f), -3, 12.1f);
                from = run.To % 360;
            }
    }
}

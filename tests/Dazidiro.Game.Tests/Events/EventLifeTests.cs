/*
 * Plays events in a complete running game, from scheduling through the announcement panel, entry,
 * milestones and expiry to the payout. The helpers at the end drive it as a player would: Schedule
 * adds an event by cheat, Enter needs the open announcement, Reach gives the cash for a milestone,
 * LeaveYard goes home and CloseWhatIsWon closes panels until the event is gone. Much rests on
 * timing, because an event ends by the game's clock while its rewards and panels wait for the
 * player. Several tests shift that clock or restart the game to see that nothing is lost or paid
 * twice.
 */
using Dazidiro.Balance;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Remote;
using Dazidiro.Savegames;
using Dazidiro.Simulation;
using Dazidiro.Stats;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Events.Tests;

/// <summary>A whole event, from its announcement to the next one.</summary>
public sealed class EventLifeTests : IAsyncDisposable
{
    const StageId Set = StageId.Event_WildWest;

    readonly PlayedGame game = PlayedGame.Start();

    /// <summary>
    /// Where the player is when the event runs out: still in its yard, back at home, or at home
    /// with the game shut down.
    /// </summary>
    public enum Whereabouts
    {
        Inside,
        Elsewhere,
        Asleep,
    }

    public ValueTask DisposeAsync() => game.DisposeAsync();

    [Theory]
    [InlineData(Whereabouts.Inside)]
    [InlineData(Whereabouts.Elsewhere)]
    [InlineData(Whereabouts.Asleep)]
    public void An_event_pays_each_milestone_once_and_leaves_nothing_behind(Whereabouts atTheEnd)
    {
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        // Cash of the home yard, checked at the end to show that clearing the event's yard leaves
        // it alone.
        Give(GameItemType.Cash, (int)StageId.Stage_0, 1234);
        var marbles = AmountOf(GameItemType.PremiumCurrency, 0);
        game.Resolve<IMilestoneCollectionPersistence>().GetOrAdd(Set).HighestClaimedMilestoneId.Value = 7; // an earlier one was broken off

        Schedule(seconds: 600);
        Assert.Equal(EventState.Announced, Current?.State.Value);
        game.RunUntil(() => IsOpen<EventDazidiroAnnouncementPanelView>());
        Enter();
        // The leftover claim of 7 must be gone by now; -1 stands for no milestone.
        Assert.Equal((EventState.Active, (-1, -1)), (Current?.State.Value, Milestones()));
        Give(GameItemType.RngCurrency, (int)Set, 14);
        Reach(milestone: 1);
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("EventMilestones"); // the bar opens them like the picture beside it
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("EventDazidiroMilestoneOverview/TakePrize");
        game.Run(TimeSpan.FromSeconds(10));
        Assert.Equal((1, 1), Milestones());
        Assert.Equal(marbles + 20, AmountOf(GameItemType.PremiumCurrency, 0));

        LeaveYard();
        Assert.Equal(StageId.Stage_0, Stage);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.True(ProfitOfManagers() > 0); // until the event ends they also help at home
        // Enter taps a button on this panel, so the panel has to be opened again first.
        game.Do(() => game.Resolve<IPanelManagementService>().OpenPanel<EventDazidiroAnnouncementPanelView>());
        Enter();
        Reach(milestone: 5);
        game.Run(TimeSpan.FromSeconds(1));
        // Milestones up to 5 are reached but only those up to 1 are claimed, so the rest must be
        // paid out when the event ends.
        Assert.Equal((5, 1), Milestones());

        if (atTheEnd != Whereabouts.Inside) LeaveYard();
        // Both ways pass the end of an event of 600 seconds: part of it has already been played,
        // and 10 minutes more or 20 asleep go beyond it.
        if (atTheEnd == Whereabouts.Asleep) game.Restart(TimeSpan.FromMinutes(20));
        else game.Pause(TimeSpan.FromMinutes(10));
        game.RunUntil(() => IsOpen<EventDazidiroAnnouncementPanelView>());
        game.Run(TimeSpan.FromSeconds(1));
        CloseWhatIsWon();

        Assert.Equal(StageId.Stage_0, Stage);
        // The 20 taken by hand plus 40 for what was still unclaimed. A second payment of the first
        // prize would show here.
        Assert.Equal(marbles + 60, AmountOf(GameItemType.PremiumCurrency, 0));
        Assert.True(AmountOf(GameItemType.Cash, (int)StageId.Stage_0) >= 1234);
        // Whatever was tied to the event's yard is cleared, including the 14 given above.
        Assert.Equal((0, 0), (AmountOf(GameItemType.Cash, (int)Set), AmountOf(GameItemType.RngCurrency, (int)Set)));
        Assert.Equal((-1, -1), Milestones());
        Assert.DoesNotContain(game.Resolve<Savegame>().Data.EventDazidiroCollectionSavegame.Events.Values, saved => saved.MetaSavegame.IsLocal);
        Assert.DoesNotContain(game.Resolve<ISuperTruckCollectionModel>().Managers.Value.Concat(game.Resolve<IManagerCollectionModel>().Managers.Value),
            guest => guest.Rarity == Rarity.Event && guest.IsUnlocked.Value);
        Assert.Equal(0, ProfitOfManagers());

        Schedule(seconds: 600);
        game.RunUntil(() => IsOpen<EventDazidiroAnnouncementPanelView>());
        Enter();
        Assert.Equal((-1, -1), Milestones());
        Assert.Equal(0, game.Resolve<IMilestoneModel>().CurrentMilestone.Value.Id);
    }

    [Theory]
    [InlineData(Whereabouts.Inside)]
    [InlineData(Whereabouts.Elsewhere)]
    [InlineData(Whereabouts.Asleep)]
    public void Marbles_for_a_done_job_that_were_not_taken_come_home_once_when_the_event_ends(Whereabouts atTheEnd)
    {
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        Schedule(seconds: 600);
        game.RunUntil(() => IsOpen<EventDazidiroAnnouncementPanelView>());
        Enter();
        var marbles = AmountOf(GameItemType.PremiumCurrency, 0);
        Give(GameItemType.Cash, (int)Set, 100_000);
        foreach (var (type, id) in new[] { (StationType.PickUp, 0), (StationType.Recycle, 0), (StationType.Recycle, 1) }) // the last one's job is yet to come
        {
            game.Do(game.Resolve<IAllStationsCollectionModel>()[type, id].UnlockModel.TryUnlock);
            Assert.True(game.Resolve<IAllStationsCollectionModel>()[type, id].UnlockModel.IsUnlocked.Value);
        }
        // The first and third jobs are done but not collected, and the middle one stays open.
        Assert.Equal([true, false, true], game.Resolve<IMissionCollectionModel>().All.Select(job => job.IsCompleted.Value));

        if (atTheEnd != Whereabouts.Inside) LeaveYard();
        if (atTheEnd == Whereabouts.Asleep) game.Restart(TimeSpan.FromMinutes(20));
        else game.Pause(TimeSpan.FromMinutes(10));
        game.RunUntil(() => IsOpen<EventDazidiroAnnouncementPanelView>());
        game.Run(TimeSpan.FromSeconds(1));
        CloseAllPanels();
        game.RunUntil(() => AmountOf(GameItemType.PremiumCurrency, 0) > marbles);
        // With the player still inside, the finished jobs have been taken off the list and only
        // the open one is left.
        if (atTheEnd == Whereabouts.Inside) Assert.Equal([1], game.Resolve<IMissionCollectionModel>().All.Select(job => job.MissionId));
        game.Run(TimeSpan.FromSeconds(15)); // so that it is saved while he still looks at them
        // Stops the game after the payout was saved but before the panel was closed, the moment at
        // which a reward could be given twice or get lost.
        game.KillAndRestart();
        game.RunUntil(() => IsOpen<EventDazidiroAnnouncementPanelView>());
        CloseWhatIsWon();
        game.Restart();
        game.Run(TimeSpan.FromSeconds(5));
        // An exact sum after two more starts: the marbles came once and only once.
        Assert.Equal(marbles + 5, AmountOf(GameItemType.PremiumCurrency, 0));
    }

    [Fact]
    public void An_event_that_a_wrong_clock_has_ended_begins_anew_when_the_clock_is_right_and_pays_no_prize_twice()
    {
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        ComeToEvent(TimeSpan.FromDays(3));
        var (marbles, today) = (AmountOf(GameItemType.PremiumCurrency, 0), game.Time.GetUtcNow());
        Reach(milestone: 1);
        game.Run(TimeSpan.FromSeconds(1));

        // Five days on, the event that was entered is over, so its first prize of 20 is paid.
        game.Time.SetDate(today.AddDays(5));
        game.Restart();
        game.RunUntil(() => IsOpen<EventDazidiroAnnouncementPanelView>());
        game.Run(TimeSpan.FromSeconds(1));
        CloseWhatIsWon();
        Assert.Equal(marbles + 20, AmountOf(GameItemType.PremiumCurrency, 0));

        game.Time.SetDate(today.AddMinutes(5));
        ComeToEvent(default);
        // Progress begins anew, but the claim of milestone 1 is remembered.
        Assert.Equal((-1, 1), Milestones());
        Reach(milestone: 5);
        game.Run(TimeSpan.FromSeconds(1));
        game.Do(game.Resolve<IMilestoneModel>().GrantAllPendingRewards);
        game.Run(TimeSpan.FromSeconds(5));
        Assert.Equal((5, 5), Milestones());
        // Reaching 5 brings the 40 still unpaid. Without the remembered claim the total would be
        // 80.
        Assert.Equal(marbles + 60, AmountOf(GameItemType.PremiumCurrency, 0));
    }

    [Fact]
    public void An_event_that_began_too_early_by_a_wrong_clock_begins_anew_at_its_time_with_what_was_bought_for_it()
    {
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        ComeToEvent(TimeSpan.FromDays(17)); // the next but one
        Give(GameItemType.EventStatue, (int)Set, 1);
        Give(GameItemType.RngCurrency, (int)Set, 14);
        Reach(milestone: 1);
        game.Run(TimeSpan.FromSeconds(1));
        var marbles = AmountOf(GameItemType.PremiumCurrency, 0);

        // 17 - 14 = 3 days after the start, which lands in the earlier event.
        game.Time.SetDate(game.Time.GetUtcNow().AddDays(-14));
        ComeToEvent(default);
        game.Tap("DefaultFeedback/Continue"); // what he had won there, and not taken
        Assert.Equal(marbles + 20, AmountOf(GameItemType.PremiumCurrency, 0));
        // The earlier event starts empty; the statue bought for the later one must not appear in
        // it.
        Assert.Equal(((-1, -1), 0), (Milestones(), AmountOf(GameItemType.EventStatue, (int)Set)));

        game.Restart(TimeSpan.FromDays(5));
        game.RunUntil(() => IsOpen<EventDazidiroAnnouncementPanelView>());
        CloseWhatIsWon();
        // 3 + 5 + 9 = 17 days, so this is the later event again, now at its proper time.
        ComeToEvent(TimeSpan.FromDays(9));
        // Progress is back to nothing, while the claim, the statue and the 14 are there again.
        Assert.Equal(((-1, 1), 1, 14), (Milestones(), AmountOf(GameItemType.EventStatue, (int)Set), AmountOf(GameItemType.RngCurrency, (int)Set)));
        Reach(milestone: 2);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal((2, 1), Milestones());
    }

    [Fact]
    public void An_event_that_a_wrong_date_has_taken_away_is_there_again_with_the_right_one()
    {
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        game.Restart(TimeSpan.FromDays(3));
        // Each change is added to the current date, so +5 and -5 lead back to the first day.
        foreach (var (change, state) in new (int, EventState?)[] { (0, EventState.Running), (5, null), (-5, EventState.Running) })
        {
            game.Time.SetDate(game.Time.GetUtcNow().AddDays(change));
            game.Run(TimeSpan.FromMinutes(3)); // the service says a new date twice before it counts
            // The change stands on both sides so that a failure tells which step it came from.
            Assert.Equal((change, state), (change, Current?.State.Value));
        }
    }

    [Fact]
    public void An_event_in_a_yard_that_only_a_newer_game_knows_waits_for_that_and_keeps_no_other_away()
    {
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        game.Run(TimeSpan.FromSeconds(1));
        var (id, begun) = Saved().First(); // the service sends it again, as it is known here
        (begun.MetaSavegame.StageId, begun.FlagsSavegame.HasParticipatedInEvent) = ((StageId)10999, true);
        // The altered record is read only at a start. It is marked as taken part in so that it
        // counts as begun when the service sends the event again.
        game.Restart();
        Schedule(seconds: 600);

        Assert.NotEqual(id, Current!.MetaModel.Id);
        // The record is left as it was, unknown stage included, rather than dropped or rewritten.
        Assert.Equal((StageId)10999, Saved()[id].MetaSavegame.StageId);

        Dictionary<string, EventDazidiroSavegame> Saved() => game.Resolve<Savegame>().Data.EventDazidiroCollectionSavegame.Events;
    }

    [Fact]
    public void Whoever_looks_at_an_event_sees_that_it_ends_without_him()
    {
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        Schedule(seconds: 60);
        game.RunUntil(() => IsOpen<EventDazidiroAnnouncementPanelView>());
        game.Run(TimeSpan.FromSeconds(1));
        // Proves the button was there, so its absence after the end means something.
        Assert.Contains("Enter", game.Tappable);

        game.Run(TimeSpan.FromSeconds(60));
        Assert.Null(Current);
        Assert.Contains("Over", game.TextOf("EventDazidiroAnnouncement"));
        Assert.DoesNotContain("Enter", game.Tappable);
    }

    [Fact]
    public void An_event_that_ends_before_its_turn_to_be_announced_is_not_announced()
    {
        var panels = game.Resolve<IPanelManagementService>();
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        // An open panel makes the announcement queue behind it instead of showing at once.
        game.Do(panels.OpenPanel<SettingsPanelView>);
        Schedule(seconds: 20);
        game.Run(TimeSpan.FromSeconds(10));
        Assert.True(panels.IsAlreadyEnqueued<EventDazidiroAnnouncementPanelView>());
        // About 12 seconds had passed at the check above; 20 more carry the event past its end at
        // 20.
        game.Run(TimeSpan.FromSeconds(20));
        Assert.Null(Current);

        var opened = new List<Type>();
        // Subscribed before the settings close, so an announcement still in the queue would be
        // recorded as it opened.
        panels.OnPanelOpened.Subscribe(opened.Add);
        CloseAllPanels();
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Empty(opened);
    }

    [Fact]
    public void An_announcement_that_waits_for_its_turn_does_not_follow_the_player_into_the_event()
    {
        var panels = game.Resolve<IPanelManagementService>();
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        game.Do(panels.OpenPanel<SettingsPanelView>);
        Schedule(seconds: 600);
        game.Run(TimeSpan.FromSeconds(10));
        Assert.True(panels.IsAlreadyEnqueued<EventDazidiroAnnouncementPanelView>());
        game.Do(panels.OpenPanel<EventDazidiroAnnouncementPanelView>); // as the event's button on the HUD does
        Enter();
        // The queued announcement would bring a second Enter button into the yard if it were still
        // waiting.
        Assert.DoesNotContain("Enter", game.Tappable);
    }

    [Fact]
    public void An_event_that_begins_before_the_players_eyes_is_not_announced_again()
    {
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        game.Cheat("Event Scheduling/StartInSeconds", "10");
        Schedule(seconds: 600);
        // Opened while the event is only announced, so that the start after 10 seconds happens
        // with the panel in view.
        game.Do(game.Resolve<IPanelManagementService>().OpenPanel<EventDazidiroAnnouncementPanelView>);
        game.Run(TimeSpan.FromSeconds(15));
        Assert.Contains("Enter", game.Tappable);
        game.Restart();
        game.Run(TimeSpan.FromSeconds(10));
        Assert.Equal(EventState.Running, Current?.State.Value);
        Assert.False(IsOpen<EventDazidiroAnnouncementPanelView>());
    }

    [Fact]
    public void Whoever_quits_on_arrival_leaves_no_error_in_the_log()
    {
        EventYard.LetBegin(game);
        game.Run(TimeSpan.FromSeconds(2));
        var (entrance, current) = (game.Resolve<EventYardEntrance>(), Current!);
        game.Do(() => entrance.Go(current).Forget());
        // The entrance is deliberately not awaited: the restart strikes once the level is active,
        // while the rest of the arrival may still be running.
        game.RunUntil(() => game.Resolve<ISceneManagementService>().ActiveLevel.Value == LevelId.Event_WildWest);
        game.Restart();
        Assert.DoesNotContain("failed to end", File.ReadAllText(Path.Combine(game.Profile, "log.txt")));
    }

    [Fact]
    public void An_event_that_waits_to_be_closed_lets_the_player_take_another_game()
    {
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        Schedule(seconds: 60);
        game.RunUntil(() => IsOpen<EventDazidiroAnnouncementPanelView>());
        Enter();
        Reach(milestone: 2);
        LeaveYard();
        // This panel stays open over the end, so the event expires but cannot be wound up yet.
        game.Do(game.Resolve<IPanelManagementService>().OpenPanel<SettingsPanelView>);
        game.Run(TimeSpan.FromMinutes(1));
        Assert.Equal(EventState.Expired, Current?.State.Value);

        game.Do(game.Resolve<ISavegameStorageModel>().ResetLocal);
        game.Run(TimeSpan.FromSeconds(20));
        // The fresh game must not be met by panels that belonged to the old one.
        Assert.Empty(game.Resolve<IPanelManagementService>().OpenPanels);
    }

    [Theory]
    [InlineData("0", 5, 600)] // the player's own yard, which would be cleared away
    [InlineData("4711", 5, 600)]
    [InlineData("10000", 600, 5)]
    public void An_event_that_cannot_be_is_never_shown(string stage, int start, int end)
    {
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        Give(GameItemType.Cash, (int)StageId.Stage_0, 1234);
        game.Cheat("Event Scheduling/AppearanceDtoJson", $$"""{"StageId": {{stage}}}""");
        game.Cheat("Event Scheduling/StartInSeconds", $"{start}");
        Schedule(end);
        Assert.Null(Current);
        // Long enough for each of these events to have ended, so any clearing up at the end would
        // have reached the home cash by now.
        game.Pause(TimeSpan.FromMinutes(20));
        game.Run(TimeSpan.FromSeconds(3));
        Assert.True(AmountOf(GameItemType.Cash, (int)StageId.Stage_0) >= 1234);
    }

    /// <summary>
    /// Null when no event is there, which many checks use as the sign that it has been wound up.
    /// </summary>
    IEventDazidiroModel? Current => game.Resolve<IEventDazidiroFeatureModel>().Current.Value.FirstOrDefault();
    StageId Stage => game.Resolve<ICurrentStage>().CurrentId.Value;

    /// <summary>
    /// The cheat values have to be set before AddEvent reads them. The two seconds run here already
    /// count against the event's length.
    /// </summary>
    void Schedule(int seconds)
    {
        game.Cheat("Event Scheduling/EndInSeconds", $"{seconds}");
        game.Cheat("Event Scheduling/AddEvent");
        game.Run(TimeSpan.FromSeconds(2));
    }

    /// <summary>
    /// Needs the announcement open with its Enter button. Waits for the loading screen as well as
    /// the stage, since taps before that could miss the yard.
    /// </summary>
    void Enter()
    {
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("EventDazidiroAnnouncement/Enter");
        game.RunUntil(() => Stage == Set && !game.Resolve<ILoadingScreenModel>().IsOffloading);
        game.Run(TimeSpan.FromSeconds(1));
    }

    /// <summary>
    /// A zero span restarts the game without letting time pass, which is how it picks up a changed
    /// date.
    /// </summary>
    void ComeToEvent(TimeSpan away)
    {
        game.Restart(away);
        game.RunUntil(() => IsOpen<EventDazidiroAnnouncementPanelView>());
        Enter();
    }

    /// <summary>
    /// Adds the full requirement on top of the cash already there, so the milestone is reached
    /// whatever was earned before.
    /// </summary>
    void Reach(int milestone) =>
        Give(GameItemType.Cash, (int)Set, game.Resolve<IMilestoneDataProvider>().MilestoneData.Value[milestone].Requirement);

    void LeaveYard()
    {
        CloseAllPanels();
        game.Tap("ReturnToYard");
        game.RunUntil(() => Stage != Set && !game.Resolve<ILoadingScreenModel>().IsOffloading);
        game.Run(TimeSpan.FromSeconds(1));
    }

    void CloseWhatIsWon()
    {
        // One panel may follow another, so closing is repeated once a second, up to 100 times. If
        // the event is still there after that, the assertion fails instead of the loop hanging.
        for (var i = 0; i < 100 && Current is not null; i++)
        {
            CloseAllPanels();
            game.Run(TimeSpan.FromSeconds(1));
        }
        Assert.Null(Current);
        game.Run(TimeSpan.FromSeconds(2));
    }

    void CloseAllPanels() => game.Do(() => game.Resolve<IPanelManagementService>().CloseAllPanels());

    (int Completed, int Claimed) Milestones()
    {
        // GetOrAdd yields a record even when none exists yet, so this can be read before, during
        // and after an event.
        var record = game.Resolve<IMilestoneCollectionPersistence>().GetOrAdd(Set);
        return (record.HighestCompletedMilestoneId.Value, record.HighestClaimedMilestoneId.Value);
    }

    bool IsOpen<TPanel>() => game.Resolve<IPanelManagementService>().IsPanelOpen(typeof(TPanel));
    /// <summary>
    /// For cash and event currency the sub-type is the stage number, which keeps each yard's money
    /// apart.
    /// </summary>
    double AmountOf(GameItemType type, int subType) => game.Resolve<IGameItemCollectionModel>()[type, subType].Amount.Value;
    void Give(GameItemType type, int subType, double amount) => game.Do(() => game.Resolve<IGameItemCollectionModel>()[type, subType].AddAmount(amount));

    /// <summary>
    /// Sums the total profit boost over the managers' stats and gives 0 when none matches, as is
    /// expected once the event's guests have left.
    /// </summary>
    double ProfitOfManagers() => game.Resolve<IStatRegistry>().AllStats.Where(stat => stat.Key.OwnerType == StatOwner.Manager
        && stat.Key.StatName == StatNames.Manager.ProfitBoost && stat.Key.StatCategory == StatCategories.Manager.Total).Sum(stat => stat.Value.Value);
}

/*
 * Plays the season pass in a whole game with a clock that the tests set. Most tests begin with
 * Start, which unlocks the feature and waits until a season is there, and then move time with Run,
 * Pause, Restart or SetDate. Season, Task and Tasks look the models up at each call, which matters
 * because a restart or a new season can put others in their place. Input goes through taps, cheats
 * or the models themselves, and the results are read from models, panel texts and the savegame.
 * The city and event tests check which tasks apply away from home.
 */
using System.Numerics;
using Dazidiro.Backend;
using Dazidiro.City.Tests;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Events.Tests;
using Dazidiro.Inventory;
using Dazidiro.Remote;
using Dazidiro.Savegames;
using Dazidiro.Shop;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Seasons.Tests;

/// <summary>Seasons as the service's calendar sends them.</summary>
public sealed class SeasonTests
{
    /// <summary>
    /// Seasons stay away until the feature is unlocked, and the three seconds give the current one
    /// time to appear; Season would throw without it.
    /// </summary>
    static PlayedGame Start(string? contentFolder = null)
    {
        var game = PlayedGame.Start(contentFolder: contentFolder);
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.SeasonPass].Unlock();
        game.Run(TimeSpan.FromSeconds(3));
        return game;
    }

    /// <summary>
    /// Single throws if there is no current season or more than one, so each use also checks that
    /// there is exactly one.
    /// </summary>
    static ISeasonPassModel Season(PlayedGame game) => game.Resolve<ISeasonPassFeatureModel>().Current.Value.Single();
    /// <summary>
    /// Takes the first of its type. Several tasks can share a type, which is why some tests pick
    /// one by its index or id instead.
    /// </summary>
    static ITaskModel Task(PlayedGame game, TaskType type) => Tasks(game).First(task => task.TaskType == type);

    /// <summary>Those of the season's own context.</summary>
    static IReadOnlyList<ITaskModel> Tasks(PlayedGame game) => game.Resolve<SeasonPassFeaturesCheatContainer>().Shown;

    /// <summary>
    /// The rules pop up over the season when it is first opened and have to be closed before the
    /// tasks can be tapped. Each tap gets a second for its panel to open or close.
    /// </summary>
    static void OpenTasks(PlayedGame game)
    {
        foreach (var tap in new[] { "OpenSeasonPass", "InfoPopup/Close", "SeasonPass/Tasks" })
        {
            game.Tap(tap);
            game.Run(TimeSpan.FromSeconds(1));
        }
    }

    static double Marbles(PlayedGame game) => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount.Value;

    [Fact]
    public async Task A_clock_that_was_ahead_keeps_no_task_away()
    {
        await using var game = Start();
        game.Restart(TimeSpan.FromDays(4));
        game.Run(TimeSpan.FromSeconds(3));
        var today = game.Time.GetUtcNow();
        game.Time.SetDate(today.AddDays(5));
        game.Restart();
        // A changed date counts only after the service has repeated it, so the game runs for
        // minutes here and not for seconds.
        game.Run(TimeSpan.FromMinutes(3));
        game.Time.SetDate(today.AddMinutes(10));
        game.Restart();
        game.Run(TimeSpan.FromMinutes(3));
        // Takes what has piled up until nothing is left, so the last assert can succeed only with
        // a visit that the next day brings.
        while (Task(game, TaskType.Login).TryCollectTask()) { }
        game.Restart(TimeSpan.FromDays(1));
        game.Run(TimeSpan.FromSeconds(3));
        Assert.True(Task(game, TaskType.Login).TryCollectTask());
    }

    [Fact]
    public async Task Tasks_count_real_play_and_become_stamps_levels_and_prizes()
    {
        await using var game = Start();
        var season = Season(game);
        Assert.Equal(EventState.Active, season.State.Value);
        // The login task is complete as soon as the season runs, because being here is all it
        // asks. It can be collected once a day.
        Assert.Equal(7, Tasks(game).Count);
        Assert.True(Task(game, TaskType.Login).TryCollectTask());
        Assert.False(Task(game, TaskType.Login).TryCollectTask());

        // Pays for unlocking the station and for the upgrades below.
        game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Add(1e6, default);
        game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0].UnlockModel.TryUnlock();
        game.Run(TimeSpan.FromSeconds(3));
        var upgrade = Task(game, TaskType.Upgrade);
        // Unlocking the station is not an upgrade and must not count as one.
        Assert.Equal(0, upgrade.RequirementModel.Current.Value);
        // The toaster shows 1 / 3, 2 / 3 and then Done. The fourth upgrade goes beyond the goal
        // and must leave the count at 3.
        for (var i = 0; i < 4; i++)
        {
            game.Do(game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0].UpgradeModel.TryUpgrade);
            game.Run(TimeSpan.FromSeconds(2));
            if (i < 3) Assert.Contains(i < 2 ? $"New levels: 3 {i + 1} / 3" : "Done", game.TextOf("SeasonToaster"), StringComparison.Ordinal);
        }
        Assert.Equal((3, true), (upgrade.RequirementModel.Current.Value, upgrade.TryCollectTask()));

        game.Do(() => game.Resolve<IGameItemProcessorFacade>().Process(new(RewardFeedbackType.Silent, new RewardItem(GameItemType.PremiumCurrency, 0, 20))));
        // Two tasks ask for marbles, the first of type Collect and the one at index 5, which may
        // be the same or different ones. Silent rewards have to count for them as well.
        Assert.True(Task(game, TaskType.Collect).RequirementModel.Current.Value + Tasks(game)[5].RequirementModel.Current.Value >= 20);
        Assert.True(Tasks(game)[5].TryCollectTask());
        season.ProgressModel.AddProgressPoints(10);
        // The three collected tasks gave 50 points and the call above 10 more. Level ids start at
        // 0, so 1 means that two levels are complete.
        Assert.Equal((60, 1), (season.ProgressModel.ProgressPoints.Value, season.ProgressModel.LastCompletedLevelId.Value));

        var marbles = Marbles(game);
        game.Do(() => Assert.True(season.ProgressModel.TryClaimReward(0, SeasonPassRewardType.Free)));
        game.Do(() => Assert.False(season.ProgressModel.TryClaimReward(0, SeasonPassRewardType.Free)));
        // The free reward can be claimed once, and the premium one needs a ticket, which nobody
        // has bought here.
        game.Do(() => Assert.False(season.ProgressModel.TryClaimReward(0, SeasonPassRewardType.Premium)));
        Assert.Equal(marbles + 15, Marbles(game));

        game.Restart();
        game.Run(TimeSpan.FromSeconds(3));
        Assert.Equal(60, Season(game).ProgressModel.ProgressPoints.Value);
        Assert.True(Season(game).ProgressModel.LevelModels[0].HasClaimedAllRewards.Value);
        // The login task was collected today, so a restart on the same day must not complete it
        // again.
        Assert.False(Task(game, TaskType.Login).RequirementModel.IsCompleted.Value);
    }

    [Fact]
    public async Task Each_day_brings_new_tasks_and_a_started_one_waits_a_day()
    {
        await using var game = Start();
        var collect = Tasks(game)[5].Id;
        // Finds the task by its id, because each restart builds new models. It hides the static
        // method of the same name within this test.
        ITaskModel Marbles() => Tasks(game).First(task => task.Id == collect);
        Assert.True(Task(game, TaskType.Login).TryCollectTask());
        Marbles().Earn(game, 12);

        // closed before the hour at which they begin anew, and open again after it
        foreach (var (away, started) in new[] { (TimeSpan.FromHours(23), 12), (TimeSpan.FromHours(2), 12) })
        {
            game.Restart(away);
            game.Run(TimeSpan.FromSeconds(3));
            Assert.Equal(started, Marbles().RequirementModel.Current.Value);
        }
        Assert.True(Task(game, TaskType.Login).TryCollectTask());
        Assert.False(Marbles().HasCollectedOnPreviousDay.Value);
        // The first collection takes yesterday's task and leaves today's open; only the second one
        // finishes the current day. After that, more marbles bring nothing.
        foreach (var isLast in new[] { false, true })
        {
            Marbles().Earn(game, 20);
            Assert.True(Marbles().TryCollectTask());
            Assert.Equal(isLast, Marbles().HasCollectedOnCurrentDay.Value);
        }
        Marbles().Earn(game, 20);
        Assert.False(Marbles().TryCollectTask());
    }

    [Theory]
    [InlineData(-2)]
    [InlineData(2)]
    public async Task New_tasks_are_never_more_than_a_day_away_whatever_the_clock_does(int days)
    {
        await using var game = Start();
        // Four days in, the clock can go back to day 2 or on to day 6 and still be within the
        // season.
        game.Restart(TimeSpan.FromDays(4));
        game.Run(TimeSpan.FromSeconds(3));
        OpenTasks(game);
        game.Time.SetDate(game.Time.GetUtcNow().AddDays(days));
        // The clock changes while the panel is open, so the countdown has to correct itself
        // without a restart.
        game.Run(TimeSpan.FromMinutes(3));
        Assert.Matches(@"Today 2\dh \d+m", game.TextOf("SeasonPassTask"));
    }

    [Fact]
    public async Task The_next_stamps_are_taken_where_the_last_ones_were()
    {
        await using var game = Start();
        OpenTasks(game);
        game.Tap("SeasonPassTask/Close");
        game.Cheat("Season Pass Tasks/CompleteAllTasks");
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("SeasonPass/Tasks");
        game.Run(TimeSpan.FromSeconds(1));
        var button = Take();
        // Four or more tasks must be complete, because the button is looked for again after the
        // third one was taken. If it is gone, the lookup fails the test as well.
        for (var more = 0; more < 3; more++)
        {
            game.Tap("SeasonPassTask/Collect");
            game.Run(TimeSpan.FromSeconds(2));
            Assert.Equal(button, Take());
        }

        Vector2 Take() => game.Resolve<UiTree>()[UiLayer.Panels].Find("SeasonPassTask/Collect")!.WindowCentre;
    }

    [Theory]
    [InlineData(4, "New errands in 1")]
    [InlineData(1, "the last errands")]
    public async Task Whoever_has_done_all_hears_when_there_is_more_and_on_the_last_day_that_there_is_none(int daysBeforeEnd, string text)
    {
        await using var game = Start();
        // Leaves the given number of days less four hours. With 4 that is 92 hours, so the next
        // daily change is 20 hours away and the panel shows 19h 59m a few seconds later. With 1
        // the season itself ends in 20 hours, so no further tasks come.
        game.Restart(TimeSpan.FromSeconds(Season(game).EndsInTime.Value) - TimeSpan.FromDays(daysBeforeEnd) + TimeSpan.FromHours(4));
        game.Run(TimeSpan.FromSeconds(3));
        OpenTasks(game);
        Assert.Contains("19h 59m", game.TextOf("SeasonPassTask"), StringComparison.Ordinal);
        for (var instance = 0; instance < 2; instance++) // yesterday's may wait beside today's
        {
            game.Cheat("Season Pass Tasks/CompleteAllTasks");
            game.Cheat("Season Pass Tasks/CollectAllCompletedTasks");
        }
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Contains(text, game.TextOf("SeasonPassTask"), StringComparison.Ordinal);
    }

    [Fact]
    public async Task Nothing_earned_is_lost_if_the_season_ends_while_the_game_is_closed_for_a_month()
    {
        await using var game = Start();
        var id = Season(game).MetaModel.Id;
        game.Do(() => Season(game).ProgressModel.AddProgressPoints(50)); // the visit that nobody has collected makes it 70
        // Taken before the restart, because afterwards Season returns the next season with levels
        // of its own.
        var prizes = Season(game).ProgressModel.LevelModels.Take(2).Select(level => level.FreeReward).ToArray();
        double[] Belongings() => Array.ConvertAll(prizes, prize => game.Resolve<IGameItemCollectionModel>()[prize.GameItemType, prize.SubType].Amount.Value);
        var before = Belongings();

        game.Restart(TimeSpan.FromDays(30));
        // Nobody taps here: the ended season has to open its panel by itself.
        game.RunUntil(() => game.Resolve<IPanelManagementService>().IsPanelOpen(typeof(SeasonPassPanelView)));
        game.Run(TimeSpan.FromSeconds(2));
        // Each amount is compared with its own prize only, so the two prizes have to be different
        // items.
        Assert.Equal(before.Zip(prizes, (had, prize) => had + prize.Amount), Belongings());
        // A second start while the prizes are being shown must not hand them out again.
        game.Restart(); // in the middle of it
        game.Run(TimeSpan.FromSeconds(5));

        Assert.Equal(before.Zip(prizes, (had, prize) => had + prize.Amount), Belongings());
        Assert.NotEqual(id, Season(game).MetaModel.Id);
        Assert.Equal((EventState.Active, 0), (Season(game).State.Value, Season(game).ProgressModel.ProgressPoints.Value));
    }

    [Fact]
    public async Task A_ticket_opens_its_track_for_one_season_and_the_next_season_sells_another()
    {
        await using var game = Start();
        // The second round shows that the ticket of the first season does not open the premium
        // track of the next.
        for (var year = 0; year < 2; year++)
        {
            // Enough marbles for the ticket, added anew in each round because the purchase spends
            // them.
            Marbles(game, 300);
            game.Tap("OpenSeasonPass");
            game.Run(TimeSpan.FromSeconds(1));
            game.Tap("InfoPopup/Close");
            game.Run(TimeSpan.FromSeconds(1));
            game.Tap("SeasonPass/Premium/Buy");
            game.Run(TimeSpan.FromSeconds(1));
            Assert.False(Season(game).ProgressModel.HasPremiumPass.Value);
            IReadOnlyDictionary<string, string>? report = null;
            // Subscribed just before the purchase and released at the end of each round, so the
            // report belongs to this purchase.
            using var reports = game.Resolve<IEconomyTransactionEventBus>().OnEvent.Subscribe(bought => report = bought.SourceContext);
            game.Tap("SeasonPassOfferPopup/Purchase");
            game.Run(TimeSpan.FromSeconds(2));
            // The report says False although the pass is there afterwards: it gives the state
            // before the purchase.
            Assert.Equal(
                ("pass-premium", Season(game).MetaModel.Id, "False"), (report!["ShopPackageId"], report["EventPombrooksId"], report["PurchasedPremium"]));
            Assert.True(Season(game).ProgressModel.HasPremiumPass.Value);
            game.Tap("DefaultFeedback/Continue");
            game.Run(TimeSpan.FromSeconds(2));
            game.Tap("Level0/Premium/Claim");
            Assert.True(Season(game).ProgressModel.LevelModels[0].HasClaimedPremiumRewards.Value);

            game.Restart(TimeSpan.FromDays(28));
            game.Run(TimeSpan.FromSeconds(5));
            // The first start after the end still deals with the old season. The second one comes
            // up with the next season and no panel in the way of the taps.
            game.Restart();
            game.Run(TimeSpan.FromSeconds(5));
        }
    }

    [Fact]
    public async Task Makers_can_play_a_season_once_more_from_its_beginning()
    {
        await using var game = Start();
        game.Cheat("Season Pass/CurrentProgressPoints", "60");
        game.Cheat("Season Pass Rewards/ClaimReward");
        game.Cheat("Season Pass Tasks/CompleteAllTasks");
        game.Cheat("Season Pass Tasks/CollectAllCompletedTasks");
        // Makes sure there is something to undo: a claimed reward and a collected task.
        Assert.Equal((true, true), (Season(game).ProgressModel.LevelModels[0].HasClaimedFreeRewards.Value, Tasks(game)[0].HasCollectedOnCurrentDay.Value));

        game.Cheat("Season Pass/BeginCurrentSeasonAnew");
        game.Run(TimeSpan.FromSeconds(1));
        // Looked up after the cheat, so the asserts do not rest on a model from before it.
        var progress = Season(game).ProgressModel;
        Assert.Equal((0, false), (progress.ProgressPoints.Value, progress.LevelModels[0].HasClaimedFreeRewards.Value));
        Assert.True(Task(game, TaskType.Login).TryCollectTask()); // whoever is here has come
    }

    [Fact]
    public async Task In_the_city_a_task_tells_how_far_it_is_only_if_it_gets_on_there()
    {
        await using var city = PlayedCity.Start();
        city.Game.Do(city.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.SeasonPass].Unlock);
        city.Enter();
        // Upgrades cannot get on in the city, so their bar stays without text, while performing
        // counts there and shows 0 / 15.
        Assert.Equal(["", "0 / 15"], new[] { TaskType.Upgrade, TaskType.Perform }.Select(ProgressOf));

        string ProgressOf(TaskType type)
        {
            // Builds the view and its controller directly, so the text can be read without opening
            // a panel in the city.
            var view = new SeasonPassTaskItemComponentView(SeasonTheme.All[0]);
            new SeasonPassTaskItemComponentController(view, Task(city.Game, type), city.Resolve<IParticlesEffectModel>()).SetUp();
            return view.GetAll<ProgressBar>().Single().Text;
        }
    }

    [Fact]
    public async Task Whoever_is_in_the_city_when_a_new_day_begins_finds_its_tasks_at_home()
    {
        await using var city = PlayedCity.Start();
        var game = city.Game;
        game.Do(city.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.SeasonPass].Unlock);
        game.Run(TimeSpan.FromSeconds(3));
        Assert.True(Task(game, TaskType.Login).TryCollectTask());
        city.Enter();
        // The day passes in a running game, without a restart, so the new tasks have to be there
        // although the home level was away when the day began.
        game.Pause(TimeSpan.FromDays(1));
        game.Run(TimeSpan.FromSeconds(3));
        game.Do(() => city.Resolve<ICityCleanupStageSwitchModel>().SwitchToDazidiro());
        city.ArriveAt(LevelId.Dazidiro_1);
        game.Run(TimeSpan.FromSeconds(3));
        Assert.True(Task(game, TaskType.Login).RequirementModel.IsCompleted.Value);
    }

    [Fact]
    public async Task At_the_event_no_task_leads_to_the_city()
    {
        await using var game = Start();
        game.Do(game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.CityCleanup].Unlock);
        // Checked at home first, so that the false below comes from being at the event and not
        // from a task that could never lead there.
        Assert.True(Task(game, TaskType.Perform).RequirementModel.CanFocus);
        EventYard.LetBegin(game);
        new EventYard(game).Enter();
        Assert.False(Task(game, TaskType.Perform).RequirementModel.CanFocus);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_season_that_a_wrong_clock_has_ended_goes_on_when_the_clock_is_right_again(bool isClosedMeanwhile)
    {
        await using var game = Start();
        var (id, now) = (Season(game).MetaModel.Id, game.Time.GetUtcNow());
        // Owning the ticket item is what opens the premium track, so no purchase is needed.
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.SeasonPassTicket, (int)SeasonPassTicketType.Premium].AddAmount(1));
        game.Do(() => Season(game).ProgressModel.AddProgressPoints(50));

        // Far enough ahead for the season to be over, so the game closes it, hands out its prizes
        // and begins another.
        game.Time.SetDate(now.AddDays(27));
        game.Restart();
        game.RunUntil(() => IsOpen<SeasonPassPanelView>(game));
        game.Run(TimeSpan.FromSeconds(2));
        game.Do(game.Resolve<IPanelManagementService>().CloseAllPanels);
        game.Run(TimeSpan.FromSeconds(5));
        Assert.NotEqual(id, Season(game).MetaModel.Id);

        game.Time.SetDate(now.AddMinutes(5));
        if (isClosedMeanwhile) game.Restart();
        game.Run(isClosedMeanwhile ? TimeSpan.FromSeconds(5) : TimeSpan.FromMinutes(3)); // the service says a new date twice before it counts
        var progress = Season(game).ProgressModel;
        Assert.Equal((id, EventState.Active), (Season(game).MetaModel.Id, Season(game).State.Value));
        // The test claimed nothing itself: the free rewards were handed out at the false end, and
        // they must stay claimed so that they are not given twice.
        Assert.Equal((true, true), (progress.HasPremiumPass.Value, progress.LevelModels[0].HasClaimedFreeRewards.Value));
        // The uncollected visit may have been added to the 50 when the season was closed.
        Assert.True(progress.ProgressPoints.Value >= 50);
    }

    [Theory]
    [InlineData(-30)]
    [InlineData(27, 60)]
    [InlineData(90, -60, 30)]
    public async Task A_season_outlives_whatever_dates_the_clock_has_had(params int[] days)
    {
        await using var game = Start();
        var (id, now) = (Season(game).MetaModel.Id, game.Time.GetUtcNow());
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.SeasonPassTicket, (int)SeasonPassTicketType.Premium].AddAmount(1));
        game.Do(() => Season(game).ProgressModel.AddProgressPoints(50));

        // Each case ends with day 0, the right date, on which the first season has to be back.
        foreach (var day in (int[])[.. days, 0])
        {
            game.Time.SetDate(now.AddDays(day));
            game.Restart();
            // On a wrong date all 20 rounds run, 40 seconds in which seasons may end and begin. On
            // day 0 the loop stops as soon as the first season is current again. Panels are closed
            // each time so that none of them holds this up.
            for (var i = 0; i < 20 && (day != 0 || Season(game).MetaModel.Id != id); i++)
            {
                game.Run(TimeSpan.FromSeconds(2));
                game.Do(game.Resolve<IPanelManagementService>().CloseAllPanels);
            }
        }
        Assert.Equal((id, EventState.Active, true), (Season(game).MetaModel.Id, Season(game).State.Value, Season(game).ProgressModel.HasPremiumPass.Value));
        Assert.True(Season(game).ProgressModel.ProgressPoints.Value >= 50);

        game.Restart(TimeSpan.FromDays(500)); // nobody has a clock that is so wrong
        Assert.Empty(game.Resolve<Savegame>().Data.SeasonPassFeatureSavegame.EarlierSeasons);
    }

    [Fact]
    public async Task A_season_that_was_withdrawn_and_comes_back_has_its_new_end()
    {
        await using var game = Start();
        game.Cheat("Season Pass Scheduling/SeasonId", Season(game).MetaModel.Id);
        game.Cheat("Season Pass Scheduling/RemoveSeason");
        game.Cheat("Season Pass Scheduling/EndsInSeconds", "600");
        game.Cheat("Season Pass Scheduling/AddSeason");
        game.Run(TimeSpan.FromSeconds(2));
        // 600 seconds less the two that have passed, with a tolerance of two. The old end would be
        // far off.
        Assert.Equal(598, Season(game).EndsInTime.Value, 2d);
    }

    [Fact]
    public async Task A_season_goes_on_although_its_new_version_ends_before_it_starts()
    {
        // Declared before the game and therefore disposed after it, so the folder is there as long
        // as the game may read it.
        using var content = new TemporaryProfile();
        foreach (var file in new[] { "configuration", "offers", "messages" }) File.WriteAllText(Path.Combine(content.Path, file + ".json"), "[]");
        // Replaces the end with itself, so version 1 is the season as it normally comes.
        Send(version: 1, "\"{end}\"");
        await using var game = Start(content.Path);
        var id = Season(game).MetaModel.Id;
        game.Do(() => Season(game).ProgressModel.AddProgressPoints(50));
        // Version 2 has no end, version 3 ends at its own start, and version 4 is right again. The
        // game restarts on each, and the season with its 50 points has to come through all three.
        foreach (var (version, end) in new[] { (2, "null"), (3, "\"{start}\""), (4, "\"{end}\"") })
        {
            Send(version, end);
            game.Restart();
            game.Run(TimeSpan.FromSeconds(5));
        }
        Assert.Equal((id, EventState.Active, 50), (Season(game).MetaModel.Id, Season(game).State.Value, Season(game).ProgressModel.ProgressPoints.Value));

        // Starts from the unchanged template each time, so one version's end does not carry over
        // into the next.
        void Send(int version, string end) => File.WriteAllText(Path.Combine(content.Path, "events.json"),
            File.ReadAllText(ContentFolder.PathOf("remote", "events.json")).Replace("\"version\": 1", $"\"version\": {version}").Replace("\"{end}\"", end));
    }

    [Fact]
    public async Task Only_a_service_with_a_date_of_its_own_is_believed_at_once_that_a_season_is_over()
    {
        await using var game = PlayedGame.Start();
        var (time, inside) = (game.Resolve<IServerTimeService>(), game.Resolve<BackendConnection>());
        // Shares address, key and handler with the game's own connection, so that the setting is
        // what makes the difference.
        var outside = new BackendConnection { Address = inside.Address, ApiKey = inside.ApiKey, Handler = inside.Handler, Setting = "--backend" };
        var yesterday = game.Time.GetUtcNow().UtcDateTime.AddDays(-1);
        Assert.Equal((false, true), (new CertainPast(time, inside).Includes(yesterday), new CertainPast(time, outside).Includes(yesterday)));
        // Two days after yesterday is tomorrow, which is not past for any service.
        Assert.False(new CertainPast(time, outside).Includes(yesterday.AddDays(2)));
    }

    [Fact]
    public async Task The_bar_fills_before_the_players_eyes_at_every_visit()
    {
        await using var game = Start();
        var progress = Season(game).ProgressModel;
        for (var visit = 0; visit < 2; visit++)
        {
            game.Tap("OpenSeasonPass");
            game.Run(TimeSpan.FromSeconds(1));
            // The points are added while the panel is open, so the bar has to move to its new
            // value within the two seconds. The second visit shows that this also works after
            // closing and opening again.
            game.Do(() => progress.AddProgressPoints(10));
            game.Run(TimeSpan.FromSeconds(2));
            var bar = game.Resolve<UiTree>().Find("SeasonPass")!.GetAll<SeasonPassProgressComponentView>().Single().LevelProgressFill;
            Assert.Equal(progress.CurrentLevelNormalizedProgress.Value, bar.Value, 0.001f);
            game.Do(game.Resolve<IPanelManagementService>().CloseAllPanels);
            game.Run(TimeSpan.FromSeconds(1));
        }
    }

    [Fact]
    public async Task Escape_closes_the_rules_first_and_then_the_season()
    {
        await using var game = Start();
        game.Tap("OpenSeasonPass");
        game.Run(TimeSpan.FromSeconds(1));
        var rules = game.Resolve<UiTree>().Find("InfoPopup")!;
        // The first press may close only the rules and must leave the season open; the second
        // closes the season.
        foreach (var expected in new[] { (false, true), (false, false) })
        {
            game.Resolve<UserInput>().PressKey(Key.Escape);
            game.Run(TimeSpan.FromSeconds(1));
            Assert.Equal(expected, (rules.Active, IsOpen<SeasonPassPanelView>(game)));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task No_ticket_is_sold_for_a_season_that_is_over_or_when_it_is_withdrawn(bool isOver)
    {
        await using var game = Start();
        game.Tap("OpenSeasonPass");
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("InfoPopup/Close");
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("SeasonPass/Premium/Buy");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.True(IsOpen<SeasonPassOfferPopupView>(game));

        // Both ways take the offer's ground away while its popup is open. Only the popup may
        // close; the season panel stays.
        if (isOver) game.Cheat("Season Pass/MarkCurrentAsFinished");
        else game.Do(() => game.Resolve<IRemoteShopBackendRepository>().Remove("pass-premium"));
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal((true, false), (IsOpen<SeasonPassPanelView>(game), IsOpen<SeasonPassOfferPopupView>(game)));
    }

    static bool IsOpen<TPanel>(PlayedGame game) => game.Resolve<IPanelManagementService>().IsPanelOpen(typeof(TPanel));
    /// <summary>
    /// Adds marbles, whereas the overload without an amount reads how many there are.
    /// </summary>
    static void Marbles(PlayedGame game, double amount) => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Add(amount, default);
}

/// <summary>
/// Lets tests write progress as something a task earns, although the marbles go to the player.
/// </summary>
static class TaskPlay
{
    /// <summary>
    /// The task itself is ignored: the marbles are added to the game, and each task that counts
    /// them has to notice by itself.
    /// </summary>
    public static void Earn(this ITaskModel _, PlayedGame game, double marbles) =>
        game.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Add(marbles, default);
}

/*
 * Plays rewarded and interstitial commercials in a whole game without real waiting. PlayedYard
 * starts the game, and its Game moves time forward only when a test calls Run or RunUntil. Ask and
 * Play therefore return the unfinished task, the test lets the film run, and only then awaits the
 * answer. Listen has to be called before the commercial whose events are to be compared. Two tests
 * need less: the reel of films and the reading of a network's data are checked on their own.
 */
using Dazidiro.Engine.Sound;
using Dazidiro.Entities;
using Dazidiro.Inventory;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Ads.Tests;

public sealed class CommercialTests
{
    /// <summary>
    /// WholeFilm is long enough for a commercial just asked for to run out, not its exact length.
    /// </summary>
    static readonly TimeSpan Second = TimeSpan.FromSeconds(1), WholeFilm = TimeSpan.FromSeconds(7);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Whoever_stays_to_the_end_is_paid_once_also_if_he_was_called_away_in_between(bool isInterrupted)
    {
        await using var yard = await PlayedYard.Start();
        var heard = Listen(yard);
        var answer = Ask(yard);
        yard.Game.Run(Second * 2);
        Assert.False(answer.IsCompleted);
        // Five minutes away must not count as watching: a second and a half later the music is
        // still silent, so the film is still on.
        if (isInterrupted) yard.Game.Pause(TimeSpan.FromMinutes(5));
        yard.Game.Run(Second * 1.5);
        Assert.Equal(0, yard.Resolve<IAudioPlayer>().MusicVolume);

        yard.Game.Run(WholeFilm);
        Assert.Equal(RewardedVideoResult.Finished, (await answer).Result);
        // The whole list is compared, so a second "watched", and with it a second reward, would
        // fail here.
        Assert.Equal(["requested", "opened", "watched"], heard);
        Assert.True(yard.Resolve<IAudioPlayer>().MusicVolume > 0);
        Assert.Equal(1, yard.Resolve<IRewardedVideoStatisticsModel>().TotalWatchedCount.Value);
        // The next film must already be on offer.
        Assert.True(yard.Resolve<IRewardedVideoModel>().IsAvailable(AdLocation.IdleCash).Value);
    }

    /// <summary>It starts in the very moment in which the one after the last film is there.</summary>
    [Fact]
    public async Task A_film_that_the_player_had_to_wait_for_counts_like_any_other()
    {
        await using var yard = await PlayedYard.Start();
        var first = Ask(yard);
        yard.Game.RunUntil(() => first.IsCompleted);
        // Begins after the first film, so the list holds only the events of the second.
        var heard = Listen(yard);
        Task<AdResponse>? second = null;
        yard.Game.Do(() => yard.Resolve<IRewardedVideoMediator>().ShowWhenReady(
            () => second = yard.Resolve<IRewardedVideoModel>().ShowAd(AdLocation.IdleCash, null), AdLocation.IdleCash));
        // The next film is not there yet, so ShowWhenReady has kept the callback for later.
        Assert.Null(second);
        yard.Game.RunUntil(() => heard.Contains("opened"));
        Assert.Equal(0, yard.Resolve<IAudioPlayer>().MusicVolume);
        yard.Game.Run(WholeFilm);
        Assert.Equal(RewardedVideoResult.Finished, (await second!).Result);
        Assert.Equal(["requested", "opened", "watched"], heard);
    }

    [Fact]
    public void No_film_comes_again_before_all_have_been_shown_nor_twice_in_a_row()
    {
        var films = Commercial.ReadAll();
        var lots = new RandomGeneratorFactory(new RandomRangeProviderService());
        var reel = new FilmReel(films, lots);
        Commercial[] shown = [.. Enumerable.Range(0, 20 * films.Count).Select(_ => reel.Next())];
        // Cut into rounds as long as the reel, each must hold every film once.
        Assert.All(shown.Chunk(films.Count), round => Assert.Equal(films.Count, round.Distinct().Count()));
        // This also covers the seam between two rounds, where the last film of one could be the
        // first of the next.
        Assert.DoesNotContain(shown.Pairwise(), pair => pair.previous == pair.current);

        // With a single film a repeat cannot be avoided, and Next has to return it all the same.
        var onlyOne = new FilmReel([films[0]], lots);
        Assert.Equal((films[0], films[0]), (onlyOne.Next(), onlyOne.Next()));
    }

    [Theory]
    [InlineData("Next Is Closed Early", "Closed early")]
    [InlineData("Next Display Fails", "did not start")]
    public async Task What_nobody_saw_to_its_end_pays_nothing_says_so_and_is_offered_again(string fault, string said)
    {
        await using var yard = await PlayedYard.Start();
        var banners = new List<string>();
        yard.Resolve<IFeedbackBannerModel>().OnShowBanner.Subscribe(banners.Add);
        // The fault hits one film only; the second one asked for below plays to its end.
        yard.Game.Cheat($"Commercials/{fault}", "true");
        var answer = Ask(yard);
        yard.Game.Run(Second * 3);

        Assert.Equal(RewardedVideoResult.Failed, (await answer).Result);
        // Exactly one banner may appear, and it has to name the reason.
        Assert.Contains(said, Assert.Single(banners));

        answer = Ask(yard);
        yard.Game.Run(WholeFilm);
        Assert.Equal(RewardedVideoResult.Finished, (await answer).Result);
    }

    /// <summary>
    /// The comma in "1,200.5" separates thousands. Whatever is no usable number counts as -1, which
    /// stays distinct from a network that pays 0.
    /// </summary>
    [Theory]
    [InlineData("0.012", 0.012)]
    [InlineData("1,200.5", 1200.5)]
    [InlineData("NaN", -1)] // it would stay in the player's sum for good
    [InlineData("a lot", -1)]
    [InlineData(null, -1)]
    public void What_a_network_says_it_pays_counts_if_it_is_a_number(string? said, double counts)
    {
        var properties = new Dictionary<string, string> { ["networkName"] = "Harbour" };
        // For null the key is left out altogether, as when a network says nothing about revenue.
        if (said is not null) properties["revenue"] = said;
        var ad = new AdInfo(properties);
        Assert.Equal(("Harbour", "", counts), (ad.NetworkName, ad.Placement, ad.Revenue));
    }

    [Fact]
    public async Task A_film_that_tears_is_threaded_again_and_nobody_gets_the_place_of_another()
    {
        await using var yard = await PlayedYard.Start();
        var state = yard.Resolve<IRewardedVideoService>().State;
        yard.Game.Cheat("Commercials/Next Load Fails", "true");
        var answer = Ask(yard);
        yard.Game.Run(Second);
        // The second request is turned down at once, while the first keeps its claim and is paid
        // below.
        Assert.Equal(RewardedVideoResult.Failed, (await Ask(yard)).Result); // one at a time
        yard.Game.Run(WholeFilm);
        Assert.Equal(RewardedVideoResult.Finished, (await answer).Result);
        Assert.NotEqual(RewardedVideoState.Ready, state.Value);

        yard.Game.Run(Second * 10);
        // Nobody has asked for a film since, so the loading has to go on by itself until one is
        // ready.
        Assert.Equal(RewardedVideoState.Ready, state.Value);
    }

    [Fact]
    public async Task The_close_button_and_Escape_end_a_commercial_and_nothing_below_it()
    {
        await using var yard = await PlayedYard.Start();
        // Both ways run in the same game, so the second round also shows that a closed commercial
        // leaves the next one free to start.
        foreach (var close in (Action[])[
            () => yard.Game.Tap("Commercial/Close"), () => yard.Resolve<Engine.Interface.UserInput>().PressKey(Engine.Interface.Key.Escape)])
        {
            var answer = Ask(yard);
            yard.Game.Run(Second);
            close();
            yard.Game.Run(Second * 2);
            Assert.Equal(RewardedVideoResult.Failed, (await answer).Result);
            // The same key press must not go on to the game below and open a panel there.
            Assert.False(yard.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
        }
    }

    [Fact]
    public async Task Quiet_days_pay_at_once_and_add_up()
    {
        await using var yard = await PlayedYard.Start();
        var heard = Listen(yard);
        var days = yard.Resolve<IGameItemCollectionModel>()[GameItemType.NoAds, 0];
        yard.Game.Do(() => days.AddAmount(3));
        // The second three days are added to the end of the first: 3 + 3 = 6 from now, not 3
        // again. The tolerance of 0.01 days is about a quarter of an hour.
        yard.Game.Do(() => days.AddAmount(3));
        Assert.Equal(6, (yard.Resolve<INoAdsPersistence>().ExpirationDate.Value - yard.Resolve<IServerTimeService>().UtcNow).TotalDays, 0.01);

        // The game is not run between asking and awaiting, so the answer has to be there at once.
        Assert.Equal(RewardedVideoResult.Finished, (await Ask(yard)).Result);
        Assert.Equal(["skipped"], heard);
        // While the feature is locked an interstitial is skipped anyway, which would prove nothing
        // about the quiet days.
        yard.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.InterstitialAds].Unlock();
        var between = Play(yard);
        // IsCompleted is asked first, so an unfinished task fails the test instead of blocking it.
        Assert.True(between.IsCompleted && await between == InterstitialAdResult.Skipped);

        // One day more than the six that were added.
        yard.ComeBackAfter(TimeSpan.FromDays(7));
        Assert.False(yard.Resolve<INoAdsModel>().IsActive.Value);
        yard.Game.Do(() => yard.Resolve<IGameItemCollectionModel>()[GameItemType.NoAdsPermanent, 0].AddAmount(1));
        yard.ComeBackAfter(TimeSpan.FromDays(1000));
        Assert.True(yard.Resolve<INoAdsModel>().IsActive.Value);
    }

    [Fact]
    public async Task Quiet_days_that_begin_on_a_wrong_date_last_as_long()
    {
        await using var yard = await PlayedYard.Start();
        var clock = yard.Game.Time;
        clock.SetDate(clock.GetUtcNow().AddYears(-30)); // the battery was empty
        // The default is a time span of zero: the game starts anew on the wrong date without any
        // time having passed.
        yard.ComeBackAfter(default);
        yard.Game.Do(() => yard.Resolve<IGameItemCollectionModel>()[GameItemType.NoAds, 0].AddAmount(3));
        // An end stored as a plain date would now lie some thirty years back, and the three days
        // would be gone.
        clock.SetDate(clock.GetUtcNow().AddYears(30));
        yard.Game.Run(TimeSpan.FromMinutes(3));
        // Two days and three minutes lie within the three days; one day more goes past them.
        yard.ComeBackAfter(TimeSpan.FromDays(2));
        Assert.True(yard.Resolve<INoAdsModel>().IsActive.Value);
        yard.ComeBackAfter(TimeSpan.FromDays(1));
        Assert.False(yard.Resolve<INoAdsModel>().IsActive.Value);
    }

    [Fact]
    public async Task The_maker_can_give_the_rewards_away()
    {
        using var content = new TemporaryProfile();
        // The other content files are empty lists, so the configuration is all that this maker
        // sends.
        foreach (var file in new[] { "offers", "events", "messages" }) File.WriteAllText(Path.Combine(content.Path, file + ".json"), "[]");
        File.WriteAllText(Path.Combine(content.Path, "configuration.json"), """
            [{"id": "present", "version": 1, "content": {"key": "FreeRewardedVideos", "value": {"AutoGiveReward": true, "SkipReason": "Holiday"} } }]
            """);
        await using var yard = new PlayedYard(PlayedGame.Start(contentFolder: content.Path));
        // The flag takes effect some time after the start, so the test waits for it before it
        // asks.
        yard.Game.RunUntil(() => yard.Resolve<IRewardedVideoFreeFlagProvider>().AutoGiveReward.Value);
        // With no film ready, only the gift can make the reward available below.
        yard.Game.Cheat("Commercials/None Is Ready");
        var heard = Listen(yard);

        Assert.True(yard.Resolve<IRewardedVideoModel>().IsAvailable(AdLocation.IdleCash).Value);
        var answer = await Ask(yard);
        // The reason is the text from the configuration, handed through to whoever asked.
        Assert.Equal((RewardedVideoResult.Finished, "Holiday"), (answer.Result, answer.SkipReason));
        Assert.Equal(["skipped"], heard);
    }

    [Fact]
    public async Task Between_two_things_a_commercial_holds_the_junkyard_and_then_leaves_the_player_alone_for_a_while()
    {
        await using var yard = await PlayedYard.Start();
        Assert.Equal(InterstitialAdResult.Skipped, await Play(yard)); // too early in the game

        yard.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.InterstitialAds].Unlock();
        var commercial = Play(yard);
        yard.Game.Run(Second);
        // Failed, not Skipped: the commercial was due, but another holds the screen.
        Assert.Equal(InterstitialAdResult.Failed, await Play(yard)); // one at a time
        Assert.True(yard.Resolve<IAudioPlayer>().Muted);
        Assert.True(yard.Resolve<IEntityRunnerPausingService>().IsPaused.Value);
        Assert.True(yard.Resolve<IInterstitialAdService>().IsShowingAd);

        yard.Game.Run(WholeFilm);
        Assert.Equal(InterstitialAdResult.Finished, await commercial);
        Assert.False(yard.Resolve<IAudioPlayer>().Muted);
        Assert.False(yard.Resolve<IEntityRunnerPausingService>().IsPaused.Value);

        // By the calendar the pause would now last a day longer. It has to be measured by time
        // that passes: still skipped after 170 seconds, playing again after 190.
        yard.Game.Time.SetDate(yard.Game.Time.GetUtcNow().AddDays(-1)); // which makes the while no longer
        yard.Game.Run(TimeSpan.FromSeconds(170));
        Assert.Equal(InterstitialAdResult.Skipped, await Play(yard));
        yard.Game.Run(Second * 20);
        // A skipped commercial is complete at once, so an unfinished task means that one is
        // showing.
        Assert.False(Play(yard).IsCompleted);
    }

    [Fact]
    public async Task A_game_that_ended_during_a_commercial_tells_so_once()
    {
        await using var yard = await PlayedYard.Start();
        // The answer will never be awaited, as the game is killed in the middle of the film; the
        // call on the task avoids the compiler's warning about that.
        Ask(yard).ToString();
        yard.Game.Run(Second);
        yard.KillAndComeBackAfter(Second);
        // The game that was killed could not tell, so the next start does it.
        Assert.Contains(yard.Resolve<OwnAttributionKit>().Calls, call => call.StartsWith("ak_ad_crashed", StringComparison.Ordinal));

        // Nothing was showing this time, so the note from the crash must have been used up.
        yard.ComeBackAfter(Second);
        Assert.DoesNotContain(yard.Resolve<OwnAttributionKit>().Calls, call => call.StartsWith("ak_ad_crashed", StringComparison.Ordinal));
    }

    static Task<AdResponse> Ask(PlayedYard yard) => Start(yard, () => yard.Resolve<IRewardedVideoModel>().ShowAd(AdLocation.IdleCash, null));

    static Task<InterstitialAdResult> Play(PlayedYard yard) =>
        Start(yard, () => yard.Resolve<IInterstitialAdService>().PlayAd(InterstitialAdLocation.OnMilestoneReached));

    /// <summary>
    /// Starts the task inside Game.Do and hands it out without awaiting it. Awaiting here would
    /// never end for a film, since game time stands still until the test runs it on. Do must have
    /// called the action before it returns, or task would still be null.
    /// </summary>
    static Task<T> Start<T>(PlayedYard yard, Func<Task<T>> start)
    {
        Task<T> task = null!;
        yard.Game.Do(() => task = start());
        return task;
    }

    /// <summary>
    /// Writes down the events of the service in the order in which they come, from this call on.
    /// Tests compare the list as a whole, so the order counts as well.
    /// </summary>
    static List<string> Listen(PlayedYard yard)
    {
        var heard = new List<string>();
        var service = yard.Resolve<IRewardedVideoService>();
        service.VideoRequested.Subscribe(_ => heard.Add("requested"));
        service.VideoStarted.Subscribe(_ => heard.Add("opened"));
        service.OnVideoWatched.Subscribe(_ => heard.Add("watched"));
        service.OnVideoSkipped.Subscribe(_ => heard.Add("skipped"));
        service.OnVideoLoadFailed.Subscribe(_ => heard.Add("failed"));
        return heard;
    }
}

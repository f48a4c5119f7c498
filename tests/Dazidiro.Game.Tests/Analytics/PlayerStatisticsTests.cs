/*
 * Checks when watched commercials, presses and play time are told to marketing. The test class is
 * itself the receiver and writes each event into told as a name, with the revenue if there is any.
 * Statistics builds the model on a hub without a game, while the last test plays a whole one and
 * reads the calls of OwnAttributionKit.
 */
using System.Globalization;
using Dazidiro.Ads;
using Dazidiro.Frame;
using Dazidiro.Savegames;
using Dazidiro.Testing;
using Dazidiro.Tests;

namespace Dazidiro.Analytics.Tests;

public sealed class PlayerStatisticsTests : ITelemetryKitAnalyticsProvider, IAttributionKitAnalyticsProvider
{
    readonly List<string> told = [];
    readonly TestLogger logger = new();

    /// <summary>
    /// In the first row 0.05 and 0.06 make 0.11, which passes 0.1; the 0.5 after it tells nothing
    /// new. In the second, two times 0.0004 is too little and the third makes 0.0012. In the third,
    /// the -1 counts as a commercial but not as money, so the fifth one is told with four times
    /// 0.01.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0.05, 0.06, 0.5 }, "ad_watched-$0.1 0.11")]
    [InlineData(new[] { 0.0004, 0.0004, 0.0004, 0.002 }, "ad_impression_min_cum 0.0012")]
    [InlineData(new[] { -1, 0.01, 0.01, 0.01, 0.01, 0.01 }, "ad_watched5 0.04")]
    public void Commercials_are_told_of_when_they_have_earned_enough(double[] revenues, string expected)
    {
        var statistics = Statistics();
        foreach (var revenue in revenues) statistics.OnRewardedVideoWatched(new("unit", "network", "VIP", "film", revenue, "funnel", null));
        // Leaves out events without revenue, which end in a space, and the plain event of each
        // single commercial.
        Assert.Equal([expected], told.Where(name => name[^1] != ' ' && !name.StartsWith("ad_watched ", StringComparison.Ordinal)));
    }

    [Fact]
    public void Some_of_the_presses_on_watch_buttons_are_told_of()
    {
        var statistics = Statistics();
        for (var press = 0; press < 8; press++) statistics.OnRewardVideoRequested(new("VIP", "funnel", null));
        // Of eight presses only the first, third and seventh are told.
        Assert.Equal(["ak_ad_click", "ak_ad_click_3", "ak_ad_click_7"], told);
    }

    /// <summary>
    /// A mark counts if it is at or after the start and before the end: from 5 to 5.1 passes 5, but
    /// from 4 to 5 does not. Spans that follow each other so meet each mark once. From 9 to 31
    /// passes both 10 and 30, and the lower one is given.
    /// </summary>
    [Theory]
    [InlineData(4.5, 5.5, 5)]
    [InlineData(5, 5.1, 5)]
    [InlineData(9, 31, 10)]
    [InlineData(4, 5, null)]
    [InlineData(31, 40, null)]
    public void A_mark_of_play_time_is_passed_once(double before, double now, int? passed)
    {
        var config = new MarketingPlaytimeThresholdsConfig([5, 10, 30]);
        var (from, to) = (TimeSpan.FromMinutes(before).Ticks, TimeSpan.FromMinutes(now).Ticks);
        Assert.Equal(passed, config.HasCrossedThreshold(from, to) ? config.GetCrossedThreshold(from) : null);
    }

    [Fact]
    public async Task The_first_session_of_a_savegame_that_takes_over_in_the_running_game_counts_too()
    {
        await using var game = PlayedGame.Start();
        game.Do(game.Resolve<ISavegameScheduler>().SaveAll);
        // Waits until the savegame is written, since the reload is to find it.
        game.Resolve<AsyncLocalSavegameFileWriter>().Finish();
        game.Do(game.Resolve<ISceneManagementService>().ReloadSavegame);
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        // The reload counts as a second session although the game itself never stopped.
        Assert.Equal(2, game.Resolve<IPlayerStatisticsPersistence>().AmountOfGameSessions.Value);
        // One minute more than the mark of five that is looked for.
        game.Run(TimeSpan.FromMinutes(6));
        Assert.Contains(game.Resolve<OwnAttributionKit>().Calls, call => call.StartsWith("ak_5min_totalplaytime", StringComparison.Ordinal));
    }

    /// <summary>Whoever else listens fails each time.</summary>
    PlayerStatisticsModel Statistics()
    {
        var disposer = new Disposer(logger, DisposerType.Game);
        // Broken stands before this class in the list, so the tests hear something only if its
        // exception does not stop the hub from going on to the next receiver.
        var hub = new AnalyticsService(
            new([], [], [], [], [], [new Broken(), this], this, this), null!, null!, null!, null!, null!, null!, null!, logger, disposer);
        return new(new PlayerStatisticsPersistence(new(), disposer), null!, hub, disposer);
    }

    void IMarketingAnalyticsProvider.TrackEvent(string name, IReadOnlyDictionary<string, string>? payload) => told.Add(name);

    /// <summary>
    /// Four decimals at most hide the rounding errors of added doubles, and the invariant culture
    /// keeps the point on every machine. Without revenue the name ends in a space, on which the
    /// filter of the commercials test relies.
    /// </summary>
    void IMarketingAnalyticsProvider.TrackEvent(string name, IReadOnlyDictionary<string, object> payload) =>
        told.Add(name + " " + (payload.TryGetValue("Revenue", out var revenue) ? ((double)revenue).ToString("0.####", CultureInfo.InvariantCulture) : ""));

    sealed class Broken : IMarketingAnalyticsProvider
    {
        public void TrackEvent(string name, IReadOnlyDictionary<string, string>? payload) => throw new InvalidOperationException("broken");
        public void TrackEvent(string name, IReadOnlyDictionary<string, object> payload) => throw new InvalidOperationException("broken");
    }
}

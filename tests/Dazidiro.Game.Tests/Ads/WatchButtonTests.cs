/*
 * Plays the button that doubles idle income for a commercial, in a whole started game. Each test
 * comes back after an hour so that the panel IdleCurrency offers something, then taps its buttons.
 * Cheats decide whether a commercial is ready, and the results are read from the button, the tree
 * of panels and the gain in cash.
 */
using Dazidiro.Analytics;
using Dazidiro.Engine.Interface;
using Dazidiro.Inventory;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Ads.Tests;

public sealed class WatchButtonTests
{
    static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    [Fact]
    public async Task Whoever_wants_a_commercial_that_is_not_there_yet_waits_for_it_at_most_a_minute()
    {
        await using var yard = await PlayedYard.Start();
        yard.ComeBackAfter(TimeSpan.FromHours(1));
        var button = (RewardedVideoButtonView)yard.Resolve<UiTree>().Find("IdleCurrency/Watch")!;
        Assert.Equal("Get ×2", yard.Game.TextOf("Watch"));

        yard.Game.Cheat("Commercials/None Is Ready");
        yard.Game.Tap("IdleCurrency/Watch");
        Assert.True(button.IsLoading);
        // One second more than the minute, so that the result does not hang on the border itself.
        yard.Game.Run(Second * 61);
        Assert.False(button.IsLoading);
        Assert.Equal("No commercial yet", yard.Game.TextOf("Watch"));

        // Listening begins only after the first wait has run out, so the single request counted
        // below is the one that comes with the late commercial.
        var requests = new List<RewardedVideoRequestedEvent>();
        yard.Resolve<IRewardedVideoService>().VideoRequested.Subscribe(requests.Add);
        yard.Game.Cheat("Commercials/As They Are"); // what was wished for still comes
        yard.Game.Run(Second);
        Assert.Contains("Close", yard.Game.Tappable);
        Assert.NotNull(yard.Resolve<UiTree>().Find("Commercial"));
        Assert.Equal(yard.Resolve<ISessionService>().CurrentSessionCount.Value, Assert.Single(requests).Context![RewardedVideoContext.SessionsCount]);
    }

    [Fact]
    public async Task A_wish_ends_with_its_panel_even_while_that_still_closes()
    {
        await using var yard = await PlayedYard.Start();
        yard.ComeBackAfter(TimeSpan.FromHours(1));
        yard.Game.Cheat("Commercials/None Is Ready");
        yard.Game.Tap("IdleCurrency/Watch");
        // No time is run between this tap and the return of the commercials, so the panel may
        // still be closing when one becomes ready.
        yard.Game.Tap("IdleCurrency/Claim");
        yard.Game.Cheat("Commercials/As They Are");
        yard.Game.Run(Second);
        Assert.Null(yard.Resolve<UiTree>().Find("Commercial"));
        Assert.False(yard.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
    }

    [Fact]
    public async Task Without_commercials_the_same_button_pays_at_once()
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.Do(() => yard.Resolve<IGameItemCollectionModel>()[GameItemType.NoAds, 0].AddAmount(1));
        yard.ComeBackAfter(TimeSpan.FromHours(1));
        // Read before the tap, as the gain is measured against what was offered: twice this
        // amount, equal to three decimals.
        var offered = yard.IdleCash.UnclaimedAmount.Value;
        Assert.Equal(offered * 2, yard.GreatestGain(() => yard.Game.Tap("IdleCurrency/Watch")), 3);
    }
}

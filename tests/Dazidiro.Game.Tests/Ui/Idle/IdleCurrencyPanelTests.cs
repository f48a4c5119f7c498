/*
 * Checks the panel that offers the cash gathered while the player was away: when it appears, what
 * claiming or watching pays, and when it has to wait behind other panels. A PlayedYard supplies a
 * running yard. ComeBackAfter or Pause simulates the absence, and Run then gives the panel time to
 * show up before the open panels, the text and the unclaimed amount are compared.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public sealed class IdleCurrencyPanelTests
{
    [Theory]
    [InlineData("Claim", 1)]
    [InlineData("Watch", 2)]
    public async Task Whoever_comes_back_after_an_hour_takes_what_has_come_in(string button, double factor)
    {
        await using var yard = await PlayedYard.Start();
        yard.ComeBackAfter(TimeSpan.FromHours(1));
        Assert.Contains("Away for 1h", yard.Game.TextOf("IdleCurrency"));

        // Read before the tap, since taking the cash sets the amount to 0. If 50 were offered,
        // Claim would have to bring 50 and Watch 100, compared to three decimals.
        var offered = yard.IdleCash.UnclaimedAmount.Value;
        Assert.Equal(offered * factor, yard.GreatestGain(() =>
        {
            yard.Game.Tap($"IdleCurrency/{button}");
            yard.Game.Run(TimeSpan.FromSeconds(8)); // a commercial takes its time
        }), 3);
        Assert.False(yard.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
        Assert.Equal(0, yard.IdleCash.UnclaimedAmount.Value);
    }

    [Fact]
    public async Task Only_a_tester_can_leave_it_there()
    {
        await using var yard = await PlayedYard.Start();
        yard.ComeBackAfter(TimeSpan.FromHours(1));
        // Without the cheat the close button can't be found, which leaves taking the cash as the
        // way out tested here.
        Assert.Null(yard.Resolve<UiTree>().Find("IdleCurrency/Close"));
        yard.Game.Tap("IdleCurrency/Claim");
        yard.Game.Run(TimeSpan.FromSeconds(2));

        yard.Game.Cheat("Idle Cash/Show Close Button", "true");
        yard.ComeBackAfter(TimeSpan.FromHours(1));
        var waiting = yard.IdleCash.UnclaimedAmount.Value;
        yard.Game.Tap("IdleCurrency/Close");
        yard.Game.Run(TimeSpan.FromSeconds(2));
        Assert.False(yard.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
        // Closing must not use up the cash. The check is for at least the earlier amount, so
        // growth during the two seconds doesn't break it.
        Assert.True(yard.IdleCash.UnclaimedAmount.Value >= waiting);
    }

    [Fact]
    public async Task It_waits_until_the_player_has_closed_what_he_looks_at()
    {
        await using var yard = await PlayedYard.Start();
        var panels = yard.Resolve<IPanelManagementService>();
        yard.Game.Do(panels.OpenPanel<SettingsPanelView>);
        yard.Game.Pause(TimeSpan.FromHours(1));
        // Ten seconds are ample for the panel to appear if it did not wait for the settings to
        // close.
        yard.Game.Run(TimeSpan.FromSeconds(10));
        Assert.False(panels.IsPanelOpen(typeof(IdleCurrencyPanelView)));

        // Opens the statistics five frames after the settings have closed, which leaves a short
        // gap with no panel open. The idle panel must not slip into that gap. Take(1) keeps the
        // later closing of the statistics from opening them again.
        using var followUp = panels.IsAnyPanelOpen.Where(isOpen => !isOpen).Take(1).DelayFrame(5).SubscribeBlind(panels.OpenPanel<StatisticsPanelView>);
        yard.Game.Do(() => panels.ClosePanel<SettingsPanelView>());
        yard.Game.Run(TimeSpan.FromSeconds(2));
        Assert.False(panels.IsPanelOpen(typeof(IdleCurrencyPanelView)));

        yard.Game.Do(() => panels.ClosePanel<StatisticsPanelView>());
        yard.Game.Run(TimeSpan.FromSeconds(2));
        Assert.Contains("Away for 1h", yard.Game.TextOf("IdleCurrency"));
    }

    [Fact]
    public async Task Whoever_leaves_again_before_he_has_taken_it_is_asked_once()
    {
        await using var yard = await PlayedYard.Start();
        yard.ComeBackAfter(TimeSpan.FromHours(1));
        yard.Game.Pause(TimeSpan.FromMinutes(10));
        yard.Game.Run(TimeSpan.FromSeconds(3));
        // The second absence is added to the first, 1h and 10m, in one offer. One claim must
        // therefore leave no panel behind.
        Assert.Contains("Away for 1h 10m", yard.Game.TextOf("IdleCurrency"));
        yard.Game.Tap("IdleCurrency/Claim");
        yard.Game.Run(TimeSpan.FromSeconds(4));
        Assert.False(yard.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
    }

    [Fact]
    public async Task Nobody_watches_a_film_for_cash_that_buys_nothing()
    {
        await using var yard = await PlayedYard.Start();
        yard.ComeBackAfter(TimeSpan.FromHours(1));
        Assert.NotNull(yard.Resolve<UiTree>().Find("IdleCurrency/Watch"));
        // Cash use now follows a property that stays false. The button has to vanish from the
        // panel while it is open, not just at its next opening.
        yard.Game.Do(() => yard.Resolve<CashUse>().Follow(new ReactiveProperty<bool>(false), yard.Resolve<IDisposer>()));
        Assert.Null(yard.Resolve<UiTree>().Find("IdleCurrency/Watch"));
    }

    [Fact]
    public async Task What_has_come_in_waits_for_the_answer_to_the_cloud()
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.Do(yard.Resolve<IOpenCloudSavePanelModifier>().OpenFromSettings);
        yard.Game.Run(TimeSpan.FromSeconds(2));
        yard.Game.Pause(TimeSpan.FromHours(1));
        yard.Game.Run(TimeSpan.FromSeconds(10));
        Assert.True(yard.IdleCash.UnclaimedAmount.Value > 0);
        // The cash has already come in, but the cloud question is still the only open panel.
        Assert.Single(yard.Resolve<IPanelManagementService>().OpenPanels);

        yard.Game.Tap("AwesomeButton");
        yard.Game.Run(TimeSpan.FromSeconds(2));
        Assert.Contains("Away for 1h", yard.Game.TextOf("IdleCurrency"));
    }
}

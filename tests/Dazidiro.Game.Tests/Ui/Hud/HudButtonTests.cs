/*
 * Plays a started game through the HUD and checks three habits of its buttons: a locked feature
 * answers with a banner, the second of two closing clicks opens nothing, and new investment
 * currency is announced once no panel covers the HUD. The tests act through Tap or Do, let game
 * time pass with Run, and then read panel state or the UI tree.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class HudButtonTests
{
    [Fact]
    public async Task A_locked_button_says_why_and_an_open_one_opens()
    {
        await using var game = PlayedGame.Start();
        var panels = game.Resolve<IPanelManagementService>();
        game.Tap("OpenInvestment");
        Assert.Equal(LocalizationService.Localize("Feedback.Unlock.Investments"), game.TextOf("FeedbackBanner"));
        Assert.False(panels.IsAnyPanelOpen.Value);

        game.Do(game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Investment].Unlock);
        game.Tap("OpenInvestment");
        Assert.True(panels.IsPanelOpen(typeof(InvestmentPanelView)));
    }

    [Fact]
    public async Task Whoever_closes_a_panel_with_two_clicks_opens_no_other_one()
    {
        await using var game = PlayedGame.Start();
        game.Tap("OpenStagesMap");
        game.Run(TimeSpan.FromSeconds(1));
        // Kept as a window position, so the later taps hit the same spot after the panel has gone;
        // the last tap proves that a way into the settings lies beneath it.
        var corner = game.Resolve<UiTree>().Find("StagesMap/Close")!.WindowCentre;
        for (var i = 0; i < 2; i++)
        {
            // The taps fall at 0 and 0.4 seconds. The first closes the map and the second must
            // have no effect, while the third, at about 0.8 seconds, counts again.
            game.Do(() => game.Resolve<Finger>().Tap(corner));
            game.Run(TimeSpan.FromSeconds(0.4));
        }
        Assert.False(game.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
        game.Do(() => game.Resolve<Finger>().Tap(corner));
        game.Run(TimeSpan.FromSeconds(1));
        Assert.True(game.Resolve<IPanelManagementService>().IsPanelOpen(typeof(SettingsPanelView)));
    }

    [Fact]
    public async Task Ideas_that_came_behind_a_panel_are_announced_once_when_it_has_closed()
    {
        await using var game = PlayedGame.Start();
        var ideas = game.Resolve<IStageCurrencyProvider>()[CurrencyType.InvestmentCurrency];
        game.Do(game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Investment].Unlock);
        game.Tap("OpenSettings/Open");
        game.Do(() => ideas.SetAmount(1));
        // Two changes behind one panel give a single announcement with the latest amount, "2".
        game.Do(() => ideas.SetAmount(2));
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal(0, Bubble().Scale.X);

        game.Do(() => game.Resolve<IPanelManagementService>().ClosePanel<SettingsPanelView>());
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal((1, "2"), (Bubble().Scale.X, game.TextOf("NewIdeas")));
        game.Run(TimeSpan.FromSeconds(4));
        Assert.Equal(0, Bubble().Scale.X);

        game.Tap("OpenSettings/Open");
        game.Do(() => ideas.SetAmount(3));
        // Back at 0 before the panel closes, so nothing is left to announce.
        game.Do(() => ideas.SetAmount(0)); // built at once
        game.Do(() => game.Resolve<IPanelManagementService>().ClosePanel<SettingsPanelView>());
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal(0, Bubble().Scale.X);

        UiNode Bubble() => game.Resolve<UiTree>().Find("NewIdeas")!;
    }
}

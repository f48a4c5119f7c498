/*
 * Plays the first tutorial as a new player would and checks its pace, its layout, its answer to
 * stray taps and closed panels, and that quitting changes no belongings. The loops share one
 * rhythm: FollowTheHand does what the arrow or a button asks, then Run lets game time pass, so
 * that the step can react before the next look. Durations are measured in game time, read from
 * game.Time.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial.Tests;

/// <summary>A new player does what he is told, and nothing else.</summary>
public sealed class StartGameTests
{
    const double LettersInSecond = 17; // somebody who reads at his leisure

    [Fact]
    public async Task It_leads_from_the_comic_to_the_first_paid_job()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        var tutorial = game.Resolve<ITutorialCollectionPersistence>()[TutorialId.StartGame];
        var pages = new List<(string Text, DateTimeOffset At)>();
        var painted = new HashSet<string?>();
        var tree = game.Resolve<UiTree>();
        for (var i = 0; i < 400 && !tutorial.IsCompleted.Value; i++)
        {
            // A page counts once, when its text differs from the last one. With no pages yet,
            // LastOrDefault gives a tuple whose Text is null, so the first page counts too.
            if (tree.Find("Dialog") is { } page && game.TextOf("Dialog") is var text && pages.LastOrDefault().Text != text)
            {
                // The check stands before TryPrepare is emptied into painted, so a picture on this
                // page must have been offered when an earlier page came. The first page has none
                // before it and is let off.
                if (pages.Count > 0) Assert.Contains(page.GetAll<Picture>().Select(picture => picture.Key), painted.Contains); // nobody waits for her face
                while (tree.TryPrepare(out var picture)) painted.Add(picture);
                pages.Add((text, game.Time.GetUtcNow()));
                // A page of 34 letters is read for 2 seconds.
                game.Run(TimeSpan.FromSeconds(text.Length / LettersInSecond));
            }
            game.FollowTheHand();
            game.Run(TimeSpan.FromSeconds(1));
        }
        Assert.Equal(TutorialExecutionState.Completed, tutorial.State.Value);
        // Measured from the first page to the first one with this word, so the reading times above
        // are part of the 90 seconds.
        var untilItWorks = pages.First(page => page.Text.Contains("DAZIDIRO!")).At - pages[0].At;
        Assert.True(untilItWorks < TimeSpan.FromSeconds(90), $"The first batch takes {untilItWorks.TotalSeconds:0} seconds");
    }

    [Fact]
    public async Task The_first_hint_leaves_the_jobs_counter_and_news_of_an_upgrade_in_sight()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        while (game.Resolve<ITutorialArrowModel>().Target.Value?.Target?.Name != "Sign.PickUp.0")
        {
            game.FollowTheHand();
            game.Run(TimeSpan.FromSeconds(1));
        }
        game.Run(TimeSpan.FromSeconds(1));
        var tree = game.Resolve<UiTree>();
        var hint = tree.Find("Dialog")!.GetAll<Column>().First();
        // Y grows downwards: the counter must end above the hint's top edge, and the floater
        // further down must begin between the hint's bottom edge and a third of the screen's
        // height.
        Assert.InRange(tree.Find("OpenMilestones")!.WindowBounds.Bottom, 0, hint.WindowBounds.Top);

        game.Do(() => game.Resolve<IUpgradeFloaterModel>().Show(new("Income") { Current = "18%" }));
        game.Run(TimeSpan.FromSeconds(0.8));
        Assert.InRange(tree.Find("UpgradeFloater")!.WindowBounds.Top, hint.WindowBounds.Bottom, tree.Size.Y / 3);
    }

    [Fact]
    public async Task A_page_that_is_tapped_twice_opens_nothing_behind_it()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        var tree = game.Resolve<UiTree>();
        while (tree.Find("Dialog/Continue") is null)
        {
            game.FollowTheHand();
            game.Run(TimeSpan.FromSeconds(1));
        }
        game.Run(TimeSpan.FromSeconds(1));
        for (var i = 0; i < 2; i++)
        {
            // Both taps go to where the map's button lies, 0.25 seconds apart. The first turns the
            // page, and the second must not reach the button behind it.
            game.Do(() => game.Resolve<Finger>().Tap(tree.Find("OpenStagesMap")!.WindowCentre));
            game.Run(TimeSpan.FromSeconds(0.25));
        }
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Null(tree.Find("Dialog/Continue"));
        Assert.False(game.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
    }

    [Fact]
    public async Task Whoever_closes_a_panel_too_early_is_shown_the_way_back()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        var panels = game.Resolve<IPanelManagementService>();
        while (!panels.IsAnyPanelOpen.Value)
        {
            game.FollowTheHand();
            game.Run(TimeSpan.FromSeconds(1));
        }
        game.Do(() => panels.CloseAllPanels());
        game.Run(TimeSpan.FromSeconds(2));
        Assert.Equal("Sign.PickUp.0", game.Resolve<ITutorialArrowModel>().Target.Value?.Target?.Name);
        game.Follow(TutorialId.StartGame, atMost: TimeSpan.FromMinutes(5));
    }

    [Fact]
    public async Task Whoever_quits_at_any_step_begins_again_with_the_game_as_it_was()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        var before = Belongings();
        var step = 0;
        for (var isCompleted = false; !isCompleted; step++)
        {
            // The counter goes up once for each half second, so 400 rounds are 200 seconds of game
            // time. The completion is read first, for it also ends the outer loop.
            for (var second = 0; !(isCompleted = Tutorial().IsCompleted.Value) && Tutorial().CurrentStepIndex.Value <= step; second++)
            {
                Assert.True(second < 400, $"It stands still at step {Tutorial().CurrentStepIndex.Value}");
                game.FollowTheHand();
                game.Run(TimeSpan.FromSeconds(0.5));
            }
            if (isCompleted) break;
            // Quitting at step 1 makes this 1 and the loop's own increment 2, so the next round
            // plays until the index is at least 3.
            step = Tutorial().CurrentStepIndex.Value;
            if (step % 2 == 0) game.Restart();
            else game.KillAndRestart();
            Assert.Equal(before, Belongings());
        }
        game.Restart();
        Assert.True(Tutorial().IsCompleted.Value);
        Assert.True(game.Resolve<IUserInputModel>().IsEnabled.Value);
        Assert.Equal(1, game.Resolve<IGameItemCollectionModel>()[GameItemType.MissionSlot, 0].Amount.Value);

        // Both local functions resolve at each call, since the game is restarted in between.
        ITutorialPersistence Tutorial() => game.Resolve<ITutorialCollectionPersistence>()[TutorialId.StartGame];
        (double, double) Belongings() => (game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount.Value,
            game.Resolve<IGameItemCollectionModel>()[GameItemType.MissionSlot, 0].Amount.Value);
    }
}

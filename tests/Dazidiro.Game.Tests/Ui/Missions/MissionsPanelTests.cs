/*
 * Plays the jobs and milestones of the game: where a job leads, what claiming pays, how a
 * milestone is celebrated and paid, and how rewards queue up. Cheats or direct model calls bring
 * the game to the point in question, then taps and elapsed time drive it on. Restart serves to
 * check that progress survives the end of a game. Two small helpers at the end read open panels
 * and the premium currency.
 */
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Dazidiro.Tutorial;

namespace Dazidiro.Ui.Tests;

public sealed class MissionsPanelTests
{
    [Fact]
    public async Task A_job_leads_to_its_station_and_is_claimed_where_it_stands()
    {
        await using var game = PlayedGame.Start();
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("Missions/Open");
        Assert.Equal((StationType.PickUp, 0),
            (game.Resolve<IStationUpgradePanelModel>().SelectedStation!.StationType, game.Resolve<IStationUpgradePanelModel>().SelectedStation!.Id));

        // Unlocked through the model, without the panel, to fulfil the job.
        game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0].UnlockModel.TryUnlock();
        game.Run(TimeSpan.FromSeconds(1));
        var cash = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount;
        // Taken just before the claim. The comparison is exact, so nothing else may earn cash
        // during the following second.
        var before = cash.Value;
        game.Tap("Missions/Complete");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal(before + 97, cash.Value);
        Assert.Contains("1/5 Cash: earn 210", game.TextOf("Missions"));
    }

    [Fact]
    public async Task No_job_leads_to_the_first_pit_stop_before_it_has_been_introduced()
    {
        const int openPitStop = 3;
        await using var game = PlayedGame.Start();
        Task arrival = null!;
        // Do merely starts the loading and keeps its task; RunUntil then lets the game run until
        // that task has completed.
        game.Do(() => arrival = game.Resolve<NextStageLoader>().LoadNextStage());
        game.RunUntil(() => arrival.IsCompleted);
        var introduction = game.Resolve<ITutorialCollectionPersistence>()[TutorialId.Maintenance].State;
        // The state is set right before the question it belongs to: None must give no way (false),
        // Completed must give one (true). Changing the order of the two lines in the lambda would
        // test the previous state.
        Assert.Equal([false, true], new[] { TutorialExecutionState.None, TutorialExecutionState.Completed }.Select(state =>
        {
            introduction.Value = state;
            return game.Resolve<MissionGuide>().FindWay(game.Resolve<IMissionDataProvider>().GetMissionData(openPitStop)!) is not null;
        }));
    }

    [Fact]
    public async Task The_bar_of_a_milestone_shows_what_it_brings_like_the_picture_beside_it()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Missions/CompleteAllMissionsInCurrentMilestone");
        game.Run(TimeSpan.FromSeconds(1));
        var (input, bar) = (game.Resolve<UserInput>(), game.Resolve<MissionsCollectionView>().Milestones.WindowCentre);
        input.Press(bar);
        // Holds the press for a moment, so that press and release don't fall into the same frame.
        game.Run(TimeSpan.FromSeconds(0.1));
        input.Release(bar);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.True(IsOpen<MilestoneRewardPreviewPanelView>(game));
    }

    [Fact]
    public async Task A_milestone_is_celebrated_and_then_paid_once_also_if_the_game_ends_in_between()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Missions/CompleteAllMissionsInCurrentMilestone");
        game.Do(game.Resolve<IPanelManagementService>().OpenPanel<InvestmentPanelView>);
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("CompleteMilestone");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.True(IsOpen<MilestoneRewardFeedbackPanelView>(game));
        // Nothing is paid while the celebration is still open. That is the state in which the game
        // is ended below.
        Assert.Equal(0, Marbles(game));
        Assert.NotEqual(default, game.Resolve<MissionsCollectionView>().Milestones.MilestoneRewardHudButton.Rotation);

        game.Restart();
        game.Run(TimeSpan.FromSeconds(5));
        // After the restart the celebration comes back by itself, and the pattern also fixes the
        // order of its texts.
        Assert.Matches("One more job at a time.*20 Marbles.*Early Pay.*Milestone 2 brings", game.TextOf("MilestoneRewardFeedback"));
        game.Tap("MilestoneRewardFeedback/Continue");
        game.Run(TimeSpan.FromSeconds(2));
        Assert.Equal(20, Marbles(game));
        Assert.False(game.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);

        // A second restart after the payment: the amount must stay at 20, neither lost nor raised
        // to 40.
        game.Restart();
        game.Run(TimeSpan.FromSeconds(5));
        Assert.Equal(20, Marbles(game));
        Assert.Equal(2, game.Resolve<IMissionCollectionModel>().All.Count);
    }

    [Fact]
    public async Task A_celebration_that_is_cut_short_gives_the_player_his_hands_back()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Missions/CompleteAllMissionsInCurrentMilestone");
        game.Do(game.Resolve<IMilestoneModel>().CompleteMilestone);
        // The celebration takes input away from the player. Waiting for that moment makes sure the
        // panels are closed in the middle of it, when input still has to be given back.
        game.RunUntil(() => !game.Resolve<IUserInputModel>().IsEnabled.Value);
        game.Do(game.Resolve<IPanelManagementService>().CloseAllPanels);
        game.Run(TimeSpan.FromSeconds(0.5));
        Assert.True(game.Resolve<IUserInputModel>().IsEnabled.Value);
    }

    [Fact]
    public async Task Rewards_are_shown_one_after_the_other()
    {
        await using var game = PlayedGame.Start();
        // Both rewards are handed over before the first is dismissed, so the second has to wait
        // for its turn.
        foreach (var amount in new[] { 5, 6 })
            game.Do(() => game.Resolve<IGameItemProcessorFacade>()
                .Process(new(RewardFeedbackType.Fullscreen, new RewardItem(GameItemType.PremiumCurrency, 0, amount))));
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Contains("5", game.TextOf("DefaultFeedback"));

        game.Tap("DefaultFeedback/Continue");
        game.Run(TimeSpan.FromSeconds(2));
        Assert.Contains("6", game.TextOf("DefaultFeedback"));
        game.Tap("DefaultFeedback/Continue");
        game.Run(TimeSpan.FromSeconds(2));
        Assert.False(IsOpen<DefaultFeedbackPanelView>(game));
        Assert.False(game.Resolve<IRewardFeedbackModel>().IsProcessing);
    }

    [Fact]
    public async Task Jobs_that_are_left_alone_draw_attention_in_the_first_junkyard()
    {
        await using var game = PlayedGame.Start();
        // Single also demands that there is exactly one job at the start.
        var job = game.Resolve<MissionsCollectionView>().Container.GetAll<MissionItemView>().Single();
        // Still at rest one second before the idle limit. The next five seconds reach from there
        // to four seconds past it, so the first hop must fall within them.
        Assert.Equal(0, Highest(TimeSpan.FromSeconds(MissionsConfig.MaxInteractionIdleSeconds - 1)));
        Assert.True(Highest(TimeSpan.FromSeconds(5)) < 0);

        // Returns the smallest Y seen, as smaller means higher on the screen, or 0 if the job
        // never rose above its place. It looks every 0.05 seconds because the end position alone
        // would miss a hop that is already over.
        float Highest(TimeSpan time)
        {
            var highest = 0f;
            for (var end = game.Time.GetUtcNow() + time; game.Time.GetUtcNow() < end; game.Run(TimeSpan.FromSeconds(0.05)))
                highest = Math.Min(highest, job.Children[0].Position.Y);
            return highest;
        }
    }

    static bool IsOpen<TPanel>(PlayedGame game) => game.Resolve<IPanelManagementService>().IsPanelOpen(typeof(TPanel));
    static double Marbles(PlayedGame game) => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount.Value;
}

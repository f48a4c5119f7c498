using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Tutorial.Tests;

/// <summary>A new player does what he is told, and nothing else.</summary>
public sealed class StartGameTests
{
    [Fact]
    public async Task It_leads_from_the_comic_to_the_first_paid_job()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        var tutorial = game.Resolve<ITutorialCollectionPersistence>()[TutorialId.StartGame];
        for (var i = 0; i < 400 && !tutorial.IsCompleted.Value; i++)
        {
            game.FollowTheHand();
            game.Run(TimeSpan.FromSeconds(1));
        }
        Assert.Equal(TutorialExecutionState.Completed, tutorial.State.Value);
    }
}

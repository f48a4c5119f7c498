using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Tutorial.Tests;

/// <summary>A new player does what he is told, and nothing else.</summary>
public sealed class StartGameTests
{
    /// <summary>Answers whatever is asked before the start, and taps what the hand points at or what waits to be read.</summary>
    static void Follow(PlayedGame game)
    {
        var tappable = game.Tappable;
        string[] wanted = ["Consent/No", "Comic/Skip", "Continue", "Open", "Complete", "Upgrade"];
        var target = game.Resolve<ITutorialArrowModel>().Target.Value;
        if (target?.Target is { IsLive: true } button) game.Tap(button.Parent!.Name!);
        else if (target is not null) game.Tap("StationSign");
        else if (wanted.FirstOrDefault(tappable.Contains) is { } next) game.Tap(next);
    }

    [Fact]
    public async Task It_leads_from_the_comic_to_the_first_paid_job()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        var tutorial = game.Resolve<ITutorialCollectionPersistence>()[TutorialId.StartGame];
        for (var i = 0; i < 400 && !tutorial.IsCompleted.Value; i++)
        {
            Follow(game);
            game.Run(TimeSpan.FromSeconds(1));
        }
        Assert.Equal(TutorialExecutionState.Completed, tutorial.State.Value);
    }
}

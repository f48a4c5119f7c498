using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Tutorial.Tests;

/// <summary>A new player does what he is told, and nothing else.</summary>
public sealed class StartGameTests
{
    /// <summary>Taps where the hand points, or on what waits to be read.</summary>
    static void Follow(PlayedGame game)
    {
        if (game.Resolve<ITutorialArrowModel>().Target.Value is { } target)
            game.Do(() => game.Resolve<Finger>().Tap(target.Anchor.In(game.Resolve<UiTree>())));
        else if (game.Tappable.FirstOrDefault(name => name is "Skip" or "Continue") is { } next) game.Tap(next);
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

using Dazidiro.Engine.Interface;
using Dazidiro.Testing;

namespace Dazidiro.Tutorial.Tests;

/// <summary>Does what he is shown, and nothing else.</summary>
static class Pupil
{
    public static void FollowTheHand(this PlayedGame game)
    {
        if (game.Resolve<ITutorialArrowModel>().Target.Value is { } target)
            game.Do(() => game.Resolve<Finger>().Tap(target.Anchor.In(game.Resolve<UiTree>())));
        else if (game.Tappable.FirstOrDefault(name => name is "Skip" or "Continue" or "Claim") is { } next) game.Tap(next);
    }

    /// <summary>Waits until this tutorial begins, and plays it to its end.</summary>
    public static void Follow(this PlayedGame game, TutorialId id, TimeSpan? atMost = null)
    {
        game.Resolve<IDebugPlayerPrefs>().IsPopupBlockingShopOffersEnabled = true; // no tutorial begins before an offer is closed
        var tutorial = game.Resolve<ITutorialCollectionPersistence>()[id];
        var end = game.Time.GetUtcNow() + (atMost ?? TimeSpan.FromMinutes(1));
        while (!tutorial.IsCompleted.Value && game.Time.GetUtcNow() < end)
        {
            game.FollowTheHand();
            game.Run(TimeSpan.FromSeconds(1));
        }
        Assert.True(tutorial.State.Value == TutorialExecutionState.Completed, $"{id} is {tutorial.State.Value} at step {tutorial.CurrentStepIndex.Value}, "
            + $"the hand points at {game.Resolve<ITutorialArrowModel>().Target.Value?.Target}, and one could tap {string.Join(", ", game.Tappable)}");
    }

    /// <summary>He has seen the comic and the first tutorial.</summary>
    public static void SkipTheBeginning(this PlayedGame game)
    {
        game.Do(() => game.Resolve<TutorialCheatContainer>().SkipAll());
        game.Run(TimeSpan.FromSeconds(1)); // then it counts as completed
        game.Do(() =>
        {
            foreach (var id in Enum.GetValues<TutorialId>())
                if (id != TutorialId.StartGame) game.Resolve<ITutorialCollectionPersistence>()[id].State.Value = TutorialExecutionState.None;
        });
        game.Restart();
    }
}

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
}

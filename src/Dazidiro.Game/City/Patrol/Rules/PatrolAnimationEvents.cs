using System.Reactive.Linq;

namespace Dazidiro.City;

public enum PatrolAnimationEvent
{
    TrashPileEnter = 0,
    TrashPileExit = 1,
    CleanupParticle = 2,
    SwitchCitySky = 3,
    CleanupPowerParticle = 4,
    OverlayFadeIn = 5,
    OverlayFadeOut = 6,
    BossSpawn = 7,
    BossExit = 8,
}

/// <summary>Asks for something to be shown on the patrol's street.</summary>
public sealed class AnimationStartEventBus : GenericEventBus<PatrolAnimationEvent>
{
    public IObservable<PatrolAnimationEvent> ListenTo(PatrolAnimationEvent animation) => OnEvent.Where(other => other == animation);
}

/// <summary>Tells that it has been shown.</summary>
public sealed class AnimationCompletionEventBus : GenericEventBus<PatrolAnimationEvent>
{
    /// <summary>Completes with the next one that is published.</summary>
    public Task WaitFor(PatrolAnimationEvent animation, CancellationToken token) =>
        OnEvent.Where(other => other == animation).FirstToPromise().OnMainThread().ToTask(token);
}

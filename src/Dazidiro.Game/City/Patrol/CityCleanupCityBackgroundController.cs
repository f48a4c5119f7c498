/*
 * Owns the street behind the crew, its rolling speed and the change to the next corner. SetSky
 * replaces the view, registers its layers for parallax and gives them the current speed, which
 * later follows the animation model. On a SwitchCitySky event, SwitchSky covers the screen, calls
 * SetSky under the cover and uncovers it again. It publishes each stage on the completion bus, for
 * whoever waits there.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Engine.Tweens;
using Dazidiro.Frame;
using Dazidiro.Levels;

namespace Dazidiro.City;

/// <summary>Lets the street roll past the crew. It stands still while the crew works, and when there is none.</summary>
sealed class CityCleanupCityBackgroundController
{
    const float OverlayBlendDuration = 0.5f;

    readonly LevelScene level;
    readonly ICityCleanupDataProvider city;
    readonly ICityCleanupPatrolAnimationModel animation;
    readonly AnimationCompletionEventBus completion;
    readonly ParallaxMovementController parallax;
    readonly Box fullScreenOverlay = new(Rgba.White) { Name = "CitySky", Anchor = Anchor.Fill, Alpha = 0, Touchable = false };
    CityCleanupCityBackgroundView? view;

    public CityCleanupCityBackgroundController(
        LevelScene level, ICityCleanupDataProvider city, ICityCleanupPatrolAnimationModel animation, AnimationStartEventBus start,
        AnimationCompletionEventBus completion, UiTree tree, GameClock clock, IDisposer disposer)
    {
        (this.level, this.city, this.animation, this.completion) = (level, city, animation, completion);
        Street = level.Node.Add(new SceneNode("Street") { LocalPosition = new(0, RoadNetwork.Surface, 0) });
        parallax = Street.Add(new ParallaxMovementController(clock));
        tree[UiLayer.World].Add(fullScreenOverlay).AddTo(disposer);
        // The atmosphere belongs to the scene and outlives this street, so it is set back to noon;
        // if the node has already left its scene, nothing is done.
        disposer.OnDisposal(() => Street.Scene?.Atmosphere = Atmosphere.Noon);
        // Must come before the speed subscription, because SetSkySpeedModifier relies on a view
        // being there.
        SetSky();
        animation.BackgroundSpeedModifier.Subscribe(SetSkySpeedModifier).AddTo(disposer);
        start.ListenTo(PatrolAnimationEvent.SwitchCitySky).SubscribeAwait((_, token) => SwitchSky(token), AwaitOperation.Sequential).AddTo(disposer);
    }

    /// <summary>Where the crew and its piles belong; its y = 0 is the road.</summary>
    public SceneNode Street { get; }

    /// <summary>Builds the street of the corner that comes next.</summary>
    void SetSky()
    {
        view?.Destroy();
        // The view shows the corner after the stored one: with StageId 3 it is corner 4. SwitchSky
        // takes its gradient from the same number.
        view = new(level.Node, city.Data.Value.StageId + 1);
        parallax.RegisterParallaxViews(view.ParallaxMovementViews);
        // New layers have not heard the last speed, and the subscription speaks up only for a new
        // one. Without this line they could roll while the crew stands still.
        SetSkySpeedModifier(animation.BackgroundSpeedModifier.Value);
    }

    void SetSkySpeedModifier(float modifier)
    {
        foreach (var layer in view!.ParallaxMovementViews) layer.SpeedModifier = modifier;
    }

    /// <summary>Nobody sees the houses change.</summary>
    async Task SwitchSky(CancellationToken token)
    {
        // Set before the fade, so the cover already has the light of the corner that it will
        // reveal.
        fullScreenOverlay.Gradient = CityLight.At(city.Data.Value.StageId + 1).Card;
        await fullScreenOverlay.FadeTo(1, OverlayBlendDuration);
        // A switch cancelled during the fade stops here, before it announces anything or builds a
        // street.
        token.ThrowIfCancellationRequested();
        // Published while the cover is opaque and the old street still stands.
        completion.Publish(PatrolAnimationEvent.OverlayFadeIn);
        SetSky();
        await fullScreenOverlay.FadeTo(0, OverlayBlendDuration);
        token.ThrowIfCancellationRequested();
        completion.Publish(PatrolAnimationEvent.OverlayFadeOut);
        // Comes last, once the cover is gone, and marks the whole switch as done.
        completion.Publish(PatrolAnimationEvent.SwitchCitySky);
    }
}

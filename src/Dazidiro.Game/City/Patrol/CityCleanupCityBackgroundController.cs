using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;

namespace Dazidiro.City;

/// <summary>Lets the street roll past the crew. It stands still while the crew works, and when there is none.</summary>
sealed class CityCleanupCityBackgroundController
{
    public CityCleanupCityBackgroundController(
        LevelScene level, ICityCleanupPersistence persistence, ICityCleanupPatrolAnimationModel animation, GameClock clock, IDisposer disposer)
    {
        var view = new CityCleanupCityBackgroundView(level.Node, persistence.CurrentStageId.Value + 1);
        Street = view.Street;
        disposer.OnDisposal(() => Street.Scene?.Atmosphere = Atmosphere.Noon);
        var parallax = Street.Add(new ParallaxMovementController(view.ParallaxMovementViews, clock));
        animation.BackgroundSpeedModifier.Subscribe(speed => parallax.SpeedModifier = speed).AddTo(disposer);
    }

    /// <summary>Where the crew and its piles belong.</summary>
    public SceneNode Street { get; }
}

using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.City;

/// <summary>A row of tiles that rolls past and comes again at its other end. Its speed is in units a second; its sign is the direction.</summary>
sealed class ParallaxMovementView(float speedBase, float limit, float tileLength, SceneNode[] tiles)
{
    /// <summary>How many times as fast as usual.</summary>
    public float SpeedModifier { get; set; } = 1;

    public void Move(float seconds)
    {
        var speed = speedBase * SpeedModifier;
        if (speed == 0) return;
        foreach (var tile in tiles) tile.LocalPosition += new System.Numerics.Vector3(speed * seconds, 0, 0);
        foreach (var tile in tiles)
        {
            var x = tile.LocalPosition.X;
            if (speed < 0 && x < limit) x = tiles.Max(other => other.LocalPosition.X) + tileLength;
            else if (speed > 0 && x > limit) x = tiles.Min(other => other.LocalPosition.X) - tileLength;
            if (x != tile.LocalPosition.X) tile.LocalPosition = tile.LocalPosition.WithX(x);
        }
    }
}

/// <summary>Lets the layers of a city roll past the crew.</summary>
sealed class ParallaxMovementController(GameClock clock) : Component
{
    ParallaxMovementView[] layers = [];

    /// <summary>They take the place of those before.</summary>
    public void RegisterParallaxViews(ParallaxMovementView[] views) => layers = views;

    protected override void OnUpdate()
    {
        foreach (var layer in layers) layer.Move(clock.DeltaTime);
    }
}

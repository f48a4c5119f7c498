using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;

namespace Dazidiro.City;

/// <summary>The street that rolls past the crew, in the light of its corner. It stands still while the crew works, and when there is none.</summary>
sealed class CityCleanupCityBackgroundController
{
    /// <summary>A wide window shows as much of the street.</summary>
    const float FarEnd = -290;

    const float HouseSpeed = -6, TileLength = 24, ShopLength = 13.8f;

    public CityCleanupCityBackgroundController(
        LevelScene level, ICityCleanupPersistence persistence, ICityCleanupPatrolAnimationModel animation, GameClock clock, IDisposer disposer)
    {
        var parallax = Build(level.Node, persistence.CurrentStageId.Value + 1, clock);
        Street = parallax.Node;
        disposer.OnDisposal(() => Street.Scene?.Atmosphere = Atmosphere.Noon);
        animation.BackgroundSpeedModifier.Subscribe(speed => parallax.SpeedModifier = speed).AddTo(disposer);
    }

    /// <summary>What else stands there hangs on it; its y = 0 is the road.</summary>
    public SceneNode Street { get; }

    static ParallaxMovementController Build(SceneNode above, int corner, GameClock clock)
    {
        var root = CityStreet.Open(above, corner);
        SceneNode Tile(float x, float z) => root.Add(new SceneNode("Tile") { LocalPosition = new(x, 0, z) });
        SceneNode[] ground = [.. Enumerable.Range(0, 17).Select(i =>
        {
            var tile = Tile(FarEnd + i * TileLength, 0);
            CityStreet.Stand(root, "Street.Ground".In("City"), tile.LocalPosition); // looks the same wherever it is
            tile.Add(new SceneNode("Marks") { Model = "Street.Marks".In("City") });
            CityStreet.Furnish(tile, i, 0, park: true, isStatic: false);
            return tile;
        })];
        SceneNode[] shops = [.. Enumerable.Range(0, 30).Select(i =>
        {
            var tile = Tile(FarEnd + i * ShopLength, -20);
            tile.Add(new SceneNode("Shop") { Model = CityStreet.Shop(corner, corner + i * 3) });
            return tile;
        })];
        return root.Add(new ParallaxMovementController([
            new(HouseSpeed, FarEnd - TileLength / 2, TileLength, ground), new(HouseSpeed, FarEnd - ShopLength / 2, ShopLength, shops),
        ], clock));
    }
}

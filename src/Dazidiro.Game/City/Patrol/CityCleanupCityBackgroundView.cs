using Dazidiro.Engine.Objects;

namespace Dazidiro.City;

/// <summary>The street of a corner in tiles that can roll past, in its own light.</summary>
sealed class CityCleanupCityBackgroundView
{
    /// <summary>A wide window shows as much of the street.</summary>
    const float FarEnd = -290;

    const float HouseSpeed = -6, TileLength = 24, ShopLength = 13.8f;

    readonly SceneNode root;

    public CityCleanupCityBackgroundView(SceneNode above, int corner)
    {
        root = CityStreet.Open(above, corner);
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
        ParallaxMovementViews =
            [new(HouseSpeed, FarEnd - TileLength / 2, TileLength, ground), new(HouseSpeed, FarEnd - ShopLength / 2, ShopLength, shops)];
    }

    public ParallaxMovementView[] ParallaxMovementViews { get; }

    public void Destroy() => root.Destroy();
}

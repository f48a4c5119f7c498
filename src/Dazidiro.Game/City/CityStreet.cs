using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Levels;

namespace Dazidiro.City;

/// <summary>Puts a street of "Ten Corners" into the world, and whoever stands there.</summary>
static class CityStreet
{
    const float TileLength = 24, ShopLength = 13.8f;

    static readonly RecycleType[] Materials = EnumHelper<RecycleType>.IteratorExcept(RecycleType.Any);

    /// <summary>Along X, with shops at both sides of a corner at <paramref name="gap"/>.</summary>
    /// <param name="above">Everything is hung below it.</param>
    /// <returns>What everything else there hangs on: its y = 0 is the road.</returns>
    public static SceneNode Build(SceneNode above, int corner, float gap, float width = 9, bool park = true)
    {
        var root = Open(above, corner);
        for (var i = -12; i <= 6; i++)
        {
            Stand(root, "Street.Road".In("City"), new(i * TileLength, 0, 0));
            if (park) Stand(root, "Street.Park".In("City"), new(i * TileLength, 0, 0));
        }
        Stand(root, "Street.Side".In("City"), new(gap, 0, -9));
        for (var i = -2; i < 3; i++) Stand(root, $"Tree.Round.{(i + 9) % 3}".In("City"), new(gap + i * 5.4f, 0, -48 - i % 2 * 3), i * 40, 1.3f);
        for (var i = 0; i < 20; i++) Stand(root, Shop(corner, corner + i), new(gap - width / 2 - 8.1f - i * ShopLength, 0, -20));
        for (var i = 0; i < 8; i++) Stand(root, Shop(corner, corner + i * 3 + 5), new(gap + width / 2 + 8.1f + i * ShopLength, 0, -20));
        for (var i = -13; i < 6; i++) Furnish(root, i, i * 21, park, isStatic: true);
        Stand(root, "PostBox".In("City"), new(-17, 0.4f, -11));
        Stand(root, "Bench".In("City"), new(-10.5f, 0.4f, -12.5f));
        return root;
    }

    /// <summary>The light of the corner, its sky and the far town.</summary>
    public static SceneNode Open(SceneNode above, int corner)
    {
        var root = above.Add(new SceneNode("City") { LocalPosition = new(0, RoadNetwork.Surface, 0) });
        above.Scene!.Atmosphere = CityLight.At(corner).Day;
        Stand(root, $"Sky.{corner}", new(0, 0, -190));
        Stand(root, $"Skyline.{corner}", new(0, -15, -62));
        return root;
    }

    /// <summary>The model of a house; where it is late, its windows are lit.</summary>
    public static string Shop(int corner, int number) => $"Shop.{(number % 10 + 10) % 10 + 1}{(CityLight.At(corner).HasLamps ? ".Lit" : "")}".In("City");

    /// <summary>Lamps, benches and what grows there, round one place of the street.</summary>
    public static void Furnish(SceneNode street, int number, float x, bool park, bool isStatic)
    {
        Put("Lamp", 5, 0.4f, -10.6f);
        if (!park) return;
        Put("Bench", -4, 0.4f, 14, 180);
        Put("Bush", 2, 0.3f, 21, number * 50);
        Put("Flowers", 10, 0.3f, 20.5f, number * 50);

        void Put(string model, float aside, float y, float z, float yaw = 0) => street.Add(new SceneNode(model)
        {
            Model = model.In("City"), LocalPosition = new(x + aside, y, z), LocalRotation = Turn(yaw), IsStatic = isStatic,
        });
    }

    /// <summary>What never moves is drawn once.</summary>
    public static void Stand(SceneNode parent, string model, Vector3 place, float yaw = 0, float scale = 1) =>
        parent.Add(new SceneNode(model) { Model = model, LocalPosition = place, LocalRotation = Turn(yaw), LocalScale = new(scale), IsStatic = true });

    public static SceneNode Put(SceneNode parent, string model, Vector3 place, float yaw = 0, float scale = 1) =>
        parent.Add(new SceneNode(model) { Model = model, LocalPosition = place, LocalRotation = Turn(yaw), LocalScale = new(scale) });

    /// <summary>A piece of junk on its way; with each number it is of another kind.</summary>
    public static SceneNode PutPiece(SceneNode street, int number, Vector3 place) =>
        Put(street, ModelKeys.Piece(Materials[number % Materials.Length]), place, scale: 0.9f);

    /// <param name="things">Model of its load, if it is not just junk.</param>
    public static SceneNode Truck(SceneNode parent, int id, Vector3 place, float yaw, float load = 0.5f, string? things = null)
    {
        var truck = Put(parent, ModelKeys.Classic(id), place, yaw);
        if (load > 0) Put(truck, things ?? ModelKeys.Load(RecycleType.Any), new(0, 2.2f, -1.2f)).LocalScale = new(1, load, 1);
        return truck;
    }

    static Quaternion Turn(float yaw) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, yaw * MathF.PI / 180);
}

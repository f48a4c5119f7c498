using System.Numerics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.City;

/// <summary>Puts a street of "Ten Corners" into the world, and who stands there.</summary>
static class CityStreet
{
    const float RoadHeight = 0.34f; // as in the yards: without a graphics card shadows fall on this height

    /// <summary>Along X, with shops at both sides of a corner at <paramref name="gap"/>.</summary>
    /// <returns>What everything else there hangs on: its y = 0 is the road.</returns>
    public static SceneNode Build(Scene scene, int corner, float gap, float width = 9, bool park = true)
    {
        var light = CityLight.At(corner);
        scene.Atmosphere = light.Day;
        var lit = light.HasLamps ? ".Lit" : "";
        var root = scene.Root.Add(new SceneNode("City") { LocalPosition = new(0, RoadHeight, 0) });
        Stand(root, $"Sky.{corner}", new(0, 0, -190));
        Stand(root, $"Skyline.{corner}", new(0, -15, -62));
        for (var i = -6; i <= 6; i++)
        {
            Stand(root, "Street.Road".In("City"), new(i * 24, 0, 0));
            if (park) Stand(root, "Street.Park".In("City"), new(i * 24, 0, 0));
        }
        Stand(root, "Street.Side".In("City"), new(gap, 0, -9));
        for (var i = -2; i < 3; i++) Stand(root, $"Tree.Round.{(i + 9) % 3}".In("City"), new(gap + i * 5.4f, 0, -48 - i % 2 * 3), i * 40, 1.3f);
        for (var i = 0; i < 7; i++)
        {
            Stand(root, $"Shop.{(corner + i + 9) % 10 + 1}{lit}".In("City"), new(gap - width / 2 - 8.1f - i * 13.8f, 0, -20));
            Stand(root, $"Shop.{(corner + i * 3 + 4) % 10 + 1}{lit}".In("City"), new(gap + width / 2 + 8.1f + i * 13.8f, 0, -20));
        }
        for (var i = -5; i < 6; i++)
        {
            Stand(root, "Lamp".In("City"), new(i * 21 + 5, 0.4f, -10.6f));
            if (!park) continue;
            Stand(root, "Bench".In("City"), new(i * 21 - 4, 0.4f, 14), 180);
            Stand(root, "Bush".In("City"), new(i * 21 + 2, 0.3f, 21), i * 50);
            Stand(root, "Flowers".In("City"), new(i * 21 + 10, 0.3f, 20.5f), i * 50);
        }
        Stand(root, "PostBox".In("City"), new(-17, 0.4f, -11));
        Stand(root, "Bench".In("City"), new(-10.5f, 0.4f, -12.5f));
        return root;
    }

    /// <summary>What never moves is drawn once.</summary>
    public static void Stand(SceneNode parent, string model, Vector3 place, float yaw = 0, float scale = 1) =>
        parent.Add(new SceneNode(model) { Model = model, LocalPosition = place, LocalRotation = Turn(yaw), LocalScale = new(scale), IsStatic = true });

    public static SceneNode Put(SceneNode parent, string model, Vector3 place, float yaw = 0, float scale = 1) =>
        parent.Add(new SceneNode(model) { Model = model, LocalPosition = place, LocalRotation = Turn(yaw), LocalScale = new(scale) });

    /// <param name="things">Model of its load, if it is not just junk.</param>
    public static SceneNode Truck(SceneNode parent, int id, Vector3 place, float yaw, float load = 0.5f, string? things = null)
    {
        var truck = Put(parent, ModelKeys.Classic(id), place, yaw);
        if (load > 0) Put(truck, things ?? ModelKeys.Load(RecycleType.Any), new(0, 2.2f, -1.2f)).LocalScale = new(1, load, 1);
        return truck;
    }

    static Quaternion Turn(float yaw) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, yaw * MathF.PI / 180);
}

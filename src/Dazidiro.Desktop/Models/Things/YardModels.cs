/*
 * Builds a small island for each place on the map. AddTo holds the table of palette, tree and
 * landmarks, and Draw lays the ground and a ring road, then sets trees, landmarks, a truck and a
 * station on it. Everything placed goes through the local Put, which takes finished recipes from
 * the same ModelRecipes, so these must be registered by the time a yard is drawn.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>The places in small, each an island with its landmark, for the map.</summary>
static class YardModels
{
    public static void AddTo(ModelRecipes all)
    {
        foreach (var (level, palette, tree, things) in (ReadOnlySpan<(LevelId, Palette, string, (string Model, float X, float Z, float Yaw, float Scale)[])>)
            [
                (LevelId.Dazidiro_0, Palette.Meadow, "Tree.Pine.0", [("Windmill.Whole", -6, -8, 20, 0.7f), ("Haystack", 12, 5, 0, 0.8f)]),
                (LevelId.Dazidiro_1, Palette.Harbour, "Tree.Round.0", [("Ferry", -1, -9, 70, 0.6f), ("Lighthouse", -15, -7, 0, 0.6f)]),
                (LevelId.Dazidiro_2, Palette.Autumn, "Tree.Round.1", [("ClockTower", -11, -8, 10, 0.7f), ("Engine", 4, -8, 70, 0.9f)]),
                (LevelId.Dazidiro_3, Palette.Snow, "Tree.Pine.0", [("Mountain.Small", -3, -10, 0, 0.42f), ("Chalet", 12, -2, 20, 0.6f)]),
                (LevelId.Dazidiro_4, Palette.Dusk, "Tree.Round.2", [("Rocket", -11, -7, 0, 0.62f), ("Globe", 7, -8, 0, 0.62f)]),
                (LevelId.Event_WildWest, Palette.Western, "Cactus.0", [("WaterTower", -12, -6, 20, 0.75f), ("Front.Hotel", 5, -8, 10, 0.85f)]),
                (LevelId.CityCleanupPatrol, Palette.City, "Tree.Round.0",
                [("House.0", -9, -7, 15, 0.75f), ("House.1", 3, -9, 15, 0.75f), (ModelKeys.Heap(3), 12, 3, 20, 0.55f)]),
            ])
            all.Add(PictureKeys.Yard(level), mesh => Draw(mesh, all, palette, tree, things), ModelRecipes.Studio);
    }

    static void Draw(MeshBuilder mesh, ModelRecipes all, Palette palette, string tree, (string Model, float X, float Z, float Yaw, float Scale)[] things)
    {
        // The underside widens upwards from 14 to 20 and the land on it ends at -1.2 + 1.2 = 0,
        // the level the rest is built on.
        mesh.Column(0, -5, 0, 14, 20, 4.4f, palette.Land.Shade(0.7f), 16);
        mesh.Column(0, -1.2f, 0, 21, 21, 1.2f, palette.Land, 20, 0.4f);
        using (mesh.At(1, 0, 5)) mesh.Turned([new(9.6f, 0), new(9.4f, 0.25f), new(0, 0.25f)], palette.Yard, 18);
        // Yard, road and line are stacked at 0.25, 0.3 and 0.33, so that none lies in the plane of
        // another. All three are centred on (1, 5).
        using (mesh.At(1, 0.3f, 5)) mesh.Turned([new(8, 0), new(5, 0)], Rgba.Of(0x858B98), 18);
        using (mesh.At(1, 0.3f, 5)) mesh.Turned([new(6.6f, 0.03f), new(6.3f, 0.03f)], Paint.Cream, 18);
        // The yaw is taken from x, so the five trees don't all show the same side.
        foreach (var (x, z, scale) in (ReadOnlySpan<(float, float, float)>)[(-16, 5, 0.7f), (-12, 11, 0.8f), (16, 8, 0.75f), (10, 16, 0.6f), (17, -6, 0.7f)])
            Put(tree, x, z, x * 20, scale);
        foreach (var (model, x, z, yaw, scale) in things) Put(model, x, z, yaw, scale);
        // The truck stands 6.6 from the centre of the ring, on the road that spans 5 to 8; the
        // station takes the centre itself.
        Put(PictureKeys.Truck(TruckArchetype.None, 0), 1, 11.6f, 84, 0.55f);
        Put(PictureKeys.Station(StationType.Recycle, 0, 1), 1, 5, 0, 0.42f);

        void Put(string model, float x, float z, float yaw, float scale)
        {
            // The key is the model's name, an @ and the palette's name, so the part comes in the
            // colours of this yard. A name without a recipe isn't caught before this point.
            using (mesh.At(x, 0.1f, z, yaw, scale: scale)) mesh.Add(all.Find($"{model}@{palette.Name}")!);
        }
    }
}

using Dazidiro.Engine.Assets;
using Dazidiro.Engine.Meshes;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Levels;

/// <summary>Makes the scene nodes of a level from its file: its land, its stations and all that stands around.</summary>
public sealed class LevelBuilder(GameClock clock, IAssetCatalogue? assets = null)
{
    /// <summary>Holds the groups of scenery; what a project enables or disables is the name of a group below it.</summary>
    public const string Scenery = "Scenery";

    /// <summary>Groups of scenery that a project enables and disables, before its number.</summary>
    public const string Project = "!Investment_", BeforeProject = "Before_";

    /// <param name="root">Everything is hung below it.</param>
    public LevelWorld Build(LevelId level, SceneNode root)
    {
        using var asset = assets?.Has<LevelAddition>(level.ToString()) == true ? assets.Load<LevelAddition>(level.ToString()) : null;
        var plan = LevelFile.Read(level);
        if (asset?.Value is not { } addition) return Build(level, plan, root);
        var world = Build(level, addition.Join(plan), root);
        foreach (var poster in addition.Posters)
        {
            var node = root.Add(new SceneNode("Poster") { LocalPosition = new(poster.At.X, poster.Height, poster.At.Y) });
            node.Add(new Sprite(PictureKeys.File(poster.Picture), poster.Size));
        }
        return world;
    }

    public LevelWorld Build(LevelId level, LevelPlan plan, SceneNode root)
    {
        var roads = RoadNetwork.Of(plan);
        root.Add(new SceneNode("Ground") { Model = ModelKeys.Ground(level), IsStatic = true });
        root.Add(FogAround(plan));
        foreach (var station in plan.Stations) Animate(root.Add(StationNodes.Build(station, plan.Palette)));

        var planter = new SceneryPlanter(plan, roads, clock);
        var scenery = root.Add(new SceneNode(Scenery));
        foreach (var group in plan.Scenery.Keys) scenery.Add(planter.Plant(group));
        return new(plan, roads, root);
    }

    /// <summary>Clear wherever the camera usually looks, whole before the land ends.</summary>
    static SceneNode FogAround(LevelPlan plan)
    {
        const float height = 6, hole = 280, fadeIn = 100, farAway = 3000, paleness = 0.35f;
        var camera = plan.Camera;
        var node = new SceneNode("Fog") { LocalPosition = new((camera.Left + camera.Right) / 2, height, (camera.Far + camera.Near) / 2) };
        var mesh = new FogMeshGenerator { Segments = 48, HoleRadius = hole, FadeInLength = fadeIn, ExtensionLength = farAway }.Generate();
        node.Add(new FogRing(mesh!, Rgba.Lerp(Palette.Find(plan.Palette)!.Land, Rgba.White, paleness)));
        return node;
    }

    /// <summary>What never stops: products on their towers and the belts of sorters.</summary>
    void Animate(SceneNode station)
    {
        for (var step = 0; step < StationLayout.Steps; step++)
        {
            station.Find($"{StationNodes.Step}{step}/{StationNodes.Product}", inactive: true)?.Add(new Turning(new(0, 40, 0), clock));
            station.Find($"{StationNodes.Step}{step}/{StationNodes.Belt}", inactive: true)?.Add(new Conveying(SorterLayout.BeltSpacing, clock));
        }
    }
}

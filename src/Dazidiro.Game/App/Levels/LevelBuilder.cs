using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.App;

/// <summary>Makes the scene nodes of a level from its file: its land, its stations and all that stands around.</summary>
public sealed class LevelBuilder(GameClock clock)
{
    /// <summary>Holds the groups of scenery; what a project enables or disables is the name of a group below it.</summary>
    public const string Scenery = "Scenery";

    /// <param name="root">Everything is hung below it.</param>
    public LevelWorld Build(LevelId level, SceneNode root) => Build(level, LevelFile.Read(level), root);

    public LevelWorld Build(LevelId level, LevelPlan plan, SceneNode root)
    {
        var roads = RoadNetwork.Of(plan);
        root.Add(new SceneNode("Ground") { Model = ModelKeys.Ground(level), IsStatic = true });
        foreach (var station in plan.Stations) root.Add(StationNodes.Build(station, plan.Palette));

        var planter = new SceneryPlanter(plan, roads, clock);
        var scenery = root.Add(new SceneNode(Scenery));
        foreach (var group in plan.Scenery.Keys) scenery.Add(planter.Plant(group));
        return new(plan, roads, root);
    }
}

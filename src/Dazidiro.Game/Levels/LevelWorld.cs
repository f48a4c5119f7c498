using Dazidiro.Engine.Objects;

namespace Dazidiro.Levels;

/// <summary>What stands in a level, and the roads on which its trucks drive.</summary>
public sealed record LevelWorld(LevelPlan Plan, RoadNetwork Roads, SceneNode Root)
{
    /// <summary>The node of a station, whose parts <see cref="StationNodes"/> names.</summary>
    public SceneNode Station(StationType kind, int id) =>
        Root.Find($"{kind}.{id}", inactive: true) ?? throw new KeyNotFoundException($"The level has no station {kind}.{id}");
}

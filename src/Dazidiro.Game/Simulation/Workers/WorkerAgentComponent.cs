using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>A worker who walks to and fro between his station and its truck.</summary>
public sealed class WorkerAgentComponent : IEntityComponent
{
    /// <summary>Units a second.</summary>
    public float Speed { get; set; } = 5;

    /// <summary>How fast his pace follows what he wants, per second.</summary>
    public float Stickiness { get; set; } = 6;
    public Vector3 Velocity { get; set; }

    public StationType StationType { get; init; }
    public IEntity StationEntity { get; internal set; } = null!;
    public int StationId { get; internal set; }
    public WorkerNavigationPath Path { get; internal set; } = null!;

    public int TargetNodeIndex { get; set; }
    public bool GoingForward { get; set; }

    /// <summary>He stands at the truck's side, and has done there what he came for.</summary>
    public bool ReadyForInteraction { get; set; }
    public bool ResolvedInteraction { get; set; }

    /// <summary>He stands at the station's side, and has done there what he came for.</summary>
    public bool ReadyForCompletion { get; set; }
    public bool ResolvedCompletion { get; set; }
}

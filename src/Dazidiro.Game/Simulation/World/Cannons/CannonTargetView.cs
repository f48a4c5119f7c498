using System.Numerics;
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>The chimney of a workshop, into which bundles fly. It grows with the workshop.</summary>
public sealed class CannonTargetView(LevelStation station) : ICannonTargetView
{
    public int RecycleStationId => station.Id;
    public RecycleType Material => station.Material;
    public int ProgressionIndex { get; set; }
    public Vector3 Target => station.ToWorld(WorkshopLayout.Smoke(Math.Clamp(ProgressionIndex, 0, StationLayout.Steps - 1)));
}

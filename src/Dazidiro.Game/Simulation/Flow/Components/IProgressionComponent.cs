using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Looks different at each step of its station's growth.</summary>
public interface IProgressionComponent : IEntityComponent
{
    int ProgressionIndex { get; set; }
}

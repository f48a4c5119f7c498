using System.ComponentModel;

namespace Dazidiro.Backend;

/// <summary>Only where the build has a service for tests beside that of the players.</summary>
[Category("Pombrook")]
public sealed class PombrookTargetCheatContainer(
    PombrookCheatContainer pombrook, IPombrookTargetProvider targetProvider, ICheatBackendInfoUpdater buildInfo) : ICheatContainer
{
    /// <summary>Whoever chooses is a new player there.</summary>
    [Sort(10), DisplayName("Pombrook Target (restarts game)")]
    public PombrookTarget PombrookTarget
    {
        get => targetProvider.PombrookTarget;
        set
        {
            buildInfo.ForceProduction = value == PombrookTarget.ForcedProduction;
            pombrook.ClearAll();
        }
    }
}

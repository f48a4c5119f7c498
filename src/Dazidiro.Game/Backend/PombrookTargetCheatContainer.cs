using System.ComponentModel;

namespace Dazidiro.Backend;

public enum PombrookTarget
{
    FromBuildConfiguration = 0,
    ForcedProduction = 2,
}

/// <summary>Only where the build has a service for tests beside that of the players.</summary>
[Category("Pombrook")]
public sealed class PombrookTargetCheatContainer(PombrookCheatContainer pombrook, ICheatBackendInfoUpdater buildInfo) : ICheatContainer
{
    readonly PombrookTarget target = buildInfo.ForceProduction ? PombrookTarget.ForcedProduction : PombrookTarget.FromBuildConfiguration;

    /// <summary>Whoever chooses is a new player there.</summary>
    [Sort(10), DisplayName("Pombrook Target (restarts game)")]
    public PombrookTarget PombrookTarget
    {
        get => target;
        set
        {
            buildInfo.ForceProduction = value == PombrookTarget.ForcedProduction;
            pombrook.ClearAll();
        }
    }
}

namespace Dazidiro.Backend;

public enum PombrookTarget
{
    FromBuildConfiguration = 0,
    ForcedProduction = 2,
}

/// <summary>The service that this run of the game talks to, whatever is chosen for the next one.</summary>
public interface IPombrookTargetProvider
{
    PombrookTarget PombrookTarget { get; }
}

public sealed class PombrookTargetProvider(ICheatBackendInfoUpdater buildInfo) : IPombrookTargetProvider
{
    public PombrookTarget PombrookTarget { get; } = buildInfo.ForceProduction ? PombrookTarget.ForcedProduction : PombrookTarget.FromBuildConfiguration;
}

/*
 * Registers the mission and milestone classes in two groups. MilestoneModel in the shared group
 * needs a tracking strategy, which the main progression's group brings; a context without that
 * group has to bind another.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Progression;

/// <summary>Context of any junkyard: how missions are counted, wherever they come from.</summary>
public sealed class MissionSharedInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<StageMissionPersistenceProvider>();
        binder.Bind<MissionProgressStrategyResolver>();
        // The stage is read when this is resolved, so the counters stay with the stage of that
        // moment, unlike StageMissionPersistenceProvider, which asks at every use.
        binder.Make(resolver => resolver.Resolve<IMilestoneCollectionPersistence>().GetOrAdd(resolver.Resolve<ICurrentStage>().CurrentId.Value));
        binder.Bind<MilestoneModel>();
    }
}

public sealed class MissionMainProgressionLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<MissionCompletingMilestoneTrackingStrategy>();
        binder.Bind<MissionCollectionModel>();
    }
}

using Dazidiro.Engine.Composition;

namespace Dazidiro.Simulation;

/// <summary>Makes a level's junkyard run, and joins it to its stations and to the player's cash.</summary>
public sealed class CoreLoopInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Install<YardInstaller>();
        binder.Bind<CoreLoopCashModel>().Eager();
        binder.Bind<CannonProjectiles>();
        binder.Bind<CannonCollectionView>().Eager();
        binder.Bind<CannonTargetCollectionView>().Eager();
        binder.Bind<CannonCollectionController>().Eager();
        binder.Instance(ConfigFile.Read<BottleneckConfig>());
        binder.Bind<BottleneckModel>();
        binder.Bind<StationsBottleneckModel>();
        binder.Instance(ConfigFile.Read<TruckBoostEffectConfig>());
        binder.Bind<TapBoost>();
    }
}

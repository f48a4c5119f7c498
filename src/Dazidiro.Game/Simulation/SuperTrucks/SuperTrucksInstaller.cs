using Dazidiro.Engine.Composition;

namespace Dazidiro.Simulation;

/// <summary>Game context.</summary>
public sealed class SuperTrucksInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<SuperTruckAssignmentRegistry>();
        // Whoever asks for the managers means the people.
        binder.Bind<SuperTruckCollectionModel>().Only<ISuperTruckCollectionModel>().As<ITogglableFeature>().Eager();
    }
}

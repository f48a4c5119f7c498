/*
 * Registers the boost factory and the collection of boosts, of which just the collection is eager.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Economy;

/// <summary>Game context.</summary>
public sealed class TimedBoostsGameInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<TimedBoostModelFactory>();
        binder.Bind<TimedBoostCollectionModel>().Eager();
    }
}

/*
 * Binds the manager collection eagerly, because its constructor starts the work on balances, cards
 * and badges.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Progression;

/// <summary>Game context.</summary>
public sealed class ManagersGameInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<ManagerCollectionModel>().Eager();
        binder.Bind<ManagerCardDataProvider>();
    }
}

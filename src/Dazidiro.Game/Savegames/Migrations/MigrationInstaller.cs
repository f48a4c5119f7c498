using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

/// <summary>Every version of the savegame since the first. A new one goes to the end.</summary>
public sealed class MigrationInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<MigrationV2>();
        binder.Bind<MigrationV3>();
        binder.Bind<MigrationV4>();
        binder.Bind<MigrationV5>();
        binder.Bind<MigrationV6>();
        binder.Bind<MigrationV7>();
        binder.Bind<MigrationV8>();
        binder.Bind<MigrationV9>();
        binder.Bind<MigrationV10>();
        binder.Bind<MigrationV11>();
        binder.Bind<MigrationV12>();
        binder.Bind<MigrationV13>();
        binder.Bind<MigrationV14>();
        binder.Bind<MigrationV15>();
        binder.Bind<MigrationV16>();
        binder.Bind<MigrationV17>();
        binder.Bind<MigrationV18>();
        binder.Bind<MigrationV19>();
        binder.Bind<MigrationV20>();
        binder.Bind<MigrationV21>();
    }
}

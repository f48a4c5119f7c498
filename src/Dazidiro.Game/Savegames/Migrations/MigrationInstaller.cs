/*
 * Registers the migrations that MigrationService receives as a list. The service looks them up by
 * Number, so their order here does not affect the order in which they run. Adding one also means
 * raising CurrentSavegameVersionProvider.Version to its number, or the service's constructor
 * throws.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

/// <summary>Every version of the savegame since the first. A new one goes to the end.</summary>
public sealed class MigrationInstaller(IBuildInfoProvider buildInfo) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        Add<MigrationV2>();
        Add<MigrationV3>();
        Add<MigrationV4>();
        Add<MigrationV5>();
        Add<MigrationV6>();
        Add<MigrationV7>();
        Add<MigrationV8>();
        Add<MigrationV9>();
        Add<MigrationV10>();
        Add<MigrationV11>();
        Add<MigrationV12>();
        Add<MigrationV13>();
        Add<MigrationV14>();
        Add<MigrationV15>();
        Add<MigrationV16>();
        Add<MigrationV17>();
        Add<MigrationV18>();
        Add<MigrationV19>();
        Add<MigrationV20>();
        Add<MigrationV21>();

        void Add<T>() where T : class, ISafeMigration
        {
            // In debug builds the wrapper is registered in place of the migration, which the
            // context creates directly.
            if (buildInfo.IsDebugBuild) binder.Make(context => new MigrationDebugWrapper((T)context.Create(typeof(T)), context.Resolve<ILogger>()));
            else binder.Bind<T>();
        }
    }
}

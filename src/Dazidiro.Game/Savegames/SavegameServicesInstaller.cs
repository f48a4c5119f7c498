/*
 * Registers what reads, writes, converts, migrates and resets savegame files. The plain file
 * writer and the plain local fetcher are bound under their own class alone, next to Async
 * counterparts. The local and the backup fetcher share one interface and are told apart by their
 * LoadingContext.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

/// <summary>Root context: files, formats and loading, which outlive each savegame.</summary>
public sealed class SavegameServicesInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<SavegameLogger>();
        binder.Bind<SavegameAccessLock>();
        binder.Bind<DefaultSavegamePathProvider>();
        binder.Bind<JsonConvertersProvider>();
        binder.Bind<JsonSerializerSettingsProvider>();
        binder.Bind<SavegameJsonParser>();
        binder.Bind<GzipCompression>();
        binder.Bind<CompressedSavegameConverter>();
        // Bound by its class alone, so a request for ISavegameFileWriter, such as the savers make,
        // does not end up at this one.
        binder.Bind<LocalSavegameFileWriter>().Only<LocalSavegameFileWriter>();
        binder.Bind<AsyncLocalSavegameFileWriter>();
        binder.Bind<SavegameArchive>();

        binder.Bind<SavegameFetcherUtility>();
        binder.Bind<LocalSavegameFetcher>().Only<LocalSavegameFetcher>();
        // This binding and the next offer the same interface, so a consumer must name the id to
        // get the one it means.
        binder.Bind<AsyncLocalSavegameFetcher>().Only<ISavegameFetcher>().Id(LoadingContext.Local);
        binder.Bind<LocalBackupSavegameFetcher>().Only<ISavegameFetcher>().Id(LoadingContext.Backup);
        binder.Bind<TextSavegameFetcher>();
        binder.Bind<SavegameLoader>();
        binder.Bind<CurrentSavegameVersionProvider>();
        binder.Bind<SavegameFactory>();
        binder.Bind<ApplicationTimeSavegameFactory>();
        binder.Bind<SavegameHardResetService>();
        binder.Bind<SavegameLoadingErrorPanelTrigger>();
        binder.Bind<SavegameLoaderService>();

        binder.Bind<MigrationObjectCreator>();
        binder.Bind<MigrationService>();
        binder.Install<MigrationInstaller>();
    }
}

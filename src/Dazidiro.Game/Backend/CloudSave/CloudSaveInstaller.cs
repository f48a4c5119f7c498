using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>Root context: a savegame may come from the cloud before there is a game.</summary>
public sealed class CloudSaveRootInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<PBClientStorage>();
        binder.Bind<CloudSaveMetadataFactory>();
        binder.Bind<CloudSaveUploader>();
        binder.Bind<LocalSavegameProvider>();
        binder.Bind<CloudSaveEventBus>();
        binder.Bind<CloudSaveSynchronizer>();
        binder.Bind<CloudSaveSavegamePreloader>();
    }
}

/// <summary>Game context.</summary>
public sealed class CloudSaveInstaller : Installer
{
    const int CloudSaveIntervalSeconds = 120;
    const bool UseCompression = true;

    public override void InstallBindings(Binder binder)
    {
        binder.Bind<CloudSaveOfGame>().Eager();
        binder.Bind<CloudSaveSaver>().With(CloudSaveIntervalSeconds, UseCompression);
        binder.Bind<CloudSaveOverlayInputBlockerModel>();
        binder.Bind<CloudSavePanelMediatorModel>();
        binder.Bind<CloudSaveAnalyticsModel>();
        binder.Bind<CloudSaveItems>();
        binder.BindPanel<CloudSaveMasterPanelController, CloudSaveMasterPanelView>();
        binder.Bind<OpenCloudSavePanelModel>();
    }
}

/*
 * Registers the classes behind downloadable packs with the container, in three installers split by
 * how long their objects are needed. The root bindings find the source and the bundles, the game
 * bindings add the content services with the two download panels, and the level binding adds the
 * installation model.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Remote;

/// <summary>Root context: where content comes from.</summary>
public sealed class RemoteContentInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<RemoteCdnProviderConfig>();
        binder.Bind<RemoteContentInitializer>();
        binder.Bind<BundleStore>();
        binder.Bind<RemoteBundles>();
        binder.Bind<LevelAdditions>();
        binder.Bind<QuorrelsService>();
    }
}

/// <summary>Game context: the packs, and how the player gets them.</summary>
public sealed class RemoteContentServicesInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // RemoteContentProvider searches the injected services by type. For a type without a
        // binding, PrepareRemoteContent logs an error and returns NotDefined, so a new kind of
        // pack needs its line here.
        binder.Bind<EventDazidiroRemoteContentService>();
        binder.Bind<SeasonPassRemoteContentService>();
        binder.Bind<CurrentDazidiroRemoteContentService>();
        binder.Bind<NextDazidiroRemoteContentService>();
        binder.Bind<QuorrelContentSetupService>();
        binder.BindPanel<RemoteContentDownloadProcessPanelController, RemoteContentDownloadProcessPanelView>();
        binder.Bind<RemoteContentDownloadProcessPanelModel>();
        binder.BindPanel<RemoteContentDownloadConfirmPanelController, RemoteContentDownloadConfirmPanelView>();
        binder.Bind<RemoteContentDownloadConfirmPanelModel>();
        binder.Bind<RemoteContentProvider>();
    }
}

/// <summary>Context of every level.</summary>
public sealed class RemoteContentLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<RemoteContentInstallationModel>();
}

/*
 * Installs the widgets' services and a GalleryRoom for one entry, where the game's own installers
 * would stand. Names sets up the same services in a short-lived host to ask them what there is to
 * show.
 */
using Dazidiro.Desktop.Models;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Hosting;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Desktop.Launch;

/// <summary>In place of the game: one of its widgets or models, and just the services that widgets need.</summary>
sealed class Gallery(string entry) : Installer
{
    public static IReadOnlyList<string> Names()
    {
        // A folder of its own keeps the player's profile out of this; it is deleted after the host
        // in it is disposed.
        var folder = Directory.CreateTempSubdirectory("dazidiro-gallery");
        try
        {
            using var host = new GameHost(new ProfileFolder(folder.FullName), TimeProvider.System, InstallServices);
            var widgets = host.Project.Resolve<IEnumerable<IGallery>>().SelectMany(gallery => gallery.Entries).Select(widget => widget.Name);
            // The query over the widgets is lazy and runs here, while the host still lives.
            return [TextsGallery.Name, .. widgets.Order(StringComparer.Ordinal), .. new ModelRecipes().Keys.Order(StringComparer.Ordinal)];
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    public override void InstallBindings(Binder binder)
    {
        InstallServices(binder);
        binder.Bind<GalleryRoom>().With(TextsGallery.SpeakAndName(entry));
    }

    static void InstallServices(Binder binder)
    {
        binder.Install<CommonProjectInstaller>();
        binder.Install<GalleryInstaller>();
    }
}

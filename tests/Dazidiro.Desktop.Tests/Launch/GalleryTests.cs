/*
 * Builds each gallery entry in a running game, one after the other, and checks that there is a
 * recipe for every model it needs. Pictures name theirs through the PictureCatalogue, nodes of the
 * scene directly.
 */
using Dazidiro.App;
using Dazidiro.Common;
using Dazidiro.Desktop.Models;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Testing;

namespace Dazidiro.Desktop.Tests;

public sealed class GalleryTests
{
    [Fact]
    public async Task Everything_in_the_gallery_can_be_shown_and_has_its_pictures_and_models()
    {
        var models = new ModelRecipes();
        await using var game = PlayedGame.Start(binder =>
        {
            binder.Install<CommonProjectInstaller>();
            binder.Install<GalleryInstaller>();
        });
        var (tree, scene) = (game.Resolve<UiTree>(), game.Resolve<Scene>());
        foreach (var entry in game.Resolve<IEnumerable<IGallery>>().SelectMany(gallery => gallery.Entries))
        {
            UiNode shown = null!;
            game.Do(() => shown = tree[UiLayer.Panels].Add(entry.Build()));
            game.Run(TimeSpan.FromSeconds(0.2));

            var named = PicturesOf(shown).Select(key => PictureCatalogue.Find(key).Model).Concat(ModelsOf(scene.Root));
            // The query is lazy, so both trees are walked here, after the entry has run for a
            // while and before it is switched off.
            Assert.DoesNotContain(named, key => models.Find(key) is null);
            shown.Active = false; // some are still moving
        }
    }

    /// <summary>
    /// Goes through the whole tree below the node; a picture with an empty key names nothing and is
    /// passed over.
    /// </summary>
    static IEnumerable<string> PicturesOf(UiNode node) =>
        node.Children.SelectMany(PicturesOf).Concat(node is Picture { Key.Length: > 0 } picture ? [picture.Key] : []);

    static IEnumerable<string> ModelsOf(SceneNode node) => node.Children.SelectMany(ModelsOf).Concat(node.Model is { } model ? [model] : []);
}

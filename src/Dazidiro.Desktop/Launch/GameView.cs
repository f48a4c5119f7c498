/*
 * Draws the game in two steps that share one draw list: Look fills the list from the interface
 * tree and says whether a new picture is needed, and Draw puts that list on the screen, over the
 * world if its camera is on. DesktopGame calls Look before each Draw. Where the quality keeps its
 * picture and no world is shown, unchanged frames can be skipped and only changes are drawn.
 */
using Dazidiro.Desktop.Graphics;
using Dazidiro.Desktop.Interface;
using Dazidiro.Desktop.Models;
using Dazidiro.Desktop.Pictures;
using Dazidiro.Desktop.Window;
using Dazidiro.Desktop.World;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;
using Dazidiro.Engine.Meshes;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Desktop.Launch;

/// <summary>Draws one game: the world as its camera sees it, and the interface over it.</summary>
sealed class GameView : IDisposable
{
    readonly Scene scene;
    readonly UploadedModels models;
    readonly WorldRenderer world;
    readonly PictureStudio studio;
    readonly QuadBatch quads = new();
    readonly GlyphAtlas letters;
    readonly PictureAtlas pictures;
    readonly UiRenderer ui;
    readonly UiTree tree;
    readonly UiDrawList list = new();
    readonly Quality quality;
    /// <summary>
    /// Fingerprint of the last list that was compared, not of each list that was drawn.
    /// </summary>
    int lastLook;

    public GameView(Context game, Quality quality)
    {
        this.quality = quality;
        var logger = game.Resolve<ILogger>();
        scene = game.Resolve<Scene>();
        tree = game.Resolve<UiTree>();
        models = new(game.Resolve<IModelLibrary>(), logger);
        studio = new(models);
        letters = new();
        pictures = new(studio, new(game.Resolve<ProfileFolder>(), logger), game.Resolve<QuorrelSpriteAtlasManager>());
        // Asks for the pictures of these models before the interface first needs them.
        foreach (var model in game.Resolve<ModelRecipes>().Keys.Where(PictureCatalogue.IsSeenSoon)) pictures.Expect(model);
        world = new(models, new(quads, letters, pictures), quality);
        ui = new(quads, letters, pictures);
    }

    /// <summary>Looks at the game, and says whether it is worth drawing. With a graphics card or in the world it always is.</summary>
    public bool Look(GameWindow window)
    {
        while (tree.TryPrepare(out var picture)) pictures.Expect(picture);
        pictures.Develop();
        tree.Camera.Window = window.Size;
        list.Begin(window.Size);
        tree.Draw(list);
        if (tree.Camera.Enabled || pictures.IsChanging || !quality.KeepsPicture) return true;
        var before = lastLook;
        // Stored at once, so a second Look at the same list answers false: whoever gets true has
        // to draw, or the change goes unseen until something else calls for a picture.
        lastLook = list.Fingerprint();
        return lastLook != before;
    }

    /// <summary>What it has looked at.</summary>
    public void Draw(GameWindow window)
    {
        if (tree.Camera.Enabled) world.Draw(scene, tree.Camera);
        if (quality.KeepsPicture) ui.MakeRoom(window.Size);
        // The world is drawn anew each time, so the interface over it has to be drawn whole as
        // well.
        if (tree.Camera.Enabled || !quality.KeepsPicture) ui.Draw(list, window.Size);
        else ui.DrawChanges(list, window.Size);
    }

    public void Dispose()
    {
        ui.Dispose();
        pictures.Dispose();
        letters.Dispose();
        quads.Dispose();
        studio.Dispose();
        world.Dispose();
        // Last, as the studio and the world renderer were built on these models.
        models.Dispose();
    }
}

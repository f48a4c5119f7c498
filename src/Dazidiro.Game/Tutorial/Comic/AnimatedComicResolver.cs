using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Sound;
using Dazidiro.Engine.Tweens;
using Dazidiro.Frame;

namespace Dazidiro.Tutorial;

public interface IAnimatedComicResolver
{
    /// <summary>From the call of <see cref="Show"/> until the comic has gone, however it ends.</summary>
    bool IsShown { get; }

    /// <summary>Completes when the player is back in the game.</summary>
    Task Show();

    /// <summary>At once, wherever it is.</summary>
    void End();
}

/// <summary>Tells how one wins a junkyard, while the first one is loaded behind it.</summary>
public sealed class AnimatedComicResolver(
    UiTree tree, Scene scene, WorldCamera camera, ILoadingScreenModel loading, IAudioPlayer sound, IDisposer disposer) : IAnimatedComicResolver
{
    /// <summary>Seconds until the morning light has become the yard.</summary>
    const float Morning = 0.9f;

    AnimatedComic? shown;

    public bool IsShown => shown is not null;

    public async Task Show()
    {
        var comic = shown = new AnimatedComic(scene, camera, ComicPictures.All, sound) { Name = "Comic", MayEnd = () => !loading.IsOffloading }.AddTo(disposer);
        try
        {
            ShowGame(false);
            tree[UiLayer.Overlay].Add(comic);
            await Wait.Until(() => comic.IsOver || comic.IsDestroyed);
        }
        finally
        {
            comic.Destroy();
            ShowGame(true);
            shown = null;
        }
        BecomeMorning();
    }

    public void End() => shown?.Destroy();

    void BecomeMorning()
    {
        var light = tree[UiLayer.Overlay].Add(new Box(Rgba.White) { Anchor = Anchor.Fill, TakesTouches = false });
        light.FadeTo(0, Morning).Ease(Ease.InQuad).Unscaled().OnCompleted(light.Destroy);
    }

    /// <summary>What lies over the world goes on living, but would cover the pictures.</summary>
    void ShowGame(bool isShown)
    {
        for (var layer = UiLayer.Backdrop; layer < UiLayer.Overlay; layer++) tree[layer].Alpha = isShown ? 1 : 0;
    }
}

/// <summary>Game context.</summary>
public sealed class AnimatedComicInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<AnimatedComicResolver>();
}

/*
 * Registers what the windowed game adds to the engine's services. DesktopGame installs it after
 * the bindings of its caller, in the same binder, so that the window's clipboard and audio player
 * can take the place of earlier ones.
 */
using Dazidiro.Desktop.Interface;
using Dazidiro.Desktop.Models;
using Dazidiro.Desktop.Sound;
using Dazidiro.Desktop.Window;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Sound;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Desktop.Launch;

/// <summary>What a window and loudspeakers do better than the engine's stand-ins.</summary>
sealed class DesktopInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<ModelRecipes>();
        binder.Bind<QuorrelSpriteAtlasManager>();
        binder.Bind<WindowClipboard>().Only<IClipboard>().Replace();
        binder.Bind<AudioPlayer>().Only<IAudioPlayer>().As<IDisposable>().Replace();
    }
}

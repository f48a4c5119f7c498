/*
 * Binds the engine's default services into the project context. GameHost constructs it with the
 * profile, clock and frame loop that it already has, and installs it before the game's own
 * bindings, so that those win under the same contract.
 */
using Dazidiro.Engine.Assets;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Sound;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Systems;
using Dazidiro.Engine.Time;

namespace Dazidiro.Engine.Hosting;

/// <summary>What every game stands on. The program replaces what it does better with a window; a logger comes from the game.</summary>
sealed class EngineInstaller(ProfileFolder profile, GameClock clock, FrameLoop loop) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(profile);
        binder.Instance(clock);
        binder.Instance(loop);

        binder.Bind<Scene>();
        binder.Bind<WorldCamera>();
        binder.Bind<UserInput>();
        // Made at the start even if nobody asks. The others wait for their first request unless
        // they have a start or tick callback.
        binder.Bind<UiTree>().Eager();
        binder.Bind<Finger>();

        binder.Bind<KeyValueStore>();
        binder.Bind<AssetCatalogue>();

        binder.Bind<Device>();
        binder.Bind<SystemLanguage>();
        binder.Bind<Reachability>();
        binder.Bind<OwnClipboard>();
        binder.Bind<SystemBrowser>();
        binder.Bind<AddressOpener>();
        binder.Bind<SystemNotifications>();
        binder.Bind<SilentAudioPlayer>();
    }
}

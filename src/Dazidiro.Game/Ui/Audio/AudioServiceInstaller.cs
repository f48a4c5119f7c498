/*
 * Binds the audio services with volumes read from a config file, starts the music, and hands the
 * player to the static SoundEffectService, which button sounds call without being given a service.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Sound;

namespace Dazidiro.Ui;

/// <summary>For the root context.</summary>
public sealed class AudioServiceInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(ConfigFile.Read<AudioConfig>());
        binder.Bind<AudioService>();
        binder.Bind<MusicService>();
        binder.Bind<SoundEffectServiceInitializer>();
    }
}

sealed class MusicService(IAudioPlayer player) : IInitializable
{
    public void Initialize() => player.PlayMusic();
}

/// <summary>Lets everybody play effects, also those without services.</summary>
sealed class SoundEffectServiceInitializer(IAudioPlayer player, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        SoundEffectService.Initialize(player);
        // A static service outlives the context, so the player is taken from it when the context
        // ends.
        disposer.OnDisposal(() => SoundEffectService.Initialize(null));
    }
}

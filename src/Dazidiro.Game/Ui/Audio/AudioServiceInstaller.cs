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
        binder.Bind<SoundStarter>();
    }
}

/// <summary>Starts the music, and lets everybody play effects, also who has no services.</summary>
sealed class SoundStarter(ISoundPlayer player, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        SoundEffectService.Initialize(player);
        disposer.OnDisposal(() => SoundEffectService.Initialize(null));
        player.PlayMusic();
    }
}

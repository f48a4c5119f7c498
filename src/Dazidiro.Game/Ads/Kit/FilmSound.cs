using Dazidiro.Engine.Sound;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

/// <summary>The loudspeaker of the cinema. The game is silent then, but whoever has switched sounds off hears no films either.</summary>
public sealed class FilmSound(IAudioPlayer player, IAudioService audio, IAudioConfig config)
{
    public const string Projector = "FilmStart";

    public void Play(string effect)
    {
        if (audio.SoundEnabled) player.PlayOverSilence(effect, config.DefaultSfxVolume);
    }
}

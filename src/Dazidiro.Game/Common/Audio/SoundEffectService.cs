using Dazidiro.Engine.Sound;

namespace Dazidiro.Common;

/// <summary>Plays effects from anywhere, views without services included. Silent until somebody hands over a player.</summary>
public static class SoundEffectService
{
    static IAudioPlayer? player;

    public static void Initialize(IAudioPlayer? audioPlayer) => player = audioPlayer;

    public static void Play(SoundEffectId id)
    {
        if (id != SoundEffectId.None) player?.PlaySfx(id.ToString());
    }
}

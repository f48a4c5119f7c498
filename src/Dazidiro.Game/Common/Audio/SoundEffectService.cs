using Dazidiro.Engine.Sound;

namespace Dazidiro.Common;

/// <summary>Plays effects from anywhere, views without services included. Silent until somebody hands over a player.</summary>
public static class SoundEffectService
{
    static ISoundPlayer? player;

    public static void Initialize(ISoundPlayer? soundPlayer) => player = soundPlayer;

    public static void Play(SoundEffectId id)
    {
        if (id != SoundEffectId.None) player?.Play(id.ToString());
    }
}

/*
 * Takes sound requests without making a sound: the settings keep what they are given, both effect
 * methods do nothing, and PlayMusic only sets HasMusic.
 */
namespace Dazidiro.Engine.Sound;

/// <summary>For a game without a window.</summary>
public sealed class SilentSoundPlayer : ISoundPlayer
{
    public float EffectsVolume { get; set; } = 1;
    public float MusicVolume { get; set; } = 1;
    public bool Muted { get; set; }
    public bool HasMusic { get; private set; }

    public void Play(string effect, float pitch, float volume) { }
    public void PlayOverSilence(string effect, float volume) { }
    public void PlayMusic() => HasMusic = true;
}

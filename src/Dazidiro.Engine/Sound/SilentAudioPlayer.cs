/*
 * Stands in where no sound is wanted: volumes and muting are only remembered, effects are dropped,
 * and PlayMusic just leaves HasMusic true from then on.
 */
namespace Dazidiro.Engine.Sound;

/// <summary>For a game without a window.</summary>
public sealed class SilentAudioPlayer : IAudioPlayer
{
    public float EffectsVolume { get; set; } = 1;
    public float MusicVolume { get; set; } = 1;
    public bool Muted { get; set; }
    public bool HasMusic { get; private set; }

    public void PlaySfx(string effect, float pitch, float volume) { }
    public void PlayOverSilence(string effect, float volume) { }
    public void PlayMusic() => HasMusic = true;
}

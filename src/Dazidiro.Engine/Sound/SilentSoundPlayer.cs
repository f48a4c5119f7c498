using System.Runtime.InteropServices;

namespace Dazidiro.Engine.Sound;

/// <summary>For a game without a window: it only remembers what would have been heard.</summary>
public sealed class SilentSoundPlayer : ISoundPlayer
{
    readonly Dictionary<string, int> played = [];

    public float EffectsVolume { get; set; } = 1;
    public float MusicVolume { get; set; } = 1;
    public bool Muted { get; set; }
    public bool HasMusic { get; private set; }

    public int TimesPlayed(string effect) => played.GetValueOrDefault(effect);

    public void Play(string effect, float pitch, float volume) => CollectionsMarshal.GetValueRefOrAddDefault(played, effect, out _)++;

    public void PlayOverSilence(string effect, float volume) => Play(effect, pitch: 1, volume);

    public void PlayMusic() => HasMusic = true;
}

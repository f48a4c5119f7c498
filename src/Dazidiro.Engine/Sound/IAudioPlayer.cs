namespace Dazidiro.Engine.Sound;

/// <summary>Plays what the program can synthesise, by name. A computer without sound plays nothing and nobody notices.</summary>
public interface IAudioPlayer
{
    /// <summary>0 is silent, 1 is full.</summary>
    float EffectsVolume { get; set; }
    float MusicVolume { get; set; }

    /// <summary>Silences everything at once and leaves the volumes as they are.</summary>
    bool Muted { get; set; }

    /// <summary>Plays an effect once, over whatever still sounds.</summary>
    /// <param name="effect">"ButtonDefault", "Honk"…</param>
    /// <param name="pitch">2 is an octave higher.</param>
    /// <param name="volume">Of this one, 0 to 1.</param>
    void PlaySfx(string effect, float pitch = 1, float volume = 1);

    /// <summary>Also while the game is silenced: for what lies over it and has a sound of its own.</summary>
    void PlayOverSilence(string effect, float volume);

    /// <summary>Starts the game's music, which then goes on and on.</summary>
    void PlayMusic();
}

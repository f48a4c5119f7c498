using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Sound;

namespace Dazidiro.Ui;

/// <summary>The player's switches for music and effects. They are remembered on this computer.</summary>
public interface IAudioService : IRewardedVideoAudioService
{
    /// <summary>Silences everything for a while; the switches stay.</summary>
    bool MuteAll { set; }
    bool MusicEnabled { get; set; }
    bool SoundEnabled { get; set; }
}

public interface IRewardedVideoAudioService
{
    /// <summary>While a commercial brings its own sound.</summary>
    void TemporaryMute();

    /// <summary>Back to what the switches say.</summary>
    void RestoreSettings();
}

public sealed class AudioService(IAudioConfig config, IPlayerPrefs playerPrefs, IAudioPlayer player) : IAudioService, IInitializable
{
    public bool MuteAll { set => player.Muted = value; }

    public bool MusicEnabled
    {
        get => !playerPrefs.MusicMuted;
        set
        {
            playerPrefs.MusicMuted = !value;
            SetMusic(value);
        }
    }

    public bool SoundEnabled
    {
        get => !playerPrefs.SoundMuted;
        set
        {
            playerPrefs.SoundMuted = !value;
            SetSound(value);
        }
    }

    public void Initialize() => RestoreSettings();

    public void TemporaryMute()
    {
        SetMusic(false);
        SetSound(false);
    }

    public void RestoreSettings()
    {
        SetMusic(MusicEnabled);
        SetSound(SoundEnabled);
    }

    void SetMusic(bool isOn) => player.MusicVolume = isOn ? config.DefaultMusicVolume : config.MinMusicVolume;
    void SetSound(bool isOn) => player.EffectsVolume = isOn ? config.DefaultSfxVolume : config.MinSfxVolume;
}

namespace Dazidiro.Ui;

/// <summary>How loud music and effects are, switched on and off, from 0 to 1.</summary>
public interface IAudioConfig
{
    float DefaultMusicVolume { get; }
    float MinMusicVolume { get; }
    float DefaultSfxVolume { get; }
    float MinSfxVolume { get; }
}

public sealed record AudioConfig(float DefaultMusicVolume, float MinMusicVolume, float DefaultSfxVolume, float MinSfxVolume) : IAudioConfig;

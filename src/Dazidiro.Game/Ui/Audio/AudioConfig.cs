namespace Dazidiro.Ui;

/// <summary>How loud music and effects are when they are on, from 0 to 1.</summary>
public sealed record AudioConfig(float DefaultMusicVolume, float DefaultSfxVolume);

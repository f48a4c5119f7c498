namespace Dazidiro.Desktop.Interface;

/// <summary>A font as it lies on the disk. Heights are shares of the font size.</summary>
sealed record FontFile(byte[] Data, float Ascent, float LineHeight);

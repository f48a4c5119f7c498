namespace Dazidiro.Desktop.Interface;

/// <summary>A font as it lies on the disk. Heights are shares of the font size.</summary>
sealed record FontFile(byte[] Data, float Ascent, float LineHeight)
{
    public static FontFile Load(string name) => new(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "fonts", name + ".ttf")), 1900 / 2048f, 2400 / 2048f);
}

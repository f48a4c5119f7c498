namespace Dazidiro.Ui;

/// <summary>How the map shows a junkyard, and what is said there.</summary>
/// <param name="NameLoca">Term of its name.</param>
/// <param name="Palette">Colours of the land, by name.</param>
/// <param name="DazidiroImage">Key of its picture.</param>
/// <param name="IsAvailable">False for one that is written down before it is finished.</param>
/// <param name="DialogIdOnBeginning">Who greets the player there.</param>
/// <param name="DialogIdOnCompletion">Who says goodbye.</param>
public sealed record DazidiroMapSettings(
    string NameLoca, string Palette, string DazidiroImage, bool IsAvailable, int? DialogIdOnBeginning = null, int? DialogIdOnCompletion = null)
{
    public Rgba BackgroundOuterColor => Rgba.Lerp(Colours.Land, Colours.Cool, 0.35f);
    public Rgba BackgroundInnerColor => Rgba.Lerp(Colours.Yard, Rgba.White, 0.25f);

    Palette Colours => Common.Palette.Find(Palette) ?? throw new InvalidDataException($"There is no palette {Palette} for {NameLoca}");
}

/// <param name="Settings">By stage.</param>
/// <param name="DefaultData">For all others.</param>
public sealed record DazidiroMapSettingsLocalConfig(IReadOnlyDictionary<StageId, DazidiroMapSettings> Settings, DazidiroMapSettings DefaultData)
{
    public DazidiroMapSettings GetLocalData(StageId stageId) =>
        Settings.GetValueOrDefault(stageId) is { IsAvailable: true } settings ? settings : DefaultData;
}

public interface IDazidiroMapSettingsProvider
{
    DazidiroMapSettings Get(StageId stageId);
}

public sealed class DazidiroMapSettingsProvider(DazidiroMapSettingsLocalConfig config) : IDazidiroMapSettingsProvider
{
    public DazidiroMapSettings Get(StageId stageId) => config.GetLocalData(stageId);
}

using Dazidiro.Engine.Interface;

namespace Dazidiro.Seasons;

/// <summary>What a season looks like. Silver is silver and gold is gold in each of them; everything round the tracks changes.</summary>
/// <param name="Ground">Behind the ladder.</param>
/// <param name="Accent">Of stamps and of what is filled.</param>
/// <param name="Cloth">Two colours of the hem between picture and ladder.</param>
/// <param name="TitleLine">Round the letters of its name.</param>
public sealed record SeasonTheme(int Id, FourCornerColor Ground, FourCornerColor Accent, (FourCornerColor One, FourCornerColor Other) Cloth, Rgba TitleLine,
    bool IsDark = false)
{
    public static readonly SeasonTheme[] All =
    [
        new(0, FourCornerColor.Of(0xFFE9CF, 0xF6BE94), FourCornerColor.Of(0xB4569C, 0x85316E),
            (FourCornerColor.Of(0xF0675C, 0xD8473F), FourCornerColor.Of(0xFFFDF6, 0xF6E6D8)), Rgba.Of(0x7A2A62)),
        new(1, FourCornerColor.Of(0xE9FAE8, 0xA9E2C8), FourCornerColor.Of(0x5CCBA4, 0x2E9C80),
            (FourCornerColor.Of(0xFFE27A, 0xF9C840), FourCornerColor.Of(0xFFFFFF, 0xEAF8EC)), Rgba.Of(0x1E7A66)),
        new(2, FourCornerColor.Of(0x34478C, 0x141E48), FourCornerColor.Of(0xFFD35A, 0xF0982A),
            (FourCornerColor.Of(0xFFFFFF, 0xDCE8F8), FourCornerColor.Of(0xFFFFFF, 0xDCE8F8)), Rgba.Of(0x0E1638), IsDark: true),
    ];

    /// <summary>One that only a newer game knows looks like the first.</summary>
    public static SeasonTheme Of(ISeasonPassModel season) => All.ElementAtOrDefault((int)season.MetaModel.Theme) ?? All[0];

    public string Name => LocalizationService.Localize($"Name.Season.{Id}");

    /// <summary>Over the whole width at the top.</summary>
    public string Picture => $"Scene.Season.{Id}";
}

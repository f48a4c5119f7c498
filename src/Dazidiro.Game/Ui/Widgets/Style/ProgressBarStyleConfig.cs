using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Bars that mean the same look alike.</summary>
public enum MarkedProgressBarStyle
{
    Brown = 0,
    Silver = 1,
    Yellow = 2,

    /// <summary>On its way.</summary>
    Blue = 3,
    Purple = 4,

    /// <summary>Done.</summary>
    Green = 5,
}

/// <param name="Fill">What is reached.</param>
/// <param name="Pending">What is reached and not taken yet.</param>
public readonly record struct MarkedProgressBarStyleSettings(FourCornerColor Fill, FourCornerColor Pending);

public static class ProgressBarStyleConfig
{
    public static MarkedProgressBarStyleSettings GetStyleSetting(MarkedProgressBarStyle style) => style switch
    {
        MarkedProgressBarStyle.Brown => new(FourCornerColor.Of(0xC99062, 0x9A6238), UiStyle.Paper),
        MarkedProgressBarStyle.Silver => new(FourCornerColor.Of(0xF2F5FC, 0xC9D2E6), UiStyle.Paper),
        MarkedProgressBarStyle.Yellow => new(UiStyle.Amber, UiStyle.Paper),
        MarkedProgressBarStyle.Blue => new(UiStyle.Blue, UiStyle.Amber),
        MarkedProgressBarStyle.Purple => new(UiStyle.Purple, UiStyle.Amber),
        _ => new(UiStyle.Green, UiStyle.Amber),
    };

    /// <summary>For a task: blue on its way, green when it is done.</summary>
    public static FourCornerColor FillAt(float progress) =>
        GetStyleSetting(progress >= 1 ? MarkedProgressBarStyle.Green : MarkedProgressBarStyle.Blue).Fill;
}

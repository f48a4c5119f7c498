namespace Dazidiro.Ui;

/// <summary>How the bar of a station's workers looks: with their level it may change, so that one sees how far they have come.</summary>
/// <param name="ProgressBarStyleProgress">By level, the lowest first.</param>
public sealed record StationFrictionComponentVisualConfig(ProgressBarStyleProgressSetting[] ProgressBarStyleProgress)
{
    public MarkedProgressBarStyle GetProgressBarStyle(int level) =>
        Array.FindLast(ProgressBarStyleProgress, setting => setting.Level <= level)?.ProgressBarStyle ?? MarkedProgressBarStyle.Brown;
}

/// <param name="Level">From this one on.</param>
/// <param name="ProgressBarStyle">Until the next setting.</param>
public sealed record ProgressBarStyleProgressSetting(int Level, MarkedProgressBarStyle ProgressBarStyle);

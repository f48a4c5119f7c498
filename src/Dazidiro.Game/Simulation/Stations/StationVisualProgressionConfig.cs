namespace Dazidiro.Simulation;

/// <summary>From which level on a station looks grander, as fractions of its highest level.</summary>
public sealed record StationVisualProgressionConfig(StationVisualProgressionConfig.Settings[] ProgressionSettings)
{
    public sealed record Settings(StationType StationType, float[] Fractions);

    /// <summary>The look of a station, counted from 0: the first step whose part of the levels is not yet used up.</summary>
    public int GetProgressionIndex(StationType stationType, int level, int maxLevel)
    {
        var fractions = ProgressionSettings.FindByColumn(settings => settings.StationType, stationType)?.Fractions ?? [];
        return fractions.TryFindIndexOf(fraction => level <= fraction * maxLevel, out var index) ? index : Math.Max(0, fractions.Length - 1);
    }
}

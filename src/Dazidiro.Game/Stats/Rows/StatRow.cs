namespace Dazidiro.Stats;

/// <summary>What can be said of anything that has levels.</summary>
public struct StatRow : IStatRow
{
    public int OwnerId { get; set; }
    public double Current;

    /// <summary>A share of what is there.</summary>
    public double IncreasePerLevel;

    [StatRowMap(StatNames.Shared.Level)] public double Level;
}

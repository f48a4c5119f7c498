namespace Dazidiro.Stats;

/// <summary>
/// What a calculator knows of one owner: a small record whose fields hold the categories and stats that they are named
/// after. -1 as owner marks a free row.
/// </summary>
public interface IStatRow
{
    int OwnerId { get; set; }
}

/// <summary>Ties a field to a category or stat, in place of its name.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StatRowMapAttribute : Attribute
{
    public StatRowMapAttribute(StatCategory statCategory) => StatCategory = statCategory;
    public StatRowMapAttribute(StatName statName) => StatName = statName;

    public StatCategory? StatCategory { get; }
    public StatName? StatName { get; }
}

/// <summary>The general row.</summary>
public struct StatRow : IStatRow
{
    public int OwnerId { get; set; }
    public double Current, IncreasePerLevel;
    [StatRowMap(StatNames.Shared.Level)] public double Level;
}

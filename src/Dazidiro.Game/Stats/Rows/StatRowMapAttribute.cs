namespace Dazidiro.Stats;

/// <summary>Says which category or stat a field of a row holds. Without it, the field's name does.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StatRowMapAttribute : Attribute
{
    public StatRowMapAttribute(StatCategory statCategory) => StatCategory = statCategory;
    public StatRowMapAttribute(StatName statName) => StatName = statName;

    public StatCategory? StatCategory { get; }
    public StatName? StatName { get; }
}

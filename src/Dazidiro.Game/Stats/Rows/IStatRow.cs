namespace Dazidiro.Stats;

/// <summary>
/// What a calculator knows of one owner: a small record whose fields hold the categories and stats that they are named
/// after. -1 as owner marks a free row.
/// </summary>
public interface IStatRow
{
    int OwnerId { get; set; }
}

using static Dazidiro.Stats.OrlicketEditorHelpers;
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Stats;

/// <summary>Lets development tools look into the engine of the running game.</summary>
public sealed class OrlicketDebugModel
{
    public OrlicketDebugModel(IStatRegistry statRegistry)
    {
        StatRegistry = statRegistry;
        Instance = this;
    }

    /// <summary>Of the game that started last.</summary>
    public static OrlicketDebugModel? Instance { get; private set; }

    public IStatRegistry StatRegistry { get; }

    /// <summary>All stats that a filter like "(PickUpStation, *, UpgradeCost, Current)" lets through, a line for each.</summary>
    public IEnumerable<string> Find(string filterString)
    {
        var filter = ParseFilterString(filterString);
        return StatRegistry.AllStats.Values.Where(stat => filter.Matches(stat.Id)).Select(Describe);
    }

    public static string Describe(Stat stat) => $"{stat.Id} {FormatValue(stat.Value)}";

    /// <summary>Everything that has a level, a line for each: what it does, and what the next level adds to that.</summary>
    public IEnumerable<string> DescribeLevels()
    {
        var levels = StatRegistry.AllStats.Keys.Where(id => !id.IsReference && id is { StatName: Level, StatCategory: Current, OwnerId: >= 0 }).ToList();
        var owners = levels.Select(id => id.OwnerType).ToHashSet();
        var facts = StatRegistry.AllStats.Keys.Where(id => !id.IsReference && owners.Contains(id.OwnerType)
            && id.StatName != Level && id.StatCategory is Current or IncreasePerLevel).ToList();
        var capacity = levels.Concat(facts).Select(id => id.OwnerId + 1).DefaultIfEmpty().Max();
        var tables = new StatTablesCache<StatRow>(capacity, [.. facts.Select(id => id.StatName).Distinct()])
            .With(StatRegistry).Join(new(facts)).JoinLevel(new(levels), Level).Tables;
        return levels.Where(id => StatRegistry.GetValue(id) > 0).Select(id => $"{FormatHeader(StatLabels.GetStatOwnerLabel(id.OwnerType))} {id.OwnerId}, "
            + $"level {StatRegistry.GetValue(id):0}: " + string.Join(", ", tables[id.OwnerType]
                .Select(table => (Name: FormatHeader(StatLabels.GetStatNameLabel(id.OwnerType, table.Key)), Row: table.Value[id.OwnerId]))
                .Where(fact => fact.Row.Current != 0)
                .Select(fact => $"{fact.Name} {FormatValue(fact.Row.Current)}{fact.Row.IncreasePerLevel: +0.0%; -0.0%;''}")));
    }
}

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
        var filter = OrlicketEditorHelpers.ParseFilterString(filterString);
        return StatRegistry.AllStats.Values.Where(stat => filter.Matches(stat.Id)).Select(stat => $"{stat.Id} {OrlicketEditorHelpers.FormatValue(stat.Value)}");
    }
}

using System.ComponentModel;

namespace Dazidiro.Stats;

/// <summary>Looks up any number of the economy, and which calculators it comes from.</summary>
[Category("Stats")]
public sealed class StatsCheatContainer(OrlicketDebugModel stats, StatsDeepPredictor predictor, StatSystem system, ILogger logger) : ICheatContainer
{
    /// <summary>Owner, id, stat and category; "*" for any.</summary>
    [Sort(0)] public string Filter { get; set; } = "IdleCash, *, CashPerSecond, Total";

    [Sort(1)] public void LogStats() => Answer(_ => string.Join('\n', stats.Find(Filter)));

    /// <summary>From the last one back to those that read the balance.</summary>
    [Sort(2)] public void LogCalculators() => Answer(statId => $"{predictor.FindComputationSteps(statId)}");

    /// <summary>All that can be upgraded, with what it does now.</summary>
    [Sort(3)] public void LogLevels() => logger.Log(LogLevel.Information, string.Join('\n', stats.DescribeLevels().DefaultIfEmpty("Nothing has a level yet")));

    /// <summary>What a filter can be made of.</summary>
    [Sort(4)]
    public void LogWords() => logger.Log(LogLevel.Information, string.Join('\n', OrlicketEditorHelpers.GetAllStatOwners().Select(label =>
    {
        var owner = OrlicketEditorHelpers.ParseStatOwnerType(label);
        var (names, categories) = (OrlicketEditorHelpers.GetAllStatNames(owner), OrlicketEditorHelpers.GetAllStatCategories(owner));
        return $"{label}: {string.Join(", ", names)}; {string.Join(", ", categories)}";
    })));

    [Sort(5)] public bool ValidateCalculators { get => system.IsValidating; set => system.IsValidating = value; }

    void Answer(Func<StatId, string> find)
    {
        try
        {
            logger.Log(LogLevel.Information, find(OrlicketEditorHelpers.ParseFilterString(Filter)) is { Length: > 0 } found ? found : $"Nothing for {Filter}");
        }
        catch (FormatException e)
        {
            logger.Error(e.Message);
        }
    }
}

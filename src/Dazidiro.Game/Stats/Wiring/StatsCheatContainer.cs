using System.ComponentModel;

namespace Dazidiro.Stats;

/// <summary>Looks up any number of the economy, and which calculators it comes from.</summary>
[Category("Stats")]
public sealed class StatsCheatContainer(
    OrlicketDebugModel stats, StatsDeepPredictor predictor, StatSystem system, IStatCalculatorRegistry calculators, StatRegistryCache cache,
    IStatListenerRegistry listeners, ILogger logger, IDisposer disposer) : ICheatContainer
{
    readonly ICustomLifecycle following = CustomLifecycle.Create(disposer);

    /// <summary>Owner, id, stat and category; "*" for any. The words may be typed with a small letter first.</summary>
    [Sort(0)]
    public string Filter
    {
        get;
        set => field = value.Split(',', StringSplitOptions.TrimEntries).Select(word => word.FirstCharToUpper()).Join();
    } = "IdleCash, *, CashPerSecond, Total";

    [Sort(1)] public void LogStats() => Answer(_ => stats.Find(Filter).ToMultiLineString());

    /// <summary>Logs them whenever they are computed anew, after a change of the junkyard, too.</summary>
    [Sort(2)]
    public bool FollowStats
    {
        get;
        set
        {
            following.Reset();
            field = false;
            if (value) Answer(filter =>
            {
                StatId[] found = [.. stats.StatRegistry.AllStats.Keys.Where(filter.Matches)];
                foreach (var statId in found) Follow(statId);
                field = found.Length > 0;
                return field ? $"Following {found.Length}" : "";
            });
        }
    }

    /// <summary>From the last one back to those that read the balance.</summary>
    [Sort(3)] public void LogCalculators() => Answer(statId => $"{predictor.FindComputationSteps(statId)}");

    /// <summary>Who works when one of them changes, with each of his filters that lets them through.</summary>
    [Sort(4)]
    public void LogReaders() => Answer(statId => calculators.RegisteredCalculators.SelectMany(calculator => calculator.Filters
        .Where(filter => filter.Matches(statId))
        .Select(filter => $"{calculator.GetType().Name} reads {filter.RequiredStatId}, {filter.Filter(cache).Count} now")).ToMultiLineString());

    /// <summary>All that can be upgraded, with what it does now.</summary>
    [Sort(5)] public void LogLevels() => logger.Log(LogLevel.Information, stats.DescribeLevels().DefaultIfEmpty("Nothing has a level yet").ToMultiLineString());

    /// <summary>What a filter can be made of.</summary>
    [Sort(6)]
    public void LogWords() => logger.Log(LogLevel.Information, OrlicketEditorHelpers.GetAllStatOwners().ToMultiLineString(label =>
    {
        var owner = OrlicketEditorHelpers.ParseStatOwnerType(label);
        var (names, categories) = (OrlicketEditorHelpers.GetAllStatNames(owner), OrlicketEditorHelpers.GetAllStatCategories(owner));
        return $"{label}: {string.Join(", ", names)}; {string.Join(", ", categories)}";
    }));

    [Sort(7)] public bool ValidateCalculators { get => system.IsValidating; set => system.IsValidating = value; }

    /// <summary>Each at most once a second: a held button changes them all the time.</summary>
    void Follow(StatId statId) => listeners.RegisterOneTimeUseListener(statId).AddTo(following).Value.SelectNonNullValue()
        .ThrottleSinceLast(TimeSpan.FromSeconds(1), MainThread.UnscaledScheduler)
        .Subscribe(value => logger.Log(LogLevel.Information, OrlicketDebugModel.Describe(new(statId, value)))).AddTo(following);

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

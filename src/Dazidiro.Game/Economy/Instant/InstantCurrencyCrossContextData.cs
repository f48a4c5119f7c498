namespace Dazidiro.Economy;

/// <summary>What an offer remembers from level to level: when it may come again, and how often it came since the start of the game.</summary>
public interface IInstantCurrencyCrossContextData
{
    int WatchesSinceSessionStart { get; set; }
    int DisplaysSinceSessionStart { get; set; }

    /// <summary>For stages that have had no offer yet.</summary>
    void SetInitialDisplayTime(DateTime initialDisplayTime);
    DateTime GetNextDisplayTimeForStageSubtype(int stageSubtype);
    void SetNextDisplayTimeForStageSubtype(int stageSubtype, DateTime nextTime);
}

public sealed class InstantCurrencyCrossContextData : IInstantCurrencyCrossContextData
{
    readonly Dictionary<int, DateTime> nextDisplayTimes = [];
    DateTime initialDisplayTime;

    public int WatchesSinceSessionStart { get; set; }
    public int DisplaysSinceSessionStart { get; set; }

    public void SetInitialDisplayTime(DateTime initialDisplayTime) => this.initialDisplayTime = initialDisplayTime;
    public DateTime GetNextDisplayTimeForStageSubtype(int stageSubtype) => nextDisplayTimes.GetOrAdd(stageSubtype, () => initialDisplayTime);
    public void SetNextDisplayTimeForStageSubtype(int stageSubtype, DateTime nextTime) => nextDisplayTimes[stageSubtype] = nextTime;
}

using System.Globalization;
using System.Reactive.Linq;
using System.Text;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;

namespace Dazidiro.Cheats;

/// <summary>How long each level took, from the wish to go there until all its services had started.</summary>
public interface ILoadingTimeProfiler
{
    void OnInitStart();
    void OnInitEnd();

    /// <summary>All so far, one a line, in seconds.</summary>
    string ToCsvString();

    void TrackLoadingTime(string levelId);
}

public sealed class LoadingTimeProfiler : ILoadingTimeProfiler
{
    const string Delimiter = ";", FirstItem = "App Launch";

    readonly List<LoadingTimeItem> items = [];
    readonly GameClock clock;

    public LoadingTimeProfiler(ILevelSwitchAnalyticsEventSource levels, GameClock clock, IDisposer disposer)
    {
        this.clock = clock;
        items.Add(new(FirstItem, TimeSpan.Zero));
        levels.OnLevelChanged.Skip(1).Subscribe(change => TrackLoadingTime(change.To.ToString())).AddTo(disposer); // the first belongs to the launch
    }

    public void TrackLoadingTime(string levelId) => items.Add(new(levelId, clock.Monotonic));
    public void OnInitStart() => items[^1].InitStartedAt = clock.Monotonic;
    public void OnInitEnd() => items[^1].EndedAt = clock.Monotonic;

    public string ToCsvString()
    {
        var table = new StringBuilder().AppendLine(string.Join(Delimiter, "LevelId", "TotalSeconds", "InstallSeconds", "InitSeconds"));
        foreach (var item in items)
            table.AppendLine(string.Join(Delimiter, item.LevelId, Seconds(item.StartedAt, item.EndedAt), Seconds(item.StartedAt, item.InitStartedAt),
                Seconds(item.InitStartedAt, item.EndedAt)));
        return table.ToString();
    }

    /// <summary>0 as long as it has not ended.</summary>
    static string Seconds(TimeSpan start, TimeSpan end) => Math.Max(0, (end - start).TotalSeconds).ToString("N3", CultureInfo.InvariantCulture);

    sealed record LoadingTimeItem(string LevelId, TimeSpan StartedAt)
    {
        public TimeSpan InitStartedAt { get; set; }
        public TimeSpan EndedAt { get; set; }
    }
}

/// <summary>Bound before all that belongs to the level itself, so that it is also made before it.</summary>
public sealed class LoadingTimeInstaller(IBuildInfoProvider buildInfoProvider) : DebugInstaller(buildInfoProvider)
{
    protected override void Install(Binder binder)
    {
        binder.Bind<StartInitMarker>().Order(StartInitMarker.KExecutionOrder).Eager();
        binder.Bind<EndInitMarker>().Order(EndInitMarker.KExecutionOrder);
    }
}

sealed class StartInitMarker
{
    public const int KExecutionOrder = -1000;

    public StartInitMarker(ILoadingTimeProfiler profiler) => profiler.OnInitStart();
}

sealed class EndInitMarker(ILoadingTimeProfiler profiler) : IInitializable
{
    public const int KExecutionOrder = 1000;

    public void Initialize() => profiler.OnInitEnd();
}

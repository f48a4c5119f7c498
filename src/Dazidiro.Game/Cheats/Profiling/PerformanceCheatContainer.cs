using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using Dazidiro.Frame;

namespace Dazidiro.Cheats;

/// <summary>Where time goes. Tables lie in the folder "Reports" of the profile.</summary>
[Category("Performance")]
public sealed class PerformanceCheatContainer(
    ILoadingTimeProfiler loadingTimes, AppStartMetricsProvider start, IDebugConsole console, DebugIO files, ILogger logger) : ICheatContainer, IDisposable
{
    PerformanceTest? lookups;

    /// <summary>Entity systems, stat engine, and who hears of what happens in the junkyard.</summary>
    [Sort(1)] public bool MeasureFrame { get => AutoProfilerMarker.IsMeasuring; set => AutoProfilerMarker.IsMeasuring = value; }

    [Sort(2)]
    public void LogFrame() => logger.Log(LogLevel.Information,
        AutoProfilerMarker.GetReport() is { Length: > 0 } report ? report : "The frame is not measured");

    /// <summary>How long a sheet is in which <see cref="TestLookups"/> looks for rows.</summary>
    [Sort(3), Range(1, 100_000)] public int ArrayLength { get; set; } = 1000;

    /// <summary>Which way to find a row is the quickest: measures the frame with all of them in it.</summary>
    [Sort(4)]
    public bool TestLookups
    {
        get => lookups is not null;
        set
        {
            lookups?.Dispose();
            lookups = value ? new(ArrayLength) : null;
            MeasureFrame |= value;
        }
    }

    /// <summary>Time, garbage and heap of every option that is used from now on.</summary>
    public bool MeasureOptions { get => console.IsMeasuring; set => console.IsMeasuring = value; }

    /// <summary>All that was measured so, each as it was the last time.</summary>
    public void ReportOptions()
    {
        string[] lines = [.. ProcedureProfiler.Entries.Values.OrderBy(entry => entry.Id).SelectMany(entry => entry.ToCSV().Split('\n')).Distinct()];
        if (lines.Length == 0) logger.Log(LogLevel.Information, "No option is measured");
        else files.WriteTable(lines.ToMultiLineString(), "Options");
    }

    public void ReportLoadingTimes()
    {
        IEnumerable<(string Name, double Ms)> parts =
        [
            ("Splash Screen", start.SplashScreenTimeMs), ("Privacy Flow", start.PrivacyFlowTimeMs), ("Loading Screen", start.LoadingScreenTimeMs),
            .. start.Scenes.Select(load => ($"{load.Scene}{(load.IsFirst ? ", first time" : "")}", load.Took.TotalMilliseconds)),
        ];
        var table = loadingTimes.ToCsvString()
            + string.Concat(parts.Select(part => FormattableString.Invariant($"{part.Name};{part.Ms / 1000:N3}{Environment.NewLine}")))
            + FormattableString.Invariant($"Memory After Start (MB);{start.TotalMemoryUsageMb:N1}{Environment.NewLine}");
        files.WriteTable(table, "Loading Times");
        logger.Log(LogLevel.Information, table);
    }

    void IDisposable.Dispose() => lookups?.Dispose();
}

using System.Diagnostics;

namespace Dazidiro.Foundation;

/// <summary>
/// What the parts of a frame cost: <c>Begin("Name")</c> before one, <c>End()</c> behind it; one may lie in another. Measured only
/// while somebody wants to know: otherwise both calls cost next to nothing.
/// </summary>
public static class AutoProfilerMarker
{
    static readonly Dictionary<string, Part> profilerMarkers = [];
    static readonly Stack<(Part Part, long Start)> markerStack = [];
    static long firstFrame, currentFrame;

    /// <summary>Switched on, it starts afresh.</summary>
    public static bool IsMeasuring
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            markerStack.Clear();
            if (!value) return;
            profilerMarkers.Clear();
            firstFrame = MainThread.FrameCount;
        }
    }

    public static void Begin(string profilerKey)
    {
        if (!IsMeasuring) return;
        if (MainThread.FrameCount != currentFrame) markerStack.Clear(); // what has failed never came to its end
        currentFrame = MainThread.FrameCount;
        markerStack.Push((profilerMarkers.AddOrGet(profilerKey), Stopwatch.GetTimestamp()));
    }

    public static void End()
    {
        if (markerStack.TryPop(out var begun)) begun.Part.Add(Stopwatch.GetElapsedTime(begun.Start).TotalMicroseconds);
    }

    /// <summary>A line for each part, the dearest first.</summary>
    public static string GetReport()
    {
        var frames = Math.Max(1, MainThread.FrameCount - firstFrame);
        return profilerMarkers.OrderByDescending(marker => marker.Value.Total).ToMultiLineString(marker => FormattableString.Invariant(
            $"{marker.Key}: {marker.Value.Total / frames:N1} µs a frame, at most {marker.Value.Longest:N0} µs at once"));
    }

    sealed class Part
    {
        public double Total { get; private set; }
        public double Longest { get; private set; }

        public void Add(double microseconds) => (Total, Longest) = (Total + microseconds, Math.Max(Longest, microseconds));
    }
}

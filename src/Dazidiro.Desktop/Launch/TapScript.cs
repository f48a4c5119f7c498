using System.Diagnostics;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;

namespace Dazidiro.Desktop.Launch;

/// <summary>The taps of --tap, one after another. One that names something waits until it can be tapped.</summary>
/// <param name="options">Which ones.</param>
/// <param name="finger">Taps.</param>
/// <param name="loadingScreen">Behind which hardly anything can be tapped, but what the first start asks. The gallery has none.</param>
sealed class TapScript(LaunchOptions options, Finger finger, ILoadingScreenModel? loadingScreen)
{
    static readonly TimeSpan Between = TimeSpan.FromSeconds(0.7), Patience = TimeSpan.FromSeconds(30), LongestLoading = TimeSpan.FromMinutes(5);

    readonly Queue<string> taps = new(options.Taps);
    long last = Stopwatch.GetTimestamp(), loaded;

    public bool IsDone => taps.Count == 0;

    /// <exception cref="LaunchException">What should be tapped has not turned up.</exception>
    public void Run()
    {
        var waited = Stopwatch.GetElapsedTime(last);
        var isLoading = loadingScreen is { IsOffloading: true };
        if (isLoading) loaded = Stopwatch.GetTimestamp();
        if (IsDone || waited < Between) return;
        try
        {
            if (LaunchOptions.Place(taps.Peek()) is { } place) finger.Tap(place);
            else finger.Tap(taps.Peek());
            taps.Dequeue();
            last = Stopwatch.GetTimestamp();
        }
        catch (Exception e) when (e is ArgumentException or InvalidOperationException)
        {
            if (isLoading ? waited > LongestLoading : waited > Patience && Stopwatch.GetElapsedTime(loaded) > Patience)
                throw new LaunchException($"{e.Message}. These can be tapped now: {string.Join(", ", finger.Tappable)}");
        }
    }
}

using System.Diagnostics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Desktop.Launch;

/// <summary>The taps of --tap, one after another. One that names something waits until it can be tapped.</summary>
sealed class TapScript(LaunchOptions options, Finger finger)
{
    static readonly TimeSpan Between = TimeSpan.FromSeconds(0.7), Patience = TimeSpan.FromSeconds(30);

    readonly Queue<string> taps = new(options.Taps);
    long last = Stopwatch.GetTimestamp();

    public bool IsDone => taps.Count == 0;

    /// <exception cref="LaunchException">What should be tapped has not turned up.</exception>
    public void Run()
    {
        var waited = Stopwatch.GetElapsedTime(last);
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
            if (waited > Patience) throw new LaunchException($"{e.Message}. These can be tapped now: {string.Join(", ", finger.Tappable)}");
        }
    }
}

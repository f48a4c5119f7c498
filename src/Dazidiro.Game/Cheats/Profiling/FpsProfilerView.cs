using Dazidiro.Engine.Interface;

namespace Dazidiro.Cheats;

/// <summary>One line: pictures in a second now, and over the last minute. Nothing is measured while it is hidden.</summary>
public sealed class FpsProfilerView(IFpsProfiler profiler, string build)
    : Label("", new TextStyle(22) { Font = FontFace.Medium, Color = new(0, 1, 0, 0.7f), OutlineWidth = 0.2f })
{
    readonly TextBuffer text = new(96); // garbage of its own would change what it measures
    IDisposable? measuring;
    (int, int, int, int) shown = (-1, 0, 0, 0);

    protected override void OnEnabled() => measuring = profiler.Run();
    protected override void OnDisabled() => measuring?.Dispose();

    protected override void OnUpdate()
    {
        var now = (profiler.CurrentFps, profiler.AverageFps, profiler.MinFps, profiler.MaxFps);
        if (now == shown) return;
        shown = now;
        text.Clear().Number(now.CurrentFps).String(" | AVG: ").Number(now.AverageFps).String(" | MIN: ").Number(now.MinFps)
            .String(" | MAX: ").Number(now.MaxFps).String(" | BUILD: ").String(build);
        SetText(text.Buffer.AsSpan(0, text.CurrentIndex));
    }
}

namespace Dazidiro.Engine.Tweens;

/// <summary>All tweens that run, whoever started them. The frame moves them on; what starts meanwhile waits for the next one.</summary>
static class TweenRunner
{
    static readonly List<Tween> Running = [];
    static readonly Predicate<Tween> HasStopped = static tween => !tween.IsPlaying;

    public static void Add(Tween tween)
    {
        if (!Running.Contains(tween)) Running.Add(tween);
    }

    public static void Advance(float scaled, float unscaled)
    {
        for (int i = 0, count = Running.Count; i < count; i++)
        {
            var tween = Running[i];
            if (!tween.IsPlaying) continue;
            try
            {
                tween.Advance(tween.IsUnscaled ? unscaled : scaled);
            }
            catch (Exception e)
            {
                // What fails once would fail in every frame.
                MainThread.Report(e);
                tween.Kill();
            }
        }
        Running.RemoveAll(HasStopped);
    }

    /// <summary>A fresh start for the next game in this process.</summary>
    public static void Reset() => Running.Clear();
}

/*
 * Turns the milestones of the start into times and a memory figure. Callers report each milestone
 * to MarkProgressionMilestone as it happens, which stops one watch and sets another going. The
 * splash screen has to be reported first, since it starts the loading watch that the privacy flow
 * later halts and resumes. A figure stays 0 until its milestone has come.
 */
using Dazidiro.Engine.Time;

namespace Dazidiro.Frame;

public enum AppStartProgression
{
    SplashScreenFinisished = 0,
    PrivacyFlowStarted = 1,
    PrivacyFlowFinished = 2,
    LoadingScreenStarted = 3,
    LoadingScreenFinished = 4,
}

/// <param name="Took">From the start of the program until there was a game.</param>
public sealed record ProgramStart(TimeSpan Took);

/// <summary>How long the parts of the start take. While the player is asked something, the time for loading stands still.</summary>
public sealed class AppStartMetricsProvider(GameClock clock, ILogger logger, ProgramStart? program = null)
{
    const double BYTES_IN_MB = 1024 * 1024;

    readonly Watch loading = new(clock), privacyFlow = new(clock);
    readonly ReactiveCollection<SceneLoad> scenes = [];

    /// <summary>Until there is a picture of ours, and the others after it.</summary>
    public float SplashScreenTimeMs { get; private set; }
    public float PrivacyFlowTimeMs { get; private set; }
    public float LoadingScreenTimeMs { get; private set; }

    /// <summary>Of all objects, as soon as the player sees his junkyard.</summary>
    public double TotalMemoryUsageMb { get; private set; }

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyReactiveCollection<SceneLoad> Scenes => scenes;

    public void AddScene(SceneLoad load) => scenes.Add(load);

    public void MarkProgressionMilestone(AppStartProgression milestone)
    {
        switch (milestone)
        {
            case AppStartProgression.SplashScreenFinisished:
                // While the privacy flow runs the loading watch stands still, so the recorded time
                // is checked as well. A repeated call keeps the first value.
                if (SplashScreenTimeMs > 0 || loading.IsRunning)
                {
                    logger.Error("[APP METRICS] Stopwatch is already running! "
                        + "MarkBlackScreenTime should only be called once and right after the first scene loads.");
                    return;
                }
                // With 800 ms for the program start and 1200 ms on the clock, this gives 2000 ms.
                // Without a ProgramStart only the clock counts.
                SplashScreenTimeMs = Tell("Splash screen", clock.Monotonic + (program?.Took ?? TimeSpan.Zero));
                loading.Start();
                break;
            case AppStartProgression.PrivacyFlowStarted:
                loading.Stop();
                privacyFlow.Restart();
                break;
            case AppStartProgression.PrivacyFlowFinished:
                // Start keeps what was gathered before the privacy flow, where Restart would drop
                // it.
                loading.Start();
                PrivacyFlowTimeMs = Finish(privacyFlow, "Privacy flow");
                break;
            case AppStartProgression.LoadingScreenStarted:
                // Drops the time gathered since the splash screen, so the loading time counts from
                // here.
                loading.Restart();
                break;
            case AppStartProgression.LoadingScreenFinished:
                LoadingScreenTimeMs = Finish(loading, "Loading screen");
                // Without a forced collection the start isn't held up, but garbage not yet
                // collected is counted too.
                TotalMemoryUsageMb = GC.GetTotalMemory(forceFullCollection: false) / BYTES_IN_MB;
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(milestone), milestone, "The start has no such moment");
        }
    }

    float Finish(Watch watch, string what)
    {
        if (watch.IsRunning)
        {
            watch.Stop();
            return Tell(what, watch.Elapsed);
        }
        logger.Error("[APP METRICS] {0} stopwatch stopped before it started. Please check order of events!", what);
        return 0;
    }

    float Tell(string what, TimeSpan time)
    {
        logger.Log(LogLevel.Information, "[APP METRICS] {0} time measured: {1} ms.", null, [what, (float)time.TotalMilliseconds]);
        return (float)time.TotalMilliseconds;
    }

    sealed class Watch(GameClock clock)
    {
        TimeSpan before, start;

        public bool IsRunning { get; private set; }
        /// <summary>
        /// With 2 s gathered before, started at 10 s and read at 13 s, this gives 5 s.
        /// </summary>
        public TimeSpan Elapsed => IsRunning ? before + clock.Monotonic - start : before;

        public void Start()
        {
            // A running watch keeps its start, else the time since then would be lost.
            if (!IsRunning) (start, IsRunning) = (clock.Monotonic, true);
        }

        /// <summary>
        /// Elapsed is read before IsRunning changes, so the current stretch is included. Stopping
        /// twice adds nothing.
        /// </summary>
        public void Stop() => (before, IsRunning) = (Elapsed, false);

        public void Restart() => (before, start, IsRunning) = (TimeSpan.Zero, clock.Monotonic, true);
    }
}

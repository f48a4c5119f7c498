/*
 * Measures the phases of the app's start on a clock that moves only when the test advances it.
 * Milestones are marked in turn, and the provider makes milliseconds of the time between them.
 * Marked out of turn, they are logged as errors and leave the times at zero.
 */
using Dazidiro.Engine.Time;
using Dazidiro.Testing;
using Dazidiro.Tests;

namespace Dazidiro.Frame.Tests;

public sealed class AppStartMetricsTests
{
    [Fact]
    public void Loading_stands_still_while_the_player_is_asked()
    {
        var time = new HandTurnedTime(PlayedGame.FirstMorning);
        var metrics = new AppStartMetricsProvider(new(time), new TestLogger(), new ProgramStart(TimeSpan.FromSeconds(0.5)));
        // The splash counts from the program's start: 0.5 + 0.25 seconds are 750 ms. Loading runs
        // for 1 second before the privacy question and 2 after it, 3000 ms together; the 1.5 in
        // between belong to the question alone.
        After(0.25, AppStartProgression.SplashScreenFinisished);
        After(1, AppStartProgression.PrivacyFlowStarted);
        After(1.5, AppStartProgression.PrivacyFlowFinished);
        After(2, AppStartProgression.LoadingScreenFinished);
        Assert.Equal((750, 1500, 3000), (metrics.SplashScreenTimeMs, metrics.PrivacyFlowTimeMs, metrics.LoadingScreenTimeMs));

        void After(double seconds, AppStartProgression milestone)
        {
            time.Advance(TimeSpan.FromSeconds(seconds));
            metrics.MarkProgressionMilestone(milestone);
        }
    }

    [Fact]
    public void What_comes_out_of_order_is_said_and_counts_nothing()
    {
        var log = new TestLogger();
        var metrics = new AppStartMetricsProvider(new(new HandTurnedTime(PlayedGame.FirstMorning)), log);
        // Nothing has been started that these could finish, so each of the three adds one error
        // and no time.
        metrics.MarkProgressionMilestone(AppStartProgression.LoadingScreenFinished);
        metrics.MarkProgressionMilestone(AppStartProgression.PrivacyFlowFinished);
        metrics.MarkProgressionMilestone(AppStartProgression.SplashScreenFinisished); // loading goes on by now
        Assert.Equal((0, 0, 0), (metrics.SplashScreenTimeMs, metrics.PrivacyFlowTimeMs, metrics.LoadingScreenTimeMs));
        Assert.Equal(3, log.Errors.Count);
    }
}

/*
 * Tests that RivuletDispatcher turns the pauses and the end of a FrameLoop into streams and runs
 * routines on its frames. The loop stands on a hand-turned clock, so nothing happens until a test
 * calls it, and both tests read the outcome from the shared log.
 */
using System.Collections;
using Dazidiro.Engine.Time;

namespace Dazidiro.Common.Tests;

public class RivuletDispatcherTests
{
    readonly FrameLoop loop = new(new(new HandTurnedTime(DateTimeOffset.UnixEpoch)));
    readonly List<string> log = [];

    [Fact]
    public void Pauses_and_the_end_are_streams()
    {
        var dispatcher = new RivuletDispatcher(loop);
        dispatcher.OnAppPause().Subscribe(paused => log.Add($"{paused}"));
        dispatcher.OnAppPauseEnter().Subscribe(() => log.Add("enter"));
        dispatcher.OnAppPauseLeave().Subscribe(() => log.Add("leave"));
        dispatcher.OnAppQuit().Subscribe(() => log.Add("quit"));
        loop.Pause(true);
        loop.Pause(false);
        loop.Quit();
        Assert.Equal(["True", "enter", "False", "leave", "quit"], log);
    }

    [Fact]
    public void A_routine_takes_a_step_in_each_frame_or_waits_for_its_task()
    {
        var done = new TaskCompletionSource();
        new RivuletDispatcher(loop).StartRoutine(Steps());
        // The routine runs up to its first yield within StartRoutine, before a frame has passed.
        Assert.Equal(["1"], log);
        Assert.Equal("2", AfterFrame());
        // A second frame leaves the log at 2, because the routine now waits for the task and not
        // for a frame.
        Assert.Equal("2", AfterFrame());
        done.SetResult();
        Assert.Equal("3", AfterFrame());
        // One more frame after the end shows that a finished routine adds nothing.
        AfterFrame();
        Assert.Equal(["1", "2", "3"], log);

        IEnumerator Steps()
        {
            log.Add("1");
            yield return null;
            log.Add("2");
            yield return done.Task;
            log.Add("3");
        }

        // Runs a single frame and returns the latest entry, which is an old one if the routine did
        // not move.
        string AfterFrame()
        {
            loop.Run(FrameLoop.LengthOf(1));
            return log[^1];
        }
    }
}

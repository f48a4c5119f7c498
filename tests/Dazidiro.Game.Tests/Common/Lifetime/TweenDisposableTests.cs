/*
 * Tests how tweens end: by running out, through the scope they belong to, through their disposable
 * or while being awaited. The loop runs on a hand-turned clock, so the tween of one second moves
 * only when a test runs the loop. The field value shows how far it came and the log whether it
 * completed.
 */
using System.Reactive.Disposables;
using Dazidiro.Engine.Time;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Common.Tests;

public class TweenDisposableTests
{
    readonly FrameLoop loop = new(new(new HandTurnedTime(DateTimeOffset.UnixEpoch)));
    readonly DisposalScope scope = new();
    readonly List<string> log = [];
    float value;

    [Fact]
    public void The_end_of_a_tween_ends_what_belongs_to_its_run()
    {
        var tween = Tween();
        var disposable = tween.ToDisposable();
        disposable.Add(Disposable.Create(() => log.Add("run")));
        // Runs past the one second of the tween, so run is disposed right after completed. What is
        // added later is disposed at once, and the explicit Dispose adds nothing.
        loop.Run(TimeSpan.FromSeconds(1.1));
        disposable.Add(Disposable.Create(() => log.Add("late")));
        disposable.Dispose();
        Assert.Equal(["completed", "run", "late"], log);
        Assert.False(disposable.TweenIsActive);
        Assert.True(((ICancelable)disposable).IsDisposed); // its scope lets it go
    }

    [Fact]
    public void A_scope_brings_its_tweens_to_their_end_and_a_disposable_stops_them()
    {
        Tween().AddTo(scope);
        loop.Run(TimeSpan.FromSeconds(0.5));
        // Halfway through, the scope makes the tween jump to 1 and complete, unlike the disposable
        // below, which leaves the value where it is and logs no second completion.
        scope.Dispose();
        Assert.Equal((1f, "completed"), (value, Assert.Single(log)));

        var stopped = Tween().ToDisposable();
        loop.Run(TimeSpan.FromSeconds(0.5));
        stopped.Dispose();
        Assert.InRange(value, 0.1f, 0.9f);
        Assert.Single(log);
    }

    [Fact]
    public void Whoever_waits_for_a_tween_goes_on_when_its_scope_ends()
    {
        var waits = 0;
        loop.Do(() => Wait().Forget());
        loop.Run(TimeSpan.FromSeconds(1.1));
        Assert.Equal(1, waits);

        loop.Do(() => Wait().Forget());
        loop.Run(TimeSpan.FromSeconds(0.5));
        scope.Dispose();
        // The waiter goes on by the end of this frame. Under PlayAsync the end of the scope stops
        // the tween midway, where AddTo would have finished it.
        loop.Run(FrameLoop.LengthOf(1));
        Assert.Equal(2, waits);
        Assert.InRange(value, 0.1f, 0.9f);

        async Task Wait()
        {
            await Tween().PlayAsync(scope);
            waits++;
        }
    }

    Tween Tween() => Change.Run(0f, 1f, 1, next => value = next).OnCompleted(() => log.Add("completed"));
}

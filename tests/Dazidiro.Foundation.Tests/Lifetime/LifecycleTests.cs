/*
 * Checks who ends disposable items and when: scopes, lifecycles that can be emptied repeatedly,
 * and countdowns. Items made by Item write their name to ended when disposed, and failures arrive
 * in reported through MainThread.Failed. MainThread is static, so the constructor resets it for
 * each test, with a clock that stands still; Pass moves the scheduler instead of real waiting.
 */
using System.Reactive.Disposables;

namespace Dazidiro.Foundation.Tests;

public class LifecycleTests
{
    readonly List<string> ended = [];
    readonly List<Exception> reported = [];
    readonly DisposalScope parent = new();

    public LifecycleTests()
    {
        MainThread.Reset(() => DateTimeOffset.UnixEpoch);
        MainThread.Failed += reported.Add;
    }

    [Fact]
    public void A_scope_ends_all_its_items_in_order_even_if_one_fails()
    {
        parent.Add(Item("a"));
        parent.OnDisposal(() => throw new InvalidOperationException());
        parent.Add(Item("b"));
        var flow = parent.CreateCancellationTokenSource();
        // Taken before the disposal, because a disposed CancellationTokenSource throws when asked
        // for its Token.
        var token = flow.Token;

        // The failure of the middle item goes to MainThread.Failed instead of the caller, so b
        // still ends. The second disposal repeats nothing, and an item that comes late ends
        // without another one.
        parent.Dispose();
        parent.Dispose();
        parent.Add(Item("late"));

        Assert.Equal(["a", "b", "late"], ended);
        Assert.Single(reported);
        Assert.True(token.IsCancellationRequested);
    }

    [Fact]
    public void A_lifecycle_is_emptied_again_and_again_until_its_parent_ends()
    {
        var lifecycle = CustomLifecycle.Create(parent);
        // Resetting an empty lifecycle does nothing, and a reset lets go of its items, so the
        // repeated one below doesn't end them twice.
        lifecycle.Reset();
        lifecycle.Add(Item("a"));
        lifecycle.Add(Item("b"));
        lifecycle.Reset();
        lifecycle.Reset();
        Assert.Equal(["a", "b"], ended);

        lifecycle.Add(Item("c"));
        // The end of the parent ends the content too, and the lifecycle can't hold on to d
        // afterwards.
        parent.Dispose();
        lifecycle.Add(Item("d"));
        lifecycle.Reset();
        Assert.Equal(["a", "b", "c", "d"], ended);
        Assert.Throws<InvalidOperationException>(() => lifecycle.SetParentDisposer(parent));
    }

    [Fact]
    public void A_countdown_delays_the_reset_and_starts_anew_each_time()
    {
        var lifecycle = new CountdownLifecycle(60, MainThread.Scheduler, parent);
        lifecycle.Add(Item("content"));

        // This reset would be due at 60. The one at 30 moves it to 90, so nothing has happened at
        // 70 and the content ends at exactly 90.
        lifecycle.Reset();
        Pass(30);
        lifecycle.Reset();
        Pass(40);
        Assert.False(lifecycle.IsReset);
        Pass(20);
        Assert.True(lifecycle.IsReset);
        Assert.Equal(["content"], ended);

        lifecycle.Add(Item("kept"));
        lifecycle.Reset();
        // Cancelling drops only the pending reset: the content stays, however long, until a reset
        // is asked for again.
        lifecycle.CancelCountdown();
        Pass(100);
        Assert.False(lifecycle.IsReset);
        lifecycle.ResetImmediately();
        Assert.Equal(["content", "kept"], ended);
    }

    [Fact]
    public void A_long_lived_scope_lets_go_of_what_has_ended()
    {
        var level = new ReactiveProperty<int>(0);
        WeakReference subscription = AddAndEnd(() => level.Subscribe(_ => { })), scope = AddAndEnd(() => new DisposalScope());
        // The many further items make the test hold for a scope that clears out ended ones only
        // now and then as it grows.
        for (var i = 0; i < 1000; i++) AddAndEnd(() => new DisposalScope());
        GC.Collect();
        Assert.False(subscription.IsAlive);
        Assert.False(scope.IsAlive);

        // Creates and ends the item in a method of its own, so that no local of the test keeps it
        // alive through the collection.
        WeakReference AddAndEnd(Func<IDisposable> make)
        {
            var item = make().AddTo(parent);
            item.Dispose();
            return new(item);
        }
    }

    [Fact]
    public void Whoever_looks_for_leaks_sees_which_lifecycles_live_and_who_fills_them()
    {
        CustomLifecycleDebug.IsTracking = true;
        try
        {
            using var level = new DisposalScope();
            // Two lifecycles under level and one under parent make the count of 3. After the end
            // of level only the parent's is left.
            for (var i = 0; i < 2; i++) Item("a").AddTo(CustomLifecycle.Create(level));
            CustomLifecycle.Create(parent);
            Assert.StartsWith("CustomLifecycle ChildCount: 3\n", CustomLifecycleDebug.GetReport());
            Assert.Matches(@"CustomLifecycle_LifecycleTests\.cs:\d+:1\t", CustomLifecycleDebug.GetReport());

            level.Dispose();
            Assert.Equal("CustomLifecycle ChildCount: 1\n", CustomLifecycleDebug.GetReport());
            Assert.Equal(["a", "a"], ended);
        }
        finally
        {
            // The switch is static and would otherwise stay on for other tests, even after a
            // failed assertion.
            CustomLifecycleDebug.IsTracking = false;
        }
    }

    IDisposable Item(string name) => Disposable.Create(() => ended.Add(name));

    static void Pass(double seconds) => MainThread.Scheduler.Advance(TimeSpan.FromSeconds(seconds));
}

/*
 * Pins down what a ReactiveProperty tells its subscribers: on subscribing, on a set, on a set from
 * inside a notification and when a subscriber throws. The tests compare whole lists of what was
 * heard, so a value too many fails like a missing one. Failures that do not come back to the
 * caller arrive at the static MainThread.Failed, so the tests about them reset MainThread and hook
 * that event first.
 */
using System.Reactive.Linq;

namespace Dazidiro.Foundation.Tests;

public class ReactivePropertyTests
{
    [Fact]
    public void A_subscriber_hears_at_once_what_the_property_began_with()
    {
        List<bool?> heard = [];
        // The lambda widens bool to bool?; the method group heard.Add does not convert to an
        // Action<bool>.
        new ReactiveProperty<bool>().Subscribe(value => heard.Add(value));
        new ReactiveProperty<bool?>().Subscribe(heard.Add);
        new ReactiveProperty<bool>(true).Subscribe(value => heard.Add(value));
        Assert.Equal([false, null, true], heard);
    }

    [Fact]
    public void A_value_set_inside_a_notification_leaves_nobody_with_the_older_one()
    {
        var level = new ReactiveProperty<int>(0);
        List<int> first = [], last = [];
        level.Subscribe(value => { first.Add(value); if (value == 1) level.Value = 2; });
        // Second in line, it has not yet heard 1 when the first subscriber sets 2. The round for 1
        // must then end without reaching it.
        level.Subscribe(last.Add);

        level.Value = 1;

        Assert.Equal([0, 1, 2], first);
        Assert.Equal([0, 2], last);
    }

    [Fact]
    public void A_property_made_without_a_value_has_the_default_one()
    {
        var heard = new List<float?>();
        new ReactiveProperty<float?>().Subscribe(heard.Add);
        Assert.Equal([null], heard);
    }

    [Fact]
    public void Equal_values_are_silent_unless_forced_and_a_failing_subscriber_reaches_the_setter()
    {
        var cash = new ReactiveProperty<double>(5);
        var heard = new List<double>();
        cash.Subscribe(heard.Add);
        cash.Value = 5;
        cash.SetValueAndForceNotify(5);
        Assert.Equal([5, 5], heard);

        var later = new List<double>();
        // The list later stands behind the throwing subscriber and still hears 6, so the round is
        // completed before the exception reaches the setter. Both are disposed before 7 is set.
        using (cash.Subscribe(value => { if (value > 5) throw new InvalidOperationException(); }))
        using (cash.Subscribe(later.Add))
            Assert.Throws<InvalidOperationException>(() => cash.Value = 6);
        cash.Value = 7;
        Assert.Equal([5, 5, 6, 7], heard);
        Assert.Equal([5, 6], later);
    }

    [Fact]
    public void A_subscriber_that_fails_on_the_current_value_is_heard_of_and_not_kept()
    {
        MainThread.Reset(() => DateTimeOffset.UnixEpoch);
        var reported = new List<Exception>();
        MainThread.Failed += reported.Add;
        var cash = new ReactiveProperty<int>(1);
        var calls = 0;

        Assert.Throws<InvalidOperationException>(() => cash.Subscribe(Fail));
        Assert.Empty(reported);
        cash.Select(value => value).Subscribe(Fail);
        Assert.Single(reported);

        cash.Value = 2;
        // One call for each of the two failed subscriptions and none for the 2, as neither was
        // kept.
        Assert.Equal(2, calls);

        void Fail(int value)
        {
            calls++;
            throw new InvalidOperationException();
        }
    }

    [Fact]
    public void A_property_made_of_a_stream_outlives_a_failing_subscriber()
    {
        MainThread.Reset(() => DateTimeOffset.UnixEpoch);
        var reported = new List<Exception>();
        MainThread.Failed += reported.Add;
        var cash = new ReactiveProperty<int>(1);
        var doubled = cash.Select(value => value * 2).ToReactiveProperty();
        doubled.Subscribe(value => { if (value == 4) throw new InvalidOperationException(); });

        // Doubled to 4, this makes the subscriber throw; the 6 afterwards shows that the link to
        // cash has held.
        cash.Value = 2;
        cash.Value = 3;

        Assert.Equal(6, doubled.Value);
        Assert.Single(reported);
    }

    [Fact]
    public void A_new_value_reaches_ten_subscribers_without_a_single_allocation()
    {
        var cash = new ReactiveProperty<double>(0);
        var sum = 0.0;
        for (var i = 0; i < 10; i++) cash.Subscribe(value => sum += value);
        // One change before measuring keeps one-time costs out of the count.
        cash.Value = 1;

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 2; i < 1000; i++) cash.Value = i;

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // Ten subscribers times 0 + 1 + ... + 999 = 499500.
        Assert.Equal(4995000, sum);
    }
}

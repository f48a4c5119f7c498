/*
 * Checks when a ReactiveProperty notifies: for nested sets, equal and forced values, a throwing
 * subscriber and many values in a row. Each subscriber writes to its own list or sum, which is
 * compared at the end.
 */
namespace Dazidiro.Foundation.Tests;

public class ReactivePropertyTests
{
    [Fact]
    public void A_value_set_inside_a_notification_leaves_nobody_with_the_older_one()
    {
        var level = new ReactiveProperty<int>(0);
        List<int> first = [], last = [];
        level.Subscribe(value => { first.Add(value); if (value == 1) level.Value = 2; });
        // It hears 0 at once and then only 2, because the value was replaced before its turn for 1
        // came.
        level.Subscribe(last.Add);

        level.Value = 1;

        Assert.Equal([0, 1, 2], first);
        Assert.Equal([0, 2], last);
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

        // The value is taken although the setter throws: heard gets the 6 too, and 7 works once
        // the thrower is disposed.
        using (cash.Subscribe(value => { if (value > 5) throw new InvalidOperationException(); }))
            Assert.Throws<InvalidOperationException>(() => cash.Value = 6);
        cash.Value = 7;
        Assert.Equal([5, 5, 6, 7], heard);
    }

    [Fact]
    public void A_new_value_reaches_ten_subscribers_without_a_single_allocation()
    {
        var cash = new ReactiveProperty<double>(0);
        var sum = 0.0;
        for (var i = 0; i < 10; i++) cash.Subscribe(value => sum += value);
        cash.Value = 1;

        // Counts this thread only, which is enough as long as subscribers are called within the
        // setter.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 2; i < 1000; i++) cash.Value = i;

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.Equal(4995000, sum);
    }
}

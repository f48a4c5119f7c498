/*
 * Checks the stream operators for numbers, flags, collections and properties by comparing lists of
 * what was heard. Heard serves the operators on plain streams: it subscribes first and then sends
 * the given values through a Subject. The remaining tests mostly use ReactiveProperty, which
 * speaks its current value on subscription, so their expected lists begin with that value.
 */
using System.Reactive.Linq;
using System.Reactive.Subjects;

namespace Dazidiro.Foundation.Tests;

public class ReactiveOperatorTests
{
    /// <summary>
    /// All cases hear 5, 7, 7, 4, 6. The 5 has nothing before it and 7 to 7 is no change. That
    /// leaves two rises of 2, to 7 and to 6, and one fall to 4, given as a positive 3.
    /// </summary>
    public static TheoryData<string, Func<IObservable<double>, IObservable<double>>, double[]> Changes => new()
    {
        { "rises", source => source.RegisterIncrease(), [7, 6] },
        { "falls", source => source.RegisterDecrease(), [4] },
        { "by how much it rose", source => source.RegisterIncreaseDelta(), [2, 2] },
        { "by how much it fell", source => source.RegisterDecreaseDelta(), [3] },
    };

    [Theory]
    [MemberData(nameof(Changes))]
    public void A_number_is_followed_from_its_second_value_on(string _, Func<IObservable<double>, IObservable<double>> operation, double[] expected) =>
        Assert.Equal(expected, Heard(operation, 5.0, 7, 7, 4, 6));

    [Fact]
    public void Flags_pass_by_value_or_by_edge()
    {
        bool[] flags = [true, false, true, true, false];
        Assert.Equal([true, true, true], Heard(source => source.IfTrue(), flags));
        Assert.Equal([false, true, false, false, true], Heard(source => source.Negate(), flags));
        // The leading true has no predecessor and so is no switch; neither is true after true.
        Assert.Equal([(false, true)], Heard(source => source.IfSwitchedToTrue(), flags));
        Assert.Equal([(true, false), (true, false)], Heard(source => source.IfSwitchedToFalse(), flags));

        var happened = new ReactiveProperty<bool>(false);
        Assert.Equal([true], Heard(source => source.IfTrueForTheFirstTime(happened), flags));
        Assert.True(happened.Value);
        // The memory lies in the property handed in, not in the subscription, so a second run with
        // the same property hears nothing.
        Assert.Empty(Heard(source => source.IfTrueForTheFirstTime(happened), flags));
    }

    [Fact]
    public void Combinations_speak_at_once_for_properties_and_repeat_equal_results()
    {
        ReactiveProperty<bool> a = new(true), b = new(false), c = new(false);
        ReactiveProperty<bool>[] all = [a, b, c];
        List<bool> and = [], andOfList = [], or = [], orOfList = [];
        a.CombineUsingAnd(b, c).Subscribe(and.Add);
        all.CombineUsingAnd().Subscribe(andOfList.Add);
        a.CombineUsingOr(b, c).Subscribe(or.Add);
        all.CombineUsingOr().Subscribe(orOfList.Add);

        b.Value = true;
        c.Value = true;

        // One entry on subscription and one for each of the two changes. The repeated false shows
        // that equal results are not filtered out.
        Assert.Equal([false, false, true], and);
        Assert.Equal(and, andOfList);
        Assert.Equal([true, true, true], or);
        Assert.Equal(or, orOfList);
    }

    [Fact]
    public void Combining_nothing_gives_the_neutral_answer()
    {
        Assert.True(Array.Empty<IObservable<bool>>().CombineUsingAnd().ToReactiveProperty().Value);
        // The starting values true here and 9 below are the opposite of what is expected, so the
        // test passes only if the empty combination really emits its answer.
        Assert.False(Array.Empty<IObservable<bool>>().CombineUsingOr().ToReactiveProperty(true).Value);
        Assert.Equal(0, Array.Empty<IObservable<int>>().CombineToSum().ToReactiveProperty(9).Value);
        Assert.Equal(0, Array.Empty<IObservable<double>>().CombineToSum().ToReactiveProperty(9).Value);
    }

    [Fact]
    public void Sums_wrap_in_a_chain_and_fail_in_a_list()
    {
        ReactiveProperty<int> a = new(int.MaxValue), b = new(0);
        var chained = a.CombineToSum(b).ToReactiveProperty();
        using var _ = new[] { a, b }.CombineToSum().Subscribe(_ => { });
        // In the list, int.MaxValue + 1 is a checked addition, and its exception comes out of the
        // setter of b. The chained sum adds unchecked and wraps to int.MinValue.
        Assert.Throws<OverflowException>(() => b.Value = 1);
        Assert.Equal(int.MinValue, chained.Value);
    }

    [Fact]
    public void A_single_reaction_ends_before_it_runs()
    {
        var coins = new Subject<int>();
        List<int> heard = [];
        // The subscription is over before the callback runs, so the 2 sent from inside isn't heard
        // and there is no endless loop.
        coins.SubscribeOnce(value => { heard.Add(value); coins.OnNext(value + 1); });
        coins.OnNext(1);
        var level = new ReactiveProperty<int>(7);
        // The property speaks its 7 while SubscribeOnce is still running, and even then the
        // increase to 8 must not come back.
        level.SubscribeOnce(value => { heard.Add(value); level.Value++; });
        coins.SubscribeOnce(heard.Add).Dispose();
        coins.OnNext(5);
        Assert.Equal([1, 7], heard);
    }

    [Fact]
    public void What_a_collection_holds_comes_first_even_inside_another_subscription()
    {
        var trucks = new ReactiveCollection<string>(["a", "b"]);
        List<string> heard = [];
        // The Select looks idle but matters: through an Rx operator the outer subscription runs on
        // the current-thread scheduler. Existing entries handed out by that scheduler would queue
        // up until the callback ends and come after "subscribed".
        new ReactiveProperty<int>(0).Select(level => level).Subscribe(_ =>
        {
            trucks.ObserveAdd(emitExistingOnSubscribe: true).Subscribe(added => heard.Add($"{added.Index}{added.Value}"));
            heard.Add("subscribed");
        });
        trucks.Add("c");
        Assert.Equal(["0a", "1b", "subscribed", "2c"], heard);
    }

    [Fact]
    public void Merged_streams_speak_inside_another_subscription()
    {
        List<string> heard = [];
        ReactiveProperty<int> level = new(0), other = new(0);
        var list = new ReactiveCollection<int>([1]);
        level.Select(value => value).Subscribe(_ =>
        {
            // Both properties hold a value, so this speaks twice. The list has one entry, which
            // gives one "entry", and all of it must arrive before "subscribed".
            level.MergeAsUnit(other).SubscribeBlind(() => heard.Add("merged"));
            list.GetAllChangesOfProperties(_ => other).SubscribeBlind(() => heard.Add("entry"));
            list.ObserveContentChangeAsUnit(emitOnSubscribe: true).SubscribeBlind(() => heard.Add("content"));
            heard.Add("subscribed");
        });
        Assert.Equal(["merged", "merged", "entry", "content", "subscribed"], heard);
    }

    [Fact]
    public void Entries_are_followed_through_every_change_of_their_collection()
    {
        var levels = new ReactiveCollection<ReactiveProperty<int>>();
        var changes = 0;
        List<string> alive = [];
        // Subscribing counts as 1 even with an empty collection. Two additions and one new value
        // make 4, so an added property isn't counted again for the value it already holds. The
        // removal makes 5.
        using var _ = levels.GetAllChangesOfProperties(level => level).Subscribe(() => changes++);
        levels.SubscribeForEachEntry(level =>
        {
            // The name is taken when the entry arrives. By the time of its removal the property
            // holds 5, and looking for "5" would leave "1" in the list.
            var name = level.ToString();
            alive.Add(name);
            return System.Reactive.Disposables.Disposable.Create(() => alive.Remove(name));
        });
        Assert.Equal(1, changes);

        levels.Add(new(1));
        levels.Add(new(2));
        levels[0].Value = 5;
        Assert.Equal(4, changes);
        Assert.Equal(["1", "2"], alive);

        levels.RemoveAt(0);
        Assert.Equal(5, changes);
        Assert.Equal(["2"], alive);
    }

    [Fact]
    public void A_quiet_time_lets_the_first_and_the_last_value_through()
    {
        var scheduler = new FrameScheduler(() => DateTimeOffset.UnixEpoch);
        // Windows last one second. The 0 passes at once and opens one; 5 replaces 2 and leaves
        // when it closes at 1.0, which opens the next. The 14 from 1.4 waits until 2.0. At 3.5 no
        // window is open any more, so 35 passes at once.
        var source = new Subject<int>();
        List<(double, int)> heard = [];
        var now = 0.0;
        using var _ = source.ThrottleSinceLast(TimeSpan.FromSeconds(1), scheduler).Subscribe(value => heard.Add((Math.Round(now, 1), value)));

        for (var step = 0; step <= 40; step++)
        {
            // The time is set before Advance, so values released by the scheduler are stamped with
            // the step they come out in.
            now = step / 10.0;
            if (step > 0) scheduler.Advance(TimeSpan.FromSeconds(0.1));
            if (step is 0 or 2 or 5 or 14 or 35) source.OnNext(step);
        }
        Assert.Equal([(0, 0), (1, 5), (2, 14), (3.5, 35)], heard);
    }

    [Fact]
    public void A_substream_follows_the_newest_value_until_its_scope_ends()
    {
        var scope = new DisposalScope();
        ReactiveProperty<int> first = new(10), second = new(20), stage = new(1);
        List<int> heard = [];
        stage.SelectSubstream(id => id == 1 ? first : second, scope).Subscribe(heard.Add);

        stage.Value = 2;
        // The stage has moved on to second, so this change isn't heard; nor is the 22 after the
        // scope has ended.
        first.Value = 11;
        second.Value = 21;
        scope.Dispose();
        second.Value = 22;

        Assert.Equal([10, 20, 21], heard);
    }

    [Fact]
    public void A_referenced_property_reads_its_source_anew_and_repeats()
    {
        var number = new ReactiveProperty<int>(3);
        var isOdd = number.SelectReferencedProperty(value => value % 2 == 1, false);
        List<bool> heard = [];
        isOdd.Subscribe(heard.Add);
        number.Value = 5;
        number.Value = 4;
        // 3 and 5 are both odd, and true is heard twice: the source's changes are passed on even
        // if the derived value stays the same.
        Assert.Equal([true, true, false], heard);
        Assert.False(isOdd.Value);

        // The source has no value yet, so reading falls back to the default -1 while HasValue
        // tells the two cases apart.
        var silent = new Subject<int>().ToReactiveProperty().SelectReferencedProperty(value => value, -1);
        Assert.False(silent.HasValue);
        Assert.Equal(-1, silent.Value);
    }

    [Fact]
    public void A_part_that_is_written_shows_what_became_of_its_source()
    {
        var number = new ReactiveProperty<int>(3);
        // Writing changes number, and the flag is then read back from it. False turns 3 into 2,
        // true turns 2 into 3 (2 | 1). The second true leaves 3 as it is, so nothing more is
        // heard.
        var isOdd = new ReactiveReferencedProperty<int, bool>(
            number, value => value % 2 == 1, (value, odd) => number.Value = odd ? value | 1 : Math.Max(0, value - 1), defaultValue: false);
        List<bool> heard = [];
        isOdd.Subscribe(heard.Add);
        isOdd.Value = false;
        isOdd.Value = true;
        isOdd.Value = true;
        Assert.Equal([true, false, true], heard);
        Assert.Equal(3, number.Value);
    }

    [Fact]
    public void Tuples_arrive_as_separate_arguments()
    {
        ReactiveProperty<int> a = new(1), b = new(5), c = new(0), d = new(0);
        List<int> heard = [];
        a.CombineLatest(b).WhereTuple((left, right) => left + right != 7).Subscribe((left, right) => heard.Add(left * 10 + right));
        a.CombineLatest(b, c).SelectTuple((x, y, z) => x + y + z).Subscribe(heard.Add);
        a.CombineLatest(b, c, d).Subscribe((x, y, z, w) => heard.Add(-x));
        a.Value = 2;
        a.Value = 3;
        // The three subscriptions speak in the order they were made. At the start 1 + 5 gives 15,
        // 6 and -1. With a at 2 the sum is 7, so the first is silent; with a at 3 it speaks again
        // with 35.
        Assert.Equal([15, 6, -1, 7, -2, 35, 8, -3], heard);
    }

    [Fact]
    public void Optional_and_empty_values_are_dropped()
    {
        Assert.Equal([1, 2], Heard(source => source.ConcatOptionals(), Optional.Of(1), Optional.Empty<int>(), Optional.Of(2)));
        // The cast makes the element type int?, while the result holds plain int values.
        Assert.Equal([1, 2], Heard(source => source.SelectNonNullValue(), 1, (int?)null, 2));
    }

    static List<TResult> Heard<T, TResult>(Func<IObservable<T>, IObservable<TResult>> operation, params T[] values)
    {
        var source = new Subject<T>();
        List<TResult> heard = [];
        // A Subject doesn't repeat past values, so the subscription has to be in place before the
        // first one is sent.
        operation(source).Subscribe(heard.Add);
        foreach (var value in values) source.OnNext(value);
        return heard;
    }
}

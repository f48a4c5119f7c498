/*
 * Checks optional values, which hold one value or none, from single calls up to whole sequences
 * and observables. Three and None serve as the present and the absent case throughout. Much of it
 * turns on null: Optional.Of keeps it as a value, while conversions, lookups and searches turn it
 * into absence.
 */
using System.Reactive.Linq;

namespace Dazidiro.Foundation.Tests;

public class OptionalTests
{
    static readonly IOptional<int> Three = Optional.Of(3), None = Optional.Empty<int>();

    [Fact]
    public void A_present_value_and_an_absent_one_answer_each_in_its_way()
    {
        var heard = new List<string>();
        foreach (var optional in new[] { Three, None })
        {
            optional.IfPresent(value => heard.Add($"has {value}")).IfNotPresent(() => heard.Add("has none"));
            // A null in place of an action means that nothing is done in that case; both positions
            // are tried with both optionals.
            optional.Apply(value => heard.Add($"is {value}"), null).Apply(null, () => heard.Add("is none"));
        }
        Assert.Equal(["has 3", "is 3", "has none", "is none"], heard);

        Assert.Equal((3, 5), (Three.ValueOr(5), None.ValueOr(() => 5)));
        Assert.Equal((3, null), (Three.ToNullable(), None.ToNullable()));
        // Single works because an optional is also a sequence of at most one element.
        Assert.Equal((3, 5), (Three.Alternatively(5).Single(), None.Alternatively(() => 5).Single()));
        Assert.Empty(None.Alternatively((IOptional<int>?)null));
        Assert.Empty(Optional.Empty<string>().Alternatively((string?)null));
        Assert.True(Three.Where(value => value > 3).IsNotPresent && Three.Matches(value => value == 3) && !None.Matches(_ => true));
    }

    [Fact]
    public void Null_is_a_value_only_when_it_is_meant()
    {
        // Of takes null at its word, so ValueOr returns null and not the fallback.
        var present = Optional.Of<string?>(null);
        Assert.True(present.IsPresent);
        Assert.Null(present.ValueOr("other"));
        Assert.Equal(present, Optional.Of<string?>(null));
        Assert.NotEqual(present, Optional.Empty<string?>());

        Assert.True(((string?)null).ToOptional().IsNotPresent);
        Assert.True(((int?)null).ToOptional().IsNotPresent);
        Assert.True(0.ToOptional().IsPresent);
        // A selector that returns null empties the optional, unlike Of above.
        Assert.True(Optional.Of("a").Select(_ => (string?)null).IsNotPresent);
        Assert.True(new Dictionary<string, string?> { ["a"] = null }.GetOptionalValue("a").IsNotPresent);
        Assert.True(new Dictionary<string, int> { ["a"] = 0 }.GetOptionalValue("a").IsPresent);
        // A null key counts as a miss, where the dictionary's own lookup would throw.
        Assert.True(new Dictionary<string, int>().GetOptionalValue(null).IsNotPresent);
    }

    [Fact]
    public void Optionals_are_equal_by_value_and_absent_ones_come_first()
    {
        Assert.Equal(Three, Optional.Of(3));
        Assert.Equal(Three.GetHashCode(), Optional.Of(3).GetHashCode());
        // An optional never equals the bare value, and two empty ones of different types are not
        // equal.
        Assert.False(Three.Equals((object)3) || None.Equals((object)Optional.Empty<long>()) || Three.Equals(None));
        Assert.Equal([None, Optional.Of(1), Three], new[] { Three, None, Optional.Of(1) }.Order());
        // Null is refused here, although CompareTo in .NET usually ranks it below everything. An
        // absent optional is an object, not null.
        Assert.Throws<ArgumentNullException>(() => None.CompareTo(null));
    }

    [Fact]
    public void Two_values_combine_only_when_both_are_there()
    {
        Assert.Equal(8, Three.Combine(Optional.Of(5), (a, b) => a + b).ValueOr(0));
        Assert.True(None.Combine(Three, (_, _) => 1).IsNotPresent);
        Assert.Equal("3", Three.SelectMany(value => Optional.Of($"{value}")).ValueOr(""));
        Assert.Equal(3, Optional.Of(Three).Flatten().ValueOr(0));
        Assert.True(Optional.Of<object>("a").Cast<object, string>().IsPresent);
        // A value of the wrong type leads to an empty optional, not to an InvalidCastException.
        Assert.True(Optional.Of<object>("a").Cast<object, Version>().IsNotPresent);

        var sum = 0;
        Three.CombineIfPresent(Optional.Of(5), (a, b) => sum += a + b);
        // The second optional is absent, so the action isn't run and the sum stays at 3 + 5.
        Three.CombineIfPresent(_ => None, (a, b) => sum += a + b);
        Assert.Equal(8, sum);
    }

    [Fact]
    public void Sequences_are_searched_and_filtered_by_what_is_there()
    {
        string?[] names = [null, "ab", "abc", null];
        // The search ends at the first element even if it is null, and a null found is reported as
        // absent; it doesn't go on to "ab".
        Assert.True(names.FirstOrEmpty().IsNotPresent);
        Assert.Equal("ab", names.FirstOrEmpty(name => name?.Length > 1).ValueOr(""));
        Assert.Equal("abc", names.LastOrEmpty(name => name is not null).ValueOr(""));
        Assert.True(names.LastOrEmpty(_ => true).IsNotPresent);
        Assert.True(((int[]?)null).FirstOrEmpty().IsNotPresent);

        Assert.Equal([1, 3], new[] { Optional.Of(1), None, Three }.WhereIsPresent());
        Assert.Equal([(2, 20), (4, 40)], new[] { 1, 2, 3, 4 }.WhereIsPresent(Tenfold));
        // An element needs both values: Tenfold drops the odd numbers, the second selector drops
        // 2, and 4 remains with 40 and 4.
        Assert.Equal([(4, 40, 4)], new[] { 1, 2, 3, 4 }.WhereArePresent(Tenfold, number => Optional.Of(number).Where(n => n > 2)));

        var heard = new List<(int, int, int)>();
        // ToObservable on an array delivers on the current thread, so heard is complete once
        // Subscribe returns.
        new[] { 1, 2, 3, 4 }.ToObservable().WhereArePresent(Tenfold, number => Optional.Of(number).Where(n => n > 2)).Subscribe(heard.Add);
        Assert.Equal([(4, 40, 4)], heard);

        static IOptional<int> Tenfold(int number) => number % 2 == 0 ? Optional.Of(number * 10) : None;
    }
}

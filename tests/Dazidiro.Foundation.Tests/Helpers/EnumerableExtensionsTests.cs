/*
 * Checks the sequence helpers: pairing, searching, extremes, random picks, combinations and texts
 * for logs. Random picks draw on the static RandomSource, so the constructor seeds it before each
 * test and Dispose takes the seed away afterwards.
 */
namespace Dazidiro.Foundation.Tests;

public sealed class EnumerableExtensionsTests : IDisposable
{
    public EnumerableExtensionsTests() => RandomSource.Seed(7);

    public void Dispose() => RandomSource.Seed(null);

    [Fact]
    public void The_element_after_another_in_a_ring_is_found_by_looping_in_pairs()
    {
        string[] garages = ["a", "b", "c"];
        // The pair (c, a) exists only because Loop starts over after c, and First stops at it. An
        // empty source has to end at once, as there is nothing to repeat.
        Assert.Equal("a", garages.Loop().Pairwise().First(pair => pair.previous == "c").current);
        Assert.Equal([(1, 2), (2, 3)], new[] { 1, 2, 3 }.Pairwise());
        Assert.Empty(new[] { 1 }.Pairwise());
        Assert.Empty(Array.Empty<int>().Loop());
    }

    [Fact]
    public void Searches_say_when_they_find_nothing()
    {
        int[] numbers = [5, 7, 7];
        Assert.Equal(1, numbers.IndexOf(7));
        Assert.Equal(-1, numbers.IndexOf(9));
        Assert.False(numbers.TryFindIndexOf(number => number > 7, out var index));
        Assert.Equal(-1, index);
        // The source and the predicate are both null: a null source counts as a miss, and the
        // predicate isn't needed for that.
        Assert.False(((int[]?)null)!.TryFindFirst(null, out var none));
        Assert.Equal(0, none);
        Assert.Equal(7, numbers.LastOrThrow(() => throw new InvalidOperationException()));
        // ArgumentOutOfRangeException takes a lone string as the parameter name, so the text turns
        // up in ParamName.
        Assert.Equal("no garage", Assert.Throws<ArgumentOutOfRangeException>(() => numbers.FirstOrThrow(number => number > 7, () => "no garage")).ParamName);
        Assert.True(((string?)null).IsNullOrEmpty() && "".IsNullOrEmpty() && !"a".IsNullOrEmpty());
    }

    [Fact]
    public void Of_equal_extremes_the_last_wins()
    {
        (string Name, int Key)[] trucks = [("a", 2), ("b", 5), ("c", 5), ("d", 2)];
        // b and c tie at 5, a and d at 2; the later of each pair is expected, so the comparison
        // must let an equal key replace the earlier one.
        Assert.Equal("c", trucks.MaxObj(truck => truck.Key).Name);
        Assert.Equal("d", trucks.MinObj(truck => truck.Key).Name);
        Assert.Equal(4, ((int[]?)null).MaxOrDefault(4));
        Assert.Equal(9, new[] { 3, 9 }.MaxOrDefault(4));
    }

    [Fact]
    public void Every_element_has_the_same_chance()
    {
        int[] faces = [0, 1, 2];
        var picks = new int[3];
        // Three ways of picking, 3000 times each, over three faces give about 3000 per face. The
        // standard deviation is about 45, so the bounds lie more than four of them away. An empty
        // result would become index -1 and throw.
        3000.Times(_ => picks[faces.Random()]++);
        3000.Times(_ => picks[faces.Random(RandomSource.Current)]++);
        3000.Times(_ => picks[faces.RandomOrEmpty().ValueOr(-1)]++);
        Assert.All(picks, count => Assert.InRange(count, 2800, 3200));
        Assert.True(Array.Empty<int>().RandomOrEmpty().IsNotPresent);
        Assert.Equal(0, Array.Empty<int>().Random());
    }

    [Fact]
    public void Sets_are_combined_in_a_fixed_order()
    {
        // The subsets come in the order of binary counting with a as the lowest bit: 00, 01, 10,
        // 11.
        Assert.Equal([[], ["a"], ["b"], ["a", "b"]], new[] { "a", "b" }.PowerSet());
        Assert.Equal([(1, 'x'), (1, 'y'), (2, 'x'), (2, 'y')], new[] { 1, 2 }.Product("xy"));
        // Permute takes the elements at the given indexes, in that order, and may leave some out.
        Assert.Equal(["c", "a"], new[] { "a", "b", "c" }.Permute([2, 0]));
    }

    [Fact]
    public void Sequences_read_well_in_logs()
    {
        Assert.Equal("[1, 2]", new[] { 1, 2 }.ToPrettyString());
        Assert.Equal("null", ((int[]?)null).ToPrettyString());
        Assert.Equal("a\nb", new[] { "a", "b" }.ToMultiLineString());
        Assert.Equal("{a=1, b=2}", new Dictionary<string, int> { ["a"] = 1, ["b"] = 2 }.ToFormattedString(value => $"{value}"));
        Assert.Equal("{a=b}", new Dictionary<string, string> { ["a"] = "b" }.ToFormattedString());
        Assert.Equal("{}", new List<string>().ToFormattedString());
    }
}

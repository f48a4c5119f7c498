/*
 * Checks weighted picking with range providers that leave nothing to chance. An item owns as many
 * consecutive hits as its weight, counted from 1 in the order of adding, and the provider's number
 * selects the owner.
 */
namespace Dazidiro.Foundation.Tests;

public class RandomGeneratorTests
{
    sealed class Fixed(int hit) : IRandomRangeProvider
    {
        /// <summary>
        /// Ignores the bounds, so a test can also supply a hit outside of them.
        /// </summary>
        public int Range(int inclusiveMinValue, int exclusiveMaxValue) => hit;
    }

    [Theory]
    [InlineData(3, "a")]
    [InlineData(4, "c")]
    [InlineData(5, "c")]
    public void Each_item_owns_as_many_hits_as_it_weighs(int hit, string expected)
    {
        var generator = new RandomGeneratorFactory(new Fixed(hit)).CreateGenerator<string>();
        generator.AddOutcome("gone", 1);
        generator.AddOutcome("a", 3);
        generator.AddOutcome("gone", 2);
        generator.AddOutcome("b", 0);
        generator.AddOutcome("c", 2);
        // Both entries named "gone" must go. The rest is a with 1 to 3, b with nothing and c with
        // 4 to 5. If the removed weights still counted, a would own 2 to 4 and hit 4 would give
        // "a".
        generator.RemoveOutcome("gone");

        Assert.Equal(expected, generator.GetRandom());
    }

    [Fact]
    public void The_range_can_be_held_at_either_end_and_errors_say_why()
    {
        Assert.Equal(("b", "c", "b"), (Draw(new MinValueRandomRangeProvider()), Draw(new MaxValueRandomRangeProvider()), Draw(new Fixed(2))));
        // A weight of zero shows as the empty range 1...0. The list also proves that the refused
        // "x" left no trace.
        Assert.Equal("Hit: 1 <= 7 <= 3 with possible Outcomes: [Item: a, Range: 1...0, Item: b, Range: 1...2, Item: c, Range: 3...3]",
            Assert.Throws<InvalidOperationException>(() => Draw(new Fixed(7))).Message);
        Assert.Throws<InvalidOperationException>(() => new RandomGenerator<int>(new RandomRangeProviderService()).GetRandom());

        static string Draw(IRandomRangeProvider provider)
        {
            var generator = new RandomGenerator<string>(provider);
            generator.AddOutcome("a", 0);
            generator.AddOutcome("b", 2);
            generator.AddOutcome("c", 1);
            Assert.Throws<InvalidOperationException>(() => generator.AddOutcome("x", -1));
            return generator.GetRandom();
        }
    }
}

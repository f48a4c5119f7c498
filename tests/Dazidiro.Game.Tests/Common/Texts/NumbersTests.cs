/*
 * Covers two ways of shortening numbers: the string formatters, which round, and TextBuffer, which
 * cuts digits off and reuses its memory. The difference matters wherever both show the same
 * amount, as 999,960 is "1M" in the first and "999K" in the second.
 */
namespace Dazidiro.Common.Tests;

public sealed class NumbersTests
{
    /// <summary>
    /// Below 1000 an amount is rounded to a whole number while a stat keeps three digits, so 50.06
    /// gives "50" and "50.1". Rounding may carry into the next unit, as 999,960 does. Exactly 1000
    /// is still written out, and negative values are not shortened. Past the last suffix the number
    /// in front just grows.
    /// </summary>
    [Theory]
    [InlineData(0, "0", "0")]
    [InlineData(9.994, "10", "9.99")]
    [InlineData(50.06, "50", "50.1")]
    [InlineData(500.6, "501", "501")]
    [InlineData(1000, "1,000", "1,000")]
    [InlineData(1234.567, "1.23K", "1.23K")]
    [InlineData(11_760, "11.8K", "11.8K")]
    [InlineData(999_960, "1M", "1M")]
    [InlineData(1_500_000, "1.5M", "1.5M")]
    [InlineData(1e15, "1aa", "1aa")]
    [InlineData(1e250, "10000cz", "10,000cz")]
    [InlineData(-5_000_000, "-5,000,000", "-5,000,000")]
    public void Amounts_and_stats_are_abbreviated_by_thousands(double value, string amount, string stat)
    {
        Assert.Equal(amount, Numbers.Minified(value));
        Assert.Equal(stat, Numbers.MinifiedStat(value));
    }

    [Fact]
    public void Percentages_and_clocks()
    {
        Assert.Equal("25%", Numbers.MinifiedIncomeBonusPercentage(0.25));
        Assert.Equal("12.35", Numbers.MinifiedPercentage(0.12346));
        // 0.00125 is 0.125 percent; with two places of the percentage kept it becomes 0.12, not
        // 0.13.
        Assert.Equal(0.0012, NumberFormatter.RoundPercentage(0.00125, 2));
        Assert.Equal("5,000", NumberFormatter.MinifyValue(5000));
        Assert.Equal("25:01:01", NumberFormatter.ConvertTimeToHoursMinuteSeconds(90_061));
    }

    /// <summary>
    /// A unit changes only above its limit: 1000 and 1,000,000 stay in the lower one, 1001 and
    /// 1,000,001 move up. Digits are cut, so 999,999 shows "999K" and never claims a million.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1000, "1000")]
    [InlineData(1001, "1.00K")]
    [InlineData(1150, "1.15K")]
    [InlineData(12_345, "12.3K")]
    [InlineData(999_999, "999K")]
    [InlineData(1_000_000, "1000K")]
    [InlineData(1_000_001, "1.00M")]
    [InlineData(-1150, "-1.15K")]
    [InlineData(0, "0")]
    [InlineData(3e250, "30000cz")]
    public void The_display_shows_three_digits_and_never_more_than_there_is(double amount, string shown) =>
        Assert.Equal(shown, new TextBuffer(16).Clear().ExponentialSuffixed(amount, false, 3, 0).ToString().TrimEnd());

    [Fact]
    public void Every_amount_up_to_a_million_is_cut_at_its_third_digit()
    {
        var buffer = new TextBuffer(16);
        for (var amount = 1001; amount < 1_000_000; amount += 7)
        {
            // Integer division does the cutting: 12,348 / 100 is 123, which the next line writes
            // as "12.3K".
            var tenths = amount < 10_000 ? amount / 10 : amount < 100_000 ? amount / 100 : amount / 1000;
            var expected = amount < 10_000 ? $"{tenths / 100}.{tenths % 100:D2}K" : amount < 100_000 ? $"{tenths / 10}.{tenths % 10}K" : $"{tenths}K";
            Assert.Equal(expected, buffer.Clear().ExponentialSuffixed(amount, false, 3, 0).ToString().TrimEnd());
        }
    }

    /// <summary>
    /// The second number is the most decimals written, the third the fewest: 2.0 is "2" with none
    /// required and "2.00" with two. Further digits are cut, so 1.99 with one decimal is "1.9".
    /// </summary>
    [Theory]
    [InlineData(1.05, 2, 0, "1.05")]
    [InlineData(2.0, 2, 0, "2")]
    [InlineData(2.0, 2, 2, "2.00")]
    [InlineData(-0.5, 1, 0, "-0.5")]
    [InlineData(1.99, 1, 0, "1.9")]
    public void Decimals_are_cut_and_zeros_left_out(double number, int decimals, int zeros, string written) =>
        Assert.Equal(written, new TextBuffer(8).Clear().Number(number, decimals, zeros).ToString().TrimEnd());

    [Fact]
    public void Writing_into_a_buffer_makes_no_garbage_and_never_overflows()
    {
        var buffer = new TextBuffer(16);
        // A first round before measuring, so that what is allocated once on first use does not
        // count against the loop.
        Write(3);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Write(1000);

        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        // Writing past the end starts over at the front: "abcd" fills the four places, then "e"
        // and "f" replace "a" and "b".
        Assert.Equal("efcd", new TextBuffer(4).Append("abcdef").ToString());

        void Write(int times)
        {
            for (var i = 0; i < times; i++) buffer.Clear().ExponentialSuffixed(i * 1234.5, false, 3, 0);
        }
    }
}

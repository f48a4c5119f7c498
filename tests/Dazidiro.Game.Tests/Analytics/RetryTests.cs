/*
 * Checks how the analytics sender paces its retries and how tick sums behave at the ends of their
 * range. The retry tests go through Next, which counts one more failure for the key "batch" and
 * then asks for the pause. The count lives in the RetryExponential, so calls on the same instance
 * build on one another until the key is reset.
 */
namespace Dazidiro.Analytics.Tests;

public sealed class RetryTests
{
    static readonly TimeSpan Minute = TimeSpan.FromMinutes(1);

    [Theory]
    [InlineData(1, 30, new[] { 3.093, 5.379, 10.16, 20.16 })] // each pause is longer than the one before
    [InlineData(2, 2, new[] { 2.0, 2, 2, 2 })]
    public void A_batch_that_nobody_answers_is_tried_five_times(int minimum, int maximum, double[] pauses)
    {
        var retries = new RetryExponential(Config(minimum, maximum));
        // Four pauses and then null make five tries, the first one included.
        foreach (var pause in pauses) Assert.Equal(pause, Next(retries, new EventHubsCommunicationException("", null), Minute)!.Value.TotalSeconds, 0.02);
        Assert.Null(Next(retries, new EventHubsCommunicationException("", null), Minute));
    }

    [Fact]
    public void What_the_service_refuses_is_not_tried_again_and_whoever_is_late_does_not_wait()
    {
        var retries = new RetryExponential(Config(1, 30));
        Assert.Null(Next(retries, new UnauthorizedAccessException(), Minute));
        // The refused call was counted too, so the count is cleared before the next case.
        retries.ResetRetryCount("batch");
        Assert.Equal(TimeSpan.Zero, Next(retries, new EventHubsCommunicationException("", null), TimeSpan.FromSeconds(1)));
    }

    [Theory]
    [InlineData(5, 7, 12)]
    [InlineData(long.MaxValue, long.MinValue, long.MaxValue)]
    [InlineData(-1, long.MinValue, long.MinValue)]
    [InlineData(long.MaxValue - 5, 5, long.MaxValue)]
    [InlineData(long.MaxValue - 5, 6, long.MaxValue - 1)]
    [InlineData(long.MinValue + 5, -6, long.MinValue + 1)]
    public void A_pause_may_be_endless_and_never_turns_into_its_opposite(long first, long second, long sum) => Assert.Equal(sum, Ticks.Add(first, second));

    static TimeSpan? Next(RetryExponential retries, Exception failure, TimeSpan remaining)
    {
        // Counting comes first, so the first pause asked for is that of count 1.
        retries.IncrementRetryCount("batch");
        return retries.GetNextRetryInterval("batch", failure, remaining);
    }

    static DataPlatformConfig Config(int minimum, int maximum) => new("", 5, 5, 10, "events", 100, 60, minimum, maximum, "");
}

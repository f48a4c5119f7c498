/*
 * Decides after a failed upload whether the batch is tried again and how long to wait. RetryPolicy
 * keeps the failures by batch id and fits the pause to the time left, while RetryExponential
 * supplies the pause itself or null to give up. The caller is expected to count a failure before
 * it asks for the interval, and to reset the count after a success.
 */
namespace Dazidiro.Analytics;

/// <summary>Whether and when a batch is tried again.</summary>
public interface IRetryPolicy
{
    void IncrementRetryCount(string batchId);
    void ResetRetryCount(string batchId);

    /// <returns>Null if it is not tried again.</returns>
    TimeSpan? GetNextRetryInterval(string batchId, Exception lastException, TimeSpan remainingTime);
}

public abstract class RetryPolicy(IDataPlatformConfig hubConfig) : IRetryPolicy
{
    readonly Dictionary<string, int> counts = [];

    protected IDataPlatformConfig HubConfig => hubConfig;

    public void IncrementRetryCount(string batchId) => counts[batchId] = GetRetryCount(batchId) + 1;
    public void ResetRetryCount(string batchId) => counts.Remove(batchId);

    public TimeSpan? GetNextRetryInterval(string batchId, Exception lastException, TimeSpan remainingTime)
    {
        if (OnGetNextRetryInterval(batchId, lastException) is not { } interval) return null;
        // Null ends the attempts, zero means at once. With a pause of 10 s and a tolerance of 5 s,
        // 50 s left gives the 10 s, but 8 s left gives zero.
        return remainingTime.TotalSeconds < Math.Max(interval.TotalSeconds, hubConfig.TimerToleranceSeconds) ? TimeSpan.Zero : interval;
    }

    protected abstract TimeSpan? OnGetNextRetryInterval(string batchId, Exception lastException);

    protected int GetRetryCount(string batchId) => counts.GetValueOrDefault(batchId);

    protected static bool IsRetryableException(Exception exception) => exception is EventHubsException { IsTransient: true } or OperationCanceledException;
}

/// <summary>Waits longer each time, from the shortest pause up towards the longest.</summary>
public sealed class RetryExponential : RetryPolicy
{
    readonly double retryFactor;

    public RetryExponential(IDataPlatformConfig hubConfig) : base(hubConfig)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(hubConfig.DefaultRetryMinimumBackoff, TimeSpan.Zero);
        ArgumentOutOfRangeException.ThrowIfLessThan(hubConfig.DefaultRetryMaximumBackoff, TimeSpan.Zero);
        var range = (hubConfig.DefaultRetryMaximumBackoff - hubConfig.DefaultRetryMinimumBackoff).TotalSeconds;
        // The base of the power below, chosen so that the maximum count as exponent would give the
        // whole range. A range of 27 s and a maximum of 3 give log 27 / log 3 = 3. The guards keep
        // out the logarithm of zero or less and a division by log 1, which is 0. Pauses grow only
        // if the range in seconds exceeds the maximum count.
        retryFactor = range <= 0 || hubConfig.MaximumRetryCount <= 1 ? 0 : Math.Log(range) / Math.Log(hubConfig.MaximumRetryCount);
    }

    protected override TimeSpan? OnGetNextRetryInterval(string batchId, Exception lastException)
    {
        var count = GetRetryCount(batchId);
        // The first attempt counts too: with a maximum of 3, the third failure ends it.
        if (count >= HubConfig.MaximumRetryCount || !IsRetryableException(lastException)) return null;
        // With the factor 3 and a minimum of 1 s, the first failure waits 1 + 3 = 4 s and the
        // second 1 + 9 = 10 s. A factor of 0 leaves just the minimum once a failure is counted.
        var longer = Ticks.FromMilliseconds((long)(Math.Pow(retryFactor, count) * 1000));
        return Ticks.ToTimeSpan(Ticks.Add(Ticks.FromTimeSpan(HubConfig.DefaultRetryMinimumBackoff), longer));
    }
}

/// <summary>An upload has failed.</summary>
public class EventHubsException(bool isTransient, string? message = null, Exception? innerException = null) : Exception(message, innerException)
{
    /// <summary>It may go better the next time.</summary>
    public bool IsTransient => isTransient;

    /// <summary>Who should have taken it.</summary>
    public string? EventHubsNamespace { get; init; }
}

/// <summary>Nobody answered.</summary>
public sealed class EventHubsCommunicationException(string message, Exception? innerException) : EventHubsException(isTransient: true, message, innerException);

/*
 * Holds payloads in a queue while CacheEventsOnly is on, and passes them to the analytics SDK in
 * order of arrival once SetCacheEventsOnly(false) is called; PublishWithoutCache goes round the
 * queue, so its report can overtake older ones that still wait.
 */
namespace Dazidiro.Ads;

/// <summary>Reports about the questions at the start. Most of them wait until the player has an account.</summary>
public interface IDataPrivacyAnalyticsEventBus
{
    bool CacheEventsOnly { get; }
    void Publish(IDataPlatformPayload payload);
    void PublishWithoutCache(IDataPlatformPayload payload, bool excludeMetadata);

    /// <summary>False sends what has waited.</summary>
    void SetCacheEventsOnly(bool value);
}

public sealed class CachedDataPrivacyAnalyticsEventBus(IDataPrivacyConfig config, IDataPlatformSdk? analytics = null) : IDataPrivacyAnalyticsEventBus
{
    readonly Queue<IDataPlatformPayload> waiting = [];

    public bool CacheEventsOnly { get; private set; } = config.CacheAnalyticsEventsOnly;

    public void Publish(IDataPlatformPayload payload)
    {
        if (CacheEventsOnly) waiting.Enqueue(payload);
        else analytics?.Publish(payload);
    }

    public void PublishWithoutCache(IDataPlatformPayload payload, bool excludeMetadata) => analytics?.PublishImmediately(payload, excludeMetadata);

    public void SetCacheEventsOnly(bool value)
    {
        // Set before the loop, so that a payload published while the queue drains goes straight
        // out instead of back into the queue.
        CacheEventsOnly = value;
        while (!CacheEventsOnly && waiting.TryDequeue(out var payload)) analytics?.Publish(payload);
    }
}

using Newtonsoft.Json;

namespace Dazidiro.Backend;

/// <param name="EntityId">The entry of the configuration that it comes from.</param>
public sealed record NotificationsCacheItem(string EntityId, string Type, DateTime ExpiresAtUtc);

/// <summary>Which reminders wait, so that another run of the game can call them off.</summary>
public sealed class LocalNotificationsCache
{
    const double StaleGracePeriodSeconds = 600;

    readonly IPBClientStorage storage;
    readonly ITimeService time;
    readonly List<NotificationsCacheItem> items;

    public LocalNotificationsCache(IPBClientStorage storage, ITimeService time)
    {
        (this.storage, this.time) = (storage, time);
        items = JsonConvertProxy.TryDeserialize<List<NotificationsCacheItem>>(storage.LocalNotificationsCache, out var waiting) ? waiting : [];
        Remove(item => item.ExpiresAtUtc <= time.UtcNow.AddSeconds(StaleGracePeriodSeconds));
    }

    public IReadOnlyList<NotificationsCacheItem> Items => items;

    /// <summary>Whether one of this kind comes before then.</summary>
    public bool HasSooner(string type, DateTime utc) =>
        items.Exists(waiting => waiting.Type == type && waiting.ExpiresAtUtc > time.UtcNow && waiting.ExpiresAtUtc < utc);

    /// <summary>In place of whichever of its kind has waited: the computer keeps only one.</summary>
    public void Add(NotificationsCacheItem item)
    {
        items.RemoveAll(other => other.Type == item.Type);
        items.Add(item);
        Write();
    }

    public void ClearEntityId(string entityId) => Remove(item => item.EntityId == entityId);

    void Remove(Predicate<NotificationsCacheItem> isOver)
    {
        if (items.RemoveAll(isOver) > 0) Write();
    }

    void Write() => storage.LocalNotificationsCache = JsonConvertProxy.Serialize(items, Formatting.None);
}

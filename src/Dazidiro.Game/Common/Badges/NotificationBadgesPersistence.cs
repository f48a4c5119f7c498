/*
 * Keeps the lit badges in the savegame's own list, so that NotificationBadgesHubModel can light
 * them again at the next start.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Common;

public interface INotificationBadgesPersistence
{
    /// <summary>Those that are on, in the order in which they came.</summary>
    IReadOnlyList<NotificationBadgeType> PendingNotificationBadges { get; }
    void OnPublish(NotificationBadgeType type);
    void OnConsume(NotificationBadgeType type);
}

public sealed class NotificationBadgesPersistence(NotificationBadgesSavegame savegame) : INotificationBadgesPersistence
{
    readonly List<NotificationBadgeType> pending = savegame.PendingNotificationBadges;

    public IReadOnlyList<NotificationBadgeType> PendingNotificationBadges => pending;

    public void OnPublish(NotificationBadgeType type)
    {
        // A badge published twice keeps its first place and is listed once.
        if (!pending.Contains(type)) pending.Add(type);
    }

    /// <summary>
    /// Does nothing if the badge is not lit.
    /// </summary>
    public void OnConsume(NotificationBadgeType type) => pending.RemoveAll(other => other == type);
}

/*
 * Lists the types of badges that are pending; empty at first.
 */
namespace Dazidiro.Savegames;

public sealed class NotificationBadgesSavegame
{
    public List<NotificationBadgeType> PendingNotificationBadges = [];
}

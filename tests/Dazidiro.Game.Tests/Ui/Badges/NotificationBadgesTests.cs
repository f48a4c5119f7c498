/*
 * Starts the badges from a savegame with two pending marks and checks that publishing and
 * consuming change both the channels and the saved list.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Ui.Tests;

public class NotificationBadgesTests
{
    [Fact]
    public void Marks_stay_until_they_are_seen_to()
    {
        // The 999 has to survive in the list although nobody here asks for it.
        var savegame = new NotificationBadgesSavegame { PendingNotificationBadges = [NotificationBadgeType.UnreadNews, (NotificationBadgeType)999] };
        var hub = new NotificationBadgesHubModel(new NotificationBadgesPersistence(savegame), new DisposalScope());
        Assert.True(hub.GetChannel(NotificationBadgeType.UnreadNews).Value);

        hub.Publish(NotificationBadgeType.AssignWorkers);
        // Published twice, it is still listed only once, behind what was pending before.
        hub.Publish(NotificationBadgeType.AssignWorkers);
        hub.Consume(NotificationBadgeType.UnreadNews);

        Assert.False(hub.GetChannel(NotificationBadgeType.UnreadNews).Value);
        Assert.Equal([(NotificationBadgeType)999, NotificationBadgeType.AssignWorkers], savegame.PendingNotificationBadges);
    }
}

/*
 * Plans the notifications for running and coming events. Schedule walks from the latest start to
 * the earliest and plans start, last call and end for each; a running event may add reminders that
 * depend on how often the player has visited it. All comparisons are made in UTC against one
 * reading of the clock, and only the factory receives local time.
 */
using Dazidiro.Events;
using Dazidiro.Remote;

namespace Dazidiro.Help;

/// <summary>What there is to say about the events to come. Of each kind only the next one waits.</summary>
public sealed class EventReminders(
    IRemoteEventPersistenceCollection<EventDazidiroPersistence, EventDazidiroAppearance> events, ILocalPushNotificationService notifications,
    ILocalPushNotificationFactory factory, IFeatureUnlockCollectionModel features, IPlayerPrefs preferences, ITimeService time)
{
    static readonly TimeSpan LastCallBeforeEnd = TimeSpan.FromHours(12), QuietBeforeEnd = TimeSpan.FromHours(36);

    public void Schedule()
    {
        if (!features[FeatureId.EventDazidiro].IsUnlocked.Value) return; // he could not go there
        var now = time.UtcNow;
        // The next one comes last, and takes the place of the others.
        foreach (var planned in events.AllCurrentAndFutureEvents.Values.OrderByDescending(known => known.MetaPersistence.StartAtUtc))
        {
            var (start, end) = (planned.MetaPersistence.StartAtUtc, planned.MetaPersistence.EndAtUtc);
            if (end < now) continue;
            Schedule(LocalPushNotificationType.EventStarted, start);
            Schedule(LocalPushNotificationType.EventLastCall, end - LastCallBeforeEnd);
            Schedule(LocalPushNotificationType.EventEnded, end);
            // Reminders to come back make sense only for an event that has already begun.
            if (start > now) continue;
            var visits = preferences.GetEventDazidiroVisits((int)planned.StageId);
            // With the quiet time of 36 hours, the reminder in 24 hours is planned only if at
            // least 60 hours are left.
            if (visits > 1) ScheduleUntil(end - QuietBeforeEnd, LocalPushNotificationType.EventReminderLong, TimeSpan.FromHours(24));
            // Someone who has never been there gets no reminder to return, and a frequent visitor
            // has had his above.
            if (visits != 1) continue;
            // After a single visit the reminders come sooner, in 2 and 8 hours, as long as the
            // event lasts until then.
            ScheduleUntil(end, LocalPushNotificationType.EventReminderShort, TimeSpan.FromHours(2));
            ScheduleUntil(end, LocalPushNotificationType.EventReminderMid, TimeSpan.FromHours(8));
        }

        void ScheduleUntil(DateTime limit, LocalPushNotificationType type, TimeSpan offset)
        {
            if (now + offset <= limit) Schedule(type, now + offset);
        }

        void Schedule(LocalPushNotificationType type, DateTime at)
        {
            // Drops moments that have passed, such as the start of a running event or a last call
            // with less than 12 hours left.
            if (at >= now) notifications.Schedule(factory.Create(type, at.ToLocalTime()));
        }
    }
}

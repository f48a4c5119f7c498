/*
 * Follows reminders from planning to the click that brings a player back. Most tests play a game
 * and move its clock with Run, Pause or Restart, then read the plans from the preferences file,
 * the console or the log. The rules for events and for stored plans are tested on their own
 * objects, with Planned and Storage in place of the services around them. Times are counted from
 * the game's clock, so the expected hours and days do not depend on the day of the test run.
 */
using System.Collections;
using Dazidiro.Cheats;
using Dazidiro.Engine.Time;
using Dazidiro.Events;
using Dazidiro.Remote;
using Dazidiro.Savegames;
using Dazidiro.Testing;
using Dazidiro.Tests;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Help.Tests;

public class ReminderTests
{
    [Fact]
    public async Task Whoever_leaves_is_reminded_after_a_day_and_after_three_unless_he_is_back_or_wants_none()
    {
        using var profile = new TemporaryProfile();
        // The empty block is the whole visit: disposing the game is how the player leaves, and
        // leaving is what plans the reminders.
        await using (PlayedGame.Start(profile.Path)) { }
        Assert.Equal(["ReminderLong 3", "ReminderMid 1"], Waiting());

        await using (var game = PlayedGame.Start(profile.Path))
        {
            // Starting again has already withdrawn both. Had the whole entry been missing from the
            // file, Waiting would throw instead of giving an empty list.
            Assert.Empty(Waiting());
            game.Tap("OpenSettings/Open");
            game.Run(TimeSpan.FromSeconds(0.5));
            game.Tap("Settings/Reminders");
        }
        Assert.Empty(Waiting());

        // Parses twice, because the preferences hold the list as a string that is JSON itself.
        // Days cuts off fractions, so the result is in whole days since the first morning, and
        // Order sorts as text, which puts ReminderLong before ReminderMid.
        IEnumerable<string> Waiting() =>
            JArray.Parse((string)JObject.Parse(File.ReadAllText(Path.Combine(profile.Path, "preferences.json")))[DefaultLocalPushNotificationsStorage.Key]!)
                .Where(waiting => ((string)waiting["NotificationType"]!).StartsWith("Reminder", StringComparison.Ordinal))
                .Select(waiting => $"{waiting["NotificationType"]} {((DateTimeOffset)waiting["FireTime"]! - PlayedGame.FirstMorning).Days}").Order();
    }

    [Fact]
    public async Task Whoever_comes_by_a_reminder_is_known_until_he_leaves()
    {
        using var profile = new TemporaryProfile();
        var reminder = new LocalPushNotificationIntent("7", "", "Tea", "It is ready.", "");
        var click = new ReminderClick(new(profile.Path), new(["game", "--opened-by"]));
        // The last argument of the command carries the reminder. It is left in the profile before
        // the game starts, so that the start itself finds it.
        click.Leave(click.CommandFor(reminder)[^1]);
        await using var game = PlayedGame.Start(profile.Path);
        var (notifications, came) = (game.Resolve<ILocalPushNotificationService>(), new List<LocalPushNotificationIntent>());
        using var listening = notifications.AppOpenFromNotification.Subscribe(came.Add);
        Assert.Equal(reminder, notifications.GetLastNotificationIntent().Single());
        // Coming back without a click publishes nothing and also forgets the reminder that opened
        // the game.
        Leave(() => { });
        Assert.Empty(came);
        Assert.Empty(notifications.GetLastNotificationIntent());
        // This time the click is left while the game is paused, so it is published on return to
        // the subscription that was made earlier.
        Leave(() => click.Leave(click.CommandFor(reminder)[^1]));
        Assert.Equal([reminder], came);
        // A note that cannot be read is passed over: the list still holds the one reminder from
        // before.
        Leave(() => click.Leave("7 {"));
        Assert.Single(came);

        // Plays a short absence: the frame loop stops, the action happens, the loop goes on. Not
        // to be confused with the Leave of the click, which hands over a reminder.
        void Leave(Action meanwhile)
        {
            game.Resolve<FrameLoop>().Pause(true);
            meanwhile();
            game.Resolve<FrameLoop>().Pause(false);
        }
    }

    [Fact]
    public async Task A_test_tells_when_it_comes_and_that_it_did()
    {
        await using var game = PlayedGame.Start();
        var shown = new List<string>();
        using var listening = game.Resolve<ILocalPushNotificationService>().NotificationReceived.Subscribe(one => shown.Add(one.Title));
        game.Cheat("Push Notifications/DelayInSeconds", "5");
        game.Cheat("Push Notifications/ScheduleTestNotification");
        // Planning the same test again replaces the first one, so two calls lead to a single
        // message.
        game.Cheat("Push Notifications/ScheduleTestNotification");
        game.Run(TimeSpan.FromSeconds(4));
        Assert.Empty(shown);
        // With a delay of 5 seconds nothing has come after 4, and the message is there after 4 + 2
        // = 6.
        game.Run(TimeSpan.FromSeconds(2));
        Assert.Single(shown);

        game.Cheat("Push Notifications/ScheduleTestNotification");
        // The third test would be due after 5 seconds, but the pause calls it off. Six more
        // seconds therefore add nothing, and the log tells the player why.
        game.Pause(TimeSpan.FromSeconds(1));
        game.Run(TimeSpan.FromSeconds(6));
        Assert.Single(shown);
        Assert.Contains(game.Resolve<DebugLog>().Last(10), line => line.Text.StartsWith("Whoever comes back calls the test off"));
    }

    [Fact]
    public async Task Where_the_computer_shows_none_there_is_nothing_to_switch_on()
    {
        await using var game = PlayedGame.Start();
        game.HasReminders = false;
        game.Tap("OpenSettings/Open");
        game.Run(TimeSpan.FromSeconds(0.5));
        Assert.Contains("This computer shows no reminders.", game.TextOf("Settings"));
        game.Tap("Settings/Reminders");
        // The tap changes nothing here, although the same tap switches reminders off where the
        // computer can show them.
        Assert.True(game.Resolve<ILocalPushNotificationsPermissionModel>().IsEnabled.Value);
    }

    [Fact]
    public async Task The_console_tells_which_reminders_are_still_to_come()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Push Notifications/ScheduleTestNotification");
        Assert.StartsWith("Test at ", game.ReadCheat("Push Notifications/Planned"));
        // Eleven seconds carry the game past the test's time under the delay that holds when none
        // is set, so the plan is empty again.
        game.Run(TimeSpan.FromSeconds(11));
        Assert.Equal("none", game.ReadCheat("Push Notifications/Planned"));

        game.Pause(TimeSpan.FromMinutes(1)); // those that only wait while he is away
        Assert.Contains(game.Resolve<DebugLog>().Last(5), line => line.Text.StartsWith("Reminder planned: ReminderLong at "));
    }

    /// <summary>
    /// The numbers are hours from now. The last call comes 12 hours before the end: 100 gives 88,
    /// while 10 would give -2 and is left out. After one visit, reminders follow at 2 and 8 hours,
    /// but with the end at 5 the one at 8 is dropped. After two visits there is one at 24 hours,
    /// which appears with 60 hours left and not with 59. An event that is already running has no
    /// start to announce, and one that is over plans nothing.
    /// </summary>
    [Theory]
    [InlineData(5, 100, 0, "EventStarted 5, EventLastCall 88, EventEnded 100")]
    [InlineData(-5, 10, 1, "EventEnded 10, EventReminderShort 2, EventReminderMid 8")]
    [InlineData(-5, 5, 1, "EventEnded 5, EventReminderShort 2")]
    [InlineData(-5, 59, 2, "EventLastCall 47, EventEnded 59")]
    [InlineData(-5, 60, 2, "EventLastCall 48, EventEnded 60, EventReminderLong 24")]
    [InlineData(-50, -1, 3, "")]
    public async Task An_event_reminds_of_itself_as_long_as_there_is_time(int startsIn, int endsIn, int visits, string reminders)
    {
        await using var game = PlayedGame.Start();
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        var (preferences, time) = (game.Resolve<IPlayerPrefs>(), game.Resolve<ITimeService>());
        for (var i = 0; i < visits; i++) preferences.IncrementEventDazidiroVisits((int)StageId.Event_WildWest);
        var planned = new Planned(time);
        using var lifetime = new DisposalScope();
        var meta = new EventDazidiroMetaSavegame
            { StageId = StageId.Event_WildWest, StartAtUtc = time.UtcNow.AddHours(startsIn), EndAtUtc = time.UtcNow.AddHours(endsIn) };
        planned.AllEvents.Add("film", new(new() { MetaSavegame = meta }, lifetime));
        // The first two arguments are the same object: it supplies the events and receives the
        // reminders planned for them.
        new EventReminders(planned, planned, game.Resolve<ILocalPushNotificationFactory>(), game.Resolve<IFeatureUnlockCollectionModel>(), preferences, time)
            .Schedule();
        // The order counts as well, since the list keeps the reminders as they were scheduled.
        Assert.Equal(reminders, string.Join(", ", planned.Reminders));
    }

    [Theory]
    [InlineData("EventStarted", 2)]
    [InlineData("LanternEvening", 10)]
    public async Task Of_what_comes_again_and_again_the_next_time_is_planned(string type, int daysAway)
    {
        await using var game = PlayedGame.Start();
        game.Do(game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock);
        if (type == "LanternEvening") game.Restart(TimeSpan.FromDays(218)); // the one of the next year is known, too
        game.Run(TimeSpan.FromSeconds(3));
        var reminders = game.Resolve<ILocalPushNotificationPersistence>();
        // The check runs inside the pause, because these plans exist while the player is away. The
        // tolerance of one day lets an expected 2 match anything from 1 to 3.
        game.Pause(TimeSpan.Zero, () =>
            Assert.Equal(daysAway, (reminders.GetCachedNotificationFireTime(type).Single() - game.Time.GetUtcNow().UtcDateTime).TotalDays, tolerance: 1));
    }

    /// <summary>
    /// Null entries and entries without an id are skipped, and a missing time does not matter. A
    /// list that breaks off or is empty yields no id instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("[{\"NotificationId\":\"7\",\"NotificationType\":\"Tea\",\"FireTime\":\"2030-05-02T08:00:00Z\"}]", "7")]
    [InlineData("[null,{\"NotificationId\":null},{\"NotificationId\":\"7\",\"NotificationType\":\"Tea\"}]", "7")]
    [InlineData("[{\"NotificationId\":\"7\",\"Notifi", null)]
    [InlineData("", null)]
    public void What_an_earlier_run_has_planned_can_be_called_off(string stored, string? id)
    {
        var persistence = new LocalPushNotificationPersistence(new Storage { PushNotificationCache = stored }, new TestLogger());
        Assert.Equal(id, persistence.GetCachedNotificationId("Tea").ValueOr((string?)null));
    }

    /// <summary>
    /// Stands in for the event collection and the notification service at once. What EventReminders
    /// does not need throws, so that a new dependency shows up as a failing test and not as a
    /// silent default.
    /// </summary>
    sealed class Planned(ITimeService time)
        : IRemoteEventPersistenceCollection<EventDazidiroPersistence, EventDazidiroAppearance>, ILocalPushNotificationService
    {
        public ReactiveDictionary<string, EventDazidiroPersistence> AllEvents { get; } = new();
        public List<string> Reminders { get; } = [];
        /// <summary>
        /// The same dictionary as AllEvents, seen through the read-only interface, so events that
        /// the test adds there are visible here at once.
        /// </summary>
        public IReadOnlyReactiveDictionary<string, EventDazidiroPersistence> AllCurrentAndFutureEvents => AllEvents;

        public bool Schedule(ILocalPushNotification notification)
        {
            // Both times are taken in UTC before subtracting, and the format rounds to whole
            // hours, so small differences do not show in the expected text.
            Reminders.Add($"{notification.Type} {(notification.FireTime.ToUniversalTime() - time.UtcNow).TotalHours:0}");
            return true;
        }

        public IReactiveProperty<string> CurrentEventId => throw new NotSupportedException();
        public void DeleteCurrentEventPersistence() => throw new NotSupportedException();
        public EventDazidiroPersistence GetEventById(string eventId) => throw new NotSupportedException();
        public void AddOrUpdate(IRemoteEvent<EventDazidiroAppearance> remoteEvent) => throw new NotSupportedException();
        public void Remove(IRemoteEvent<EventDazidiroAppearance> remoteEvent) => throw new NotSupportedException();
        public void RemoveWithdrawn(IReadOnlyCollection<string> known) => throw new NotSupportedException();
        public IObservable<LocalPushNotificationIntent> NotificationReceived => throw new NotSupportedException();
        public IObservable<LocalPushNotificationIntent> AppOpenFromNotification => throw new NotSupportedException();
        public void Cancel(string type) => throw new NotSupportedException();
        public IEnumerator RequestNotificationAuthorization() => throw new NotSupportedException();
        public IOptional<LocalPushNotificationIntent> GetLastNotificationIntent() => throw new NotSupportedException();
    }

    sealed class Storage : ILocalPushNotificationStorage
    {
        /// <summary>
        /// Being required, it makes whoever creates a Storage state what an earlier run has left.
        /// </summary>
        public required string PushNotificationCache { get; set; }
    }
}

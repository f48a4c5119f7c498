/*
 * Checks that the reminders waiting on a device follow the configuration the service offers, and
 * that a set of conditions holds only as a whole. The first test offers entries through a
 * ServiceClient, synchronises, and reads the outcome from Computer, which stands for the device:
 * notifications, permission and clock in one. An offer reaches the device only after a
 * synchronisation, so each round keeps the order of advancing the client's time, Offer, TrySyncNow
 * and assertion. The second test gives the resolver a condition of its own, Weather, whose truth
 * it can turn at will.
 */
using System.Collections;
using System.Reactive.Linq;
using Dazidiro.Testing;
using Dazidiro.Tests;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend.Tests;

public class LocalNotificationTests
{
    [Fact]
    public async Task Reminders_wait_as_long_as_their_entry_does()
    {
        using var client = new ServiceClient();
        var computer = new Computer();
        using DisposalScope first = new(), second = new();
        await client.Ask(() => client.Api.Account.Authenticate("", true));
        // Builds a new cache, scheduler and service on each call, over the same client and
        // computer. A second call therefore acts like a restart: the preferences and the waiting
        // notifications outlive it, the objects do not.
        LocalNotificationsService Start(DisposalScope lifetime)
        {
            var cache = new LocalNotificationsCache(new PBClientStorage(client.Preferences), computer);
            var scheduler = new LocalNotificationsScheduler(computer, computer, new(new LocalNotificationsLocalizer()), cache, new DataPlatformRelay());
            var conditions = new ConditionsFactory([new ConstantConditionInterpreter.Factory()], new PBLoggerProxy(client.Logger));
            return new(client.Api, scheduler, conditions, lifetime);
        }

        // Of the three only Tea may wait: Old is due a month earlier, and Mute has an empty title.
        client.Offer($"[{Entry("tea", "Tea", "2030-05-02T10:00:00Z")},{Entry("old", "Old", "2030-04-01T10:00:00Z")},"
            + $"{Entry("mute", "Mute", "2030-05-02T10:00:00Z", title: "")}]");
        await client.Ask(client.Api.RemoteConfig.TrySyncNow);
        await client.Ask(Start(first).Start);
        Assert.Equal(["Tea 10:00"], computer.Waiting);

        client.Time.Advance(TimeSpan.FromMinutes(10));
        // Waiting prints UTC, so the expected hour depends on the machine: at UTC+2, ten o'clock
        // local time is "Cake 08:00".
        var cake = $"Cake {new DateTime(2030, 5, 3, 10, 0, 0, DateTimeKind.Local).ToUniversalTime():HH:mm}"; // when his own clock shows ten
        // Tea keeps its id and version and only its time moves, so a changed time alone must
        // replace what is waiting.
        client.Offer($"[{Entry("tea", "Tea", "2030-05-02T14:00:00Z")},{Entry("cake", "Cake", "2030-05-03T10:00:00Z", isLocal: true)}]");
        await client.Ask(client.Api.RemoteConfig.TrySyncNow);
        Assert.Equal([cake, "Tea 14:00"], computer.Waiting);
        // Computer does not empty its list when Wants changes, so an empty list proves that the
        // service has cancelled. Switching it on again must restore both without another
        // synchronisation.
        computer.Wants.Value = false;
        Assert.Empty(computer.Waiting);
        computer.Wants.Value = true;
        Assert.Equal([cake, "Tea 14:00"], computer.Waiting);

        client.Time.Advance(TimeSpan.FromMinutes(10));
        // One entry goes and another of the same type comes in a single synchronisation. Cancel
        // works by type, so cancelling the old one after scheduling the new one would lose both.
        client.Offer($"[{Entry("more tea", "Tea", "2030-05-02T16:00:00Z")},{Entry("cake", "Cake", "2030-05-03T10:00:00Z", isLocal: true)}]");
        await client.Ask(client.Api.RemoteConfig.TrySyncNow);
        Assert.Equal([cake, "Tea 16:00"], computer.Waiting);

        client.Time.Advance(TimeSpan.FromMinutes(10));
        first.Dispose(); // the game is closed when the entry goes
        client.Offer($"[{Entry("cake", "Cake", "2030-05-03T10:00:00Z", isLocal: true)}]");
        await client.Ask(client.Api.RemoteConfig.TrySyncNow);
        // Tea 16:00 still waits on the computer, but its entry vanished while no service was
        // running. The new one has to cancel it by what the cache kept in the preferences.
        await client.Ask(Start(second).Start);
        Assert.Equal([cake], computer.Waiting);

        // Cake and bun share a type, and bun is due a day earlier. The second round moves only the
        // cake, from 10:00 to 11:00, which must not push out the bun.
        foreach (var later in new[] { "2030-05-03T10:00:00Z", "2030-05-03T11:00:00Z" })
        {
            client.Time.Advance(TimeSpan.FromMinutes(10));
            client.Offer($"[{Entry("cake", "Cake", later)},{Entry("bun", "Cake", "2030-05-02T12:00:00Z")}]");
            await client.Ask(client.Api.RemoteConfig.TrySyncNow);
            Assert.Equal(["Cake 12:00"], computer.Waiting); // only the next one of a kind
        }

        computer.UtcNow = new(2030, 5, 2, 13, 0, 0, DateTimeKind.Utc); // the bun has come
        // Bun is still offered but its time has passed, so it may not block the others. With pie
        // the next is 15:00 the same day; once pie is gone, it is cake at 11:00 the day after.
        foreach (var (more, next) in new[] { ($",{Entry("pie", "Cake", "2030-05-02T15:00:00Z")}", "Cake 15:00"), ("", "Cake 11:00") })
        {
            client.Time.Advance(TimeSpan.FromMinutes(10));
            client.Offer($"[{Entry("cake", "Cake", "2030-05-03T11:00:00Z")},{Entry("bun", "Cake", "2030-05-02T12:00:00Z")}{more}]");
            await client.Ask(client.Api.RemoteConfig.TrySyncNow);
            Assert.Equal([next], computer.Waiting);
        }
    }

    [Fact]
    public void Conditions_hold_together_and_one_that_cannot_be_read_is_left_out()
    {
        var (weather, logger) = (new ReactiveProperty<string>("rain"), new TestLogger());
        using var lifetime = new DisposalScope();
        var factory = new ConditionsFactory([new ConstantConditionInterpreter.Factory(), new Weather.Factory(weather)], new PBLoggerProxy(logger));
        var conditions = factory.CreateResolver(lifetime);
        // Both conditions are readable, but it rains, so one of the two fails and the whole is not
        // valid until the weather turns to sun.
        conditions.SetConditions(JObject.Parse("""{"Constant_True":{},"Weather":"sun"}"""));
        Assert.False(conditions.IsValid.Value);
        Assert.Equal("Constant_True {} holds, Weather \"sun\" does not hold", $"{conditions}");
        weather.Value = "sun";
        Assert.True(conditions.IsValid.Value);

        // An object cannot be read as a string, so this Weather is left out with one error and the
        // constant decides alone. Turning back to rain also shows that the earlier Weather, which
        // wanted sun, no longer counts.
        conditions.SetConditions(JObject.Parse("""{"Constant_True":{},"Weather":{}}"""));
        weather.Value = "rain";
        Assert.True(conditions.IsValid.Value);
        Assert.Single(logger.Errors);
    }

    sealed class Weather : ConditionInterpreter
    {
        Weather(ReactiveProperty<string> weather, IDisposer lifecycle, JToken payload) : base(lifecycle, payload)
        {
            // Read before subscribing: a payload that is no string throws here, and no
            // subscription is left behind.
            var wanted = Payload.ToObject<string>();
            weather.Subscribe(now => SetIsValid(now == wanted)).AddTo(Lifecycle);
        }

        public override string Key => nameof(Weather);

        public sealed class Factory(ReactiveProperty<string> weather) : IConditionInterpreterFactory
        {
            public string Key => nameof(Weather);
            public IConditionInterpreter CreateAsInterface(IDisposer lifetime, JToken payload) => new Weather(weather, lifetime, payload);
        }
    }

    /// <summary>
    /// The capitals are placeholders, replaced one after another, so a value that contains a later
    /// one, such as a title with LOCAL in it, would be changed too. Each entry also carries the
    /// condition Unheard_Of, for which the first test has no interpreter, and must be scheduled all
    /// the same.
    /// </summary>
    static string Entry(string id, string type, string at, string title = "Come!", bool isLocal = false) => """
        {"id":"ID","version":1,"content":{"key":"LocalNotifications","conditions":{"Constant_True":{},"Unheard_Of":1},"value":{"localNotifications":[
          {"notificationType":"TYPE","scheduleAt":"AT","parseScheduleAtAsLocalTime":LOCAL,"title":{"providerType":"embedded","translationsList":{"en":"TITLE"}},
           "body":{"providerType":"embedded","translationsList":{"en":"Now."}}}]}}}
        """.Replace("ID", id).Replace("TYPE", type).Replace("AT", at).Replace("TITLE", title).Replace("LOCAL", isLocal ? "true" : "false");

    sealed class Computer : ILocalPushNotificationService, ILocalPushNotificationsPermissionModel, ITimeService
    {
        /// <summary>
        /// Keyed by type, so a device holds one notification of a kind and scheduling another
        /// replaces it.
        /// </summary>
        readonly Dictionary<string, ILocalPushNotification> waiting = [];

        /// <summary>
        /// Shows hour and minute but no date, and sorts as text: Cake comes before Tea whatever
        /// their times.
        /// </summary>
        public IEnumerable<string> Waiting => waiting.Values
            .Select(notification => $"{notification.Type} {notification.FireTime.ToUniversalTime():HH:mm}").Order();
        public ReactiveProperty<bool> Wants { get; } = new(true);
        public bool IsAvailable => true;
        public IReadOnlyReactiveProperty<bool> IsEnabled => Wants;
        public void SetIsEnabled(bool value) => Wants.Value = value;
        public DateTime Min => DateTime.MinValue;
        /// <summary>
        /// Stands still until a test sets it; advancing the client's time does not move it.
        /// </summary>
        public DateTime UtcNow { get; set; } = PlayedGame.FirstMorning.UtcDateTime;
        public DateTime ClientNow => UtcNow.ToLocalTime();
        public long GetSecondsUntilNow(DateTime fromTimestamp) => 0;

        public bool Schedule(ILocalPushNotification notification)
        {
            // Comparing two DateTime values ignores their kind, and ClientNow is local, so
            // FireTime has to be local as well. A time equal to now is still accepted.
            if (!Wants.Value || notification.FireTime < ClientNow) return false;
            waiting[notification.Type] = notification;
            return true;
        }

        public void Cancel(string type) => waiting.Remove(type);
        public IObservable<LocalPushNotificationIntent> NotificationReceived => Observable.Never<LocalPushNotificationIntent>();
        public IObservable<LocalPushNotificationIntent> AppOpenFromNotification => Observable.Never<LocalPushNotificationIntent>();
        public IEnumerator RequestNotificationAuthorization() => Array.Empty<object>().GetEnumerator();
        public IOptional<LocalPushNotificationIntent> GetLastNotificationIntent() => Optional.Empty<LocalPushNotificationIntent>();
    }
}

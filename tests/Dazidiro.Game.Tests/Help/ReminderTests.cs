using Dazidiro.Testing;
using Dazidiro.Tests;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Help.Tests;

public class ReminderTests
{
    [Fact]
    public async Task Who_leaves_is_reminded_after_a_day_and_after_three_unless_he_is_back_or_wants_none()
    {
        using var profile = new TemporaryProfile();
        await using (PlayedGame.Start(profile.Path)) { }
        Assert.Equal(["ReminderLong 3", "ReminderMid 1"], Waiting());

        await using (var game = PlayedGame.Start(profile.Path))
        {
            Assert.Empty(Waiting());
            game.Tap("OpenSettings/Open");
            game.Run(TimeSpan.FromSeconds(0.5));
            game.Tap("Settings/Reminders");
        }
        Assert.Empty(Waiting());

        IEnumerable<string> Waiting() =>
            JArray.Parse((string)JObject.Parse(File.ReadAllText(Path.Combine(profile.Path, "preferences.json")))[DefaultLocalPushNotificationsStorage.Key]!)
                .Where(waiting => ((string)waiting["NotificationType"]!).StartsWith("Reminder", StringComparison.Ordinal))
                .Select(waiting => $"{waiting["NotificationType"]} {((DateTime)waiting["FireTime"]! - PlayedGame.FirstMorning.LocalDateTime).Days}").Order();
    }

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

    sealed class Storage : ILocalPushNotificationStorage
    {
        public required string PushNotificationCache { get; set; }
    }
}

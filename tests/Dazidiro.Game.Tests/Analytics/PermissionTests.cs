/*
 * Checks that PermittedDataPlatform holds events back until the player has answered, and then
 * passes on only what he allows. The test class is itself the queue behind it, so noted shows what
 * got through and in which order. The clock is turned by hand, which makes the time of a held
 * event checkable.
 */
using Dazidiro.Engine.Time;
using Dazidiro.Tests;

namespace Dazidiro.Analytics.Tests;

public sealed class PermissionTests : IEventQueue
{
    readonly List<string> noted = [];
    readonly HandTurnedTime time = new(DateTimeOffset.UnixEpoch);

    /// <summary>
    /// Without commercials, the events about them are left out, and so is the press on a watch
    /// button at the end, although its name does not tell. Without play nothing is noted, even if
    /// commercials are allowed.
    /// </summary>
    [Theory]
    [InlineData(true, true, new[] { "Before", "AdStarted", "After", "AdWatched", "ak_ad_click", "UiInteraction" })]
    [InlineData(true, false, new[] { "Before", "After" })]
    [InlineData(false, true, new string[0])]
    public void Only_what_the_player_allows_is_noted_also_of_what_came_before_he_was_asked(bool play, bool commercials, string[] expected)
    {
        var permission = new NotesPermission();
        var analytics = new PermittedDataPlatform(
            new(this), permission, new TimeService(new TestLogger(), new(time)), new Disposer(new TestLogger(), DisposerType.Project));
        Publish("Before", "AdStarted");
        Assert.Empty(noted);
        // Sets the time of the answer apart from the time of the first events, which must keep
        // their own.
        time.Advance(TimeSpan.FromMinutes(1));

        // Set before Play, so that it is already known when the change of Play lets the held
        // events go.
        permission.Commercials = commercials;
        permission.Play.Value = play;
        Publish("After", "AdWatched", "ak_ad_click");
        var wish = new UiInteractionPayloadFactory(new UiInteractionPayloadRegistry(), new TestLogger()).CreateRequestAdPayload(
            "IdleCash", isAdReady: true, UiInteractionParentElementType.None, UiInteractionElementType.None);
        analytics.Publish(wish!);
        permission.Play.Value = false; // he has changed his mind
        Publish("Late");
        Assert.Equal(expected, noted);

        void Publish(params string[] names)
        {
            foreach (var name in names) analytics.Publish(name, new object());
        }
    }

    void IEventQueue.Enqueue(string eventName, object? payload, bool excludeMetadata, DateTime? publishedUtc)
    {
        noted.Add(eventName);
        // Events from before the answer come with the time they were published, which is the start
        // of the clock. Later ones come with null.
        Assert.Equal(eventName is "Before" or "AdStarted" ? DateTime.UnixEpoch : null, publishedUtc);
    }

    void IEventQueue.TryFlush() { }
}

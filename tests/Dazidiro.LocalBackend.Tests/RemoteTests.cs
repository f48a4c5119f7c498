/*
 * Checks how offers and events reach a client that asks only for changes. A test writes a
 * collection with service.Offer, asks once, and passes newLastSyncTime from that answer into the
 * next question. New and changed items then come back, and removed ones come marked with
 * deletedAt.
 */
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend.Tests;

public sealed class RemoteTests : IDisposable
{
    readonly Service service = new();

    public void Dispose() => service.Dispose();

    [Fact]
    public async Task Clients_hear_what_has_changed_since_they_last_asked()
    {
        service.Offer("offers", """[{"id":"a","version":1,"content":{"x":1}}, {"id":"b","version":1,"content":{"at":"2030-01-01T00:00:00+02:00"}}]""");
        var first = await Offers("");
        Assert.Equal(["a", "b"], Ids(first));
        // The offset must arrive as it was written, not converted to another time zone.
        Assert.Equal("2030-01-01T00:00:00+02:00", (string?)first["items"]![1]!["content"]!["at"]);
        Assert.DoesNotContain("deletedAt", first.ToString());
        Assert.Empty(Ids(await Offers(Since(first))));

        // After the restart the service must compare the new file with what it kept on disk.
        service.Restart();
        service.Offer("offers", """[{"id":"c","version":1,"content":{}}, {"id":"a","version":2,"content":{"x":2}}]"""); // in the same instant
        var second = await Offers(Since(first));
        // "c" is new, "a" has a higher version, and "b" is missing from the file and so comes as
        // deleted. Whoever asks without a sync time has nothing to delete and does not hear of
        // "b".
        Assert.Equal(["c", "a", "b"], Ids(second));
        Assert.NotNull(second["items"]![2]!["deletedAt"]);
        Assert.Equal(["c", "a"], Ids(await Offers("")));
        Assert.Equal(["a"], Ids(await Offers("&offerId=a")));

        service.Time.Advance(TimeSpan.FromDays(-100)); // whoever turns the clock back still hears everything
        service.Offer("offers", """[{"id":"c","version":2,"content":{}}, {"id":"a","version":2,"content":{"x":2}}]""");
        // Only "c" has a new version; "a" stays at 2 and is not sent again.
        Assert.Equal(["c"], Ids(await Offers(Since(second))));
    }

    [Fact]
    public async Task A_bad_entry_is_left_out_and_a_bad_file_changes_nothing()
    {
        // 7 is no object, "b" lacks version and content, and the second "a" repeats an id. The
        // sound entries around them remain.
        service.Offer("offers",
            """[{"id":"a","version":1,"content":{}}, 7, {"id":"b"}, {"id":"a","version":3,"content":{}}, {"id":"c","version":1,"content":{}}]""");
        var first = await Offers("");
        Assert.Equal(["a", "c"], Ids(first));
        // The text breaks off in the middle. Were it read as an empty list, every client would be
        // told to delete its offers.
        service.Offer("offers", """[{"id":"a","vers""");
        Assert.Empty(Ids(await Offers(Since(first))));
        Assert.Equal(["a", "c"], Ids(await Offers("")));
    }

    [Fact]
    public async Task An_event_comes_again_every_second_Friday_as_a_new_one()
    {
        // Counted from Friday, 2 January 2026 in steps of 14 days, the 113th step falls on 3 May
        // 2030, two days after the clock's start. {start} is replaced by the start of each
        // occurrence.
        service.Offer("events", """
            [{"id":"west","version":1,"calendar":{"first":"2026-01-02T16:00:00Z","everyDays":14,"lastsDays":3,"announcedDaysBefore":1},"content":{"groupName":"EventDazidiro","startAt":"{start}"}}]
            """);
        var events = await service.Get($"{Service.Games}/players/p/events?clientVersion=1.0.0&platform=android");
        var now = service.Time.GetUtcNow();
        var starts = events["items"]!.Select(item => DateTimeOffset.Parse((string)item["content"]!["startAt"]!)).ToArray();
        Assert.All(starts, start => Assert.Equal((DayOfWeek.Friday, 16), (start.DayOfWeek, start.Hour)));
        Assert.Contains(starts, start => start > now && start < now.AddDays(14));
        // The date of the start is part of the id, so each occurrence counts as an item of its
        // own.
        Assert.Contains("west-" + starts[0].ToString("yyyy-MM-dd"), Ids(events));

        service.Time.Advance(TimeSpan.FromDays(14));
        var later = await service.Get($"{Service.Games}/players/p/events?clientVersion=1.0.0&platform=android&lastSyncTime={Since(events)}");
        // Two weeks on, one new occurrence has come and a past one is reported as deleted.
        Assert.Equal([false, true], later["items"]!.Select(item => item["deletedAt"] is not null));
    }

    /// <summary>
    /// Takes an empty string for a first question, a bare sync time, or further query text
    /// beginning with "&amp;".
    /// </summary>
    Task<JObject> Offers(string since) =>
        service.Get($"{Service.Games}/players/p/offers?clientVersion=1.0.0&platform=android{(since.StartsWith('&') || since == "" ? since : "&lastSyncTime=" + since)}");

    static string Since(JObject answer) => (string)answer["newLastSyncTime"]!;

    static string[] Ids(JObject answer) => [.. answer["items"]!.Select(item => (string)item["id"]!)];
}

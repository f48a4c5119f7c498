/*
 * Lays damaged event files into a profile before a game starts there, and checks that the game
 * sends each readable event and then removes the files. What was sent is read from the folder of
 * the local service. The file names carry a fixed stamp, which tells them from those the running
 * game writes.
 */
using Dazidiro.LocalBackend;
using Dazidiro.Testing;

namespace Dazidiro.Analytics.Tests;

public sealed class EventCacheTests
{
    const string Header = "EVTCACHE2 JSON\n";

    /// <summary>What may lie in the profile after a kill, a full disk or another version of the game.</summary>
    [Fact]
    public async Task Of_spoiled_files_everything_that_can_be_read_is_sent_and_all_of_them_go()
    {
        using var profile = new TemporaryProfile();
        var folder = Directory.CreateDirectory(Path.Combine(profile.Path, "events")).FullName;
        Put("whole", Header + Event("a") + Event("b"), """{"AmountOfEntries":2,"AmountOfSentRetries":1}""");
        Put("without-count", Header + Event("c"), null);
        Put("count-cut-off", Header + Event("d"), """{"Amount""");
        // The second event breaks off after 20 characters, in the middle of its JSON, although the
        // count still promises two. Only e can be read.
        Put("line-cut-off", Header + Event("e") + Event("lost")[..20], """{"AmountOfEntries":2,"AmountOfSentRetries":0}""");
        // After the event come lines that are valid JSON but no objects. They must not keep f from
        // being sent.
        Put("other-version", "EVTCACHE9 TEXT\n" + Event("f") + "7\n[]\nnull\n", null);
        Put("only-the-beginning", "EVTCA", null);
        Put("empty", "", "");

        await using var game = PlayedGame.Start(profile.Path);
        // The pattern also matches the files with the counts, so those have to go too.
        game.RunUntil(() => Directory.GetFiles(folder, "20300105*").Length == 0);

        // Only the events put in above have ids of one letter, which leaves out whatever the
        // started game tells by itself.
        var sent = new NotedEvents(Path.Combine(profile.Path, "service")).Read().Select(one => (string)one["EventId"]!).Where(id => id.Length == 1);
        Assert.Equal(["a", "b", "c", "d", "e", "f"], sent.Order());

        void Put(string name, string content, string? count)
        {
            var path = Path.Combine(folder, $"20300105-080000-000_{name}.evtcache2");
            File.WriteAllText(path, content);
            if (count is not null) File.WriteAllText(path + "meta", count);
        }
    }

    static string Event(string id) => $$"""{"EventId":"{{id}}","EventName":"Test","Payload":null}""" + "\n";
}

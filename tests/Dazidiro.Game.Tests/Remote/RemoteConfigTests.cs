/*
 * Checks how configuration values follow what the service offers. Serve publishes entries under a
 * new version and syncs, the subscription to Fuel collects the costs, and the later steps look up
 * Unlocks by key. The steps build on one another, so their order matters.
 */
using Dazidiro.Backend.Tests;

namespace Dazidiro.Remote.Tests;

public sealed class RemoteConfigTests
{
    sealed record Fuel(double Cost = 1, int Cans = 12);

    sealed class Unlocks
    {
        public int Job = 3;
        public int Yard = 1;
        public List<int> Posts = [];
    }

    [Fact]
    public async Task A_value_follows_the_service_and_its_last_good_state_stays_when_it_is_spoiled()
    {
        using var client = new ServiceClient();
        await client.Ask(() => client.Api.Account.Authenticate("", true));
        var configs = new RemoteConfigService(client.Api, client.Logger);
        var (costs, version) = (new List<double>(), 0);
        configs.GetRemoteConfig("Fuel", new Fuel(Cost: 7)).Subscribe(fuel => costs.Add(fuel.Cost));

        async Task Serve(string key, string value)
        {
            client.Time.Advance(TimeSpan.FromMinutes(10));
            // The odd entry, with a number for its key, comes along each time and must not hinder
            // the sound one. Only the first hole raises the version; the second repeats it.
            client.Offer($$"""
                [{"id":"odd","version":{{++version}},"content":{"key":5,"value":[] } },
                 {"id":"fuel","version":{{version}},"content":{"key":"{{key}}","value":{{value}} } }]
                """);
            await client.Ask(client.Api.RemoteConfig.TrySyncNow);
        }

        await Serve("Fuel", """{"Cost":2}""");
        await Serve("Fuel", """{"Cost":"a lot"}""");
        await Serve("Fuel", "null");
        await Serve("fuel", """{"Cost":3}""");
        await Serve("Fuel", """{"Cost":null}""");
        // First comes the default 7, then 2. Text in place of a number keeps the 2; a null value
        // and a key in other case bring back the 7; a null Cost gives 0, not the record's own 1.
        Assert.Equal([7, 2, 2, 7, 7, 0], costs);

        await Serve("Unlocks", """{"Yard":4}""");
        Assert.Equal(4, configs.FindRemoteConfig<Unlocks>("fuel", "Unlocks")!.Yard);
        Assert.Null(configs.FindRemoteConfig<Unlocks>("fuel", "Fuel"));
        // Job is absent from the content and keeps its initial 3.
        Assert.Equal((3, 4), configs.FindRemoteConfigs<Unlocks>("Unlocks", initializeMissingProperties: true)
            .Select(found => (found.Job, found.Yard)).Single());
        await Serve("Unlocks", """{"Yard":null,"Posts":null}""");
        // Explicit nulls leave the initial Yard of 1 and the empty list, whatever the flag.
        foreach (var isTolerant in new[] { false, true })
            Assert.Equal((1, 0), configs.FindRemoteConfigs<Unlocks>("Unlocks", isTolerant).Select(found => (found.Yard, found.Posts.Count)).Single());
        await Serve("Unlocks", """{"Posts":{"$type":null} }""");
        Assert.Empty(configs.FindRemoteConfigs<Unlocks>("Unlocks", initializeMissingProperties: true));
    }
}

/*
 * Checks how the client keeps its copy of the remote data in step with the service: what it
 * reports as added, deleted or updated, what it does with answers it cannot use, and what its
 * cache on disk gives back. Most tests use a ServiceClient, and some change its answers on their
 * way. The last two run a whole PlayedGame, because they concern the shop and the start. Item
 * writes the entries to be offered, and Ids turns those that arrived into one string, so that
 * order and duplicates are compared too.
 */
using System.Net;
using Dazidiro.LocalBackend;
using Dazidiro.Shop;
using Dazidiro.Testing;

namespace Dazidiro.Backend.Tests;

public class RemoteDataTests
{
    [Fact]
    public async Task Only_what_has_changed_comes_and_is_told()
    {
        using var client = new ServiceClient();
        var config = client.Api.RemoteConfig;
        var told = new List<string>();
        // Subscribed first on purpose: its exception may neither keep the next subscriber from
        // being told nor make the synchronisation fail.
        config.OnDataChanged.Subscribe(_ => throw new InvalidOperationException("Somebody cannot do with it"));
        config.OnDataChanged.Subscribe(change => told.Add($"+{Ids(change.Added)} -{Ids(change.Deleted)} ~{Ids(change.Updated)}"));
        await client.Ask(() => client.Api.Account.Authenticate("", true));

        async Task Sync(params string[] offered)
        {
            // Offer stamps the file with this clock, so each offer is ten minutes newer than the
            // one before.
            client.Time.Advance(TimeSpan.FromMinutes(10));
            client.Offer($"[{string.Join(',', offered)}]");
            Assert.True((await client.Ask(config.TrySyncNow)).IsSuccess);
        }

        // The client is version 1.2.0: a has no range, and those of b and c include it. The range
        // of old ends below it and that of absurd is no range, so neither is reported.
        await Sync(Item("a", 1), Item("b", 1, "^1.2"), Item("old", 1, "<1.2"), Item("absurd", 1, "between us"), Item("c", 1, ">=1.2.0 <2"));
        // Only the two that were never reported are gone, so this round says nothing: four
        // synchronisations, three reports.
        await Sync(Item("a", 1), Item("b", 1, "^1.2"), Item("c", 1, ">=1.2.0 <2"));
        // The new range of b excludes 1.2.0, so b counts as deleted together with c, although it
        // is still offered.
        await Sync(Item("a", 2), Item("b", 2, "^3"), Item("d", 1));
        client.Api.Account.ResetId();
        await client.Ask(() => client.Api.Account.Authenticate("", true));
        // For the new account d is reported as updated though its version is still 1, and a as
        // deleted: the items of the former account are what the answer is compared with.
        await Sync(Item("d", 1));

        Assert.Equal(["+a,b,c - ~", "+d -b,c ~a", "+ -a ~d"], told);
        Assert.Equal("d", Ids(config.Items));
    }

    [Fact]
    public async Task News_that_were_on_their_way_when_everything_was_wanted_are_not_everything()
    {
        var onItsWay = Do.Nothing;
        using var client = new ServiceClient((_, answer) =>
        {
            onItsWay();
            return answer;
        });
        var config = client.Api.RemoteConfig;
        await client.Ask(() => client.Api.Account.Authenticate("", true));
        client.Offer($"[{Item("a", 1)}]");
        await client.Ask(config.TrySyncNow);

        client.Time.Advance(TimeSpan.FromMinutes(10));
        client.Offer($"[{Item("a", 1)},{Item("b", 1)}]");
        // Runs while the answer is under way, and disarms itself first so that it happens once.
        // That answer was asked for as news, and a has not changed; taken for the full list, it
        // could lose a.
        onItsWay = () =>
        {
            onItsWay = Do.Nothing;
            config.InvalidateCache();
        };
        await client.Ask(config.TrySyncNow);
        Assert.Equal("a,b", Ids(config.Items));
    }

    [Fact]
    public async Task An_item_that_cannot_be_read_spoils_no_other_and_is_asked_for_again()
    {
        // One good item among a version that is no number, a bare number, a null, a repeated id
        // and an item without an id. The result must hold a just once.
        var items = """[{"id":"a","content":1},{"id":"b","version":"many"},7,null,{"id":"a","content":2},{"content":3}]""";
        using var client = new ServiceClient((request, answer) =>
        {
            if (items.Length > 0 && request.RequestUri!.AbsolutePath.EndsWith("/configuration", StringComparison.Ordinal))
                answer.Content = new StringContent($$"""{"newLastSyncTime":"2030-05-01T08:00:00Z","items":{{items}}}""");
            return answer;
        });
        await client.Ask(() => client.Api.Account.Authenticate("", true));
        var config = client.Api.RemoteConfig;

        await client.Ask(config.TrySyncNow);
        Assert.Equal("a", Ids(config.Items));
        // The time in the answer is not kept, because moving on to it would mean that the
        // unreadable items are not asked for again.
        Assert.Equal(DateTime.MinValue, config.LastSyncedAtUtc);

        // An empty string lets the service's own answer through. That a disappears as well shows
        // that the full list was asked for.
        items = "";
        client.Offer($"[{Item("b", 1)}]");
        await client.Ask(config.TrySyncNow);
        Assert.Equal("b", Ids(config.Items));

        items = "null"; // nothing new
        Assert.True((await client.Ask(config.TrySyncNow)).IsSuccess);
        Assert.Equal("b", Ids(config.Items));
    }

    [Fact]
    public async Task A_time_that_the_service_has_not_reached_is_no_time_of_the_last_synchronisation()
    {
        using var client = new ServiceClient((request, answer) =>
        {
            if (request.RequestUri!.AbsolutePath.EndsWith("/configuration", StringComparison.Ordinal))
                answer.Content = new StringContent("""{"newLastSyncTime":"9999-12-31T00:00:00Z","items":[{"id":"a","content":1}]}""");
            return answer;
        });
        await client.Ask(() => client.Api.Account.Authenticate("", true));
        await client.Ask(client.Api.RemoteConfig.TrySyncNow);
        // The item is kept but the time is not: asking for changes since the year 9999 would bring
        // nothing more.
        Assert.Equal(("a", DateTime.MinValue), (Ids(client.Api.RemoteConfig.Items), client.Api.RemoteConfig.LastSyncedAtUtc));
    }

    [Fact]
    public void What_one_service_has_said_means_nothing_to_another()
    {
        using var client = new ServiceClient();
        // Every cache made here uses the same path, so only the source and the memory flag can
        // make a difference. Each call makes a new object, so what it finds was read from disk.
        PBDataCache Cache(string source, bool inMemoryOnly = false) =>
            new(Path.Combine(client.Options.DataCacheDir, "cache"), inMemoryOnly, source, new RemoteDataFilter(new(client.Options, new(client.Logger))),
                new(client.Logger));
        var now = client.Time.GetUtcNow().UtcDateTime;
        Cache("first").Update(new(now, [new Newtonsoft.Json.Linq.JObject { ["id"] = "a" }]), now);
        Assert.Equal("a", Ids(Cache("first").Items));
        Assert.Empty(Cache("second").Items);
        Assert.Empty(Cache("first", inMemoryOnly: true).Items);
    }

    [Fact]
    public async Task An_item_can_be_hidden_from_the_game_and_comes_back()
    {
        await using var game = PlayedGame.Start();
        bool IsForSale() => game.Resolve<IRemoteShopPackageCollectionModel>().TryGet("gems-free", out _);
        Assert.True(IsForSale());

        // The cheat takes ids separated by commas, and an empty text hides nothing. The game has
        // to follow within a second, without a restart.
        foreach (var (hidden, isForSale) in new[] { ("gems-free, one-more-take", false), ("", true) })
        {
            game.Cheat("Pombrook/Hide remote items", hidden);
            game.Run(TimeSpan.FromSeconds(1));
            Assert.Equal(isForSale, IsForSale());
        }
    }

    [Fact]
    public async Task What_is_known_already_holds_up_no_start()
    {
        await using var game = PlayedGame.Start();
        game.ServiceFaults.Always(Fault.Status(HttpStatusCode.InternalServerError), request => request.RequestUri!.AbsolutePath.EndsWith("/events"));
        var start = game.Time.GetUtcNow();
        game.Restart();
        // The first start has filled the profile. Twenty seconds is well below the 70 that
        // RequestTests counts for all tries of a lasting 503, so the start cannot have sat through
        // such a round.
        Assert.InRange(game.Time.GetUtcNow() - start, TimeSpan.Zero, TimeSpan.FromSeconds(20));
        Assert.NotEmpty(game.Resolve<IPombrookAPI>().RemoteEvents.Items);
    }

    /// <summary>
    /// The space before the last brace is needed: in this kind of string two closing braces in a
    /// row would be taken for the end of an inserted value.
    /// </summary>
    static string Item(string id, int version, string range = "") =>
        $$"""{"id":"{{id}}","version":{{version}},"clientVersionRange":"{{range}}","content":{} }""";

    static string Ids(IEnumerable<RemoteDataItem> items) => string.Join(',', items.Select(item => item.Id));
}

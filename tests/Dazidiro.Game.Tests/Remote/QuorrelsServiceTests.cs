/*
 * Checks how requests for one asset share a load. AskTwice asks the service for the same key
 * before an answer, after a failure, after a success and after a release, while the nested Source
 * counts the loads and leaves each answer to the test.
 */
using Dazidiro.Engine.Assets;
using Dazidiro.Tests;

namespace Dazidiro.Remote.Tests;

public sealed class QuorrelsServiceTests
{
    // As in the game, all who wait go on one after the other; any other scheduler would let them race.
    [Fact]
    public Task Whoever_asks_while_an_asset_is_on_its_way_gets_the_same_and_a_failure_is_forgotten() =>
        Task.Factory.StartNew(AskTwice, TestContext.Current.CancellationToken, TaskCreationOptions.None,
            new ConcurrentExclusiveSchedulerPair().ExclusiveScheduler).Unwrap();

    static async Task AskTwice()
    {
        var catalogue = new AssetCatalogue();
        var source = new Source();
        catalogue.Add(source);
        using var scope = new DisposalScope();
        using var service = new QuorrelsService(null!, null!, catalogue, new TestLogger(), scope);

        // Both ask before the source has answered, so the one exception set below must fail both
        // tasks.
        Task<string> first = service.LoadAssetAsync<string>("Sign"), second = service.LoadAssetAsync<string>("Sign");
        source.Last.SetException(new IOException("gone"));
        Assert.Contains("Failed to load asset for Key: Sign", (await Assert.ThrowsAsync<QuorrelsTaskException>(() => first)).Message);
        await Assert.ThrowsAsync<QuorrelsTaskException>(() => second);

        // The failed load is not handed out again: this one reaches the source and puts a new
        // completion source in Last.
        first = service.LoadAssetAsync<string>("Sign");
        source.Last.SetResult("a sign");
        Assert.Equal(["a sign", "a sign"], [await first, await service.LoadAssetAsync<string>("Sign")]);
        Assert.Equal(2, source.Loads);
        // Without the release the finished asset would be served again; after it, the count goes
        // from 2 to 3.
        service.ReleaseQuorrel("Sign");
        service.LoadAssetAsync<string>("Sign").Forget();
        Assert.Equal(3, source.Loads);
    }

    sealed class Source : IAssetSource<string>
    {
        public TaskCompletionSource<string> Last { get; private set; } = new();
        public int Loads { get; private set; }
        public bool Has(string key) => true;

        public Task<string> Load(string key)
        {
            Loads++;
            // A completion source can be completed only once, so each load needs its own.
            return (Last = new()).Task;
        }
    }
}

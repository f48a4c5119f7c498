/*
 * Checks what the backend keeps about players: linked accounts, the privacy setting and the
 * devices that may save. Several steps follow service.Restart, which leaves only what was written
 * to disk.
 */
using System.Net;

namespace Dazidiro.LocalBackend.Tests;

public sealed class PlayerTests : IDisposable
{
    readonly Service service = new();

    public void Dispose() => service.Dispose();

    [Fact]
    public async Task An_account_elsewhere_belongs_to_the_first_who_links_it()
    {
        string first = await service.NewPlayer(), second = await service.NewPlayer();
        Assert.NotEqual(first, second);
        Task<HttpResponseMessage> Link(string player) =>
            service.Send(HttpMethod.Post, $"{Service.Players}/{player}/accounts", """{"authenticationProvider":"testing","accountId":"computer-1"}""");

        // The same player may link the same account twice; the repetition must succeed just like
        // the first time.
        foreach (var _ in new[] { 1, 2 })
        {
            var linked = await Link(first);
            Assert.Equal(HttpStatusCode.OK, linked.StatusCode);
            Assert.Empty(await linked.Content.ReadAsStringAsync(TestContext.Current.CancellationToken));
        }
        // The owner must still be known after a restart, or the second player would get the
        // account.
        service.Restart();
        var refused = await Link(second);
        Assert.Equal(HttpStatusCode.Conflict, refused.StatusCode);
        // The refusal names the player who holds the account.
        Assert.Equal($$"""{"authenticationProvider":"testing","alreadyConnectedToPlayer":"{{first}}"}""",
            await refused.Content.ReadAsStringAsync(TestContext.Current.CancellationToken));
    }

    [Fact]
    public async Task A_player_whom_the_service_has_forgotten_goes_on_with_his_id()
    {
        // This id was never handed out by NewPlayer. The service answers all the same, with
        // consent as the default.
        var privacy = $"{Service.Players}/forgotten/data-privacy-setting";
        Assert.True((bool)(await service.Get(privacy))["hasConsentPersonalizedContent"]!);
        Assert.Equal(HttpStatusCode.OK, (await service.Send(HttpMethod.Put, privacy, """{"hasConsentPersonalizedContent":false}""")).StatusCode);
        // The first device to save for an unknown player becomes his, which is why another one is
        // refused after the restart.
        Assert.Equal(HttpStatusCode.OK, (await service.Upload("forgotten", "game", device: "his")).StatusCode);
        service.Restart();
        Assert.False((bool)(await service.Get(privacy))["hasConsentPersonalizedContent"]!);
        Assert.Equal(HttpStatusCode.Forbidden, (await service.Upload("forgotten", "game", device: "another's")).StatusCode);
    }

    [Theory]
    [InlineData("known")]
    [InlineData("forgotten")]
    public async Task Whoever_switches_to_another_player_may_save_for_him(string before)
    {
        // In one case "new" is registered with the player who is left; in the other the service
        // knows nothing of him. The player switched to belongs to "old" in both.
        string from = before == "known" ? await service.NewPlayer("new") : before, to = await service.NewPlayer("old");
        Assert.Equal(HttpStatusCode.Forbidden, (await service.Upload(to, "game", device: "new")).StatusCode);
        await service.Send(HttpMethod.Post, "/api/client/v2/games/dazidiro/tracking/account-switches", $$"""{"fromPlayer":"{{from}}","toPlayer":"{{to}}"}""");
        // The same upload was forbidden before the switch was reported.
        Assert.Equal(HttpStatusCode.OK, (await service.Upload(to, "game", device: "new")).StatusCode);
        Assert.Equal(HttpStatusCode.OK, (await service.Upload(to, "game", device: "old")).StatusCode);
        // The switch admits one more device and does not open the player to everybody.
        Assert.Equal(HttpStatusCode.Forbidden, (await service.Upload(to, "game", device: "third")).StatusCode);
    }
}

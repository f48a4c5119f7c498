/*
 * Throws damaged answers at the service client and checks that its calls still end with a result
 * and that its state survives. The client is first filled with good data, then 500 rounds of calls
 * get answers altered by Spoil, which uses Mutate for bodies and headers. At the end the answers
 * are good again, and the items and the player must be what they were. The flag isSpoiling
 * switches between the phases.
 */
using System.Net;
using System.Text;

namespace Dazidiro.Backend.Tests;

public class BadAnswerTests
{
    static readonly string[] Nonsense = ["", " ", "null", "{}", "[]", "7", "\"\"", "{\"items\":null}", "{\"items\":[{}]}", "\u0000", "1e999", "0001-01-01T00:00:00", "-1", "ü", "{{{{"];

    /// <summary>Whatever comes back, a call ends with a result, the items that were good stay, and a good answer mends everything.</summary>
    [Fact]
    public async Task No_answer_however_spoiled_breaks_anything()
    {
        // The fixed seed makes a failing round come again in the next run.
        var random = new Random(7);
        var isSpoiling = false;
        using var client = new ServiceClient((_, answer) => isSpoiling ? Spoil(answer, random) : answer);
        // Without repeats a spoiled answer reaches the caller at once, and the rounds stay short.
        client.Options.MaxRetryCount = 0;
        // One item carries content and the other a version range, so that both kinds of fields get
        // spoiled.
        client.Offer("""[{"id":"a","version":1,"content":{"key":"A","value":{"x":1}}},{"id":"b","version":1,"clientVersionRange":"^1","content":{}}]""");
        var api = client.Api;
        await client.Ask(() => api.Account.Authenticate("", true));
        var player = api.Account.Id;
        await client.Ask(api.RemoteConfig.TrySyncNow);
        await client.Ask(() => api.CloudSave.UploadSavegame(0, """{"Id":"x","Version":1,"CreatedAt":"2030-01-01T00:00:00Z","UpdatedAt":"2030-01-01T00:00:00Z"}""", "{}"));
        var metadata = new CloudSaveMetadataFactory(new AnyVersion(), new ThisDevice());

        isSpoiling = true;
        for (var round = 0; round < 500; round++)
        {
            // Without this the cache could spare the client the full answer; the rounds between go
            // on with it.
            if (round % 5 == 0) api.RemoteConfig.InvalidateCache();
            await client.Ask(api.RemoteConfig.TrySyncNow);
            // A spoiled time may be wrong, but must stay a usable date.
            Assert.InRange((await client.Ask(api.PBUtil.GetServerTime)).ServerTime.Year, 1, 2999);
            await client.Ask(() => api.Account.LinkPlatformAccount("somebody", AuthenticationProvider.testing, autoSwitchOnConflict: true));
            await client.Ask(api.Account.GetDataPrivacySetting);
            // Nothing is asserted of the metadata; reading whatever came back must simply not
            // throw.
            metadata.Create((await client.Ask(() => api.CloudSave.GetMetadata(0))).Metadata);
            await client.Ask(() => api.CloudSave.DownloadSavegame(0));
            await client.Ask(() => api.CloudSave.SafeUploadSavegame(0, 1, """{"Id":"x"}""", "{}"));
        }

        isSpoiling = false;
        api.RemoteConfig.InvalidateCache();
        // One good sync has to bring both items back, whatever the rounds left in the cache.
        Assert.True((await client.Ask(api.RemoteConfig.TrySyncNow)).IsSuccess);
        Assert.Equal(["a", "b"], api.RemoteConfig.Items.Select(item => item.Id));
        Assert.Equal(player, api.Account.Id);
    }

    static HttpResponseMessage Spoil(HttpResponseMessage answer, Random random)
    {
        var body = answer.Content.ReadAsStringAsync().Result;
        // One answer in eight gets a random status from 200 to 599, with its body spoiled all the
        // same.
        if (random.Next(8) == 0) answer.StatusCode = (HttpStatusCode)random.Next(200, 600);
        foreach (var header in answer.Headers.Select(header => header.Key).ToArray())
        {
            // Read as it came, since checking the values could already change or drop them.
            var value = string.Join("", answer.Headers.NonValidated[header]);
            if (random.Next(3) == 0) answer.Headers.Remove(header);
            // Independent of the removal, so a header may be missing, changed or there twice. Line
            // ends are taken out, as a header value cannot hold them.
            if (random.Next(3) == 0) answer.Headers.TryAddWithoutValidation(header, random.Next(2) == 0 ? value : Mutate(value, random).ReplaceLineEndings(""));
        }
        answer.Content = new StringContent(random.Next(6) == 0 ? Nonsense[random.Next(Nonsense.Length)] : Mutate(body, random));
        return answer;
    }

    /// <summary>Cuts, doubles or replaces pieces.</summary>
    static string Mutate(string text, Random random)
    {
        var spoiled = new StringBuilder(text);
        // One to three changes, fewer if the text runs empty; an empty body stays as it is.
        for (var times = random.Next(1, 4); times > 0 && spoiled.Length > 0; times--)
        {
            var at = random.Next(spoiled.Length);
            // At most 12 characters and never past the end: with 20 characters and at = 15 the
            // length is 1 to 5.
            var length = random.Next(1, Math.Min(12, spoiled.Length - at) + 1);
            var piece = spoiled.ToString(at, length);
            if (random.Next(3) > 0) spoiled.Remove(at, length);
            // A piece that was left in place and is put in again is doubled; one that was removed
            // and comes back changes nothing.
            spoiled.Insert(at, random.Next(3) switch { 0 => piece, 1 => Nonsense[random.Next(Nonsense.Length)], _ => ((char)random.Next(32, 126)).ToString() });
        }
        return spoiled.ToString();
    }

    sealed class AnyVersion : Savegames.ICurrentSavegameVersionProvider
    {
        public int Version => 1;
    }

    sealed class ThisDevice : INativeDeviceId
    {
        public string GetNativeId() => "this";
    }
}

/*
 * Answers the HTTP calls with which a client looks at, fetches and replaces savegames. Each
 * handler first turns query, headers and body into checked values, throwing a Refusal for what
 * does not fit, and only then lets the SlotStore act, so a refused call changes no slot. What
 * writes also needs a signature that the PlayerBook knows for the player. Describe puts the state
 * of the slot into the headers of the answer, from which a client learns the version to name in
 * its next upload.
 */
using System.Globalization;
using System.Net;
using System.Text;
using Dazidiro.LocalBackend.Http;
using Dazidiro.LocalBackend.Players;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend.Savegames;

/// <summary>Savegames in numbered slots. Whoever writes names the version that he knows, or has the last word.</summary>
sealed class SavegameRoutes(SlotStore slots, PlayerBook players)
{
    const string Savegame = "/api/client/v1/games/{game}/players/{player}/savegame";
    const int LargestMetadata = 8000, Slots = 100;

    /// <summary>
    /// The word "transaction" could also be taken for a {version}, so its route stands ahead;
    /// UploadSafely would refuse it as no number.
    /// </summary>
    public IEnumerable<Route> All =>
    [
        new(HttpMethod.Head, Savegame, Look),
        new(HttpMethod.Get, Savegame, Download),
        new(HttpMethod.Put, Savegame, Upload),
        new(HttpMethod.Put, Savegame + "/transaction", Transact),
        new(HttpMethod.Put, Savegame + "/{version}", UploadSafely),
    ];

    // An empty slot is no error: a client that heard one would never dare its first upload.
    HttpResponseMessage Look(Call call) => Describe(slots.Find(call.Player, SlotOf(call)), Answer.Empty());

    HttpResponseMessage Download(Call call)
    {
        var slot = slots.Find(call.Player, SlotOf(call));
        if (slot.IsEmpty) throw new Refusal(HttpStatusCode.NotFound, "The slot is empty");
        return Describe(slot, Answer.Bytes(slots.Read(call.Player, slot)));
    }

    /// <summary>
    /// Writes whatever version the slot has. The arguments are checked before Write runs, so bad
    /// metadata or an empty body leaves the old content in place.
    /// </summary>
    HttpResponseMessage Upload(Call call)
    {
        CheckSignature(call);
        return Describe(slots.Write(call.Player, SlotOf(call), MetadataOf(call), ContentOf(call), call.Now), Answer.Empty());
    }

    HttpResponseMessage UploadSafely(Call call)
    {
        var slot = slots.Find(call.Player, SlotOf(call));
        if (!int.TryParse(call.Path("version"), NumberStyles.None, CultureInfo.InvariantCulture, out var version))
            throw Refusal.Because("A version is a number from 0 on");
        // An empty slot counts as 0 even if a swap has emptied it and its own version is higher,
        // because Describe tells a client no version for it. If the slot is at 3, only /3 gets
        // through to Upload.
        if (version != (slot.IsEmpty ? 0 : slot.Version)) throw new Refusal(HttpStatusCode.Conflict, "The slot has another version by now");
        return Upload(call);
    }

    HttpResponseMessage Transact(Call call)
    {
        CheckSignature(call);
        if (call.QueryFlag("shouldDownloadMain")) throw Refusal.Because("Nothing is downloaded within a transaction");
        if (call.Query("transactionId") is not { Length: > 0 and <= 128 } id) throw Refusal.Because("transactionId is missing or too long");
        int main = SlotOf(call, "mainSaveGameKey"), backup = SlotOf(call, "backupSaveGameKey");
        if (main == backup) throw Refusal.Because("Main and backup are the same slot");
        var swaps = call.QueryFlag("shouldSwapMainWithBackup");
        // Null content tells the store to leave the backup as it is; an empty body is refused, so
        // it cannot be mistaken for that.
        var (metadata, content) = call.QueryFlag("shouldUploadBackup") ? (MetadataOf(call), ContentOf(call)) : ("", null);
        // The upload goes into the backup before the swap. With main at version 3 and backup at 5,
        // upload and swap leave the new content in main as version 4 and the old main in backup as
        // 7. An id that the store still remembers changes nothing and gets the main slot of the
        // first time.
        return Describe(slots.Transact(call.Player, id, main, backup, swaps, metadata, content, call.Now), Answer.Empty());
    }

    void CheckSignature(Call call)
    {
        if (!players.HasSigned(call.Player, call.Header("X-Hash"))) throw new Refusal(HttpStatusCode.Forbidden, "Not signed by a device of the player");
    }

    /// <summary>
    /// Slots is a count, so 99 is the highest slot and 100 is refused.
    /// </summary>
    static int SlotOf(Call call, string name = "saveGameKey") =>
        call.QueryNumber(name) is < Slots and var slot ? slot : throw Refusal.Because($"There are {Slots} slots");

    static byte[] ContentOf(Call call) => call.Body() is { Length: > 0 } body ? body : throw Refusal.Because("A savegame is not empty");

    // It goes back in a header, which holds plain ASCII only.
    static string MetadataOf(Call call)
    {
        // Characters equal bytes here, as only ASCII passes. Control characters are ASCII too but
        // would break a header, so JSON spread over several lines is refused.
        var metadata = call.Header("X-Savegame-Metadata");
        if (metadata.Length is 0 or > LargestMetadata || !Ascii.IsValid(metadata) || metadata.Any(char.IsControl))
            throw Refusal.Because("X-Savegame-Metadata is a JSON object of at most 8000 bytes in ASCII");
        try
        {
            // Parsed only as a check, which an array such as [1] fails; the text itself is kept
            // unchanged.
            JObject.Parse(metadata);
            return metadata;
        }
        catch (JsonException)
        {
            throw Refusal.Because("X-Savegame-Metadata is no JSON object");
        }
    }

    static HttpResponseMessage Describe(Slot slot, HttpResponseMessage answer)
    {
        // An empty slot gets none of the headers, and by that a client can tell it from a filled
        // one.
        if (slot.IsEmpty) return answer;
        answer.Headers.TryAddWithoutValidation("X-Savegame-Version", slot.Version.ToString(CultureInfo.InvariantCulture));
        answer.Headers.TryAddWithoutValidation("X-Savegame-Metadata", slot.Metadata);
        answer.Headers.TryAddWithoutValidation("X-Savegame-Last-Modified", slot.LastModified.ToString("O", CultureInfo.InvariantCulture));
        answer.Headers.TryAddWithoutValidation("X-Savegame-Checksum", slot.Checksum);
        return answer;
    }
}

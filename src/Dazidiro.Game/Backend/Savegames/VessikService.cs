/*
 * Translates savegame operations into HTTP requests: HEAD for the metadata, GET for the savegame
 * and PUT for whatever writes. SlotUrl builds the address for a single slot, while the swap puts
 * both slots into a query of its own. Uploads and the swap meet in Write, which adds the hash and
 * the metadata as headers and sends the savegame as the body. The checks of size and sign-in are
 * left to the caller.
 */
using System.Globalization;

namespace Dazidiro.Backend;

/// <summary>The service that keeps savegames in numbered slots and says in headers what lies there.</summary>
public interface IVessikService
{
    Task<EmptyDto> GetMetadata(string accountId, int saveGameKey);

    /// <summary>The savegame is the body of the web response.</summary>
    Task<DefaultDto> DownloadSavegame(string accountId, int saveGameKey);

    Task<EmptyDto> UploadSavegame(string accountId, string authHash, int saveGameKey, string metadata, string savegame);

    /// <param name="version">The last one that the client has seen there; refused as a conflict if it is another one by now.</param>
    Task<EmptyDto> SafeUploadSavegame(string accountId, string authHash, int saveGameKey, int version, string metadata, string savegame);

    /// <summary>Puts the savegame into the backup slot and then, if asked to, exchanges both. Acts once for each transaction id.</summary>
    Task<EmptyDto> SwapMainAndBackupSavegameSlots(
        string accountId, string authHash, string metadata, string savegame, int mainCloudSaveKey, int backupCloudSaveKey, bool shouldSwapMainWithBackup,
        bool shouldDownloadMain, string transactionId);
}

public sealed class VessikService(IPBOptions options, RequestFactory requests) : AbstractPBService(options, requests, PBService.Vessik), IVessikService
{
    /// <summary>
    /// HEAD brings no body, so what is known of the slot comes from the response headers.
    /// </summary>
    public Task<EmptyDto> GetMetadata(string accountId, int saveGameKey) =>
        DoWebRequest<EmptyDto, EmptyResponse>(HttpMethod.Head, SlotUrl(accountId, saveGameKey));

    /// <summary>
    /// The body must stay the text that was stored, hence no deserializing.
    /// </summary>
    public Task<DefaultDto> DownloadSavegame(string accountId, int saveGameKey) =>
        DoWebRequest<DefaultDto, string>(HttpMethod.Get, SlotUrl(accountId, saveGameKey), autoDeserialize: false);

    public Task<EmptyDto> UploadSavegame(string accountId, string authHash, int saveGameKey, string metadata, string savegame) =>
        Write(SlotUrl(accountId, saveGameKey), authHash, metadata, savegame);

    /// <summary>
    /// The version becomes a part of the path: version 7 for slot 2 ends in "/savegame/7?",
    /// followed by the slot key with the value 2. A plain upload has no such part.
    /// </summary>
    public Task<EmptyDto> SafeUploadSavegame(string accountId, string authHash, int saveGameKey, int version, string metadata, string savegame) =>
        Write(SlotUrl(accountId, saveGameKey, string.Create(CultureInfo.InvariantCulture, $"/{version}")), authHash, metadata, savegame);

    public Task<EmptyDto> SwapMainAndBackupSavegameSlots(
        string accountId, string authHash, string metadata, string savegame, int mainCloudSaveKey, int backupCloudSaveKey, bool shouldSwapMainWithBackup,
        bool shouldDownloadMain, string transactionId)
    {
        // A blank savegame asks for no upload to the backup slot: shouldUploadBackup becomes
        // false, and a fixed text fills the body in its place.
        var hasSavegame = !string.IsNullOrWhiteSpace(savegame);
        // The transaction id is escaped because it is free text, and a "&" in it would otherwise
        // begin another parameter. The numbers are written in the invariant culture, so the
        // player's language cannot change them.
        var query = $"?shouldSwapMainWithBackup={shouldSwapMainWithBackup.ToLowerCaseString()}&shouldDownloadMain={shouldDownloadMain.ToLowerCaseString()}"
            + string.Create(CultureInfo.InvariantCulture, $"&mainSaveGameKey={mainCloudSaveKey}&backupSaveGameKey={backupCloudSaveKey}")
            + $"&shouldUploadBackup={hasSavegame.ToLowerCaseString()}&transactionId={Uri.EscapeDataString(transactionId)}";
        return Write($"{PlayerUrl(accountId)}/savegame/transaction{query}", authHash, metadata, hasSavegame ? savegame : "EMPTY_PAYLOAD");
    }

    string SlotUrl(string accountId, int saveGameKey, string version = "") =>
        string.Create(CultureInfo.InvariantCulture, $"{PlayerUrl(accountId)}/savegame{version}?{QueryConstants.NameSavegameKey}={saveGameKey}");

    /// <summary>
    /// All writing goes through here, so a header added here goes along with plain uploads,
    /// versioned uploads and swaps alike.
    /// </summary>
    Task<EmptyDto> Write(string url, string authHash, string metadata, string savegame) =>
        DoWebRequest<EmptyDto, EmptyResponse>(HttpMethod.Put, url, savegame, new Dictionary<string, string>
    {
        [HeaderConstants.KeyHash] = authHash,
        [HeaderConstants.KeySavegameMetadata] = metadata,
        [HeaderConstants.KeyContentType] = HeaderConstants.ValOctetStream,
    });
}

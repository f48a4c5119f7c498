/*
 * Lets the signed-in player read and write numbered savegame slots, and reads the slots of any
 * other player by account id. A public method first checks its preconditions, then awaits the
 * matching call of the service, and lets CloudSaveDtoFactory turn the answer into a result. The
 * checks run inside async methods, so what they throw comes out when the returned task is awaited.
 * Nothing is kept here between calls; the id and the hash are read from the account each time.
 */
using System.Text;

namespace Dazidiro.Backend;

/// <summary>The player's savegame slots. What cannot be tried throws; what the service refuses comes back as a result.</summary>
public interface ICloudSave
{
    Task<CloudSaveInfoDto> GetMetadata(int savegameSlot);
    Task<CloudSaveUploadDto> UploadSavegame(int savegameSlot, string metadata, string savegame);

    /// <param name="version">The last one that this client has seen in the slot.</param>
    Task<CloudSaveUploadDto> SafeUploadSavegame(int savegameSlot, int version, string metadata, string savegame);

    Task<CloudSaveDownloadDto> DownloadSavegame(int savegameSlot);

    /// <summary>Puts the savegame into the backup slot and then, if asked to, exchanges both.</summary>
    /// <param name="transactionId">The same one for another attempt at the same thing.</param>
    Task<CloudSaveUploadDto> SwapMainAndBackupSavegames(
        int savegameSlotMain, int savegameSlotBackup, string metadata, string savegame, bool shouldSwapMainWithBackup, bool shouldDownloadMain,
        string transactionId);

    /// <summary>Of any player, to look into what he reports.</summary>
    Task<CloudSaveDownloadDto> DownloadForeignSavegame(string accountId, int savegameSlot);
}

public sealed class CloudSave(IPBEnv env, IVessikService vessik, IAccount account, PBLog log) : AbstractPBFeature(env), ICloudSave
{
    public const int MetadataMaxSizeBytes = 8000, SavegameMaxSizeBytes = 2_000_000;

    public async Task<CloudSaveInfoDto> GetMetadata(int savegameSlot)
    {
        Guard(savegameSlot);
        return CloudSaveDtoFactory.CreateInfo(await vessik.GetMetadata(account.Id, savegameSlot));
    }

    /// <summary>
    /// Sends no version, so unlike SafeUploadSavegame it gives the service nothing to compare with
    /// what already lies in the slot.
    /// </summary>
    public async Task<CloudSaveUploadDto> UploadSavegame(int savegameSlot, string metadata, string savegame)
    {
        Guard(savegameSlot);
        GuardSize(metadata, savegame);
        return Uploaded(await vessik.UploadSavegame(account.Id, account.AuthHash, savegameSlot, metadata, savegame));
    }

    public async Task<CloudSaveUploadDto> SafeUploadSavegame(int savegameSlot, int version, string metadata, string savegame)
    {
        Guard(savegameSlot);
        GuardSize(metadata, savegame);
        return Uploaded(await vessik.SafeUploadSavegame(account.Id, account.AuthHash, savegameSlot, version, metadata, savegame));
    }

    public async Task<CloudSaveDownloadDto> DownloadSavegame(int savegameSlot)
    {
        Guard(savegameSlot);
        return await Download(account.Id, savegameSlot);
    }

    public async Task<CloudSaveDownloadDto> DownloadForeignSavegame(string accountId, int savegameSlot)
    {
        // Guard is not used here because it would demand a signed-in player, and reading by a
        // given account id needs none. The connection and the slot are still checked.
        AssertConnection();
        AssertSlot(savegameSlot);
        return await Download(accountId, savegameSlot);
    }

    public async Task<CloudSaveUploadDto> SwapMainAndBackupSavegames(
        int savegameSlotMain, int savegameSlotBackup, string metadata, string savegame, bool shouldSwapMainWithBackup, bool shouldDownloadMain,
        string transactionId)
    {
        Guard(savegameSlotMain);
        Guard(savegameSlotBackup);
        GuardSize(metadata, savegame);
        // The service takes the texts before the slots, the other way round from this method. Both
        // slots are ints and both switches are bools, so the compiler would not notice if two of
        // them changed places.
        return Uploaded(await vessik.SwapMainAndBackupSavegameSlots(
            account.Id, account.AuthHash, metadata, savegame, savegameSlotMain, savegameSlotBackup, shouldSwapMainWithBackup, shouldDownloadMain,
            transactionId));
    }

    /// <summary>
    /// The order decides which exception a caller sees: without a connection it is that one, even
    /// if the slot is negative as well.
    /// </summary>
    void Guard(int savegameSlot)
    {
        AssertConnection();
        if (!account.IsAuthenticated) throw new PBNotAuthenticatedException();
        AssertSlot(savegameSlot);
    }

    static void AssertSlot(int savegameSlot)
    {
        if (savegameSlot < 0) throw new ArgumentException("savegameSlot must be >= 0.", nameof(savegameSlot));
    }

    static void GuardSize(string metadata, string savegame)
    {
        GuardSize("metadata", metadata, MetadataMaxSizeBytes);
        GuardSize("savegame", savegame, SavegameMaxSizeBytes);
    }

    static void GuardSize(string what, string text, int limit)
    {
        // Must come before the count, as GetByteCount throws an exception of its own on null. Text
        // of nothing but blanks is turned away, too.
        if (string.IsNullOrWhiteSpace(text)) throw new ArgumentException($"{what} cannot be empty.");
        // Bytes are counted, not characters: 4000 times "ä" makes 8000 bytes and still passes as
        // metadata, one more makes 8002 and throws.
        var size = Encoding.UTF8.GetByteCount(text);
        if (size > limit) throw new ArgumentException($"{what} cannot exceed {limit} bytes. Actual size: {size} bytes");
    }

    async Task<CloudSaveDownloadDto> Download(string accountId, int savegameSlot)
    {
        var download = await vessik.DownloadSavegame(accountId, savegameSlot);
        if (!download.IsSuccess) log.Error($"Failed to download savegame slot {savegameSlot}: {download.Error?.Message}");
        return CloudSaveDtoFactory.CreateDownload(download);
    }

    CloudSaveUploadDto Uploaded(EmptyDto upload)
    {
        var result = CloudSaveDtoFactory.CreateUpload(upload);
        // An upload also counts as failed in the log if the answer succeeded but its headers lack
        // the version or the metadata. The message is then empty, and the caller still gets
        // IsSuccess as true.
        if (!result.IsSuccess || !result.Metadata.Exists) log.Error($"Failed to upload savegame: {result.RequestError?.Message}");
        return result;
    }
}

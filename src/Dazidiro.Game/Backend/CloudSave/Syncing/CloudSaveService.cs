/*
 * Forgets the noted cloud version, checksum and conflict, which belong to the savegame before the
 * new one.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Backend;

public sealed class CloudSaveService(IPBClientStorage storage, ICloudSaveUploader uploader) : ICloudSaveService
{
    public void ResetStateOnNewSavegameCreated()
    {
        (storage.CloudSaveVersion, storage.CloudSaveChecksum) = (0, "");
        uploader.ClearConflict();
    }
}

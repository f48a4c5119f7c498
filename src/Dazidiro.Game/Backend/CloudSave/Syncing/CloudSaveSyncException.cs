/*
 * Names the reasons a sync can fail and carries one of them, with its cause, in an exception. As
 * the numbers are shown, changing one changes what players report.
 */
namespace Dazidiro.Backend;

/// <summary>The player reads its number.</summary>
public enum CloudSaveSyncError
{
    Unknown = 0,
    NoInternet = 1000,
    NoPBPlayerId = 1001,
    NoDevicePlatformAuth = 1002,
    NoAccountLinked = 1003,
    DownloadFailed = 1004,
    UploadFailed = 1005,
    LocalSavegameInvalid = 2000,
    LocalSavegameMetaDataInvalid = 2001,
    RemoteSavegameInvalid = 2002,
    RemoteSavegameMetaDataInvalid = 2003,
    /// <summary>
    /// The savegame of the cloud has a higher Version than the one here.
    /// </summary>
    ClientIncompatible = 3000,
}

public sealed class CloudSaveSyncException(CloudSaveSyncError error, Exception? cause = null) : Exception($"CloudSave Sync Error: {error}", cause)
{
    public CloudSaveSyncError Error => error;
}

/*
 * Keeps the last sync error and translates it into the status that the panel shows next, through
 * the shared status selection.
 */
namespace Dazidiro.Backend;

/// <summary>Turns what has gone wrong into what the panel says.</summary>
public interface ICloudSaveErrorPanelMediatorModel
{
    /// <summary>Of the last failure.</summary>
    CloudSaveSyncError ErrorCode { get; }

    void HandleError(CloudSaveSyncError error);
}

public sealed class CloudSaveErrorPanelMediatorModel(ICloudSavePanelStatusSelectionModel selection) : ICloudSaveErrorPanelMediatorModel
{
    /// <summary>
    /// Holds the enum's default value until the first failure, and is not cleared afterwards.
    /// </summary>
    public CloudSaveSyncError ErrorCode { get; private set; }

    public void HandleError(CloudSaveSyncError error)
    {
        // Set before the status, so that whoever reacts to the new status already reads the
        // matching error.
        ErrorCode = error;
        // Errors without a case of their own end as GenericError, and so does any that is added
        // later.
        selection.SetStatus(error switch
        {
            CloudSaveSyncError.NoInternet => CloudSavePanelStatus.NoInternet,
            CloudSaveSyncError.NoDevicePlatformAuth => CloudSavePanelStatus.GooglePlay,
            CloudSaveSyncError.ClientIncompatible => CloudSavePanelStatus.Update,
            _ => CloudSavePanelStatus.GenericError,
        });
    }
}

/*
 * Lets a tester put the panel into a chosen status or error, read the state of synchronization and
 * switch two debug preferences. The setters for status and error open the panel and then change
 * what it shows.
 */
using System.ComponentModel;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

[Category("Cloud Save Panel")]
public sealed class CloudSavePanelCheatContainer(
    ICloudSavePanelStatusSelectionModel selection, ICheatCloudSavePanelMediator mediator, ICloudSaveErrorPanelMediatorModel errors,
    ICloudSaveSynchronizer synchronizer, IDebugOpenCloudSavePanelModel opening, IPanelManagementService panels, IDebugPlayerPrefs preferences)
    : ICheatContainer
{
    /// <summary>Shows what it chooses.</summary>
    [DisplayName("Select Cloud Save Panel Status")]
    public CloudSavePanelStatus Status
    {
        get => selection.Selected.Value;
        set
        {
            panels.OpenPanel<CloudSaveMasterPanelView>();
            // These two go through the mediator because the synchronizer has to agree with the
            // panel. The others change the selection alone: Download shows its question but starts
            // no transfer.
            if (value == CloudSavePanelStatus.Conflict) mediator.ForceConflict();
            else if (value == CloudSavePanelStatus.Synchronized) mediator.ForceSynced();
            else selection.SetStatus(value);
        }
    }

    /// <summary>Shows what the player reads when that goes wrong.</summary>
    [DisplayName("Show Cloud Save Error")]
    public CloudSaveSyncError Error
    {
        get => errors.ErrorCode;
        set
        {
            panels.OpenPanel<CloudSaveMasterPanelView>();
            // Resets the status to None first, then takes the same HandleError path as a real
            // failure.
            mediator.ForceError(value);
        }
    }

    [DisplayName("Current Cloud Save Status")]
    public CloudSaveSyncState SaveStatus => synchronizer.LastStatus;

    public bool ForceBlockConflictPanel
    {
        get => preferences.ForceBlockCloudSaveConflictPanel;
        set
        {
            // The preference is read when the opening model is constructed, so the running model
            // has to be told as well.
            preferences.ForceBlockCloudSaveConflictPanel = opening.ForceBlock = value;
            // The block holds back only the automatic opening, so a panel that is already open is
            // closed here.
            if (value && panels.IsPanelOpen(typeof(CloudSaveMasterPanelView))) panels.ClosePanel<CloudSaveMasterPanelView>();
        }
    }

    [DisplayName("Disable Automatic CloudSave Pull on Game Start")]
    public bool DisableAutomaticCloudSavePullOnGameStart
    {
        get => preferences.DisableAutomaticCloudSavePullOnGameStart;
        set => preferences.DisableAutomaticCloudSavePullOnGameStart = value;
    }
}

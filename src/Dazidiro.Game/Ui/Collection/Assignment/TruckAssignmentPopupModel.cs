/*
 * Holds one open question: who leaves, who comes, for which garage, and what to do on a yes. Show
 * stores all of it before it opens the popup, because the popup's controller reads it while
 * opening; ConfirmAssignment runs the stored action and closes the popup.
 */
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>The question whether a garage shall change its classic.</summary>
public interface ITruckAssignmentPopupModel
{
    ISuperTruckModel? AssignedTruck { get; }
    ISuperTruckModel? SelectedTruck { get; }
    IStationModel? SelectedStation { get; }

    void Show(ISuperTruckModel truck, GarageStationModel station, Action onConfirm);
    void ConfirmAssignment();
}

public sealed class TruckAssignmentPopupModel(IPanelManagementService panels) : ITruckAssignmentPopupModel
{
    /// <summary>
    /// Stays set if the popup is closed without a yes, until the next Show replaces it.
    /// </summary>
    Action? onConfirm;

    public ISuperTruckModel? AssignedTruck { get; private set; }
    public ISuperTruckModel? SelectedTruck { get; private set; }
    public IStationModel? SelectedStation { get; private set; }

    public void Show(ISuperTruckModel truck, GarageStationModel station, Action onConfirm)
    {
        (SelectedTruck, SelectedStation, AssignedTruck, this.onConfirm) = (truck, station, station.AssignedSuperTruckModel.Value, onConfirm);
        panels.OpenPanel<TruckAssignmentPopupView>();
    }

    public void ConfirmAssignment()
    {
        onConfirm?.Invoke();
        // A second click before the popup is gone then only closes it and does not assign again.
        onConfirm = null;
        panels.ClosePanel<TruckAssignmentPopupView>();
    }
}

/*
 * Registers what the workers panel needs: pools for the three views that its controller spawns,
 * the panel with its controller, and the model that sets the notification badge.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>Context of a junkyard.</summary>
public sealed class WorkersUiInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.BindViewPool<WorkerManagementFixedSectionView>();
        binder.BindViewPool<WorkerManagementExpandSectionView>();
        binder.BindViewPool<WorkerAssignmentStationComponentView>();
        binder.BindPanel<WorkerManagementPanelController, WorkerManagementPanel>();
        binder.Bind<WorkerNotificationModel>();
    }
}

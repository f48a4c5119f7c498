/*
 * Binds what the missions need, split by context. The installer for the main progression first
 * installs the row of jobs through the other one, then adds the milestone parts, so a context that
 * wants only the row can install that alone.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>Context of a junkyard of the main progression.</summary>
public sealed class MissionsUiInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Install<MissionItemsUiInstaller>();
        binder.Bind<MilestoneRewardHudButtonController<MilestoneRewardPreviewPanelView>>();
        binder.Bind<MissionMilestonesController>();
        binder.BindViewPool<MilestoneRewardItemView>();
        // The same controller class serves two panels. Panels are registered by view type, so the
        // two do not clash.
        binder.BindPanel<MilestoneRewardPanelController<MilestoneRewardPreviewPanelView>, MilestoneRewardPreviewPanelView>();
        binder.BindPanel<MilestoneRewardPanelController<MilestoneRewardFeedbackPanelView>, MilestoneRewardFeedbackPanelView>();
        binder.Bind<MilestonePayout>();
    }
}

/// <summary>Context of any junkyard: the row of jobs.</summary>
public sealed class MissionItemsUiInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<MissionsCollectionView>();
        binder.BindViewPool<MissionItemView>();
        binder.Bind<MissionGuide>();
        binder.Bind<HeldButtonRest>();
        binder.Bind<MissionCollectionController>();
    }
}

/*
 * Registers what the collection's screens need with the composition container, in two parts that
 * follow the two contexts. Panels are bound as pairs of controller and view, while their models
 * have bindings of their own. A new panel needs both, in the context whose objects its controller
 * asks for.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>Game context: the screens of what players collect.</summary>
public sealed class CollectionGameInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // One record that carries the shared dependencies of both upgrade panels, so their common
        // base class takes a single parameter for them.
        binder.Bind<CardUpgradeServices>();
        binder.Bind<MissingCardHint>();
        binder.Bind<BoxPictures>();
        binder.Bind<CardCollectionPanelModel>();
        binder.Bind<ManagerUpgradePanelModel>();
        binder.Bind<SuperTruckUpgradePanelModel>().Only<ISuperTruckUpgradePanelModel>();
        binder.BindPanel<CardCollectionPanelController, CardCollectionPanelView>();
        binder.BindPanel<ManagerUpgradePanelController, ManagerUpgradePanelView>();
        binder.BindPanel<SuperTruckUpgradePanelController, SuperTruckUpgradePanelView>();
        binder.BindPanel<ToolboxFeedbackPanelController, ToolboxFeedbackPanelView>();
        binder.Bind<GachaInfoPanelModel>();
        binder.BindPanel<GachaInfoPanelController, GachaInfoPanelView>();
    }
}

/// <summary>Context of a level with a junkyard.</summary>
public sealed class CollectionLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // The button opens the collection through its panel model, which the game's installer
        // binds and this one does not.
        binder.BindHudButton<OpenCardCollectionPanelButtonView>();
        binder.Bind<TruckAssignmentPanelModel>();
        binder.Bind<TruckAssignmentPopupModel>();
        binder.Bind<TruckAssignmentCardController>();
        binder.BindPanel<TruckAssignmentPanelController, TruckAssignmentPanelView>();
        binder.BindPanel<TruckAssignmentPopupController, TruckAssignmentPopupView>();
    }
}

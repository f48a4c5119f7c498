/*
 * Drives the map panel from opening to closing. On each opening it fills the items, scrolls to the
 * current stage and lets the background follow the selected item. Everything subscribed there
 * hangs on panelLifecycle, which is made once with the view and reset on each closing. The two
 * animation methods serve a caller who first prepares and then plays the step to the next stage.
 */
using System.Reactive.Linq;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>Shows how far the player has come on his way through the junkyards.</summary>
public sealed class StagesMapPanelController(
    IViewFactory<StagesMapPanelView> views, IPanelControllerDependenciesProvider dependencies, StagesMapItemController items,
    IDazidiroMapSettingsProvider mapSettings, ICurrentStage currentStage)
    : PanelController<StagesMapPanelView>(views, dependencies, OpenPanelType.CloseAll, isViewFullScreen: true)
{
    ICustomLifecycle panelLifecycle = null!;

    /// <summary>Shows the next junkyard still locked.</summary>
    public void PrepareProgressToNextDazidiroAnimation(StageId fromStageId) => View.PrepareToAnimateCompletion((int)fromStageId, (int)fromStageId + 1);

    /// <summary>
    /// Stage ids serve as indices here, so the next item is simply id + 1.
    /// </summary>
    public Task ShowProgressToNextDazidiroAnimation(StageId fromStageId) => View.AnimateCompletion((int)fromStageId, (int)fromStageId + 1);

    protected override void InitializeView() => panelLifecycle = CustomLifecycle.Create(Disposer);

    protected override void OnOpen()
    {
        foreach (var view in View.DazidiroViews.Append(View.UnknownDazidiro)) items.SetUp(view, panelLifecycle);
        View.SetScrollRectToStage((int)currentStage.CurrentId.Value);
        // An index outside the list, such as that of the unknown place at the end, finds no view
        // and falls back to the settings for None.
        View.SelectedStageIndex.Select(index => mapSettings.Get(View.DazidiroViews.ElementAtOrDefault(index)?.StageId ?? StageId.None))
            .Subscribe(settings => View.Background.TweenToColors(settings.BackgroundOuterColor, settings.BackgroundInnerColor)).AddTo(panelLifecycle);
    }

    /// <summary>
    /// OnOpen subscribes anew each time. Without the reset, a tap on a locked item would be
    /// answered once for every opening so far.
    /// </summary>
    protected override void OnClose() => panelLifecycle.Reset();
}

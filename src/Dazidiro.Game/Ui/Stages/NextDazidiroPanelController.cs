/*
 * Fills the panel that leads out of a finished junkyard. InitializeView picks the picture and name
 * once, then follows the completion, which decides the description and whether the button can be
 * pressed. Pressing it grants the open rewards and hands over to the completion flow.
 */
using Dazidiro.Frame;
using Dazidiro.Progression;

namespace Dazidiro.Ui;

public sealed class NextDazidiroPanelController(
    IViewFactory<NextDazidiroPanelView> views, IPanelControllerDependenciesProvider dependencies, ICurrentStage currentStage, StagesConfig stagesConfig,
    IMilestoneModel milestones, IDazidiroMapSettingsProvider mapSettings, IStageCompletionFlow completionFlow)
    : PanelController<NextDazidiroPanelView>(views, dependencies, OpenPanelType.CloseAll, isViewFullScreen: false)
{
    protected override void InitializeView()
    {
        var (stage, hasNext) = (currentStage.CurrentId.Value, stagesConfig.HasNextStage(currentStage.CurrentId.Value));
        // After the last stage there is no next one to ask for, so the panel shows the current
        // one.
        var settings = mapSettings.Get(hasNext ? stagesConfig.GetNextStage(stage).StageId : stage);
        View.DazidiroImage.Key = settings.DazidiroImage;
        View.DazidiroName.SetText(() => LocalizationService.Localize(settings.NameLoca));
        View.NextButton.OnClickAsObservable().Subscribe(CompleteDazidiro).AddTo(Disposer);
        milestones.IsDazidiroCompleted.Subscribe(isCompleted => SetUpCompletionState(isCompleted, hasNext)).AddTo(Disposer);
    }

    void SetUpCompletionState(bool isCompleted, bool hasNext)
    {
        View.DescriptionText.SetText(() => LocalizationService.Localize(isCompleted ? "Panel.NextDazidiro.Description" : "Panel.NextDazidiro.Complete"));
        // After the last stage the text may speak of completion, yet the button stays disabled.
        View.NextButton.Interactable = isCompleted && hasNext;
    }

    void CompleteDazidiro()
    {
        // Has to happen before the flow runs, or the pending rewards would be lost.
        milestones.GrantAllPendingRewards(); // their record goes with the junkyard
        completionFlow.Run();
    }
}

/*
 * Adds a gold button to the missions in the HUD that opens the panel for the next junkyard.
 * Initialize builds it and makes its subscriptions, which end with the injected disposer.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;

namespace Dazidiro.Ui;

/// <summary>Stands where the jobs were, once there are none left.</summary>
public sealed class NextDazidiroHudButton(
    MainHudView hud, IMilestoneModel milestones, ICurrentStage currentStage, StagesConfig stagesConfig, IOpenPanelService panels, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        var button = hud.MissionsCollection.Add(new PushButton("", ButtonStyle.Gold, PictureKeys.Map) { Name = "OpenNextDazidiro", Width = 328, Height = 112 });
        button.Face.SetText(() => LocalizationService.Localize("Panel.NextDazidiro.Title"));
        button.OnClickAsObservable().Subscribe(panels.OpenPanel<NextDazidiroPanelView>).AddTo(disposer);
        var hasNextStage = stagesConfig.HasNextStage(currentStage.CurrentId.Value);
        // Shown only if the junkyard is completed and another follows; after the last stage it
        // stays hidden. hasNextStage is read once, so only the completion can change it later.
        milestones.IsDazidiroCompleted.Subscribe(isCompleted => button.Active = isCompleted && hasNextStage).AddTo(disposer);
    }
}

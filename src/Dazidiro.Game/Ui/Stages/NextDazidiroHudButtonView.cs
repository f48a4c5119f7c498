/*
 * A HUD node that holds the button to the next junkyard's panel and hides itself while there is
 * nowhere to go. The constructor does all the wiring, bound to the node's own Lifetime; Initialize
 * then puts it into the HUD.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Progression;

namespace Dazidiro.Ui;

/// <summary>Stands where the jobs were, once there are none left.</summary>
public sealed class NextDazidiroHudButtonView : UiNode, IInitializable
{
    readonly MainHudView hud;

    public NextDazidiroHudButtonView(MainHudView hud, IMilestoneModel milestones, ICurrentStage currentStage, StagesConfig stagesConfig,
        IOpenPanelService panels)
    {
        this.hud = hud;
        var button = Add(new PushButton("", ButtonStyle.Gold, PictureKeys.Map) { Name = "OpenNextDazidiro", Width = 328, Height = 112 });
        button.Face.SetText(() => LocalizationService.Localize("Panel.NextDazidiro.Title"));
        button.OnClickAsObservable().Subscribe(panels.OpenPanel<NextDazidiroPanelView>).AddTo(Lifetime);
        var hasNextStage = stagesConfig.HasNextStage(currentStage.CurrentId.Value);
        // Switches the whole node, not just the button in it.
        milestones.IsDazidiroCompleted.Subscribe(isCompleted => Active = isCompleted && hasNextStage).AddTo(Lifetime);
    }

    /// <summary>
    /// Add returns what it added, so the same node goes into the missions and then into hud.Jobs.
    /// </summary>
    public void Initialize() => hud.Jobs.Add(hud.MissionsCollection.Add(this));
}

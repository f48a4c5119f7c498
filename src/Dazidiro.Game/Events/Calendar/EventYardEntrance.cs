using Dazidiro.Frame;
using Dazidiro.Remote;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The way into the event yard.</summary>
public sealed class EventYardEntrance(
    IEventDazidiroFeatureModel feature, ICurrentStage currentStage, ILoadingScreenModel loadingScreen, IStageSwitchModel stageSwitch, ILogger logger)
{
    public async Task Enter(IEventDazidiroModel entered)
    {
        if (currentStage.CurrentId.Value.IsEventDazidiro())
        {
            logger.Error("Trying to enter an event junkyard while already in event Dazidiro");
            return;
        }
        if (entered.State.Value is not (EventState.Running or EventState.Active)) return;
        feature.SetEventAsStarted();
        await loadingScreen.ShowOrEnqueueLoadingScreen(LoadingScreenType.WexelPeek, () =>
            stageSwitch.SwitchToStage(entered.StageId, persistAsLastStage: false));
    }
}

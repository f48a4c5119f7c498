using Dazidiro.Frame;
using Dazidiro.Remote;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The way into the event yard.</summary>
public sealed class EventYardEntrance(
    IEventDazidiroFeatureModel feature, ICurrentStage currentStage, IRemoteContentProvider content, ILoadingScreenModel loadingScreen,
    IStageSwitchModel stageSwitch, ILogger logger)
{
    /// <summary>Fetches what does not come with the game first; the player may decline, and then stays where he is.</summary>
    public async Task EnterEventDazidiro(IEventDazidiroModel entered)
    {
        if (currentStage.CurrentId.Value.IsEventDazidiro())
        {
            logger.Error("Trying to enter an event junkyard while already in event Dazidiro");
            return;
        }
        if (await content.PrepareRemoteContent<EventDazidiroRemoteContentService>(requestConfirmation: true) == ContentState.Ready) await Go(entered);
    }

    /// <summary>Nothing happens once it is over or withdrawn.</summary>
    public async Task Go(IEventDazidiroModel entered)
    {
        if (!feature.Current.Value.Contains(entered) || entered.State.Value is not (EventState.Running or EventState.Active)) return;
        feature.SetEventAsStarted();
        await loadingScreen.ShowOrEnqueueLoadingScreen(LoadingScreenType.WexelPeek, () =>
            stageSwitch.SwitchToStage(entered.StageId, persistAsLastStage: false));
    }
}

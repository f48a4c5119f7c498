/*
 * Shows the event's bubble on the HUD and decides what a tap on it does. Initialize follows the
 * current event, and each of its states goes through ShowState, which clears the bubble and builds
 * it anew. In an event's own yard nothing is subscribed and the view stays out of the HUD.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The way to the event, on the HUD of the other yards from its announcement until it has been closed.</summary>
public sealed class EventDazidiroBubbleController(
    EventDazidiroBubbleView view, MainHudView hud, IPanelManagementService panels, IEventDazidiroFeatureModel feature, ICurrentStage currentStage,
    IEventDazidiroCompletionFlow completionFlow, IDisposer disposer) : IInitializable
{
    const int TimeUnits = 2;

    /// <summary>
    /// The first holds the subscription to one event's state, the second the tap, time and picture
    /// of one state.
    /// </summary>
    readonly ICustomLifecycle eventLifecycle = CustomLifecycle.Create(disposer), bubbleLifecycle = CustomLifecycle.Create(disposer);

    public void Initialize()
    {
        view.Active = false;
        if (currentStage.CurrentId.Value.IsEventDazidiro()) return;
        hud.Places.Children.Insert(0, view);
        feature.Current.Subscribe(current =>
        {
            // Ends the old event's subscription first, so that its later states cannot overwrite
            // the new bubble.
            eventLifecycle.Reset();
            current.Apply(found => found.State.Subscribe(state => ShowState(found, state)).AddTo(eventLifecycle), Hide);
        }).AddTo(disposer);
    }

    void Hide()
    {
        bubbleLifecycle.Reset();
        view.Active = false;
    }

    void ShowState(IEventDazidiroModel current, EventState state)
    {
        // Also drops the last state's tap handler; without that, one tap would run several.
        Hide();
        if (state == EventState.Inactive) return;
        view.Active = true;
        // Active no longer counts as new, though it shows the same time as Running.
        view.IsNew = state == EventState.Running;
        view.OnClickAsObservable().Subscribe(() =>
        {
            // Only Expired starts the completion flow; in the other visible states a tap opens the
            // announcement.
            if (state == EventState.Expired) completionFlow.Run(current).Forget();
            else panels.OpenPanel<EventDazidiroAnnouncementPanelView>();
        }).AddTo(bubbleLifecycle);
        var meta = current.DazidiroMetaModel;
        if (state == EventState.Announced) ShowTime(meta.StartsInSeconds, time => LocalizationService.Localize("Label.StartsIn", time));
        else if (state is EventState.Running or EventState.Active) ShowTime(meta.EndsInSeconds, Return.ItSelf);
        else view.Text.Text = LocalizationService.Localize("Panel.Event.Announcement.EndedShort");
        meta.BubbleImage.GetAsync(view.Icon, bubbleLifecycle).Forget();
    }

    /// <summary>
    /// Tied to the state, so a countdown stops as soon as the next state sets its own text.
    /// </summary>
    void ShowTime(IObservable<double> seconds, Func<string, string> say) => seconds.Subscribe(left =>
        view.Text.Text = say(LocalizationService.TimeLeft(left, TimeUnits))).AddTo(bubbleLifecycle);
}

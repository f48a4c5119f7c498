/*
 * Queues an event's panel once its feature is unlocked, the event is running, its start popup is
 * unseen, no tutorial runs and a Dazidiro level is loaded. The constructor does all the work: it
 * subscribes to these conditions and ties the subscription to the disposer it is given. The seen
 * flag is only read here, not set.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Remote;

/// <summary>Shows an event's first panel once by itself: in a junkyard, while nobody explains anything.</summary>
public sealed class EventAutoPopupTriggerModel<TPopupPanel> where TPopupPanel : PanelView
{
    public interface IFactory
        : IFactory<IReadOnlyReactiveProperty<EventState>, IEventFlagPersistence, FeatureId, IDisposer, EventAutoPopupTriggerModel<TPopupPanel>>;

    public sealed class Factory(CustomFactory factory)
        : CustomFactory<IReadOnlyReactiveProperty<EventState>, IEventFlagPersistence, FeatureId, IDisposer, EventAutoPopupTriggerModel<TPopupPanel>,
            EventAutoPopupTriggerModel<TPopupPanel>>(factory), IFactory;

    public EventAutoPopupTriggerModel(
        IReadOnlyReactiveProperty<EventState> state, IEventFlagPersistence persistence, FeatureId featureId, IDisposer disposer,
        IFeatureUnlockCollectionModel features, ILevelManagementService levels, IPanelManagementService panels, ITutorialResolver tutorials)
    {
        if (persistence.HasSeenEventStartPopup.Value) return;
        disposer.OnDisposal(panels.DequeuePanel<TPopupPanel>); // an event may go before its panel's turn has come
        // Several of these values can change within one frame, so the throttle lets them settle
        // and passes on the last result. A change back to false leaves a queued panel where it is;
        // only disposal takes it out.
        features[featureId].IsUnlocked.CombineUsingAnd(
                state.Select(now => now == EventState.Running),
                persistence.HasSeenEventStartPopup.Negate(), tutorials.IsAnyRunning.Negate(),
                levels.CurrentLoadedLevelId.Select(level => level.IsDazidiroLevel()))
            .ThrottleFrame(1)
            .Subscribe(isTime =>
            {
                if (isTime) panels.EnqueuePanelSafe<TPopupPanel>(priority: 0);
            }).AddTo(disposer);
    }
}

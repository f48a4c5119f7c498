/*
 * Narrows the scheduler's event down to a playable one and decides when its completion flow runs.
 * The constructor filters events through IsPlayable and lets Follow react to the current stage.
 * Each stage change resets stageLifecycle, then sets up the subscriptions that suit the new stage.
 * In an event yard expiry alone completes the event; elsewhere popups and tutorials have a say
 * too.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Remote;

namespace Dazidiro.Events;

/// <summary>Shows the current event, if it can be played at all, and closes it with the player when it is over.</summary>
public sealed class EventDazidiroFeatureModel : IEventDazidiroFeatureModel
{
    readonly BalanceFiles balanceFiles;
    readonly IEventStageBalanceRegistry balanceRegistry;
    readonly IEventDazidiroCompletionFlow completionFlow;
    readonly ITutorialResolver tutorials;
    readonly StagesConfig stagesConfig;
    readonly ILogger logger;
    readonly ICustomLifecycle stageLifecycle;

    public EventDazidiroFeatureModel(
        IRemoteEventScheduler<IEventDazidiroModel> scheduler, BalanceFiles balanceFiles, IEventStageBalanceRegistry balanceRegistry,
        ICurrentStage currentStage, IEventDazidiroCompletionFlow completionFlow, ITutorialResolver tutorials, StagesConfig stagesConfig, ILogger logger,
        IDisposer disposer)
    {
        (this.balanceFiles, this.balanceRegistry, this.completionFlow, this.tutorials) = (balanceFiles, balanceRegistry, completionFlow, tutorials);
        (this.stagesConfig, this.logger) = (stagesConfig, logger);
        stageLifecycle = CustomLifecycle.Create(disposer);
        Current = scheduler.Current.Select(found => found.Where(IsPlayable)).ToReactiveProperty().AddTo(disposer);
        currentStage.CurrentId.Subscribe(Follow).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<IOptional<IEventDazidiroModel>> Current { get; }

    public void SetEventAsStarted() => Current.Value.IfPresent(current =>
    {
        // An event in another state is passed over, so entering again while it is Active marks
        // nothing.
        if (current.State.Value == EventState.Running) current.SetEventAsStarted();
    });

    void Follow(StageId stage)
    {
        // Drops the subscriptions of the previous stage; otherwise they would add up and complete
        // an event more than once.
        stageLifecycle.Reset();
        if (stage.IsEventDazidiro())
        {
            // Switch lets go of an event's state when another event takes its place, and the inner
            // Select passes on the event instead of the state, so that Complete knows which one is
            // over.
            Current.ConcatOptionals().Select(current => current.State.Where(state => state == EventState.Expired).Select(_ => current)).Switch()
                .Subscribe(Complete).AddTo(stageLifecycle);
            return;
        }
        // Belongs to the stage's lifecycle, but is also reset for each new event, so the condition
        // of the one before no longer fires.
        var eventLifecycle = CustomLifecycle.Create(stageLifecycle);
        Current.ConcatOptionals().Subscribe(current =>
        {
            eventLifecycle.Reset();
            // Completion needs all three: expired, end popup not yet seen, and no tutorial
            // running. Throttling by a frame lets values that change together settle first.
            current.State.Select(state => state == EventState.Expired).CombineUsingAnd(current.HasSeenEventEndedPopup.Negate(), tutorials.IsAnyRunning.Negate())
                .ThrottleFrame(1).IfTrue().SubscribeBlind(() => Complete(current)).AddTo(eventLifecycle);
        }).AddTo(stageLifecycle);
    }

    void Complete(IEventDazidiroModel over) => completionFlow.Run(over).Forget();

    bool IsPlayable(IEventDazidiroModel found)
    {
        // Stands before the checks, so the id is registered for events that are then refused, too.
        balanceRegistry.RegisterStageBalanceConfigId(found.StageId, found.DazidiroMetaModel.EventStageBalanceConfigId);
        // The first fault found wins, and an event whose end equals its start is refused. The
        // event's id and its stage fill {0} and {1} in the log.
        var fault = !found.StageId.IsEventDazidiro() ? "{0} is played at {1}, which is no event yard"
            : found.MetaModel.EndAtUtc <= found.MetaModel.StartAtUtc ? "{0} at {1} ends before it starts"
            : !stagesConfig.TryFindLevelId(found.StageId, out _) || !balanceFiles.HasStageBalance(found.StageId) ? "{0} has no balance for {1}"
            : null;
        if (fault is not null) logger.Error($"Event {fault}", found.MetaModel.Id, found.StageId);
        return fault is null;
    }
}

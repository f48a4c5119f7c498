/*
 * Directs what follows a press on the patrol's screen. A started cleanup runs as one sequence:
 * pile in, trucks out, sparks and junk, pile away, trucks back; the way to the boss battle is a
 * shorter one. The model moves nothing itself but publishes start events, waits for completions or
 * for the station counts, and exposes street speed and input blocking for others to follow.
 */
using System.Reactive.Linq;
using Dazidiro.Frame;

namespace Dazidiro.City;

/// <summary>What happens on the street after a press, step by step.</summary>
public interface ICityCleanupPatrolAnimationModel
{
    /// <summary>How many times as fast as usual the street rolls past.</summary>
    IReadOnlyReactiveProperty<float> BackgroundSpeedModifier { get; }
    IReadOnlyReactiveProperty<bool> BlockInput { get; }
    IReadOnlyReactiveProperty<bool> BlockInputClickable { get; }
}

public sealed class CityCleanupPatrolAnimationModel : ICityCleanupPatrolAnimationModel
{
    const float FastSpeed = 8, NormalSpeed = 1;

    readonly ICityCleanupStageModel stage;
    readonly ICityCleanupTruckCollectionModel crew;
    readonly PatrolStationStateModel state;
    readonly ILevelManagementService levels;
    readonly AnimationStartEventBus start;
    readonly AnimationCompletionEventBus completion;
    /// <summary>
    /// Null leaves the speed to the crew: 1 with trucks, 0 without. A sequence sets a value to
    /// overrule that and null to hand it back.
    /// </summary>
    readonly ReactiveProperty<float?> speedOverride;
    /// <summary>
    /// The second flag is set at the start of a sequence, true for a cleanup and false for the way
    /// to battle, and is left as it is at the end.
    /// </summary>
    readonly ReactiveProperty<bool> blockInput, blockInputClickable;
    readonly CancellationToken end;
    bool isCleanupAnimationPlaying;

    public CityCleanupPatrolAnimationModel(
        ICityCleanupStageModel stage, ICityCleanupTruckCollectionModel crew, PatrolStationStateModel state, ILevelManagementService levels,
        AnimationStartEventBus start, AnimationCompletionEventBus completion, IDisposer disposer)
    {
        this.stage = stage;
        this.crew = crew;
        this.state = state;
        this.levels = levels;
        this.start = start;
        this.completion = completion;
        end = disposer.CreateCancellationTokenSource().Token;
        speedOverride = new ReactiveProperty<float?>().AddTo(disposer);
        blockInput = new ReactiveProperty<bool>(false).AddTo(disposer);
        blockInputClickable = new ReactiveProperty<bool>(false).AddTo(disposer);
        BackgroundSpeedModifier = speedOverride.CombineLatest(crew.Models.ObserveCountChanged(notifyCurrentCount: true),
            (own, trucks) => own ?? (trucks > 0 ? NormalSpeed : 0)).ToReactiveProperty().AddTo(disposer);
        stage.OnGoToBattle.Subscribe(() => PlayGotoBattleAnimation().Forget()).AddTo(disposer);
        stage.OnCleanupStarted.Subscribe(TryPlayCleanupAnimation).AddTo(disposer);
        // Skips the value delivered on subscribing, so the sky changes only when the stage does.
        stage.CurrentStageId.Skip(1).SubscribeBlind(() => start.Publish(PatrolAnimationEvent.SwitchCitySky)).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<float> BackgroundSpeedModifier { get; }
    public IReadOnlyReactiveProperty<bool> BlockInput => blockInput;
    public IReadOnlyReactiveProperty<bool> BlockInputClickable => blockInputClickable;

    void TryPlayCleanupAnimation()
    {
        // A cleanup started during the sequence gets none of its own; two at once would fight over
        // speed and trucks.
        if (!isCleanupAnimationPlaying) PlayCleanupAnimation().Forget();
    }

    async Task PlayCleanupAnimation()
    {
        blockInput.Value = blockInputClickable.Value = isCleanupAnimationPlaying = true;
        try
        {
            speedOverride.Value = FastSpeed;
            await Play(PatrolAnimationEvent.TrashPileEnter);
            speedOverride.Value = 0;
            foreach (var truck in crew.Models) truck.GoToTrashPile();
            // Must be set before the junk starts: PatrolStage compares it with the station count
            // to know when to stop throwing.
            state.TotalTruckCount = crew.Models.Count;
            // Waits until the whole crew stands at the pile.
            await Wait.Until(() => state.ResolvingDropOffStationCount >= crew.Models.Count, end);
            // Published without waiting, so the sparks fly to the bar while the junk flies to the
            // trucks.
            start.Publish(PatrolAnimationEvent.CleanupPowerParticle);
            await Play(PatrolAnimationEvent.CleanupParticle);
            start.Publish(PatrolAnimationEvent.TrashPileExit);
            await Wait.Until(() => state.ResolvingPickupStationCount >= crew.Models.Count, end);
        }
        finally
        {
            // In the finally block, so the screen is freed even when a wait is cancelled or a step
            // throws.
            blockInput.Value = isCleanupAnimationPlaying = false;
            speedOverride.Value = null;
            stage.ShowFeedbackForCleanup();
        }
    }

    async Task PlayGotoBattleAnimation()
    {
        (blockInput.Value, blockInputClickable.Value, speedOverride.Value) = (true, false, FastSpeed);
        foreach (var truck in crew.Models) truck.GoToGarage();
        start.Publish(PatrolAnimationEvent.BossExit);
        await Wait.Seconds(1, end);
        // Only a failed load frees input and speed again; after a successful one the screen stays
        // blocked while the level changes.
        if (!await levels.TryLoadLevel(LevelId.CityCleanupBattle, LoadingScreenType.WexelPeek)) (blockInput.Value, speedOverride.Value) = (false, null);
    }

    async Task Play(PatrolAnimationEvent animation)
    {
        // The wait is set up before the start is published, since a listener that finishes at once
        // would otherwise complete unheard.
        var end = completion.WaitFor(animation, this.end);
        start.Publish(animation);
        await end;
    }
}

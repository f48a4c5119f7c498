using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;

namespace Dazidiro.Tutorial;

/// <summary>
/// Runs one tutorial, step by step. One rule stands above all: whatever fails on the way, its end step still runs, so the
/// game is always handed back.
/// </summary>
public sealed class TutorialModel : ITutorialContext
{
    readonly ITutorialPersistence persistence;
    readonly IConcreteTutorialOptions options;
    readonly ILogger logger;
    readonly ICustomLifecycle stepDisposer, tutorialDisposer;
    readonly ReactiveStateMachine<TutorialExecutionState> stateMachine;
    readonly Subject<int> onStepCompleted;
    readonly Subject<Unit> onTutorialRestarted;
    TutorialStepsEnumerator steps = new([]);
    IEndTutorialStep? last;

    public TutorialModel(
        ITutorialPersistence persistence, IConcreteTutorialOptions options, ILogger logger, CustomLifecycleFactory lifecycles, IDisposer disposer,
        bool isDebugBuild)
    {
        this.persistence = persistence;
        this.options = options;
        this.logger = logger;
        (stepDisposer, tutorialDisposer) = (lifecycles.Create(disposer), lifecycles.Create(disposer));
        onStepCompleted = new Subject<int>().AddTo(disposer);
        onTutorialRestarted = new Subject<Unit>().AddTo(disposer);
        // The makers of the game must hear of a state that cannot follow. A player's tutorial goes on, as else nobody would let him go.
        stateMachine = new StateMachineBuilder<TutorialExecutionState>(logger).Default(TutorialExecutionState.None).Initial(persistence.State.Value)
            .Allow(TutorialExecutionState.None, TutorialExecutionState.Running).Allow(TutorialExecutionState.Running, TutorialExecutionState.Completed)
            .AllowFromAny(TutorialExecutionState.Skipped).ThrowOnBadTransitionAttempt(isDebugBuild).Build().AddTo(disposer);
        stateMachine.State.Subscribe(state => persistence.State.Value = state).AddTo(disposer);
    }

    public IDisposer StepDisposer => stepDisposer;
    public IDisposer TutorialDisposer => tutorialDisposer;
    public IReadOnlyReactiveProperty<TutorialExecutionState> ExecutionState => stateMachine.State;

    /// <summary>Of this run.</summary>
    public IReadOnlyReactiveProperty<int> StepIndex => steps.CurrentIndex;

    public IObservable<int> OnStepCompleted => onStepCompleted;

    /// <summary>All that it held has ended, and it has not begun to wait again.</summary>
    public IObservable<Unit> OnTutorialRestarted => onTutorialRestarted;

    public bool IsCompleted => ExecutionState.Value.IsCompletedOrSkipped();

    /// <summary>One that was interrupted begins again.</summary>
    public void Initialize()
    {
        options.Context = this;
        if (IsCompleted) return;
        if (ExecutionState.Value == TutorialExecutionState.Running) stateMachine.Reset();
        try
        {
            var all = options.GetTutorialSteps();
            (steps, last) = (new(all.GetSequence()), all.EndTutorialStep);
        }
        catch (Exception e)
        {
            logger.Critical("Tutorial {0} has no steps", e, persistence.TutorialId);
            return;
        }
        tutorialDisposer.OnDisposal(() => options.OnExitTutorialMode(IsCompleted));
        if (steps.MoveNext()) StartCurrentStep();
    }

    /// <summary>For the makers of the game, and for whoever plays by himself: it ends as if it had been played.</summary>
    public void SkipTutorial()
    {
        if (IsCompleted) return;
        stepDisposer.Reset();
        if (HasBegun) SkipToEnd();
        else Skip();
    }

    /// <summary>Back to waiting for its time. Its end step does not run, as it would count as completed.</summary>
    public void Restart()
    {
        if (IsCompleted || !HasBegun) return;
        steps.Stop();
        stepDisposer.Reset();
        tutorialDisposer.Reset();
        stateMachine.Reset();
        onTutorialRestarted.OnNext(Unit.Default);
        Initialize();
    }

    /// <summary>At once, if it still waits for its time.</summary>
    public void Begin() => (steps.Current as IStartTutorialStep)?.BeginNow();

    /// <summary>The start step takes the game from the player a frame before the tutorial counts as running.</summary>
    bool HasBegun => ExecutionState.Value == TutorialExecutionState.Running || steps.Current is IStartTutorialStep { CanContinueTutorial: true };

    void StartCurrentStep()
    {
        var step = steps.Current!;
        try
        {
            var completed = step.DelayStepCompletion ? step.OnCompleted.DelayFrame(1) : step.OnCompleted;
            completed.Take(1).Subscribe(OnTutorialStepCompleted).AddTo(stepDisposer);
            step.OnFailed.Take(1).Subscribe(error => Fail(step, error)).AddTo(stepDisposer);
            if (step is IRestartTutorialStep restarting) restarting.OnRestartRequired.Take(1).SubscribeBlind(Restart).AddTo(stepDisposer);
            if (step == steps.Current) step.Start();
        }
        catch (Exception e)
        {
            Fail(step, e);
        }
    }

    void OnTutorialStepCompleted(ITutorialStep completed)
    {
        if (completed != steps.Current) return; // something else has gone on meanwhile
        var index = StepIndex.Value;
        if (completed is IStartTutorialStep start && !OnStartStepCompleted(start))
        {
            onStepCompleted.OnNext(index);
            return;
        }
        bool hasNext;
        try
        {
            hasNext = steps.MoveNext();
        }
        catch (Exception e)
        {
            Fail(completed, e);
            return;
        }
        stepDisposer.Reset();
        if (!hasNext) Complete();
        onStepCompleted.OnNext(index);
        if (hasNext) StartCurrentStep();
    }

    /// <returns>Whether the tutorial runs now.</returns>
    bool OnStartStepCompleted(IStartTutorialStep start)
    {
        if (start.CanContinueTutorial)
        {
            options.OnEnterTutorialMode();
            stateMachine.To(TutorialExecutionState.Running);
        }
        else Skip();
        return start.CanContinueTutorial;
    }

    void Fail(ITutorialStep step, Exception error)
    {
        if (step != steps.Current || IsCompleted) return;
        logger.Critical("Tutorial {0} ends at step {1}, {2}", error, persistence.TutorialId, StepIndex.Value, step.GetType().Name);
        stepDisposer.Reset();
        if (step is IEndTutorialStep) Complete();
        else if (HasBegun) SkipToEnd();
        else Skip();
    }

    /// <summary>Straight to its last step.</summary>
    void SkipToEnd()
    {
        if (ExecutionState.Value == TutorialExecutionState.None) stateMachine.To(TutorialExecutionState.Running);
        steps.MoveTo(last!, e => logger.Error("Tutorial {0} passes over its other steps", e, persistence.TutorialId));
        StartCurrentStep();
    }

    void Complete()
    {
        steps.Stop();
        stepDisposer.Reset();
        tutorialDisposer.Reset();
        stateMachine.To(TutorialExecutionState.Completed);
    }

    void Skip()
    {
        steps.Stop();
        stepDisposer.Reset();
        tutorialDisposer.Reset();
        stateMachine.To(TutorialExecutionState.Skipped);
    }
}

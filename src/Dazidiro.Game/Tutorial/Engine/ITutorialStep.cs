using System.Reactive;

namespace Dazidiro.Tutorial;

/// <summary>One thing that a tutorial does or waits for.</summary>
public interface ITutorialStep
{
    /// <summary>What comes next waits for the next frame.</summary>
    bool DelayStepCompletion { get; }

    IObservable<ITutorialStep> OnCompleted { get; }

    /// <summary>It cannot go on: the tutorial ends.</summary>
    IObservable<Exception> OnFailed { get; }

    void Start();
}

/// <summary>Waits until its tutorial may begin.</summary>
public interface IStartTutorialStep : ITutorialStep
{
    /// <summary>Known once it has completed; if not, the tutorial is skipped.</summary>
    bool CanContinueTutorial { get; }

    /// <summary>Without waiting for its time.</summary>
    void BeginNow();
}

public interface IIntermediateTutorialStep : ITutorialStep;

/// <summary>Notices when its tutorial leads nowhere for now.</summary>
public interface IRestartTutorialStep : IIntermediateTutorialStep
{
    /// <summary>The player is let go, and the tutorial begins anew at another time.</summary>
    IObservable<Unit> OnRestartRequired { get; }
}

public interface IEndTutorialStep : ITutorialStep;

/// <summary>Where steps put what must end with them.</summary>
public interface ITutorialContext
{
    IDisposer StepDisposer { get; }
    IDisposer TutorialDisposer { get; }
}

/// <summary>From the first step to the last. Those between are made when their turn comes.</summary>
public sealed record TutorialStepsDTO(IStartTutorialStep StartTutorialStep, IEnumerable<IIntermediateTutorialStep> IntermediateSteps,
    IEndTutorialStep EndTutorialStep)
{
    public IEnumerable<ITutorialStep> GetSequence()
    {
        yield return StartTutorialStep;
        foreach (var step in IntermediateSteps) yield return step;
        yield return EndTutorialStep;
    }
}

/// <summary>What the game knows of a tutorial: its steps, and what begins and ends with it.</summary>
public interface IConcreteTutorialOptions
{
    ITutorialContext Context { set; }
    TutorialStepsDTO GetTutorialSteps();
    void OnEnterTutorialMode();
    void OnExitTutorialMode(bool completed);
}

public static class TutorialExecutionStateExtensions
{
    public static bool IsCompletedOrSkipped(this TutorialExecutionState state) => state is TutorialExecutionState.Completed or TutorialExecutionState.Skipped;
}

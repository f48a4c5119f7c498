/*
 * Checks a finished list of steps and throws at the first broken rule, so one call reports one
 * reason.
 */
namespace Dazidiro.Tutorial;

/// <summary>Whether steps make a tutorial, for whoever writes one.</summary>
public static class TutorialStepValidator
{
    /// <exception cref="ArgumentException">Says what is wrong with them.</exception>
    public static void AssertStepsAreValid(string tutorialName, IReadOnlyList<ITutorialStep> tutorialSteps)
    {
        // Must come first: on an empty list, the look at the first step below would throw an index
        // error instead of this reason.
        if (tutorialSteps.Count < 3) Refuse("There must be at least a start, end and regular step");
        if (tutorialSteps[0] is not IStartTutorialStep) Refuse($"First step must be of type {nameof(IStartTutorialStep)}");
        if (tutorialSteps[^1] is not IEndTutorialStep) Refuse($"Last step must be of type {nameof(IEndTutorialStep)}");
        // Both ends fit by now, so what fails here is a surplus: start, start, end counts 2
        // starts.
        AssertThereIsOne<IStartTutorialStep>();
        AssertThereIsOne<IEndTutorialStep>();

        void AssertThereIsOne<TStep>()
        {
            var count = tutorialSteps.OfType<TStep>().Count();
            if (count != 1) Refuse($"There must be exactly 1 {typeof(TStep).Name}, found {count}");
        }

        void Refuse(string reason) => throw new ArgumentException($"[{tutorialName}] {reason}");
    }
}

/*
 * Answers from persistence whether a tutorial is completed, and publishes two flags: whether one
 * runs, which is set from outside, and whether tutorials are held back, which follows a count of
 * open holds.
 */
using System.Reactive.Disposables;

namespace Dazidiro.Tutorial;

/// <summary>Tells whether a tutorial of the present level runs.</summary>
public interface ITutorialCollectionStateSetter
{
    void SetAnyTutorialRunning(bool value);
}

public sealed class TutorialResolver(ITutorialCollectionPersistence persistences, IDisposer disposer) : ITutorialResolver, ITutorialCollectionStateSetter
{
    readonly ReactiveProperty<bool> isAnyRunning = new ReactiveProperty<bool>(false).AddTo(disposer);
    readonly ReactiveProperty<bool> isHeldBack = new ReactiveProperty<bool>(false).AddTo(disposer);
    int holds;

    public IReadOnlyReactiveProperty<bool> IsAnyRunning => isAnyRunning;
    public IReadOnlyReactiveProperty<bool> IsHeldBack => isHeldBack;

    /// <summary>
    /// Holds nest: after two calls, disposing one leaves the count at 1 and the flag true, and
    /// disposing the other brings it to 0 and false. Disposing the same hold twice counts once,
    /// since Disposable.Create runs its action a single time.
    /// </summary>
    public IDisposable HoldBack()
    {
        isHeldBack.Value = ++holds > 0;
        return Disposable.Create(() => isHeldBack.Value = --holds > 0);
    }

    public bool IsCompleted(TutorialId tutorialId) => persistences[tutorialId].IsCompleted.Value;

    public void SetAnyTutorialRunning(bool value) => isAnyRunning.Value = value;
}

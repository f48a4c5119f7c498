using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

public sealed record StartServices(
    ITutorialResolver Tutorials, ITutorialModeModel Mode, ITutorialCollectionPersistence Persistence, IPanelManagementService Panels);

/// <summary>Waits for the moment at which its tutorial is of use. Only one tutorial begins at a time: the others wait on.</summary>
public abstract class StartTutorialModeStep(StartServices services, IDisposer stepDisposer, bool closeTopMostPanel = true) : IStartTutorialStep
{
    const int FramesToSettle = 5;

    readonly Subject<ITutorialStep> onCompleted = new();
    readonly ICustomLifecycle waiting = CustomLifecycle.Create(stepDisposer), evaluating = CustomLifecycle.Create(stepDisposer);

    public bool CanContinueTutorial { get; private set; }
    public bool DelayStepCompletion => true;
    public IObservable<ITutorialStep> OnCompleted => onCompleted;
    public IObservable<Exception> OnFailed { get; } = Observable.Never<Exception>();

    /// <summary>No panel is open, or only that of a station.</summary>
    protected IObservable<bool> TutorialIsNotBlockedByOtherPanel => services.Panels.IsAnyPanelOpen.Negate()
        .CombineUsingOr(services.Panels.IsPanelOpened<StationUpgradePanelView>().CombineUsingAnd(services.Panels.OpenPanelsCount.Select(count => count == 1)));

    /// <summary>No other one runs, and nobody else has the word.</summary>
    IObservable<bool> CanEvaluateStart => services.Tutorials.IsAnyRunning.Negate()
        .CombineUsingAnd(services.Mode.CanEnter, services.Tutorials.IsHeldBack.Negate()).DistinctUntilChanged();

    public void BeginNow() => TryContinue(true);

    public void Start() => CanEvaluateStart.Subscribe(OnCanEvaluateStartChanged).AddTo(evaluating);

    /// <summary>The player has already reached what the tutorial leads to.</summary>
    protected virtual bool IsDone => false;

    /// <summary>Begins when it is time. It is called anew after each other tutorial.</summary>
    protected abstract void AwaitStartInternal();

    /// <summary>Begins once all this holds for some frames.</summary>
    protected void BeginWhen(params IObservable<bool>[] conditions) => Begin(conditions.CombineUsingAnd().ThrottleFrame(FramesToSettle).DelayFrame(1));

    /// <summary>Begins in the moment in which all this holds.</summary>
    protected void BeginAtOnceWhen(params IObservable<bool>[] conditions) => Begin(conditions.CombineUsingAnd());

    void Begin(IObservable<bool> isTime) => isTime.IfTrue().Take(1).Subscribe(_ =>
    {
        // Whoever was let go and has found out by himself is not told again.
        if (services.Persistence.HasLetGo && IsDone)
        {
            TrySkip();
            return;
        }
        if (closeTopMostPanel && services.Panels.IsAnyPanelOpen.Value) services.Panels.CloseAllPanels();
        TryContinue(true);
    }).AddTo(waiting);

    void OnCanEvaluateStartChanged(bool canEvaluateStart)
    {
        waiting.Reset();
        if (canEvaluateStart) AwaitStartInternal();
    }

    void TrySkip() => TryContinue(false);

    void TryContinue(bool canContinue)
    {
        if (services.Mode.IsActive.Value) return;
        waiting.Reset();
        evaluating.Reset();
        CanContinueTutorial = canContinue;
        if (canContinue) services.Mode.Enter(closeTopMostPanel);
        onCompleted.OnNext(this);
    }
}

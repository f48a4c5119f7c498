using System.Reactive.Subjects;
using Newtonsoft.Json;

namespace Dazidiro.Tutorial;

/// <summary>What a script says about a step of one kind. Each kind has its own record.</summary>
public abstract class BaseTutorialStepData
{
    [JsonIgnore] public TutorialId TutorialId { get; private set; }
    [JsonIgnore] public ITutorialContext Context { get; private set; } = null!;

    public void Populate(TutorialId tutorialId, ITutorialContext context) => (TutorialId, Context) = (tutorialId, context);

    /// <summary>For whoever checks the scripts: what they say that cannot be.</summary>
    public virtual IEnumerable<string> FindFaults() => [];
}

/// <summary>For steps that need to be told nothing.</summary>
public sealed class NoStepData : BaseTutorialStepData;

public abstract class AbstractTutorialStep(BaseTutorialStepData data) : IIntermediateTutorialStep
{
    readonly Subject<ITutorialStep> onCompleted = new();
    readonly Subject<Exception> onFailed = new();

    public virtual bool DelayStepCompletion => false;
    public IObservable<ITutorialStep> OnCompleted => onCompleted;
    public IObservable<Exception> OnFailed => onFailed;

    /// <summary>What is put here ends with the step.</summary>
    protected IDisposer StepDisposer => data.Context.StepDisposer;

    public abstract void Start();

    protected void Complete() => onCompleted.OnNext(this);

    /// <summary>Completes the step with the first value.</summary>
    protected void CompleteOn<T>(IObservable<T> signal) => signal.Subscribe(_ => Complete(), onFailed.OnNext).AddTo(StepDisposer);

    /// <summary>Completes the step when the work is done; its failure is the step's.</summary>
    protected async void Run(Func<CancellationToken, Task> work)
    {
        var source = StepDisposer.CreateCancellationTokenSource();
        try
        {
            await work(source.Token);
            if (!source.IsCancellationRequested) Complete();
        }
        catch (OperationCanceledException) when (source.IsCancellationRequested)
        {
            // The tutorial has gone on or ended meanwhile.
        }
        catch (Exception e)
        {
            onFailed.OnNext(e);
        }
    }
}

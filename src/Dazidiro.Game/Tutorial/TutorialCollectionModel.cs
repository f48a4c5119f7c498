using System.Reactive.Disposables;
using System.Reactive.Linq;

namespace Dazidiro.Tutorial;

/// <summary>The tutorials of the level that is being played.</summary>
public sealed class TutorialCollectionModel
{
    readonly Dictionary<TutorialId, ITutorialModel> tutorials = [];
    readonly TutorialResolver resolver;
    readonly ICustomLifecycle running;

    public TutorialCollectionModel(TutorialResolver resolver, ICustomLifecycle running, IDisposer disposer)
    {
        (this.resolver, this.running) = (resolver, running);
        resolver.IsHeldBack.IfTrue().Subscribe(_ =>
        {
            foreach (var tutorial in tutorials.Values) tutorial.Restart();
        }).AddTo(disposer);
    }

    public IReadOnlyCollection<ITutorialModel> All => tutorials.Values;
    public ITutorialModel this[TutorialId id] => tutorials[id];

    public void Register(ITutorialModel model, IDisposer disposer)
    {
        tutorials.Add(model.TutorialId, model);
        Follow();
        disposer.OnDisposal(() =>
        {
            tutorials.Remove(model.TutorialId);
            Follow();
        });
    }

    void Follow()
    {
        running.Reset();
        tutorials.Values.Select(tutorial => tutorial.State).CombineLatest(states => states.Contains(TutorialExecutionState.Running))
            .DefaultIfEmpty(false).Subscribe(resolver.SetAnyTutorialRunning).AddTo(running);
    }
}

public sealed class TutorialResolver(ITutorialCollectionPersistence persistences, IDisposer disposer) : ITutorialResolver
{
    readonly ReactiveProperty<bool> isAnyRunning = new ReactiveProperty<bool>(false).AddTo(disposer);
    readonly ReactiveProperty<bool> isHeldBack = new ReactiveProperty<bool>(false).AddTo(disposer);
    int holds;

    public IReadOnlyReactiveProperty<bool> IsAnyRunning => isAnyRunning;

    /// <summary>Somebody else has the word.</summary>
    public IReadOnlyReactiveProperty<bool> IsHeldBack => isHeldBack;

    public IDisposable HoldBack()
    {
        isHeldBack.Value = ++holds > 0;
        return Disposable.Create(() => isHeldBack.Value = --holds > 0);
    }

    public bool IsCompleted(TutorialId tutorialId) => persistences[tutorialId].IsCompleted.Value;

    public void SetAnyTutorialRunning(bool value) => isAnyRunning.Value = value;
}

using System.Reactive.Linq;

namespace Dazidiro.Tutorial;

/// <summary>The tutorials of the level that is being played.</summary>
public sealed class TutorialCollectionModel(TutorialResolver resolver, ICustomLifecycle running)
{
    readonly Dictionary<TutorialId, ITutorialModel> tutorials = [];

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

    public IReadOnlyReactiveProperty<bool> IsAnyRunning => isAnyRunning;

    public bool IsCompleted(TutorialId tutorialId) => persistences[tutorialId].IsCompleted.Value;

    public void SetAnyTutorialRunning(bool value) => isAnyRunning.Value = value;
}

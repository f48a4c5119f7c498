/*
 * Keeps the tutorials registered for a level and tells the state setter whether any of them is
 * running, restarting them all when the resolver holds them back.
 */
using System.Reactive.Linq;

namespace Dazidiro.Tutorial;

public sealed class TutorialCollectionModel : ITutorialCollectionModel
{
    readonly Dictionary<TutorialId, ITutorialModel> tutorials = [];
    readonly ITutorialCollectionStateSetter state;
    readonly ICustomLifecycle running;

    public TutorialCollectionModel(ITutorialCollectionStateSetter state, ITutorialResolver resolver, ICustomLifecycle running, IDisposer disposer)
    {
        (this.state, this.running) = (state, running);
        resolver.IsHeldBack.IfTrue().Subscribe(_ =>
        {
            foreach (var tutorial in tutorials.Values) tutorial.Restart();
        }).AddTo(disposer);
    }

    public IReadOnlyCollection<ITutorialModel> All => tutorials.Values;
    public ITutorialModel this[TutorialId id] => tutorials[id];

    public void RegisterTutorialModel(ITutorialModel model, IDisposer disposer)
    {
        tutorials.Add(model.TutorialId, model);
        Follow();
        disposer.OnDisposal(() =>
        {
            tutorials.Remove(model.TutorialId);
            Follow();
        });
    }

    /// <summary>
    /// Must be called after each change of the dictionary, since the combined stream knows only the
    /// tutorials present when it was built. The reset drops the previous subscription first.
    /// </summary>
    void Follow()
    {
        running.Reset();
        // Combining no streams at all ends without a value, so the default reports false once the
        // last tutorial is removed.
        tutorials.Values.Select(tutorial => tutorial.State).CombineLatest(states => states.Contains(TutorialExecutionState.Running))
            .DefaultIfEmpty(false).Subscribe(state.SetAnyTutorialRunning).AddTo(running);
    }
}

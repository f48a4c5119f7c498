/*
 * Ties three things together: the events the service offers, the saved events, and the one model
 * of the current event. The constructor derives Current from the saved CurrentEventId, and State
 * from whichever model is current. Initialize then brings the saved events in step with the
 * repository and keeps them so. Nothing here chooses the current event; a new model comes only
 * from a change of CurrentEventId made elsewhere.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Remote;

/// <summary>The event that the player can see now, as its kind shows it.</summary>
public interface IRemoteEventModel
{
    IReadOnlyReactiveProperty<EventState> State { get; }
    IEventMetaModel MetaModel { get; }
    void SetEventAsStarted();
    void SetEventAsEnded();
}

public interface IRemoteEventScheduler<TRemoteEventModel> where TRemoteEventModel : class, IRemoteEventModel
{
    IReadOnlyReactiveProperty<IOptional<TRemoteEventModel>> Current { get; }

    /// <summary>Of the current event; inactive when there is none.</summary>
    IReadOnlyReactiveProperty<EventState> State { get; }
}

/// <summary>Keeps one model alive for the current event, and the saved events in step with the service.</summary>
public sealed class RemoteEventScheduler<TRemoteEventModel, TEventPersistence, TAppearance> : IRemoteEventScheduler<TRemoteEventModel>, IInitializable
    where TRemoteEventModel : class, IRemoteEventModel where TEventPersistence : class
{
    /// <summary>
    /// Shared by the successive models: each gets it as its disposer, and ModelOf resets it between
    /// them.
    /// </summary>
    readonly ICustomLifecycle currentEventLifecycle;
    readonly IFactory<TEventPersistence, IDisposer, TRemoteEventModel> eventModelFactory;
    readonly IRemoteEventPersistenceCollection<TEventPersistence, TAppearance> persistenceCollection;
    readonly IEventRepository<TAppearance> eventRepo;
    readonly IServerTimeService serverTime;
    readonly IDisposer disposer;

    public RemoteEventScheduler(
        IFactory<TEventPersistence, IDisposer, TRemoteEventModel> eventModelFactory,
        IRemoteEventPersistenceCollection<TEventPersistence, TAppearance> persistenceCollection, IEventRepository<TAppearance> eventRepo,
        IServerTimeService serverTime, ICustomLifecycle currentEventLifecycle, IDisposer disposer)
    {
        this.eventModelFactory = eventModelFactory;
        this.persistenceCollection = persistenceCollection;
        this.eventRepo = eventRepo;
        this.serverTime = serverTime;
        this.currentEventLifecycle = currentEventLifecycle;
        this.disposer = disposer;
        IReadOnlyReactiveProperty<EventState> inactive = new ReactiveProperty<EventState>(EventState.Inactive).AddTo(disposer);
        Current = persistenceCollection.CurrentEventId.Select(ModelOf).ToReactiveProperty().AddTo(disposer);
        // Switch follows the state of the newest model only and lets go of the former one. Without
        // a model, the fixed Inactive property takes its place.
        State = Current.Select(current => current.Match(model => model.State, () => inactive)).Switch().ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<IOptional<TRemoteEventModel>> Current { get; }
    public IReadOnlyReactiveProperty<EventState> State { get; }

    public void Initialize()
    {
        // Changes that came while the game was closed send no notice, so the saved ids are
        // compared with the repository once. Local events and those the player has begun are
        // spared by RemoveWithdrawn.
        persistenceCollection.RemoveWithdrawn([.. eventRepo.RemoteEvents.Keys]);
        AddAll();
        serverTime.OnDateSet.SubscribeBlind(AddAll).AddTo(disposer); // what a wrong date has ended may take place
        eventRepo.OnRemoteEventRepoChanged.Subscribe(changes =>
        {
            // Added and updated go the same way, because AddOrUpdate finds out by the id whether
            // the event is already saved.
            foreach (var remoteEvent in changes.Added.Concat(changes.Updated)) persistenceCollection.AddOrUpdate(remoteEvent);
            foreach (var remoteEvent in changes.Deleted) persistenceCollection.Remove(remoteEvent);
        }).AddTo(disposer);
    }

    void AddAll()
    {
        foreach (var remoteEvent in eventRepo.RemoteEvents.Values) persistenceCollection.AddOrUpdate(remoteEvent);
    }

    IOptional<TRemoteEventModel> ModelOf(string id)
    {
        // Must come before the new model is created, as that one registers with the same
        // lifecycle. It also runs for an empty id, so the old model ends when its event is
        // deleted: the collection empties CurrentEventId before it disposes of the persistence.
        currentEventLifecycle.Reset();
        // An id that is not among the saved events gives no model, just like the empty one.
        var persistence = id == "" ? null : persistenceCollection.GetEventById(id);
        return persistence.ToOptional().Select(saved => eventModelFactory.Create(saved, currentEventLifecycle));
    }
}

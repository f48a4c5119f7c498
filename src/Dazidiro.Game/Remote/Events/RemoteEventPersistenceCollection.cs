using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Remote;

/// <summary>When an event takes place, as the player was told.</summary>
public interface IRemoteEventMetaPersistence
{
    string Id { get; }
    int Version { get; }
    bool IsLocal { get; }
    DateTime AnnounceAtUtc { get; }
    DateTime StartAtUtc { get; }
    DateTime EndAtUtc { get; }

    /// <summary>Takes over what may still change.</summary>
    void UpdateFromRemoteEvent<TAppearance>(IRemoteEvent<TAppearance> remoteEvent, bool hasParticipated);
}

/// <summary>What is saved of one event.</summary>
public interface IRemoteEventPersistence<out T> : IDisposable
{
    T MetaPersistence { get; }

    /// <summary>Whether this game can have it. If not, it waits in the file for a newer one once the player has begun it.</summary>
    bool IsKnown { get; }
    IReactiveProperty<bool> HasParticipatedInEvent { get; }
    IReactiveProperty<bool> IsEventFullyDone { get; }
}

/// <summary>All events of one kind that the player's game knows.</summary>
public interface IRemoteEventPersistenceCollection<TEventPersistence, in TAppearance> where TEventPersistence : class
{
    /// <summary>Empty when there is none.</summary>
    IReactiveProperty<string> CurrentEventId { get; }

    IReadOnlyReactiveDictionary<string, TEventPersistence> AllCurrentAndFutureEvents { get; }

    void DeleteCurrentEventPersistence();
    TEventPersistence? GetEventById(string eventId);
    void AddOrUpdate(IRemoteEvent<TAppearance> remoteEvent);

    /// <summary>The service has withdrawn it. What the player has begun stays until its end, with all that he has won there.</summary>
    void Remove(IRemoteEvent<TAppearance> remoteEvent);

    /// <summary>The same for what was withdrawn while the game was closed.</summary>
    /// <param name="known">Ids of the events that there are.</param>
    void RemoveWithdrawn(IReadOnlyCollection<string> known);
}

public class RemoteEventPersistenceCollection<TSavegameCollection, TSavegame, TEventPersistence, TMetaPersistence, TAppearance>
    : AbstractPersistence, IRemoteEventPersistenceCollection<TEventPersistence, TAppearance>
    where TSavegameCollection : AbstractRemoteEventCollectionSavegame<TSavegame>
    where TEventPersistence : class, IRemoteEventPersistence<TMetaPersistence>
    where TMetaPersistence : IRemoteEventMetaPersistence
{
    readonly TSavegameCollection savegameCollection;
    readonly IFactory<TSavegame, TEventPersistence> persistenceFactory;
    readonly IFactory<IRemoteEvent<TAppearance>, TSavegame> savegameFactory;
    readonly ILogger logger;
    readonly ReactiveDictionary<string, TEventPersistence> events;

    public RemoteEventPersistenceCollection(
        TSavegameCollection savegameCollection, IFactory<TSavegame, TEventPersistence> persistenceFactory,
        IFactory<IRemoteEvent<TAppearance>, TSavegame> savegameFactory, ILogger logger, IDisposer disposer) : base(disposer)
    {
        this.savegameCollection = savegameCollection;
        this.persistenceFactory = persistenceFactory;
        this.savegameFactory = savegameFactory;
        this.logger = logger;
        CurrentEventId = CreateSyncedProperty(savegameCollection.CurrentEventId, value => savegameCollection.CurrentEventId = value);
        events = new ReactiveDictionary<string, TEventPersistence>().AddTo(disposer);
        foreach (var (id, savegame) in savegameCollection.Events.ToArray())
        {
            var saved = persistenceFactory.Create(savegame);
            if (saved.IsKnown) events.Add(id, saved);
            else if (!saved.HasParticipatedInEvent.Value) savegameCollection.Events.Remove(id);
        }
        events.ObserveRemove().Subscribe(removed => savegameCollection.Events.Remove(removed.Key)).AddTo(disposer);
    }

    public IReactiveProperty<string> CurrentEventId { get; }
    public IReadOnlyReactiveDictionary<string, TEventPersistence> AllCurrentAndFutureEvents => events;

    public TEventPersistence? GetEventById(string eventId) => events.GetIfExists(eventId);

    public void AddOrUpdate(IRemoteEvent<TAppearance> remoteEvent)
    {
        if (GetEventById(remoteEvent.ServerId) is { } known)
        {
            known.MetaPersistence.UpdateFromRemoteEvent(remoteEvent, known.HasParticipatedInEvent.Value);
            return;
        }
        if (savegameCollection.Events.ContainsKey(remoteEvent.ServerId)) return; // begun in a newer game
        var savegame = savegameFactory.Create(remoteEvent);
        savegameCollection.Events.Add(remoteEvent.ServerId, savegame);
        events.Add(remoteEvent.ServerId, persistenceFactory.Create(savegame));
    }

    public void Remove(IRemoteEvent<TAppearance> remoteEvent)
    {
        if (GetEventById(remoteEvent.ServerId) is { HasParticipatedInEvent.Value: false }) Delete(remoteEvent.ServerId); // else it may be over and forgotten
    }

    public void DeleteCurrentEventPersistence()
    {
        Delete(CurrentEventId.Value);
        CurrentEventId.Value = "";
    }

    public void RemoveWithdrawn(IReadOnlyCollection<string> known)
    {
        foreach (var (id, saved) in events.ToArray())
            if (!saved.MetaPersistence.IsLocal && !saved.HasParticipatedInEvent.Value && !known.Contains(id)) Delete(id);
    }

    void Delete(string id)
    {
        if (GetEventById(id) is not { } deleted)
        {
            logger.Error("Tried to delete remote event with ID={0} but it does not exist.", id);
            return;
        }
        if (CurrentEventId.Value == id) CurrentEventId.Value = "";
        deleted.Dispose();
        events.Remove(id);
    }
}

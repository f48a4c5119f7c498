/*
 * Holds the events of one group, built from the items of the remote data, and tells subscribers
 * what has changed. The constructor fills the dictionary and then follows the data source; each
 * item, at the start or later, goes through AddOrUpdate, which filters, checks and stores it.
 * Follow gathers the results of one piece of news into a single RemoteEventRepoChangedEvent.
 * RemoteEventScheduler reads the dictionary first and listens to the changes afterwards.
 */
using System.Reactive.Subjects;
using Dazidiro.Backend;

namespace Dazidiro.Remote;

/// <summary>
/// Carries only events that this repository really took in or let go, not the raw items of the
/// news.
/// </summary>
public sealed class RemoteEventRepoChangedEvent<TAppearance>
{
    public List<IRemoteEvent<TAppearance>> Added { get; } = [];
    public List<IRemoteEvent<TAppearance>> Updated { get; } = [];
    public List<IRemoteEvent<TAppearance>> Deleted { get; } = [];
    public bool HasChanges => Added.Count + Updated.Count + Deleted.Count > 0;
}

/// <summary>The events of one group, as the service has them.</summary>
public interface IEventRepository<TAppearance>
{
    string GroupName { get; }
    IReadOnlyDictionary<string, IRemoteEvent<TAppearance>> RemoteEvents { get; }
    IObservable<RemoteEventRepoChangedEvent<TAppearance>> OnRemoteEventRepoChanged { get; }
}

public interface IDebugEventRepository<TAppearance> : IEventRepository<TAppearance>
{
    /// <summary>
    /// Reaches the subscribers only; the dictionary of events stays as it is.
    /// </summary>
    void DEBUG_ForcePublishRemoteEventRepoChangedEvent(RemoteEventRepoChangedEvent<TAppearance> eventArgs);
}

public sealed class EventRepository<TAppearance> : IDebugEventRepository<TAppearance>
{
    readonly ILogger logger;
    readonly IRemoteEventAppearanceFactory<TAppearance> appearanceFactory;
    readonly Dictionary<string, IRemoteEvent<TAppearance>> remoteEvents = [];
    readonly Subject<RemoteEventRepoChangedEvent<TAppearance>> onRemoteEventRepoChanged = new();

    public EventRepository(
        string groupName, ILogger logger, IDisposer disposer, IRemoteDataOrchestrator remoteDataOrchestrator,
        IRemoteEventAppearanceFactory<TAppearance> appearanceFactory)
    {
        GroupName = groupName;
        this.logger = logger;
        this.appearanceFactory = appearanceFactory;
        // This first filling sends no notice, so a subscriber must read RemoteEvents itself to
        // learn what is already there.
        foreach (var item in remoteDataOrchestrator.Events.Items) AddOrUpdate(item);
        remoteDataOrchestrator.Events.OnDataChanged.Subscribe(Follow).AddTo(disposer);
    }

    public string GroupName { get; }
    public IReadOnlyDictionary<string, IRemoteEvent<TAppearance>> RemoteEvents => remoteEvents;
    public IObservable<RemoteEventRepoChangedEvent<TAppearance>> OnRemoteEventRepoChanged => onRemoteEventRepoChanged;

    public void DEBUG_ForcePublishRemoteEventRepoChangedEvent(RemoteEventRepoChangedEvent<TAppearance> eventArgs) =>
        onRemoteEventRepoChanged.OnNext(eventArgs);

    void Follow(PBDataCacheChangedEvent news)
    {
        var changes = new RemoteEventRepoChangedEvent<TAppearance>();
        foreach (var item in news.Added)
            if (AddOrUpdate(item) is { } added) changes.Added.Add(added);
        // Items of other groups were never stored, so Remove finds nothing for them and they are
        // not reported.
        foreach (var item in news.Deleted)
            if (remoteEvents.Remove(item.Id, out var deleted)) changes.Deleted.Add(deleted);
        // An update that fails its checks is left out of the notice, and the event stays in its
        // earlier version. One whose id was not held yet is stored now and still reported as
        // updated.
        foreach (var item in news.Updated)
            if (AddOrUpdate(item) is { } updated) changes.Updated.Add(updated);
        if (changes.HasChanges) onRemoteEventRepoChanged.OnNext(changes);
    }

    /// <returns>Null for what belongs to others or cannot be held; an earlier event of that id then stays.</returns>
    IRemoteEvent<TAppearance>? AddOrUpdate(RemoteDataItem item)
    {
        if (!item.TryContentAs<EventContentDto>(out var content) || content.groupName != GroupName) return null;
        try
        {
            // Thrown only to reach the catch below, which logs it with the id. An event whose end
            // equals its start is refused too.
            if (content.endAt <= content.startAt) throw new InvalidDataException("It ends before it starts");
            if (appearanceFactory.TryCreate(item, out var appearance, out var errors))
                return remoteEvents[item.Id] = new RemoteEvent<TAppearance>(item, appearance!, isLocal: false);
            logger.Critical("[EventRepository_{0}] {1}: Failed to create appearance. Errors:\n{2}", typeof(TAppearance).Name, item.Id,
                errors.ToMultiLineString());
        }
        catch (Exception e)
        {
            // Catching everything here keeps one bad item from stopping the loops in the
            // constructor and in Follow, so the items after it are still taken in.
            logger.Critical("[EventRepository_{0}] {1}: {2}", e, typeof(TAppearance).Name, item.Id, e.Message);
        }
        return null;
    }
}

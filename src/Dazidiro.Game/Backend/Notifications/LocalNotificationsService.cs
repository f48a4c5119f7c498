namespace Dazidiro.Backend;

/// <summary>Keeps the reminders that wait on this computer in step with those that the maker plans from afar.</summary>
public interface ILocalNotificationsService : IPBFeatureIntegration;

public sealed class LocalNotificationsService(
    IPombrookAPI pbApi, ILocalNotificationsScheduler scheduler, IConditionsFactory conditions, IDisposer disposer) : ILocalNotificationsService
{
    readonly Dictionary<string, LocalNotification> entries = [];

    public bool IsInitialized { get; private set; }
    public IReadOnlyCollection<LocalNotification> Entries => entries.Values;

    public Task<FeatureStartResultDto> Start()
    {
        if (!IsInitialized)
        {
            // What an earlier run has planned makes room. Whatever still holds is planned anew.
            foreach (var entityId in scheduler.CachedNotifications.Select(item => item.EntityId).Distinct().ToArray()) scheduler.CancelByEntityId(entityId);
            foreach (var item in pbApi.RemoteConfig.Items) Take(item, sendDataEvent: false);
            pbApi.RemoteConfig.OnDataChanged.Subscribe(Follow).AddTo(disposer);
            IsInitialized = true;
        }
        return Task.FromResult(FeatureStartResultDto.Success);
    }

    void Follow(PBDataCacheChangedEvent change)
    {
        foreach (var item in change.Deleted) // first, as only one reminder of a kind can wait
            if (entries.Remove(item.Id, out var gone)) gone.Delete();
        foreach (var item in change.Added) Take(item, sendDataEvent: true);
        foreach (var item in change.Updated) Take(item, sendDataEvent: true);
        foreach (var entry in entries.Values) entry.Plan(sendDataEvent: false); // what has gone, or comes later now, makes room for the next of its kind
    }

    /// <summary>An entry that can no longer be read stays as it was.</summary>
    void Take(RemoteDataItem item, bool sendDataEvent)
    {
        if (!LocalNotificationDtoFactory.TryCreateRequest(item, out var request)) return;
        entries.GetOrAdd(item.Id, () => new(scheduler, conditions, disposer)).Update(request, sendDataEvent);
    }
}

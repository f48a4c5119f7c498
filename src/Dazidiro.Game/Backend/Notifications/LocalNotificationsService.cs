namespace Dazidiro.Backend;

/// <summary>Keeps the reminders that wait on this computer in step with those that the maker plans from afar.</summary>
public sealed class LocalNotificationsService(
    IPombrookAPI pbApi, LocalNotificationsScheduler scheduler, ILocalPushNotificationsPermissionModel permission,
    IReadOnlyList<IConditionInterpreterFactory> conditions, PBLog log, IDisposer disposer) : IPBFeatureIntegration
{
    readonly Dictionary<string, LocalNotification> entries = [];

    public bool IsInitialized { get; private set; }

    public Task<FeatureStartResultDto> Start()
    {
        if (!IsInitialized)
        {
            foreach (var item in pbApi.RemoteConfig.Items) Take(item, sendDataEvent: false);
            scheduler.CancelAllBut(entries.Keys);
            pbApi.RemoteConfig.OnDataChanged.Subscribe(Follow).AddTo(disposer);
            IsInitialized = true;
        }
        return Task.FromResult(FeatureStartResultDto.Success);
    }

    void Follow(PBDataCacheChangedEvent change)
    {
        foreach (var item in change.Added) Take(item, sendDataEvent: true);
        foreach (var item in change.Deleted)
            if (entries.Remove(item.Id, out var entry)) entry.Delete();
        foreach (var item in change.Updated) Take(item, sendDataEvent: true);
    }

    /// <summary>An entry that can no longer be read stays as it was.</summary>
    void Take(RemoteDataItem item, bool sendDataEvent)
    {
        if (LocalNotificationRequest.From(item) is not { } request) return;
        if (!entries.TryGetValue(item.Id, out var entry)) entries.Add(item.Id, entry = Create());
        entry.Update(request, sendDataEvent);
    }

    LocalNotification Create()
    {
        var lifecycle = CustomLifecycle.Create(disposer);
        return new(scheduler, permission, new(conditions, log, CustomLifecycle.Create(lifecycle)), lifecycle);
    }
}

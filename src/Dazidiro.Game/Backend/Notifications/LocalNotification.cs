namespace Dazidiro.Backend;

/// <summary>One entry of the configuration: its reminders wait as long as the player wants any and its conditions hold.</summary>
public sealed class LocalNotification
{
    readonly ILocalNotificationsScheduler scheduler;
    readonly ConditionResolver conditions;
    readonly ICustomLifecycle lifecycle;
    LocalNotificationRequest? request;

    public LocalNotification(ILocalNotificationsScheduler scheduler, IConditionsFactory conditionsFactory, IDisposer disposer)
    {
        this.scheduler = scheduler;
        lifecycle = CustomLifecycle.Create(disposer);
        conditions = conditionsFactory.CreateResolver(lifecycle);
        conditions.IsValid.CombineUsingAnd(scheduler.NotificationsEnabled).SubscribeBlind(() => Plan(sendDataEvent: true)).AddTo(lifecycle);
    }

    bool CanSchedule => conditions.IsValid.Value && scheduler.NotificationsEnabled.Value;

    public void Update(LocalNotificationRequest request, bool sendDataEvent)
    {
        this.request = null; // new conditions are no reason to plan what has gone
        conditions.SetConditions(request.Conditions);
        this.request = request;
        Plan(sendDataEvent);
    }

    public void Delete()
    {
        lifecycle.Reset();
        scheduler.CancelByEntityId(request!.EntityId);
    }

    /// <summary>What it reminds of and when, and under which conditions.</summary>
    public override string ToString() => $"{request?.EntityId}: "
        + $"{string.Join(", ", request?.Notifications.Select(planned => $"{planned.notificationType} at {planned.scheduleAt:s}") ?? [])}; {conditions}";

    public void Plan(bool sendDataEvent)
    {
        if (request is null) return;
        if (CanSchedule) scheduler.Schedule(request, sendDataEvent);
        else scheduler.CancelByEntityId(request.EntityId);
    }
}

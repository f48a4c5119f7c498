namespace Dazidiro.Backend;

/// <summary>One entry of the configuration: its reminders wait as long as the player wants any and its conditions hold.</summary>
public sealed class LocalNotification
{
    readonly LocalNotificationsScheduler scheduler;
    readonly ILocalPushNotificationsPermissionModel permission;
    readonly ConditionResolver conditions;
    readonly ICustomLifecycle lifecycle;
    LocalNotificationRequest? request;

    public LocalNotification(
        LocalNotificationsScheduler scheduler, ILocalPushNotificationsPermissionModel permission, ConditionResolver conditions, ICustomLifecycle lifecycle)
    {
        this.scheduler = scheduler;
        this.permission = permission;
        this.conditions = conditions;
        this.lifecycle = lifecycle;
        conditions.IsValid.CombineUsingAnd(permission.IsEnabled).SubscribeBlind(() => Plan(sendDataEvent: true)).AddTo(lifecycle);
    }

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

    void Plan(bool sendDataEvent)
    {
        if (request is null) return;
        if (conditions.IsValid.Value && permission.IsEnabled.Value) scheduler.Schedule(request, sendDataEvent);
        else scheduler.CancelByEntityId(request.EntityId);
    }
}

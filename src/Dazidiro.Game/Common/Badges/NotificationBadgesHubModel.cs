namespace Dazidiro.Common;

/// <summary>The small marks on buttons that say "something waits here". Features switch them, buttons show them.</summary>
public interface INotificationBadgesHubModel
{
    void Publish(NotificationBadgeType notificationBadgeType);
    void Consume(NotificationBadgeType notificationBadgeType);
    IReadOnlyReactiveProperty<bool> GetChannel(NotificationBadgeType notificationBadgeType);
}

/// <summary>Marks of the last session are back at once, before the features have looked again.</summary>
public sealed class NotificationBadgesHubModel(INotificationBadgesPersistence persistence, IDisposer disposer) : INotificationBadgesHubModel
{
    readonly Dictionary<NotificationBadgeType, ReactiveProperty<bool>> channels = Enum.GetValues<NotificationBadgeType>()
        .ToDictionary(type => type, type => new ReactiveProperty<bool>(persistence.PendingNotificationBadges.Contains(type)).AddTo(disposer));

    public void Publish(NotificationBadgeType notificationBadgeType)
    {
        channels[notificationBadgeType].Value = true;
        persistence.OnPublish(notificationBadgeType);
    }

    public void Consume(NotificationBadgeType notificationBadgeType)
    {
        channels[notificationBadgeType].Value = false;
        persistence.OnConsume(notificationBadgeType);
    }

    public IReadOnlyReactiveProperty<bool> GetChannel(NotificationBadgeType notificationBadgeType) => channels[notificationBadgeType];
}

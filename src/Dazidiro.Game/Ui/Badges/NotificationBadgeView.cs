using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Put into a button, it shows the red dot while any of these marks is on.</summary>
public sealed class NotificationBadgeView : UiNode
{
    public NotificationBadgeView(INotificationBadgesHubModel hub, params NotificationBadgeType[] notificationBadgeTypes)
    {
        InLayout = false;
        Anchor = Anchor.Fill;
        var badge = Add(new AlertBadge());
        notificationBadgeTypes.Select(hub.GetChannel).CombineUsingOr().Subscribe(isOn => badge.Active = isOn).AddTo(Lifetime);
    }
}

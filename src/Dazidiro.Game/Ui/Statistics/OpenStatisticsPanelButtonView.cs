using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Beside the settings, as long as no panel is open. A mark says that something holds the yard up.</summary>
public sealed class OpenStatisticsPanelButtonView : UiNode
{
    const float Side = 96;

    public OpenStatisticsPanelButtonView(IPanelManagementService panels, INotificationBadgesHubModel badges)
    {
        Name = "OpenStatistics";
        (Anchor, Position) = (Anchor.TopRight, new(-UiStyle.ScreenMargin - Side - UiStyle.Gap, 24));
        var button = Add(new PushButton("", ButtonStyle.Gray) { Name = "Open", Width = Side });
        button.Face.Put(new Picture(PictureKeys.Statistics, 72));
        button.Add(new NotificationBadgeView(badges, NotificationBadgeType.Bottleneck));
        button.OnClickAsObservable().Subscribe(panels.OpenPanel<StatisticsPanelView>).AddTo(Lifetime);
        panels.IsAnyPanelOpen.Subscribe(isOpen => Active = !isOpen).AddTo(Lifetime);
    }
}

/*
 * Adds a bottleneck badge to the HUD button and opens the statistics panel on a click, until the
 * button's Lifetime ends.
 */
namespace Dazidiro.Ui;

/// <summary>A mark says that something holds the yard up.</summary>
public sealed class OpenStatisticsPanelButtonView : DisappearingHudButtonView
{
    public OpenStatisticsPanelButtonView(IPanelManagementService panels, INotificationBadgesHubModel badges) : base(panels, PictureKeys.Statistics, place: 1)
    {
        Name = "OpenStatistics";
        OpenButton.Add(new NotificationBadgeView(badges, NotificationBadgeType.Bottleneck));
        OpenButton.OnClickAsObservable().Subscribe(panels.OpenPanel<StatisticsPanelView>).AddTo(Lifetime);
    }
}

using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>In the look of its season, marked while a prize can be taken or a task be collected.</summary>
public sealed class OpenSeasonPassHudButtonView : HudPlaceButton
{
    public OpenSeasonPassHudButtonView(SeasonTheme theme, INotificationBadgesHubModel badges)
        : base(PictureKeys.SeasonOf(theme.Id), LocalizationService.Localize("Hud.Season"), theme.Accent)
    {
        (Name, Active) = ("OpenSeasonPass", false);
        this.ComesWith(theme.Picture);
        Add(new NotificationBadgeView(badges, NotificationBadgeType.SeasonPassRewardClaimable, NotificationBadgeType.SeasonPassTaskClaimable));
    }

    public bool HasEnded { set => Text = LocalizationService.Localize(value ? "Label.Ended" : "Hud.Season"); }
}

/*
 * Builds the HUD button that starts the switch to the city. The feature model decides whether it
 * shows, two unlocks decide whether it can be used, and the badge hub drives its badges and the
 * crate picture.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Leads from the junkyard to Ten Corners. A crate on it says that there is no more room for bolts.</summary>
public sealed class OpenCityCleanupPatrolPanelButtonView : HudButton
{
    public OpenCityCleanupPatrolPanelButtonView(
        ICityCleanupStageSwitchModel city, CityCleanupFeatureModel feature, IFeatureUnlockCollectionModel features, IFeedbackBannerModel feedbackBanner,
        INotificationBadgesHubModel badges) : base(HudSlot.City, PictureKeys.City, LocalizationService.Localize("Hud.City"), ButtonStyle.Blue)
    {
        Name = "OpenCityCleanup";
        this.KnownAs(ArrowLocation.CityCleanupHudButton);
        ShowWhile(feature.Enabled);
        // Both features must be unlocked; the city alone is not enough while the truck collection
        // is still closed.
        LockUntil(features[FeatureId.CityCleanup].IsUnlocked.CombineUsingAnd(features[FeatureId.TruckCollection].IsUnlocked), feedbackBanner,
            "Feedback.Unlock.CityCleanup", LocalizationService.Localize("Name.Dazidiro.1"));
        ShowBadges(badges, NotificationBadgeType.CanCleanupCity, NotificationBadgeType.CollectIdleBolts);
        var bolts = Add(new Picture(PictureKeys.BoltDelivery, 70) { Anchor = Anchor.TopLeft, Position = new(34, 8) });
        badges.GetChannel(NotificationBadgeType.CollectIdleBolts).Subscribe(isFull => bolts.Active = isFull).AddTo(Lifetime);
        // Drop ignores further clicks while a switch is still being awaited, instead of queueing
        // them.
        OnClickAsObservable().SubscribeAwait((_, _) => city.SwitchToCityCleanup(), AwaitOperation.Drop).AddTo(Lifetime);
    }
}

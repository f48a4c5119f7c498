/*
 * A button of the level's HUD that opens the collection and carries marks for waiting upgrades and
 * promotions. The constructor ties its lock, its visibility and its marks to streams, which then
 * keep them up to date without further calls. Managers and classics share the button, so each of
 * these conditions joins both with "or".
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Progression;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Leads to everybody whom the player has collected, and says when one of them can learn something.</summary>
public sealed class OpenCardCollectionPanelButtonView : OpenPanelButtonView<CardCollectionPanelView>
{
    readonly ICardCollectionPanelModel model;

    public OpenCardCollectionPanelButtonView(
        IOpenPanelService panelService, ICardCollectionPanelModel model, IFeatureUnlockCollectionModel features, IManagerCollectionModel managers,
        ISuperTruckCollectionModel trucks, INotificationBadgesHubModel badges, IFeedbackBannerModel banner, IFloatersParticleLocationRegistrar locations)
        : base(panelService, HudSlot.Cards, PictureKeys.Managers, LocalizationService.Localize("Hud.Cards"), ButtonStyle.Blue)
    {
        this.model = model;
        // Either feature is enough to open the lock. Until then a press can be answered with the
        // banner text given here.
        LockUntil(features[FeatureId.Managers].IsUnlocked.CombineUsingOr(features[FeatureId.TruckCollection].IsUnlocked), banner,
            "Feedback.Description.CompleteMissions");
        ShowWhile(managers.Enabled.CombineUsingOr(trucks.Enabled));
        // The order matters: both upgrade marks sit in the same corner, and the later, larger one
        // has to lie on top.
        AddMark(CardMark.Upgrade, Anchor.TopLeft, 46, NotificationBadgeType.CanUpgradeManager, NotificationBadgeType.CanUpgradeTruck);
        AddMark(CardMark.Upgrade, Anchor.TopLeft, 58, NotificationBadgeType.CanUpgradeManager10Times, NotificationBadgeType.CanUpgradeTruck10Times);
        AddMark(CardMark.Promote, Anchor.TopRight, 58, NotificationBadgeType.CanPromoteManager, NotificationBadgeType.CanPromoteTruck);
        // Hints for managers and for trucks both point here, as there is no second button.
        this.KnownAs(ArrowLocation.ManagersCollectionButton).KnownAs(ArrowLocation.TrucksCollectionButton);
        Add(new FloatersParticleRegistrationView(locations, FloatersParticleLocation.CardCollectionButton));

        // One that can be bought ten times hides the smaller one below it.
        void AddMark(CardMark mark, Anchor corner, float side, params NotificationBadgeType[] types)
        {
            var view = Add(new ManagerArrowComponentView(mark, side) { Anchor = corner, Margin = new(30, 6, 30, 0) });
            // One badge type that is on suffices to show the mark, and it goes only when all of
            // its types are off. The subscription ends with the button.
            types.Select(badges.GetChannel).CombineUsingOr().Subscribe(isOn => view.Active = isOn).AddTo(Lifetime);
        }
    }

    /// <summary>
    /// Asks for no tab in particular, since the button stands for both.
    /// </summary>
    protected override void OpenPanel() => model.OpenFor(CardCollectionPanelModel.Tab.Any);
}

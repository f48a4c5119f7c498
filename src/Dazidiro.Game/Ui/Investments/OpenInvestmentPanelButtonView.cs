/*
 * Puts a button on the HUD that opens the investment panel and announces gained investment
 * currency in a bubble. The constructor ties lock, visibility, badge and text to their models. A
 * gain, once the feature is unlocked, goes through ShowAmount to WaitForAllPanelsClosed, which
 * restarts the paused tween when no panel is open.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Leads to the projects. New ideas are announced on it, once no panel hides it any more.</summary>
public sealed class OpenInvestmentPanelButtonView : OpenPanelButtonView<InvestmentPanelView>
{
    const float BubbleHeight = 64, ShownY = -70, HiddenY = 20;

    readonly IPanelManagementService panels;
    readonly Label coinText = new("", UiStyle.Number);
    readonly Row bubble;
    readonly Tween announcement;
    Task waitForPanelsTask = Task.CompletedTask;

    public OpenInvestmentPanelButtonView(
        IPanelManagementService panels, IFeatureUnlockCollectionModel features, IInvestmentCollectionModel investments, IStageCurrencyProvider currencies,
        INotificationBadgesHubModel badges, IFeedbackBannerModel banner)
        : base(panels, HudSlot.Build, PictureKeys.Build, LocalizationService.Localize("Hud.Build"), ButtonStyle.Green)
    {
        this.panels = panels;
        var isUnlocked = features[FeatureId.Investment].IsUnlocked;
        LockUntil(isUnlocked, banner, "Feedback.Unlock.Investments");
        ShowWhile(investments.Enabled);
        ShowBadges(badges, NotificationBadgeType.CanPurchaseInvestment);

        bubble = Add(new Row
        {
            Anchor = Anchor.Top, Height = BubbleHeight, Padding = new(20, 0), Radius = BubbleHeight / 2, Gradient = UiStyle.Night, Shadow = UiStyle.PillShadow, TakesTouches = false, Alpha = 0, Children = { coinText },
        });
        // Lasts 2.25 seconds: 0.35 to move in with the fade alongside, 1.6 at rest and 0.3 to fade
        // out.
        announcement = new Sequence()
            .Append(bubble.MoveYTo(ShownY, 0.35f).Ease(Ease.OutBack)).Join(bubble.FadeTo(1, 0.2f))
            .Wait(1.6f)
            .Append(bubble.FadeTo(0, 0.3f))
            .Unscaled().TieTo(this).Paused();

        var ideas = currencies[CurrencyType.InvestmentCurrency].Amount;
        ideas.Subscribe(amount => coinText.Text = LocalizationService.CurrencyAmountWithIcon(amount, CurrencyType.InvestmentCurrency)).AddTo(Lifetime);
        // CombineLatest keeps the last increase, so one gained while locked is announced at the
        // unlocking.
        ideas.RegisterIncrease().CombineLatest(isUnlocked, (_, unlocked) => unlocked).IfTrue().SubscribeBlind(ShowAmount).AddTo(Lifetime);
    }

    /// <summary>
    /// One wait serves several gains: a gain during it starts no second one, and the text is kept
    /// current by its own subscription.
    /// </summary>
    void ShowAmount()
    {
        Reset();
        if (waitForPanelsTask.IsCompleted) waitForPanelsTask = WaitForAllPanelsClosed();
    }

    async Task WaitForAllPanelsClosed()
    {
        await Wait.Until(() => IsDestroyed || !panels.IsAnyPanelOpen.Value);
        if (IsDestroyed) return;
        Reset();
        announcement.Restart();
    }

    void Reset()
    {
        // Paused first, so that a running tween doesn't overwrite the values set next.
        announcement.Pause();
        (bubble.Alpha, bubble.Position) = (0, new(0, HiddenY));
    }
}

/*
 * Ties the button in the HUD bar to the state of the investments: locked until the feature is
 * unlocked, shown while they are enabled, with a badge when one can be bought. Beside that it
 * watches the investment currency. A rise after the unlock starts a wait in ShowAmount, and once
 * no panel is open the bubble above the button plays its animation. The base class opens the panel
 * on a click.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Leads to the projects. New ideas are announced over it as soon as the player has closed what he was looking at.</summary>
public sealed class OpenInvestmentPanelButtonView : OpenPanelButtonView<InvestmentPanelView>
{
    readonly IPanelManagementService panelManagementService;
    readonly ITweenAnimationView announcement;
    readonly IReadOnlyReactiveProperty<double> ideas;
    Task waitForPanelsTask = Task.CompletedTask;

    public OpenInvestmentPanelButtonView(
        IPanelManagementService panelManagementService, IInvestmentCollectionModel investments, IStageCurrencyProvider currencies,
        IFeatureUnlockCollectionModel features, IFeedbackBannerModel feedbackBanner, INotificationBadgesHubModel badges,
        IFloatersParticleLocationRegistrar locations)
        : base(panelManagementService, HudSlot.Build, PictureKeys.Build, LocalizationService.Localize("Hud.Build"), ButtonStyle.Green)
    {
        this.panelManagementService = panelManagementService;
        var isUnlocked = features[FeatureId.Investment].IsUnlocked;
        LockUntil(isUnlocked, feedbackBanner, "Feedback.Unlock.Investments");
        ShowWhile(investments.Enabled);
        ShowBadges(badges, NotificationBadgeType.CanPurchaseInvestment);
        this.KnownAs(ArrowLocation.InvestmentsHudButton);
        Add(new FloatersParticleRegistrationView(locations, FloatersParticleLocation.InvestmentsButton));

        var coinText = new Label("", UiStyle.Strong) { Margin = new(24, 8) };
        // The pivot is the bubble's lower edge and the anchor the button's upper one, so -20
        // leaves a gap of 20 between them.
        announcement = Announcement(Add(
            new Box(UiStyle.Paper, UiStyle.CardRadius) { Name = "NewIdeas", Anchor = Anchor.At(0.5f, 0), Pivot = new(0.5f, 1), Position = new(0, -20),
            Shadow = UiStyle.CardShadow, Touchable = false, Children = { coinText } }));
        announcement.ResetAnimation();
        ideas = currencies[CurrencyType.InvestmentCurrency].Amount;
        // Follows each amount, so the bubble tells the whole balance at the moment it plays, not
        // the gain that set it off.
        ideas.Subscribe(value => coinText.Text = LocalizationService.CurrencyAmountWithIcon(value, CurrencyType.InvestmentCurrency)).AddTo(Lifetime);
        ideas.RegisterIncrease().CombineUsingB(isUnlocked).IfTrue().SubscribeBlind(ShowAmount).AddTo(Lifetime);
    }

    void ShowAmount()
    {
        // One wait serves all gains that come while it runs: three gains behind an open panel give
        // one announcement. The completed task in the field lets the first gain through.
        if (waitForPanelsTask.IsCompleted) waitForPanelsTask = WaitForAllPanelsClosed();
        waitForPanelsTask.Forget();
    }

    async Task WaitForAllPanelsClosed()
    {
        // A destroyed button ends the wait too, or it would last as long as a panel stays open.
        await Wait.Until(() => IsDestroyed || !panelManagementService.IsAnyPanelOpen.Value);
        if (ideas.Value > 0) announcement.PlayAnimation(); // else they are built already
    }

    /// <summary>
    /// Grows, stays and shrinks in turn: 0.35 + 1.8 + 0.2 make 2.35 seconds.
    /// </summary>
    static TweenAnimationView Announcement(Box bubble) => bubble.Add(new TweenAnimationView
    {
        TweenData =
        {
            new ScaleAnimationTween { Target = bubble, Values = new() { Duration = 0.35f, Ease = Ease.OutBack } },
            new IntervalAnimationTween { Duration = 1.8f },
            new ScaleAnimationTween { Target = bubble, Values = new() { StartScale = 1, EndScale = 0, Duration = 0.2f, Ease = Ease.InBack } },
        },
    });
}

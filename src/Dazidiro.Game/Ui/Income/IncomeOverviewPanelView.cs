/*
 * Lays out the income panel: a gauge with the bonus, a legend, and a scrolling list with one card
 * for each source, the managers' cards lying inside theirs. The constructor puts the nodes of the
 * properties into the tree, and the controller fills them later. On opening, PlayEntrance sets the
 * gauge to zero and drops the coins; from then on UpdateMeter moves it. OnUpdate fits the list to
 * its content and to the screen.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Why the yard pays what it pays: a gauge for all of it, and below it everybody who adds to it, with his coins and the way to more.</summary>
public sealed class IncomeOverviewPanelView : PanelView
{
    /// <summary>
    /// AboveSources contains HeroHeight: 748 - 548 leaves 200 for the rest. Change one and the
    /// other must follow.
    /// </summary>
    const float DialRadius = 222, HeroHeight = 548, AboveSources = 748; // heading, gauge and legend

    /// <summary>
    /// The content of the list; its laid-out height decides how tall the list becomes.
    /// </summary>
    readonly Column column = new() { Spacing = 20, Padding = new(0, 0, 0, 16) };
    readonly Scroll list, managerList;

    public IncomeOverviewPanelView()
    {
        // The controller hands out coins by index, so this order must stay that of the factors:
        // band, managers, projects, radios, statue. It is also the order on screen.
        Sources = [Band, Managers, Projects, Radios, Statue];
        // The shade fills the panel and is itself a close button, so a tap beside the frame closes
        // the panel.
        CloseButtons.Add(Add(new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill }));
        var frame = Add(new PanelFrame("", FourCornerColor.Of(0x69CF63, 0x3FA548)) { Anchor = Anchor.Top,
            Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin, Margin = new(0, Above, 0, 0) });
        TitleText = frame.TitleText;
        CloseButtons.Add(frame.CloseButton);
        frame.Body.Padding = new(24, 0, 24, 24);
        frame.Body.Children.Add([
            new UiNode
            {
                // The side margin of -24 cancels the body's padding of 24, so the green ground
                // reaches both edges of the frame.
                Height = HeroHeight, Margin = new(-24, 0),
                Children =
                {
                    new Mask { Anchor = Anchor.Fill, Children = { new Box(FourCornerColor.Vertical(Rgba.Of(0xBFEAB0),
                        Rgba.Of(0xBFEAB0, 0))) { Anchor = Anchor.Fill }, new UiNode { Anchor = Anchor.At(0.5f, 0.62f), Size = new(10),
                        Children = { new RaysImage(500) { Color = Rgba.White.Fade(0.85f) } } } } },
                    Dial, PoorThresholdText, GreatThresholdText,
                    new Row { Anchor = Anchor.Bottom, Position = new(0, -40), Height = 92, Padding = new(40, 0), Radius = 48, Gradient = UiStyle.Night,
                        Shadow = UiStyle.CardShadow, Children = { BonusIncomeText } },
                },
            },
            LegendText,
            list = new(column),
        ]);
        column.Children.Add(Sources);
        // The 16 are the container's padding above and below, 12 + 4, so the scroll is 158 + 16 =
        // 174 high. The 12 at the top also leave room for the marks, which stick out of the cards
        // by 10.
        managerList = Managers.Add(new Scroll(ManagerCardContainer, isHorizontal: true)
        {
            Height = IncomeOverviewPanelManagerCardView.CardHeight + 16, Margin = new(0, -8, 0, 0),
        });
        // The number counts for as long as the gauge swings, so both arrive together.
        BonusIncomeText.SetAnimationSeconds(IncomeDial.SwingSeconds);
        TitleText.SetText(() => LocalizationService.Localize("Panel.Income.Title"));
        LegendText.SetText(() => LocalizationService.Localize("Panel.Income.Coins"));
        Band.AddPurchaseButton(AdBoostButton);
        Projects.MoreButton.Face.SetText(() => LocalizationService.Localize("Hud.Build"));
        OpenTransition = PanelTransitions.RiseIn(this, frame);
        CloseTransition = PanelTransitions.SinkOut(this, frame);
    }

    /// <summary>
    /// The height of the counters and the income tag, which the frame leaves free at the top.
    /// OnUpdate takes it off the room for the list as well.
    /// </summary>
    static float Above => MainHudView.CountersHeight + MainHudView.IncomeTagHeight;

    public Label TitleText { get; }
    public IncomeDial Dial { get; } = new(DialRadius) { Anchor = Anchor.Top, Position = new(0, 56) };
    public AnimatedValueView BonusIncomeText { get; } = new(UiStyle.Bright(66) with { Color = UIColors.Green }) { BouncesOnIncrease = true };
    /// <summary>
    /// The two thresholds stand 190 to the left and right of the middle, the poor one left and the
    /// great one right.
    /// </summary>
    public Label PoorThresholdText { get; } = new("", UiStyle.Dark(30) with { Color = UiStyle.SoftInk }) { Anchor = Anchor.Top, Position = new(-190, 26) };
    public Label GreatThresholdText { get; } = new("", UiStyle.Dark(30) with { Color = UiStyle.SoftInk }) { Anchor = Anchor.Top, Position = new(190, 26) };

    /// <summary>Says what a coin stands for.</summary>
    public Label LegendText { get; } = new("", UiStyle.Dark(33) with { Color = UiStyle.SoftInk }) { Align = Align.Centre };

    /// <summary>
    /// Band, Radios and Statue hide their own MoreButton, because a purchase button added later
    /// takes its place. Managers and Projects use theirs.
    /// </summary>
    public IncomeSourceView Band { get; } = new(PictureKeys.BrassBand, "Name.Items.BrassBand", new("", ButtonStyle.Green) { Active = false }) { Name = "Band" };
    public RewardedVideoButtonView AdBoostButton { get; } = new(AdLocation.HudProductionX2Boost) { Height = 108 };
    public IncomeSourceView Managers { get; } = new(PictureKeys.AnyCard, "Label.Managers", new("", ButtonStyle.Blue) { Name = "Team" }) { Name = "Managers" };
    public IncomeSourceView Projects { get; } = new(PictureKeys.Build, "Name.Investment", new("", ButtonStyle.Blue) { Name = "Build" }) { Name = "Projects" };
    public IncomeSourceView Radios { get; } = new(PictureKeys.Radio, "Name.Items.Radio", new("", ButtonStyle.Green) { Active = false }) { Name = "Radios" };
    public IncomeSourceView Statue { get; } = new(PictureKeys.GoldenHorse, "Name.Items.GoldenHorse", new("", ButtonStyle.Green) { Active = false })
        { Name = "Statue" };

    /// <summary>The player's managers, in a row that can be pushed aside.</summary>
    public Row ManagerCardContainer { get; } = new() { Spacing = 14, Padding = new(0, 12, 12, 4) };

    /// <summary>One below the other, always in the same order.</summary>
    public IReadOnlyList<IncomeSourceView> Sources { get; }

    /// <summary>More managers come in boxes; without them the way leads to those who are here.</summary>
    public bool HasBoxes
    {
        // Icon and text change together, so the button never names one way and pictures the other.
        // Without boxes the icon is cleared.
        set => (Managers.MoreButton.Icon, Managers.MoreButton.Text) = value
            ? (PictureKeys.Box(2), LocalizationService.Localize("Name.Items.RewardBoxes")) : (null, LocalizationService.Localize("Hud.Cards"));
    }

    public void UpdateMeter(double bonus, float fraction, Rgba colour)
    {
        // Number and needle move over time, while the colour changes at once. The fraction is
        // passed on as it is, even below 0 or above 1.
        BonusIncomeText.DoValueAnimation(bonus, BonusOf);
        BonusIncomeText.Style = BonusIncomeText.Style with { Color = colour };
        Dial.SwingTo(fraction);
    }

    // No longer than it needs to be, and no longer than the screen.
    protected override void OnUpdate()
    {
        // Without cards the empty scroll would still take up its fixed height.
        managerList.Active = ManagerCardContainer.Children.Count > 0;
        // If the panel is 1920 high and Above is 200, then 1920 - 200 - 748 = 972 is left. A
        // column of 700 gets 700, and one of 1300 gets 972 and has to be scrolled.
        list.Height = MathF.Min(column.Size.Y, Size.Y - Above - AboveSources);
    }

    /// <summary>Coin after coin drops in. The gauge begins at nothing: the first bonus that it is told swings it up.</summary>
    public void PlayEntrance()
    {
        // Sets the needle directly, without a swing. Called after UpdateMeter, it would wipe out
        // the bonus just shown.
        Dial.Value = 0;
        BonusIncomeText.SetText(0, BonusOf);
        foreach (var source in Sources) source.Drop();
        SoundEffectService.Play(SoundEffectId.CashGainPop);
    }

    static string BonusOf(double bonus) => $"+{Numbers.MinifiedIncomeBonusPercentage(bonus)}";
}

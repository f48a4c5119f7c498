/*
 * Builds the card on which a gathered idle currency is claimed, and turns type, times and amounts
 * into its contents. The constructor arranges nodes that mostly exist already from property
 * initialisers; the Set methods fill them afterwards and can be called again at each change.
 * SetPanelCurrencyType belongs first, since the wording of the idle time hangs on the flag it
 * sets. Most texts are handed over as functions that look up the localization when they run.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What has come while nobody looked, and how to fetch it.</summary>
public sealed class IdleCurrencyPanelView : PanelView
{
    /// <summary>
    /// Two buttons of 422 and the gap of 20 make 864, which is just what the padding of 48 on
    /// either side leaves of 960. Change one and the others must follow.
    /// </summary>
    const float CardWidth = 960, ButtonWidth = 422, IconSize = 260, Raised = 150; // the icon stands out over the card's top

    /// <summary>
    /// Amount and button share a column, so that IsMoreOffered takes both away with one switch.
    /// </summary>
    readonly Column watchOffer = new() { Width = ButtonWidth, Spacing = 6 };
    /// <summary>
    /// True for cash only; chooses between the wording for time away and a plain duration.
    /// </summary>
    bool isEarnedAway;

    public IdleCurrencyPanelView()
    {
        watchOffer.Children.Add([DoubledAmountText, WatchButton]);
        Add(new Box(Rgba.Of(0x0B1430, 0.45f)) { Anchor = Anchor.Fill });
        // Has to be made before the card lists it. Of its 260 units 150 stand out over the card
        // and 110 reach into it; the card's top padding of 260 - 150 + 24 = 134 therefore leaves
        // 24 free below the icon.
        CurrencyIcon = new(null, IconSize) { Anchor = Anchor.Top, Margin = new(0, -Raised, 0, 0), InLayout = false };
        // The node with the rays repeats the icon's size, anchor and margin, so both keep the same
        // middle. Being out of the layout, they take no room in the column.
        var card = Add(new Column
        {
            Anchor = Anchor.Centre,
            Width = CardWidth,
            Padding = new(48, IconSize - Raised + 24, 48, 44),
            Spacing = 20,
            Radius = UiStyle.PanelRadius,
            Gradient = UiStyle.Panel,
            Shadow = UiStyle.PanelShadow,
            Children =
            {
                new UiNode { InLayout = false, Anchor = Anchor.Top, Size = new(IconSize), Margin = new(0, -Raised, 0, 0),
                    Children = { new RaysImage(IconSize * 1.1f) { Color = UiStyle.Gold.Fade(0.5f) } } },
                CurrencyIcon,
                HeaderText,
                DescriptionText,
                UnclaimedAmountText,
                new Row { Spacing = 20, Margin = new(0, 16, 0, 0), Children = { IdleTimeText, MaximumIdleTimeMarkerText } },
                IdleTimeSlider,
                new Row { Spacing = 20, Margin = new(0, 24, 0, 0), Align = Align.End, Justify = Align.Centre, Children = { ClaimButton, watchOffer } },
                CloseButton,
            },
        });
        // Counted among the panel's close buttons, yet inactive until somebody switches it on, and
        // out of the layout so that it can sit in the corner.
        CloseButtons.Add(CloseButton);
        (CloseButton.Active, CloseButton.InLayout, CloseButton.Anchor, CloseButton.Margin) = (false, false, Anchor.TopRight, 20);
        ClaimButton.Face.SetText(() => LocalizationService.Localize("Label.Claim"));
        // Both transitions are given the card, so it must have been built by now.
        OpenTransition = PanelTransitions.RiseIn(this, card);
        CloseTransition = PanelTransitions.SinkOut(this, card);
    }

    public Picture CurrencyIcon { get; }
    public Label HeaderText { get; } = new("", UiStyle.Dark(56)) { Align = Align.Centre };
    public Label DescriptionText { get; } = new("", UiStyle.Text) { Align = Align.Centre };
    public Label UnclaimedAmountText { get; } = new("", UiStyle.Bright(92) with { Color = UiStyle.Gold }) { Align = Align.Centre, Name = "Amount" };

    /// <summary>
    /// Growing takes the free width of the row and pushes the maximum to its far end.
    /// </summary>
    public Label IdleTimeText { get; } = new("", UiStyle.Text) { Grow = 1 };
    public Label MaximumIdleTimeMarkerText { get; } = new("", UiStyle.Text) { Align = Align.End };

    /// <summary>How much of the time that counts has passed.</summary>
    public ProgressBar IdleTimeSlider { get; } = new(UiStyle.Amber, 48);

    public PushButton ClaimButton { get; } = new("", ButtonStyle.Green) { Name = "Claim", Width = ButtonWidth, Height = 120 };
    public Label DoubledAmountText { get; } = new("", UiStyle.Strong with { Color = UiStyle.Good }) { Align = Align.Centre };

    /// <summary>Brings more, after a commercial.</summary>
    public RewardedVideoButtonView WatchButton { get; } = new(AdLocation.IdleCash) { Height = 120 };

    /// <summary>Leaves it where it is; players have no use for that.</summary>
    public PushButton CloseButton { get; } = PushButton.Close();

    /// <summary>More of it is of use to the player.</summary>
    public bool IsMoreOffered { set => watchOffer.Active = value; }

    public void SetPanelCurrencyType(CurrencyType type, string icon)
    {
        CurrencyIcon.Key = icon;
        isEarnedAway = type == CurrencyType.Cash; // bolts gather before the player's eyes, too
        // Any type but cash takes the second header, with its own name filled in.
        var header = isEarnedAway ? "IdleCurrency.Cash.Panel.Header" : "IdleCurrency.SuperTruckCurrency.Panel.Header";
        HeaderText.SetText(() => LocalizationService.Localize(header, LocalizationService.GetCurrencyName(type)));
        DescriptionText.SetText(() => LocalizationService.Localize("IdleCurrency.Panel.Description", LocalizationService.GetCurrencyName(type)));
    }

    /// <param name="seconds">That have passed.</param>
    /// <param name="most">That count.</param>
    public void SetIdleTexts(double seconds, int most)
    {
        // With 4380 seconds of 7200 the time is 1 h 13 min and the bar stands at about 0.61. The
        // most that counts must be above zero, because it divides; nothing here limits the share
        // to 1.
        var time = TimeSpan.FromSeconds(seconds);
        IdleTimeText.SetText(() => isEarnedAway ? LocalizationService.OfflineTime(time) : LocalizationService.DurationAdaptiveShort(time, 2).TrimStart());
        MaximumIdleTimeMarkerText.SetText(() => LocalizationService.MaximumIdleTime(most));
        IdleTimeSlider.Value = (float)(seconds / most);
    }

    /// <param name="amount">That waits.</param>
    /// <param name="boost">How many times as much a commercial brings.</param>
    public void SetIdleCashTexts(double amount, double boost)
    {
        UnclaimedAmountText.SetText(() => LocalizationService.CurrencyAmount(amount));
        // 48,250,000 with a boost of 2 reads 96,500,000: the whole amount after the commercial,
        // not what it adds.
        DoubledAmountText.SetText(() => LocalizationService.CurrencyAmount(amount * boost));
        // A ready string, unlike the two texts above, so it is made anew only by another call.
        WatchButton.OverwriteAvailableButtonText = LocalizationService.GetAmountTimesX(boost.FloorToLong());
    }
}

/*
 * Stacks the sections in equal shares of the height, with the chute running over them and a drawer
 * that covers one link to show its station cards. Sections are set before anything is unfolded, as
 * the drawer takes its place from them; Links is set at each refresh and moves both the chute and
 * the angry mark. The field unfolded and the drawer's visibility change together, through Unfold
 * and Fold. The cards themselves are put into StationsContainer and removed from outside.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>
/// The chain from the crane to the pit stop as one flow. The narrowest link is the only thing on it that is red, and it has
/// the only buttons.
/// </summary>
public sealed class StatisticsPanelView : PanelView
{
    /// <summary>
    /// The chute starts at 270 + 26 = 296 and ends at 640. That lies within the gap of a section,
    /// which begins at 26 + 236 = 262 and is 396 wide, so these widths have to change together with
    /// those in StatisticsSectionView.
    /// </summary>
    const float FlowWidth = 344, PictureWidth = 270, UnfoldSeconds = 0.25f;

    readonly UiNode chain = new() { Grow = 1 };
    readonly JunkFlow flow = new() { Width = FlowWidth };
    readonly UiNode honk;
    readonly Box drawer;
    StatisticsSectionView? unfolded;

    public StatisticsPanelView()
    {
        // Added before the frame, so it lies behind it, and a tap beside the frame closes the
        // panel.
        CloseButtons.Add(Add(new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill }));
        var frame = Add(new PanelFrame("") { Anchor = Anchor.FillCentre, Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin,
            Margin = new(0, MainHudView.CountersHeight + MainHudView.IncomeTagHeight, 0, 10) });
        frame.TitleText.SetText(() => LocalizationService.Localize("Panel.Statistics.Title"));
        frame.Heading.Children.Insert(1, new Row { Height = 72, Padding = new(8, 0, 24, 0), Spacing = 8, Radius = 36, Gradient = UiStyle.Night,
            Children = { CashImage, CashPerSecondText } });
        CloseButtons.Add(frame.CloseButton);
        frame.Body.Padding = new(0, 20, 0, 0);
        frame.Body.Spacing = 20;
        (flow.AnchorMin, flow.AnchorMax, flow.Pivot, flow.Margin) = (new(0, 0), new(0, 1), new(0, 0.5f), new(PictureWidth + 26, 14, 0, 44));
        frame.Body.Children.Add([
            new Row { Padding = new(20, 0, 32, 0), Spacing = 22, Children = { Speaker,
                new SpeechBubble(DialogText, Anchor.Left) { Grow = 1, MinHeight = 116 } } },
            chain,
        ]);
        chain.Add(flow);
        // Those who wait before the narrow place say what they think of it.
        honk = flow.Add(new Box(UiStyle.Panel, 34)
        {
            Pivot = new(0.5f), Position = new(96, -66), Size = new(68), Shadow = UiStyle.CardShadow, TakesTouches = false,
            Children = { new Picture(PictureKeys.Angry, 46) { Anchor = Anchor.Centre, Tint = UiStyle.Bad } },
        });
        flow.Add(new WiggleRotationView(honk) { WiggleSpeed = 14, WiggleStrength = 9 });
        // Added after the chute, so that the unfolded cards cover it.
        drawer = chain.Add(new Box(UiStyle.Paper, UiStyle.PanelRadius) { Name = "Stations", Shadow = UiStyle.CardShadow, Active = false,
            Children = { new Scroll(StationsContainer, isHorizontal: true) { Anchor = Anchor.Fill, Margin = new(12, 0), Radius = UiStyle.CardRadius } } });
        OpenTransition = PanelTransitions.RiseIn(this, frame);
        CloseTransition = PanelTransitions.SinkOut(this, frame);
    }

    public Picture CashImage { get; } = new(PictureKeys.Currency(CurrencyType.Cash), 58);
    public Label CashPerSecondText { get; } = new("", UiStyle.Bright(36) with { Color = UiStyle.Mint });
    public Picture Speaker { get; } = new(PictureKeys.Speaker("Marga", "Explaining"), 150);

    /// <summary>Names the narrowest link in one sentence.</summary>
    public Label DialogText { get; } = new("", UiStyle.Dark(40)) { Grow = 1, Wraps = true };

    /// <summary>From above to below.</summary>
    public IReadOnlyList<StatisticsSectionView> Sections
    {
        get;
        set
        {
            // Has to come before the loop, because Lay divides by Sections.Count.
            field = value;
            for (var i = 0; i < value.Count; i++)
            {
                chain.Children.Insert(i, value[i]); // the flow lies over them
                Lay(value[i], i, margin: 0);
            }
        }
    } = [];

    /// <summary>Cards of the link that is unfolded.</summary>
    public Row StationsContainer { get; } = new() { Spacing = 16, Padding = new(12, 14), Align = Align.Centre };

    public IReadOnlyList<FlowLink> Links
    {
        set
        {
            flow.Links = value;
            // Index of the first narrow link, or the number of links if there is none.
            var narrowest = value.TakeWhile(link => !link.IsNarrowest).Count();
            // Hidden also when the first link is the narrow one, as nothing waits before it. For
            // the third of five the mark is anchored at 2 / 5 = 0.4, the upper edge of that link.
            honk.Active = narrowest > 0 && narrowest < value.Count;
            if (honk.Active) honk.AnchorMin = honk.AnchorMax = new(0.5f, narrowest / (float)value.Count);
        }
    }

    /// <returns>False if it was folded up: a second tap does that.</returns>
    public bool Unfold(StatisticsSectionView section)
    {
        // Has to be read before Fold, which clears unfolded.
        var isNew = unfolded != section;
        Fold();
        if (!isNew) return false;
        unfolded = section;
        Lay(drawer, Sections.IndexOf(section), margin: 10);
        (drawer.Active, drawer.Alpha, drawer.Scale) = (true, 0, new(1, 0.6f));
        // Grows from the height of 0.6 set above, while the fade is over after half the time,
        // 0.125 seconds. Both run on unscaled time.
        drawer.ScaleTo(1, UnfoldSeconds).Ease(Ease.OutBack).Unscaled();
        drawer.FadeTo(1, UnfoldSeconds / 2).Unscaled();
        return true;
    }

    /// <summary>
    /// Only hides the drawer; the controller ends the cards in it by resetting their lifecycle.
    /// </summary>
    public void Fold() => (unfolded, drawer.Active) = (null, false);

    /// <summary>All links share the height.</summary>
    void Lay(UiNode node, int place, float margin)
    {
        // A float, since whole numbers would divide to 0. Place 2 of 5 spans 0.4 to 0.6 of the
        // height.
        float count = Sections.Count;
        (node.AnchorMin, node.AnchorMax, node.Margin) = (new(0, place / count), new(1, (place + 1) / count), new(margin, margin));
    }
}

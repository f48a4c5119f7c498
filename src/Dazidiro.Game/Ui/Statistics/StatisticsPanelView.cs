using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>
/// The chain from the crane to the pit stop as one flow. The narrowest link is the only thing on it that is red, and it has
/// the only button.
/// </summary>
public sealed class StatisticsPanelView : PanelView
{
    const float FlowWidth = 344, PictureWidth = 270;

    readonly Column rows = new();
    readonly JunkFlow flow = new() { Width = FlowWidth, InLayout = false };

    public StatisticsPanelView()
    {
        Add(new Box(UiStyle.Shade) { Anchor = Anchor.Fill });
        var frame = Add(new PanelFrame("") { Anchor = Anchor.FillCentre, Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin,
            Margin = new(0, MainHudView.CountersHeight + MainHudView.IncomeTagHeight, 0, 10) });
        TitleText = frame.TitleText;
        frame.Heading.Children.Insert(1, new Row { Height = 72, Padding = new(8, 0, 24, 0), Spacing = 8, Radius = 36, Gradient = UiStyle.Night,
            Children = { new Picture(PictureKeys.Currency(CurrencyType.Cash), 58), CashPerSecondText } });
        CloseButtons.Add(frame.CloseButton);
        frame.Body.Padding = new(0, 20, 0, 0);
        frame.Body.Spacing = 20;
        (flow.AnchorMin, flow.AnchorMax, flow.Pivot, flow.Margin) = (new(0, 0), new(0, 1), new(0, 0.5f), new(PictureWidth + 26, 14, 0, 44));
        frame.Body.Children.Add([
            new Row { Padding = new(20, 0, 32, 0), Spacing = 22, Children = { Speaker,
                new SpeechBubble(DialogText, Anchor.Left) { Grow = 1, MinHeight = 116 } } },
            new UiNode { Grow = 1, Children = { rows, flow } },
        ]);
        rows.Anchor = Anchor.Fill;
        OpenTransition = PanelTransitions.RiseIn(this, frame);
        CloseTransition = PanelTransitions.SinkOut(this, frame);
    }

    public Label TitleText { get; }
    public Label CashPerSecondText { get; } = new("", UiStyle.Bright(36) with { Color = UiStyle.Mint });
    public Picture Speaker { get; } = new(PictureKeys.Speaker("Marga", "Explaining"), 150);

    /// <summary>Names the narrowest link in one sentence.</summary>
    public Label DialogText { get; } = new("", UiStyle.Dark(40)) { Grow = 1, Wraps = true };

    public void Show(IReadOnlyList<(StatisticsSectionView Section, FlowLink Link)> links)
    {
        foreach (var (section, _) in links) rows.Add(section);
        flow.Links = [.. links.Select(link => link.Link)];
        // Those who wait before the narrow place say what they think of it.
        var narrowest = flow.Links.TakeWhile(link => !link.IsNarrowest).Count();
        if (narrowest == 0 || narrowest == links.Count) return;
        var honk = flow.Add(new Box(UiStyle.Panel, 34)
        {
            Anchor = Anchor.At(0.5f, narrowest / (float)links.Count), Pivot = new(0.5f), Position = new(96, -66), Size = new(68),
                Shadow = UiStyle.CardShadow, TakesTouches = false,
            Children = { new Picture(PictureKeys.Angry, 46) { Anchor = Anchor.Centre, Tint = UiStyle.Bad } },
        });
        flow.Add(new WiggleRotationView(honk) { WiggleSpeed = 14, WiggleStrength = 9 });
    }
}

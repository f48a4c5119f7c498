using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Why the yard pays what it pays: a gauge for all of it, and below it everybody who adds to it, with his coins and the way to more.</summary>
public sealed class IncomeOverviewPanelView : PanelView
{
    const float DialRadius = 222, HeroHeight = 548;

    public IncomeOverviewPanelView()
    {
        Add(new Box(UiStyle.Shade) { Anchor = Anchor.Fill });
        var frame = Add(new PanelFrame("", FourCornerColor.Of(0x69CF63, 0x3FA548)) { Anchor = Anchor.FillCentre,
            Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin, Margin = new(0, MainHudView.CountersHeight + MainHudView.IncomeTagHeight, 0, 10) });
        TitleText = frame.TitleText;
        CloseButtons.Add(frame.CloseButton);
        frame.Body.Padding = new(24, 0, 24, 24);
        frame.Body.Children.Add([
            new UiNode
            {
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
            Sources,
        ]);
        OpenTransition = PanelTransitions.RiseIn(this, frame);
        CloseTransition = PanelTransitions.SinkOut(this, frame);
    }

    public Label TitleText { get; }
    public IncomeDial Dial { get; } = new(DialRadius) { Anchor = Anchor.Top, Position = new(0, 56) };
    public Label BonusIncomeText { get; } = new("", UiStyle.Bright(66) with { Color = UIColors.Green });
    public Label PoorThresholdText { get; } = new("", UiStyle.Dark(30) with { Color = UiStyle.SoftInk }) { Anchor = Anchor.Top, Position = new(-190, 26) };
    public Label GreatThresholdText { get; } = new("", UiStyle.Dark(30) with { Color = UiStyle.SoftInk }) { Anchor = Anchor.Top, Position = new(190, 26) };

    /// <summary>Says what a coin stands for.</summary>
    public Label LegendText { get; } = new("", UiStyle.Dark(33) with { Color = UiStyle.SoftInk }) { Align = Align.Centre };

    /// <summary>One below the other, always in the same order.</summary>
    public Column Sources { get; } = new() { Grow = 1, Spacing = 20 };
}

using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>The red dot on the corner of something that wants to be looked at. It hangs on the right top of what it is put into.</summary>
public sealed class AlertBadge : Box
{
    const float Side = 44;

    readonly Label label;

    public AlertBadge(string text = "!") : base(UiStyle.Red, Side / 2)
    {
        InLayout = TakesTouches = false;
        Anchor = new(new(1, 0), new(1, 0), new(0.5f));
        Position = new(-10, 10);
        (MinWidth, Height) = (Side, Side);
        (Outline, OutlineWidth) = (Rgba.White, 4);
        Shadow = UiStyle.PillShadow;
        label = Add(new Label(text, UiStyle.Bright(28)) { Anchor = Anchor.Fill, Margin = new(12, 0), Align = Align.Centre });
    }

    public string Text { get => label.Text; set => label.Text = value; }

    /// <summary>Of what there is to look at; for nothing there is no dot.</summary>
    public long Count { set => (Text, Active) = ($"{value}", value > 0); }

    protected override void OnEnabled()
    {
        Scale = default;
        this.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
    }
}

/*
 * Builds a strip at the right edge that shows a task's points, text and progress. The caller fills
 * in the texts, calls SlideIn, reports progress and calls SlideOut, which switches the strip off
 * once it is out; no timer runs here. All motion is unscaled, so it does not follow the game's
 * time scale.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Comes in from the side over the yard while a task gets on, and goes by itself.</summary>
public sealed class SeasonPassToasterView : Row
{
    /// <summary>
    /// Both slides use the sum, 600, as the hidden position, which is more than the strip's whole
    /// width.
    /// </summary>
    const float ShownWidth = 560, Outside = 40;

    readonly StampView stamp;
    readonly Label description = new("", UiStyle.Dark(30));
    readonly ProgressBar bar = new(UiStyle.Blue, 38);

    public SeasonPassToasterView(SeasonTheme theme)
    {
        Name = "SeasonToaster";
        (Width, Height, Padding, Spacing, Align, Radius) = (ShownWidth, 148, new(16, 0, 30, 0), 18, Align.Centre, 40);
        (Gradient, Shadow) = (UiStyle.Paper, UiStyle.CardShadow);
        (Margin, Touchable) = (new(0, 0, -Outside, 0), false); // its right corners lie outside
        stamp = new("", 116, theme.Accent, 0.34f);
        // The right margin equals the part outside, so the text and the bar end before the edge.
        Children.Add([stamp, new Column { Grow = 1, Width = 0, Spacing = 12, Margin = new(0, 0, Outside, 0), Children = { description, bar } }]);
    }

    public string DescriptionText { set => description.Text = value; }
    public string RewardAmountText { set => stamp.Text = $"+{value}"; }
    public string ProgressText { set => bar.Text = value; }

    public void SetProgress(float value, bool animated)
    {
        // Only the bar's length is animated, from wherever it is now; its fill takes the look of
        // the target value at once.
        if (!animated) bar.Value = value;
        else Change.To(() => bar.Value, share => bar.Value = share, value, 0.4f).Unscaled().TieTo(this);
        bar.Fill = ProgressBarStyleConfig.FillAt(value);
        // The delay lets the bar, which takes 0.4 seconds, nearly fill up before the jump.
        if (value >= 1) this.PunchPosition(new(0, -22), 0.45f, 2).Delay(0.35f).Unscaled();
    }

    public void SlideIn()
    {
        (Active, Position) = (true, Position.WithX(ShownWidth + Outside));
        this.MoveXTo(0, 0.35f).Ease(Ease.OutCubic).Unscaled();
    }

    public void SlideOut() => this.MoveXTo(ShownWidth + Outside, 0.25f).Ease(Ease.InCubic).Unscaled().OnCompleted(() => Active = false);
}

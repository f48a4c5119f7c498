/*
 * Builds one row of the task list: a stamp for the points, a column with the text and the progress
 * bar, and two buttons that start switched off. The row knows no model; a controller writes texts
 * and progress through its set-only properties and switches the buttons. Both animations are made
 * once in the constructor: one punches the row itself, the other shrinks a spacer that takes the
 * row's place when it hides.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>One task; its stamp is on the left, so that the eye adds them up.</summary>
public sealed class SeasonPassTaskItemComponentView : Row
{
    /// <summary>Between one task and the next.</summary>
    public const float Distance = 14;

    const float ItemHeight = 128;

    // A white stamp must stand out.
    static readonly FourCornerColor Open = FourCornerColor.Of(0xFFF9EF, 0xF1E6D8), Done = FourCornerColor.Of(0xF1FCE4, 0xD3F2BE);

    readonly StampView stamp;
    readonly Label description = new("", UiStyle.Strong);
    readonly ProgressBar bar = new(UiStyle.Blue, 36);
    /// <summary>
    /// Stays out of the tree until the row hides; having the row's height, it fills the same place
    /// without a jump.
    /// </summary>
    readonly UiNode gap = new() { Height = ItemHeight };

    public SeasonPassTaskItemComponentView(SeasonTheme theme)
    {
        Name = "Task";
        (Height, Padding, Spacing, Align, Radius) = (ItemHeight, new(14, 0, 18, 0), 20, Align.Centre, 32);
        (Gradient, Shadow) = (Open, SoftShadow.Of(8, 0.16f));
        stamp = new("", 104, theme.Accent, 0.34f);
        Children.Add([stamp, new Column { Grow = 1, Width = 0, Spacing = 8, Children = { description, bar } }, CollectButton, GoButton]);
        CompleteAnim = Add(new TweenAnimationView
        {
            TweenData = { new PunchScaleAnimationTween { Target = this, Values = new() { PunchScale = 0.06f, Duration = 0.4f, Vibrato = 4 } } },
        });
        // Hangs on the gap, because the row is switched off as soon as this starts. The list's
        // spacing of 14 lies on both sides of the gap, so its height must end at -14: 14 - 14 + 14
        // leaves the usual 14, and destroying the gap afterwards moves nothing.
        HideAnim = gap.Add(new TweenAnimationView
        {
            TweenData =
            {
                new IntervalAnimationTween { Duration = 0.1f },
                new AnchoredSizeAnimationTween
                {
                    Target = gap, StartSize = new(0, ItemHeight), EndSize = new(0, -Distance), Values = new() { Duration = 0.5f, Ease = Ease.OutExpo },
                },
            },
        });
        HideAnim.OnAnimationFinished.SubscribeBlind(gap.Destroy);
    }

    public PushButton CollectButton { get; } =
        new(LocalizationService.Localize("Label.Claim")) { Name = "Collect", Size = new(200, 100), Face = { TextStyle = UiStyle.Bright(42) }, Active = false };

    /// <summary>It may come to lie where stamps were just taken.</summary>
    public PushButton GoButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Next) { Name = "Go", Size = new(100, 100), HasPrice = true, Active = false };

    /// <summary>Yesterday's is taken, today's is still there.</summary>
    public TweenAnimationView CompleteAnim { get; }

    /// <summary>Closes the gap that it leaves.</summary>
    public TweenAnimationView HideAnim { get; }

    public string Description { set => description.Text = value; }
    public string PointAmount { set => stamp.Text = $"+{value}"; }
    public string CurrentProgress { set => bar.Text = value; }

    public float Progress
    {
        // The colours change at exactly 1: a value of 0.99 is still open.
        set => (bar.Value, bar.Fill, Gradient) = (value, ProgressBarStyleConfig.FillAt(value), value >= 1 ? Done : Open);
    }

    /// <summary>The others close up softly.</summary>
    public void HideLeavingBehindAGapWithAnimation()
    {
        if (Parent is not Column list) return;
        // The gap must be in the list before the row goes. A row at index 2 gets its gap at 3,
        // which moves up as the row is switched off.
        list.Children.Insert(list.Children.IndexOf(this) + 1, gap);
        HideAnim.PlayAnimation();
        Active = false;
    }
}

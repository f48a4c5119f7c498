using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>How far the milestone is, also with the jobs whose pay still waits, and a button that shows what it brings.</summary>
public sealed class MissionMilestonesView : Row
{
    const float FullWidth = 328, Edge = 4, BarHeight = 36, FillupSpeed = 0.3f; // a whole bar in a little more than three seconds

    static readonly MarkedProgressBarStyleSettings Style = ProgressBarStyleConfig.GetStyleSetting(MarkedProgressBarStyle.Green);

    readonly ProgressBar pendingBar = new(Style.Pending, BarHeight) { Anchor = Anchor.Fill, Height = null },
        bar = new(Style.Fill, BarHeight) { Anchor = Anchor.Fill, Height = null, Gradient = Rgba.Clear };
    readonly Row marks = new() { Anchor = Anchor.Fill, Align = Align.Stretch };
    readonly Label words = new("", UiStyle.Bright(BarHeight * 0.9f) with { OutlineWidth = 0.15f }) { Anchor = Anchor.Fill, Align = Align.Centre };
    Tween? barTween, pendingBarTween;
    bool hasPending;

    public MissionMilestonesView()
    {
        (Gradient, Radius, Shadow) = (UiStyle.Night, 37, UiStyle.PillShadow);
        (Width, Height, Padding, Spacing) = (FullWidth, 74, new(Edge, 0, 22, 0), 12);
        Children.Add([MilestoneRewardHudButton, new UiNode { Grow = 1, Height = BarHeight, Children = { pendingBar, bar, marks, words } }]);
        MilestoneRewardHudButton.Button.Children.Add([MilestoneId, new Box(Rgba.Clear) { Anchor = Anchor.FillLeft, Width = FullWidth - Edge }]);
    }

    /// <summary>Shows the next prize. The bar belongs to it, too.</summary>
    public SimpleButtonView MilestoneRewardHudButton { get; } = new(new("", ButtonStyle.Blue) { Name = "OpenMilestones", Width = 88, Height = 88 });
    public Label MilestoneId { get; } = new("", UiStyle.Bright(34)) { Anchor = Anchor.BottomRight, Margin = new(0, 0, 2, 2) };

    /// <summary>Lines cut the bar into so many parts.</summary>
    public int MissionsCount
    {
        set
        {
            while (marks.Children.Count > 0) marks.Children[^1].Destroy();
            for (var i = 0; i < value; i++)
                marks.Add(new UiNode { Grow = 1,
                    Children = { new Box(Rgba.Of(0x1F2B4E, 0.45f)) { Anchor = Anchor.FillRight, Width = 4, TakesTouches = false, Active = i < value - 1 } } });
        }
    }

    /// <param name="completed">Share of the bar, 0 to 1.</param>
    /// <param name="pending">The same, together with what has not been claimed.</param>
    public void SetProgress(float completed, float pending)
    {
        hasPending = pending > completed;
        Fill(bar, completed, ref barTween);
        Fill(pendingBar, pending, ref pendingBarTween);
    }

    public void SetText(string text) => words.Text = text;

    protected override void OnUpdate()
    {
        if (hasPending) pendingBar.Bar!.Alpha = (float)(Math.Sin(4 * Tree!.Clock.UnscaledTime) + 3) / 4;
    }

    static void Fill(ProgressBar bar, float to, ref Tween? tween)
    {
        tween?.Kill();
        tween = bar.FillTo(to, MathF.Abs(to - bar.Value) / FillupSpeed);
    }
}

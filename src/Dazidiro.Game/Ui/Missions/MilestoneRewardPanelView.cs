using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The row of milestones with their prizes, and above it what the next one brings.</summary>
public abstract class MilestoneRewardPanelView : PanelView
{
    readonly Label nextText = new("", UiStyle.Text) { Align = Align.Centre };

    protected MilestoneRewardPanelView(string titleTerm, FourCornerColor? heading = null)
    {
        Frame = new("", heading) { Anchor = Anchor.Centre, Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin };
        Frame.TitleText.SetText(() => LocalizationService.Localize(titleTerm));
        ProgressionItemsScrollRect = new(new Row { Padding = new(20, 18), Children = { ProgressionRewardParent, FinalDazidiroRewardItem } },
            isHorizontal: true) { Anchor = Anchor.FillTop };
        Frame.Body.Children.Add([
            WonText,
            WonRewardContainer,
            nextText,
            MilestoneRewardContainer,
            new Box(UiStyle.Row, UiStyle.RowRadius) { Margin = new(0, 12, 0, 0), Children = { ProgressionItemsScrollRect } },
        ]);
        var shade = new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill };
        Children.Add([shade, Frame]);
        CloseButtons.AddRange([Frame.CloseButton, shade]);
        OpenTransition = PanelTransitions.RiseIn(this, Frame);
        CloseTransition = PanelTransitions.SinkOut(this, Frame);
    }

    /// <summary>Closes by itself when it has shown everything.</summary>
    public virtual bool AutoClose => false;

    /// <summary>Whether something is celebrated.</summary>
    public virtual bool ShowsWon => false;

    /// <summary>Which milestone has just been reached.</summary>
    public Label WonText { get; } = new("", UiStyle.Strong) { Align = Align.Centre, Active = false };

    /// <summary>For what has just been won.</summary>
    public GameItemContainerView WonRewardContainer { get; } = new() { Active = false, Captions = UiStyle.Dark(30), Margin = new(0, 8, 0, 24) };

    /// <summary>For the next milestone.</summary>
    public GameItemContainerView MilestoneRewardContainer { get; } =
        new() { MaxScalingType = GameItemStepScalingType.M, Captions = UiStyle.Dark(26) with { Color = UiStyle.SoftInk } };

    /// <summary>Holds a <see cref="MilestoneRewardItemView"/> for each milestone.</summary>
    public Row ProgressionRewardParent { get; } = new();
    public Scroll ProgressionItemsScrollRect { get; }

    /// <summary>Where the way leads: the next junkyard.</summary>
    public Picture FinalDazidiroRewardItem { get; } = new(null, 140);

    /// <summary>Number of the next milestone, from 1 on; null after the last one.</summary>
    public int? Next
    {
        set
        {
            nextText.Text = LocalizationService.Localize("Panel.Milestones.Next", value ?? 0);
            nextText.Active = MilestoneRewardContainer.Active = value is not null;
        }
    }

    protected PanelFrame Frame { get; }

    /// <param name="completed">What stands for the milestone that was reached last, if there is one.</param>
    /// <param name="token">The panel has been closed.</param>
    public virtual Task PlayAnimation(GameItemView? completed, CancellationToken token) => Task.CompletedTask;
}

public sealed class MilestoneRewardPreviewPanelView() : MilestoneRewardPanelView("Panel.Milestones.Title");

/// <summary>Shows what the milestone that has just been reached brings, and ticks it off. A tap anywhere goes on.</summary>
public sealed class MilestoneRewardFeedbackPanelView : MilestoneRewardPanelView
{
    const float CompleteOverlayDelay = 0.5f;

    public MilestoneRewardFeedbackPanelView() : base("Missions.Milestone.Complete", UiStyle.Amber)
    {
        (Frame.CloseButton.Active, Frame.TitleText.Align) = (false, Align.Centre);
        WonText.Active = WonRewardContainer.Active = true;
        var screen = Add(new ReactiveButton(Rgba.Clear) { Name = "Continue", Anchor = Anchor.Fill });
        CloseButtons.Add(screen);
        var goOn = screen.Add(new Label("", UiStyle.Bright(38)) { Anchor = Anchor.FillBottom, Align = Align.Centre, Margin = new(0, 0, 0, 150) });
        goOn.SetText(() => LocalizationService.Localize("Panel.Rewards.Continue"));
    }

    public override bool ShowsWon => true;

    public override async Task PlayAnimation(GameItemView? completed, CancellationToken token)
    {
        if (completed is not null)
        {
            completed.IsClaimed = false;
            await Wait.UnscaledSeconds(CompleteOverlayDelay, token);
            completed.PlayClaimed(CompleteOverlayDelay);
            await Wait.UnscaledSeconds(CompleteOverlayDelay, token);
            SoundEffectService.Play(SoundEffectId.CardLevelUp);
        }
    }
}

/// <summary>A milestone in the row: its first prize, and its number.</summary>
public sealed class MilestoneRewardItemView : Column
{
    readonly Label number = new("", UiStyle.Strong) { Align = Align.Centre };

    public MilestoneRewardItemView()
    {
        (Spacing, Margin) = (8, new(0, 0, UiStyle.Gap, 0));
        Children.Add([GameItemContainer, number]);
    }

    public GameItemContainerView GameItemContainer { get; } = new() { MaxScalingType = GameItemStepScalingType.XS, ForceMaxScalingType = true };

    /// <summary>Counted from 1.</summary>
    public int Number { set => number.Text = $"{value}"; }
}

/*
 * Draws one job as two buttons on the same spot, and IsComplete decides which of them is active:
 * the one with icon, text and progress, or the green one that gives the pay. MissionItemController
 * supplies the values and handles the clicks. Views are pooled, so DespawnView restores the
 * unfinished state, while icon, texts, reward and progress stay until the next job sets them. Both
 * buttons sit in one content node that is handed to the wiggle, apart from the item that holds the
 * place in the row.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>One job: what to do, how far it is and what it pays. When it is done, a button in its place gives the pay.</summary>
public sealed class MissionItemView : UiNode, IDespawnedView
{
    const float ItemWidth = 276, ItemHeight = 156, TileSize = 72, Inset = 12; // three stand beside the brass band
    const float Gap = 12; // to the next one; it belongs to the item, so that it can close with it

    readonly Picture progressRewardIcon = new(null, 40), rewardIcon = new(null, 96);
    readonly Label progressRewardText = new("", UiStyle.Dark(26)),
        rewardText = new("", UiStyle.Bright(36) with { Color = UiStyle.Gold }) { Align = Align.Centre };
    readonly WigglePositionView wigglePositionView;

    public MissionItemView()
    {
        Name = "Mission";
        Size = new(ItemWidth, ItemHeight);
        Margin = new(0, 0, Gap, 0);
        var card = new UiNode
        {
            Anchor = Anchor.Fill,
            Children =
            {
                new Box(UiStyle.Paper, UiStyle.CardRadius) { Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow, TakesTouches = false },
                new Box(UiStyle.Amber, 20) { Size = new(TileSize), Position = new(Inset, Inset), TakesTouches = false, Children = { MissionIcon } },
                MissionDescription,
                new Row { Anchor = Anchor.FillBottom, Margin = new(Inset, 0, Inset, 12), Height = 44, Spacing = 8,
                Children = { ProgressSlider, progressRewardIcon, progressRewardText } },
            },
        };
        OpenButton = new(Rgba.Clear, UiStyle.CardRadius) { Name = "Open", Anchor = Anchor.Fill, Children = { card } };
        OpenButton.Children.Add([new ButtonAnimationComponent { ReactiveButton = OpenButton, Face = card, Depth = 6 },
            new ButtonSoundComponent { Button = OpenButton }]);
        CompleteButton = new("", ButtonStyle.Green) { Name = "Complete", Anchor = Anchor.Fill, Active = false };
        var claim = new Label("", UiStyle.Number) { Align = Align.Centre };
        claim.SetText(() => LocalizationService.Localize("Label.Claim"));
        CompleteButton.Face.Content.Children.Add([rewardIcon, new Column { Grow = 1, Children = { claim, rewardText } }]);
        OpenButton.KnownAs(ArrowLocation.ClickMission);
        CompleteButton.KnownAs(ArrowLocation.CompleteMission);
        var content = Add(new UiNode { Anchor = Anchor.Fill, Children = { OpenButton, CompleteButton } });
        wigglePositionView = Add(new WigglePositionView(content));
    }

    public ReactiveButton OpenButton { get; }
    public PushButton CompleteButton { get; }

    public Picture MissionIcon { get; } = new() { Anchor = Anchor.Fill, Margin = 4 };
    /// <summary>
    /// The left margin clears the icon's tile: 12 + 72 + 10 = 94, which leaves 276 - 94 - 12 = 170
    /// for the wrapped text.
    /// </summary>
    public Label MissionDescription { get; } =
        new("", UiStyle.Dark(27)) { Anchor = Anchor.FillTop, Height = TileSize, Margin = new(Inset + TileSize + 10, Inset, Inset, 0), Wraps = true };
    public ProgressBar ProgressSlider { get; } = new(height: 34) { Grow = 1, Width = 0 };

    /// <summary>
    /// Sets the wiggle along with the buttons, so a finished job wiggles at once, and setting false
    /// also ends a hint that is running.
    /// </summary>
    public bool IsComplete
    {
        get;
        set
        {
            (field, IsWiggling) = (value, value);
            (OpenButton.Active, CompleteButton.Active) = (!value, value);
        }
    }

    public bool IsWiggling
    {
        set
        {
            if (value) wigglePositionView.StartWiggle();
            else wigglePositionView.StopWiggle();
        }
    }

    /// <summary>
    /// Fills both faces in advance, so that IsComplete can swap the buttons without knowing the
    /// reward.
    /// </summary>
    public void SetReward(string icon, string amount)
    {
        progressRewardIcon.Key = rewardIcon.Key = icon;
        progressRewardText.Text = rewardText.Text = amount;
    }

    /// <summary>
    /// The bar takes the share as a fraction, 3 of 12 giving 0.25, so required has to be above 0.
    /// </summary>
    public void SetProgress(double current, double required)
    {
        ProgressSlider.Value = (float)(current / required);
        ProgressSlider.Text = $"{Numbers.Minified(current)}/{Numbers.Minified(required)}";
    }

    /// <summary>For a job that was done before it came: the player still sees it fill up.</summary>
    public async Task PlayImmediatelyCompletedAnimation(double progressGoal, CancellationToken cancellationToken)
    {
        // Starts from an empty bar, holds it for 0.8 seconds and fills it in 1.2, so the claim
        // button comes after about two seconds.
        SetProgress(0, progressGoal);
        await Wait.UnscaledSeconds(0.8, cancellationToken);
        var filling = Change.Run(0f, 1f, 1.2f, share => SetProgress(progressGoal * share, progressGoal)).TieTo(this).Unscaled();
        // Killing the tween also ends the wait for it. The check after it keeps a cancelled run
        // from marking a view complete that may already show another job.
        using (cancellationToken.Register(() => filling.Kill())) await filling;
        if (!cancellationToken.IsCancellationRequested) IsComplete = true;
    }

    /// <summary>The next job in it begins.</summary>
    public void DespawnView() => IsComplete = false;

    /// <summary>The others close up softly when this one is taken out of the row.</summary>
    public void HideLeavingBehindAGapWithAnimation()
    {
        if (Parent is not { } row) return;
        // As wide as the item with its margin, 276 + 12 = 288, so the neighbours stay where they
        // are when the gap takes its place.
        var gap = new UiNode { Size = new(ItemWidth + Gap, ItemHeight) };
        row.Children.Insert(row.Children.IndexOf(this) + 1, gap);
        // Tied to the gap and not to this view, which may be back in the pool before the 0.1
        // seconds of delay and 0.5 of shrinking are over. The gap destroys itself at the end, or
        // empty nodes would pile up in the row.
        Change.To(() => gap.Size.X, width => gap.Width = width, 0, 0.5f).Ease(Ease.OutExpo).Delay(0.1f).Unscaled().TieTo(gap).OnCompleted(gap.Destroy);
    }
}

using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>
/// What the HUD has only at the event. One bar, as wide as a phone, says how far the next prize is; everything else keeps
/// the place that it has in every yard.
/// </summary>
public sealed class EventMilestoneBar : Row
{
    const float BarHeight = 44, Side = 112, FillSeconds = 0.3f;

    readonly ProgressBar bar = new(UiStyle.Amber, BarHeight) { Gradient = Rgba.Of(0x141B36), Anchor = Anchor.Fill, Height = null };
    readonly Box flash = new(Rgba.White, BarHeight / 2) { Anchor = Anchor.Fill, TakesTouches = false, Alpha = 0 };
    readonly AlertBadge news = new() { Active = false };
    readonly Label number;
    readonly WigglePositionView hop;
    GameItemView? next;
    Tween? filling;

    public EventMilestoneBar()
    {
        Name = "EventMilestones";
        (Gradient, Radius, Shadow) = (UiStyle.Night, 42, UiStyle.CardShadow);
        (Height, Padding, Spacing, Align) = (84, new(8, 0, 0, 0), 14, Align.Centre);
        Add(new Box(UiStyle.Amber, 34) { Size = new(68), TakesTouches = false,
            Children = { (number = new Label("", UiStyle.Bright(38)) { Anchor = Anchor.Fill, Align = Align.Centre }) } });
        Add(new UiNode { Grow = 1, Height = BarHeight, Children = { bar, flash } });
        // The prize is larger than the bar that leads to it.
        Prize = Add(new ReactiveButton(Rgba.Clear) { Name = "OpenPrizes", Size = new(Side), Margin = new(0, -14, -12, -14) });
        Prize.Add(new Box(Rgba.Clear) { Anchor = Anchor.FillRight, Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin });
        Prize.Children.Add([PrizePlace, new ButtonAnimationComponent { ReactiveButton = Prize, Face = PrizePlace, Depth = 4 },
            new ButtonSoundComponent { Button = Prize }, (hop = new WigglePositionView(PrizePlace)), news]);
    }

    /// <summary>Shows all prizes. The bar belongs to it, too.</summary>
    public ReactiveButton Prize { get; }

    /// <summary>A prize waits to be taken.</summary>
    public bool IsWaiting
    {
        set
        {
            news.Active = value;
            if (value) hop.StartWiggle();
            else hop.StopWiggle();
        }
    }

    UiNode PrizePlace { get; } = new() { Anchor = Anchor.Fill };

    public void SetText(string milestone, string amount) => (number.Text, bar.Text) = (milestone, amount);

    public void SetProgress(float share)
    {
        filling?.Kill();
        filling = bar.FillTo(share, FillSeconds);
    }

    /// <summary>What the next milestone brings; after a reached one it comes in from the right.</summary>
    public void SetPrize(GameItemView? prize, bool isReached)
    {
        if (isReached && next is { IsDestroyed: false } won)
        {
            SoundEffectService.Play(SoundEffectId.Milestone);
            flash.Alpha = 1;
            flash.FadeTo(0, 0.2f).Unscaled();
            won.ScaleTo(1.2f, 0.15f).Ease(Ease.OutBack).Unscaled().OnCompleted(won.Destroy);
        }
        else next?.Destroy();
        next = prize;
        if (prize is null) return;
        prize.Anchor = Anchor.Fill;
        PrizePlace.Add(prize);
        if (!isReached) return;
        prize.Position = new(2 * Side, 0);
        prize.MoveXTo(0, 0.4f).Ease(Ease.OutBack).Unscaled();
    }
}

/*
 * Slides a counter in from above and takes it away again by itself. Show starts the slide and a
 * countdown, OnUpdate runs the countdown and calls Hide, and HideInstant skips the animation. The
 * flag isShowing holds where the counter is meant to be, not where it is, so it changes as soon as
 * a slide begins.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Slides in from the top when a station has had an idea, so that there is something for it to fly to.</summary>
public sealed class StationHUDComponentView : UiNode
{
    const float K_animationDuration = 0.5f, K_hideDelay = 2; // seconds
    const float VisibleY = 0, HiddenY = -420;

    readonly Box investmentButton;
    float hideTimer;
    bool isShowing;
    Tween? moving, wobbling;

    public StationHUDComponentView()
    {
        Name = "Ideas";
        investmentButton = Add(new Box(UiStyle.Paper, 60) { Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow, TakesTouches = false,
            Children = { InvestmentButtonImage } });
        Size = new(120);
        HideInstant();
    }

    public Picture InvestmentButtonImage { get; } = new(null, 96) { Anchor = Anchor.Centre };

    /// <summary>For two seconds from the last call.</summary>
    public void Show()
    {
        // Set before the check, so a call while the counter is out prolongs its stay without a new
        // slide: calls at 0 and 1.5 seconds let it go at about 3.5. The half second of sliding in
        // is part of the two.
        hideTimer = K_hideDelay;
        if (isShowing) return;
        isShowing = true;
        Move(VisibleY, Ease.OutSine);
    }

    public void Hide()
    {
        if (!isShowing) return;
        isShowing = false;
        Move(HiddenY, Ease.InSine);
    }

    public void Wobble()
    {
        wobbling?.Kill();
        // A punch that was cut short can leave the scale off, and the next would start from there.
        investmentButton.Scale = new(1);
        wobbling = investmentButton.PunchScale(0.1f, 0.5f, vibrato: 1);
    }

    public void HideInstant()
    {
        isShowing = false;
        // Both tweens have to end before position and scale are set, or they would overwrite them.
        moving?.Kill();
        wobbling?.Kill();
        Position = Position.WithY(HiddenY);
        investmentButton.Scale = new(1);
    }

    protected override void OnUpdate()
    {
        // Unscaled time lets the counter go even while the game is paused or slowed. Hide clears
        // isShowing, so the countdown stops there.
        if (isShowing && (hideTimer -= Tree!.Clock.UnscaledDeltaTime) <= 0) Hide();
    }

    void Move(float to, Ease ease)
    {
        // Only one slide may drive Y: a Show during the way out replaces that movement.
        moving?.Kill();
        moving = this.MoveYTo(to, K_animationDuration).Ease(ease);
    }
}

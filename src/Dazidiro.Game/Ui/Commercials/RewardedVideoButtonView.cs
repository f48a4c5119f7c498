/*
 * Draws the watch button from the state its base class keeps: a change there calls Refresh, which
 * sets the button, the waiting reel and the overlay anew.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The usual watch button. Purple shows a short film, gold is free, a turning reel waits for a film.</summary>
public sealed class RewardedVideoButtonView : AbstractRewardedVideoButtonView
{
    readonly PushButton button = new("", ButtonStyle.Purple, PictureKeys.Play) { Anchor = Anchor.Fill };
    readonly ReactiveButton overlay = new(Rgba.Clear, UiStyle.ButtonRadius) { Anchor = Anchor.Fill, HasPrice = true };
    readonly Box loading = new(UiStyle.Track, UiStyle.ButtonRadius)
    {
        Anchor = Anchor.Fill, Children = { new TurningReel(72) { Anchor = Anchor.Centre, Tint = UiStyle.SoftInk } },
    };

    public RewardedVideoButtonView(AdLocation adLocation, string name = "Watch") : base(adLocation)
    {
        Name = name;
        (MinHeight, MinWidth) = (UiStyle.TouchTarget, UiStyle.TouchTarget);
        Children.Add([button, loading, overlay]);
        // The base refreshes on changes alone, so the first look must be set here, once the
        // children exist.
        Refresh();
    }

    public override IButton AdButton => button;
    public override IButton ButtonOverlay => overlay;
    public ButtonFace Face => button.Face;

    protected override void Refresh()
    {
        // Reel and button exclude each other. Being free or showing the overlay ends the waiting
        // look, even while loading.
        loading.Active = IsWaiting;
        button.Active = !IsWaiting;
        button.Interactable = CanBePressed && !IsLocked;
        button.HasPrice = !IsFree;
        // A lock disables the button and also removes the overlay, so neither can be pressed.
        overlay.Active = ShowOverlay && !IsLocked;
        button.Text = Text;
        button.Icon = IsFree ? null : PictureKeys.Play;
        button.Face.ButtonStyle = IsFree ? ButtonStyle.Gold : ButtonStyle.Purple;
    }
}

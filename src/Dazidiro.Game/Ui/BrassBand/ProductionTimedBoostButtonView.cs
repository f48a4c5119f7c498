/*
 * Draws the band's button from two sources: the time left, which the controller passes to
 * UpdateState, and the state of the commercial, which the base class holds. Refresh brings both
 * together and sets every changing part anew, so it can be called at any time and in any order.
 * The constructor only builds the parts and ends with a first Refresh.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>On the right edge of the HUD: the Brass Band. The tuba sleeps in gray, plays in colour, and the time under it runs out.</summary>
public sealed class ProductionTimedBoostButtonView : AbstractRewardedVideoButtonView
{
    const float Side = 156, Sunk = 8;

    static readonly FourCornerColor Asleep = FourCornerColor.Of(0xEEF2FB, 0xC9D3E8), Playing = FourCornerColor.Of(0xD8BDFF, 0x8D61DC),
        Full = FourCornerColor.Of(0xFFE98A, 0xF2AE22);

    /// <summary>
    /// Both are clear and fill the whole view: the picture is drawn by children of the first, while
    /// the overlay only catches clicks.
    /// </summary>
    readonly ReactiveButton button = new(Rgba.Clear) { Anchor = Anchor.Fill }, overlay = new(Rgba.Clear) { Anchor = Anchor.Fill, HasPrice = true };
    readonly Picture tuba = new(PictureKeys.BrassBand, 182) { Anchor = Anchor.Bottom, Position = new(-4, -24) };
    readonly WiggleRotationView beat;
    readonly ProgressBar time = new(UiStyle.Purple, 48) { Anchor = Anchor.FillBottom, Margin = new(-8, 0), Position = new(0, 2) };
    readonly Row offer;
    readonly Label offerText = new("", UiStyle.Bright(32));
    readonly Picture play = new(PictureKeys.Play, 32), reel = new TurningReel(36);
    readonly Box face;
    /// <summary>
    /// Kept from the last UpdateState, because Refresh takes no arguments and also has to work when
    /// only the commercial's state has changed.
    /// </summary>
    TimeSpan left;

    public ProductionTimedBoostButtonView() : base(AdLocation.HudProductionX2Boost)
    {
        (Name, Size) = ("BrassBand", new(Side, Side + 68));
        face = new Box(UiStyle.Purple, 42) { Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow, Outline = Rgba.White, OutlineWidth = 6, TakesTouches = false };
        offer = new() { Anchor = Anchor.Bottom, Height = 54, MinWidth = 124, Padding = new(12, 0, 16, 0), Spacing = 4, Justify = Align.Centre, Radius = 27,
            Gradient = UiStyle.Green, Outline = Rgba.White, OutlineWidth = 4, Shadow = UiStyle.PillShadow, TakesTouches = false,
            Children = { play, reel, offerText } };
        beat = new(tuba) { WiggleSpeed = 4 * MathF.PI, WiggleStrength = 5, HoldDuration = 0 }; // two a second
        var band = new UiNode { Anchor = Anchor.Top, Size = new(Side), Children = { face, tuba, time } }.KnownAs(ShineLocation.AdCampaignButton);
        // Band and offer hang on one node, so that a press sinks them together while the button
        // itself, and the area that takes the touch, stays put.
        var all = button.Add(new UiNode { Anchor = Anchor.Fill, Children = { band, offer } });
        button.Children.Add([beat, new ButtonAnimationComponent { ReactiveButton = button, Face = all, Depth = Sunk },
            new ButtonSoundComponent { Button = button }]);
        Children.Add([button, overlay]);
        // No time has arrived yet, so this shows the sleeping band.
        Refresh();
    }

    public override IButton AdButton => button;
    public override IButton ButtonOverlay => overlay;

    /// <param name="left">Of the band's time; zero while it sleeps.</param>
    public void UpdateState(TimeSpan left)
    {
        this.left = left;
        Refresh();
    }

    /// <summary>What a commercial brings: "+5m".</summary>
    public static string AddedTime => "+" + LocalizationService.Minutes(ProductionTimedBoostButtonController.BoostDuration.Minutes);

    protected override void Refresh()
    {
        // Full begins at 25 minutes, not at 30, since it means that another five no longer fit.
        var (plays, isFull) = (left > TimeSpan.Zero, !ProductionTimedBoostButtonController.HasRoomFor(left));
        time.Active = beat.Active = plays;
        tuba.Tint = plays ? Rgba.White : Rgba.Of(0xC9D0DE);
        // Asleep, the time bar is hidden and the offer moves up by 50 into the gap; once the band
        // plays it returns to the bottom edge to make room.
        offer.Position = new(0, plays ? 0 : -50);
        // A share of the half hour: 15 minutes left fill half the bar.
        time.Value = (float)(left / ProductionTimedBoostButtonController.MaxBoostDuration);
        time.Text = LocalizationService.Countdown(left);
        time.Fill = isFull ? UiStyle.Amber : FourCornerColor.Of(0xB58CF5, 0x7B4FD0);
        // Asleep is asked first, so the other two colours are only for a band that plays.
        face.Gradient = !plays ? Asleep : isFull ? Full : Playing;
        offerText.Text = isFull ? LocalizationService.Max() : AddedTime;
        (play.Active, reel.Active) = (!isFull && !IsFree && !IsWaiting, !isFull && IsWaiting);
        offer.Gradient = isFull ? UiStyle.Night : UiStyle.Green;
        // IsLocked is set by the controller's Connect when there is no room for more time.
        button.Interactable = CanBePressed && !IsLocked;
        button.HasPrice = !IsFree;
        // Hidden while locked, so that it does not lie over the button: Connect listens for clicks
        // on the unusable button itself to show its banner.
        overlay.Active = ShowOverlay && !IsLocked;
    }
}

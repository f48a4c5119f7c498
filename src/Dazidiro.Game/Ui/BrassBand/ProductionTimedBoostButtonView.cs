using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>On the right edge of the HUD: the Brass Band. The tuba sleeps in gray, plays in colour, and the time under it runs out.</summary>
public sealed class ProductionTimedBoostButtonView : ReactiveButton
{
    const float Side = 156, Sunk = 8;

    static readonly FourCornerColor Asleep = FourCornerColor.Of(0xEEF2FB, 0xC9D3E8), Playing = FourCornerColor.Of(0xD8BDFF, 0x8D61DC),
        Full = FourCornerColor.Of(0xFFE98A, 0xF2AE22);

    readonly Picture tuba = new(PictureKeys.BrassBand, 182) { Anchor = Anchor.Bottom, Position = new(-4, -24) };
    readonly WiggleRotationView beat;
    readonly ProgressBar time = new(UiStyle.Purple, 48) { Anchor = Anchor.FillBottom, Margin = new(-8, 0), Position = new(0, 2) };
    readonly Row offer;
    readonly Label offerText = new("", UiStyle.Bright(32));
    readonly Picture play = new(PictureKeys.Play, 32);
    readonly Box face;

    public ProductionTimedBoostButtonView()
    {
        Name = "BrassBand";
        (Gradient, Size) = (Rgba.Clear, new(Side, Side + 68));
        face = new Box(UiStyle.Purple, 42) { Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow, Outline = Rgba.White, OutlineWidth = 6, TakesTouches = false };
        offer = new() { Anchor = Anchor.Bottom, Height = 54, MinWidth = 124, Padding = new(12, 0, 16, 0), Spacing = 4, Justify = Align.Centre, Radius = 27,
            Gradient = UiStyle.Green, Outline = Rgba.White, OutlineWidth = 4, Shadow = UiStyle.PillShadow, TakesTouches = false,
            Children = { play, offerText } };
        beat = new(tuba) { WiggleSpeed = 4 * MathF.PI, WiggleStrength = 5, HoldDuration = 0 }; // two a second
        var all = Add(new UiNode { Anchor = Anchor.Fill, Children = { new UiNode { Anchor = Anchor.Top, Size = new(Side), Children = { face, tuba, time } },
            offer } });
        Children.Add([beat, new ButtonAnimationComponent { ReactiveButton = this, Face = all, Depth = Sunk }, new ButtonSoundComponent { Button = this }]);
        Show(TimeSpan.Zero);
    }

    /// <param name="left">Of the band's time; zero while it sleeps.</param>
    public void Show(TimeSpan left)
    {
        var (plays, isFull) = (left > TimeSpan.Zero, !ProductionTimedBoostButtonController.HasRoomFor(left));
        time.Active = beat.Active = plays;
        tuba.Tint = plays ? Rgba.White : Rgba.Of(0xC9D0DE);
        offer.Position = new(0, plays ? 0 : -50);
        time.Value = (float)(left / ProductionTimedBoostButtonController.MaxBoostDuration);
        time.Text = LocalizationService.Countdown(left);
        time.Fill = isFull ? UiStyle.Amber : FourCornerColor.Of(0xB58CF5, 0x7B4FD0);
        face.Gradient = !plays ? Asleep : isFull ? Full : Playing;
        (offerText.Text, play.Active) = (isFull ? LocalizationService.Max() : AddedTime, !isFull);
        offer.Gradient = isFull ? UiStyle.Night : UiStyle.Green;
    }

    /// <summary>What a commercial brings: "+5m".</summary>
    public static string AddedTime => $"+{ProductionTimedBoostButtonController.BoostDuration.Minutes}{LocalizationService.SuffixMinutes()}";
}

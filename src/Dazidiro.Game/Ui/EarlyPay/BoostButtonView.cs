/*
 * Draws the band's button in three looks, asleep, playing and full, all set by Show from the time
 * left and the most it can hold. The constructor builds the parts and calls Show once, so the
 * button starts asleep.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>On the right edge of the HUD: the Brass Band. The tuba sleeps in gray, plays in colour, and the ring of time under it runs out.</summary>
public sealed class BoostButtonView : ReactiveButton
{
    const float Side = 156;

    readonly Picture tuba = new(PictureKeys.BrassBand, 182) { Anchor = Anchor.Bottom, Position = new(-4, -24) };
    readonly ProgressBar time = new(UiStyle.Purple, 48) { Anchor = Anchor.FillBottom, Margin = new(-8, 0), Position = new(0, 2) };
    readonly Row offer;
    readonly Label offerText = new("", UiStyle.Bright(32));
    readonly Picture play = new(PictureKeys.Play, 32);
    readonly Box face;

    public BoostButtonView()
    {
        (Gradient, Size) = (Rgba.Clear, new(Side, Side + 68));
        // The face and the offer take no touches, which leaves them to the button as a whole.
        face = new Box(UiStyle.Purple, 42) { Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow, Outline = Rgba.White, OutlineWidth = 6, TakesTouches = false };
        offer = new() { Anchor = Anchor.Bottom, Height = 54, MinWidth = 124, Padding = new(12, 0, 16, 0), Spacing = 4, Justify = Align.Centre, Radius = 27,
            Gradient = UiStyle.Green, Outline = Rgba.White, OutlineWidth = 4, Shadow = UiStyle.PillShadow, TakesTouches = false,
            Children = { play, offerText } };
        Children.Add([new UiNode { Anchor = Anchor.Top, Size = new(Side), Children = { face, tuba, time } }, offer]);
        Show(null, TimeSpan.FromMinutes(30));
    }

    /// <param name="left">Of the band's time; null while it sleeps.</param>
    /// <param name="most">That it can play.</param>
    public void Show(TimeSpan? left, TimeSpan most)
    {
        // Full means that another five minutes would reach or pass the limit. With a limit of 30,
        // 26.8 minutes is full and 16.2 is not. A null time makes the comparison false, so a
        // sleeping band is not full.
        var isFull = left + TimeSpan.FromMinutes(5) >= most;
        time.Active = left is not null;
        tuba.Tint = left is null ? Rgba.Of(0xC9D0DE) : Rgba.White;
        // Without the time bar the offer moves up by 50 into its space.
        offer.Position = new(0, left is null ? -50 : 0);
        // Null counts as zero here; 15 of 30 minutes gives 0.5.
        time.Value = (float)((left ?? default) / most);
        // A null time formats as empty text.
        time.Text = $"{left:mm\\:ss}";
        time.Fill = isFull ? UiStyle.Amber : FourCornerColor.Of(0xB58CF5, 0x7B4FD0);
        face.Gradient = left is null ? FourCornerColor.Of(0xEEF2FB, 0xC9D3E8) : isFull ? FourCornerColor.Of(0xFFE98A, 0xF2AE22)
            : FourCornerColor.Of(0xD8BDFF, 0x8D61DC);
        (offerText.Text, play.Active) = (isFull ? LocalizationService.Localize("Label.Max") : "+5m", !isFull);
        offer.Gradient = isFull ? UiStyle.Night : UiStyle.Green;
    }
}

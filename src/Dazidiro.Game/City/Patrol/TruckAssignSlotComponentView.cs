/*
 * Shows one place in the crew as a button that is either filled or empty. Show and ShowNobody
 * switch the same set of layers on and off and colour the card through Paint, and a new slot
 * starts empty. The power figure is not written here: the owner sets the text of PowerText, while
 * Show only picks its colour.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>A place in the crew: the classic in the colours of its rarity, standing out of its card, and how strong it is.</summary>
sealed class TruckAssignSlotComponentView : ReactiveButton
{
    public const float CardWidth = 192, CardHeight = 214;

    /// <summary>
    /// The background's margin of 7 leaves the frame visible as a rim, and its radius of 29 is the
    /// frame's 36 less those 7, which keeps the corners even.
    /// </summary>
    readonly Box frame = new(Rgba.White, 36) { Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow },
        background = new(Rgba.White, 29) { Anchor = Anchor.Fill, Margin = 7 },
        glow = new(Rgba.Clear, 50) { Anchor = Anchor.Centre, Size = new(90, 60), Position = new(0, -20) };
    readonly Picture picture = new(null, 206) { Anchor = Anchor.Top, Position = new(0, -34) },
        nobody = new(PictureKeys.Plus, 84) { Anchor = Anchor.Centre, Tint = UiStyle.SoftInk };
    readonly UiNode strength, kinds = new() { Anchor = Anchor.Fill };
    readonly ManagerArrowComponentView mark = new(CardMark.Upgrade, 48) { Anchor = Anchor.TopRight, Margin = new(0, -8, -8, 0) };

    public TruckAssignSlotComponentView() : base(Rgba.Clear)
    {
        (Width, Height) = (CardWidth, CardHeight);
        // Groups plate, figure and kind, so that one Active switch hides them together. It is
        // built here because a field initialiser may not refer to other instance members. The
        // plate takes no touches, which leaves them to the button.
        strength = new()
        {
            Anchor = Anchor.Fill,
            Children = { new Box(UiStyle.Night, 24) { Anchor = Anchor.FillBottom, Height = 48, Margin = new(14, 0, 14, 13), TakesTouches = false }, PowerText,
            kinds },
        };
        // Listed from back to front: the mark must come last to lie over the picture.
        Children.Add([frame, background, glow, picture, nobody, strength, mark]);
        ShowNobody();
    }

    /// <summary>
    /// Initialised before the constructor body runs, which already places it in the strength group.
    /// The wide left margin makes room for the kind's tile.
    /// </summary>
    public Label PowerText { get; } = new("", UiStyle.Bright(34))
    {
        Anchor = Anchor.FillBottom, Height = 48, Margin = new(56, 0, 20, 13), Align = Align.Centre,
    };

    /// <param name="isAtHome">Its kind is stronger on this corner.</param>
    public void Show(int classic, Rarity rarity, string kind, bool isAtHome)
    {
        Paint(rarity);
        picture.Key = PictureKeys.Classic(classic);
        (picture.Active, strength.Active, nobody.Active, mark.Active) = (true, true, false, isAtHome);
        PowerText.Style = PowerText.Style with { Color = isAtHome ? UiStyle.Mint : Rgba.White };
        // A slot can be filled again without being emptied, and the tiles would pile up without
        // this.
        kinds.Children.Clear();
        kinds.Add(new IconTile(kind, 54) { Anchor = Anchor.BottomLeft, Position = new(4, -10) });
    }

    public void ShowNobody()
    {
        // Takes away the colours of the rarity shown before.
        Paint(Rarity.Common);
        (picture.Active, strength.Active, nobody.Active, mark.Active) = (false, false, true, false);
    }

    void Paint(Rarity rarity)
    {
        // The glow is the shadow of a clear box, so its colour goes into Shadow and not into a
        // gradient.
        var colours = ItemCardColorsConfig.GetSettings(rarity);
        (frame.Gradient, background.Gradient, glow.Shadow) = (colours.Frame, colours.Background, new(60, colours.Glow.Fade(0.9f)));
    }
}

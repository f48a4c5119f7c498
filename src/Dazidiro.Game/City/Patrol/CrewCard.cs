using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>A place in the crew: the classic in the colours of its rarity, standing out of its card, and how strong it is.</summary>
sealed class CrewCard : UiNode
{
    public const float CardWidth = 192, CardHeight = 214;

    /// <param name="isAtHome">Its kind is stronger on this corner.</param>
    public CrewCard(int classic, Rarity rarity, string kind, string power, bool isAtHome = false)
    {
        (Width, Height) = (CardWidth, CardHeight);
        var colours = ItemCardColorsConfig.GetSettings(rarity);
        Children.Add([
            new Box(colours.Frame, 36) { Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow },
            new Box(colours.Background, 29) { Anchor = Anchor.Fill, Margin = 7 },
            new Box(Rgba.Clear, 50) { Anchor = Anchor.Centre, Size = new(90, 60), Position = new(0, -20), Shadow = new(60, colours.Glow.Fade(0.9f)) },
            new Picture(PictureKeys.Classic(classic), 206) { Anchor = Anchor.Top, Position = new(0, -34) },
            new Box(UiStyle.Night, 24) { Anchor = Anchor.FillBottom, Height = 48, Margin = new(14, 0, 14, 13) },
            new Label(power, UiStyle.Bright(34) with { Color = isAtHome ? UiStyle.Mint : Rgba.White }) { Anchor = Anchor.FillBottom, Height = 48,
                Margin = new(56, 0, 20, 13), Align = Align.Centre },
            new IconTile(kind, 54) { Anchor = Anchor.BottomLeft, Position = new(4, -10) },
        ]);
        if (isAtHome) Add(new ReadyMarkView(CardMark.Upgrade, 48) { Anchor = Anchor.TopRight, Margin = new(0, -8, -8, 0) });
    }
}

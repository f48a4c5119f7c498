/*
 * Shows a card's picture on the frame and background of its rarity, without text. It asks for the
 * full colours directly, so the state of the card does not dim it.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>One of his cards, as a sign.</summary>
public sealed class MiniCard : Box
{
    public MiniCard(CardFace card) : base(ItemCardColorsConfig.GetSettings(card.Rarity).Frame, 14)
    {
        TakesTouches = false;
        Shadow = SoftShadow.Of(6, 0.3f);
        Children.Add([
            new Box(ItemCardColorsConfig.GetSettings(card.Rarity).Background, 10) { Anchor = Anchor.Fill, Margin = 4, TakesTouches = false },
            new Picture(card.Picture) { Anchor = Anchor.Fill, Margin = new(3, 6) },
        ]);
    }
}

/*
 * Sets cards one under another, each centred in a growing cell of its own, and overwrites their
 * Anchor and Position. The backdrop is kept out of the layout and so takes up no cell.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

static class CardStack
{
    /// <summary>Several dialogs on one picture.</summary>
    public static UiNode Of(float height, params PictureCard[] cards)
    {
        var column = new Column { Anchor = Anchor.Fill };
        column.Add(new Box(Rgba.Of(0x56688F)) { InLayout = false, Anchor = Anchor.Fill });
        foreach (var card in cards)
        {
            (card.Anchor, card.Position) = (Anchor.Centre, new(0, 74));
            column.Add(new UiNode { Height = height, Grow = 1, Children = { card } });
        }
        return column;
    }
}

/*
 * Stacks a title and rows of offers, each row lying on its own plank; seven offers make shelves of
 * 3, 3 and 1.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>The section's name, and its goods on shelves, three to each.</summary>
public sealed class ShopSectionView : Column
{
    const int MostOnShelf = 3;

    public ShopSectionView(string title, params SingleItemShopOfferView[] offers)
    {
        Spacing = 12;
        Add(new Label(title, UiStyle.Dark(44)) { Margin = new(8, 0) });
        foreach (var shelf in offers.Chunk(MostOnShelf))
        {
            // Has to come before the plank and the row are built: it changes PlankTop and Height,
            // which are read from the first offer for the whole shelf.
            if (shelf.Length == 1) shelf[0].IsAlone = true;
            var goods = new Row { Anchor = Anchor.Fill, Margin = new(12, 0), Spacing = 12, Align = Align.Start, Children = { shelf } };
            var plank = new StallPlank { Anchor = Anchor.FillTop, Margin = new(0, shelf[0].PlankTop, 0, 0) };
            Add(new UiNode { Height = shelf[0].Height, Children = { plank, goods } });
        }
    }
}

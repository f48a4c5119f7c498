/*
 * Lays out a section as a header row followed by its offers. Show can be called again and again:
 * it takes the old shelves down, then puts large offers on their own and groups the small ones on
 * planks. Cards belong to the caller, so small ones and BigSingleItemShopOfferView are detached,
 * not destroyed, and may be passed in again.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>The section's name, and its goods on shelves, three to each. What is larger stands by itself.</summary>
public sealed class ShopSectionView : Column
{
    const int MostOnShelf = 3;

    readonly Label description;
    readonly Row header;
    readonly List<UiNode> shelves = [];

    public ShopSectionView(string title, params SingleItemShopOfferView[] offers) : this(title, "") => Show(offers);

    public ShopSectionView(string title, string description)
    {
        Spacing = 12;
        this.description = new(description, UiStyle.Dark(28) with { Color = UiStyle.SoftInk }) { Active = description.Length > 0 };
        var words = new Column { Grow = 1, Spacing = 2, Children = { new Label(title, UiStyle.Dark(44)), this.description } };
        header = Add(new Row { Margin = new(8, 0), Align = Align.Centre, Children = { words } });
    }

    /// <summary>How much the player has of what it sells.</summary>
    public CurrencyHudView Counter { set => header.Add(value); }

    /// <param name="offers">All that stand there, in their order. Those that are gone are not ended.</param>
    public void Show(IReadOnlyList<UiNode> offers)
    {
        foreach (var shelf in shelves)
        {
            // Cards leave the shelf before it is destroyed, or they would go with it. Inactive
            // ones are included, and the array is needed because removal changes the tree being
            // searched.
            foreach (var offer in shelf.GetAll<SingleItemShopOfferView>(inactive: true).ToArray()) offer.Parent!.Children.Remove(offer);
            if (shelf is BigSingleItemShopOfferView) Children.Remove(shelf);
            else shelf.Destroy();
        }
        shelves.Clear();
        // Large offers come before all small ones, whatever their order in the list: s1, B, s2,
        // s3, s4 gives B, then a shelf of s1 to s3, then s4 with IsAlone set.
        shelves.AddRange(offers.Where(offer => offer is not SingleItemShopOfferView));
        shelves.AddRange(offers.OfType<SingleItemShopOfferView>().Chunk(MostOnShelf).Select(Shelf));
        Children.Add(shelves);
    }

    static UiNode Shelf(SingleItemShopOfferView[] offers)
    {
        foreach (var offer in offers) offer.IsAlone = offers.Length == 1;
        // The lowest plank and the tallest card set the measure for the whole shelf. Max needs at
        // least one offer, and Chunk yields no empty group.
        var plankTop = offers.Max(offer => offer.PlankTop);
        var goods = new Row { Anchor = Anchor.Fill, Margin = new(12, 0), Spacing = 12, Align = Align.End, Children = { offers } };
        var plank = new StallPlank { Anchor = Anchor.FillTop, Margin = new(0, plankTop, 0, 0) };
        return new UiNode { Height = offers.Max(offer => offer.Height), Children = { plank, goods } };
    }
}

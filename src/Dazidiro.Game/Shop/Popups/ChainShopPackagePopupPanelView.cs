using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Offers one after the other. All prices are told at once; only the first can be bought.</summary>
public sealed class ChainShopPackagePopupPanelView : StallPopupView
{
    public ChainShopPackagePopupPanelView(string title, string subHeader, string timeLeft, params ChainShopPackageItemView[] tiers) : base(title, timeLeft)
    {
        Body.Add(new Label(subHeader, UiStyle.Dark(34) with { Color = UiStyle.SoftInk }) { Align = Align.Centre, Margin = new(0, 0, 0, 34) });
        for (var i = 0; i < tiers.Length; i++)
        {
            if (i > 0) Body.Add(new UiNode { Height = 26, Children = { Link(-70), Link(70) } });
            Body.Add(tiers[i]);
        }

        // Two rings hold each card to the one above it.
        static Box Link(float x) => new(Rgba.Clear, 13)
        {
            Anchor = Anchor.Centre, Position = new(x, 0), Size = new(26, 78), Outline = Rgba.Of(0x6B7A99), OutlineWidth = 8, TakesTouches = false,
        };
    }
}

using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Offers one after the other. All prices are told at once; only the first can be bought.</summary>
public sealed class ChainShopPackagePopupPanelView : ShopPackagePopupPanelView
{
    public const int MostTiers = 3;

    const float LinkHeight = 62, Beside = 1100;

    readonly Column chain = new() { Margin = new(0, 34, 0, 0) };
    readonly Picture completed = new(PictureKeys.Check, 300) { Tint = UiStyle.Good, AlignSelf = Align.Centre, Active = false };

    public ChainShopPackagePopupPanelView() => Body.Children.Add([chain, completed]);

    /// <summary>Nothing is left of it.</summary>
    public bool IsChainCompleted
    {
        set
        {
            (chain.Active, ShowsTime, completed.Active) = (!value, !value, value);
            if (!value) return;
            SubHeader = "";
            completed.Scale = new(0.4f);
            completed.ScaleTo(1, 0.35f).Ease(Ease.OutBack);
        }
    }

    public void Show(params ChainShopPackageItemView[] tiers)
    {
        for (var i = 0; i < tiers.Length; i++)
        {
            if (i > 0) chain.Add(new UiNode { Height = LinkHeight, Children = { Link(-70), Link(70) } });
            chain.Add(tiers[i]);
        }
    }

    public void Clear()
    {
        foreach (var part in chain.Children.ToArray()) part.Destroy();
    }

    /// <summary>The first card swings out to the left.</summary>
    public Tween PlayPurchased() => chain.Children[0].MoveXTo(-Beside, 0.35f).Ease(Ease.InBack).Unscaled();

    /// <summary>The cards come up to their new places, one after the other.</summary>
    public Tween PlayMoveUp()
    {
        var sequence = new Sequence();
        foreach (var part in chain.Children)
        {
            part.Position = new(0, 250 + LinkHeight);
            if (part is ChainShopPackageItemView) sequence.Append(part.MoveYTo(0, 0.2f));
            else sequence.Append(part.MoveYTo(0, 0.05f));
        }
        return sequence.Unscaled().TieTo(chain);
    }

    // Two rings hold each card to the one above it.
    static Box Link(float x) => new(Rgba.Clear, 13)
    {
        Anchor = Anchor.Centre, Position = new(x, 0), Size = new(26, 78), Outline = Rgba.Of(0x6B7A99), OutlineWidth = 8, TakesTouches = false,
    };
}

using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Leads to a section.</summary>
public sealed class ShopSectionScrollView : ReactiveButton
{
    readonly AlertBadge badge = new() { Position = new(-4, 0), Active = false };

    public ShopSectionScrollView(string icon, ButtonStyle style, bool hasFreeOffer = false)
    {
        Gradient = Rgba.Clear;
        Size = new(118, 118);
        var foot = new Box(Rgba.White, UiStyle.ButtonRadius) { Anchor = Anchor.Fill, Margin = new(0, 8, 0, 0), TakesTouches = false };
        var face = new Box(Rgba.White, UiStyle.ButtonRadius) { Anchor = Anchor.Fill, Margin = new(0, 0, 0, 8), TakesTouches = false };
        var picture = new Picture(icon, 100) { Anchor = Anchor.Bottom, Margin = new(0, 0, 0, 10) };
        Tile = Add(new UiNode { Anchor = Anchor.Bottom, Size = new(104, 84), Margin = new(0, 0, 0, 8), Children = { foot, face, picture, badge } });
        Children.Add([
            new ButtonStyleComponent { ReactiveButton = this, BevelImages = [foot], BackgroundImages = [face], ButtonStyle = style },
            new ButtonAnimationComponent { ReactiveButton = this, Face = Tile, Depth = 8 },
            new ButtonSoundComponent { Button = this },
        ]);
        HasFreeOffer = hasFreeOffer;
    }

    public UiNode Tile { get; }
    public bool HasFreeOffer { set => badge.Active = value; }
}

/*
 * Builds a clear button of 118 by 118 around a smaller tile of 104 by 84, which carries the drawn
 * parts. The press animation moves the inner node and Hop moves the tile around it, so the two
 * motions can overlap without overwriting each other's position.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Leads to a section.</summary>
public sealed class ShopSectionScrollView : ReactiveButton
{
    readonly AlertBadge badge = new() { Position = new(-4, 0), Active = false };
    Tween? hop;

    public ShopSectionScrollView(string icon, ButtonStyle style, bool hasFreeOffer = false)
    {
        Gradient = Rgba.Clear;
        Size = new(118, 118);
        // Of the tile's height of 84 the face covers 0 to 76 and the foot 8 to 84. The strip of 8
        // left below the face matches the Depth of the press animation; change them together.
        var foot = new Box(Rgba.White, UiStyle.ButtonRadius) { Anchor = Anchor.Fill, Margin = new(0, 8, 0, 0), TakesTouches = false };
        var face = new Box(Rgba.White, UiStyle.ButtonRadius) { Anchor = Anchor.Fill, Margin = new(0, 0, 0, 8), TakesTouches = false };
        var picture = new Picture(icon, 100) { Anchor = Anchor.Bottom, Margin = new(0, 0, 0, 10) };
        var pressed = new UiNode { Anchor = Anchor.Fill, Children = { foot, face, picture, badge } }; // it still comes up while the tile hops
        Tile = Add(new UiNode { Anchor = Anchor.Bottom, Size = new(104, 84), Margin = new(0, 0, 0, 8), Children = { pressed } });
        Children.Add([
            new ButtonStyleComponent { ReactiveButton = this, BevelImages = [foot], BackgroundImages = [face], ButtonStyle = style },
            new ButtonAnimationComponent { ReactiveButton = this, Face = pressed, Depth = 8 },
            new ButtonSoundComponent { Button = this },
        ]);
        HasFreeOffer = hasFreeOffer;
    }

    public UiNode Tile { get; }
    public bool HasFreeOffer { set => badge.Active = value; }

    public void Hop()
    {
        // Completing the running hop puts the tile back at rest first. A new punch begun halfway
        // would take that raised spot for its resting place.
        hop?.Kill(complete: true);
        hop = Tile.PunchPosition(new(0, -18), 0.3f, vibrato: 1);
    }
}

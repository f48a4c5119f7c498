using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A card that can be tapped. One that is missing says where to look for him.</summary>
public sealed class CollectionCardButton : ReactiveButton
{
    const float Depth = 8;

    public CollectionCardButton(CardFace card)
    {
        Gradient = Rgba.Clear;
        View = Add(new ManagerItemCardView(card) { Anchor = Anchor.FillTop });
        Add(new ButtonAnimationComponent { ReactiveButton = this, Face = View, Depth = Depth });
        Add(new ButtonSoundComponent { Button = this });
    }

    public ManagerItemCardView View { get; }
}

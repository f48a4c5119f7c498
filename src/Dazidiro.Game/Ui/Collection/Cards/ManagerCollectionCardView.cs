using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A manager or a classic in the collection, to be tapped. One that is missing says where to look for him.</summary>
public sealed class ManagerCollectionCardView : ReactiveButton
{
    const float Depth = 8;

    public ManagerCollectionCardView(CardFace card)
    {
        Gradient = Rgba.Clear;
        CardView = Add(new ManagerItemCardView(card) { Anchor = Anchor.FillTop });
        Add(new ButtonAnimationComponent { ReactiveButton = this, Face = CardView, Depth = Depth });
        Add(new ButtonSoundComponent { Button = this });
    }

    public ManagerItemCardView CardView { get; }
}

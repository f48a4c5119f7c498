/*
 * Lays out the question of a swap as one finished node, with both cards passed to the constructor
 * and an arrow between them. Nothing here reacts to a click: whoever creates it subscribes to
 * Confirm and to what Frame offers. Another pair of cards needs a new instance.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Asked before a garage changes its classic: small and pale who leaves, large who comes.</summary>
sealed class AssignmentSwapCard : UiNode
{
    public AssignmentSwapCard(string garage, CardFace leaves, CardFace comes)
    {
        Anchor = Anchor.Centre;
        Frame = Add(new PanelFrame(garage) { Width = 940 });
        (Frame.Body.Padding, Frame.Body.Spacing) = (new(40, 64, 40, 40), 48);
        // Confirm can be put in here because property initializers run before the constructor's
        // body.
        Frame.Body.Children.Add([
            new Row
            {
                Justify = Align.Centre, Spacing = 26,
                Children =
                {
                    new CollectionCardView(leaves) { Width = 300, Alpha = 0.6f },
                    new Box(UiStyle.Green, 48) { Size = new(96), Shadow = UiStyle.PillShadow, Outline = Rgba.White, OutlineWidth = 7,
                        Children = { new Picture(PictureKeys.Next, 58) { Anchor = Anchor.Centre } } },
                    new CollectionCardView(comes) { Width = 360 },
                },
            },
            Confirm,
        ]);
    }

    public PanelFrame Frame { get; }
    public PushButton Confirm { get; } = new(LocalizationService.Localize("Label.Assign")) { Name = "Confirm", Height = 128, Face = { TextStyle = new(52) } };
}

using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>From now on it is quiet.</summary>
public sealed class NoAdsPurchaseConfirmationPanelView : DialogView
{
    public NoAdsPurchaseConfirmationPanelView() : base(LocalizationService.Localize("Name.Items.QuietForGood"), width: 820) => Frame.Body.Children.Add([
        new UiNode
        {
            Height = 460,
            Children = { new RaysImage(560) { Color = Rgba.White.Fade(0.6f) }, new Picture(PictureKeys.QuietForGood, 440) { Anchor = Anchor.Centre } },
        },
        new Label(LocalizationService.Localize("Line.Items.QuietForGood"), UiStyle.Dark(38)) { Align = Align.Centre },
    ]);
}

/*
 * Confirms that commercials are gone, with a picture before rays and a line of text below. It is
 * built without title, line or picture; setting IsForGood fills the three together, so that has to
 * happen on opening.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>From now on it is quiet.</summary>
public sealed class NoAdsPurchaseConfirmationPanelView : PopupView
{
    readonly Picture picture = new(null, 440) { Anchor = Anchor.Centre };
    readonly Label line = new("", UiStyle.Dark(38)) { Align = Align.Centre, Wraps = true };

    public NoAdsPurchaseConfirmationPanelView() : base("", width: 820) => Frame.Body.Children.Add([
        new UiNode { Height = 460, Children = { new RaysImage(560) { Color = Rgba.White.Fade(0.6f) }, picture } }, line,
    ]);

    /// <summary>Or only for some days.</summary>
    public bool IsForGood
    {
        set
        {
            // One name serves both text keys: false gives Name.Items.QuietDays and
            // Line.Items.QuietDays.
            var item = value ? "QuietForGood" : "QuietDays";
            (Frame.Title, line.Text) = (LocalizationService.Localize($"Name.Items.{item}"), LocalizationService.Localize($"Line.Items.{item}"));
            picture.Key = value ? PictureKeys.QuietForGood : PictureKeys.QuietDays;
        }
    }
}

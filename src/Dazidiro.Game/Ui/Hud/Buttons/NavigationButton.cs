using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>
/// Leads from the junkyard to another place: a picture on a coloured tile, with a name below. While it is locked it stays
/// gray and can still be asked.
/// </summary>
public class NavigationButton : ReactiveButton
{
    const float TileWidth = 124, TileHeight = 84, TileFoot = 8, PictureSize = 132, ButtonWidth = 212, ButtonHeight = 148;

    readonly Label label;

    public NavigationButton(string icon, string text, ButtonStyle style)
    {
        Gradient = Rgba.Clear;
        Size = new(ButtonWidth, ButtonHeight);
        var foot = new Box(Rgba.White, UiStyle.ButtonRadius) { Anchor = Anchor.Fill, Margin = new(0, TileFoot, 0, 0), TakesTouches = false };
        var background = new Box(Rgba.White, UiStyle.ButtonRadius) { Anchor = Anchor.Fill, Margin = new(0, 0, 0, TileFoot), TakesTouches = false };
        var picture = new Picture(icon, PictureSize) { Anchor = Anchor.Bottom, Margin = new(0, 0, 0, 4) };
        var lockSign = new IconTile(PictureKeys.Lock, 46) { Anchor = Anchor.TopRight, Position = new(14, -16) };
        var tile = Add(new UiNode { Anchor = Anchor.Top, Size = new(TileWidth, TileHeight), Position = new(0, 18),
            Children = { foot, background, picture, lockSign } });
        Children.Add([
            label = new Label(text, UiStyle.Caption) { Anchor = Anchor.FillBottom, Margin = new(4, 0, 4, 6), Align = Align.Centre },
            new ButtonStyleComponent { ReactiveButton = this, BevelImages = [foot], BackgroundImages = [background], ButtonStyle = style },
            new ButtonAnimationComponent { ReactiveButton = this, Face = tile, Depth = TileFoot },
            new ButtonSoundComponent { Button = this },
        ]);
        IsInteractable.Subscribe(isOpen => (picture.Tint, lockSign.Active) = (isOpen ? Rgba.White : Rgba.Of(0x8A93B5), !isOpen)).AddTo(Lifetime);
    }

    /// <inheritdoc cref="LocalizationExtensions.SetText(Label, Func{string})"/>
    public void SetText(Func<string> term) => label.SetText(term);

    /// <summary>Marks on its corner while any of these is on.</summary>
    public void ShowBadges(INotificationBadgesHubModel hub, params NotificationBadgeType[] types) =>
        Add(new NotificationBadgeView(hub, types) { Margin = new(40, 18, 40, 0) });
}

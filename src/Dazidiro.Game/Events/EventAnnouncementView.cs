/*
 * Builds the face of the event announcement in code: a dimmed backdrop, and on it a card with an
 * upper stick, a lower stick, the picture and a slate holding text, prizes and the enter button.
 * The constructor lays everything out once from three measures, and the time pill and close button
 * are placed over the column by sums of the same measures. Enter and CloseButton are exposed for
 * the owner to wire up, and Clap moves the upper stick.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The event as a clapperboard: its key picture, what can be won, how long it lasts, and the way in.</summary>
public sealed class EventAnnouncementView : UiNode
{
    public const string KeyPicture = "Scene.OneMoreTake";

    /// <summary>
    /// The positions of the time pill and the close button are reckoned from these, so changing the
    /// heights moves them along.
    /// </summary>
    const float CardWidth = 984, ArtHeight = 900, StickHeight = 76, OpenAngle = -7;

    public static readonly FourCornerColor Slate = FourCornerColor.Of(0x38426A, 0x232B4C);

    /// <summary>
    /// The origin lies near the lower left corner, so the stick swings there like a hinge instead
    /// of about its middle.
    /// </summary>
    readonly ClapperStick stick = new(CardWidth, StickHeight) { Origin = new(0.02f, 1) };

    public EventAnnouncementView(PrizeRow prizes, string time)
    {
        Anchor = Anchor.Fill;
        Enter = new(LocalizationService.Localize("Panel.Event.Announcement.Enter")) { Name = "Enter", Width = 560, Height = 136, AlignSelf = Align.Centre,
            Face = { TextStyle = UiStyle.Bright(56) } };
        Enter.Face.Content.Parent!.Add(new ShinyEffectAnimationView(UiStyle.ButtonRadius) { Looping = true });

        // The picture is a square of 984 set against the bottom of a mask 900 high, so its upper
        // 84 are cut off.
        var art = new Mask
        {
            Height = ArtHeight,
            Children =
            {
                new Picture(KeyPicture) { Anchor = Anchor.Bottom, Size = new(CardWidth) },
                new Box(FourCornerColor.Vertical(Rgba.Of(0xB8323C, 0.75f), Rgba.Of(0xB8323C, 0))) { Anchor = Anchor.FillTop, Height = 260,
                    TakesTouches = false },
                new Label(LocalizationService.Localize("Name.Dazidiro.10000"), new TextStyle(120) { Outline = Rgba.Of(0x7A1E2C),
                    OutlineWidth = 0.16f }) { Anchor = Anchor.FillTop, Margin = new(40, 34, 40, 0), Height = 150, Align = Align.Centre,
                        Gradient = FourCornerColor.Of(0xFFFFFF, 0xFFE2A0) },
            },
        };
        var line = new Label(LocalizationService.Localize("Panel.Event.Announcement.Description"),
            new TextStyle(36) { Color = Rgba.Of(0xE8ECFA) }) { Align = Align.Centre };
        var slate = new Column { Gradient = Slate, Radius = UiStyle.PanelRadius, HasFlatTop = true, Padding = new(0, 56, 0, 40), Spacing = 28,
            Children = { line, prizes, Enter } };
        var board = new Column { Children = { new ClapperStick(CardWidth, StickHeight, isLower: true), art, slate } };
        // The clear box stands outside the layout and carries the shadow. Its top margin of one
        // stick height keeps the shadow off the tilted upper stick.
        var card = Add(new Column
        {
            Anchor = Anchor.Centre, Position = new(0, 62), Width = CardWidth,
            Children = { new Box(Rgba.Clear, UiStyle.PanelRadius) { InLayout = false, Anchor = Anchor.Fill, Margin = new(0, StickHeight, 0, 0),
                Shadow = UiStyle.PanelShadow }, stick, board },
        });
        // Two sticks and the art end at 2 * 76 + 900 = 1052. The pill starts 36 higher, at 1016,
        // and so lies across the seam between picture and slate.
        card.Add(new TimePill(time, 40) { InLayout = false, Anchor = Anchor.Top, Position = new(0, 2 * StickHeight + ArtHeight - 36),
            Outline = Rgba.Of(0xFFFFFF), OutlineWidth = 5 });
        // Taken out of the layout, as the column would otherwise stack it below the board. At 2 *
        // 76 - 18 = 134 it begins 18 above the picture.
        CloseButton = card.Add(PushButton.Close());
        (CloseButton.InLayout, CloseButton.Anchor, CloseButton.Position) = (false, Anchor.TopRight, new(14, StickHeight * 2 - 18));
        // Put in at index 0, since the card has been added already and must lie in front.
        Children.Insert(0, new Box(Rgba.Of(0x0B1430, 0.62f)) { Anchor = Anchor.Fill });
        // The resting angle. Clap starts at 2.4 times it, -16.8, and comes back to -7.
        stick.Rotation = new(0, 0, OpenAngle);
    }

    public PushButton Enter { get; }
    public PushButton CloseButton { get; }

    /// <summary>Shuts with a snap, and bounces a little.</summary>
    public void Clap() => Change.Run(OpenAngle * 2.4f, OpenAngle, 0.45f, angle => stick.Rotation = new(0, 0,
        angle)).Ease(Ease.OutBounce).Unscaled().TieTo(this);
}

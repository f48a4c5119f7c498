/*
 * Builds the announcement as a card in one column: a movable stick, the fixed lower stick, the key
 * picture and a slate with text, prizes and the enter button. The timer and the close button lie
 * over that column outside its layout, at positions worked out from the heights of sticks and
 * picture. Behind the card a shade fills the panel and closes it when tapped. Clap swings the
 * upper stick shut, and can be called on each opening because it sets its own starting angle.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The event as a clapperboard: its key picture, what can be won, how long it lasts, and the way in.</summary>
public sealed class EventDazidiroAnnouncementPanelView : PanelView
{
    public const string KeyPicture = "Scene.OneMoreTake";

    public static readonly FourCornerColor Slate = FourCornerColor.Of(0x38426A, 0x232B4C);

    const float CardWidth = 984, ArtHeight = 900, StickHeight = 76, OpenAngle = -7;

    /// <summary>
    /// Origin puts the pivot near the lower left corner, so that the stick turns there like a
    /// hinge.
    /// </summary>
    readonly ClapperStick stick = new(CardWidth, StickHeight) { Origin = new(0.02f, 1) };

    public EventDazidiroAnnouncementPanelView()
    {
        EnterButton = new("") { Name = "Enter", Width = 560, Height = 136, AlignSelf = Align.Centre, Face = { TextStyle = UiStyle.Bright(56) } };
        EnterButton.Face.SetText(() => LocalizationService.Localize("Panel.Event.Announcement.Enter"));
        EnterButton.Face.Content.Parent!.Add(new ShinyEffectAnimationView(UiStyle.ButtonRadius) { Looping = true });

        // Later children cover earlier ones: the gradient, the key picture, a red veil that fades
        // out downwards, and the title on top.
        var art = new Mask
        {
            Height = ArtHeight,
            Children =
            {
                new Box(FourCornerColor.Vertical(Rgba.Of(0xE2604F), Rgba.Of(0xFFD98A))) { Anchor = Anchor.Fill, TakesTouches = false }, // until it is taken
                KeyArt,
                new Box(FourCornerColor.Vertical(Rgba.Of(0xB8323C, 0.75f), Rgba.Of(0xB8323C, 0))) { Anchor = Anchor.FillTop, Height = 260,
                    TakesTouches = false },
                Title,
            },
        };
        Title.SetText(() => LocalizationService.Localize("Name.Dazidiro.10000"));
        var slate = new Column { Gradient = Slate, Radius = UiStyle.PanelRadius, HasFlatTop = true, Padding = new(0, 56, 0, 40), Spacing = 28,
            Children = { BottomText, Prizes, EnterButton } };
        var board = new Column { Children = { new ClapperStick(CardWidth, StickHeight, isLower: true), art, slate } };
        // The shadow comes from a box of its own outside the layout. It begins one stick height
        // down, so that it does not include the tilted stick.
        var card = new Column
        {
            Anchor = Anchor.Centre, Position = new(0, 62), Width = CardWidth,
            Children = { new Box(Rgba.Clear, UiStyle.PanelRadius) { InLayout = false, Anchor = Anchor.Fill, Margin = new(0, StickHeight, 0, 0),
                Shadow = UiStyle.PanelShadow }, stick, board },
        };
        // Both sticks and the picture end at 2 * 76 + 900 = 1052, so at 1016 the pill straddles
        // the edge between picture and slate.
        TimerText = card.Add(new TimePill("", 40) { InLayout = false, Anchor = Anchor.Top, Position = new(0, 2 * StickHeight + ArtHeight - 36),
            Outline = Rgba.Of(0xFFFFFF), OutlineWidth = 5 });
        var close = card.Add(PushButton.Close());
        (close.InLayout, close.Anchor, close.Position) = (false, Anchor.TopRight, new(14, StickHeight * 2 - 18));
        var shade = new ReactiveButton(Rgba.Of(0x0B1430, 0.62f)) { Anchor = Anchor.Fill };
        Children.Add([shade, card]);
        CloseButtons.AddRange([close, shade]);
        stick.Rotation = new(0, 0, OpenAngle);
        // The transitions move the card, so it must be complete and among the children by now.
        OpenTransition = PanelTransitions.RiseIn(this, card);
        CloseTransition = PanelTransitions.SinkOut(this, card);
    }

    /// <summary>
    /// A square of 984 in a mask 900 high, held at the bottom, so 84 are cut off at the top.
    /// </summary>
    public Picture KeyArt { get; } = new(KeyPicture) { Anchor = Anchor.Bottom, Size = new(CardWidth) };
    public Label Title { get; } = new("", new TextStyle(120) { Outline = Rgba.Of(0x7A1E2C), OutlineWidth = 0.16f })
    {
        Anchor = Anchor.FillTop, Margin = new(40, 34, 40, 0), Height = 150, Align = Align.Centre, Gradient = FourCornerColor.Of(0xFFFFFF, 0xFFE2A0),
    };

    public Label BottomText { get; } = new("", new TextStyle(36) { Color = Rgba.Of(0xE8ECFA) }) { Align = Align.Centre, Wraps = true, Margin = new(44, 0) };
    public PrizeRow Prizes { get; } = new();
    public PushButton EnterButton { get; }
    public TimePill TimerText { get; }

    /// <summary>Shuts with a snap, and bounces a little.</summary>
    public void Clap()
    {
        // An OutBounce curve first reaches its end at 1 / 2.75, about 0.36 of its time, so the
        // sound comes after 0.162 seconds, as the stick hits.
        const float seconds = 0.45f, untilItHits = seconds * 0.36f;
        // Swings from -16.8 degrees to the resting angle of -7, so it never lies quite flat.
        var clap = Change.Run(OpenAngle * 2.4f, OpenAngle, seconds, angle => stick.Rotation = new(0, 0, angle)).Ease(Ease.OutBounce);
        new Sequence().Append(clap).InsertCall(untilItHits, () => SoundEffectService.Play(SoundEffectId.Clapper)).Unscaled().TieTo(this);
    }
}

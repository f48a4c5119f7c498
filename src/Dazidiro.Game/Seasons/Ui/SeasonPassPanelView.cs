/*
 * Lays out the season ladder on a page 1080 wide: picture, progress card and track heads stay in
 * place, while the rows scroll below them. The constructor builds all that stays; the controller
 * then calls SetLevels with the rows, and after that RailProgress and ScrollTo, which depend on
 * the heights it sets. The rail, the lanes and the rows share the measures of
 * SeasonPassLevelComponentView, so a change there moves them together. The progress card and the
 * rules popup have classes of their own, with short animations that their controllers start.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>The ladder of a season: a picture that tells which one it is, how far one has come, and three tracks side by side.</summary>
public sealed class SeasonPassPanelView : PanelView
{
    /// <summary>
    /// The tops are measured from the top of the page and build on each other: the card ends at 586
    /// + 146 = 732, the heads stand from 758 to 896, and there the rows begin. RailOver is how far
    /// the rail sticks out above the first row.
    /// </summary>
    const float PictureHeight = 540, HemHeight = 56, CardTop = 586, HeadsTop = 758, RowsTop = 896, FootHeight = 190, RailOver = 30;

    public static readonly FourCornerColor
        Free = FourCornerColor.Of(0xFFFFFF, 0xF3F5FB), Silver = FourCornerColor.Of(0xE4EAF5, 0xBFCBE0), Gold = FourCornerColor.Of(0xFFEDA8, 0xF7C64E);

    readonly UiNode ladder = new();
    readonly Box rail, done;
    readonly Scroll tracks;
    readonly Row foot;
    readonly Box endedText;

    public SeasonPassPanelView(SeasonTheme theme)
    {
        Add(new Box(theme.Ground) { Anchor = Anchor.Fill });
        // Stands in the middle at full height. On a wider screen the ground fills the sides.
        var page = Add(new UiNode { Anchor = new(new(0.5f, 0), new(0.5f, 1), new(0.5f, 0)), Width = 1080 });
        // 172 / 2 - 13 = 73, and with a width of 26 the middle is at 86, right behind the stamps.
        rail = new(theme.IsDark ? Rgba.Of(0x0E1638) : Rgba.Of(0xFFFFFF, 0.75f),
            13) { Position = new(SeasonPassLevelComponentView.RailWidth / 2 - 13, -RailOver),
            Width = 26, TakesTouches = false };
        done = new(theme.Accent, 13) { Position = rail.Position, Width = 26, TakesTouches = false };
        // Lanes first, then the rail, then its filled part. SetLevels adds the rows later, so they
        // lie over all of these.
        ladder.Children.Add([
            new Row { Anchor = Anchor.Fill, Margin = new(SeasonPassLevelComponentView.RailWidth, 0, SeasonPassLevelComponentView.Side, 0),
                Spacing = SeasonPassLevelComponentView.Gap, Align = Align.Stretch, Children = { Lane(Free), Lane(Silver), Lane(Gold) } },
            rail, done,
        ]);
        tracks = page.Add(new Scroll(ladder) { Anchor = Anchor.Fill, Margin = new(0, RowsTop, 0, 0) });
        page.Add(new WidePicture(theme.Picture, 1080, PictureHeight));
        // 540 - 28 = 512, so half of the hem lies on the picture and half below its edge.
        page.Add(new Hem(theme) { Anchor = Anchor.Top, Position = new(0, PictureHeight - HemHeight / 2) });

        page.Add(new Label(theme.Name, new TextStyle(108) { Outline = theme.TitleLine, OutlineWidth = 0.17f }) { Position = new(40, 34), Width = 860,
            Height = 128, Gradient = FourCornerColor.Of(0xFFFFFF, 0xFFEFC0) });
        page.Add(TimerText);
        // Margins and gap are those of the rows, so each head stands exactly over its lane.
        page.Add(new Row
        {
            Anchor = Anchor.FillTop, Position = new(0, HeadsTop), Margin = new(SeasonPassLevelComponentView.RailWidth, 0, SeasonPassLevelComponentView.Side, 0),
            Height = RowsTop - HeadsTop, Spacing = SeasonPassLevelComponentView.Gap, Align = Align.Stretch,
            Children = { new TrackHead(LocalizationService.Localize("Label.Free"), Free), PremiumHead, UltimateHead },
        });

        var dark = theme.Ground.BottomLeft;
        // Lets the rows fade into the ground behind the buttons. It is 190 + 70 = 260 high, the
        // same as the space that SetLevels leaves below the last row.
        page.Add(new Box(FourCornerColor.Vertical(dark.Fade(0), dark)) { Anchor = Anchor.FillBottom, Height = FootHeight + 70, TakesTouches = false });
        TaskButton.Face.Put(new Picture(PictureKeys.Jobs, 104));
        TaskButton.Face.Put(new Label(LocalizationService.Localize("Panel.SeasonPass.Tasks.Title"), UiStyle.Bright(56)));
        TaskButton.Add(TaskButtonNotification);
        foot = page.Add(new Row { Anchor = Anchor.Bottom, Position = new(0, -34), Spacing = 22, Children = { InfoButton, TaskButton } });
        // Has the same place as the foot, so only one of them may show; IsEnded sees to that.
        endedText = page.Add(new Box(UiStyle.Paper, 40)
        {
            Anchor = Anchor.Bottom, Position = new(0, -34), Size = new(900, 136), Shadow = UiStyle.PanelShadow, TakesTouches = false, Active = false,
            Children = { new Label(LocalizationService.Localize("Panel.SeasonPass.Ended"), UiStyle.Dark(42)) { Anchor = Anchor.Fill, Margin = new(40, 16),
                Wraps = true, Align = Align.Centre } },
        });

        // What is earned flies into the bar, so it stays bright while the tasks lie over the rest.
        page.Add(TaskPopupOverlay);
        var close = PushButton.Close();
        (close.Anchor, close.Position) = (Anchor.TopRight, new(-UiStyle.ScreenMargin, 28));
        page.Add(close);
        ProgressComponentView = page.Add(new SeasonPassProgressComponentView(theme) { Anchor = Anchor.FillTop, Position = new(0, CardTop),
            Margin = new(UiStyle.ScreenMargin, 0) });
        // Added to the panel and not to the page, and last, so it covers the full width and lies
        // over the close button and the card.
        InfoPopupView = Add(new SeasonPassInfoPopupComponentView(theme) { Active = false });
        CloseButtons.Add(close.KnownAs(ArrowLocation.FullScreenPanelBackButton));
        OpenTransition = PanelTransitions.FadeIn(this);
        CloseTransition = PanelTransitions.FadeOut(this);
    }

    public TimePill TimerText { get; } = new("", 36) { Position = new(44, 168) };
    public SeasonPassProgressComponentView ProgressComponentView { get; }
    public TrackHead PremiumHead { get; } = new(LocalizationService.Localize("Label.Pass.Premium"), Silver) { Name = "Premium" };
    public TrackHead UltimateHead { get; } = new(LocalizationService.Localize("Label.Pass.Ultimate"), Gold) { Name = "Ultimate" };
    public PushButton InfoButton { get; } = new("", ButtonStyle.Gray, PictureKeys.Info) { Name = "Info", Width = 136, Height = 136 };
    public PushButton TaskButton { get; } = new("", ButtonStyle.Green) { Name = "Tasks", Width = 620, Height = 136 };

    /// <summary>Something is done and waits.</summary>
    public AlertBadge TaskButtonNotification { get; } = new() { Active = false };
    /// <summary>
    /// The negative margins carry the shade far past the narrow page, to the edges of a wide
    /// screen.
    /// </summary>
    public Box TaskPopupOverlay { get; } = new(UiStyle.Shade) { Anchor = Anchor.Fill, Margin = new(-2000, -600), Active = false };
    public SeasonPassInfoPopupComponentView InfoPopupView { get; }

    /// <summary>Nothing is left to do here.</summary>
    public bool IsEnded
    {
        set => (foot.Active, endedText.Active) = (!value, value);
    }

    /// <param name="levels">From the first on.</param>
    public void SetLevels(IReadOnlyList<SeasonPassLevelComponentView> levels)
    {
        // Ten levels give 2200. The ladder gets 260 more, so that the last row can be scrolled
        // clear of the buttons. The rail gets 2200 + 30 - 110 = 2120 and, starting 30 above the
        // ladder, ends at 2090, the middle of the last stamp.
        var length = levels.Count * SeasonPassLevelComponentView.RowHeight;
        ladder.Height = length + FootHeight + 70;
        rail.Height = length + RailOver - SeasonPassLevelComponentView.RowHeight / 2;
        for (var i = 0; i < levels.Count; i++)
        {
            levels[i].Position = new(0, i * SeasonPassLevelComponentView.RowHeight);
            // Adds without removing earlier rows; the caller destroys them when the panel closes.
            ladder.Add(levels[i]);
        }
    }

    /// <summary>In levels: 2.5 is halfway from the third to the fourth.</summary>
    public float RailProgress
    {
        // The half level leads to the middle of a stamp: 2.5 gives 3 * 220 + 30 = 690, which ends
        // at 660, between the stamps at 550 and 770. It never goes past the rail, and before
        // SetLevels has given that a height the limit can be 0.
        set => done.Height = MathF.Min((value + 0.5f) * SeasonPassLevelComponentView.RowHeight + RailOver, rail.Height ?? 0);
    }

    /// <summary>So that one sees the level and a bit of the way to it.</summary>
    public void ScrollTo(int level)
    {
        // A scroll that is still running would carry the list away from the new offset.
        tracks.Stop();
        // Level 5 gives 4.4 * 220 = 968, so its row starts 132 below the top edge; level 0 would
        // be negative and becomes 0. The inner Max keeps the upper limit from falling below 0 when
        // the ladder is shorter than the screen, as Math.Clamp throws if the limits are reversed.
        tracks.Offset = Math.Clamp((level - 0.6f) * SeasonPassLevelComponentView.RowHeight, 0,
            MathF.Max(0, (ladder.Height ?? 0) - (UiTree.ReferenceSize.Y - RowsTop)));
    }

    /// <summary>
    /// Width 0 with Grow 1 makes the three lanes equally wide, whatever they hold.
    /// </summary>
    static UiNode Lane(FourCornerColor colour) =>
        new Box(FourCornerColor.Vertical(colour.TopLeft, Rgba.Lerp(colour.TopLeft, colour.BottomLeft, 0.6f))) { Grow = 1, Width = 0, TakesTouches = false };

    /// <summary>The edge of a cloth, as it lies on jam.</summary>
    sealed class Hem : UiNode
    {
        const int EachSide = 35;
        const float Scallop = 72;

        public Hem(SeasonTheme theme)
        {
            Size = new(Scallop, HemHeight);
            // 71 pieces of 72 make 5112, enough to run past both sides of the page. Each is 2
            // wider than its step, so no gap shows between neighbours.
            for (var i = -EachSide; i <= EachSide; i++)
                Add(new Box(i.IsEven() ? theme.Cloth.One : theme.Cloth.Other, HemHeight / 2) { Position = new(i * Scallop, 0),
                    Size = new(Scallop + 2, HemHeight + 16), Shadow = SoftShadow.Of(8, 0.2f), TakesTouches = false });
        }
    }
}

/// <summary>From one stamp to the next.</summary>
public sealed class SeasonPassProgressComponentView : Row
{
    const float StampSize = 124;

    Tween? hit;

    public SeasonPassProgressComponentView(SeasonTheme theme)
    {
        (Height, Padding, Spacing, Align) = (146, new(22, 0), 18, Align.Centre);
        (Gradient, Radius, Shadow) = (UiStyle.Paper, 44, UiStyle.PanelShadow);
        LevelProgressFill = new(theme.Accent, 52) { Anchor = Anchor.Fill, Height = null };
        // The left stamp stands for a level already reached and keeps its postmark; the right one
        // never gets one.
        CurrentLevelIconView = new(theme, StampSize) { IsReached = true };
        NextLevelIconView = new(theme, StampSize);
        Children.Add([CurrentLevelIconView, new UiNode { Grow = 1, Height = 52, Children = { LevelProgressFill } }, NextLevelIconView]);
    }

    public ProgressBar LevelProgressFill { get; }
    public SeasonPassLevelIconView CurrentLevelIconView { get; }
    public SeasonPassLevelIconView NextLevelIconView { get; }

    /// <summary>
    /// Handed to the particle effect as a callback, so hits may come faster than one punch of 0.15
    /// seconds ends.
    /// </summary>
    public void PlayHit()
    {
        hit?.Kill(complete: true); // or they add up
        hit = LevelProgressFill.PunchScale(0.05f, 0.15f, 0).Unscaled();
    }
}

/// <summary>How a season goes, in three lines.</summary>
public sealed class SeasonPassInfoPopupComponentView : UiNode
{
    readonly PanelFrame frame;

    public SeasonPassInfoPopupComponentView(SeasonTheme theme)
    {
        (Name, Anchor) = ("InfoPopup", Anchor.Fill);
        frame = new(theme.Name, theme.Accent) { Anchor = Anchor.Centre, Width = 940 };
        // The title gives up its growth so that the timer can stand right behind it; the empty
        // node takes the spare width instead. The inserts count on the title being first in the
        // heading.
        frame.TitleText.Grow = 0;
        frame.Heading.Children.Insert(1, TimerText);
        frame.Heading.Children.Insert(2, new UiNode { Grow = 1 });
        frame.Body.Spacing = 22;
        // The place in this list picks the text: the first picture goes with Info.1, the third
        // with Info.3. One more picture needs one more text.
        string[] pictures = [PictureKeys.Jobs, PictureKeys.Box(2), PictureKeys.Letter];
        for (var i = 0; i < pictures.Length; i++)
            frame.Body.Add(new Row
            {
                Height = 190, Padding = new(22, 0, 30, 0), Spacing = 28, Align = Align.Centre, Gradient = UiStyle.Paper, Radius = 32,
                    Shadow = SoftShadow.Of(8, 0.16f),
                Children = { new Picture(pictures[i], 150), new Label(LocalizationService.Localize($"Panel.SeasonPass.Info.{i + 1}"), UiStyle.Dark(42))
                    { Grow = 1, Width = 0, Wraps = true } },
            });
        Shade = new(UiStyle.Shade) { Anchor = Anchor.Fill, Margin = -600 }; // also round a notch
        Children.Add([Shade, frame]);
    }

    public TimePill TimerText { get; } = new("", 32) { Margin = new(8, 0) };
    public ReactiveButton Shade { get; }
    public PushButton CloseButton => frame.CloseButton;

    /// <summary>
    /// Sets the starting values anew each time, because PlayClose leaves the popup at alpha 0 and
    /// its owner then switches it off.
    /// </summary>
    public void PlayOpen()
    {
        (Active, Alpha, frame.Scale) = (true, 0, new(0.85f));
        this.FadeTo(1, 0.15f).Unscaled();
        frame.ScaleTo(1, 0.3f).Ease(Ease.OutBack).Unscaled();
    }

    /// <summary>
    /// Only fades. Switching the view off is left to onClosed; until then it remains active.
    /// </summary>
    public void PlayClose(Action onClosed) => this.FadeTo(0, 0.15f).Unscaled().OnCompleted(onClosed);
}

/*
 * Builds the sheet of one letter as a tree of nodes and offers setters and animations to whoever
 * fills it. The constructor lays photograph, stamp and a column of texts whose last child is the
 * foot with gifts and button. RewardsCount rearranges that foot and may replace
 * GameItemContainerView, so it has to be set before tiles are added. NewsPanelView starts
 * PlayUnfold when a first sheet arrives and PlayPutAway when another takes its place.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.Post;

/// <summary>A letter on its sheet: a photograph taped to it, words, and what came with it.</summary>
public sealed class NewsItemView : Box
{
    /// <summary>
    /// NewsPanelView cuts the papers beneath to the same size and places its close button and
    /// social buttons by it, so a change here moves those too.
    /// </summary>
    public const float PaperWidth = 948, PaperHeight = 1330;

    /// <summary>
    /// Up to 3 gifts share the foot with the button, 4 and 5 get a row of their own, and from 6 on
    /// that row scrolls.
    /// </summary>
    const int MostBesideButton = 3, MostInRow = 5;
    /// <summary>
    /// The photograph is 800 by about 533. Label row, text column and stamp are placed from
    /// PhotoHeight and move along with it.
    /// </summary>
    const float PhotoWidth = 800, PhotoHeight = PhotoWidth / 1.5f, Side = 76, ShelfHeight = 134;

    static readonly Rgba Ink = Rgba.Of(0x3B3F5C), Pale = Rgba.Of(0x8A7F78);

    /// <summary>
    /// Kept because RewardsCount inserts a row into the column and lowers the foot.
    /// </summary>
    readonly Column letter;
    readonly Row foot;
    readonly ShopBadgeView newLabel = new();
    readonly AlertBadge newsNotification = new() { Position = new(34, 4), Active = false }, claimNotification = new() { Active = false };

    public NewsItemView() : base(Paper(1), 18)
    {
        Name = "Sheet";
        (Anchor, Position, Size, Shadow) = (Anchor.Top, new(0, 96), new(PaperWidth, PaperHeight), SoftShadow.Of(28, 0.4f));
        // Later children are drawn over earlier ones, so the stamp lies on the photograph.
        Add(Photo());
        Add(Stamp());
        foot = new() { Height = 196, Spacing = 30, Align = Align.Centre, Justify = Align.Centre, Children = { GameItemContainerView, Action } };
        // The top margin is 62 + 533 + 74, about 669, which begins the text 74 below the
        // photograph. The scrolling text has Grow and no height of its own, so it gives way when
        // the gifts need a row. The foot must stay the last child, because RewardsCount counts
        // back from the end.
        letter = Add(new Column
        {
            Anchor = Anchor.Fill, Margin = new(Side, 62 + PhotoHeight + 74, Side, 44), Spacing = 14,
            Children = { HeaderText, new Row { Spacing = 20, Children = { SubHeaderText, PageText } },
                new Box(Rgba.Of(0xD9CDB8), 2) { Height = 4, Margin = new(0, 10, 0, 12) }, new Scroll(ContentText) { Grow = 1, Height = 0 }, foot },
        });
        // Starts at about 551, some 44 above the photograph's lower edge, and is added late so
        // that it lies on top.
        Add(new Row { Position = new(Side - 24, PhotoHeight + 18), Spacing = 12, Align = Align.Centre, Children = { newLabel, TimerView } });
        PageText.Add(newsNotification);
        Action.Add(claimNotification);
    }

    public Picture NewsImage { get; } = new() { Anchor = Anchor.Fill, Margin = 16, Aspect = 0 };

    /// <summary>Letters from afar may have long ones.</summary>
    public LoopingTextView HeaderText { get; } = new("", new TextStyle(66) { Color = Ink });
    public Label SubHeaderText { get; } = new("", new TextStyle(36) { Color = Pale }) { Grow = 1, Width = 0 };

    /// <summary>Which letter of how many it is.</summary>
    public Label PageText { get; } = new("", new TextStyle(36) { Color = Pale });
    public Label ContentText { get; } = new("", new TextStyle(44) { Color = Ink, Font = FontFace.Medium, LineSpacing = 1.22f }) { Wraps = true };

    /// <summary>It has not been laid aside yet.</summary>
    public bool IsNew { set => newLabel.Show(value ? LocalizationService.Localize("Label.New") : "", UiStyle.Red); }

    /// <summary>How long it lies here.</summary>
    public TimePill TimerView { get; } = new("", 32) { Active = false };
    /// <summary>
    /// Don't keep a reference from before RewardsCount was set, as the setter can exchange it.
    /// </summary>
    public GameItemContainerView GameItemContainerView { get; private set; } =
        new() { MaxScalingType = GameItemStepScalingType.L, MaxRows = 1, Rotation = new(0, 0, -4) };
    public PushButton Action { get; } = new("") { Name = "Action", Height = 132, Face = { TextStyle = UiStyle.Bright(54) } };

    /// <summary>So many others are still sealed.</summary>
    public int UnreadOthers { set => (newsNotification.Text, newsNotification.Active) = ($"{value}", value > 0); }

    /// <summary>It has been laid aside with its gift.</summary>
    public bool IsReadAndHasRewardToClaim { set => claimNotification.Active = value; }

    /// <summary>Gives what came with it its room: beside the button, or, if it is too much for that, above it.</summary>
    public int RewardsCount
    {
        // Set it once for a sheet: above 3, each call inserts another container.
        set
        {
            // False for 0 as well, where the button stands alone at a width of 440.
            var isBesideButton = value is > 0 and <= MostBesideButton;
            GameItemContainerView.Active = isBesideButton;
            // One gift gets 214, two get 286 and three get 446. The last width also falls to other
            // counts, but there this container is hidden.
            GameItemContainerView.Width = value switch { 1 => 214, 2 => 286, _ => 446 };
            (Action.Grow, Action.Width) = isBesideButton ? (1, 0) : (0, 440);
            if (value <= MostBesideButton) return;
            // The foot holds just the button now, so it shrinks from 196 to 132 and leaves the
            // rest to the text.
            foot.Height = Action.Height;
            // The first container stays in the foot, inactive. From here on the property means the
            // new one.
            GameItemContainerView = new() { MaxScalingType = GameItemStepScalingType.S, MaxRows = 1 };
            // The column has five children, so the index is 4 and the gifts land directly above
            // the foot.
            letter.Children.Insert(letter.Children.Count - 1, value <= MostInRow ? GameItemContainerView : Shelf(GameItemContainerView));
        }
    }

    /// <summary>
    /// The term is a localisation key, not finished text. Leaving out the icon removes one set
    /// earlier, which matters when the same button changes its task.
    /// </summary>
    public void SetAction(string term, ButtonStyle style, string? icon = null)
    {
        Action.Face.ButtonStyle = style;
        Action.Icon = icon;
        Action.Text = LocalizationService.Localize(term);
    }

    /// <summary>It comes off its tape.</summary>
    public void PlayClaimed()
    {
        // Looks up the container at the time of the call, so it also finds tiles that lie in the
        // upper row.
        foreach (var tile in GameItemContainerView.GetAll<GameItemView>()) tile.PlayClaimed(0.3f);
        GameItemContainerView.PunchRotation(new(0, 0, 14), 0.5f).Unscaled();
    }

    /// <summary>Comes out of its envelope.</summary>
    public void PlayUnfold()
    {
        // The squeezed height must be set before the tween starts, as that is where it sets out
        // from. OutBack carries it a little beyond full size before it settles.
        Scale = new(1, 0.25f);
        this.ScaleTo(Vector2.One, 0.45f).Ease(Ease.OutBack).Unscaled();
    }

    /// <summary>To the back of the heap, in an arc, and gone.</summary>
    /// <param name="side">1 to the right, -1 to the left.</param>
    public void PlayPutAway(int side)
    {
        // NextSheet tells by this that a sheet is already leaving, and does not send it off a
        // second time.
        Touchable = false;
        // Out to 820 in 0.18 s, then behind its siblings by going to index 0, and back to the
        // middle in 0.17 s. The change of place has to happen between the two moves, or the sheet
        // would slide back over the new one.
        new Sequence()
            .Append(this.MoveXTo(side * 820, 0.18f).Ease(Ease.OutQuad)).Join(this.RotateTo(new(0, 0, side * 7), 0.18f))
            .Call(() => Parent?.Children.Insert(0, this))
            .Append(this.MoveXTo(0, 0.17f).Ease(Ease.InQuad)).Join(this.RotateTo(new(0, 0, side * 2), 0.17f))
            .Call(Destroy).Unscaled().TieTo(this);
    }

    /// <param name="light">Those below lie in the shade.</param>
    internal static FourCornerColor Paper(float light) => FourCornerColor.Vertical(Dim(0xFFFDF5, light), Dim(0xF6ECD9, light));

    /// <summary>
    /// A light of 1 gives the colour itself and 0 gives black.
    /// </summary>
    static Rgba Dim(uint colour, float light) => Rgba.Lerp(Rgba.Black, Rgba.Of(colour), light);

    /// <summary>Can be pulled out from under the paper's edge.</summary>
    static UiNode Shelf(UiNode gifts)
    {
        // The fade at the right end takes the lower colour of the sheet, so that gifts seem to
        // vanish under the paper. It lets touches through, and the row can still be dragged there.
        var paper = Paper(1).BottomLeft;
        return new()
        {
            Height = ShelfHeight,
            Children =
            {
                new Scroll(gifts, isHorizontal: true) { Anchor = Anchor.Fill },
                new Box(FourCornerColor.Horizontal(paper.Fade(0), paper)) { Anchor = Anchor.FillRight, Width = 90, TakesTouches = false },
            },
        };
    }

    /// <summary>
    /// Takes NewsImage in as its child, so a new picture key shows up here without further work.
    /// </summary>
    Box Photo()
    {
        var photo = new Box(Rgba.White, 8)
        {
            Anchor = Anchor.Top, Position = new(-14, 62), Size = new(PhotoWidth, PhotoHeight), Rotation = new(0, 0, -1.6f), Shadow = SoftShadow.Of(14, 0.3f),
            TakesTouches = false, Children = { NewsImage },
        };
        // Tape is given the middle of the strip and subtracts half of its 136 by 44. From (40, 12)
        // it gets the position (-28, -10), which reaches over the photograph's edge.
        Tape(photo, new(40, 12));
        Tape(photo, new(PhotoWidth - 30, PhotoHeight - 14));
        return photo;
    }

    /// <summary>A strip of yellow tape over a corner.</summary>
    static void Tape(UiNode on, Vector2 at) =>
        on.Add(new Box(FourCornerColor.Vertical(Rgba.Of(0xFFE9A8, 0.9f), Rgba.Of(0xF7D77E, 0.9f)), 3)
            { Position = at - new Vector2(68, 22), Size = new(136, 44), Rotation = new(0, 0, -38), TakesTouches = false });

    /// <summary>
    /// The same for every letter. It begins 124 above the photograph's lower edge and so covers
    /// part of it.
    /// </summary>
    static StampView Stamp() => new(172, FourCornerColor.Of(0x7CCBC2, 0x3F9A98))
    {
        Anchor = Anchor.TopRight, Position = new(-34, 62 + PhotoHeight - 124), Rotation = new(0, 0, 5),
        Children =
        {
            new Picture(PictureKeys.Speaker("Kito", "Happy")) { Anchor = Anchor.Fill, Margin = new(26, 28, 26, 24) },
            new Picture("Flat.Postmark", 150) { Position = new(-74, 74), Rotation = new(0, 0, 172), Tint = Rgba.Of(0x2B3354, 0.72f) },
        },
    };
}

/*
 * Builds the whole screen for one letter in its constructor: a dark veil, a desk in the middle,
 * two tilted sheets, and the paper with its photo, stamp, texts, gift and button. Children added
 * later lie on top, so the order of the Add calls is the layering. Nothing is refreshed
 * afterwards: another page, or a gift that has been claimed, needs a new view. Taps are not
 * handled here either; the owner subscribes to Action and CloseButton.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Post;

/// <param name="Picture">Stuck on the paper like a photograph.</param>
/// <param name="Gift">Null for none.</param>
public sealed record Letter(string Header, string SubHeader, string Text, string Picture, PrizeFace? Gift = null, bool IsRead = false);

/// <summary>The post: one letter at a time on its paper, and below it the whole bundle.</summary>
public sealed class LetterView : UiNode
{
    /// <summary>
    /// PhotoHeight comes to about 533; the photo, the stamp and the column of texts are all placed
    /// by it.
    /// </summary>
    const float PaperWidth = 948, PaperHeight = 1330, PhotoWidth = 800, PhotoHeight = PhotoWidth / 1.5f;

    static readonly Rgba Ink = Rgba.Of(0x3B3F5C), Pale = Rgba.Of(0x8A7F78);

    public LetterView(IReadOnlyList<Letter> letters, int page)
    {
        Anchor = Anchor.Fill;
        // Pages count from 0 and have to lie within the list; an empty list throws here.
        var letter = letters[page];
        Add(new Box(FourCornerColor.Vertical(Rgba.Of(0x1A2448, 0.6f), Rgba.Of(0x1A2448, 0.86f))) { Anchor = Anchor.Fill });
        // The paper takes 96 to 1426 of these 1800, which leaves the lowest part free for the
        // bundle.
        var desk = Add(new UiNode { Anchor = Anchor.Centre, Size = new(1080, 1800) });

        // The next letters lie under it.
        desk.Add(Paper(2.6f, 0.9f));
        desk.Add(Paper(-1.8f, 0.95f));
        var paper = desk.Add(Paper(0, 1));
        paper.Add(Photo(letter.Picture));
        paper.Add(Stamp());
        // 62 is the photo's top and 74 the gap beneath it, so the texts begin at about 669. Photo
        // and Stamp repeat the 62: change all three together.
        paper.Add(new Column
        {
            Anchor = Anchor.FillTop, Position = new(0, 62 + PhotoHeight + 74), Margin = new(76, 0), Spacing = 14,
            Children =
            {
                new Label(letter.Header, new TextStyle(66) { Color = Ink }),
                new Label(letter.SubHeader, new TextStyle(36) { Color = Pale }),
                new Box(Rgba.Of(0xD9CDB8), 2) { Height = 4, Margin = new(0, 10, 0, 12) },
                new Label(letter.Text, new TextStyle(44) { Color = Ink, Font = FontFace.Medium, LineSpacing = 1.22f }) { Wraps = true },
            },
        });
        if (letter.Gift is { } gift)
        {
            var tile = paper.Add(new GameItemView(gift.Icon, gift.Rarity, 190) { Anchor = Anchor.BottomLeft, Margin = new(84, 0, 0, 56), Text = gift.Amount,
                ShowOuterGlow = true, Rotation = new(0, 0, -5) });
            Tape(tile, new(95, 2), 62);
        }
        // A gift decides first, then the page: of three letters without gifts, the first two offer
        // the next one and the last offers to close. With a gift the button moves to the right,
        // where its left edge is at 948 - 76 - 520 = 352, clear of the tile that ends at 84 + 190
        // = 274.
        Action = paper.Add(new PushButton(LocalizationService.Localize(letter.Gift is not null ? "Label.Claim" : page + 1 < letters.Count ? "Panel.News.Next"
            : "Label.Close"), letter.Gift is null ? ButtonStyle.Blue : ButtonStyle.Green)
        {
            Anchor = letter.Gift is null ? Anchor.Bottom : Anchor.BottomRight, Margin = new(0, 0, letter.Gift is null ? 0 : 76, 0), Position = new(0, -74),
                Size = new(letter.Gift is null ? 440 : 520, 132), Face = { TextStyle = UiStyle.Bright(54) },
        });
        CloseButton = paper.Add(PushButton.Close());
        (CloseButton.Anchor, CloseButton.Position) = (Anchor.TopRight, new(22, -22));
        desk.Add(new Bundle(letters, page) { Anchor = Anchor.Bottom });
    }

    public PushButton Action { get; }
    public PushButton CloseButton { get; }

    static Box Paper(float turn, float light) => new(FourCornerColor.Vertical(Dim(0xFFFDF5, light), Dim(0xF6ECD9, light)), 18)
    {
        Anchor = Anchor.Top, Position = new(0, 96), Size = new(PaperWidth, PaperHeight), Rotation = new(0, 0, turn), Shadow = SoftShadow.Of(28, 0.4f),
    };

    static UiNode Photo(string picture)
    {
        var photo = new Box(Rgba.White, 8)
        {
            Anchor = Anchor.Top, Position = new(-14, 62), Size = new(PhotoWidth, PhotoHeight), Rotation = new(0, 0, -1.6f), Shadow = SoftShadow.Of(14, 0.3f),
                TakesTouches = false,
            Children = { new Picture(picture) { Anchor = Anchor.Fill, Margin = 16, Aspect = 0 } },
        };
        // Tape takes the middle of the strip and subtracts half of its 136 by 44, so this one
        // begins at -28, -10 and sticks out over the corner.
        Tape(photo, new(40, 12), -38);
        Tape(photo, new(PhotoWidth - 30, PhotoHeight - 14), -38);
        return photo;
    }

    /// <summary>A strip of yellow tape over a corner.</summary>
    static void Tape(UiNode on, System.Numerics.Vector2 at, float turn) =>
        on.Add(new Box(FourCornerColor.Vertical(Rgba.Of(0xFFE9A8, 0.9f), Rgba.Of(0xF7D77E, 0.9f)), 3) { Position = at - new System.Numerics.Vector2(68, 22),
            Size = new(136, 44), Rotation = new(0, 0, turn), TakesTouches = false });

    /// <summary>
    /// Begins 124 above the photo's lower edge and is added after the photo, so it overlaps the
    /// picture.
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

    /// <summary>
    /// A light of 1 keeps the colour, 0.9 mixes in a tenth of black: the deeper a sheet lies, the
    /// darker it is.
    /// </summary>
    static Rgba Dim(uint colour, float light) => Rgba.Lerp(Rgba.Black, Rgba.Of(colour), light);
}

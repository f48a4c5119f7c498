using System.Numerics;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Engine.Interface;

/// <summary>
/// A text, with tags for colours, inline pictures and links. Where it gets less room than it needs it becomes smaller,
/// so that longer languages fit, too.
/// </summary>
public class Label : Graphic
{
    /// <summary>A text shrinks at most to this; then it sticks out.</summary>
    const float Smallest = 0.5f;

    /// <summary>And to this before a word is cut that is longer than a line.</summary>
    const float SmallestWhole = 0.75f;

    const float ItalicSlant = 0.2f;

    readonly TextLayout layout = new();
    char[] letters = [];
    int length;
    string? text = "";
    bool isRead;
    (Vector2 Room, float Scale) fit = (new(float.NaN), 1);

    public Label() { }

    public Label(string text, TextStyle? style = null)
    {
        Text = text;
        if (style is not null) Style = style;
    }

    /// <summary>After each change of what it says.</summary>
    public event Action? TextChanged;

    public string Text
    {
        get => text ??= new(letters, 0, length);
        set
        {
            if (Write(value)) text = value;
        }
    }

    /// <summary>What can be read, without tags.</summary>
    public string PlainText
    {
        get
        {
            Read();
            return string.Concat(layout.Letters.ToArray().Where(letter => letter.Sprite is null).Select(letter => char.ConvertFromUtf32(letter.Code)));
        }
    }

    public TextStyle Style
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Forget();
        }
    } = TextStyle.Default;

    public Align Align { get; set; }
    public Align VerticalAlign { get; set; } = Align.Centre;

    /// <summary>Breaks lines at the node's width.</summary>
    public bool Wraps
    {
        get;
        set
        {
            field = value;
            Forget();
        }
    }

    /// <summary>Becomes smaller where it does not fit.</summary>
    public bool Shrinks
    {
        get;
        set
        {
            field = value;
            Forget();
        }
    } = true;

    /// <summary>Only so many letters show, from the first; the others keep their room.</summary>
    public int VisibleCharacters { get; set; } = int.MaxValue;

    /// <summary>Width on one line, or of its longest line.</summary>
    public float PreferredWidth
    {
        get
        {
            Read();
            layout.Wrap(float.PositiveInfinity);
            return layout.Size.X;
        }
    }

    /// <summary>How much smaller than in its style the text is shown, as the node has no more room.</summary>
    public float Shrinkage => Fit(Size).Scale;

    /// <summary>Whether it is too long for its room even so.</summary>
    public bool SticksOut => Shrinkage * layout.Size is var used && (used.X > Size.X + 1 || Wraps && used.Y > Size.Y + 1);

    /// <summary>Number of letters and inline pictures.</summary>
    public int CharacterCount
    {
        get
        {
            Read();
            return layout.Letters.Length;
        }
    }

    /// <summary>Shows the letters of a buffer, without a new string. Spaces at the end take no room.</summary>
    public void SetText(ReadOnlySpan<char> value) => Write(value);

    /// <summary>Target of the link at a point of the window, or null.</summary>
    public string? LinkAt(Vector2 window)
    {
        var (scale, corner) = Fit(Size);
        var point = (FromWindow(window) - corner) / scale;
        foreach (var line in layout.Lines)
            if (point.Y >= line.Top && point.Y < line.Top + line.Height)
                return layout.LetterAt(point with { X = point.X - Indent(line, scale, Size.X) }) is var letter and >= 0 ? layout.Letters[letter].Link : null;
        return null;
    }

    protected override float MeasureWidth() => PreferredWidth;

    protected override float MeasureHeight(float width)
    {
        Read();
        layout.Wrap(Wraps ? width : float.PositiveInfinity);
        return layout.Size.Y;
    }

    protected override void Paint(UiPainter painter, Vector2 size)
    {
        if (length == 0 || VisibleCharacters <= 0) return;
        var masked = painter.State;
        if (IgnoresMasks) painter.IgnoreMasks();
        var (scale, corner) = Fit(size);
        var isPlain = Gradient == Gradient.TopLeft;
        var hasMore = false;
        foreach (ref readonly var line in layout.Lines)
        {
            var start = corner + new Vector2(Indent(line, scale, size.X) * scale, 0);
            for (var i = line.Start; i < line.End && i < VisibleCharacters; i++)
            {
                ref readonly var letter = ref layout.Letters[i];
                hasMore |= letter.Sprite is not null || (letter.Marks & LetterMarks.Underline) != 0;
                if (letter.Code <= ' ') continue;
                var fill = Blend(isPlain ? Gradient : Part(Gradient, letter), ColorOf(letter));
                var slant = (letter.Marks & LetterMarks.Italic) != 0 ? ItalicSlant : 0;
                painter.Letter(letter.Code, start + new Vector2(letter.X, letter.Y) * scale, letter.Size * scale, slant, fill, Style);
            }
        }
        // After the letters, which are drawn together.
        if (hasMore) PaintSpritesAndLines(painter, corner, scale, size.X);
        painter.State = masked;
    }

    void PaintSpritesAndLines(UiPainter painter, Vector2 corner, float scale, float width)
    {
        var font = FontMetrics.Of(Style.Font);
        foreach (ref readonly var line in layout.Lines)
        {
            var start = corner + new Vector2(Indent(line, scale, width) * scale, 0);
            for (var i = line.Start; i < line.End && i < VisibleCharacters; i++)
            {
                ref readonly var letter = ref layout.Letters[i];
                var pen = start + new Vector2(letter.X, letter.Y) * scale;
                var side = letter.Advance * scale;
                if (letter.Sprite is not null)
                    painter.Picture(letter.Sprite, new(pen.X, pen.Y - (letter.Size * font.CapHeight * scale + side) / 2, side, side),
                        (letter.Color.A > 0 ? letter.Color : Style.Color).Fade(Tint.A));
                if ((letter.Marks & LetterMarks.Underline) != 0)
                    painter.Shape(new(pen.X, pen.Y + letter.Size * scale * 0.1f, side + 0.5f, letter.Size * scale * 0.07f), Blend(Gradient, ColorOf(letter)));
            }
        }
    }

    /// <summary>How much smaller the text must be, and where its left top corner lies then.</summary>
    (float Scale, Vector2 Corner) Fit(Vector2 room)
    {
        Read();
        if (fit.Room != room) fit = (room, ScaleFor(room));
        var scale = fit.Scale;
        layout.Wrap(Wraps ? room.X / scale : float.PositiveInfinity);
        return (scale, new(0, (room.Y - layout.Size.Y * scale) * VerticalAlign.Share()));
    }

    float ScaleFor(Vector2 room)
    {
        layout.Wrap(Wraps ? room.X : float.PositiveInfinity);
        if (!Shrinks) return 1;
        if (!Wraps) return layout.Size.X > room.X ? MathF.Max(Smallest, room.X / layout.Size.X) : 1;
        var scale = 1f;
        while (scale > Smallest && (layout.Size.Y * scale > room.Y + 0.5f || layout.Size.X * scale > room.X + 0.5f)
            || scale > SmallestWhole && layout.CutsWords)
        {
            scale -= 0.05f;
            layout.Wrap(room.X / scale);
        }
        return scale;
    }

    /// <summary>Before the first letter of a line, in the text's own measure.</summary>
    float Indent(in TextLayout.Line line, float scale, float width) => (width / scale - line.Width) * Align.Share();

    FourCornerColor Part(in FourCornerColor whole, in Letter letter)
    {
        var font = FontMetrics.Of(Style.Font);
        float left = letter.X / layout.Size.X, right = (letter.X + letter.Advance) / layout.Size.X;
        float top = (letter.Y - letter.Size * font.Ascent) / layout.Size.Y, bottom = (letter.Y + letter.Size * font.Descent) / layout.Size.Y;
        return new(whole.At(left, top), whole.At(right, top), whole.At(left, bottom), whole.At(right, bottom));
    }

    Rgba ColorOf(in Letter letter) => Tint.Times(letter.Color.A > 0 ? letter.Color : Style.Color);

    bool Write(ReadOnlySpan<char> value)
    {
        if (value.SequenceEqual(letters.AsSpan(0, length))) return false;
        if (letters.Length < value.Length) letters = new char[Math.Max(16, value.Length)];
        value.CopyTo(letters);
        length = value.Length;
        text = null;
        Forget();
        TextChanged?.Invoke();
        return true;
    }

    void Forget()
    {
        isRead = false;
        fit.Room = new(float.NaN);
        InvalidateLayout();
    }

    void Read()
    {
        if (isRead) return;
        layout.Read(letters.AsSpan(0, length), Style);
        isRead = true;
    }
}

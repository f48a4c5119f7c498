using System.Numerics;
using System.Runtime.InteropServices;

namespace Dazidiro.Engine.Interface;

/// <summary>The letters of a text in their places, line by line. Reused, so that a changing text allocates nothing.</summary>
sealed class TextLayout
{
    const string NeverFirst = "、。，．！？：；）」』】ーっゃゅょッャュョ"; // on a line

    readonly RichText reader = new();
    readonly List<Letter> letters = [];
    readonly List<Line> lines = [];
    TextStyle style = TextStyle.Default;
    float wrappedAt = float.NaN;

    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(letters);
    public ReadOnlySpan<Line> Lines => CollectionsMarshal.AsSpan(lines);

    /// <summary>Of the widest line, spaces at its end left out, and of all lines together.</summary>
    public Vector2 Size { get; private set; }

    public void Read(ReadOnlySpan<char> text, TextStyle newStyle)
    {
        style = newStyle;
        reader.Read(text, style, letters);
        wrappedAt = float.NaN;
    }

    /// <summary>Breaks lines so that none is wider, if its words allow.</summary>
    public void Wrap(float width)
    {
        if (width == wrappedAt) return;
        wrappedAt = width;
        lines.Clear();
        var text = CollectionsMarshal.AsSpan(letters);
        var (start, widest, top) = (0, 0f, 0f);
        do
        {
            var line = Break(text, start, width);
            Place(text, ref line, top);
            lines.Add(line);
            (widest, top, start) = (MathF.Max(widest, line.Width), top + line.Height, line.End);
        }
        while (start < text.Length);
        Size = new(widest, top);
    }

    /// <summary>Number of the letter at a point; -1 if there is none.</summary>
    public int LetterAt(Vector2 point)
    {
        foreach (var line in Lines)
            if (point.Y >= line.Top && point.Y < line.Top + line.Height)
                for (var i = line.Start; i < line.End; i++)
                    if (point.X >= letters[i].X && point.X < letters[i].X + letters[i].Advance)
                        return i;
        return -1;
    }

    static Line Break(ReadOnlySpan<Letter> text, int start, float width)
    {
        var (x, end) = (0f, start);
        for (var i = start; i < text.Length; i++)
        {
            ref readonly var letter = ref text[i];
            if (letter.Code == '\n') return new(start, i + 1);
            x += letter.Advance;
            // Half a hundredth for the rounding of sums; spaces may stick out.
            if (x > width + 0.005f && !IsSpace(letter) && i > start) return new(start, end > start ? end : i);
            if (CanBreakAfter(text, i)) end = i + 1;
        }
        return new(start, text.Length);
    }

    static bool CanBreakAfter(ReadOnlySpan<Letter> text, int i)
    {
        if ((text[i].Marks & LetterMarks.NoBreak) != 0 && i + 1 < text.Length && (text[i + 1].Marks & LetterMarks.NoBreak) != 0) return false;
        if (IsIdeograph(text[i])) return i + 1 < text.Length && !NeverFirst.Contains((char)text[i + 1].Code);
        return IsSpace(text[i]) || text[i].Code == '-' && i > 0 && !IsSpace(text[i - 1]);
    }

    /// <summary>Chinese and Japanese have no spaces between words.</summary>
    static bool IsIdeograph(in Letter letter) => letter.Code is >= 0x2E80 and < 0xAC00;

    static bool IsSpace(in Letter letter) => letter.Code == ' ' && letter.Sprite is null;

    void Place(Span<Letter> text, ref Line line, float top)
    {
        var font = FontMetrics.Of(style.Font);
        var (x, size) = (0f, line.Start == line.End || text[line.Start].Code == '\n' ? style.Size : 0);
        for (var i = line.Start; i < line.End; i++) size = MathF.Max(size, text[i].Size);
        line.Top = top;
        line.Height = size * font.LineHeight * style.LineSpacing;
        var baseline = top + line.Height / 2 + size * (font.Ascent - font.Descent) / 2;
        for (var i = line.Start; i < line.End; i++)
        {
            ref var letter = ref text[i];
            letter.X = x;
            letter.Y = baseline - letter.Raised;
            x += letter.Advance;
            // Numbers come padded with spaces: they must not push the others aside.
            if (!IsSpace(letter)) line.Width = x;
        }
    }

    public struct Line(int start, int end)
    {
        public readonly int Start = start, End = end;
        public float Width, Top, Height;
    }
}

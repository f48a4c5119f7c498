using System.Numerics;
using System.Runtime.InteropServices;

namespace Dazidiro.Engine.Interface;

/// <summary>The letters of a text in their places, line by line. Reused, so that a changing text allocates nothing.</summary>
sealed class TextLayout
{
    // On a line: closing signs, the small and the long letters of Japanese, a space that holds together, and what some languages write behind one.
    const string NeverFirst = "\u00A0、。，．！？：；）」』】〉》・ーゝ々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ!?:;»–—";
    const string NeverLast = "（「『【〈《";
    const string CutBehind = "/\\_@"; // in paths and addresses
    const string Prefixes = "おご"; // of Japanese nouns

    /// <summary>Where a phrase ends, a line may end early, from this share of its width on.</summary>
    const float LongEnough = 0.5f;

    readonly RichText reader = new();
    readonly List<Letter> letters = [];
    readonly List<Line> lines = [];
    TextStyle style = TextStyle.Default;
    float wrappedAt = float.NaN;

    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(letters);
    public ReadOnlySpan<Line> Lines => CollectionsMarshal.AsSpan(lines);

    /// <summary>Of the widest line, spaces at its end left out, and of all lines together.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>Whether a line ends inside a word, as that one is longer than a line.</summary>
    public bool CutsWords { get; private set; }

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
        CutsWords = false;
        var text = CollectionsMarshal.AsSpan(letters);
        var (start, widest, top) = (0, 0f, 0f);
        do
        {
            var line = Break(text, start, width);
            Place(text, ref line, top);
            lines.Add(line);
            (widest, top, start) = (MathF.Max(widest, line.Width), top + line.Height, line.End);
            CutsWords |= start < text.Length && IsLetter(text[start - 1]) && !IsSpace(text[start])
                && !IsIdeograph(text[start - 1]);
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
        var (x, end, phrase, phraseWidth) = (0f, start, start, 0f);
        for (var i = start; i < text.Length; i++)
        {
            ref readonly var letter = ref text[i];
            if (letter.Code == '\n') return new(start, i + 1);
            x += letter.Advance;
            // Half a hundredth for the rounding of sums; spaces may stick out.
            if (x > width + 0.005f && !IsSpace(letter) && i > start)
                return new(start, phraseWidth > width * LongEnough ? phrase : end > start ? end : CutWord(text, start, i));
            if (!CanBreakAfter(text, i)) continue;
            end = i + 1;
            if (EndsPhrase(text, i)) (phrase, phraseWidth) = (end, x);
        }
        return new(start, text.Length);
    }

    static bool CanBreakAfter(ReadOnlySpan<Letter> text, int i)
    {
        if (i + 1 < text.Length)
        {
            if ((text[i].Marks & text[i + 1].Marks & LetterMarks.NoBreak) != 0) return false;
            if ((IsIdeograph(text[i]) || IsSpace(text[i])) && Is(text[i + 1], NeverFirst)) return false;
        }
        if (IsIdeograph(text[i])) return i + 1 < text.Length && !Is(text[i], NeverLast);
        return IsSpace(text[i]) || text[i].Code == '-' && i > 0 && !IsSpace(text[i - 1]);
    }

    /// <summary>
    /// Chinese and Japanese have no spaces between words. In Japanese most phrases end in hiragana, and the next begins with
    /// something else. を ends one wherever it stands.
    /// </summary>
    static bool EndsPhrase(ReadOnlySpan<Letter> text, int i)
    {
        if (!IsLetter(text[i]) || text[i].Code == 'を') return true;
        if (IsHiragana(text[i + 1])) return Is(text[i + 1], Prefixes) && i + 2 < text.Length && !IsHiragana(text[i + 2]);
        return IsHiragana(text[i]) ? !Is(text[i], Prefixes) : IsKatakana(text[i]) != IsKatakana(text[i + 1]);
    }

    static int CutWord(ReadOnlySpan<Letter> text, int start, int end)
    {
        for (var i = end; i > start + 1; i--)
            if (Is(text[i - 1], CutBehind))
                return i;
        return end;
    }

    static bool IsIdeograph(in Letter letter) => letter.Code is >= 0x2E80 and < 0xAC00 or >= 0xFF00 and < 0xFF61;
    static bool IsHiragana(in Letter letter) => letter.Code is >= 0x3041 and < 0x30A0;
    static bool IsKatakana(in Letter letter) => letter.Code is >= 0x30A0 and < 0x3100;
    static bool IsLetter(in Letter letter) => letter.Code < 0x10000 && char.IsLetter((char)letter.Code);
    static bool IsSpace(in Letter letter) => letter.Code == ' ' && letter.Sprite is null;
    static bool Is(in Letter letter, string signs) => letter.Code < 0x10000 && signs.Contains((char)letter.Code);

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

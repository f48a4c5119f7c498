/*
 * Turns a string with tags into a flat list of letters, each carrying the size, colour, link and
 * marks that hold at its place. Read walks the text once: a tag that ReadTag accepts changes the
 * state of open tags or adds a letter itself, and the rest become letters through Mark, which
 * stamps that state on them. The state lives in fields that Read resets first, so one reader
 * handles one text at a time. TextLayout sets X and Y afterwards.
 */
using System.Globalization;
using System.Text;

namespace Dazidiro.Engine.Interface;

/// <summary>
/// Reads text with tags: color, sprite, link, u, i, nobr, size, voffset, br. Tags nest; one that is not known is text.
/// Reading the same text again allocates nothing.
/// </summary>
sealed class RichText
{
    /// <summary>Inline pictures are a little higher than capitals.</summary>
    const float SpriteSize = 1.15f;

    // The few names and addresses in use, so that a counter with an icon makes no new strings.
    static readonly HashSet<string> Names = [];

    /// <summary>
    /// Used as stacks: an opening tag adds a value, its closing tag drops the last, and the last
    /// one is in force.
    /// </summary>
    readonly List<Rgba> colors = [];
    readonly List<float> sizes = [], raises = [];
    readonly List<string> links = [];
    int underlines, italics, noBreaks;

    public void Read(ReadOnlySpan<char> text, TextStyle style, List<Letter> letters)
    {
        letters.Clear();
        colors.Clear();
        sizes.Clear();
        raises.Clear();
        links.Clear();
        underlines = italics = noBreaks = 0;
        var font = FontMetrics.Of(style.Font);
        while (text.Length > 0)
        {
            // When ReadTag refuses, only the '<' becomes a letter here and the loop goes on behind
            // it, so "<3 or <b>" stays readable as written.
            if (text[0] == '<' && text.IndexOf('>') is var end and > 0 && ReadTag(text[1..end], style, letters))
            {
                text = text[(end + 1)..];
                continue;
            }
            // A lone surrogate yields the replacement character and a length of 1, so the loop
            // still moves on.
            Rune.DecodeFromUtf16(text, out var rune, out var length);
            text = text[length..];
            // Dropped so that "\r\n" makes one line break.
            if (rune.Value == '\r') continue;
            var letter = Mark(new() { Code = rune.Value }, style);
            letter.Advance = rune.Value == '\n' ? 0 : font.Advance(rune.Value) * letter.Size;
            letters.Add(letter);
        }
    }

    Letter Mark(Letter letter, TextStyle style)
    {
        letter.Size = sizes.Count > 0 ? sizes[^1] : style.Size;
        letter.Raised = raises.Count > 0 ? raises[^1] : 0;
        letter.Link = links.Count > 0 ? links[^1] : null;
        letter.Color = colors.Count > 0 ? colors[^1] : default;
        letter.Marks = (underlines > 0 ? LetterMarks.Underline : 0) | (italics > 0 ? LetterMarks.Italic : 0) | (noBreaks > 0 ? LetterMarks.NoBreak : 0);
        return letter;
    }

    bool ReadTag(ReadOnlySpan<char> tag, TextStyle style, List<Letter> letters)
    {
        // The name ends at the first '=' or space. "color=#FF8800" gives a value, while in "sprite
        // name=..." a space follows the name, so the value stays empty and Attribute finds the
        // parts.
        var name = tag[..(tag.IndexOfAny('=', ' ') is var end and >= 0 ? end : tag.Length)];
        var value = tag.Length > name.Length && tag[name.Length] == '=' ? tag[(name.Length + 1)..].Trim('"') : default;
        switch (name)
        {
            // A value that cannot be read fails the guard and falls to the default, so the tag is
            // shown as text.
            case "color" when TryColor(value, out var color):
                colors.Add(color);
                return true;
            case "/color":
                return Pop(colors);
            case "size" when TryLength(value, style.Size, out var size):
                sizes.Add(size);
                return true;
            case "/size":
                return Pop(sizes);
            case "voffset" when TryLength(value, style.Size, out var raise):
                raises.Add(raise);
                return true;
            case "/voffset":
                return Pop(raises);
            case "link":
                links.Add(Known(value));
                return true;
            case "/link":
                return Pop(links);
            case "u":
                underlines++;
                return true;
            case "/u":
                underlines--;
                return true;
            case "i":
                italics++;
                return true;
            case "/i":
                italics--;
                return true;
            case "nobr":
                noBreaks++;
                return true;
            case "/nobr":
                noBreaks--;
                return true;
            case "br":
                letters.Add(Mark(new() { Code = '\n' }, style));
                return true;
            case "sprite":
                // The code is a space, but layout tests Sprite too, so a picture is not treated as
                // a space at the end of a line.
                var sprite = Mark(new() { Code = ' ' }, style);
                sprite.Sprite = Known(Attribute(tag, "name=\""));
                if (TryColor(Attribute(tag, "color=\""), out var tint)) sprite.Color = tint; // else it looks like the text
                // At size 32 a picture is 36.8 wide.
                sprite.Advance = sprite.Size * SpriteSize;
                letters.Add(sprite);
                return true;
            default:
                return false;
        }
    }

    static ReadOnlySpan<char> Attribute(ReadOnlySpan<char> tag, string opening)
    {
        var start = tag.IndexOf(opening);
        if (start < 0) return default;
        var value = tag[(start + opening.Length)..];
        return value[..(value.IndexOf('"') is var end and >= 0 ? end : value.Length)];
    }

    /// <summary>
    /// True even when nothing is open, so a stray closing tag vanishes instead of being shown.
    /// </summary>
    static bool Pop<T>(List<T> list)
    {
        if (list.Count > 0) list.RemoveAt(list.Count - 1);
        return true;
    }

    static string Known(ReadOnlySpan<char> text)
    {
        // Looks up by span, so a string is made only the first time a name is seen. The set is
        // shared by all readers and keeps its entries.
        var names = Names.GetAlternateLookup<ReadOnlySpan<char>>();
        if (!names.TryGetValue(text, out var known)) Names.Add(known = text.ToString());
        return known;
    }

    static bool TryColor(ReadOnlySpan<char> text, out Rgba color)
    {
        color = default;
        // '#' with 6 or 8 digits; the parsed number is only a check, as Rgba.Hex reads the text
        // itself.
        if (text.Length is not (7 or 9) || text[0] != '#' || !uint.TryParse(text[1..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out _))
            return false;
        color = Rgba.Hex(text);
        return true;
    }

    /// <summary>"36" in units, "80%" or "0.5em" of the text's size.</summary>
    static bool TryLength(ReadOnlySpan<char> text, float size, out float length)
    {
        // Relative to the style's size, not to an enclosing size tag: at 32, "80%" is 25.6 and
        // "0.5em" is 16, also inside another size.
        var unit = text.EndsWith("%") ? size / 100 : text.EndsWith("em") ? size : 1;
        var isNumber = float.TryParse(text.TrimEnd("%em"), NumberStyles.Float, CultureInfo.InvariantCulture, out length);
        length *= unit;
        return isNumber;
    }
}

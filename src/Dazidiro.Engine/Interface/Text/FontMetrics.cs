using System.Buffers.Binary;

namespace Dazidiro.Engine.Interface;

/// <summary>
/// How wide letters are and how high lines, read from a TrueType file, so that text needs the same room with and without
/// a window. All are shares of the font size.
/// </summary>
public sealed class FontMetrics
{
    static readonly FontMetrics?[] Loaded = new FontMetrics?[Enum.GetValues<FontFace>().Length];

    readonly Dictionary<int, float> advances = [];
    readonly float missing;

    public FontMetrics(byte[] file)
    {
        if (file.AsSpan().StartsWith("ttcf"u8)) KeepFirst(file);
        File = file;
        var tables = Tables(file);
        var head = tables("head");
        float unitsPerEm = U16(head, 18);
        var lines = tables("hhea");
        Ascent = (short)U16(lines, 4) / unitsPerEm;
        Descent = -(short)U16(lines, 6) / unitsPerEm;
        CapHeight = tables("OS/2") is { Length: > 89 } heights ? (short)U16(heights, 88) / unitsPerEm : Ascent;

        int count = U16(lines, 34);
        var widths = tables("hmtx");
        foreach (var (letter, glyph) in Letters(tables("cmap")))
            advances[letter] = U16(widths, 4 * Math.Min(glyph, count - 1)) / unitsPerEm;
        missing = U16(widths, 0) / unitsPerEm;
    }

    /// <summary>What it was read from, for those who draw the letters.</summary>
    public byte[] File { get; }

    /// <summary>From the baseline up to the top of a line.</summary>
    public float Ascent { get; }

    /// <summary>From the baseline down to the bottom of a line.</summary>
    public float Descent { get; }
    public float LineHeight => Ascent + Descent;

    /// <summary>Of a capital letter without accents.</summary>
    public float CapHeight { get; }

    public static FontMetrics Of(FontFace font) =>
        Loaded[(int)font] ??= new(System.IO.File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "fonts", $"Roboto-{font}.ttf")));

    /// <summary>In which language Chinese characters are written from now on.</summary>
    public static void Prefer(string language) => OtherFonts.Preferred = language;

    /// <summary>Where the letter comes from: this font, or another that has what this one lacks.</summary>
    public FontMetrics For(int letter) => Has(letter) ? this : OtherFonts.With(letter) ?? this;

    public float Advance(int letter) => For(letter).advances.TryGetValue(letter, out var advance) ? advance : missing;

    public bool Has(int letter) => advances.ContainsKey(letter);

    /// <summary>Makes a file of several fonts one of its first: that one's list of tables moves to the front.</summary>
    static void KeepFirst(byte[] file)
    {
        var start = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(12));
        file.AsSpan(start, 12 + 16 * U16(file, start + 4)).CopyTo(file);
    }

    delegate ReadOnlyMemory<byte> Table(string name);

    static Table Tables(byte[] file)
    {
        var places = new Dictionary<string, ReadOnlyMemory<byte>>();
        for (var i = 0; i < U16(file, 4); i++)
        {
            var entry = file.AsSpan(12 + 16 * i, 16);
            var (start, length) = (BinaryPrimitives.ReadInt32BigEndian(entry[8..]), BinaryPrimitives.ReadInt32BigEndian(entry[12..]));
            places[System.Text.Encoding.ASCII.GetString(entry[..4])] = file.AsMemory(start, length);
        }
        return name => places.TryGetValue(name, out var table) ? table : throw new InvalidDataException($"The font has no table '{name}'");
    }

    /// <summary>Glyph numbers of the basic plane: segments of letters whose glyphs follow one another or are listed.</summary>
    static IEnumerable<(int Letter, int Glyph)> Letters(ReadOnlyMemory<byte> cmap)
    {
        var map = ReadOnlyMemory<byte>.Empty;
        for (var i = 0; i < U16(cmap, 2); i++)
        {
            var candidate = cmap[BinaryPrimitives.ReadInt32BigEndian(cmap.Span[(8 + 8 * i)..])..];
            if (U16(candidate, 0) == 4) map = candidate;
        }
        if (map.IsEmpty) throw new InvalidDataException("The font has no character map of format 4");
        int segments = U16(map, 6) / 2, ends = 14, starts = 16 + 2 * segments, deltas = starts + 2 * segments, offsets = deltas + 2 * segments;
        for (var segment = 0; segment < segments; segment++)
        {
            int end = U16(map, ends + 2 * segment), delta = U16(map, deltas + 2 * segment), offset = U16(map, offsets + 2 * segment);
            for (int letter = U16(map, starts + 2 * segment); letter <= end && letter != 0xFFFF; letter++)
            {
                var listed = offset == 0 ? letter : U16(map, offsets + 2 * segment + offset + 2 * (letter - U16(map, starts + 2 * segment)));
                if (listed != 0) yield return (letter, listed + delta & 0xFFFF);
            }
        }
    }

    static ushort U16(ReadOnlyMemory<byte> data, int at) => BinaryPrimitives.ReadUInt16BigEndian(data.Span[at..]);
}

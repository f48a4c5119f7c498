using System.Buffers.Binary;

namespace Dazidiro.Shop;

/// <summary>Looks at the first bytes of a picture, before anybody unpacks it.</summary>
public static class PictureFile
{
    public const int MaxSide = 4096;

    /// <summary>The size of what servers send in place of a picture.</summary>
    const int PlaceholderSide = 8;

    /// <exception cref="InvalidDataException">It is no picture that can be shown.</exception>
    public static void Check(ReadOnlySpan<byte> file)
    {
        if (FindSize(file) is not var (width, height)) throw new InvalidDataException("Downloaded data wasn't a valid texture");
        if (width is < 1 or > MaxSide || height is < 1 or > MaxSide) throw new InvalidDataException($"A picture of {width} × {height} pixels is too large");
        if ((width, height) == (PlaceholderSide, PlaceholderSide)) throw new InvalidDataException("Downloaded data wasn't a valid texture");
    }

    /// <returns>Null if it is neither PNG nor JPEG.</returns>
    public static (int Width, int Height)? FindSize(ReadOnlySpan<byte> file)
    {
        if (file.StartsWith(PngFile.Signature))
            return file.Length < 24 ? null : (BinaryPrimitives.ReadInt32BigEndian(file[16..]), BinaryPrimitives.ReadInt32BigEndian(file[20..]));
        if (file is not [0xFF, 0xD8, ..]) return null;
        for (var at = 2; at + 9 < file.Length && file[at] == 0xFF;)
        {
            var marker = file[at + 1];
            // A start of frame; C4, C8 and CC are something else.
            if (marker is >= 0xC0 and <= 0xCF and not (0xC4 or 0xC8 or 0xCC))
                return (BinaryPrimitives.ReadUInt16BigEndian(file[(at + 7)..]), BinaryPrimitives.ReadUInt16BigEndian(file[(at + 5)..]));
            at += 2 + BinaryPrimitives.ReadUInt16BigEndian(file[(at + 2)..]);
        }
        return null;
    }
}

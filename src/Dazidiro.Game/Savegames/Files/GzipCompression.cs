/*
 * Packs a text into one Base64 string and unpacks it again. Compress writes the count of UTF-8
 * bytes in front of the gzip stream, and Decompress uses it to size its array and to check what
 * the stream yields, so the two must change together.
 */
using System.Buffers.Binary;
using System.Diagnostics.CodeAnalysis;
using System.IO.Compression;
using System.Text;

namespace Dazidiro.Savegames;

public interface ICompression
{
    [return: NotNullIfNotNull(nameof(content))]
    string? Compress(string? content);

    [return: NotNullIfNotNull(nameof(content))]
    string? Decompress(string? content);
}

/// <summary>Base64 of the text's length in bytes (32 bits, little-endian) and its gzip stream.</summary>
public sealed class GzipCompression : ICompression
{
    const int LengthSize = sizeof(int);
    const int LargestDocument = 64 << 20; // a hundred times what a long game needs; files also come from outside

    public string? Compress(string? content)
    {
        if (string.IsNullOrEmpty(content)) return null;
        var bytes = Encoding.UTF8.GetBytes(content);
        using var packed = new MemoryStream();
        Span<byte> length = stackalloc byte[LengthSize];
        BinaryPrimitives.WriteInt32LittleEndian(length, bytes.Length);
        packed.Write(length);
        // The inner using ends the gzip stream before packed is read, as its last bytes are only
        // written then; leaveOpen keeps packed usable.
        using (var gzip = new GZipStream(packed, CompressionMode.Compress, leaveOpen: true)) gzip.Write(bytes);
        // The buffer may be longer than what was written, so Length limits what is encoded.
        return Convert.ToBase64String(packed.GetBuffer(), 0, (int)packed.Length);
    }

    /// <exception cref="InvalidDataException">The text does not hold what its length says.</exception>
    public string? Decompress(string? content)
    {
        if (string.IsNullOrEmpty(content)) return null;
        var packed = Convert.FromBase64String(content);
        // Fewer than four bytes hold no count; -1 sends them into the same refusal as a negative
        // one.
        var length = packed.Length < LengthSize ? -1 : BinaryPrimitives.ReadInt32LittleEndian(packed);
        if (length is < 0 or > LargestDocument) throw new InvalidDataException($"A packed savegame cannot have {length} bytes");
        var bytes = new byte[length];
        using var gzip = new GZipStream(new MemoryStream(packed, LengthSize, packed.Length - LengthSize), CompressionMode.Decompress);
        // With a count of 5, a stream of 4 bytes fails the first test and one of 6 the second.
        if (gzip.ReadAtLeast(bytes, length, throwOnEndOfStream: false) < length || gzip.ReadByte() >= 0)
            throw new InvalidDataException($"A packed savegame does not have the {length} bytes that it announces");
        return Encoding.UTF8.GetString(bytes);
    }
}

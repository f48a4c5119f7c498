/*
 * Writes raw pixels as a PNG in memory: the signature, a head with the size, all rows in one
 * compressed chunk, and an empty end chunk. Chunk frames each part with its length and checksum.
 */
using System.Buffers.Binary;
using System.IO.Compression;

namespace Dazidiro.Shop;

static class PngFile
{
    public static ReadOnlySpan<byte> Signature => [0x89, (byte)'P', (byte)'N', (byte)'G', 0x0D, 0x0A, 0x1A, 0x0A];

    /// <param name="pixels">Red, green, blue and alpha of each, row by row.</param>
    public static byte[] Write(ReadOnlySpan<byte> pixels, int width, int height)
    {
        using var file = new MemoryStream();
        file.Write(Signature);
        // 8 bits per channel, colour type 6 for RGBA, then the usual compression and filters
        // without interlacing.
        Chunk("IHDR"u8, [.. BigEndian((uint)width), .. BigEndian((uint)height), 8, 6, 0, 0, 0]);
        using (var rows = new MemoryStream())
        {
            // The stream must be closed before the rows are taken, as it writes its last bytes
            // only then.
            using (var zip = new ZLibStream(rows, CompressionLevel.Fastest, leaveOpen: true))
                for (var y = 0; y < height; y++)
                {
                    zip.WriteByte(0); // as it is
                    zip.Write(pixels.Slice(y * width * 4, width * 4));
                }
            Chunk("IDAT"u8, rows.ToArray());
        }
        Chunk("IEND"u8, []);
        return file.ToArray();

        void Chunk(ReadOnlySpan<byte> name, byte[] content)
        {
            // The checksum covers the name too, while the length counts the content alone.
            byte[] checkedPart = [.. name, .. content];
            file.Write(BigEndian((uint)content.Length));
            file.Write(checkedPart);
            file.Write(BigEndian(Checksum(checkedPart)));
        }
    }

    static byte[] BigEndian(uint number)
    {
        var bytes = new byte[4];
        BinaryPrimitives.WriteUInt32BigEndian(bytes, number);
        return bytes;
    }

    /// <summary>
    /// The CRC-32 that PNG asks for, bit by bit.
    /// </summary>
    static uint Checksum(ReadOnlySpan<byte> bytes)
    {
        var sum = uint.MaxValue;
        foreach (var value in bytes)
        {
            sum ^= value;
            for (var bit = 0; bit < 8; bit++) sum = (sum & 1) == 0 ? sum >> 1 : sum >> 1 ^ 0xEDB88320;
        }
        return ~sum;
    }
}

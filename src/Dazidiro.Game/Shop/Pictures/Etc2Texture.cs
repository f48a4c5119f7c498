/*
 * Turns a texture into plain RGBA bytes. Decode walks the blocks from left to right and top to
 * bottom; for each it reads an Alpha from the first 8 bytes and gets from Colours.Read a function
 * that gives the colour at a place. Both are asked for each pixel of the block that lies within
 * the picture. Sums may leave the range of a byte on the way, and Clamp brings them back at the
 * end. The input must hold LengthOf bytes, otherwise slicing or indexing throws.
 */
using System.Buffers.Binary;

namespace Dazidiro.Shop;

/// <summary>
/// Reads textures in the format ETC2 RGBA8: blocks of 4 × 4 pixels, column by column, with 8 bytes for their alpha and 8 for
/// their colours.
/// </summary>
static class Etc2Texture
{
    const int Side = 4, BlockLength = 16;

    /// <summary>
    /// A block names a row for each half; the low bit of a pixel's choice takes the small or the
    /// large shade, the high bit makes it darker.
    /// </summary>
    static readonly int[][] Shades = [[2, 8], [5, 17], [9, 29], [13, 42], [18, 60], [24, 80], [33, 106], [47, 183]];
    static readonly int[] Distances = [3, 6, 11, 16, 23, 32, 41, 64];

    /// <summary>
    /// The low four bits of a block's second byte name the row, and each pixel picks one of its
    /// eight steps with three bits.
    /// </summary>
    static readonly int[][] AlphaSteps =
    [
        [-3, -6, -9, -15, 2, 5, 8, 14], [-3, -7, -10, -13, 2, 6, 9, 12], [-2, -5, -8, -13, 1, 4, 7, 12], [-2, -4, -6, -13, 1, 3, 5, 12],
        [-3, -6, -8, -12, 2, 5, 7, 11], [-3, -7, -9, -11, 2, 6, 8, 10], [-4, -7, -8, -11, 3, 6, 7, 10], [-3, -5, -8, -11, 2, 4, 7, 10],
        [-2, -6, -8, -10, 1, 5, 7, 9], [-2, -5, -8, -10, 1, 4, 7, 9], [-2, -4, -8, -10, 1, 3, 7, 9], [-2, -5, -7, -10, 1, 4, 6, 9],
        [-3, -4, -7, -10, 2, 3, 6, 9], [-1, -2, -3, -10, 0, 1, 2, 9], [-4, -6, -8, -9, 3, 5, 7, 8], [-3, -5, -7, -9, 2, 4, 6, 8],
    ];

    /// <summary>
    /// Sides are rounded up to whole blocks: 5 × 4 pixels take 2 × 1 blocks, so 32 bytes.
    /// </summary>
    public static int LengthOf(int width, int height) => BlocksOf(width) * BlocksOf(height) * BlockLength;

    /// <returns>Red, green, blue and alpha of each pixel, row by row.</returns>
    public static byte[] Decode(ReadOnlySpan<byte> blocks, int width, int height)
    {
        var pixels = new byte[width * height * 4];
        for (var top = 0; top < height; top += Side)
            for (var left = 0; left < width; left += Side)
            {
                var (alpha, colours) = (new Alpha(blocks), Colours.Read(blocks[8..]));
                // Blocks at the right and lower edge may reach beyond the picture. With a width of
                // 5 the second block starts at 4 and gives one column.
                for (var x = 0; x < Math.Min(Side, width - left); x++)
                    for (var y = 0; y < Math.Min(Side, height - top); y++)
                    {
                        var pixel = pixels.AsSpan(((top + y) * width + left + x) * 4);
                        (pixel[0], pixel[1], pixel[2]) = colours(x, y).ToBytes();
                        pixel[3] = alpha.At(x, y);
                    }
                // Every block takes its full 16 bytes, also one that was cut at the edge.
                blocks = blocks[BlockLength..];
            }
        return pixels;
    }

    static int BlocksOf(int length) => (length + Side - 1) / Side;
    static byte Clamp(int value) => (byte)Math.Clamp(value, 0, 255);

    /// <summary>Steps up and down from one value.</summary>
    readonly struct Alpha(ReadOnlySpan<byte> block)
    {
        /// <summary>
        /// A factor of 0 leaves the whole block at the start value.
        /// </summary>
        readonly int start = block[0], factor = block[1] >> 4;
        readonly int[] steps = AlphaSteps[block[1] & 15];
        /// <summary>
        /// The shift drops start, factor and row, so that the 16 choices of 3 bits begin at the top
        /// bit.
        /// </summary>
        readonly ulong choices = BinaryPrimitives.ReadUInt64BigEndian(block) << 16;

        /// <summary>
        /// Place 0 shifts by 61 and place 15 by 16. With start 100, factor 2 and the step -15 the
        /// alpha is 70.
        /// </summary>
        public byte At(int x, int y) => Clamp(start + steps[choices >> (61 - 3 * (x * Side + y)) & 7] * factor);
    }

    readonly record struct Colour(int R, int G, int B)
    {
        /// <summary>From 4 bits each.</summary>
        public static Colour Of4(int r, int g, int b) => new(r * 17, g * 17, b * 17);
        /// <summary>
        /// The top bits are repeated below, so that 31 becomes 255 and not 248; 16 becomes 132.
        /// </summary>
        public static Colour Of5(int r, int g, int b) => new(r << 3 | r >> 2, g << 3 | g >> 2, b << 3 | b >> 2);
        public static Colour Of676(int r, int g, int b) => new(r << 2 | r >> 4, g << 1 | g >> 6, b << 2 | b >> 4);

        /// <summary>
        /// The result may be below 0 or above 255 until ToBytes clamps it.
        /// </summary>
        public Colour Lighter(int by) => new(R + by, G + by, B + by);
        public (byte, byte, byte) ToBytes() => (Clamp(R), Clamp(G), Clamp(B));
    }

    static class Colours
    {
        /// <summary>One of five kinds. Three of them hide where the second colour of the usual kind would be none.</summary>
        public static Func<int, int, Colour> Read(ReadOnlySpan<byte> block)
        {
            int a = block[0], b = block[1], c = block[2], d = block[3];
            var choices = BinaryPrimitives.ReadUInt32BigEndian(block[4..]);
            // Without this bit both colours stand on their own, with 4 bits per channel.
            if ((d & 2) == 0) return Halves(Colour.Of4(a >> 4, b >> 4, c >> 4), Colour.Of4(a & 15, b & 15, c & 15), d, choices);
            // The second colour is the first plus a difference of -4 to 3. A sum outside 0 to 31
            // marks another kind: a = 4 gives 0 - 4 = -4. Red is tested before green and green
            // before blue, and the order decides which kind is read.
            var (r, g, blue) = ((a >> 3) + Signed(a), (b >> 3) + Signed(b), (c >> 3) + Signed(c));
            if (r is < 0 or > 31)
            {
                var (one, other) = (Colour.Of4((a >> 3 & 3) << 2 | a & 3, b >> 4, b & 15), Colour.Of4(c >> 4, c & 15, d >> 4));
                // Bit 1 is left out, as it is known to be set here.
                var distance = Distances[(d >> 2 & 3) << 1 | d & 1];
                return Chosen([one, other.Lighter(distance), other, other.Lighter(-distance)], choices);
            }
            if (g is < 0 or > 31)
            {
                var one = Colour.Of4(a >> 3 & 15, (a & 7) << 1 | b >> 4 & 1, b & 8 | (b & 3) << 1 | c >> 7);
                var other = Colour.Of4(c >> 3 & 15, (c & 7) << 1 | d >> 7, d >> 3 & 15);
                // Which colour comes first also carries a bit: it is the lowest of the index. With
                // d = 6 and the first one larger the index is 5, so the distance is 32.
                var isLarger = (one.R, one.G, one.B).CompareTo((other.R, other.G, other.B)) >= 0;
                var distance = Distances[d & 4 | (d & 1) << 1 | (isLarger ? 1 : 0)];
                return Chosen([one.Lighter(distance), one.Lighter(-distance), other.Lighter(distance), other.Lighter(-distance)], choices);
            }
            return blue is < 0 or > 31 ? Slope(block) : Halves(Colour.Of5(a >> 3, b >> 3, c >> 3), Colour.Of5(r, g, blue), d, choices);
        }

        /// <summary>A colour for each half, and four shades of it.</summary>
        static Func<int, int, Colour> Halves(Colour one, Colour other, int kinds, uint choices) => (x, y) =>
        {
            // Bit 0 of the kinds splits the block into left and right if clear, into upper and
            // lower if set.
            var isOther = ((kinds & 1) == 0 ? x : y) >= 2;
            var choice = Choice(choices, x, y);
            var shade = Shades[isOther ? kinds >> 2 & 7 : kinds >> 5][choice & 1];
            return (isOther ? other : one).Lighter(choice >= 2 ? -shade : shade);
        };

        static Func<int, int, Colour> Chosen(Colour[] colours, uint choices) => (x, y) => colours[Choice(choices, x, y)];

        /// <summary>From one corner to the next two.</summary>
        static Func<int, int, Colour> Slope(ReadOnlySpan<byte> block)
        {
            // The bytes are copied out because the returned function cannot hold a span.
            var (a, b, c, d, e, f, g, h) = (block[0], block[1], block[2], block[3], block[4], block[5], block[6], block[7]);
            var corner = Colour.Of676(a >> 1 & 63, (a & 1) << 6 | b >> 1 & 63, (b & 1) << 5 | c & 24 | (c & 3) << 1 | d >> 7);
            var right = Colour.Of676((d >> 2 & 31) << 1 | d & 1, e >> 1, (e & 1) << 5 | f >> 3);
            var below = Colour.Of676((f & 7) << 3 | g >> 5, (g & 31) << 2 | h >> 6, h & 63);
            return (x, y) => new(
                At(x, y, corner.R, right.R, below.R), At(x, y, corner.G, right.G, below.G), At(x, y, corner.B, right.B, below.B));

            // The corner is met exactly at 0, 0, and the other two colours would be reached at 4,
            // just outside the block. The 2 rounds: from 0 to 255, x = 3 gives 767 >> 2 = 191.
            static int At(int x, int y, int corner, int right, int below) => x * (right - corner) + y * (below - corner) + 4 * corner + 2 >> 2;
        }

        static int Choice(uint choices, int x, int y)
        {
            // Places run down the columns. The upper 16 bits hold the high bit of each choice and
            // the lower 16 the low one: place 5 reads bits 21 and 5.
            var place = x * Side + y;
            return (int)(choices >> (place + 16) & 1) << 1 | (int)(choices >> place & 1);
        }

        /// <summary>The lowest three bits.</summary>
        static int Signed(int value) => (value & 7 ^ 4) - 4;
    }
}

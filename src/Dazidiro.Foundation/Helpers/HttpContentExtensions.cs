using System.IO.Compression;
using System.Text;

namespace Dazidiro.Foundation;

public static class HttpContentExtensions
{
    /// <summary>UTF-8, whatever the head of the answer calls it: some servers write names that the library's own reader refuses.</summary>
    /// <param name="longest">In bytes. What unpacks to more fails like an answer that is as long.</param>
    public static async Task<string> ReadText(this HttpContent content, long longest, CancellationToken token)
    {
        // Some services compress unasked. A handler that undoes it would also unpack files that are archives themselves.
        if (!content.Headers.ContentEncoding.Contains("gzip", StringComparer.OrdinalIgnoreCase)) return await AsItIs(content, token);
        using var unpacked = new StreamContent(new GZipStream(await content.ReadAsStreamAsync(token), CompressionMode.Decompress));
        try
        {
            await unpacked.LoadIntoBufferAsync(longest, token);
            return await AsItIs(unpacked, token);
        }
        catch (InvalidDataException)
        {
            return await AsItIs(content, token); // it only says that it is packed, or is spoiled, as whoever reads it will find
        }
    }

    static async Task<string> AsItIs(HttpContent content, CancellationToken token) =>
        Encoding.UTF8.GetString(await content.ReadAsByteArrayAsync(token)).TrimStart('\uFEFF');
}

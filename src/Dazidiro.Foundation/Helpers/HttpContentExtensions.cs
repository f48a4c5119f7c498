using System.IO.Compression;

namespace Dazidiro.Foundation;

public static class HttpContentExtensions
{
    /// <summary>UTF-8, whatever the head of the answer calls it: some servers write names that the library's own reader refuses.</summary>
    public static async Task<string> ReadText(this HttpContent content, CancellationToken token)
    {
        await using var body = await content.ReadAsStreamAsync(token);
        // Some services compress unasked. A handler that undoes it would also unpack files that are archives themselves.
        using var text = new StreamReader(content.Headers.ContentEncoding.Contains("gzip") ? new GZipStream(body, CompressionMode.Decompress) : body);
        return await text.ReadToEndAsync(token);
    }
}

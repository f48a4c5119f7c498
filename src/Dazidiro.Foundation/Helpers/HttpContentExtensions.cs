using System.Text;

namespace Dazidiro.Foundation;

public static class HttpContentExtensions
{
    /// <summary>UTF-8, whatever the head of the answer calls it: some servers write names that the library's own reader refuses.</summary>
    public static async Task<string> ReadText(this HttpContent content, CancellationToken token) =>
        Encoding.UTF8.GetString(await content.ReadAsByteArrayAsync(token)).TrimStart('\uFEFF');
}

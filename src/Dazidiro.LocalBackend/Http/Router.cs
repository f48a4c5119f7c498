using System.Net;

namespace Dazidiro.LocalBackend.Http;

/// <param name="Path">Segments in braces stand for anything; "{*name}" at the end for any number of them.</param>
/// <param name="NeedsKey">If only those are answered who have the API key.</param>
sealed record Route(HttpMethod Method, string Path, Func<Call, HttpResponseMessage> Answer, bool NeedsKey = true)
{
    readonly string[] pattern = Path.Split('/');

    /// <returns>What stands for the names in braces; nothing if the path is another one.</returns>
    public Dictionary<string, string>? Match(string[] path)
    {
        var values = new Dictionary<string, string>();
        for (var i = 0; i < pattern.Length; i++)
        {
            var part = pattern[i];
            if (i >= path.Length) return null;
            if (part.StartsWith("{*", StringComparison.Ordinal))
            {
                values[part[2..^1]] = string.Join('/', path[i..]);
                return values;
            }
            if (part.StartsWith('{')) values[part[1..^1]] = path[i];
            else if (part != path[i]) return null;
        }
        return pattern.Length == path.Length ? values : null;
    }
}

sealed class Router(IReadOnlyList<Route> routes)
{
    /// <exception cref="Refusal">Nothing is there, or not with this method.</exception>
    public (Route Route, Dictionary<string, string> Path) Find(HttpRequestMessage request)
    {
        var path = Array.ConvertAll(request.RequestUri!.AbsolutePath.Split('/'), Uri.UnescapeDataString);
        var known = false;
        foreach (var route in routes)
        {
            if (route.Match(path) is not { } values) continue;
            if (route.Method == request.Method) return (route, values);
            known = true;
        }
        throw known ? new(HttpStatusCode.MethodNotAllowed, "Not with this method") : new Refusal(HttpStatusCode.NotFound, "There is nothing here");
    }
}

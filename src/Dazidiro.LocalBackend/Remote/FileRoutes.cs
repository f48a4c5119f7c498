/*
 * Serves pictures and gzip files without a key, reading them from disk at each request and
 * answering NotFound for other types and for paths outside the folder.
 */
using System.Net;
using Dazidiro.LocalBackend.Http;

namespace Dazidiro.LocalBackend.Remote;

/// <summary>Pictures and packs under /files/, from the folder of that name beside the collections.</summary>
sealed class FileRoutes(string contentFolder)
{
    /// <summary>
    /// The separator at the end matters: without it, a neighbour such as "files2" would pass the
    /// StartsWith below.
    /// </summary>
    readonly string root = Path.GetFullPath(Path.Combine(contentFolder, "files")) + Path.DirectorySeparatorChar;

    public IEnumerable<Route> All => [new(HttpMethod.Get, "/files/{*file}", Find, NeedsKey: false)];

    HttpResponseMessage Find(Call call)
    {
        var name = call.Path("file");
        var type = Path.GetExtension(name).ToLowerInvariant() switch
        {
            ".png" => "image/png",
            ".jpg" or ".jpeg" => "image/jpeg",
            ".gz" => "application/gzip",
            _ => null,
        };
        if (type is null || name.Any(char.IsControl)) throw new Refusal(HttpStatusCode.NotFound, "There are no such files");
        // Resolves ".." first, and a rooted name replaces root altogether, so only the finished
        // path can be compared.
        var path = Path.GetFullPath(Path.Combine(root, name));
        return path.StartsWith(root, StringComparison.Ordinal) && File.Exists(path)
            ? Answer.Bytes(File.ReadAllBytes(path), type) : throw new Refusal(HttpStatusCode.NotFound, "There is no such file");
    }
}

using System.Net;
using Dazidiro.LocalBackend.Http;

namespace Dazidiro.LocalBackend.Remote;

/// <summary>Pictures and packs under /files/, from the folder of that name beside the collections.</summary>
sealed class FileRoutes(string contentFolder)
{
    readonly string root = Path.GetFullPath(Path.Combine(contentFolder, "files")) + Path.DirectorySeparatorChar;

    public IEnumerable<Route> All => [new(HttpMethod.Get, "/files/{*file}", Find, NeedsKey: false)];

    HttpResponseMessage Find(Call call)
    {
        var type = Path.GetExtension(call.Path("file")).ToLowerInvariant() switch
        {
            ".png" => "image/png",
            ".jpg" or ".jpeg" => "image/jpeg",
            ".gz" => "application/gzip",
            _ => null,
        };
        var path = Path.GetFullPath(Path.Combine(root, call.Path("file")));
        return type is not null && path.StartsWith(root, StringComparison.Ordinal) && File.Exists(path)
            ? Answer.Bytes(File.ReadAllBytes(path), type) : throw new Refusal(HttpStatusCode.NotFound, "There is no such file");
    }
}

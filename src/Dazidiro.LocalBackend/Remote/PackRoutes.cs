using System.Formats.Tar;
using System.IO.Compression;
using System.Net;
using System.Security.Cryptography;
using Dazidiro.LocalBackend.Http;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend.Remote;

/// <summary>
/// Packs of content that a game fetches when it needs them: each folder of packs/ as one file, and a list of them with size
/// and hash; what stands before the "_" of a name is its label. Clients put the address under which they have found the
/// list in the place of "http/".
/// </summary>
sealed class PackRoutes(string contentFolder)
{
    const string Folder = "/packs/{game}/", ListName = "packs.json", Extension = ".tar.gz";

    readonly string root = Path.Combine(contentFolder, "packs");
    readonly Dictionary<string, (string Stamp, byte[] File)> packed = [];

    public IEnumerable<Route> All =>
    [
        new(HttpMethod.Get, Folder + ListName, _ => Answer.Json(List()), NeedsKey: false),
        new(HttpMethod.Get, Folder + "{pack}", Find, NeedsKey: false),
    ];

    IEnumerable<string> Names =>
        Directory.Exists(root) ? Directory.GetDirectories(root).Select(folder => Path.GetFileName(folder)).Order(StringComparer.Ordinal) : [];

    JObject List() => new()
    {
        ["packs"] = new JArray(Names.Select(name =>
        {
            var file = Pack(name);
            return new JObject
            {
                ["key"] = name, ["address"] = "http/" + name + Extension, ["size"] = file.Length, ["hash"] = Convert.ToHexStringLower(SHA256.HashData(file)),
                ["label"] = name.Split('_')[0],
            };
        })),
    };

    HttpResponseMessage Find(Call call)
    {
        var name = Names.FirstOrDefault(name => name + Extension == call.Path("pack")) ?? throw new Refusal(HttpStatusCode.NotFound, "There is no such pack");
        return Answer.Bytes(Pack(name), "application/gzip");
    }

    /// <summary>The same files give the same pack, whenever they were copied here.</summary>
    byte[] Pack(string name)
    {
        var folder = Path.Combine(root, name);
        var files = Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal).Select(path => new FileInfo(path)).ToList();
        var stamp = string.Join('|', files.Select(file => $"{file.FullName}:{file.Length}:{file.LastWriteTimeUtc.Ticks}"));
        if (packed.TryGetValue(name, out var known) && known.Stamp == stamp) return known.File;
        var result = new MemoryStream();
        using (var zip = new GZipStream(result, CompressionLevel.SmallestSize, leaveOpen: true))
        using (var tar = new TarWriter(zip, TarEntryFormat.Ustar))
            foreach (var file in files)
                tar.WriteEntry(new UstarTarEntry(TarEntryType.RegularFile, Path.GetRelativePath(folder, file.FullName).Replace('\\', '/'))
                {
                    ModificationTime = DateTimeOffset.UnixEpoch, DataStream = new MemoryStream(File.ReadAllBytes(file.FullName)),
                });
        packed[name] = (stamp, result.ToArray());
        return packed[name].File;
    }
}

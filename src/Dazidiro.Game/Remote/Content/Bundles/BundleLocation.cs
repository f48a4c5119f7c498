using Newtonsoft.Json;

namespace Dazidiro.Remote;

/// <summary>A pack as the list of packs names it.</summary>
/// <param name="Key">What it belongs to: the name of a level, for one.</param>
/// <param name="Address">Begins with "http/", in whose place the link comes under which packs lie.</param>
/// <param name="Hash">SHA-256 of the file.</param>
/// <param name="Label">Shared by packs of one kind.</param>
public sealed record BundleLocation(string Key, string Address, long Size, string Hash, string Label = "");

/// <summary>Everything that can be fetched.</summary>
public sealed record BundleCatalogue([property: JsonRequired] IReadOnlyList<BundleLocation> Packs);

/*
 * Decides per item whether the running game's version lies in the item's npm-style range, and lets
 * items without a range through.
 */
using Semver;

namespace Dazidiro.Backend;

/// <summary>Hides what is meant for other versions of the game. Each text is read once.</summary>
public sealed class VersionFilterAspect(IPBOptions options, PBLog log) : IRemoteDataFilterAspect
{
    readonly Dictionary<string, SemVersionRange?> ranges = [];
    SemVersion? version;

    public bool IsIncluded(RemoteDataItem dataItem)
    {
        if (string.IsNullOrWhiteSpace(dataItem.ClientVersionRange)) return true;
        version ??= SemVersion.Parse(options.Version, SemVersionStyles.OptionalPatch);
        if (!ranges.TryGetValue(dataItem.ClientVersionRange, out var range))
        {
            if (!SemVersionRange.TryParseNpm(dataItem.ClientVersionRange, out range))
                log.Error($"Failed to parse version range from '{dataItem.ClientVersionRange}'");
            // A range that failed to parse is stored as null, so its error is logged once and its
            // items stay hidden.
            ranges.Add(dataItem.ClientVersionRange, range);
        }
        return range?.Contains(version) == true;
    }
}

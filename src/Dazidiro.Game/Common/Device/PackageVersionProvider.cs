/*
 * Looks up a built-in package by its identifier and parses its version text.
 */
namespace Dazidiro.Common;

public interface IPackageVersionProvider
{
    bool TryGetVersion(string packageIdentifier, out PackageVersion version);
}

/// <summary>The packages that are built in, with their versions.</summary>
public sealed record PackageVersions(IReadOnlyDictionary<string, string> InstalledPackages);

public sealed class PackageVersionProvider(PackageVersions packages) : IPackageVersionProvider
{
    public bool TryGetVersion(string packageIdentifier, out PackageVersion version)
    {
        version = PackageVersion.Unknown;
        // False for a package that is not listed and for a text without three parts; version is
        // Unknown in both cases.
        return packages.InstalledPackages.TryGetValue(packageIdentifier, out var text) && PackageVersion.TryParse(text, out version);
    }
}

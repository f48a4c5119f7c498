using System.Globalization;

namespace Dazidiro.Common;

/// <summary>Version of a package inside the build, as its own tools write it: 1.2.3 or 1.2.3-preview.4.</summary>
public readonly record struct PackageVersion(uint Major, uint Minor, uint Patch, uint Preview = 0, bool IsPreview = false)
{
    public static readonly PackageVersion Unknown = new(0, 0, 0, IsPreview: true);

    /// <summary>A part that is no number counts as 0. False, and <see cref="Unknown"/>, without three parts.</summary>
    public static bool TryParse(string? packageVersion, out PackageVersion version)
    {
        version = Unknown;
        if (packageVersion?.Split('-') is not [var release, .. var rest] || release.Split('.') is not [var major, var minor, var patch, ..]) return false;
        version = new(Number(major), Number(minor), Number(patch), rest is [var preview] ? Number(preview.Split('.')[^1]) : 0, rest.Length == 1);
        return true;
    }

    public override string ToString() => $"{Major}.{Minor}.{Patch}" + (IsPreview ? $"-preview.{Preview}" : "");

    static uint Number(string text) => uint.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
}

/*
 * Describes the computer, the window and the languages for the events. What can't change during a
 * run is worked out once at construction, while game language, window size, time and network are
 * asked at each access. The device id is a SHA-256 hash of a prefix and the installation's id, cut
 * to the 16 bytes of a Guid.
 */
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Analytics;

/// <summary>On what the game runs. Nothing in it names the computer or its user.</summary>
public interface IDeviceMetadata : IMetadata
{
    string DeviceId { get; }
    string DeviceLanguage { get; }
    string GameLanguage { get; }
    string BundleIdentifier { get; }
    string OperatingSystem { get; }
    string OperatingSystemVersion { get; }
    string DeviceModel { get; }

    /// <summary>Of the window: "1080x1920".</summary>
    string Resolution { get; }
    long RamSizeMb { get; }
    DateTime CurrentTimeUtc { get; }
    string CurrentTimeZone { get; }
    bool OnWifi { get; }
}

public sealed class DeviceMetadata(
    IDevice device, ILanguageService languages, IBuildInfoProvider buildInfo, ITimeService time, INetworkConnectionProvider network, UiTree tree)
    : IDeviceMetadata
{
    (int Width, int Height) size;

    /// <summary>Always the same for this installation, but not its identity itself, with which it signs in.</summary>
    public string DeviceId { get; } = new Guid(SHA256.HashData(Encoding.UTF8.GetBytes("events of " + device.Id)).AsSpan(0, 16)).ToString();

    public string DeviceLanguage { get; } = languages.GetDeviceIsoLanguageCode();
    /// <summary>
    /// Empty if the language has no text of its own.
    /// </summary>
    public string GameLanguage => languages.CurrentLanguage.Value.GetStringRepresentation() ?? "";
    public string BundleIdentifier => buildInfo.BundleIdentifier;
    public string OperatingSystem { get; } = buildInfo.Platform.ToString();
    public string OperatingSystemVersion { get; } = RuntimeInformation.OSDescription;
    public string DeviceModel { get; } = $"{RuntimeInformation.OSArchitecture} with {Environment.ProcessorCount} processors";

    public string Resolution
    {
        get
        {
            var now = ((int)tree.Camera.Window.X, (int)tree.Camera.Window.Y);
            // The text is built anew only when the size has changed, so events don't each create a
            // string. The null check matters for a window of 0x0, which equals the initial size
            // before any text exists.
            if (now != size || field is null) (size, field) = (now, $"{now.Item1}x{now.Item2}");
            return field;
        }
    }

    /// <summary>
    /// Decimal megabytes of what the runtime may use: 17,179,869,184 bytes give 17179.
    /// </summary>
    public long RamSizeMb { get; } = GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / 1_000_000;
    public DateTime CurrentTimeUtc => time.UtcNow;
    /// <summary>
    /// The name of standard time, which stays the same during summer time.
    /// </summary>
    public string CurrentTimeZone { get; } = TimeZoneInfo.Local.StandardName;
    public bool OnWifi => network.NetworkState.Value == NetworkReachability.LocalAreaNetwork;
}

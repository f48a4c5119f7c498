/*
 * Puts together the version, the build number and the support line from the build info, the
 * platform, the preferences and the storage. Nothing is kept: each read asks them again.
 */
using System.Globalization;

namespace Dazidiro.Common;

public interface IClientInfoService
{
    string Version { get; }
    string Build { get; }

    /// <summary>One line that tells support which build and which player it is about: "1.4.0zr (812) ACCOUNT S".</summary>
    string CompleteInfoFormatted { get; }
}

public sealed class ClientInfoService(
    IBuildInfoProvider buildInfoProvider, IApplicationPlatformService platform, IPlayerPrefs playerPrefs, IPBStorage? storage = null) : IClientInfoService
{
    public string Version => buildInfoProvider.Version;
    public string Build => buildInfoProvider.BuildNumber.ToString(CultureInfo.InvariantCulture);
    /// <summary>
    /// Without a storage the account is empty, but the spaces around it stay.
    /// </summary>
    public string CompleteInfoFormatted => $"{Version}{PlatformToken}{EnvironmentToken} ({Build}) {storage?.AccountId} {SpenderMark}";

    /// <summary>
    /// Whatever is neither phone gets "z".
    /// </summary>
    string PlatformToken => platform.IsIos ? "i" : platform.IsAndroid ? "a" : "z";
    string EnvironmentToken => buildInfoProvider.IsReleaseBackend ? "r" : "d";
    string SpenderMark => playerPrefs.IsSpender ? "S" : "";
}

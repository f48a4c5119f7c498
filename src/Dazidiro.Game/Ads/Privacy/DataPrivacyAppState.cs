/*
 * Answers what the privacy code asks about the build and the connection; each property reads its
 * provider anew, so HasInternetConnection can differ between two checks in the same run.
 */
namespace Dazidiro.Ads;

public interface IDataPrivacyAppState
{
    bool IsDebug { get; }

    /// <summary>A tool runs the game, and nobody is there to answer.</summary>
    bool IsEditor { get; }
    bool IsAndroid { get; }
    bool HasInternetConnection { get; }
}

public sealed class DefaultDataPrivacyAppState(IBuildInfoProvider buildInfo, INetworkConnectionProvider connection) : IDataPrivacyAppState
{
    public bool IsDebug => buildInfo.IsDebugBuild;
    public bool IsEditor => buildInfo.IsEditor;
    public bool IsAndroid => buildInfo.IsAndroid;
    public bool HasInternetConnection => connection.IsConnected.Value;
}

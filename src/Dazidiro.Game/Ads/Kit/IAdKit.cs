namespace Dazidiro.Ads;

/// <summary>Where commercials come from: the valley itself, or a network of others. One for the process.</summary>
public interface IAdKit
{
    bool IsInitialized { get; }
    event Action Initialized;

    void SetAppKey(string key);
    void SetDoNotSell(bool value);
    void SetHasUserConsent(bool value);

    /// <summary>Empty for nobody.</summary>
    void SetUserId(string id);

    /// <summary>Which audience the player belongs to.</summary>
    void SetSegments(IReadOnlyList<AdSegment> segments);
    void Initialize();

    /// <summary>A look inside, for the makers.</summary>
    void ShowDebugger();

    IRewardedAdFormat Rewarded { get; }
    IAdFormat Interstitial { get; }
}

public sealed record AdSegment(int Key, IReadOnlyList<int> Values);

/// <summary>One kind of commercial. Everything it says starts with the ad unit, and comes on the main thread, a frame later at the earliest.</summary>
public interface IAdFormat
{
    void Load(string adUnit);

    /// <summary>Loaded and not shown yet.</summary>
    bool IsReady(string adUnit);

    /// <summary>From the moment it is asked for one until that has gone again.</summary>
    bool IsShowing { get; }
    void Show(string adUnit, string placement);

    event Action<string, IAdInfo> Loaded;
    event Action<string, IAdErrorInfo> LoadFailed;
    event Action<string, IAdInfo> Displayed;
    event Action<string, IAdErrorInfo, IAdInfo> DisplayFailed;
    event Action<string, IAdInfo> Clicked;
    event Action<string, IAdInfo> Hidden;
}

/// <summary>Commercials that pay whoever stays to the end: displayed, revenue, reward, hidden.</summary>
public interface IRewardedAdFormat : IAdFormat
{
    event Action<string, IAdInfo> RevenuePaid;

    /// <summary>With the name of the reward and its amount.</summary>
    event Action<string, string, int, IAdInfo> RewardReceived;
}

public interface IAdErrorInfo
{
    string ErrorCode { get; }
    string ErrorMessage { get; }
}

public sealed record AdErrorInfo(string ErrorCode, string ErrorMessage) : IAdErrorInfo;

using System.Globalization;

namespace Dazidiro.Analytics;

/// <summary>Why the game signs in.</summary>
public enum LoginTrigger
{
    FirstLoginAttempt = 0,
    SettingsPanelConnection = 1,
    FirstLinkAttempt = 2,
    LegacyLinkAttempt = 3,
    AuthSDKLogin = 4,
}

public enum LoginMethod
{
    DeviceId = 0,
    GooglePlayGames = 1,
    GameCenter = 2,
    AppleTeams = 3,
    AuthSDKLogin = 4,
}

/// <param name="LoginMethod">By what the service knows the player.</param>
/// <param name="RequestId">Also says which answer belongs to it.</param>
/// <param name="RequestClientTimeUtc">When the game asked.</param>
/// <param name="LoginId">By which he is known.</param>
/// <param name="ExtraData">Told in place of all this, if there is more to tell of this one.</param>
public readonly record struct LoginRequestedEventContext(
    LoginMethod LoginMethod, string RequestId, DateTime RequestClientTimeUtc, string LoginId, IReadOnlyDictionary<string, object>? ExtraData = null);

public sealed class LoginRequestedEventPayload(LoginTrigger trigger, LoginRequestedEventContext context) : IDataPlatformPayload
{
    public string Trigger { get; } = trigger.ToString();
    public IReadOnlyDictionary<string, object> Context { get; } = context.ExtraData?.ToDictionary() ?? new Dictionary<string, object>
    {
        [nameof(context.LoginMethod)] = context.LoginMethod.ToString(),
        [nameof(context.LoginId)] = context.LoginId,
        [nameof(context.RequestId)] = context.RequestId,
        [nameof(context.RequestClientTimeUtc)] = context.RequestClientTimeUtc.ToString(CultureInfo.InvariantCulture),
    };

    public string GetEventName() => nameof(DataPlatformEventName.LoginRequested);
}

/// <param name="ResponsePayload">What the service said if it refused.</param>
public readonly record struct LoginResponseReceivedEventContext(
    LoginMethod LoginMethod, long MillisecondsSinceRequest, string RequestId, DateTime RequestClientTimeUtc, string ResponsePayload, int ResponseCode);

public sealed class LoginResponseReceivedEventPayload(LoginTrigger trigger, LoginResponseReceivedEventContext context) : IDataPlatformPayload
{
    public string Trigger { get; } = trigger.ToString();
    public IReadOnlyDictionary<string, object> Context { get; } = new Dictionary<string, object>
    {
        [nameof(context.LoginMethod)] = context.LoginMethod.ToString(),
        [nameof(context.RequestId)] = context.RequestId,
        [nameof(context.RequestClientTimeUtc)] = context.RequestClientTimeUtc.ToString(CultureInfo.InvariantCulture),
        [nameof(context.ResponsePayload)] = context.ResponsePayload,
        [nameof(context.ResponseCode)] = context.ResponseCode.ToString(CultureInfo.InvariantCulture),
        [nameof(context.MillisecondsSinceRequest)] = context.MillisecondsSinceRequest.ToString(CultureInfo.InvariantCulture),
    };

    public string GetEventName() => nameof(DataPlatformEventName.LoginResponseReceived);
}

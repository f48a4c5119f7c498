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

public sealed record LoginRequestedEventPayload(string Trigger, IReadOnlyDictionary<string, object> Context) : IDataPlatformPayload
{
    public string GetEventName() => "LoginRequested";
}

public sealed record LoginResponseReceivedEventPayload(string Trigger, IReadOnlyDictionary<string, object> Context) : IDataPlatformPayload
{
    public string GetEventName() => "LoginResponseReceived";
}

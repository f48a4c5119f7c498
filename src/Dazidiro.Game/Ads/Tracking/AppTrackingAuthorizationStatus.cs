namespace Dazidiro.Ads;

/// <summary>Whether the platform lets the game recognise the player elsewhere.</summary>
public enum AppTrackingAuthorizationStatus
{
    Error = -1,
    NotDetermined = 0,
    Restricted = 1,
    Denied = 2,
    Authorized = 3,

    /// <summary>The platform has no such question.</summary>
    NotIos14 = 4,
}

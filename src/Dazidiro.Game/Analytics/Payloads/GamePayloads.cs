namespace Dazidiro.Analytics;

public sealed record UiInteractionPayload(string? ParentElement, string? UserInteractionElement, IReadOnlyDictionary<string, object>? Context)
    : IDataPlatformPayload
{
    public string GetEventName() => "UiInteraction";
}

public sealed record LevelSwitchedPayload(int AppPausesSinceAppStart, int LevelSwitchesSinceAppStart, object? FromContext, object? ToContext)
    : IDataPlatformPayload
{
    public string GetEventName() => "LevelSwitched";
}

public sealed record TechnicalHealthAlertPayload(string? Trigger, object? TriggerContext) : IDataPlatformPayload
{
    public string GetEventName() => "TechnicalHealthAlert";
}

public sealed record ShopOpenedPayload : IDataPlatformPayload
{
    public string GetEventName() => "ShopOpened";
}

/// <summary>How long the player waited for his junkyard, and with what settings he begins.</summary>
/// <param name="CMPPanelTimeMs">With the questions of a first start.</param>
public sealed record AppStartPayload(
    float SplashScreenTimeMs, float CMPPanelTimeMs, float LoadingScreenTimeMs, bool MusicEnabled, bool SoundsEnabled, bool IsNotificationEnabled,
    bool StartedFromNotification) : IDataPlatformPayload
{
    public string GetEventName() => "AppStartMetrics";
}

/// <param name="AttributionData">All that the attribution service has said, as JSON.</param>
public sealed record AttributionPayload(string AttributionData) : IDataPlatformPayload
{
    public const string EventName = "Attribution";

    public string GetEventName() => EventName;
}

/// <summary>Marbles came in, by whatever way.</summary>
public sealed record PremiumCurrencyGainedPayload(double Amount) : IDataPlatformPayload
{
    public string GetEventName() => "PremiumCurrencyGained";
}

/// <param name="Sink">The <see cref="EconomyTransactionSource"/> for which they went.</param>
public sealed record PremiumCurrencySpentPayload(double Amount, int Sink) : IDataPlatformPayload
{
    public string GetEventName() => "PremiumCurrencySpent";
}

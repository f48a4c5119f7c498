using Newtonsoft.Json;

namespace Dazidiro.Analytics;

public sealed record UiInteractionPayload(string? ParentElement, string? UserInteractionElement, IReadOnlyDictionary<string, object>? Context)
    : IDataPlatformPayload
{
    /// <summary>These need a permission of their own.</summary>
    [JsonIgnore] public bool IsAboutCommercials { get; init; }

    public string GetEventName() => nameof(DataPlatformEventName.UiInteraction);
}

public sealed record LevelSwitchedPayload(int AppPausesSinceAppStart, int LevelSwitchesSinceAppStart, object? FromContext, object? ToContext)
    : IDataPlatformPayload
{
    public string GetEventName() => "LevelSwitched";
}

public sealed record TechnicalHealthAlertPayload(string? Trigger, object? TriggerContext) : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.TechnicalHealthAlert);
}

public sealed record ShopOpenedPayload : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.ShopOpened);
}

/// <summary>How long the player waited for his junkyard, and with what settings he begins.</summary>
/// <param name="CMPPanelTimeMs">With the questions of a first start.</param>
public sealed record AppStartPayload(
    float SplashScreenTimeMs, float CMPPanelTimeMs, float LoadingScreenTimeMs, bool MusicEnabled, bool SoundsEnabled, bool IsNotificationEnabled,
    bool StartedFromNotification) : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.AppStartMetrics);
}

/// <param name="AttributionData">All that the attribution service has said, as JSON.</param>
public sealed record AttributionPayload(string AttributionData) : IDataPlatformPayload
{
    public const string EventName = nameof(DataPlatformEventName.Attribution);

    public string GetEventName() => EventName;
}

/// <summary>Marbles came in, by whatever way.</summary>
public sealed record PremiumCurrencyGainedPayload(double Amount) : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.PremiumCurrencyGained);
}

/// <param name="Sink">The <see cref="EconomyTransactionSource"/> for which they went.</param>
/// <param name="GameContext">What only this game knows about it.</param>
public sealed record PremiumCurrencySpentPayload(double Amount, int Sink, ISpendContext? GameContext) : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.PremiumCurrencySpent);
}

/// <summary>For what marbles went, as each game tells it.</summary>
public interface ISpendContext;

/// <param name="PackageName">What was bought in the shop.</param>
public sealed record ShopSpendContext(string PackageName) : ISpendContext;

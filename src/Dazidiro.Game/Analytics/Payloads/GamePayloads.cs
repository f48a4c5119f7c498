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

public sealed record IapPurchaseSucceededPayload(
    string Type, string ItemStoreId, decimal LocalPrice, string CurrencyCode, int? OfferId, string OfferName, IReadOnlyDictionary<string, int> Content,
    string PombrookOfferId, int? PombrookOfferVersion, string TransactionId) : IDataPlatformPayload
{
    public string GetEventName() => "IapSucceeded";
}

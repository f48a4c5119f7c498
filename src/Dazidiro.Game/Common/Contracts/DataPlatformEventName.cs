namespace Dazidiro.Common;

/// <summary>What is told of every game of the maker, by the names that the reports know.</summary>
public enum DataPlatformEventName
{
    AdRequested = 0,
    AdStarted = 1,
    AdWatched = 2,
    AdSkipped = 3,
    AdCrash = 4,
    AdLoadFailed = 5,
    Attribution = 6,
    PremiumCurrencyGained = 11,
    PremiumCurrencySpent = 12,
    AppStartMetrics = 13,
    SessionStart = 14,
    ShopOpened = 15,
    EconomyTransaction = 19,
    PrivacyStateChanged = 20,
    PredictionReceived = 21,
    UiInteraction = 22,
    CloudSaveSync = 23,
    TechnicalHealthAlert = 24,
    GamePerformanceContext = 25,
    LoginRequested = 26,
    LoginResponseReceived = 27,
    ProgressionMilestone = 28,
}

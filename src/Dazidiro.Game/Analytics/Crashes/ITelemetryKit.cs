namespace Dazidiro.Analytics;

/// <summary>Learns why the game fails, and how those play who came through an advertisement.</summary>
public interface ITelemetryKit
{
    /// <returns>Null if all is well, else what is missing.</returns>
    Task<string?> CheckDependencies();
    void SetConsent(bool adPersonalisation, bool adStorage, bool analyticsStorage, bool adUserData);
    void LogEvent(string eventName, IReadOnlyDictionary<string, object> parameters);

    /// <summary>For the reports that may follow.</summary>
    void CrashLog(string message);

    /// <summary>A failure with which the game goes on.</summary>
    void Record(Exception exception);

    void SetUserId(string? userId);
    void SetKey(string key, string value);
}

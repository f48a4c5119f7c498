namespace Dazidiro.Analytics;

/// <summary>Tells the attribution service how far players get who came through an advertisement.</summary>
public interface IAttributionKitAnalyticsProvider
{
    void TrackEvent(string name, IReadOnlyDictionary<string, string>? payload = null);

    /// <summary>Numbers are sent with five decimals at most.</summary>
    void TrackEvent(string name, IReadOnlyDictionary<string, object> payload);
}

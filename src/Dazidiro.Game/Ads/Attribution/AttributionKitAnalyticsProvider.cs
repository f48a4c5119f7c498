/*
 * Turns event payloads into text and sends them to the attribution kit. Both overloads end in
 * Send, which looks at the service's state at that moment and keeps nothing for later.
 */
using System.Globalization;
using Dazidiro.Analytics;

namespace Dazidiro.Ads;

/// <summary>Marketing events, as soon as the attribution kit has started; earlier ones are lost.</summary>
public sealed class AttributionKitAnalyticsProvider(IAttributionKitService service, IAttributionKitSdkAdapter kit, IBuildInfoProvider buildInfo)
    : IAttributionKitAnalyticsProvider
{
    internal const string K_attributionKitDebugKey = "for_testing";

    public void TrackEvent(string name, IReadOnlyDictionary<string, string>? payload = null)
    {
        // A payload is copied, so the key added below does not end up in the caller's dictionary.
        var metadata = payload is null ? new() { ["ak_success"] = "true" } : new Dictionary<string, string>(payload);
        // TryAdd lets a value that the payload already has under this key win.
        metadata.TryAdd(K_attributionKitDebugKey, buildInfo.IsDebugBuild.ToString());
        Send(name, metadata);
    }

    /// <summary>
    /// Adds no debug key. Doubles keep at most five decimals and a point in any culture: 0.1234567
    /// becomes 0.12346, and 2.0 becomes 2.
    /// </summary>
    public void TrackEvent(string name, IReadOnlyDictionary<string, object> payload) => Send(name, payload.ToDictionary(entry => entry.Key, entry =>
        entry.Value is double number ? number.ToString("0.#####", CultureInfo.InvariantCulture) : entry.Value.ToString() ?? ""));

    void Send(string name, IReadOnlyDictionary<string, string> metadata)
    {
        if (service.Initialized.Value) kit.SendEvent(name, metadata);
    }
}

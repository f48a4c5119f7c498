using System.Reactive;

namespace Dazidiro.Ads;

using Metadata = IReadOnlyDictionary<string, string>;

/// <summary>The way to a service that knows through which advertisement a player came.</summary>
public interface IAttributionKitSdkAdapter
{
    /// <summary>Names this installation.</summary>
    string AttributionId { get; }

    /// <summary>Resolves with the first answer of the service.</summary>
    IPromise Init(bool filterPartners, bool isGdprUser);

    /// <summary>Nobody else may learn anything.</summary>
    bool FilterPartners { set; }
    bool IsDebug { set; }
    bool AnonymizeUser { set; }
    string UserId { set; }

    void SendEvent(string eventName, Metadata metadata);
    void SendAdRevenueEvent(string network, int mediator, double revenue, string mediatorCurrencyCode, Metadata metadata);
    void SetConsent(bool hasConsent, bool isGdprUser);
}

/// <summary>What the service says by itself. Whoever comes late hears the last of it.</summary>
public interface IAttributionKitCallbacks
{
    IObservable<IReadOnlyDictionary<string, object>> OnConversionDataSuccess { get; }
    IObservable<Unit> OnConversionDataFail { get; }

    /// <summary>An advertisement has opened the game.</summary>
    IObservable<IReadOnlyDictionary<string, object>> OnAppOpenAttribution { get; }
    IObservable<Unit> OnAppOpenAttributionFailure { get; }
}

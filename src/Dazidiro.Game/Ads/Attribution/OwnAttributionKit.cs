/*
 * Plays the attribution service locally: calls become lines of text in a short list, and answers
 * are made here and sent through subjects. Init sends the "Organic" answer before it returns its
 * promise. OpenThroughAdvertisement can later send another origin or a failure, which reaches
 * subscribers by the same interface.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;

namespace Dazidiro.Ads;

/// <summary>Nobody brought the player here but himself. What it is told stays in this object.</summary>
public sealed class OwnAttributionKit(PlayerPrefsStorage storage) : IAttributionKitSdkAdapter, IAttributionKitCallbacks
{
    const string IdKey = "Game.AttributionId";
    const int RememberedCalls = 200;

    readonly List<string> calls = [];
    /// <summary>
    /// AttributionKitService subscribes only after it has called Init, which has by then sent its
    /// answer. The buffer of one hands that answer on; a plain subject would lose it.
    /// </summary>
    readonly ReplaySubject<IReadOnlyDictionary<string, object>> onConversionDataSuccess = new(1), onAppOpenAttribution = new(1);
    readonly ReplaySubject<Unit> onAppOpenAttributionFailure = new(1);

    /// <summary>
    /// Made at the first read and stored, so later reads and later starts give the same id as long
    /// as the storage keeps it.
    /// </summary>
    public string AttributionId
    {
        get
        {
            if (storage.GetString(IdKey) is { Length: > 0 } id) return id;
            storage.SetString(IdKey, Guid.NewGuid().ToString());
            return storage.GetString(IdKey);
        }
    }

    public bool FilterPartners { set => Note($"filter partners: {value}"); }
    public bool IsDebug { set => Note($"debug: {value}"); }
    public bool AnonymizeUser { set => Note($"anonymous: {value}"); }
    /// <summary>
    /// Notes only whether there is an id, so the id itself doesn't appear in the list.
    /// </summary>
    public string UserId { set => Note(value.Length > 0 ? "user id set" : "no user id"); }
    public IObservable<IReadOnlyDictionary<string, object>> OnConversionDataSuccess => onConversionDataSuccess;
    public IObservable<Unit> OnConversionDataFail { get; } = Observable.Never<Unit>(); // it has nobody to ask
    public IObservable<IReadOnlyDictionary<string, object>> OnAppOpenAttribution => onAppOpenAttribution;
    public IObservable<Unit> OnAppOpenAttributionFailure => onAppOpenAttributionFailure;

    /// <summary>The latest that it was told, to be read by people.</summary>
    public IReadOnlyList<string> Calls => calls;

    public IPromise Init(bool filterPartners, bool isGdprUser)
    {
        Note("initialise");
        // Goes through the setter so that it is noted too; consent is then the opposite, so
        // filtering True is followed by consent False.
        FilterPartners = filterPartners;
        SetConsent(!filterPartners, isGdprUser);
        onConversionDataSuccess.OnNext(new Dictionary<string, object> { ["ak_status"] = "Organic" });
        return Promise.NewFrame();
    }

    /// <summary>As if an advertisement had opened the game.</summary>
    /// <param name="mediaSource">Where it stood; empty if nobody can tell.</param>
    public void OpenThroughAdvertisement(string mediaSource)
    {
        if (mediaSource.Length == 0) onAppOpenAttributionFailure.OnNext(Unit.Default);
        else onAppOpenAttribution.OnNext(new Dictionary<string, object> { ["ak_status"] = "Non-organic", ["media_source"] = mediaSource });
    }

    public void SetConsent(bool hasConsent, bool isGdprUser) => Note($"consent: {hasConsent}, protected by law: {isGdprUser}");

    public void SendEvent(string eventName, IReadOnlyDictionary<string, string> metadata) => Note($"{eventName} {metadata.ToFormattedString()}");

    /// <summary>
    /// The null provider means the current culture, so 0.05 may read "0,05" here. Mediator and
    /// metadata are left out of the note.
    /// </summary>
    public void SendAdRevenueEvent(
        string network, int mediator, double revenue, string mediatorCurrencyCode, IReadOnlyDictionary<string, string> metadata) =>
        Note(string.Create(null, $"revenue {revenue} {mediatorCurrencyCode} from {network}"));

    /// <summary>
    /// At 200 entries the oldest leaves before the new one is added, so the list stays in order and
    /// never grows past that.
    /// </summary>
    void Note(string call)
    {
        if (calls.Count == RememberedCalls) calls.RemoveAt(0);
        calls.Add(call);
    }
}

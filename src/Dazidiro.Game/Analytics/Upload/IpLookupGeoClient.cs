using System.Reactive.Linq;
using System.Reactive.Threading.Tasks;
using Dazidiro.Backend;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Analytics;

public sealed record GeoResult(string CountryCode, DateTime Time);

/// <summary>Asks a service from which country the game calls.</summary>
public interface IGeoClient
{
    /// <summary>One answer, whatever happens: XX if the service doesn't know the country, YY if it cannot be understood.</summary>
    IObservable<GeoResult> GetGeoData();
}

public sealed class IpLookupGeoClient(IDataPlatformConfig config, IDataPlatformConnectivityProvider connectivity, ITimeService time, ILogger logger)
    : IGeoClient
{
    const string NoCountry = "XX", Failed = "YY";

    static readonly TimeSpan Limit = TimeSpan.FromSeconds(5); // the start of the game and all notes wait for it

    readonly string address = "check?access_key=" + Uri.EscapeDataString(config.IpLookupAccessKey);

    public IObservable<GeoResult> GetGeoData() => connectivity.ObservableWWW.Get(address).Timeout(Limit, MainThread.UnscaledScheduler).Catch((Exception e) =>
    {
        logger.Error("Error encountered when contacting ip lookup", e);
        return Observable.Return("");
    }).Select(response => new GeoResult(Read(response), time.UtcNow));

    string Read(string response)
    {
        if (response.Length == 0) return Failed;
        try
        {
            return (string?)JObject.Parse(response)["country_code"] is { Length: > 0 } code ? code : NoCountry;
        }
        catch (Exception e) when (e is JsonException or ArgumentException or InvalidCastException)
        {
            logger.Critical("Error encountered when deserializing ip lookup result", e);
            return Failed;
        }
    }
}

/// <summary>For the account, which also wants to know it.</summary>
public sealed class GeoLocationProvider(IInstallationMetadata installation, IGeoClient geo) : IGeoLocationProvider
{
    public async Task<string> GetCountryCode() =>
        string.IsNullOrWhiteSpace(installation.CountryCode) ? (await geo.GetGeoData().ToTask()).CountryCode : installation.CountryCode;
}

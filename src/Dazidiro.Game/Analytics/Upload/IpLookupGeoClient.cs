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
    public const string Failed = "YY";
    const string NoCountry = "XX";

    readonly string address = "check?access_key=" + Uri.EscapeDataString(config.IpLookupAccessKey);

    public IObservable<GeoResult> GetGeoData() => connectivity.ObservableWWW.Get(address).Catch((Exception e) =>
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

/// <summary>For the account, which also wants to know it, and for which the start of the game waits.</summary>
public sealed class GeoLocationProvider(IInstallationMetadata installation, IGeoClient geo) : IGeoLocationProvider
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    public Task<string> GetCountryCode() => string.IsNullOrWhiteSpace(installation.CountryCode)
        ? geo.GetGeoData().Select(answer => answer.CountryCode)
            .Timeout(Patience, Observable.Return(IpLookupGeoClient.Failed), MainThread.UnscaledScheduler).ToTask()
        : Task.FromResult(installation.CountryCode);
}

/*
 * Builds the client by hand and holds its parts for the rest of the game. The constructor wires
 * them once from the options, storage and request factory passed in, and the properties are never
 * set again. Account comes first, as the cloud save and the four synchronizers are handed it,
 * while one KestrowService and one version filter serve all four synchronizers. LogOptions stands
 * apart and only reads Options.
 */
namespace Dazidiro.Backend;

/// <summary>The client of the live-operations service, whole.</summary>
public interface IPombrookAPI
{
    IPBOptions Options { get; }
    IAccount Account { get; }
    ICloudSave CloudSave { get; }
    IRemoteConfigSynchronizer RemoteConfig { get; }
    IRemoteEventsSynchronizer RemoteEvents { get; }
    IRemoteOffersSynchronizer RemoteOffers { get; }
    IRemoteMessagesSynchronizer RemoteMessages { get; }
    IPBUtil PBUtil { get; }

    /// <summary>Tells the log as whom the game talks to which service.</summary>
    void LogOptions();
}

public sealed class PombrookAPI : IPombrookAPI
{
    readonly PBLog log;

    public PombrookAPI(
        IPBOptions options, IPBStorage storage, AbTestSaveGameStateStorage progress, IPBEnv env, RequestFactory requests, INativeDeviceId device, PBLog log)
    {
        this.log = log;
        var filter = new VersionFilterAspect(options, log);
        try
        {
            var kestrow = new KestrowService(options, requests);
            Options = options;
            // Has to stay above the lines that follow: they read the Account property, which is
            // null until this assignment.
            Account = new Account(env, options, storage, progress, new ThrondelService(options, requests), device, log);
            CloudSave = new CloudSave(env, new VessikService(options, requests), Account, log);
            RemoteConfig = new RemoteConfigSynchronizer(env, options, kestrow, Account, filter, log);
            RemoteEvents = new RemoteEventsSynchronizer(env, options, kestrow, Account, filter, log);
            RemoteOffers = new RemoteOffersSynchronizer(env, options, kestrow, Account, filter, log);
            RemoteMessages = new RemoteMessagesSynchronizer(env, options, kestrow, Account, filter, log);
            PBUtil = new PBUtil(kestrow);
        }
        catch (Exception e)
        {
            // Logged and thrown on, so whoever constructs this gets the exception and never a
            // half-built client.
            log.Critical($"IPombrookAPI setup failed: {e.Message}", e);
            throw;
        }
    }

    public IPBOptions Options { get; }
    public IAccount Account { get; }
    public ICloudSave CloudSave { get; }
    public IRemoteConfigSynchronizer RemoteConfig { get; }
    public IRemoteEventsSynchronizer RemoteEvents { get; }
    public IRemoteOffersSynchronizer RemoteOffers { get; }
    public IRemoteMessagesSynchronizer RemoteMessages { get; }
    public IPBUtil PBUtil { get; }

    public void LogOptions() => log.Information("Options:\n" + GetLoggableOptions(Options));

    /// <summary>
    /// The salt is told only as "***" or "none", and the API key is left out. Each PBService is
    /// looked up in Routes, so a new enum value without a case there makes this throw.
    /// </summary>
    static string GetLoggableOptions(IPBOptions options)
    {
        (string Name, object Value)[] told =
        [
            (nameof(options.Environment), options.Environment),
            (nameof(options.AuthSalt), options.AuthSalt.Length > 0 ? "***" : "none"),
            (nameof(options.GameId), options.GameId),
            (nameof(options.Version), options.Version),
            (nameof(options.Platform), options.Platform),
            .. Enum.GetValues<PBService>().Select(service => ($"{service}", (object)WithoutPassword(options.Routes[service].Url))),
        ];
        return told.ToMultiLineString(option => $"\t{option.Name}: {option.Value}");
    }

    /// <summary>
    /// HttpRequestUrl covers scheme, host, port, path and query, so a user name and password before
    /// the host drop out.
    /// </summary>
    static string WithoutPassword(string url) => new Uri(url).GetComponents(UriComponents.HttpRequestUrl, UriFormat.UriEscaped);
}

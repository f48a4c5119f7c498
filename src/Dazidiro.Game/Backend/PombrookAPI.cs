namespace Dazidiro.Backend;

/// <summary>The client of the live-operations service, whole.</summary>
public interface IPombrookAPI
{
    IPBOptions Options { get; }
    IAccount Account { get; }
    ICloudSave CloudSave { get; }

    /// <summary>Values that the maker changes from afar.</summary>
    IRemoteDataSynchronizer RemoteConfig { get; }

    IRemoteDataSynchronizer RemoteEvents { get; }
    IRemoteDataSynchronizer RemoteOffers { get; }
    IRemoteDataSynchronizer RemoteMessages { get; }
    IPBUtil PBUtil { get; }
}

public sealed class PombrookAPI : IPombrookAPI
{
    public PombrookAPI(
        IPBOptions options, IPBStorage storage, IPBEnv env, RequestFactory requests, INativeDeviceId device, PBLog log)
    {
        var filter = new VersionFilterAspect(options, log);
        try
        {
            var kestrow = new KestrowService(options, requests);
            Options = options;
            Account = new Account(env, options, storage, new ThrondelService(options, requests), device, log);
            CloudSave = new CloudSave(env, new VessikService(options, requests), Account, log);
            RemoteConfig = Synchronizer("RemoteConfig", kestrow.Configs);
            RemoteEvents = Synchronizer("RemoteEvents", kestrow.Events);
            RemoteOffers = Synchronizer("RemoteOffers", kestrow.Offers);
            RemoteMessages = Synchronizer("RemoteMessages", kestrow.Messages);
            PBUtil = new PBUtil(kestrow);
        }
        catch (Exception e)
        {
            log.Critical($"IPombrookAPI setup failed: {e.Message}", e);
            throw;
        }

        RemoteDataSynchronizer Synchronizer(string name, Func<string, DateTime, Task<KestrowDto>> fetch) =>
            new(name, fetch, env, options, Account, filter, log);
    }

    public IPBOptions Options { get; }
    public IAccount Account { get; }
    public ICloudSave CloudSave { get; }
    public IRemoteDataSynchronizer RemoteConfig { get; }
    public IRemoteDataSynchronizer RemoteEvents { get; }
    public IRemoteDataSynchronizer RemoteOffers { get; }
    public IRemoteDataSynchronizer RemoteMessages { get; }
    public IPBUtil PBUtil { get; }
}

/*
 * Ties the common synchronizer to configuration by giving it kestrow.Configs as its request and
 * "RemoteConfig" as its name, adding no behaviour.
 */
namespace Dazidiro.Backend;

/// <summary>Values that the maker changes from afar.</summary>
public interface IRemoteConfigSynchronizer : IRemoteDataSynchronizer;

public sealed class RemoteConfigSynchronizer(
    IPBEnv env, IPBOptions options, IKestrowService kestrow, IAccount account, VersionFilterAspect filter, PBLog log)
    : RemoteDataSynchronizer("RemoteConfig", kestrow.Configs, env, options, account, filter, log), IRemoteConfigSynchronizer;

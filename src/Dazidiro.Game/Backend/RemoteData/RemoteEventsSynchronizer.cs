/*
 * Binds the shared synchronizer to the service's Events call and a cache file named RemoteEvents;
 * timing, caching and filtering are inherited.
 */
namespace Dazidiro.Backend;

/// <summary>What takes place for a while.</summary>
public interface IRemoteEventsSynchronizer : IRemoteDataSynchronizer;

public sealed class RemoteEventsSynchronizer(
    IPBEnv env, IPBOptions options, IKestrowService kestrow, IAccount account, VersionFilterAspect filter, PBLog log)
    : RemoteDataSynchronizer("RemoteEvents", kestrow.Events, env, options, account, filter, log), IRemoteEventsSynchronizer;

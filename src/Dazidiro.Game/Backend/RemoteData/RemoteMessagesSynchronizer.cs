/*
 * Supplies the base synchronizer with the service's Messages call and the cache name
 * RemoteMessages, which keeps letters apart from other kinds.
 */
namespace Dazidiro.Backend;

/// <summary>Letters to the player.</summary>
public interface IRemoteMessagesSynchronizer : IRemoteDataSynchronizer;

public sealed class RemoteMessagesSynchronizer(
    IPBEnv env, IPBOptions options, IKestrowService kestrow, IAccount account, VersionFilterAspect filter, PBLog log)
    : RemoteDataSynchronizer("RemoteMessages", kestrow.Messages, env, options, account, filter, log), IRemoteMessagesSynchronizer;

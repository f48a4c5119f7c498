/*
 * Feeds the base synchronizer from the service's Offers call under the cache name RemoteOffers;
 * everything else is inherited behaviour.
 */
namespace Dazidiro.Backend;

/// <summary>What the shop has.</summary>
public interface IRemoteOffersSynchronizer : IRemoteDataSynchronizer;

public sealed class RemoteOffersSynchronizer(
    IPBEnv env, IPBOptions options, IKestrowService kestrow, IAccount account, VersionFilterAspect filter, PBLog log)
    : RemoteDataSynchronizer("RemoteOffers", kestrow.Offers, env, options, account, filter, log), IRemoteOffersSynchronizer;

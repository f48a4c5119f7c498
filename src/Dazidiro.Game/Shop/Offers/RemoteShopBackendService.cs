/*
 * Copies the service's offers into the repository, first those it has at Initialize, then each
 * batch of changes. Read turns the items into offers on the way.
 */
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Shop;

/// <summary>Follows the offers of the service.</summary>
public sealed class RemoteShopBackendService(
    IPombrookAPI backend, IRemoteShopBackendRepository repository, IShopPackageBackendDtoFactory dtoFactory, IDisposer disposer) : IInitializable
{
    IRemoteDataSynchronizer RemoteOffers => backend.RemoteOffers;

    public void Initialize()
    {
        Read(RemoteOffers.Items, repository.AddOrReplace);
        RemoteOffers.OnDataChanged.Subscribe(changes =>
        {
            Read(changes.Added, repository.AddOrReplace);
            foreach (var item in changes.Deleted) repository.Remove(item.Id);
            // Replace does not add, so an update cannot bring back an offer that was deleted just
            // before.
            Read(changes.Updated, repository.Replace);
        }).AddTo(disposer);
    }

    void Read(IEnumerable<RemoteDataItem> items, Action<ShopPackageBackendDto> take)
    {
        // An item from which the factory makes no offer is passed over, and the others still go
        // in.
        foreach (var item in items) dtoFactory.Create(item).IfPresent(take);
    }
}

using Dazidiro.Engine.Composition;

namespace Dazidiro.Shop;

public interface IShopContentUpdateModel;

/// <summary>Keeps the packages in step with the offers.</summary>
public sealed class ShopContentUpdateModel(IRemoteShopBackendRepository repository, IRemoteShopPackageCollectionModel collection, IDisposer disposer)
    : IShopContentUpdateModel, IInitializable
{
    public void Initialize() =>
        repository.Packages.ObserveContentChangeAsUnit(emitOnSubscribe: true).Subscribe(() => collection.UpdateContent(repository.Packages)).AddTo(disposer);
}

using Dazidiro.Engine.Composition;

namespace Dazidiro.Shop;

public interface IShopContentUpdateModel;

/// <summary>Keeps the packages in step with the offers. Many that come together cost no more than one.</summary>
public sealed class ShopContentUpdateModel(IRemoteShopBackendRepository repository, IRemoteShopPackageCollectionModel collection, IDisposer disposer)
    : IShopContentUpdateModel, IInitializable
{
    public void Initialize()
    {
        Update();
        repository.Packages.ObserveContentChangeAsUnit(emitOnSubscribe: false).OncePerFrame().Subscribe(Update).AddTo(disposer);
    }

    void Update() => collection.UpdateContent(repository.Packages);
}

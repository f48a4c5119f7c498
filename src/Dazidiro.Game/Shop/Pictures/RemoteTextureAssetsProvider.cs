namespace Dazidiro.Shop;

/// <summary>Whoever shows a picture need not know whether the game has it or somebody sends it.</summary>
public sealed class RemoteTextureAssetsProvider(IRemoteShopLogger logger) : IRemoteAssetsProvider
{
    public IRemoteAsset GetRemoteAsset(string url) => new OwnPicture(url, logger);

    sealed class OwnPicture(string key, IRemoteShopLogger logger) : IRemoteAsset
    {
        public IPromise<ILoadedResource> Get() => Promise.Resolve<ILoadedResource>(new LoadedResource(key, Do.Nothing, logger));
    }
}

using Dazidiro.Backend;

namespace Dazidiro.Shop;

/// <summary>Whoever shows a picture need not know whether the game has it or somebody sends it.</summary>
public sealed class RemoteTextureAssetsProvider(ICacheLayer cache, BackendConnection connection, IRemoteShopLogger logger) : IRemoteAssetsProvider
{
    public IRemoteAsset GetRemoteAsset(string url) => new TextureRemoteAsset(url, cache, logger);

    public IRemoteAsset GetRemoteAsset(AssetSetDto asset) => GetRemoteAsset(
        asset.ProviderType == ProviderType.Embedded ? $"{connection.Address.AbsoluteUri.TrimEnd('/')}/files/{asset.AssetId}" : asset.AssetId);

    sealed class TextureRemoteAsset(string url, ICacheLayer cache, IRemoteShopLogger logger) : IRemoteAsset
    {
        public IPromise<ILoadedResource> Get()
        {
            if (!url.Contains(':', StringComparison.Ordinal)) return Promise.Resolve(Loaded(url)); // one of ours
            if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https"))
                return Promise.Reject<ILoadedResource>(new InvalidDataException($"{url} is no address on the web"));
            return Promise.Create<ILoadedResource>(async (resolve, reject) =>
            {
                try
                {
                    resolve(Loaded(PictureKeys.File(await cache.Get(url))));
                }
                catch (Exception e)
                {
                    reject(e);
                }
            });
        }

        /// <summary>The interface makes room for pictures by itself, so there is nothing to give back but the key.</summary>
        ILoadedResource Loaded(string key) => new LoadedResource(key, Do.Nothing, logger);
    }
}

/*
 * Holds a picture's key until Unload, which a disposer can call through AddTo, and gives null from
 * then on.
 */
namespace Dazidiro.Shop;

public sealed class LoadedResource(string picture, Action onUnload, IRemoteShopLogger logger) : ILoadedResource
{
    bool unloaded;

    public string? Object => unloaded ? null : picture;

    public void Unload()
    {
        if (unloaded)
        {
            logger.Error("This resource reference has already been disposed");
            return;
        }
        // Set before the callback, so that it runs at most once.
        unloaded = true;
        onUnload();
    }

    public void AddTo(IDisposer disposer, Action onDispose)
    {
        disposer.OnDisposal(onDispose);
        disposer.OnDisposal(Unload);
    }
}

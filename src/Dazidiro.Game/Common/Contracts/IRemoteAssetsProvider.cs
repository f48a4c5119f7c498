namespace Dazidiro.Common;

/// <summary>Pictures that something sent from afar names: by the address of a file, or by the key of a picture that the game has.</summary>
public interface IRemoteAssetsProvider
{
    /// <summary>Nothing is loaded yet.</summary>
    IRemoteAsset GetRemoteAsset(string url);

    /// <inheritdoc cref="GetRemoteAsset(string)"/>
    IRemoteAsset GetRemoteAsset(AssetSetDto asset);
}

public interface IRemoteAsset
{
    /// <summary>Rejected if there is no such picture. Whoever asked gives it back once.</summary>
    IPromise<ILoadedResource> Get();
}

/// <summary>A picture for as long as it is shown.</summary>
public interface ILoadedResource
{
    /// <summary>Its key for the interface; null once it was given back.</summary>
    string? Object { get; }

    void Unload();

    /// <summary>Gives it back at the end of the scope, right after the action, which takes it off the screen.</summary>
    void AddTo(IDisposer disposer, Action onDispose);
}

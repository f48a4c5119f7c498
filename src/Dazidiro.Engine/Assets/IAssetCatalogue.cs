namespace Dazidiro.Engine.Assets;

/// <summary>Whatever is loaded by a key, wherever it comes from.</summary>
public interface IAssetCatalogue
{
    /// <summary>The newest source that has a key gives it. Dispose the result to take the source away.</summary>
    IDisposable Add<T>(IAssetSource<T> source) where T : class;

    bool Has<T>(string key) where T : class;

    /// <summary>Starts loading, or shares what others have loaded. Whoever asked disposes the result when it is shown no more.</summary>
    QuorrelAsset<T> Load<T>(string key) where T : class;
}

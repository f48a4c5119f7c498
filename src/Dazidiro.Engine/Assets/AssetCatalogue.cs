/*
 * Shares one load per asset type and key among its simultaneous users by counting them. Load joins
 * the load it finds or starts one from the newest source that has the key, and its release action
 * lowers the count. The last release forgets the load and disposes the asset once the task is
 * done.
 */
using System.Reactive.Disposables;

namespace Dazidiro.Engine.Assets;

/// <summary>Loads each asset once for all who use it at the same time, and ends it with its last user.</summary>
public sealed class AssetCatalogue : IAssetCatalogue
{
    readonly List<object> sources = [];
    readonly Dictionary<(Type, string), object> loads = [];

    public IDisposable Add<T>(IAssetSource<T> source) where T : class
    {
        sources.Add(source);
        return Disposable.Create(() => sources.Remove(source));
    }

    public bool Has<T>(string key) where T : class => SourceOf<T>(key) is not null;

    public QuorrelAsset<T> Load<T>(string key) where T : class
    {
        var place = (typeof(T), key);
        var load = loads.GetValueOrDefault(place) as SharedLoad<T>;
        // A failed or cancelled load is not shared, so the next request asks the source again.
        if (load is null || load.Task.IsFaulted || load.Task.IsCanceled)
        {
            if (SourceOf<T>(key) is not { } source)
                return new(Task.FromException<T>(new KeyNotFoundException($"There is no {typeof(T).Name} with the key {key}")), () => { });
            loads[place] = load = new(source.Load(key));
        }
        load.Users++;
        return new(load.Task, () =>
        {
            if (--load.Users > 0) return;
            // A retry may have put a newer load in this place, which must stay for its own users.
            if (loads.GetValueOrDefault(place) == load) loads.Remove(place);
            End(load.Task).Forget();
        });
    }

    IAssetSource<T>? SourceOf<T>(string key) where T : class => sources.OfType<IAssetSource<T>>().LastOrDefault(source => source.Has(key));

    /// <summary>Also when it is released before it has arrived.</summary>
    static async Task End<T>(Task<T> load)
    {
        // SuppressThrowing is accepted only on a plain Task, hence the cast.
        await ((Task)load).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        if (load.IsCompletedSuccessfully) (load.Result as IDisposable)?.Dispose();
    }

    sealed class SharedLoad<T>(Task<T> task)
    {
        public Task<T> Task => task;
        public int Users;
    }
}

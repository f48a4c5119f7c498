/*
 * Checks how the catalogue picks a source for a key and type, and how long it keeps what it has
 * loaded. Users of the same asset share one load, and the asset is disposed when the last of them
 * lets go. The nested remote source leaves its loads open, so the tests decide when an asset
 * arrives or fails.
 */
using Dazidiro.Engine.Assets;

namespace Dazidiro.Engine.Tests;

public class AssetCatalogueTests
{
    readonly AssetCatalogue catalogue = new();

    [Fact]
    public void What_is_local_is_there_at_once_and_the_newest_source_wins()
    {
        catalogue.Add(new LocalAssets<string>(key => key.StartsWith("Icon") ? "local " + key : null));
        var package = catalogue.Add(new LocalAssets<string>(key => key == "Icon.Cash" ? "package" : null));

        Assert.Equal("package", catalogue.Load<string>("Icon.Cash").Value);
        Assert.Equal("local Icon.Coin", catalogue.Load<string>("Icon.Coin").Value);
        Assert.False(catalogue.Has<string>("Truck"));
        Assert.IsType<KeyNotFoundException>(catalogue.Load<string>("Truck").LoadingTask.Exception!.InnerException);
        // The key exists, but for strings; a lookup needs the type to match too.
        Assert.False(catalogue.Has<Version>("Icon.Cash"));

        package.Dispose();
        // The earlier handle to this key was not disposed, and its value is still found after the
        // source has gone.
        Assert.Equal("package", catalogue.Load<string>("Icon.Cash").Value);
    }

    [Fact]
    public void An_asset_is_loaded_once_and_ends_with_its_last_user_even_before_it_arrives()
    {
        var source = new Remote();
        catalogue.Add(source);
        var first = catalogue.Load<Picture>("a");
        var second = catalogue.Load<Picture>("a");
        first.Dispose();
        // A second Dispose of the same handle must not use up the share of the other user.
        first.Dispose();
        var picture = new Picture();
        source.Loads[0].SetResult(picture);
        Assert.Same(picture, second.Value);
        Assert.False(picture.IsDisposed);
        second.Dispose();
        Assert.True(picture.IsDisposed);

        catalogue.Load<Picture>("a").Dispose();
        // Nobody wants this picture any more when it arrives, so it has to be disposed on arrival.
        source.Loads[1].SetResult(picture = new());
        Assert.True(picture.IsDisposed);

        using var failed = catalogue.Load<Picture>("a");
        source.Loads[2].SetException(new IOException());
        using var again = catalogue.Load<Picture>("a");
        // The shared load, the abandoned one, the failed one and this new one make four. A failure
        // is not handed on, even while its handle is still held.
        Assert.Equal(4, source.Loads.Count);
        Assert.False(again.LoadingTask.IsCompleted);
    }

    sealed class Remote : IAssetSource<Picture>
    {
        /// <summary>
        /// Holds one entry for each call of Load, in order, so Loads[0] completes the first.
        /// </summary>
        public List<TaskCompletionSource<Picture>> Loads { get; } = [];
        public bool Has(string key) => true;

        public Task<Picture> Load(string key)
        {
            Loads.Add(new());
            return Loads[^1].Task;
        }
    }

    sealed class Picture : IDisposable
    {
        public bool IsDisposed { get; private set; }
        public void Dispose() => IsDisposed = true;
    }
}

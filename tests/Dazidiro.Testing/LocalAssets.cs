using Dazidiro.Engine.Assets;

namespace Dazidiro.Testing;

/// <summary>Assets that are there at once: the function gives null for a key that it doesn't know.</summary>
public sealed class LocalAssets<T>(Func<string, T?> find) : IAssetSource<T> where T : class
{
    public bool Has(string key) => find(key) is not null;
    public Task<T> Load(string key) => Task.FromResult(find(key)!);
}

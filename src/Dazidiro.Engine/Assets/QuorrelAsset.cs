namespace Dazidiro.Engine.Assets;

/// <summary>One user's hold on an asset that is there or on its way.</summary>
public sealed class QuorrelAsset<T>(Task<T> loading, Action release) : IDisposable where T : class
{
    Action? release = release;

    /// <summary>Completed already for what is local; fails for a key that nobody knows.</summary>
    public Task<T> LoadingTask => loading;

    /// <summary>The asset if it is there already.</summary>
    public T? Value => loading.IsCompletedSuccessfully ? loading.Result : null;

    public void Dispose() => Interlocked.Exchange(ref release, null)?.Invoke();
}

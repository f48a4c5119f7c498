namespace Dazidiro.Shop;

public interface IRemoteLayer
{
    /// <exception cref="HttpRequestException">There is no network, no such file, or too much of it.</exception>
    Task<byte[]> Get(string url);
}

/// <summary>Fetches pictures from the web, a few at a time and none too large.</summary>
public sealed class RemoteLayer : IRemoteLayer
{
    const int MaxConcurrentDownloads = 3, MaxBytes = 10 * 1024 * 1024;

    readonly SemaphoreSlim places = new(MaxConcurrentDownloads);
    readonly HttpClient http;

    public RemoteLayer(IDisposer disposer, HttpMessageHandler? handler = null) =>
        http = new HttpClient(handler ?? new SocketsHttpHandler()) { MaxResponseContentBufferSize = MaxBytes }.AddTo(disposer);

    public async Task<byte[]> Get(string url)
    {
        await places.WaitAsync();
        try
        {
            return await http.GetByteArrayAsync(url);
        }
        finally
        {
            places.Release();
        }
    }
}

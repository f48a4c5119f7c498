using Dazidiro.Backend;

namespace Dazidiro.Shop;

public interface IRemoteLayer
{
    /// <exception cref="HttpRequestException">There is no network, no such file, or too much of it.</exception>
    Task<byte[]> Get(string url);
}

/// <summary>Fetches pictures from the web and from the service behind the game, a few at a time and none too large.</summary>
public sealed class RemoteLayer : IRemoteLayer
{
    const int MaxConcurrentDownloads = 3, MaxBytes = 10 * 1024 * 1024;

    readonly SemaphoreSlim places = new(MaxConcurrentDownloads);
    readonly Uri serviceAddress;
    readonly HttpClient service, web;

    public RemoteLayer(BackendConnection connection, IDisposer disposer, HttpMessageHandler? web = null)
    {
        serviceAddress = connection.Address;
        service = new HttpClient(connection.Handler, disposeHandler: false) { MaxResponseContentBufferSize = MaxBytes }.AddTo(disposer);
        this.web = new HttpClient(web ?? new SocketsHttpHandler()) { MaxResponseContentBufferSize = MaxBytes }.AddTo(disposer);
    }

    public async Task<byte[]> Get(string url)
    {
        await places.WaitAsync();
        try
        {
            return await (serviceAddress.IsBaseOf(new(url)) ? service : web).GetByteArrayAsync(url);
        }
        finally
        {
            places.Release();
        }
    }
}

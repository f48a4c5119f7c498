/*
 * Listens on a loopback port and passes what it hears to an HttpMessageHandler. The constructor
 * starts Listen in the background, which hands each caller to a task of its own; there Read turns
 * the listener's request into an HttpRequestMessage, the service answers it, and Write copies the
 * answer back. Dispose ends the listening and then the service.
 */
using System.Net;
using System.Net.Sockets;

namespace Dazidiro.LocalBackend;

/// <summary>A service for several games on this computer, over real sockets. No other computer can reach it.</summary>
public sealed class LocalBackendHost : IDisposable
{
    readonly HttpListener listener = new();
    readonly HttpMessageInvoker service;
    readonly ILogger? logger;

    /// <exception cref="HttpListenerException">The port is taken, or not for us.</exception>
    public LocalBackendHost(HttpMessageHandler service, int port, ILogger? logger = null)
    {
        // The invoker owns the handler from here on: disposing of this host disposes of the
        // handler, too.
        this.service = new(service);
        this.logger = logger;
        Address = new($"http://127.0.0.1:{port}/");
        listener.Prefixes.Add(Address.AbsoluteUri);
        listener.Start();
        // Only after the start, and apart from the first prefix: if this one fails, the numeric
        // address is already being served.
        AnswerToItsName(port);
        Task.Run(Listen).Forget();
    }

    public Uri Address { get; }

    /// <summary>A port that nobody uses at the moment.</summary>
    public static int FreePort()
    {
        // Port 0 lets the system choose. The probe gives the port up on return, so nothing holds
        // it until a host listens there.
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    public void Dispose()
    {
        // Closed before the service goes, so that no new callers are taken; this also wakes
        // Listen, which then ends.
        listener.Close();
        service.Dispose();
    }

    /// <summary>Callers may say localhost, too. That can stand for another address, which not every computer opens.</summary>
    void AnswerToItsName(int port)
    {
        try
        {
            listener.Prefixes.Add($"http://localhost:{port}/");
        }
        catch (HttpListenerException e)
        {
            logger?.Warning("Service: it can be reached as {0} only, not as localhost", e, Address.Host);
        }
    }

    async Task Listen()
    {
        while (listener.IsListening)
        {
            try
            {
                var context = await listener.GetContextAsync();
                // Not awaited, so a slow answer doesn't keep the next caller waiting.
                Task.Run(() => Answer(context)).Forget();
            }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException or InvalidOperationException)
            {
                // Closing makes the waiting call throw as well; the listener no longer listens
                // then, so nothing is logged and the loop ends.
                if (listener.IsListening) logger?.Error("Service: a caller was not understood", e);
            }
        }
    }

    async Task Answer(HttpListenerContext context)
    {
        try
        {
            using var request = await Read(context.Request);
            using var answer = await service.SendAsync(request, CancellationToken.None);
            await Write(answer, context.Response);
        }
        catch (Exception e) when (e is HttpListenerException or IOException or ObjectDisposedException or HttpRequestException or FormatException
            or InvalidOperationException)
        {
            // The fault Unreachable arrives here as an HttpRequestException, so a caller over a
            // socket sees the connection break instead of getting an error answer.
            context.Response.Abort(); // the caller has gone, or makes no sense
        }
    }

    async Task<HttpRequestMessage> Read(HttpListenerRequest request)
    {
        var read = new HttpRequestMessage(new(request.HttpMethod), new Uri(Address, request.RawUrl));
        // Headers that belong to a body, such as Content-Type, are not accepted here; they are
        // left out without an exception.
        foreach (var name in request.Headers.AllKeys)
            if (name is not null) read.Headers.TryAddWithoutValidation(name, request.Headers.GetValues(name) ?? []);
        if (request.HasEntityBody) read.Content = new ByteArrayContent(await ReadBody(request.InputStream));
        return read;
    }

    /// <summary>All of it, or enough for the service to find it too long.</summary>
    static async Task<byte[]> ReadBody(Stream stream)
    {
        // Stops after the first part that goes beyond the limit, at most 81,920 bytes over it.
        // That is enough for Call.Body to refuse it, and the rest is never held in memory.
        var body = new MemoryStream();
        var part = new byte[81920];
        while (body.Length <= Http.Call.LargestBody && await stream.ReadAsync(part) is > 0 and var count) body.Write(part, 0, count);
        return body.ToArray();
    }

    static async Task Write(HttpResponseMessage answer, HttpListenerResponse response)
    {
        // Status, headers and length have to be set before the first write to the stream, which
        // sends them off.
        response.StatusCode = (int)answer.StatusCode;
        foreach (var (name, values) in answer.Headers) response.Headers[name] = string.Join(",", values);
        var body = await answer.Content.ReadAsByteArrayAsync();
        if (answer.Content.Headers.ContentType is { } type) response.ContentType = type.ToString();
        response.ContentLength64 = body.Length;
        if (body.Length > 0) await response.OutputStream.WriteAsync(body);
        response.Close();
    }
}

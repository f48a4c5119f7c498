/*
 * Binds the BackendConnection through which the game reaches its service. A service named by the
 * user comes first, then the one in the build's configuration, and without an address there the
 * service runs within the process. Outside and Inside each prepare address, keys and handler, and
 * both end in Connect. A setting that cannot be used stops the launch with a LaunchException that
 * names it.
 */
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Systems;
using Dazidiro.LocalBackend;
using Newtonsoft.Json;

namespace Dazidiro.Desktop.Launch;

/// <summary>The way to the service behind the game: one within the process, or the one that the user or the build names.</summary>
/// <param name="chosen">What the user names: an address, and the file with its keys.</param>
/// <param name="besideTheFrames">Whether the service within the process works on other threads, so that no picture waits for its files.</param>
sealed class ServiceInstaller((string Address, string Keys)? chosen, bool besideTheFrames) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // Despite the var, this pattern does not match null, so the block runs only if the user
        // named a service. Its return leaves the build's configuration and the server time out.
        if (chosen is var (address, keys))
        {
            binder.Instance(Outside(address, keys, "--backend", hasTwoTargets: false));
            return;
        }
        binder.Make(OfTheBuild).Eager(); // it gets ready while the game loads
        // Without an endpoint no server time is installed; Inside allows for that by resolving the
        // ServerClock optionally and falling back to the TimeProvider.
        if (ConfigFile.Read<ServerTimeConfig>() is not { EndpointUrl.Length: > 0 } time) return;
        binder.Instance(time with { EndpointUrl = Checked(time.EndpointUrl, "content/config/ServerTimeConfig.json").ToString() });
        binder.Instance(new HttpClient());
        binder.Install<ServerTimeInstaller>();
    }

    BackendConnection OfTheBuild(IContextResolver resolver)
    {
        var config = ConfigFile.Read<BackendConfig>();
        // Worked out before a target is picked, so it stays true even if the picked target has no
        // address and the service runs inside.
        var hasTwoTargets = config.Production != config.Testing;
        return config.For(PBOptions.AutoEnv(resolver.Resolve<IBuildInfoProvider>())) is { Address.Length: > 0 } target
            ? Outside(target.Address, target.Keys, "content/config/BackendConfig.json", hasTwoTargets) : Inside(resolver, hasTwoTargets);
    }

    BackendConnection Inside(IContextResolver resolver, bool hasTwoTargets)
    {
        var service = new LocalBackendHandler(new()
        {
            DataFolder = resolver.Resolve<ProfileFolder>().File("service"), ContentFolder = ContentFolder.PathOf("remote"),
            Clock = resolver.ResolveOptional<ServerClock>() ?? resolver.Resolve<TimeProvider>(), Logger = resolver.Resolve<ILogger>(),
            Country = resolver.Resolve<ISystemLanguage>().GetCountryCode(),
        });
        // The address only completes the request URIs: the handler passed along receives the
        // requests itself, so nothing has to listen on localhost.
        if (!besideTheFrames) return Connect(new("http://localhost/"), service.Keys, service, hasTwoTargets);
        Task.Run(service.Prepare).Forget();
        return Connect(new("http://localhost/"), service.Keys, new BesideTheFrames(service), hasTwoTargets);
    }

    static BackendConnection Outside(string address, string keysFile, string setting, bool hasTwoTargets)
    {
        // Checked outside the try, so a bad address is reported as such before the key file is
        // opened.
        var uri = Checked(address, setting);
        try
        {
            // Deserializing an empty file gives null without an exception; throwing here leads it
            // into the same message as malformed keys.
            var keys = JsonConvert.DeserializeObject<BackendKeys>(File.ReadAllText(keysFile)) ?? throw new JsonException("the file is empty");
            return Connect(uri, keys, new SocketsHttpHandler(), hasTwoTargets, setting);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException or JsonException)
        {
            throw new LaunchException($"{setting} needs the file with the keys of {address}: {e.Message}");
        }
    }

    /// <summary>
    /// Accepts https for any host but plain http only for loopback, since &amp;&amp; binds tighter
    /// than ||. A relative address fails at TryCreate.
    /// </summary>
    static Uri Checked(string address, string setting) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback) ? uri
        : throw new LaunchException($"{setting} names a service such as https://service.example, not {address}.");

    /// <summary>
    /// Setting stays null for the service within the process; Outside passes the name of the option
    /// or file that chose it.
    /// </summary>
    static BackendConnection Connect(Uri address, BackendKeys keys, HttpMessageHandler handler, bool hasTwoTargets, string? setting = null) => new()
    {
        Address = address, ApiKey = keys.ApiKey, AuthSalt = keys.AuthSalt, HashIterations = keys.HashIterations, Handler = handler, Setting = setting,
        HasTwoTargets = hasTwoTargets,
    };

    sealed class BesideTheFrames(HttpMessageHandler service) : DelegatingHandler(service)
    {
        /// <summary>
        /// Task.Run moves even the synchronous start of the inner handler off the caller's thread.
        /// The token serves twice: it can drop the work before it starts, and it reaches the
        /// request itself.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken token) =>
            Task.Run(() => base.SendAsync(request, token), token);
    }
}

using Dazidiro.Backend;
using Dazidiro.Common;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Storage;
using Dazidiro.LocalBackend;

namespace Dazidiro.Testing;

/// <summary>The service behind a played game. It answers in the same turn, or through a <see cref="DelegatingHandler"/> that the test binds.</summary>
/// <param name="folder">Where it keeps its players; in the game's profile if not given.</param>
/// <param name="faults">What goes wrong between both.</param>
/// <param name="contentFolder">What it offers, if not what the game is shipped with.</param>
public sealed class TestService(string? folder = null, Faults? faults = null, string? contentFolder = null) : Installer
{
    public override void InstallBindings(Binder binder) => binder.Make(resolver =>
    {
        var service = new LocalBackendHandler(new()
        {
            DataFolder = folder ?? resolver.Resolve<ProfileFolder>().File("service"), ContentFolder = contentFolder ?? ContentFolder.PathOf("remote"),
            Clock = resolver.Resolve<TimeProvider>(), Faults = faults ?? new(), Logger = resolver.Resolve<ILogger>(),
        });
        var between = resolver.ResolveOptional<DelegatingHandler>();
        between?.InnerHandler = service;
        return new BackendConnection
        {
            Address = new("http://localhost/"), Handler = between ?? (HttpMessageHandler)service, ApiKey = service.Keys.ApiKey,
            AuthSalt = service.Keys.AuthSalt, HashIterations = service.Keys.HashIterations,
        };
    });
}

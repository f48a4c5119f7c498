using Dazidiro.Engine.Composition;

namespace Dazidiro.Common;

/// <summary>Not installed by the game, whose clock is the backend's. It needs an <see cref="IServerTimeConfig"/> and an <see cref="HttpClient"/>.</summary>
public sealed class ServerTimeInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<ServerTimeStorage>();
        binder.Bind<ServerTimeConnection>();
        binder.Bind<ServerTimeLogger>();
        binder.Bind<ServerTimeProvider>().Eager();
    }
}

using Dazidiro.Engine.Composition;

namespace Dazidiro.Common;

/// <summary>
/// For a game with a service of its own, which else goes by the computer's date. It needs an <see cref="IServerTimeConfig"/>
/// and an <see cref="HttpClient"/>.
/// </summary>
public sealed class ServerTimeInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<ServerTimeStorage>();
        binder.Bind<ServerTimeConnection>();
        binder.Bind<ServerTimeLogger>();
        binder.Bind<ServerTimeProvider>().Eager();
        binder.Bind<ServerClock>().Only<ServerClock>();
    }
}

using Dazidiro.Engine.Composition;

namespace Dazidiro.Common;

/// <summary>For the root context. It needs <see cref="IGameStartEventSource"/>, which the project context binds.</summary>
public sealed class ApplicationSessionInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(ConfigFile.Read<SessionConfig>());
        binder.Bind<SessionSavegameProvider>();
        binder.Bind<SessionAnalyticsService>().Eager();
        binder.Bind<SessionService>().Eager();
    }
}

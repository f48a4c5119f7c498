using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Time;

namespace Dazidiro.Common;

/// <summary>The logger of the project context, first of all its services and the last to end.</summary>
public sealed class LoggingInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(LogConsole.Standard);
        binder.Bind<Discretion>();
        binder.Make(resolver =>
        {
            var clock = resolver.Resolve<GameClock>();
            return new RollingLogFile(resolver.Resolve<ProfileFolder>().Path, () => clock.UtcNow, resolver.Resolve<Discretion>().Clean);
        }).Order(int.MaxValue);
        binder.Bind<DefaultLogger>().Eager();
    }
}

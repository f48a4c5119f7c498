/*
 * Reads CurrentVersion and PackageVersions from configuration files while installing and binds
 * them as instances; BuildInfoProvider takes the first in its constructor.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.App;

public sealed class BuildInfoInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(ConfigFile.Read<CurrentVersion>());
        binder.Bind<BuildInfoProvider>();
        binder.Instance(ConfigFile.Read<PackageVersions>());
        binder.Bind<PackageVersionProvider>();
    }
}

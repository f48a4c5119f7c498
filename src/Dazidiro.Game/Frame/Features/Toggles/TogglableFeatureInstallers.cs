using Dazidiro.Engine.Composition;

namespace Dazidiro.Frame;

public sealed class TogglableFeatureGameInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<TogglableFeatureCollectionModel>();
}

public sealed class TogglableFeatureLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<TogglableFeatureRegistrationModel>().Eager();
}

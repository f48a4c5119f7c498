/*
 * Binds the feature switches in two scopes: the collection and the observer for the game, and for
 * each level the two models that register its own switches with them.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Frame;

public sealed class TogglableFeatureGameInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<TogglableFeatureCollectionModel>();
        binder.Bind<TogglableFeatureObserver>();
    }
}

public sealed class TogglableFeatureLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // Its constructor does the registering, so it has to be made even if nobody asks for it.
        binder.Bind<TogglableFeatureRegistrationModel>().Eager();
        binder.Bind<TogglableFeatureLocalRegistrationModel>();
    }
}

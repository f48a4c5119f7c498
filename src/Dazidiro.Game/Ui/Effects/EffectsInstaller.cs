/*
 * Binds the models, views and controllers of the effects that lie over the screens, so that they
 * live as long as the context this is installed in. Producers reach them through the models:
 * whoever has news tells the model, and a controller or view shows it.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>For the game context: what flies, floats and flashes over all screens.</summary>
public sealed class EffectsInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<FloatersParticleLocationsModel>();
        binder.Bind<FloatersParticlesEffectView>();
        binder.Bind<ParticlesEffectModel>();
        binder.Bind<ComponentLevelUpEffectView>();
        binder.Bind<ComponentUpgradeEffectView>();
        binder.Bind<ComponentUpgradeEffectModel>();
        // UpgradeFloaterController takes its cards from this pool.
        binder.BindViewPool<UpgradeFloaterView>();
        binder.Bind<UpgradeFloaterModel>();
        binder.Bind<UpgradeFloaterController>();
        // Both the banner's controller and UnopenedAddressNotice depend on this one model, so
        // their texts end up in the same banner.
        binder.Bind<FeedbackBannerModel>();
        binder.Bind<FeedbackBannerController>();
        binder.Bind<UnsavedGameNotice>();
        binder.Bind<UnopenedAddressNotice>();
    }
}

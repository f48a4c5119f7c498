/*
 * Binds what unlocks features: the shipped conditions read from a config file, the strategies, the
 * provider that chooses among them and the unlocker that acts on it.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Frame;

public sealed class FeatureUnlockInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(ConfigFile.Read<FeatureUnlockConditionCollectionFallbackConfig>());
        binder.Bind<FeatureUnlockCollectionModel>();
        // These three share one interface, and this one is also a NeverTriggerStrategy, so each is
        // bound under its own class only.
        binder.Bind<DummyTriggerStrategy>().Only<DummyTriggerStrategy>();
        binder.Bind<NeverTriggerStrategy>().Only<NeverTriggerStrategy>();
        binder.Bind<AlwaysTriggerStrategy>().Only<AlwaysTriggerStrategy>();
        binder.Bind<CompleteMissionTriggerStrategy>();
        binder.Bind<ReachStageTriggerStrategy>();
        binder.Bind<FeatureCanUnlockStateProvider>();
        binder.Bind<FeatureAutoUnlocker>();
    }
}

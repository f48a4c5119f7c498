using Dazidiro.Ads;
using Dazidiro.Engine.Composition;

namespace Dazidiro.App;

/// <summary>What must be settled with the player before anything else may start.</summary>
public sealed class InitSceneInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.BindDisposers(DisposerType.SubContext, "Init");
        binder.Bind<InitSceneInitializer>().Order(1000);
        binder.Bind<DataPrivacyInitializer>();
        binder.Bind<DataPrivacyPromptModel>().Order(1000);
    }
}

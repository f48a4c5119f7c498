using Dazidiro.Engine.Composition;

namespace Dazidiro.App;

/// <summary>Base of the installers whose bindings exist only for the makers of the game.</summary>
public abstract class DebugInstaller(IBuildInfoProvider buildInfoProvider) : Installer
{
    public sealed override void InstallBindings(Binder binder)
    {
        if (buildInfoProvider.IsDebugBuild) Install(binder);
    }

    protected abstract void Install(Binder binder);
}

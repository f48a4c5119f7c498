using Dazidiro.Engine.Composition;

namespace Dazidiro.Common;

/// <summary>Base of the installers whose bindings exist only for the makers of the game.</summary>
public abstract class DebugInstaller(IBuildInfoProvider buildInfoProvider) : Installer
{
    public sealed override void InstallBindings(Binder binder)
    {
        if (buildInfoProvider.IsDebugBuild) Install(binder);
    }

    protected abstract void Install(Binder binder);
}

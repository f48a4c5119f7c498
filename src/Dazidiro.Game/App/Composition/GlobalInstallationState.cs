using Dazidiro.Engine.Composition;

namespace Dazidiro.App;

/// <summary>What has been put together in this run before. The first time takes longer, as code is compiled and files are read.</summary>
public sealed class GlobalInstallationState
{
    readonly HashSet<Type> completedInstallers = [];

    public void OnInstallerCompleted(Installer installer) => completedInstallers.Add(installer.GetType());
    public bool IsInstalled<T>() where T : Installer => completedInstallers.Contains(typeof(T));
}

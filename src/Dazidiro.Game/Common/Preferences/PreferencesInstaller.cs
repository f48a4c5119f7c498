using Dazidiro.Engine.Composition;

namespace Dazidiro.Common;

/// <summary>For the project context.</summary>
public sealed class PreferencesInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<PlayerPrefsStorage>();
#if DEBUG
        binder.Bind<PlayerPrefsService>().With(true);
#else
        binder.Bind<PlayerPrefsService>().With(false);
#endif
    }
}

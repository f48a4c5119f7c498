using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>For a level's context: the HUD comes and goes with the junkyard.</summary>
public sealed class LevelHudInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<MainHudView>();
        binder.Bind<CurrencyHudController>();
        binder.Bind<MainHudController>();
        binder.BindPanel<SettingsPanelController, SettingsPanelView>();
        binder.BindPanel<LanguageSettingPanelController, LanguageSettingPanelView>();
    }
}

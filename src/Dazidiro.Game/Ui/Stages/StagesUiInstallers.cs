using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>Context of the game: the map and the way to another junkyard outlive the one that is left.</summary>
public sealed class StagesUiGameInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(ConfigFile.Read<DazidiroMapSettingsLocalConfig>());
        binder.Bind<DazidiroMapSettingsProvider>();
        binder.Bind<StagesMapItemController>();
        binder.BindPanel<StagesMapPanelController, StagesMapPanelView>();
        binder.Bind<StageSwitchModel>();
        binder.Bind<NextStageLoader>();
        binder.Bind<StageGreetings>();
        binder.Bind<StageCompletionFlow>();
    }
}

/// <summary>Context of a junkyard.</summary>
public sealed class StagesUiLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.BindPanel<NextDazidiroPanelController, NextDazidiroPanelView>();
        binder.Bind<NextDazidiroHudButtonView>();
        binder.BindHudButton<StagesMapHudButtonView>();
    }
}

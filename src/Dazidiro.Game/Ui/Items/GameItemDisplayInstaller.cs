using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>For the game context: what things are called and how they are shown.</summary>
public sealed class GameItemDisplayInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(ConfigFile.Read<GameItemSettingsLocalFallbackConfig>());
        binder.Bind<GameItemSettingsResolver>();
        binder.Bind<GameItemLocalizationResolver>();
        binder.Bind<GameItemContainerFactory>();
    }
}

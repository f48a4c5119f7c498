/*
 * Binds the savegame config, the debug model, the panel with its view and three cheat containers,
 * which take the config, the model or the controller's interface through their constructors.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

public sealed class DebugSavegamesInstaller(IBuildInfoProvider buildInfoProvider) : DebugInstaller(buildInfoProvider)
{
    protected override void Install(Binder binder)
    {
        binder.Bind<CheatSavegamesConfig>();
        binder.Bind<DebugSavegamesModel>();
        binder.BindPanel<CheatSavegamesController, CheatSavegamesView>();
        binder.Bind<SavegameCheatContainer>();
        binder.Bind<KeptSavegamesCheatContainer>();
        binder.Bind<PlayerStateCheatContainer>();
    }
}

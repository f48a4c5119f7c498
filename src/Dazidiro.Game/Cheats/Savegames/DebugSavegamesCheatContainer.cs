using System.ComponentModel;

namespace Dazidiro.Cheats;

[Category("Savegames")]
public sealed class DebugSavegamesCheatContainer(CheatSavegamesController panel, IDebugSavegamesModel model) : ICheatContainer
{
    [Sort(0), DisplayName("Open Panel")] public void OpenPanel() => panel.Open();
    [Sort(1), DisplayName("New Game")] public void LoadNewSavegame() => model.LoadNewSavegame();
}

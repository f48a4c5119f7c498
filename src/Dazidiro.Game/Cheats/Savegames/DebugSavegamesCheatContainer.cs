/*
 * Passes three cheats on to the savegame panel, the debug model and the saving state; it holds no
 * state of its own, so IsSaving shows the current value at each read.
 */
using System.ComponentModel;
using Dazidiro.Savegames;

namespace Dazidiro.Cheats;

[Category("Savegames")]
public sealed class DebugSavegamesCheatContainer(CheatSavegamesController panel, IDebugSavegamesModel model, ISavegameStateModel saving) : ICheatContainer
{
    [Sort(0), DisplayName("Open Panel")] public void OpenPanel() => panel.Open();
    [Sort(1), DisplayName("New Game")] public void LoadNewSavegame() => model.LoadNewSavegame();

    /// <summary>Tutorials switch it off.</summary>
    [Sort(2), DisplayName("Is Saving")]
    public bool IsSaving
    {
        get => saving.Enabled.Value;
        set => saving.SetIsEnabled(value);
    }
}

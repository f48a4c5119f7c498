using Dazidiro.Savegames;

namespace Dazidiro.Cheats;

/// <summary>
/// Puts other savegames in the place of the one that is played. Each goes the way of any savegame: checked, brought up to
/// date, then the game is built anew.
/// </summary>
public interface IDebugSavegamesModel
{
    /// <param name="savegameText">What stands in a savegame file.</param>
    void LoadSavegame(string savegameText);
    void LoadNewSavegame();

    /// <summary>Kept on this computer until the next quick save.</summary>
    void QuickSave(int slot, ISavegame<SavegameData> savegame);
    void QuickLoad(int slot);
    string GetSavegameJson(ISavegame<SavegameData> savegame);
}

public sealed class DebugSavegamesModel(ISavegameStorageModel storage, ISavegameConverter converter, ISavegameJsonParser parser,
    IDebugPlayerPrefs preferences) : IDebugSavegamesModel
{
    public void LoadSavegame(string savegameText) => storage.ReplaceLocal(savegameText);
    public void LoadNewSavegame() => storage.ResetLocal();
    public void QuickSave(int slot, ISavegame<SavegameData> savegame) => preferences.SetQuickSave(slot, GetSavegameJson(savegame));
    public void QuickLoad(int slot) => LoadSavegame(preferences.GetQuickSave(slot));
    public string GetSavegameJson(ISavegame<SavegameData> savegame) => parser.ToJson(converter.ToStorable(savegame));
}

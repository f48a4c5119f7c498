using Dazidiro.Frame;

namespace Dazidiro.Savegames;

/// <summary>Puts another savegame in the place of the one that is being played. The game is then built anew from the files.</summary>
public interface ISavegameStorageModel
{
    void ReplaceLocal(ISavegame<SavegameData> savegame);

    /// <summary>A text that cannot be used changes nothing, and the player is told.</summary>
    void ReplaceLocal(string savegameText);
    void ResetLocal();
}

/// <summary>Forgets what belongs to the savegame that was just replaced.</summary>
public interface IDebugSavegameResetListener
{
    void OnDebugSavegameLoaded();
}

public sealed class SavegameStorageModel(
    ISavegameLoaderService loaderService, ISavegameReplacerService<SavegameData> replacer, ISceneManagementService scenes,
    IReadOnlyList<IDebugSavegameResetListener> resetListeners) : ISavegameStorageModel
{
    public void ReplaceLocal(ISavegame<SavegameData> savegame)
    {
        replacer.ReplaceSavegame(savegame);
        foreach (var listener in resetListeners) listener.OnDebugSavegameLoaded();
        if (!scenes.IsReloading.Value) scenes.ReloadSavegame(); // else the game that is on its way begins with this one
    }

    public void ReplaceLocal(string savegameText) => loaderService.LoadFromText(savegameText).Then(ReplaceLocal);

    public void ResetLocal() => ReplaceLocal(loaderService.CreateNew());
}

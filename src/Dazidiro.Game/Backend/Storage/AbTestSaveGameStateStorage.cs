namespace Dazidiro.Backend;

/// <summary>How far the player had come when he got his account. Stored and sent by name.</summary>
public enum AbTestProgressState
{
    ZeroProgress = 0,
    AnyProgress = 1,
    Level1Progress = 2,
    Level2Progress = 3,
    Level3Progress = 4,
}

public sealed class AbTestSaveGameStateStorage(PlayerPrefsStorage preferences)
{
    public string GetAbTestSaveGameProgress() =>
        preferences.GetString(PBStorage.StorageKeys.SaveGameProgressStateKey, nameof(AbTestProgressState.ZeroProgress));

    /// <summary>It only rises, and a text that is no state stays.</summary>
    /// <returns>Whether it has risen.</returns>
    public bool SetAbTestSaveGameProgressState(AbTestProgressState updatedState)
    {
        if (!Enum.TryParse<AbTestProgressState>(GetAbTestSaveGameProgress(), out var state) || state >= updatedState) return false;
        preferences.SetString(PBStorage.StorageKeys.SaveGameProgressStateKey, updatedState.ToString());
        return true;
    }
}

namespace Dazidiro.Backend;

/// <summary>How far a player had come when the service first heard of him, so that tests can leave out whoever is no beginner. Sent by name.</summary>
public enum AbTestProgressState
{
    ZeroProgress = 0,

    /// <summary>In the first junkyard.</summary>
    AnyProgress = 1,

    // Junkyards that lie behind him.
    Level1Progress = 2,
    Level2Progress = 3,
    Level3Progress = 4,
}

/// <summary>Remembers it beside the savegame, as there is none yet when the game signs in.</summary>
public sealed class AbTestSaveGameStateStorage(PlayerPrefsStorage preferences)
{
    /// <summary>As it is sent.</summary>
    public string GetAbTestSaveGameProgress() =>
        preferences.GetString(PBStorage.StorageKeys.SaveGameProgressStateKey, nameof(AbTestProgressState.ZeroProgress));

    public AbTestProgressState GetAbTestSaveGameProgressState() =>
        Enum.TryParse<AbTestProgressState>(GetAbTestSaveGameProgress(), out var state) ? state : default;

    /// <summary>Nobody becomes a beginner again.</summary>
    public void SetAbTestSaveGameProgressState(AbTestProgressState updatedState)
    {
        if (updatedState > GetAbTestSaveGameProgressState())
            preferences.SetString(PBStorage.StorageKeys.SaveGameProgressStateKey, updatedState.ToString());
    }
}

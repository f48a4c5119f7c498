namespace Dazidiro.Backend;

/// <summary>Why a savegame travels. Sent by name.</summary>
public enum CloudSaveTrigger
{
    /// <summary>It does so every two minutes.</summary>
    SystemAutomaticCloudUpload = 0,

    /// <summary>The player looks whether it is there.</summary>
    SettingsPanelManualUpload = 1,

    /// <summary>The player had to choose.</summary>
    ConflictUserRequest = 2,
}

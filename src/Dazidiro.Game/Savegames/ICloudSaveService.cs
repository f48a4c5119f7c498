namespace Dazidiro.Savegames;

/// <summary>Remembers how the savegame here stands to that in the cloud.</summary>
public interface ICloudSaveService
{
    /// <summary>What was known of the last savegame does not hold for a new one.</summary>
    void ResetStateOnNewSavegameCreated();
}

using System.ComponentModel;

namespace Dazidiro.Ads;

/// <summary>What the player has answered, as it is stored.</summary>
[Category("Data Privacy")]
public sealed class DataPrivacyDebug(PlayerPrefsStorage storage, ILogger logger) : ICheatContainer
{
    public void LogSettings() => logger.Log(LogLevel.Information, "[DATA PRIVACY] Storage Info\n"
        + storage.GetAll(typeof(DataPrivacyKeys)).ToMultiLineString(entry => $"{entry.Key}: {entry.Value}"));

    /// <summary>He is asked again at the next start.</summary>
    public void ClearSettings()
    {
        foreach (var key in storage.GetAll(typeof(DataPrivacyKeys)).Keys) storage.DeleteKey(key);
    }
}

/*
 * Keeps the account id in the player preferences and names the keys for it and for the savegame
 * progress, which AbTestSaveGameStateStorage reads and writes under the key given here.
 */
namespace Dazidiro.Backend;

public sealed class PBStorage(PlayerPrefsStorage preferences) : IPBStorage
{
    public string AccountId
    {
        get => preferences.GetString(StorageKeys.AccountId);
        set => preferences.SetString(StorageKeys.AccountId, value);
    }

    /// <summary>Changing one forgets who the player is.</summary>
    public static class StorageKeys
    {
        public const string KeyBase = "PombrookClientSDK.";
        public const string AccountId = KeyBase + "AccountId";
        public const string SaveGameProgressStateKey = KeyBase + "SaveGameProgressState";
    }
}

namespace Dazidiro.Engine.Storage;

/// <summary>
/// Small facts of this computer that are no part of the savegame. A key holds a whole number, a float or a text; asked
/// for another kind than it holds, it gives the default.
/// </summary>
public interface IKeyValueStore
{
    int GetInt(string key, int absent = 0);
    float GetFloat(string key, float absent = 0);
    string GetString(string key, string absent = "");
    void SetInt(string key, int value);
    void SetFloat(string key, float value);
    void SetString(string key, string value);
    bool Has(string key);
    void Delete(string key);
    void DeleteAll();

    /// <summary>Writes now what would be written within a second anyway.</summary>
    void Save();
}

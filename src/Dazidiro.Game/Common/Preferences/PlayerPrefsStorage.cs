using Dazidiro.Engine.Storage;
using Newtonsoft.Json;

namespace Dazidiro.Common;

/// <summary>
/// The kinds of values that the key-value store does not know itself. Texts, whole numbers and flags are on the disk when
/// the call returns; the rest follows within a second.
/// </summary>
public sealed class PlayerPrefsStorage(IKeyValueStore store)
{
    public bool HasKey(string key) => store.Has(key);

    public void DeleteKey(string key)
    {
        store.Delete(key);
        store.Save();
    }

    /// <summary>Everything, of whatever subsystem.</summary>
    public void DeleteAll()
    {
        store.DeleteAll();
        store.Save();
    }

    public string GetString(string name, string defaultValue = "") => store.GetString(name, defaultValue);
    public int GetInt(string name, int defaultValue = 0) => store.GetInt(name, defaultValue);
    public float GetFloat(string name, float value = 0) => store.GetFloat(name, value);
    public bool GetBool(string name, bool defaultValue = false) => store.GetInt(name, defaultValue ? 1 : 0) > 0;

    public void SetString(string name, string value)
    {
        store.SetString(name, value);
        store.Save();
    }

    public void SetInt(string name, int value)
    {
        store.SetInt(name, value);
        store.Save();
    }

    public void SetBool(string name, bool value) => SetInt(name, value ? 1 : 0);

    public void SetFloat(string name, float value) => store.SetFloat(name, value);

    public void SetDateTime(string name, DateTime time) => SetAsJson(name, time);

    /// <summary>The default also for a text that is no date.</summary>
    public DateTime GetDateTime(string name, DateTime defaultValue = default)
    {
        try
        {
            return GetFromJson<DateTime?>(name) ?? defaultValue;
        }
        catch (JsonException)
        {
            return defaultValue;
        }
    }

    public void SetAsJson<T>(string name, T value) => store.SetString(name, JsonConvert.SerializeObject(value));

    public T? GetFromJson<T>(string name) => JsonConvert.DeserializeObject<T>(GetString(name));

    /// <summary>What is stored under the names of <see cref="PlayerPrefsKeys"/>, for a look at it.</summary>
    public Dictionary<string, object> GetAll() => GetAll(typeof(PlayerPrefsKeys));

    /// <param name="keys">Has the names as constants.</param>
    public Dictionary<string, object> GetAll(Type keys) => keys.GetFields()
        .Select(field => (string)field.GetRawConstantValue()!)
        .Where(HasKey)
        .ToDictionary(key => key, key =>
            GetString(key) is { Length: > 0 } text ? text
            : GetFloat(key, float.NaN) is var number && !float.IsNaN(number) ? number
            : (object)GetInt(key));
}

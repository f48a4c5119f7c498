namespace Dazidiro.Common;

/// <summary>A JSON object as migrations edit it. Each getter insists on the kind of node that it names.</summary>
public interface IJsonObject
{
    string ToString();
    bool Exists(string propertyName);
    IEnumerable<string> Properties { get; }

    /// <returns>Nothing for JSON null.</returns>
    IJsonObject? GetObject(string propertyName);
    IJsonArray GetArray(string propertyName);
    int GetInt(string propertyName);
    double GetDouble(string propertyName);
    [Obsolete("To be more explicit use GetInt or GetDouble")]
    double GetNumber(string propertyName);
    string GetString(string propertyName);
    bool GetBoolean(string propertyName);
    bool IsNull(string propertyName);
    void SetOrAdd<T>(string propertyName, T value);
    void Remove(string propertyName);
    void RenameProperty(string oldPropertyName, string newPropertyName);
}

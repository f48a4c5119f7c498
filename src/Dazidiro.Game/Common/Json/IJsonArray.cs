namespace Dazidiro.Common;

/// <summary>A JSON array as migrations edit it: elements of one kind, counted from 0.</summary>
public interface IJsonArray
{
    string ToString();
    int Count { get; }

    /// <returns>Nothing for JSON null.</returns>
    IJsonObject? GetObject(int index);
    IJsonArray GetArray(int index);
    int GetInt(int index);
    double GetDouble(int index);
    [Obsolete("To be more explicit use GetInt or GetDouble")]
    double GetNumber(int index);
    string GetString(int index);
    bool GetBoolean(int index);
    bool IsNull(int index);
    void Replace<T>(int index, T value);
    void Push<T>(T value);
    void Remove(int index);
    IEnumerable<IJsonObject> ToObjects();
    IEnumerable<IJsonArray> ToArrays();
    IEnumerable<double> ToNumbers();
    IEnumerable<string> ToStrings();
    IEnumerable<bool> ToBooleans();
}

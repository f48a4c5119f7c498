namespace Dazidiro.Common;

/// <summary>One node of a JSON tree, with typed access to its properties or elements.</summary>
public interface IMigrationObject
{
    int Count { get; }
    bool Exists(string propertyName);
    string ToString();
    T? Get<T>(string propertyName);
    T? Get<T>(int index);
    void Set<T>(string propertyName, T value);
    void Set<T>(int index, T value);
    void Add<T>(string propertyName, T value);
    void Remove(string propertyName);
    void Remove(int index);
    void PushBack<T>(T value);
}

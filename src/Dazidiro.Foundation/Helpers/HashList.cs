namespace Dazidiro.Foundation;

public interface IHashList<T>
{
    int Count { get; }
    bool Contains(T value);
    void Add(T value);
    void Remove(T value);
    T this[int index] { get; }
    IEnumerable<T> Values { get; }
}

/// <summary>Distinct values in the order they came, found at once. Adding one twice is an error.</summary>
public sealed class HashList<T> : IHashList<T> where T : notnull
{
    readonly OrderedDictionary<T, T> items = [];

    public int Count => items.Count;
    public IEnumerable<T> Values => items.Keys;
    public T this[int index] => items.GetAt(index).Key;

    public bool Contains(T value) => items.ContainsKey(value);
    public void Add(T value) => items.Add(value, value);
    public void Remove(T value) => items.Remove(value);
}

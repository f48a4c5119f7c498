namespace Dazidiro.Stats;

/// <summary>A list that holds each value once, in the order in which they came. For short lists: it searches them.</summary>
public sealed class DistinctList<T>(int capacity = 0)
{
    readonly List<T> values = new(capacity);

    public int Count => values.Count;
    public IReadOnlyList<T> Values => values;
    public T this[int index] => values[index];

    public bool Contains(T value) => values.Contains(value);

    public void Add(T value)
    {
        if (!Contains(value)) values.Add(value);
    }

    public void Remove(T value) => values.Remove(value);
    public void RemoveRange(int startIndex, int count) => values.RemoveRange(startIndex, count);
}

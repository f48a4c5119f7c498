/*
 * Lookups with a fallback, and removal by condition, for dictionaries. The GetOrAdd family stores
 * what it makes for a missing key, whereas GetIfExists and GetOrDefault only read and leave the
 * dictionary as it was. AddOrGet and the GetOrAdd without a key argument both end in the GetOrAdd
 * whose factory takes the key.
 */
namespace Dazidiro.Foundation;

public static class DictionaryExtensions
{
    public static void AddOrReplace<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, TKey key, TValue value) => dictionary[key] = value;

    /// <summary>The value under the key; a missing one is made and kept.</summary>
    public static TValue AddOrGet<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, TKey key) where TValue : new() =>
        dictionary.GetOrAdd(key, static _ => new TValue());

    public static TValue GetOrAdd<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, TKey key, Func<TValue> factory) =>
        dictionary.GetOrAdd(key, _ => factory());

    public static TValue GetOrAdd<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, TKey key, Func<TKey, TValue> factory)
    {
        // Presence of the key decides, not the value: a stored null is returned and the factory is
        // not called.
        if (dictionary.TryGetValue(key, out var value)) return value;
        // The factory runs before anything is stored, so if it throws, the key stays missing.
        return dictionary[key] = factory(key);
    }

    /// <summary>
    /// A missing key looks the same as a stored default: for int values both give 0.
    /// </summary>
    public static TValue? GetIfExists<TKey, TValue>(this IReadOnlyDictionary<TKey, TValue> dictionary, TKey key) =>
        dictionary.TryGetValue(key, out var value) ? value : default;

    public static TValue GetOrDefault<TKey, TValue>(this IReadOnlyDictionary<TKey, TValue> dictionary, TKey key, TValue defaultValue) =>
        dictionary.TryGetValue(key, out var value) ? value : defaultValue;

    /// <summary>
    /// The callback runs only on a miss, and its result is not kept, so the next miss calls it
    /// again.
    /// </summary>
    public static TValue GetOrDefault<TKey, TValue>(this IReadOnlyDictionary<TKey, TValue> dictionary, TKey key, Func<TValue> defaultCallback) =>
        dictionary.TryGetValue(key, out var value) ? value : defaultCallback();

    public static void RemoveWhere<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, Func<TKey, bool> selector)
    {
        // ToList finishes the walk before the first removal, since many dictionaries refuse
        // changes while they are enumerated.
        foreach (var key in dictionary.Keys.Where(selector).ToList()) dictionary.Remove(key);
    }

    public static void RemoveMatchingValue<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, Func<TValue, bool> selector)
    {
        foreach (var (key, _) in dictionary.Where(entry => selector(entry.Value)).ToList()) dictionary.Remove(key);
    }

    /// <summary>A new dictionary: the source with every pair of the collection written over it.</summary>
    public static Dictionary<TKey, TValue> AddRangeOverwrite<TKey, TValue>(
        this IReadOnlyDictionary<TKey, TValue> source, IReadOnlyDictionary<TKey, TValue> collection) where TKey : notnull
    {
        // The copy compares keys by their default equality, whatever comparer the source uses. For
        // example, {a: 1, b: 2} with {b: 3, c: 4} written over it gives {a: 1, b: 3, c: 4}.
        var result = new Dictionary<TKey, TValue>(source);
        foreach (var (key, value) in collection) result.AddOrReplace(key, value);
        return result;
    }
}

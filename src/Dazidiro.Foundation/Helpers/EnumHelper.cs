namespace Dazidiro.Foundation;

/// <summary>All values of an enumeration, read once, so that they can be walked every frame.</summary>
public static class EnumHelper<T> where T : struct, Enum
{
    /// <summary>In ascending order, negative ones last; a second name for a value repeats it. Always the same array: don't change it.</summary>
    public static T[] Iterator { get; } = Enum.GetValues<T>();

    public static int Length => Iterator.Length;

    public static T[] IteratorExcept(params T[] valuesToExclude) => [.. Iterator.Where(value => !valuesToExclude.Contains(value))];

    public static void ForEach(Action<T> action) => Iterator.ForEach(action);
}

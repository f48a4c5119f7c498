/*
 * Stepping goes by a member's place in EnumHelper's Iterator, not by its number, so gaps between
 * values don't matter. Next and Previous stop at the ends, and the Wrap forms go round. The flag
 * tests all rest on CountFlags, which walks the same array.
 */
namespace Dazidiro.Foundation;

/// <summary>Steps through the members of an enumeration, and tests of flags.</summary>
public static class EnumExtensions
{
    public static T Next<T>(this T current) where T : struct, Enum => At<T>(Math.Min(PositionOf(current) + 1, EnumHelper<T>.Length - 1));

    public static T NextWrap<T>(this T current) where T : struct, Enum => At<T>((PositionOf(current) + 1) % EnumHelper<T>.Length);

    public static T Previous<T>(this T current) where T : struct, Enum => At<T>(Math.Max(PositionOf(current) - 1, 0));

    /// <summary>
    /// The first place goes to the last, as does a value that is no member, whose position is -1.
    /// </summary>
    public static T PreviousWrap<T>(this T current) where T : struct, Enum =>
        PositionOf(current) is var position and > 0 ? At<T>(position - 1) : At<T>(EnumHelper<T>.Length - 1);

    /// <summary>Whether any member is set in the value. A member of value 0 counts as set in every value.</summary>
    public static bool HasAnyFlag<T>(this T value) where T : struct, Enum => CountFlags(value, null) > 0;

    /// <summary>
    /// Passing the member of value 0 as the exception keeps it from counting.
    /// </summary>
    public static bool HasAnyFlagExcept<T>(this T value, T except) where T : struct, Enum => CountFlags(value, except) > 0;

    public static bool HasMultipleFlags<T>(this T value) where T : struct, Enum => CountFlags(value, null) > 1;

    public static bool HasMultipleFlagsExcept<T>(this T value, T except) where T : struct, Enum => CountFlags(value, except) > 1;

    public static void ValidateEnumExists<T>(this T value, ICollection<string> errors) where T : struct, Enum
    {
        // Adds a message instead of throwing. A combination of flags without a member of its own
        // is reported too.
        if (!Enum.IsDefined(value)) errors.Add($"Enum '{typeof(T).FullName}' does not contain value '{value}'");
    }

    static T At<T>(int position) where T : struct, Enum => EnumHelper<T>.Iterator[position];

    static int PositionOf<T>(T value) where T : struct, Enum => Array.IndexOf(EnumHelper<T>.Iterator, value);

    /// <summary>
    /// Counts members, not bits: with A = 1, B = 2 and AB = 3, the value 3 counts three, or two
    /// when AB is excepted.
    /// </summary>
    static int CountFlags<T>(T value, T? except) where T : struct, Enum
    {
        var count = 0;
        foreach (var flag in EnumHelper<T>.Iterator)
            if (value.HasFlag(flag) && !(except is { } left && EqualityComparer<T>.Default.Equals(flag, left))) count++;
        return count;
    }
}

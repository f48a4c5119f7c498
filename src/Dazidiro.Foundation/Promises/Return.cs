/*
 * Lets a method group stand in for a lambda: FirstToPromise passes Self as error transformer, so
 * the exception itself becomes the reason.
 */
namespace Dazidiro.Foundation;

/// <summary>Ready-made functions for where one is asked for.</summary>
public static class Return
{
    public static T Self<T>(T x) => x;
    public static T ItSelf<T>(T x) => x;
    public static bool True<T>(T _) => true;
    public static bool False<T>(T _) => false;
    public static object? Null() => null;
    public static object? Null<T>(T _) => null;
    public static System.Reactive.Unit Unit() => default;
    public static System.Reactive.Unit Unit<T>(T _) => default;
}

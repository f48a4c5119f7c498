namespace Dazidiro.Foundation;

/// <summary>Lets simpler callbacks stand where a promise calls with more.</summary>
static class InvokeExtensions
{
    /// <summary>A callback that takes exceptions hears of a reason; one that is none comes wrapped.</summary>
    public static void InvokeFromReason<E>(this Action<Exception> callback, E reason) => callback(reason as Exception ?? new PromiseException<E>(reason));

    /// <summary>Leaves out the value.</summary>
    public static void Blind<T>(this Action action, T _) => action();
}

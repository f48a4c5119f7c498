using System.Diagnostics;
using System.Reactive.Disposables;

namespace Dazidiro.Foundation;

/// <summary>
/// Finds leaks: while it is on, it knows every new lifecycle that has a parent, who fills it, and when it was last emptied.
/// Code whose lifecycles grow in number from visit to visit forgets to end them. Off, it costs nothing.
/// </summary>
public static class CustomLifecycleDebug
{
    static readonly HashSet<CustomLifecycleDebugDecorator> Children = [];
    static readonly Dictionary<string, int> Labels = [];

    /// <summary>Turned off, it forgets all that it knew.</summary>
    public static bool IsTracking
    {
        get;
        set
        {
            field = value;
            Children.Clear();
            Labels.Clear();
        }
    }

    /// <summary>How many live now, each by its name, then when it was last emptied and the way to whoever fills it.</summary>
    public static string GetReport() => $"CustomLifecycle ChildCount: {Children.Count}\n" + string.Concat(
        Children.Where(child => child.Source is not null).OrderBy(child => child.Name, StringComparer.Ordinal)
            .Select(child => FormattableString.Invariant($"\n{child.Name}\t{child.LatestReset:T}\n{child.Source}")));

    internal static ICustomLifecycle Replace(ICustomLifecycle instance, IDisposer parent)
    {
        if (!IsTracking) return instance;
        var child = new CustomLifecycleDebugDecorator(instance);
        Children.Add(child);
        parent.Add(Disposable.Create(() => Children.Remove(child)));
        return child;
    }

    internal static string NameOf(StackTrace source) => source.GetName("CustomLifecycle", Labels);
}

using System.Collections.Concurrent;

namespace Dazidiro.Entities;

/// <summary>
/// Each class of components and each component interface has a number, its place in every entity. Systems ask thousands of
/// times in a frame, so that is one look into an array.
/// </summary>
static class ComponentNumber
{
    static readonly ConcurrentDictionary<Type, int> Numbers = new();
    static readonly ConcurrentDictionary<Type, int[]> Keys = new();
    static int last = -1;

    public static int Of(Type type) => Numbers.GetOrAdd(type, static _ => Interlocked.Increment(ref last));

    /// <summary>All under which it is found.</summary>
    public static int[] AllOf(IEntityComponent component) => Keys.GetOrAdd(component.GetType(), static type =>
    [
        .. type.GetInterfaces().Where(contract => contract != typeof(IEntityComponent) && typeof(IEntityComponent).IsAssignableFrom(contract))
            .Append(type).Select(Of),
    ]);
}

static class ComponentNumber<T>
{
    public static readonly int Value = ComponentNumber.Of(typeof(T));
}

using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Entities;

/// <summary>
/// Components by their own class and by every component interface of that class. Base classes are never keys, so a
/// query names either exactly what it wants or an interface.
/// </summary>
public sealed class ComponentsRepository : IComponentsRepository
{
    static readonly ConcurrentDictionary<Type, Type[]> Keys = new();

    readonly HashSet<IEntityComponent> componentsRaw = [];
    readonly Dictionary<Type, IEntityComponent> componentsByType = [];

    public IReadOnlyCollection<IEntityComponent> Components => componentsRaw;

    public T Get<T>() where T : class, IEntityComponent => (T)componentsByType[typeof(T)];

    public bool TryGet<T>([MaybeNullWhen(false)] out T component) where T : class, IEntityComponent
    {
        component = componentsByType.TryGetValue(typeof(T), out var found) ? (T)found : null;
        return found is not null;
    }

    public bool Has<T>() where T : IEntityComponent => Has(typeof(T));

    public bool Has(Type type) => componentsByType.ContainsKey(type);

    public IComponentsRepository Add(IEntityComponent component)
    {
        if (!componentsRaw.Add(component)) return this;
        foreach (var key in KeysOf(component)) componentsByType.Add(key, component);
        return this;
    }

    public IComponentsRepository Remove(IEntityComponent component)
    {
        componentsRaw.Remove(component);
        foreach (var key in KeysOf(component)) componentsByType.Remove(key);
        return this;
    }

    static Type[] KeysOf(IEntityComponent component) => Keys.GetOrAdd(component.GetType(), static type =>
        [.. type.GetInterfaces().Where(contract => contract != typeof(IEntityComponent) && typeof(IEntityComponent).IsAssignableFrom(contract)), type]);
}

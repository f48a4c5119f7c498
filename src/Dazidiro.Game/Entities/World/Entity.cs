using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Entities;

/// <summary>An entity without a place in the scene.</summary>
public class Entity : IEntity
{
    readonly ComponentsRepository components = new();

    public IReadOnlyCollection<IEntityComponent> Components => components.Components;
    public T Get<T>() where T : class, IEntityComponent => components.Get<T>();
    public bool TryGet<T>([MaybeNullWhen(false)] out T component) where T : class, IEntityComponent => components.TryGet(out component);
    public bool Has<T>() where T : IEntityComponent => components.Has<T>();
    public bool Has(Type type) => components.Has(type);

    public IComponentsRepository Add(IEntityComponent component)
    {
        components.Add(component);
        return this;
    }

    public IComponentsRepository Remove(IEntityComponent component)
    {
        components.Remove(component);
        return this;
    }
}

/*
 * Gives a ComponentsRepository the shape of an entity. Questions by type go through the
 * interface's generic methods, which turn the type into a number and come back to Find; Add and
 * Remove return the entity itself for chaining.
 */
using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Entities;

/// <summary>An entity without a place in the scene.</summary>
public class Entity : IEntity
{
    readonly ComponentsRepository components = new();

    public IReadOnlyCollection<IEntityComponent> Components => components.Components;
    public IEntityComponent? Find(int number) => components.Find(number);
    /// <summary>
    /// Without the cast to the interface the method would call itself without end.
    /// </summary>
    public T Get<T>() where T : class, IEntityComponent => ((IEntity)this).Get<T>();
    public bool TryGet<T>([MaybeNullWhen(false)] out T component) where T : class, IEntityComponent => ((IEntity)this).TryGet(out component);
    public bool Has<T>() where T : IEntityComponent => ((IEntity)this).Has<T>();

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

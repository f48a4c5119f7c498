using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Dazidiro.Entities;

/// <summary>Marks what may be put into an entity.</summary>
public interface IEntityComponent;

/// <summary>A bag of components, found by their class or by a component interface that they implement.</summary>
public interface IComponentsRepository
{
    IReadOnlyCollection<IEntityComponent> Components { get; }

    /// <summary>What the entity has under a <see cref="ComponentNumber"/>; usually asked by type, as below.</summary>
    IEntityComponent? Find(int number);
    IComponentsRepository Add(IEntityComponent component);
    IComponentsRepository Remove(IEntityComponent component);
}

/// <summary>What a world holds and systems receive.</summary>
public interface IEntity : IComponentsRepository;

public static class ComponentsRepositoryExtensions
{
    /// <summary>Fails for a missing component; systems ask only for what is in their filter.</summary>
    public static T Get<T>(this IComponentsRepository components) where T : class, IEntityComponent =>
        components.Find(ComponentNumber<T>.Value) is { } found ? Unsafe.As<T>(found) : throw new KeyNotFoundException($"There is no {typeof(T).Name}");

    public static bool TryGet<T>(this IComponentsRepository components, [MaybeNullWhen(false)] out T component) where T : class, IEntityComponent =>
        (component = Unsafe.As<T>(components.Find(ComponentNumber<T>.Value))) is not null;

    public static bool Has<T>(this IComponentsRepository components) where T : IEntityComponent => components.Find(ComponentNumber<T>.Value) is not null;

    public static bool Has(this IComponentsRepository components, Type type) => components.Find(ComponentNumber.Of(type)) is not null;
}

using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Entities;

/// <summary>Marks what may be put into an entity.</summary>
public interface IEntityComponent;

/// <summary>A bag of components, found by their class or by a component interface that they implement.</summary>
public interface IComponentsRepository
{
    IReadOnlyCollection<IEntityComponent> Components { get; }

    /// <summary>Fails for a missing component; systems ask only for what is in their filter.</summary>
    T Get<T>() where T : class, IEntityComponent;
    bool TryGet<T>([MaybeNullWhen(false)] out T component) where T : class, IEntityComponent;
    bool Has<T>() where T : IEntityComponent;
    bool Has(Type type);
    IComponentsRepository Add(IEntityComponent component);
    IComponentsRepository Remove(IEntityComponent component);
}

/// <summary>What a world holds and systems receive.</summary>
public interface IEntity : IComponentsRepository;

using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Dazidiro.Entities;

/// <summary>Marks what may be put into an entity.</summary>
public interface IEntityComponent;

/// <summary>A bag of components, found by their class or by a component interface that they implement.</summary>
public interface IComponentsRepository
{
    IReadOnlyCollection<IEntityComponent> Components { get; }

    /// <summary>By its <see cref="ComponentNumber"/>; usually one asks by type, as below.</summary>
    IEntityComponent? Find(int number);

    /// <summary>Fails for a missing component; systems ask only for what is in their filter.</summary>
    sealed T Get<T>() where T : class, IEntityComponent =>
        Find(ComponentNumber<T>.Value) is { } found ? Unsafe.As<T>(found) : throw new KeyNotFoundException($"There is no {typeof(T).Name}");

    sealed bool TryGet<T>([MaybeNullWhen(false)] out T component) where T : class, IEntityComponent =>
        (component = Unsafe.As<T>(Find(ComponentNumber<T>.Value))) is not null;

    sealed bool Has<T>() where T : IEntityComponent => Find(ComponentNumber<T>.Value) is not null;
    sealed bool Has(Type type) => Find(ComponentNumber.Of(type)) is not null;
    IComponentsRepository Add(IEntityComponent component);
    IComponentsRepository Remove(IEntityComponent component);
}

/// <summary>What a world holds and systems receive.</summary>
public interface IEntity : IComponentsRepository;

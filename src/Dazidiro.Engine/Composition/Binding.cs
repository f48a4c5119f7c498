using Autofac;
using Autofac.Builder;
using Autofac.Core;

namespace Dazidiro.Engine.Composition;

/// <summary>One line of an installer: what is made, for whom, and how long it lives.</summary>
public sealed class Binding
{
    static readonly Type[] Callbacks = [typeof(IInitializable), typeof(ITickable), typeof(ILateTickable), typeof(IFixedTickable), typeof(IDisposable)];

    readonly Type type;
    readonly Func<Resolver, object[], object> make;
    readonly HashSet<Type> contracts;
    object[] arguments = [];
    object? id;
    Lifetime lifetime;

    internal Binding(Type type, Func<Resolver, object[], object> make)
    {
        this.type = type;
        this.make = make;
        contracts = [type, .. type.GetInterfaces()];
    }

    /// <summary>Made when the context starts, even if nobody asks for it.</summary>
    public Binding Eager()
    {
        IsEager = true;
        return this;
    }

    /// <summary>A new one for everybody who asks. Whoever asked ends it: the context neither ticks nor disposes it.</summary>
    public Binding Transient()
    {
        lifetime = Lifetime.Transient;
        return this;
    }

    /// <summary>One for each context that asks, this one or a child; it ends with that context.</summary>
    public Binding PerContext()
    {
        lifetime = Lifetime.PerContext;
        return this;
    }

    /// <summary>Also under this contract: a base class, or one more after <see cref="Only{TContract}"/>.</summary>
    public Binding As<TContract>()
    {
        contracts.Add(typeof(TContract));
        return this;
    }

    /// <summary>Under this contract and no other, so without callbacks unless it is one.</summary>
    public Binding Only<TContract>()
    {
        contracts.Clear();
        return As<TContract>();
    }

    /// <summary>Constructor arguments, matched by type and order.</summary>
    public Binding With(params object[] args)
    {
        arguments = [.. arguments, .. args];
        return this;
    }

    /// <summary>When its callbacks come among those of the context; 0 if not said, lower is earlier.</summary>
    public Binding Order(int executionOrder)
    {
        ExecutionOrder = executionOrder;
        return this;
    }

    /// <summary>
    /// Takes the place of what this context has bound so far under any of the same contracts; parents keep theirs.
    /// Where many services share an interface, name the contract meant with <see cref="Only{TContract}"/>.
    /// </summary>
    public Binding Replace()
    {
        IsReplacement = true;
        return this;
    }

    /// <summary>Only whoever asks for this id gets it.</summary>
    public Binding Id(object key)
    {
        id = key;
        return this;
    }

    /// <summary>The object of a binding that was made from one.</summary>
    internal object? Given { get; init => field = Made = value; }
    internal bool IsEager { get; private set; }
    internal bool IsReplacement { get; private set; }
    internal bool IsReplaced { get; private set; }
    internal int ExecutionOrder { get; private set; }

    /// <summary>The single instance, once it was made.</summary>
    internal object? Made { get; private set; }

    /// <summary>Finds exactly this binding's object, whatever else is bound under its contracts.</summary>
    internal Service Key { get; private set; } = null!;

    internal bool StartsWithContext =>
        lifetime == Lifetime.Single && (IsEager || Callbacks.Any(callback => callback != typeof(IDisposable) && contracts.Contains(callback)));

    internal bool Offers(Type contract) => contracts.Contains(contract);

    internal void GiveWayTo(Binding other)
    {
        if (!Equals(id, other.id)) return;
        var before = contracts.Count;
        contracts.ExceptWith(other.contracts.Except(Callbacks));
        // Left with nothing but its class and its callbacks, it would run on beside its successor.
        if (contracts.Count < before && contracts.All(contract => contract == type || Callbacks.Contains(contract))) IsReplaced = true;
    }

    /// <param name="context">Where it is bound.</param>
    /// <param name="depth">Of the context below the project.</param>
    /// <param name="index">Of the binding in the context.</param>
    internal IComponentRegistration Register(Context context, int depth, int index)
    {
        // The containers of the parents remember every key that they were asked for, so a level must use those of the last one.
        Key = new KeyedService((depth, index), typeof(object));
        var registration = RegistrationBuilder.ForDelegate(type, (components, _) => Make(context, components)).ExternallyOwned().As(
            [Key, .. contracts.Select(contract => id is null ? (Service)new TypedService(contract) : new KeyedService(id, contract))]);
        return (lifetime switch
        {
            Lifetime.Transient => registration.InstancePerDependency(),
            Lifetime.PerContext => registration.InstancePerLifetimeScope(),
            _ => registration.SingleInstance(),
        }).CreateRegistration();
    }

    object Make(Context context, IComponentContext components)
    {
        var made = make(new(context, components), arguments);
        if (lifetime == Lifetime.Single) Made = made;
        if (lifetime == Lifetime.PerContext && made is IDisposable disposable) components.Resolve<Context>().Owns(disposable);
        return made;
    }

    enum Lifetime
    {
        Single,
        PerContext,
        Transient,
    }
}

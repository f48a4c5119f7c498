/*
 * Resolves services from an Autofac component context and constructs classes that need not be
 * registered there. Create takes the cached Blueprint of the class, places the caller's arguments,
 * fills free parameters from the offers and leaves the rest to Inject, which asks the container.
 * The blueprints are shared by all resolvers, as they depend on the class alone.
 */
using System.Collections.Concurrent;
using System.Reflection;
using Autofac;
using Autofac.Core;

namespace Dazidiro.Engine.Composition;

/// <summary>Finds and makes objects for one context. The rules of injection stand here, for services and factories alike.</summary>
sealed class Resolver(Context? context, IComponentContext components) : IContextResolver
{
    static readonly ConcurrentDictionary<Type, Blueprint> Blueprints = new();

    public T Resolve<T>(object? id = null) where T : notnull => (T)components.ResolveService(ServiceOf(typeof(T), id));

    public T? ResolveOptional<T>(object? id = null) where T : class =>
        components.TryResolveService(ServiceOf(typeof(T), id), out var found) ? (T)found : null;

    public object Create(Type type, params object[] args) => Create(type, args, []);

    /// <param name="type">What to make.</param>
    /// <param name="args">Must all find their place.</param>
    /// <param name="offers">Go before what the context offers, where they fit.</param>
    public object Create(Type type, object[] args, object[] offers)
    {
        var blueprint = Blueprints.GetOrAdd(type, static type => new(type));
        var values = new object?[blueprint.Parameters.Length];
        PlaceArguments(blueprint, args, values);
        // A null still marks a free parameter, so no placed argument is overwritten. The first
        // fitting offer wins; Binder.Install passes the newest instance first.
        for (var i = 0; i < values.Length; i++)
            values[i] ??= Array.Find(offers, blueprint.Parameters[i].ParameterType.IsInstanceOfType) ?? Inject(type, blueprint.Parameters[i]);
        return blueprint.Constructor.Invoke(values.AsSpan());
    }

    static void PlaceArguments(Blueprint blueprint, object[] args, object?[] values)
    {
        foreach (var arg in args)
        {
            if (arg is null) throw new ArgumentException($"{blueprint.Name} cannot be made with a null argument: it has no type to match", nameof(args));
            // The search runs from the left and does not look for a best fit. With the parameters
            // (object, string), the arguments "x" and 5 fail: "x" takes the object, and 5 does not
            // fit the string.
            var place = Array.FindIndex(blueprint.Parameters, parameter => values[parameter.Position] is null && parameter.ParameterType.IsInstanceOfType(arg));
            if (place < 0) throw new ArgumentException($"{blueprint.Name} has no constructor parameter left for the argument {arg} ({arg.GetType().Name})",
                nameof(args));
            values[place] = arg;
        }
    }

    object? Inject(Type target, ParameterInfo parameter)
    {
        var type = parameter.ParameterType;
        // Decided before the id, which therefore has no effect on a local collection. ITickable[]
        // gives its element type, IReadOnlyList<ITickable> its type argument, and the array
        // returned fits both.
        if (parameter.IsDefined(typeof(LocalAttribute)))
            return LocalOf(type.GetElementType() ?? type.GetGenericArguments()[0]);
        var id = parameter.GetCustomAttribute<IdAttribute>()?.Key;
        if (components.TryResolveService(ServiceOf(type, id), out var found))
            return found;
        // Comes after the container, so a bound service wins over the default value.
        if (parameter.HasDefaultValue)
            return parameter.DefaultValue;
        throw new InvalidOperationException(
            $"{target} needs {type} ({parameter.Name}), which is not bound in {context?.Path ?? "the installers' parent context"}");
    }

    Array LocalOf(Type contract)
    {
        // The key gives each binding's own object, where asking for the contract would give the
        // winning one each time. Without a context the result is empty.
        var found = (context?.Bindings ?? []).Where(binding => binding.Offers(contract)).Select(binding => components.ResolveService(binding.Key)).ToArray();
        // Reflection would not accept an object[] for a parameter of a typed collection.
        var typed = Array.CreateInstance(contract, found.Length);
        found.CopyTo(typed, 0);
        return typed;
    }

    static Service ServiceOf(Type type, object? id) => id is null ? new TypedService(type) : new KeyedService(id, type);

    sealed class Blueprint
    {
        public Blueprint(Type type)
        {
            // The constructor with the most parameters is taken, whether or not they can all be
            // filled.
            var constructor = type.GetConstructors().MaxBy(constructor => constructor.GetParameters().Length)
                ?? throw new InvalidOperationException($"{type} has no public constructor");
            Name = type.Name;
            Parameters = constructor.GetParameters();
            Constructor = ConstructorInvoker.Create(constructor);
        }

        public string Name { get; }
        public ParameterInfo[] Parameters { get; }
        public ConstructorInvoker Constructor { get; }
    }
}

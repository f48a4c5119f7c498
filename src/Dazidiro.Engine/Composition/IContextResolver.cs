namespace Dazidiro.Engine.Composition;

/// <summary>For composition roots and factories only; everything else asks by constructor.</summary>
public interface IContextResolver
{
    /// <summary>The nearest binding, looking from this context up to the project's.</summary>
    T Resolve<T>(object? id = null) where T : notnull;

    T? ResolveOptional<T>(object? id = null) where T : class;

    /// <summary>
    /// A new object of a class that need not be bound. Each argument goes to the first free constructor parameter that
    /// its run-time type fits; the rest is injected. An argument without a place is an error.
    /// </summary>
    object Create(Type type, params object[] args);
}

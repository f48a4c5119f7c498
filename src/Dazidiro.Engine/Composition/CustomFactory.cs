/*
 * Makes objects that take values of the moment beside the services of a context. The non-generic
 * CustomFactory hands the type and the arguments to Context.Create, which constructs the object.
 * The abstract generic classes fix the types of the arguments, the interface returned and the
 * class made, and pass through that one factory. They differ in the number of arguments, from none
 * to ten.
 */
namespace Dazidiro.Engine.Composition;

/// <summary>
/// Makes objects with run-time arguments, matched by type and order; everything else comes from the context in which the
/// factory is bound, whoever calls it. Each call gives a new object, which its caller ends.
/// </summary>
public sealed class CustomFactory(Context context)
{
    /// <summary>
    /// T must be a class that can be constructed, since bindings for T itself are not consulted.
    /// The context does not record the object, so it gets no callbacks from it.
    /// </summary>
    public T Create<T>(params object[] args) where T : class => (T)context.Create(typeof(T), args);
}

// Base of a class's own factory, which an installer binds:
//     public interface IFactory : IFactory<StepData, IStep>;
//     public sealed class Factory(CustomFactory factory) : CustomFactory<StepData, IStep, Step>(factory), IFactory;

public abstract class CustomFactory<TInterface, TConcrete>(CustomFactory factory) : IFactory<TInterface>
    where TConcrete : class, TInterface
{
    /// <summary>
    /// Without arguments, every constructor parameter comes from the context or from its own
    /// default value.
    /// </summary>
    public virtual TInterface Create() => factory.Create<TConcrete>();
}

public abstract class CustomFactory<TA, TInterface, TConcrete>(CustomFactory factory) : IFactory<TA, TInterface>
    where TConcrete : class, TInterface
{
    /// <summary>
    /// The ! only quiets the compiler: a null value makes the resolver throw before anything is
    /// constructed.
    /// </summary>
    public virtual TInterface Create(TA param1) => factory.Create<TConcrete>([param1!]);
}

public abstract class CustomFactory<TA, TB, TInterface, TConcrete>(CustomFactory factory) : IFactory<TA, TB, TInterface>
    where TConcrete : class, TInterface
{
    /// <summary>
    /// Values of one type keep their order: 3 and 5 go to the first and the second int parameter of
    /// the constructor.
    /// </summary>
    public virtual TInterface Create(TA param1, TB param2) => factory.Create<TConcrete>([param1!, param2!]);
}

public abstract class CustomFactory<TA, TB, TC, TInterface, TConcrete>(CustomFactory factory) : IFactory<TA, TB, TC, TInterface>
    where TConcrete : class, TInterface
{
    /// <summary>
    /// Values of unrelated types need not follow the constructor's order: 7, "a" and true fit a
    /// constructor that takes bool, string and int.
    /// </summary>
    public virtual TInterface Create(TA param1, TB param2, TC param3) => factory.Create<TConcrete>([param1!, param2!, param3!]);
}

public abstract class CustomFactory<TA, TB, TC, TD, TInterface, TConcrete>(CustomFactory factory) : IFactory<TA, TB, TC, TD, TInterface>
    where TConcrete : class, TInterface
{
    /// <summary>
    /// The match uses the run-time type of each value, not TA to TD, so a value can land in an
    /// earlier parameter of a base class or interface that it also fits.
    /// </summary>
    public virtual TInterface Create(TA param1, TB param2, TC param3, TD param4) => factory.Create<TConcrete>([param1!, param2!, param3!, param4!]);
}

/// <summary>
/// Five values take seven type arguments here, because TInterface and TConcrete follow them; the
/// matching IFactory takes six.
/// </summary>
public abstract class CustomFactory<TA, TB, TC, TD, TE, TInterface, TConcrete>(CustomFactory factory) : IFactory<TA, TB, TC, TD, TE, TInterface>
    where TConcrete : class, TInterface
{
    public virtual TInterface Create(TA param1, TB param2, TC param3, TD param4, TE param5) =>
        factory.Create<TConcrete>([param1!, param2!, param3!, param4!, param5!]);
}

public abstract class CustomFactory<TA, TB, TC, TD, TE, TF, TInterface, TConcrete>(CustomFactory factory) : IFactory<TA, TB, TC, TD, TE, TF, TInterface>
    where TConcrete : class, TInterface
{
    public virtual TInterface Create(TA param1, TB param2, TC param3, TD param4, TE param5, TF param6) =>
        factory.Create<TConcrete>([param1!, param2!, param3!, param4!, param5!, param6!]);
}

public abstract class CustomFactory<TA, TB, TC, TD, TE, TF, TG, TInterface, TConcrete>(CustomFactory factory) : IFactory<TA, TB, TC, TD, TE, TF, TG, TInterface>
    where TConcrete : class, TInterface
{
    /// <summary>
    /// The constructor of TConcrete needs a fitting parameter for each of the seven values; one
    /// left over is an error at the call, not at compile time.
    /// </summary>
    public virtual TInterface Create(TA param1, TB param2, TC param3, TD param4, TE param5, TF param6, TG param7) =>
        factory.Create<TConcrete>([param1!, param2!, param3!, param4!, param5!, param6!, param7!]);
}

public abstract class CustomFactory<TA, TB, TC, TD, TE, TF, TG, TH, TInterface, TConcrete>(CustomFactory factory)
    : IFactory<TA, TB, TC, TD, TE, TF, TG, TH, TInterface>
    where TConcrete : class, TInterface
{
    public virtual TInterface Create(TA param1, TB param2, TC param3, TD param4, TE param5, TF param6, TG param7, TH param8) =>
        factory.Create<TConcrete>([param1!, param2!, param3!, param4!, param5!, param6!, param7!, param8!]);
}

public abstract class CustomFactory<TA, TB, TC, TD, TE, TF, TG, TH, TJ, TInterface, TConcrete>(CustomFactory factory)
    : IFactory<TA, TB, TC, TD, TE, TF, TG, TH, TJ, TInterface>
    where TConcrete : class, TInterface
{
    public virtual TInterface Create(TA param1, TB param2, TC param3, TD param4, TE param5, TF param6, TG param7, TH param8, TJ param9) =>
        factory.Create<TConcrete>([param1!, param2!, param3!, param4!, param5!, param6!, param7!, param8!, param9!]);
}

/// <summary>
/// TI stands after TJ, out of alphabetical order, so param9 is a TJ and param10 a TI. IFactory has
/// the same order, and the two must agree.
/// </summary>
public abstract class CustomFactory<TA, TB, TC, TD, TE, TF, TG, TH, TJ, TI, TInterface, TConcrete>(CustomFactory factory)
    : IFactory<TA, TB, TC, TD, TE, TF, TG, TH, TJ, TI, TInterface>
    where TConcrete : class, TInterface
{
    public virtual TInterface Create(TA param1, TB param2, TC param3, TD param4, TE param5, TF param6, TG param7, TH param8, TJ param9, TI param10) =>
        factory.Create<TConcrete>([param1!, param2!, param3!, param4!, param5!, param6!, param7!, param8!, param9!, param10!]);
}

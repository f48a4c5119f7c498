/*
 * Declares creation with none to ten run-time arguments, so that a caller can depend on a factory
 * without knowing the class it makes. The generic forms differ in their number of type parameters,
 * the last being the result, and share a base without members that can stand for any of them. The
 * CustomFactory classes implement them over a context.
 */
namespace Dazidiro.Engine.Composition;

/// <summary>Makes objects that need values of the moment beside their services.</summary>
public interface IFactory;

/// <summary>
/// As the result is covariant, a factory of a derived class can be assigned where one of its base
/// class is wanted.
/// </summary>
public interface IFactory<out TInterface> : IFactory
{
    TInterface Create();
}

/// <summary>
/// Arguments are contravariant: for reference types, a factory that accepts object also serves
/// callers that pass string.
/// </summary>
public interface IFactory<in TA, out TInterface> : IFactory
{
    TInterface Create(TA param1);
}

public interface IFactory<in TA, in TB, out TInterface> : IFactory
{
    TInterface Create(TA param1, TB param2);
}

public interface IFactory<in TA, in TB, in TC, out TInterface> : IFactory
{
    TInterface Create(TA param1, TB param2, TC param3);
}

public interface IFactory<in TA, in TB, in TC, in TD, out TInterface> : IFactory
{
    TInterface Create(TA param1, TB param2, TC param3, TD param4);
}

public interface IFactory<in TA, in TB, in TC, in TD, in TE, out TInterface> : IFactory
{
    TInterface Create(TA param1, TB param2, TC param3, TD param4, TE param5);
}

public interface IFactory<in TA, in TB, in TC, in TD, in TE, in TF, out TInterface> : IFactory
{
    TInterface Create(TA param1, TB param2, TC param3, TD param4, TE param5, TF param6);
}

public interface IFactory<in TA, in TB, in TC, in TD, in TE, in TF, in TG, out TInterface> : IFactory
{
    TInterface Create(TA param1, TB param2, TC param3, TD param4, TE param5, TF param6, TG param7);
}

public interface IFactory<in TA, in TB, in TC, in TD, in TE, in TF, in TG, in TH, out TInterface> : IFactory
{
    TInterface Create(TA param1, TB param2, TC param3, TD param4, TE param5, TF param6, TG param7, TH param8);
}

public interface IFactory<in TA, in TB, in TC, in TD, in TE, in TF, in TG, in TH, in TJ, out TInterface> : IFactory
{
    TInterface Create(TA param1, TB param2, TC param3, TD param4, TE param5, TF param6, TG param7, TH param8, TJ param9);
}

/// <summary>
/// TI follows TJ here, so the tenth argument is the TI.
/// </summary>
public interface IFactory<in TA, in TB, in TC, in TD, in TE, in TF, in TG, in TH, in TJ, in TI, out TInterface> : IFactory
{
    TInterface Create(TA param1, TB param2, TC param3, TD param4, TE param5, TF param6, TG param7, TH param8, TJ param9, TI param10);
}

/*
 * Turns a saved boost into the model that carries out its effect, chosen by the saved type; a type
 * without a case throws, so a new TimedBoostType needs its own arm here.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Economy;

/// <summary>Knows what each kind of boost does.</summary>
public interface ITimedBoostModelFactory
{
    ITimedBoostModel Create(ITimedBoostPersistence persistence);
}

public sealed class TimedBoostModelFactory(CustomFactory factory) : ITimedBoostModelFactory
{
    const double DoubleProduction = 2;

    public ITimedBoostModel Create(ITimedBoostPersistence persistence) => persistence.Type switch
    {
        TimedBoostType.X2ProductionBoost => factory.Create<ProductionTimedBoostModel>(persistence, DoubleProduction),
        _ => throw new ArgumentOutOfRangeException(nameof(persistence), persistence.Type, null),
    };
}

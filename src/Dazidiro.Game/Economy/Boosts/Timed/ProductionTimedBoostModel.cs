/*
 * Gives the timed boost its production stat and the fixed power passed to the constructor; the
 * base class does the timing.
 */
using Dazidiro.Stats;

namespace Dazidiro.Economy;

/// <summary>Multiplies what every junkyard earns.</summary>
public sealed class ProductionTimedBoostModel(
    ITimedBoostPersistence persistence, double power, IServerTimeService serverTimeService, IStatRegistry statRegistry,
    IOrlicketResetModel orlicketResetModel, IDispatcher dispatcher, IDisposer disposer)
    : AbstractTimedBoostModel(persistence, serverTimeService, statRegistry, orlicketResetModel, dispatcher, disposer)
{
    /// <summary>
    /// The boost's Id is part of the key, so boosts running side by side keep separate entries.
    /// </summary>
    protected override StatId BoostStat => new(StatOwner.TimedBoosts, Id, StatNames.TimedBoosts.Production, StatCategories.TimedBoosts.Multiplier);
    protected override double BoostPower => power;
}

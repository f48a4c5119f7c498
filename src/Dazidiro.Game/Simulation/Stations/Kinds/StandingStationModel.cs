using Dazidiro.Entities;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>A station with an entity. Once it is open, what the economy says of it goes into its components.</summary>
public abstract class StandingStationModel(IStationPersistence persistence, IStationEntities entities, StationServices services)
    : AbstractStationModel(persistence, services)
{
    protected IEntity Entity { get; } = entities[persistence.StationType, persistence.Id];

    protected sealed override void Open()
    {
        Persistence.FrictionLevel.Subscribe(level => Services.StatRegistry.UpdateOrRegisterStat(GetWorkersStatId(StatNames.Shared.Level), level))
            .AddTo(Services.Disposer);
        Connect();
    }

    /// <summary>Calls <see cref="Feed"/> for each value that its systems need.</summary>
    protected abstract void Connect();

    /// <summary>The component keeps what it has until the economy knows the value.</summary>
    protected void Feed(StatName statName, Action<double> write) =>
        Services.StatListener.RegisterListener(GetStatId(statName)).Value.SelectNonNullValue().Subscribe(write).AddTo(Services.Disposer);
}

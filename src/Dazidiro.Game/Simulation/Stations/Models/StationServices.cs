using Dazidiro.Engine.Composition;
using Dazidiro.Progression;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>What every station model needs.</summary>
public sealed record StationServices(
    IStatRegistry StatRegistry, IStatListenerRegistry StatListener, IManagerCollectionModel Managers, CustomFactory Factory, ILogger Logger,
    IDisposer Disposer);

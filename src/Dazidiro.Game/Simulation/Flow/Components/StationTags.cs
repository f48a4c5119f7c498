using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Says which kind of station an entity is.</summary>
public interface IStationTag : IEntityComponent;

public sealed class PickUpStationTag : IStationTag;

public sealed class DropOffStationTag : IStationTag;

public sealed class MaintenanceStationTag : IStationTag;

public sealed class RecycleStationTag : IStationTag;

/// <summary>Repairs trucks.</summary>
public sealed class MaintenanceComponent : IEntityComponent;

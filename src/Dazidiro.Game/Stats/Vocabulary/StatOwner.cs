namespace Dazidiro.Stats;

/// <summary>Who owns stats.</summary>
[StatOwners]
public static class StatOwner
{
    public const StatOwnerType Any = StatOwnerType.Any;
    public const StatOwnerType None = StatOwnerType.None;
    public const StatOwnerType Truck = (StatOwnerType)1;
    public const StatOwnerType Dazidiro = (StatOwnerType)2;
    public const StatOwnerType PermanentBoosts = (StatOwnerType)3;
    public const StatOwnerType PickUpStation = (StatOwnerType)4;
    public const StatOwnerType DropOffStation = (StatOwnerType)5;
    public const StatOwnerType RecyclingStation = (StatOwnerType)6;
    public const StatOwnerType MaintenanceStation = (StatOwnerType)7;
    public const StatOwnerType Manager = (StatOwnerType)8;
    public const StatOwnerType IdleCash = (StatOwnerType)10;
    public const StatOwnerType Investments = (StatOwnerType)11;
    public const StatOwnerType GarageStation = (StatOwnerType)12;
    public const StatOwnerType SuperTruck = (StatOwnerType)13;
    public const StatOwnerType SuperTruckBoost = (StatOwnerType)14;
    public const StatOwnerType TimedBoosts = (StatOwnerType)15;
    public const StatOwnerType SuperTruckCityCleanup = (StatOwnerType)16;
    public const StatOwnerType PickUpWorker = (StatOwnerType)17;
    public const StatOwnerType DropOffWorker = (StatOwnerType)18;
    public const StatOwnerType RecycleWorker = (StatOwnerType)19;
    public const StatOwnerType MaintenanceWorker = (StatOwnerType)20;
    public const StatOwnerType GlobalProfitBonus = (StatOwnerType)21;

    public const StatOwnerType PickUpStationThresholds = (StatOwnerType)104;
    public const StatOwnerType DropOffStationThresholds = (StatOwnerType)105;
    public const StatOwnerType RecyclingStationThresholds = (StatOwnerType)106;
    public const StatOwnerType MaintenanceStationThresholds = (StatOwnerType)107;
    public const StatOwnerType GarageStationThresholds = (StatOwnerType)112;
    public const StatOwnerType PickUpWorkerThresholds = (StatOwnerType)117;
    public const StatOwnerType DropOffWorkerThresholds = (StatOwnerType)118;
    public const StatOwnerType RecycleWorkerThresholds = (StatOwnerType)119;
    public const StatOwnerType MaintenanceWorkerThresholds = (StatOwnerType)120;

    /// <summary>From a station to its workers; garages have none.</summary>
    internal const int WorkerOffset = 13;

    /// <summary>From a station or its workers to the owner of their level thresholds.</summary>
    internal const int ThresholdsOffset = 100;

    /// <summary>Owner id: any in a filter; in a value, the one stat of a type that has no single owners.</summary>
    public const int AnyId = StatId.AnyOwner;

    /// <summary>Owner id of what is summed up over all owners of a type.</summary>
    public const int TotalId = 1000;
}

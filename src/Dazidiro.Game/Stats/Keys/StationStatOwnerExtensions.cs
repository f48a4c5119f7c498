namespace Dazidiro.Stats;

/// <summary>
/// Whose stats a station has, and its workers, and back. Mind the two orders: as stat owners, recycling stations come before
/// maintenance stations.
/// </summary>
public static class StationStatOwnerExtensions
{
    public static StatOwnerType ToStatOwnerType(this StationType stationType) => stationType switch
    {
        StationType.PickUp => StatOwner.PickUpStation,
        StationType.DropOff => StatOwner.DropOffStation,
        StationType.Maintenance => StatOwner.MaintenanceStation,
        StationType.Recycle => StatOwner.RecyclingStation,
        StationType.Garage => StatOwner.GarageStation,
        _ => throw new ArgumentOutOfRangeException(nameof(stationType), stationType, null),
    };

    /// <summary>The kind of a station or of the station that workers belong to.</summary>
    public static StationType ToStationType(this StatOwnerType statOwnerType) => statOwnerType switch
    {
        StatOwner.PickUpStation or StatOwner.PickUpWorker => StationType.PickUp,
        StatOwner.DropOffStation or StatOwner.DropOffWorker => StationType.DropOff,
        StatOwner.RecyclingStation or StatOwner.RecycleWorker => StationType.Recycle,
        StatOwner.MaintenanceStation or StatOwner.MaintenanceWorker => StationType.Maintenance,
        StatOwner.GarageStation => StationType.Garage,
        _ => throw new ArgumentOutOfRangeException(nameof(statOwnerType), statOwnerType, null),
    };

    /// <summary>Fails for a garage: it has no workers.</summary>
    public static StatOwnerType ToWorkerStatOwner(this StationType stationType) => stationType.ToStatOwnerType().ToWorkerStatOwner();

    public static StatOwnerType ToWorkerStatOwner(this StatOwnerType stationType) =>
        stationType is >= StatOwner.PickUpStation and <= StatOwner.MaintenanceStation
            ? stationType + StatOwner.WorkerOffset
            : throw new ArgumentOutOfRangeException(nameof(stationType), stationType, null);

    public static StatOwnerType ToStationStatOwner(this StatOwnerType stationType) =>
        stationType is >= StatOwner.PickUpWorker and <= StatOwner.MaintenanceWorker
            ? stationType - StatOwner.WorkerOffset
            : throw new ArgumentOutOfRangeException(nameof(stationType), stationType, null);

    /// <summary>Whose stats hold the levels at which a new bracket begins.</summary>
    public static StatOwnerType ToThreshold(this StatOwnerType stationType) =>
        stationType.HasThresholds() ? stationType + StatOwner.ThresholdsOffset : throw new ArgumentOutOfRangeException(nameof(stationType), stationType, null);

    public static StatOwnerType IfThresholdToOwner(this StatOwnerType stationType) =>
        stationType.HasThresholds() ? stationType
        : (stationType - StatOwner.ThresholdsOffset).HasThresholds() ? stationType - StatOwner.ThresholdsOffset
        : throw new ArgumentOutOfRangeException(nameof(stationType), stationType, null);

    /// <summary>Whether it is a station or its workers.</summary>
    public static bool HasThresholds(this StatOwnerType stationType) =>
        stationType is (>= StatOwner.PickUpStation and <= StatOwner.MaintenanceStation) or StatOwner.GarageStation
            or (>= StatOwner.PickUpWorker and <= StatOwner.MaintenanceWorker);
}

namespace Dazidiro.Simulation;

public static class BottleneckEnumExtension
{
    /// <summary>The kind of station at which the player can help; empty if there is nothing to help.</summary>
    public static string Localize(this Bottleneck bottleneck) =>
        bottleneck.HasFlag(Bottleneck.PickUp) ? LocalizationService.GetStationTypeName(StationType.PickUp)
        : bottleneck.HasFlag(Bottleneck.DropOff) ? LocalizationService.GetStationTypeName(StationType.DropOff)
        : bottleneck.HasFlag(Bottleneck.Recycle) ? LocalizationService.GetStationTypeName(StationType.Recycle)
        : bottleneck.HasFlag(Bottleneck.TruckTransferRate) ? LocalizationService.GetStationTypeName(StationType.Garage)
        : "";
}

namespace Dazidiro.City;

/// <summary>How many trucks of the crew stand where.</summary>
public sealed class PatrolStationStateModel
{
    public int ResolvingPickupStationCount { get; set; }
    public int ResolvingDropOffStationCount { get; set; }
    public int TotalTruckCount { get; set; }
}

namespace Dazidiro.Simulation;

/// <summary>Lets the tutorial keep the player at one station.</summary>
public interface IStationPanelBlockerModel
{
    /// <summary>With <see cref="ExceptionStationId"/> the only station that opens; without one of them all do.</summary>
    StationType? ExceptionStationType { set; }
    int? ExceptionStationId { set; }

    bool IsStationBlocked(StationType stationType, int stationId);
}

public sealed class StationPanelBlockerModel : IStationPanelBlockerModel
{
    public StationType? ExceptionStationType { private get; set; }
    public int? ExceptionStationId { private get; set; }

    public bool IsStationBlocked(StationType stationType, int stationId) =>
        ExceptionStationType is { } type && ExceptionStationId is { } id && (type, id) != (stationType, stationId);
}

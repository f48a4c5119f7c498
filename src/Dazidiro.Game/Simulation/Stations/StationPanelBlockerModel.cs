namespace Dazidiro.Simulation;

/// <summary>Lets the tutorial keep the player at one station.</summary>
public interface IStationPanelBlockerModel
{
    /// <summary>The only station that opens; null lets all of them.</summary>
    (StationType Type, int Id)? Exception { set; }

    bool IsStationBlocked(StationType stationType, int stationId);
}

public sealed class StationPanelBlockerModel : IStationPanelBlockerModel
{
    public (StationType Type, int Id)? Exception { private get; set; }

    public bool IsStationBlocked(StationType stationType, int stationId) => Exception is { } only && only != (stationType, stationId);
}

/*
 * Looks a station up in the level by type and id at each call and returns its position, storing
 * nothing.
 */
using System.Numerics;
using Dazidiro.Levels;

namespace Dazidiro.Ui;

public interface IStationPositionProvider
{
    /// <summary>In the world.</summary>
    Vector3 GetPosition(StationType stationType, int stationId);
}

public sealed class StationPositionProvider(LevelWorld level) : IStationPositionProvider
{
    public Vector3 GetPosition(StationType stationType, int stationId) => level.Station(stationType, stationId).Position;
}

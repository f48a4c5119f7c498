/*
 * Makes the key of a station's picture from its type, id and progress towards its maximum level.
 * Levels are read at the moment of the call, so callers must ask again after an upgrade.
 */
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

public interface IStationVisualsResolver
{
    /// <summary>The picture of a station, grown as far as it is now.</summary>
    string GetIconSprite(IStationModel stationModel);
}

public sealed class StationVisualsResolver(StationVisualProgressionConfig progression) : IStationVisualsResolver
{
    public string GetIconSprite(IStationModel stationModel)
    {
        var (type, level, maxLevel) = (stationModel.StationType, stationModel.Level.Value, stationModel.UpgradeModel.MaxLevel.Value);
        return PictureKeys.Station(type, stationModel.Id, progression.GetProgressionIndex(type, level, maxLevel));
    }
}

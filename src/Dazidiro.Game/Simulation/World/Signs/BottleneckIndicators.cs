/*
 * Keeps a warning mark for each station that has been found too weak, and switches it on and off
 * as the limits of the junkyard shift. A new bottleneck, a change in the number of weak stations
 * or the unlocking of a station leads to Refresh, which judges all stations anew through
 * IsTooWeak. Marks are made on first need, remembered by station and hung in the overlay's layer
 * for marks.
 */
using System.Reactive.Linq;
using Dazidiro.App;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Ui;

namespace Dazidiro.Simulation;

/// <summary>Marks the stations that hold the junkyard up, so that the next upgrade is never a riddle.</summary>
public sealed class BottleneckIndicators
{
    readonly Dictionary<IStationModel, BottleneckIndicatorView> shown = [];
    readonly LevelWorld level;
    readonly UiNode marks;
    readonly IBottleneckModel bottleneck;
    readonly IStationsBottleneckModel weakStations;
    readonly IAllStationsCollectionModel stations;

    public BottleneckIndicators(
        LevelWorld level, YardOverlay overlay, IBottleneckModel bottleneck, IStationsBottleneckModel weakStations, IAllStationsCollectionModel stations, IDisposer disposer)
    {
        this.level = level;
        marks = overlay.Marks;
        this.bottleneck = bottleneck;
        this.weakStations = weakStations;
        this.stations = stations;
        bottleneck.CurrentBottleneck.SubscribeBlind(Refresh).AddTo(disposer);
        weakStations.BottleneckStations.ObserveCountChanged().SubscribeBlind(Refresh).AddTo(disposer);
        foreach (var station in stations.All) station.UnlockModel.IsUnlocked.IfSwitchedToTrue().SubscribeBlind(Refresh).AddTo(disposer);
    }

    void Refresh()
    {
        foreach (var station in stations.All)
        {
            var isTooWeak = IsTooWeak(station);
            // Made once for each station; without this check a second mark would be hung and the
            // dictionary would throw on the duplicate key.
            if (isTooWeak && !shown.ContainsKey(station))
                shown.Add(station, marks.Add(new BottleneckIndicatorView(level.Station(station.StationType, station.Id).Find(StationNodes.Sign, inactive: true)!) { Name = $"Weak.{station.StationType}.{station.Id}" }));
            // Switched off rather than destroyed, so that the same mark can come back. A station
            // that was never too weak has none and is passed over.
            if (shown.TryGetValue(station, out var view)) view.Active = isTooWeak;
        }
    }

    /// <summary>Where no station of a weak link is worse than the others, all of them are meant. Too few trucks: that is for the garages.</summary>
    bool IsTooWeak(IStationModel station)
    {
        var link = station.StationType == StationType.Garage ? Bottleneck.TruckTransferRate : station.StationType.ToBottleneck();
        // HasFlag is true for a flag of zero, so None is ruled out before it is asked. Several
        // links can be marked as bottlenecks at once, and a locked station is never blamed.
        if (link == Bottleneck.None || !bottleneck.CurrentBottleneck.Value.HasFlag(link) || !station.UnlockModel.IsUnlocked.Value) return false;
        var weak = weakStations.BottleneckStations;
        // If sorters limit the yard and the list names sorter 2, only that one is marked. If it
        // names no sorter, All holds, on an empty list too, and every unlocked sorter is marked.
        return weak.Contains(new(station.StationType, station.Id)) || weak.All(other => other.StationType != station.StationType);
    }
}

/// <summary>A mark beside a station's sign.</summary>
public sealed class BottleneckIndicatorView : WorldWidget
{
    public BottleneckIndicatorView(SceneNode place) : base(ScreenAnchor.Of(place))
    {
        (FullSizeAt, Growth) = (StationSign.EyeDistance, StationSign.NearGrowth); // stays at the corner of the sign
        // The widget itself is only a point; the box is placed by its offset from there.
        Size = new(0);
        Add(new Box(UiStyle.Amber, 23)
        {
            Anchor = Anchor.Centre, Position = new(-76, -58), Size = new(46), Shadow = UiStyle.PillShadow, TakesTouches = false,
            Children = { new Picture(PictureKeys.Alert, 30) { Anchor = Anchor.Centre } },
        });
    }
}

using System.Reactive.Linq;
using Dazidiro.App;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Ui;

namespace Dazidiro.Simulation;

/// <summary>Marks the stations that hold the junkyard up, so that the next upgrade is never a riddle.</summary>
public sealed class BottleneckIndicators
{
    readonly Dictionary<BottleneckStation, BottleneckIndicatorView> shown = [];
    readonly LevelWorld level;
    readonly UiNode marks;

    public BottleneckIndicators(
        LevelWorld level, YardOverlay overlay, IBottleneckModel bottleneck, IStationsBottleneckModel stations, IAllStationsCollectionModel all, IDisposer disposer)
    {
        this.level = level;
        marks = overlay.Marks;
        stations.BottleneckStations.ObserveAdd(true).Subscribe(added => Show(added.Value, true)).AddTo(disposer);
        stations.BottleneckStations.ObserveRemove().Subscribe(removed => Show(removed.Value, false)).AddTo(disposer);
        // Too few trucks: that is for the garage.
        bottleneck.CurrentBottleneck.Select(now => now.HasFlag(Bottleneck.TruckTransferRate)).CombineUsingAnd(all[StationType.Garage, 0].UnlockModel.IsUnlocked)
            .DistinctUntilChanged().Subscribe(isTooWeak => Show(new(StationType.Garage, 0), isTooWeak)).AddTo(disposer);
    }

    void Show(BottleneckStation station, bool isTooWeak)
    {
        if (!shown.TryGetValue(station, out var view))
        {
            if (!isTooWeak) return;
            var place = level.Station(station.StationType, station.Id).Find(StationNodes.Sign, inactive: true)!;
            view = shown[station] = marks.Add(new BottleneckIndicatorView(place));
        }
        view.Active = isTooWeak;
    }
}

/// <summary>A mark beside a station's sign.</summary>
public sealed class BottleneckIndicatorView : WorldWidget
{
    public BottleneckIndicatorView(SceneNode place) : base(ScreenAnchor.Of(place))
    {
        (FullSizeAt, Growth) = (StationSign.EyeDistance, StationSign.NearGrowth); // stays at the corner of the sign
        Size = new(0);
        Add(new Box(UiStyle.Amber, 23)
        {
            Anchor = Anchor.Centre, Position = new(-76, -58), Size = new(46), Shadow = UiStyle.PillShadow, TakesTouches = false,
            Children = { new Picture(PictureKeys.Alert, 30) { Anchor = Anchor.Centre } },
        });
    }
}

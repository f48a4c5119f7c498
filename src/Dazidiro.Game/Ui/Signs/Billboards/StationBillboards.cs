using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Objects;
using Dazidiro.Levels;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Puts a billboard into the sign of a station as long as somebody waits there.</summary>
public sealed class StationBillboards(LevelWorld level, YardOverlay overlay, IStationPanelBlockerModel blocker, IDisposer disposer)
{
    /// <param name="isWaiting">As long as it is true, the billboard is there.</param>
    /// <param name="station">Where it hangs.</param>
    /// <param name="create">Makes it for the place of the sign.</param>
    /// <param name="open">When it is tapped.</param>
    public void ShowWhile(IObservable<bool> isWaiting, IStationModel station, Func<SceneNode, StationBillboard> create, Action open)
    {
        var place = level.Station(station.StationType, station.Id).Find(StationNodes.Sign, inactive: true)!;
        StationBillboard? billboard = null;
        isWaiting.Subscribe(value =>
        {
            billboard?.Leave();
            billboard = null;
            if (!value) return;
            var shown = billboard = overlay.Marks.Add(create(place));
            overlay.Room.Add(place, shown, shown.Button);
            shown.Button.OnClickAsObservable().Subscribe(open).AddTo(shown.Lifetime);
            blocker.OnChanged.Prepend(Unit.Default)
                .Subscribe(() => shown.IsBlocked = blocker.IsStationBlocked(station.StationType, station.Id)).AddTo(shown.Lifetime);
        }).AddTo(disposer);
    }
}

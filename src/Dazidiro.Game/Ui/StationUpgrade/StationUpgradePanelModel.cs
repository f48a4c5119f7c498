/*
 * Keeps the selected station and the state of its panel: closed, open or closing. OpenAt and Swipe
 * select a station, which moves the camera and sends the update signal; OpenAt then sends the open
 * signal if the panel was closed. The controller must report OnClosing before OnClose. A station
 * asked for in between waits, and OnClose opens it.
 */
using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

public sealed class StationUpgradePanelModel(
    IAllStationsCollectionModel stations, IStationPositionProvider positions, IStationPanelBlockerModel blocker, IGameCameraController camera,
    IFeatureUnlockCollectionModel features, IDisposer disposer)
    : IStationUpgradePanelModel
{
    const float OverPanel = 10, OverPanelWithWorkers = 24; // units by which the station stands above the middle of the screen

    readonly Subject<Unit> onOpenPanel = new Subject<Unit>().AddTo(disposer), onUpdatePanel = new Subject<Unit>().AddTo(disposer);
    /// <summary>
    /// isOpen stays true while the panel is closing and falls only in OnClose, together with
    /// isClosing.
    /// </summary>
    bool isOpen, isClosing;
    IStationModel? wantedAfterClosing;

    public IStationModel? SelectedStation { get; private set; }
    public IReadOnlyList<UpgradeableStatDTO> UpgradeableStats => SelectedStation?.UpgradeableStats ?? [];
    public IObservable<Unit> OnOpenPanel => onOpenPanel;
    public IObservable<Unit> OnUpdatePanel => onUpdatePanel;

    public bool CanSwipe => stations.All.Any(station => station != SelectedStation && CanShow(station));

    public void OpenAt(StationType stationType, int id)
    {
        if (blocker.IsStationBlocked(stationType, id)) return;
        var station = stations[stationType, id];
        if (isClosing)
        {
            wantedAfterClosing = station;
            return;
        }
        if (station != SelectedStation) SetSelectedStation(station);
        if (isOpen) return;
        isOpen = true;
        onOpenPanel.OnNext(Unit.Default);
    }

    /// <summary>To the next open station, round and round.</summary>
    public void Swipe(SwipeDirection direction)
    {
        if (SelectedStation is null) return;
        var row = direction == SwipeDirection.Right ? stations.All : stations.All.Reverse();
        // With A selected, B locked and C open, Right starts after A, passes B and takes C.
        // Accepting the selected station itself ends the endless row when no other can be shown.
        SetSelectedStation(row.Loop().SkipWhile(station => station != SelectedStation).Skip(1)
            .First(station => station == SelectedStation || CanShow(station)));
    }

    public void OnClosing()
    {
        if (isClosing) wantedAfterClosing = null; // whoever closes it at once wants no other
        isClosing = true;
        camera.Unfocus(restoreZoomBeforeFocus: true).Forget();
    }

    public void OnClose()
    {
        SelectedStation = null;
        isOpen = isClosing = false;
        if (wantedAfterClosing is not { } wanted) return;
        wantedAfterClosing = null;
        // The flags are already down, so this opens afresh, and it checks again whether the
        // station is blocked.
        OpenAt(wanted.StationType, wanted.Id);
    }

    bool CanShow(IStationModel station) =>
        station.UnlockModel.IsUnlocked.Value && !blocker.IsStationBlocked(station.StationType, station.Id);

    void SetSelectedStation(IStationModel station)
    {
        SelectedStation = station;
        // OpenAt raises isOpen only after this call, so the zoom is stored on opening and not
        // overwritten by a swipe.
        camera.FocusOn(positions.GetPosition(station.StationType, station.Id),
            features[FeatureId.Workers].IsUnlocked.Value ? OverPanelWithWorkers : OverPanel, CameraZoomLevel.Focus, storeZoomBeforeFocus: !isOpen).Forget();
        onUpdatePanel.OnNext(Unit.Default);
    }
}

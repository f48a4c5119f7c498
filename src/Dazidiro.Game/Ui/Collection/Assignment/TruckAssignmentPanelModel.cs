using System.Reactive.Linq;
using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>For which garage a classic is looked for.</summary>
public interface ITruckAssignmentPanelModel
{
    /// <summary>Null before the first opening.</summary>
    IReadOnlyReactiveProperty<GarageStationModel?> SelectedStation { get; }

    void OpenFor(GarageStationModel stationModel);
    void SwitchToNextStation();
    void SwitchToPreviousStation();

    /// <summary>The truck waits before its garage, as soon as it is there, until all may go.</summary>
    void PauseTruck(int truckEntityId);
    void UnpauseAllSuperTrucks();
}

public sealed class TruckAssignmentPanelModel(
    IOpenPanelService openPanelService, IAllStationsCollectionModel stations, ITruckArchetypeRegistry trucks, IDisposer disposer) : ITruckAssignmentPanelModel
{
    readonly ReactiveProperty<GarageStationModel?> selectedStation = new ReactiveProperty<GarageStationModel?>(null).AddTo(disposer);
    readonly ICustomLifecycle waitingForTrucks = CustomLifecycle.Create(disposer);

    public IReadOnlyReactiveProperty<GarageStationModel?> SelectedStation => selectedStation;

    public void OpenFor(GarageStationModel stationModel)
    {
        selectedStation.Value = stationModel;
        openPanelService.OpenPanel<TruckAssignmentPanelView>();
    }

    public void SwitchToNextStation() => Switch(1);
    public void SwitchToPreviousStation() => Switch(-1);

    public void PauseTruck(int truckEntityId) => trucks.Entities.ObserveCountChanged(true)
        .Select(_ => trucks.Entities.FirstOrDefault(truck => truck.Get<TruckTag>().TruckId == truckEntityId && !IsLeaving(truck))).IfNotNull().Take(1)
        .Subscribe(truck => truck.Get<ActiveComponent>().IsActive = false).AddTo(waitingForTrucks);

    public void UnpauseAllSuperTrucks()
    {
        waitingForTrucks.Reset(); // one that is still to come need not stop any more
        foreach (var truck in trucks.Entities) truck.Get<ActiveComponent>().IsActive = true;
    }

    /// <summary>Its number already belongs to the next one.</summary>
    static bool IsLeaving(IEntity truck) => truck.Get<LifecycleComponent>().ShouldComplete;

    void Switch(int step)
    {
        GarageStationModel[] garages = [.. stations[StationType.Garage].OfType<GarageStationModel>().Where(garage => garage.UnlockModel.IsUnlocked.Value)
            .OrderBy(garage => garage.Id)];
        if (garages.Length == 0) return;
        selectedStation.Value = garages[(Array.IndexOf(garages, selectedStation.Value) + step + garages.Length) % garages.Length];
    }
}

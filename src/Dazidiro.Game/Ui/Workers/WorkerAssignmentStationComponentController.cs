/*
 * Fills one row of the workers panel with a station's name, picture and count of workers. All work
 * happens in the constructor: it subscribes the count and hands the buttons and places to a
 * WorkerAssignmentComponentController.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>A station in the list of all that can have workers.</summary>
public sealed class WorkerAssignmentStationComponentController
{
    /// <param name="disposer">Ends with the row.</param>
    public WorkerAssignmentStationComponentController(
        WorkerAssignmentStationComponentView view, IStationModel station, IDisposer disposer, IStationVisualsResolver visuals, CustomFactory factory)
    {
        // The station must have a workers model; the panel's controller filters out those without
        // one.
        var workers = station.WorkersModel!;
        view.Title.Text = station.Name;
        view.Icon.Key = visuals.GetIconSprite(station);
        workers.AssignedWorkersCount.CombineLatest(workers.AvailableWorkerSlots)
            .Subscribe((assigned, slots) => view.Amount.Text = LocalizationService.XOutOfY(assigned, slots)).AddTo(disposer);
        factory.Create<WorkerAssignmentComponentController>(view.WorkerAssignmentComponent, disposer).Show(workers, disposer);
    }
}

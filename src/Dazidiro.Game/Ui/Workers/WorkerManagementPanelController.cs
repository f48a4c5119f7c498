/*
 * Fills the workers panel each time it opens and clears it when it closes. OnOpen subscribes the
 * totals, groups the usable stations by type, and lets AddSection spawn a section and a row for
 * each station. Everything spawned or subscribed hangs on panelOpenLifecycle, which OnClose
 * resets, so a new opening starts from an empty list.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Lists the stations that can have workers, and lets the player move them about.</summary>
public sealed class WorkerManagementPanelController(
    IViewFactory<WorkerManagementPanel> views, IPanelControllerDependenciesProvider dependencies, IDazidiroWorkersModel workers,
    IAllStationsCollectionModel stations, IViewPool<WorkerManagementFixedSectionView> fixedSections,
    IViewPool<WorkerManagementExpandSectionView> expandSections, IViewPool<WorkerAssignmentStationComponentView> stationViews, CustomFactory factory)
    : PanelController<WorkerManagementPanel>(views, dependencies, OpenPanelType.CloseAll, isViewFullScreen: false)
{
    /// <summary>
    /// Two stations of a type stand in a plain section; from three on they fold up under a heading.
    /// </summary>
    const int MinStationAmountToCollapse = 3;

    /// <summary>
    /// Set in InitializeView, which has to run before the panel opens or closes.
    /// </summary>
    ICustomLifecycle panelOpenLifecycle = null!;

    protected override void InitializeView() => panelOpenLifecycle = CustomLifecycle.Create(Disposer);

    protected override void OnOpen()
    {
        // The model knows only the free workers and the most there can be: with 11 in all and 2
        // free, 9 are assigned.
        workers.AvailableWorkers.CombineLatest(workers.MaxWorkers).Subscribe((available, most) =>
        {
            View.AssignedAmount.Text = $"{most - available}";
            View.UnassignedAmount.Text = $"{available}";
        }).AddTo(panelOpenLifecycle);
        // These values are read once, at opening, so a station unlocked while the panel is open is
        // listed only at the next opening. The pattern also drops stations without a workers
        // model, which is what lets later code use WorkersModel without a check.
        foreach (var group in stations.All.Where(station => station.UnlockModel.IsUnlocked.Value && station.WorkersModel is { UnlockedWorkerSlots.Value: > 0 })
            .GroupBy(station => station.StationType))
            AddSection(group.Key, [.. group]);
    }

    protected override void OnClose() => panelOpenLifecycle.Reset();

    void AddSection(StationType type, IReadOnlyList<IStationModel> group)
    {
        Column parent;
        if (group.Count < MinStationAmountToCollapse) parent = fixedSections.Spawn(panelOpenLifecycle, View.StationParent).StationSpawnParent;
        else
        {
            var section = expandSections.Spawn(panelOpenLifecycle, View.StationParent);
            parent = section.StationsSpawnParent;
            section.ExpandComponentView.Inject(factory.Create<ExpandComponentController>(CustomLifecycle.Create(panelOpenLifecycle)));
            (section.SectionName.Text, section.SectionIcon.Key) =
                (LocalizationService.GetStationTypeName(type), UpgradeableStatSpritesConfig.GetIcon(type, isFriction: false));
            // The heading sums over the whole group and follows each change: stations with 0, 1
            // and 2 workers and two places each show 3 out of 6.
            group.Select(station => station.WorkersModel!.AssignedWorkersCount).CombineToSum()
                .CombineLatest(group.Select(station => station.WorkersModel!.AvailableWorkerSlots).CombineToSum())
                .Subscribe((assigned, slots) => section.ValueText.Text = LocalizationService.XOutOfY(assigned, slots)).AddTo(panelOpenLifecycle);
        }
        // Whichever section was chosen, parent is now the column that takes its rows.
        foreach (var station in group)
            factory.Create<WorkerAssignmentStationComponentController>(stationViews.Spawn(panelOpenLifecycle, parent), station, panelOpenLifecycle);
    }
}

/*
 * Counts stations that are unlocked while the task is tracked, and leads the player to the
 * cheapest one still locked. Both rest on Locked, which is worked out afresh on each use.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Open so many stations.</summary>
public sealed class UnlockTaskRequirementModel(
    TaskRequirementDto task, ITaskRequirementPersistence persistence, IAllStationsCollectionModel stations, IStationUpgradePanelModel stationPanel,
    ITutorialResolver tutorials, ILogger logger) : GuidingTaskRequirementTrackingModel(task, persistence, tutorials, logger)
{
    public sealed class Factory(CustomFactory factory) : TrackerFactory<UnlockTaskRequirementModel>(TaskType.Unlock, factory);

    IEnumerable<IStationModel> Locked => stations.All.Where(station => !station.UnlockModel.IsUnlocked.Value);

    /// <summary>
    /// ToArray fixes the list before subscribing, so an unlock in the middle cannot disturb the
    /// loop. Stations already open are left out.
    /// </summary>
    public override void StartTrackingProgress(IDisposer progressDisposer)
    {
        if (Component != TaskComponent.Stations) LogUnknownComponent();
        else
            foreach (var station in Locked.ToArray())
                Count(station.UnlockModel.IsUnlocked.IfSwitchedToTrue(), progressDisposer);
    }

    /// <summary>
    /// With all stations open there is no way left, which is no error.
    /// </summary>
    protected override bool MayLead => true;

    /// <summary>
    /// MinBy gives null for an empty sequence, and so does this.
    /// </summary>
    protected override Action? FindWay() =>
        Locked.MinBy(station => station.UnlockModel.UnlockCost.Value) is { } cheapest ? () => stationPanel.OpenAt(cheapest.StationType, cheapest.Id) : null;
}

/*
 * Connects stations and missions to the milestone bus. An unlock or a removed mission starts a
 * payload in the factory, and Publish sends it when it is ready.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;
using Dazidiro.Simulation;

namespace Dazidiro.Analytics;

/// <summary>Reports each station that opens and each job that is done in a junkyard of the main progression.</summary>
public sealed class ProgressionEventModel(
    IProgressionEventFactory factory, IProgressionMilestoneEventBus bus, IAllStationsCollectionModel stations, IMissionCollectionModel missions,
    IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        // Only stations still locked now are watched, so those opened earlier are not reported
        // again at each start.
        foreach (var station in stations.All.Where(station => !station.UnlockModel.IsUnlocked.Value))
            station.UnlockModel.IsUnlocked.IfTrue().SubscribeBlindOnce(() =>
                Publish(factory.CreateStationUnlockMilestonePayload(station.StationType, station.Id)).Forget()).AddTo(disposer);
        missions.All.ObserveRemove().Subscribe(removed =>
            Publish(factory.CreateMissionCompletionMilestonePayload(removed.Value.MissionId)).Forget()).AddTo(disposer);
    }

    /// <summary>
    /// The factory may wait some frames for rates, so the event can reach the bus later than the
    /// unlock or mission that caused it.
    /// </summary>
    async Task Publish(Task<ProgressionMilestoneEventPayload> payload) => bus.Publish(await payload);
}

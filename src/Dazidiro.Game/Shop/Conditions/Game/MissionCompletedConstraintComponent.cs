/*
 * Judges by the current stage first and looks into the completed missions only if it is the wanted
 * one. Switch ends the watch on the stage that the player has left.
 */
using System.Reactive.Linq;
using Dazidiro.Progression;

namespace Dazidiro.Shop;

/// <summary>For players who have done a job, or who have left its junkyard behind.</summary>
public sealed class MissionCompletedConstraintComponent : AbstractConstraintComponent
{
    public MissionCompletedConstraintComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, ICurrentStage currentStage, IStageMissionCollectionPersistence missions)
    {
        if (parser.ParsePayload<Payload>(payload.RemotePayload) is { } wanted) Follow(currentStage.CurrentId.Select(stage => IsDone(stage, wanted)).Switch());

        IObservable<bool> IsDone(StageId stage, Payload wanted)
        {
            // A greater stage counts as done even if the mission was never completed; any other
            // unequal one counts as not done.
            if (stage.CompareWith(wanted.DazidiroId) is not CompareResult.Equal and var result) return Observable.Return(result == CompareResult.Greater);
            var completed = missions.GetOrAdd(stage).CompletedMissions;
            return completed.ObserveContentChangeAsUnit(emitOnSubscribe: true).Select(_ => completed.Contains(wanted.MissionId));
        }
    }

    public readonly record struct Payload(StageId DazidiroId, int MissionId);
}

/*
 * Tells whether a mission condition holds, by comparing the current stage with that of the
 * condition and looking at completed missions only if they are equal.
 */
using System.Reactive.Linq;

namespace Dazidiro.Frame;

public interface ICompletedMissions
{
    IReadOnlyReactiveCollection<int> Of(StageId stageId);
}

/// <summary>The mission, or a later one of its stage, is completed; on later stages it counts as completed.</summary>
public sealed class CompleteMissionTriggerStrategy(ICurrentStage stages, ICompletedMissions completedMissions)
    : CachedTriggerStrategy<CompleteMissionTriggerConditionDto>
{
    protected override IObservable<bool> Create(CompleteMissionTriggerConditionDto dto) =>
        stages.CurrentId.Select(current => IsTriggeredForStage(current, dto)).Switch();

    IObservable<bool> IsTriggeredForStage(StageId stageId, CompleteMissionTriggerConditionDto dto)
    {
        var order = stageId.CompareWith(dto.StageId);
        // A later stage gives true, any other result false; Create asks again when the stage
        // changes.
        if (order != CompareResult.Equal) return Observable.Return(order == CompareResult.Greater);
        var completed = completedMissions.Of(stageId);
        // Emits on subscription, so missions completed earlier count. With MissionId 5, a
        // completed 7 is enough.
        return completed.ObserveContentChangeAsUnit(emitOnSubscribe: true).Select(_ => completed.Any(mission => mission >= dto.MissionId));
    }
}

using System.Reactive.Linq;

namespace Dazidiro.Frame;

/// <summary>The player is at this stage or a later one of the same kind.</summary>
public sealed class ReachStageTriggerStrategy(ICurrentStage stages) : CachedTriggerStrategy<ReachStageTriggerConditionDto>
{
    protected override IObservable<bool> Create(ReachStageTriggerConditionDto dto) =>
        stages.CurrentId.Select(current => current.CompareWith(dto.StageId) is CompareResult.Equal or CompareResult.Greater);
}

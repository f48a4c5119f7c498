namespace Dazidiro.Common;

/// <summary>The junkyard that is being played. The collection of stages offers it to those who need no more.</summary>
public interface ICurrentStage
{
    IReadOnlyReactiveProperty<StageId> CurrentId { get; }
}

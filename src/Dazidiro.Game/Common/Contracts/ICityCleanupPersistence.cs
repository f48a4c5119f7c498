namespace Dazidiro.Common;

public interface ICityCleanupPersistence
{
    /// <summary>The block of the city that comes next, from 0.</summary>
    IReadOnlyReactiveProperty<int> CurrentStageId { get; }
    IReadOnlyReactiveProperty<int> CurrentTreasureId { get; }
}

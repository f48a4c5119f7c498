/*
 * Sorts stage ids into main progression and event junkyards by the range of their number, and
 * compares two ids of the same range.
 */
namespace Dazidiro.Common;

public enum CompareResult
{
    Incomparable = 0,
    Less = 1,
    Equal = 2,
    Greater = 3,
}

public static class StageIdExtensions
{
    /// <summary>
    /// Built once at first use of the class, in ascending order of the numbers. An id outside both
    /// ranges is in neither list.
    /// </summary>
    public static IReadOnlyList<StageId> AllMainProgressionDazidiroStageIds { get; } = [.. Enum.GetValues<StageId>().Where(IsMainProgressionDazidiro)];
    public static IReadOnlyList<StageId> AllEventDazidiroStageIds { get; } = [.. Enum.GetValues<StageId>().Where(IsEventDazidiro)];

    /// <summary>
    /// The ranges meet without overlap: 9999 is still main progression, 10000 already an event.
    /// </summary>
    public static bool IsMainProgressionDazidiro(this StageId stageId) => (int)stageId is >= 0 and < 10000;
    public static bool IsEventDazidiro(this StageId stageId) => (int)stageId is >= 10000 and < 20000;

    /// <summary>Which one comes later; junkyards of the main progression and of events cannot be compared.</summary>
    public static CompareResult CompareWith(this StageId stageId, StageId other)
    {
        // So 5 against 3 is Greater, while 5 against 10003 is Incomparable, as is an id outside
        // both ranges even against itself.
        var areOfOneKind = stageId.IsMainProgressionDazidiro() && other.IsMainProgressionDazidiro() || stageId.IsEventDazidiro() && other.IsEventDazidiro();
        return !areOfOneKind ? CompareResult.Incomparable
            : stageId > other ? CompareResult.Greater
            : stageId < other ? CompareResult.Less
            : CompareResult.Equal;
    }
}

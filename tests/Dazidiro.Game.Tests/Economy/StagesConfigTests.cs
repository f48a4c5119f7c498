/*
 * Checks the order of stages on a short list made for the test, and the comparison of stage ids,
 * without starting a game.
 */
using static Dazidiro.Common.StageId;

namespace Dazidiro.Economy.Tests;

public sealed class StagesConfigTests
{
    readonly StagesConfig stages = new(
        [new(Stage_0, LevelId.Dazidiro_0, true), new(Stage_1, LevelId.Dazidiro_1, false), new(Stage_2, LevelId.Dazidiro_2, true)]);

    /// <summary>
    /// After the last entry GetNextStage wraps round to the first, and only HasNextStage tells that
    /// the list has ended. A stage that isn't listed also gets the first entry, but there
    /// HasNextStage is true.
    /// </summary>
    [Theory]
    [InlineData(Stage_0, Stage_1, true)]
    [InlineData(Stage_2, Stage_0, false)]
    [InlineData(Event_WildWest, Stage_0, true)] // not listed
    public void A_stage_is_followed_by_the_next_in_the_list(StageId stage, StageId next, bool hasNext)
    {
        Assert.Equal(next, stages.GetNextStage(stage).StageId);
        Assert.Equal(hasNext, stages.HasNextStage(stage));
    }

    /// <summary>
    /// Equal ids are comparable, except None, which can't be compared even with itself.
    /// </summary>
    [Theory]
    [InlineData(Stage_3, Stage_1, CompareResult.Greater)]
    [InlineData(Event_WildWest, Event_WildWest, CompareResult.Equal)]
    [InlineData(Stage_1, Event_WildWest, CompareResult.Incomparable)]
    [InlineData(None, None, CompareResult.Incomparable)]
    public void Only_stages_of_one_kind_can_be_compared(StageId stage, StageId other, CompareResult expected) =>
        Assert.Equal(expected, stage.CompareWith(other));
}

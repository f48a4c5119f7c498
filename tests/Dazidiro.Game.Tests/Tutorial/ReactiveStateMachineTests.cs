/*
 * Builds a state machine over weekdays and checks that a forbidden transition changes nothing,
 * that allowed ones do, and that Reset leads to the default and not to the initial state.
 */
using Dazidiro.Tests;

namespace Dazidiro.Tutorial.Tests;

public class ReactiveStateMachineTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_way_that_is_not_allowed_changes_nothing_and_fails_or_is_only_told(bool fails)
    {
        using var day = new StateMachineBuilder<DayOfWeek>(new TestLogger()).Default(DayOfWeek.Monday).Initial(DayOfWeek.Tuesday)
            .Allow(DayOfWeek.Tuesday, DayOfWeek.Wednesday).AllowFromAny(DayOfWeek.Sunday).ThrowOnBadTransitionAttempt(fails).Build();
        if (fails) Assert.Throws<InvalidOperationException>(() => day.To(DayOfWeek.Friday));
        else day.To(DayOfWeek.Friday);
        Assert.Equal(DayOfWeek.Tuesday, day.State.Value);

        day.To(DayOfWeek.Wednesday);
        // The only allowed pair is Tuesday to Wednesday, so this way is open through AllowFromAny.
        day.To(DayOfWeek.Sunday);
        Assert.Equal(DayOfWeek.Sunday, day.State.Value);
        day.Reset();
        Assert.Equal(DayOfWeek.Monday, day.State.Value);
    }
}

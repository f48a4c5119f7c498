/*
 * Checks operators that count in frames instead of time. Tests push values between calls of Frame,
 * which plays one frame by hand and returns what was heard during it.
 */
using System.Reactive.Subjects;

namespace Dazidiro.Foundation.Tests;

public class FrameExtensionsTests
{
    readonly List<string> heard = [];

    /// <summary>
    /// The main thread is static, so work left by an earlier test is cleared first.
    /// </summary>
    public FrameExtensionsTests() => MainThread.Reset(() => DateTimeOffset.UnixEpoch);

    [Fact]
    public void Values_of_a_frame_pass_late_delayed_or_as_the_last_one()
    {
        var source = new Subject<int>();
        source.OncePerFrame().Subscribe(value => heard.Add($"once {value}"));
        source.DelayFrame(2).Subscribe(value => heard.Add($"delayed {value}"));
        source.ThrottleFrame(2).Subscribe(value => heard.Add($"quiet {value}"));

        source.OnNext(1);
        source.OnNext(2);
        Assert.Empty(heard);
        Assert.Equal(["once 2"], Frame());
        source.OnNext(3);
        Assert.Equal(["delayed 1", "delayed 2", "once 3"], Frame());
        // The 3 came one frame after the 2 and restarted the count of quiet frames, so 2 is never
        // heard as "quiet".
        Assert.Equal(["delayed 3", "quiet 3"], Frame());
        Assert.Empty(Frame());
    }

    [Fact]
    public void Merged_flags_are_looked_up_after_a_quiet_frame()
    {
        ReactiveProperty<bool> a = new(false), b = new(false);
        new[] { a, b }.ThrottleMergeByOr(1).Subscribe(value => heard.Add($"or {value}"));
        new[] { a, b }.ThrottleMergeByAnd(1).Subscribe(value => heard.Add($"and {value}"));
        Array.Empty<ReactiveProperty<bool>>().ThrottleMergeByAnd(1).Subscribe(value => heard.Add($"none {value}"));

        Assert.Empty(heard);
        Assert.Equal(["or False", "and False", "none True"], Frame());
        a.Value = true;
        a.Value = false;
        a.Value = true;
        // Three changes give a single look at the current values: a is true, b is false.
        Assert.Equal(["or True", "and False"], Frame());
        Assert.Empty(Frame());
    }

    string[] Frame()
    {
        heard.Clear();
        MainThread.RunUpdate();
        MainThread.RunEndOfFrame();
        // A copy is needed because the next call clears the list.
        return [.. heard];
    }
}

/*
 * Plays tween animations on a test screen frame by frame, 60 to the second, and compares what the
 * target looks like and what was logged with the time that has passed. The log is shared:
 * callbacks inside an animation write to it, and Add makes each view it places write "finished" at
 * its end. The last test needs no screen and checks how animation types are matched with their
 * tween classes.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class TweenAnimationViewTests
{
    /// <summary>
    /// xUnit creates the class anew for each test case, so screen, target and log start fresh every
    /// time.
    /// </summary>
    readonly TestScreen screen = new();
    readonly Label target = new("Second Prize");
    readonly List<string> log = [];

    public TweenAnimationViewTests() => screen.Hud.Add(target);

    [Fact]
    public void Steps_follow_or_join_one_another_and_playing_again_starts_afresh()
    {
        // The scale runs from 0 to 1 s with the fade joined to its first half, the punch from 1 to
        // 1.5 s, and the callback comes at 1.5 s.
        var view = Add(new()
        {
            TweenData =
            {
                new ScaleAnimationTween { Target = target, Values = new() { Duration = 1, Ease = Ease.Linear } },
                { AnimationCombinationType.JoinPrevious, new FadeCanvasGroupAnimationTween { Target = target, Values = new() { Duration = 0.5f } } },
                new PunchScaleAnimationTween { Target = target, Values = new() { Duration = 0.5f } },
                new InvokeCallbackAnimationTween { AnimationEvent = () => log.Add("called") },
            },
        });
        view.PlayAnimation();
        // The starting values are set by the call itself, before any frame has run.
        Assert.Equal((0, 0), (target.Scale.X, target.Alpha));
        screen.Frames(30);
        Assert.Equal((0.5f, 1), (target.Scale.X, target.Alpha));
        // Begins again at 0.5 s. After 75 frames, or 1.25 s, the punch is under way, and after 105
        // frames, or 1.75 s, all is over. The broken-off first run leaves nothing in the log.
        view.PlayAnimation();
        screen.Frames(75);
        Assert.NotEqual(1, target.Scale.X);
        screen.Frames(30);
        Assert.Equal(["called", "finished"], log);

        view.PlayAnimation();
        screen.Frames(15);
        // Stopping freezes the scale where 15 of 60 frames have brought it, at 0.25, and reports
        // no end. Skipping, in contrast, still makes the callback and reports the end.
        view.StopAnimation();
        screen.Frames(60);
        Assert.Equal(0.25f, target.Scale.X, 3);
        view.PlayAnimation();
        view.SkipAnimation();
        screen.Frames(3);
        Assert.Equal(["called", "finished", "called", "finished"], log);
    }

    [Theory]
    [InlineData(true, true, "inner 1, outer 2")]
    [InlineData(true, false, "outer 1, inner 1")]
    [InlineData(false, true, "outer 1")]
    public void Another_animation_is_a_part_a_companion_or_left_out(bool isEnabled, bool isBlocking, string order)
    {
        // The inner one calls after 1 s. Blocking, it holds the outer one back until 1 + 0.9 = 1.9
        // s; as a companion it leaves the outer one to call first, at 0.9 s; disabled, it neither
        // calls nor costs time.
        var inner = new TweenAnimationView { Enabled = isEnabled,
            TweenData = { new IntervalAnimationTween { Duration = 1 }, new InvokeCallbackAnimationTween { AnimationEvent = () => Tell("inner") } } };
        screen.Hud.Add(inner);
        var outer = Add(new()
        {
            TweenData =
            {
                new SceneReferenceAnimationTween { SceneReference = inner, IsBlocking = isBlocking },
                new IntervalAnimationTween { Duration = 0.9f },
                new InvokeCallbackAnimationTween { AnimationEvent = () => Tell("outer") },
            },
        });
        outer.PlayAnimation();
        screen.Frames(180);
        Assert.Equal(order, string.Join(", ", log.Where(line => line != "finished")));

        // Rounds the time up to whole seconds, with 0.05 s of grace for a late frame: 1.0 becomes
        // 0.95 and then 1, while 1.9 becomes 1.85 and then 2.
        void Tell(string who) => log.Add($"{who} {MathF.Ceiling((float)screen.Tree.Clock.UnscaledTime - 0.05f)}");
    }

    [Fact]
    public void Text_is_typed_letter_by_letter()
    {
        var view = Add(new() { TweenData = { new TypewriterAnimationTween { TargetText = target, Duration = 2 } } });
        view.PlayAnimation();
        Assert.Equal(0, target.VisibleCharacters);
        screen.Frames(60);
        // The text has 12 characters with its space, so about half are seen after one of the two
        // seconds. The wide range leaves the exact pace open.
        Assert.InRange(target.VisibleCharacters, 6, 11);
        screen.Frames(61);
        Assert.Equal(12, target.VisibleCharacters);
    }

    [Fact]
    public void Every_kind_has_its_class_and_the_games_own_have_numbers_above_a_million()
    {
        Assert.All(Enum.GetValues<AnimationType>(), type =>
            Assert.StartsWith(type.ToString().Replace("Animation", ""), type.GetAnimationTween().GetType().Name));
        Assert.Equal([1000131, 1000132, 1000140, 1000150, 1000160, 1001000], CustomAnimationResolver.CustomTypes.Order());
        Assert.Equal("Typewriter", ((AnimationType)1000150).GetAnimationTypeName());
        var typewriter = Assert.IsType<TypewriterAnimationTween>(((AnimationType)1000150).GetAnimationTween());
        Assert.NotSame(typewriter, ((AnimationType)1000150).GetAnimationTween()); // each has targets of its own

        var failures = new List<string>();
        // Bad types and doubled numbers are reported here rather than thrown, so both calls below
        // still return: a dummy for the unknown type, and one of the two tweens with the same
        // number.
        MainThread.Failed += e => failures.Add(e.Message);
        Assert.IsType<DummyAnimationTween>(((AnimationType)7).GetAnimationTween());
        Assert.Single(CustomAnimationResolver.Register([new TypewriterAnimationTween(), new TypewriterAnimationTween()]));
        Assert.Equal(["Animation type 7 was not set up. Returning dummy!",
            "Multiple custom animations share the same ID, please check your custom animations!"], failures);
    }

    TweenAnimationView Add(TweenAnimationView view)
    {
        view.OnAnimationFinished.Subscribe(_ => log.Add("finished"));
        return screen.Hud.Add(view);
    }
}

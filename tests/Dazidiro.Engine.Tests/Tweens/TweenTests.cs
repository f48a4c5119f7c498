/*
 * Drives the tween engine by hand: Run passes seconds to TweenRunner.Advance in place of a frame
 * loop, so the expected values follow from the time passed in. The tweens read and write the
 * fields a and b through MoveA and MoveB, while callbacks leave their traces in log. The runner is
 * static, so the constructor resets it; xUnit makes a new instance for each test, which leaves no
 * tween or value from an earlier one.
 */
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Engine.Tests;

public class TweenTests
{
    readonly List<string> log = [];
    float a, b;

    public TweenTests() => TweenRunner.Reset();

    [Theory]
    [InlineData(LoopType.Restart, "0.5 0 0.5 0 0.5 1")]
    [InlineData(LoopType.Yoyo, "0.5 1 0.5 0 0.5 1")]
    [InlineData(LoopType.Incremental, "0.5 1 1.5 2 2.5 3")]
    public void A_value_goes_its_way_as_often_as_told(LoopType type, string way)
    {
        // One pass lasts a second, so steps of 0.5 look at the middle and the end of each pass.
        // With Restart the end of a pass already reads 0, the start of the next; only the last
        // pass rests at 1.
        MoveA(1).Loop(3, type);
        // Select is lazy: the runner advances only while ToArray enumerates, so seen may be
        // enumerated only once.
        var seen = Enumerable.Range(0, 6).Select(_ =>
        {
            Run(0.5f);
            return a;
        });
        Assert.Equal(way.Split(' ').Select(float.Parse), seen.ToArray());
    }

    [Fact]
    public void A_sequence_keeps_its_order_however_long_a_frame_takes()
    {
        // The frames are shorter than a part, as long as a part, and longer than the whole, which
        // then has to play out within one Run.
        foreach (var frame in new[] { 0.1f, 1, 10 })
        {
            log.Clear();
            a = b = 0;
            // 1 s for the first part, nothing more for the joined one, 0.5 s of waiting and 1 s
            // for the inner sequence make 2.5.
            var whole = new Sequence()
                .Call(() => log.Add("first"))
                .Append(MoveA(1).OnCompleted(() => log.Add("part")))
                .Join(MoveB(2))
                .Call(() => log.Add($"{a} {b}"))
                .Wait(0.5)
                .Append(new Sequence().Append(MoveA(5)).Call(() => log.Add($"inner {a}")))
                .OnCompleted(() => log.Add("end"));
            Assert.Equal(2.5, whole.TotalDuration);
            for (var time = 0f; time < 3; time += frame) Run(frame);
            Assert.Equal(["first", "part", "1 2", "inner 5", "end"], log);
        }
    }

    [Fact]
    public void A_sequence_that_goes_there_and_back_ends_where_it_began_and_calls_on_the_way_there()
    {
        new Sequence().Append(MoveA(1)).Append(MoveB(1)).Call(() => log.Add("there")).Loop(4, LoopType.Yoyo);
        // One pass lasts 2 s. After 1.5 s b is halfway there, after 2.5 s halfway back, and after
        // 3.5 s b is at 0 and a halfway back. Passes one and three go forward, hence two calls.
        Run(1.5f);
        Assert.Equal((1, 0.5f), (a, b));
        Run(1);
        Assert.Equal((1, 0.5f), (a, b));
        Run(1);
        Assert.Equal((0.5f, 0), (a, b));
        for (var i = 0; i < 50; i++) Run(0.1f);
        Assert.Equal((0, 0), (a, b));
        Assert.Equal(["there", "there"], log);
    }

    [Fact]
    public void After_its_end_a_tween_can_start_again_from_its_beginning()
    {
        a = 3;
        var tween = MoveA(1).Delay(1).Paused().OnCompleted(() => log.Add("end"));
        Run(5);
        Assert.Equal(3, a);
        // Restart lifts the pause but keeps the delay: 1.5 s after the second restart half the way
        // from 3 to 1 is done, which gives 2.
        tween.Restart();
        Run(5);
        Assert.Equal(1, a);
        tween.Restart();
        Assert.Equal(3, a);
        Run(1.5f);
        Assert.Equal(2, a);
        tween.Complete();
        Run(5);
        Assert.Equal(["end", "end"], log);
    }

    [Theory]
    [InlineData(LinkBehaviour.KillOnDestroy, 1, 1)]
    [InlineData(LinkBehaviour.KillOnDisable, 0.25, 0.25)]
    [InlineData(LinkBehaviour.CompleteOnDisable, 1, 1)]
    [InlineData(LinkBehaviour.PauseOnDisable, 0.25, 0.5)]
    public void A_tween_follows_its_owner(LinkBehaviour link, float whileOff, float afterwards)
    {
        // The tween is at 0.25 when its owner goes off for 0.75 s. KillOnDestroy lets it run on to
        // 1, while PauseOnDisable resumes it and reaches 0.5, where the destruction stops it.
        var owner = new Owner();
        MoveA(1).TieTo(owner, link);
        Run(0.25f);
        owner.IsLive = false;
        Run(0.75f);
        Assert.Equal(whileOff, a);
        owner.IsLive = true;
        Run(0.25f);
        owner.IsDestroyed = true;
        Run(5);
        Assert.Equal(afterwards, a);
    }

    [Fact]
    public async Task Awaiting_ends_with_completion_and_with_killing()
    {
        // Wait runs as far as its await before it returns, so both tasks are waiting before time
        // moves. No await lies between the last Run and the check, so they must be finished when
        // Run returns.
        var completed = Wait(MoveA(1));
        var killed = MoveB(1);
        var waiting = Wait(killed);
        Run(0.5f);
        Assert.False(completed.IsCompleted || waiting.IsCompleted);
        killed.Kill();
        Run(0.5f);
        Assert.True(completed.IsCompleted && waiting.IsCompleted);
        Assert.Equal((1, 0.5f), (a, b));
        await killed;

        static async Task Wait(Tween tween) => await tween;
    }

    [Fact]
    public void Every_ease_starts_at_the_start_and_ends_at_the_end()
    {
        // Rounding allows for float error. The comparison below needs each Out member to follow
        // its In member directly in the enum, since ease + 1 picks it.
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal((0, 1), (MathF.Round(ease.At(0), 5), MathF.Round(ease.At(1), 5)));
            // Out is In seen from the end.
            if (ease.ToString().StartsWith("In") && !ease.ToString().StartsWith("InOut"))
                Assert.Equal(1 - ease.At(0.3f), (ease + 1).At(0.7f), 5);
        }
    }

    [Fact]
    public void A_steady_frame_of_tweens_allocates_nothing()
    {
        for (var i = 0; i < 50; i++) new Sequence().Append(MoveA(1)).Append(MoveB(1)).Loop();
        Run(0.1f);
        // The first frame comes before the measurement so that one-time allocations don't count.
        // The hundred measured frames make 10 s, five lengths of the 2 s sequence, so starting
        // over is measured too.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++) Run(0.1f);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    static void Run(float seconds) => TweenRunner.Advance(seconds, seconds);
    /// <summary>
    /// Linear over one second, so a move from 0 to 1 shows the elapsed time as its value: 0.25
    /// after 0.25 s.
    /// </summary>
    Tween MoveA(float to) => Change.To(() => a, value => a = value, to, 1).Ease(Ease.Linear);
    Tween MoveB(float to) => Change.To(() => b, value => b = value, to, 1).Ease(Ease.Linear);

    /// <summary>
    /// The setters notify nobody, so the engine can learn of a change only by reading the
    /// properties.
    /// </summary>
    sealed class Owner : ITweenOwner
    {
        public bool IsDestroyed { get; set; }
        public bool IsLive { get; set; } = true;
    }
}

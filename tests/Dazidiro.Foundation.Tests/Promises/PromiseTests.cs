/*
 * Follows one promise from its executor to its callbacks, including failures, disposal, the
 * hand-off to the main thread and time-outs. Callbacks write to heard, while reports collects what
 * PromiseFramework publishes as unhandled. MainThread and PromiseFramework hold static state, so
 * it is set up before a test and cleaned up after it. Time and posted work stand still until a
 * test calls Advance or RunPosted.
 */
namespace Dazidiro.Foundation.Tests;

/// <summary>How a single promise settles and who hears of it.</summary>
public sealed class PromiseTests : IDisposable
{
    readonly List<string> heard = [];
    readonly List<IUnhandledExceptionReport> reports = [];
    readonly IDisposable listening;

    public PromiseTests()
    {
        MainThread.Reset(() => DateTimeOffset.UnixEpoch);
        // Errors that reach the main thread's failure event land in the same list as the
        // callbacks, so tests can check their order among them.
        MainThread.Failed += e => heard.Add($"logged {e.Message}");
        listening = PromiseFramework.OnUnhandledException.Subscribe(reports.Add);
    }

    public void Dispose()
    {
        // The stream of unhandled exceptions is static and would otherwise go on feeding the list
        // of a finished test.
        listening.Dispose();
        MainThread.Reset(() => DateTimeOffset.UnixEpoch);
    }

    [Fact]
    public void The_first_settlement_counts_and_reaches_everybody_in_order()
    {
        IResolver<int> resolver = null!;
        var promise = Promise.Create<int>(r => resolver = r);
        promise.Then(value =>
        {
            heard.Add($"first {value}");
            // The promise already counts as settled while its callbacks run, so this nested one is
            // called on the spot, ahead of "second". The Reject after it comes too late and is
            // ignored.
            promise.Then(nested => heard.Add($"nested {nested}"));
            resolver.Reject(new InvalidOperationException());
        });
        promise.Then(value => heard.Add($"second {value}"), _ => heard.Add("rejected"));
        Assert.True(resolver.IsPending);

        resolver.Resolve(5);
        resolver.Resolve(6);
        promise.Then(value => heard.Add($"late {value}"));

        Assert.Equal(["first 5", "nested 5", "second 5", "late 5"], heard);
    }

    [Fact]
    public void A_failing_callback_is_reported_and_harms_nobody()
    {
        IResolver<int, string> resolver = null!;
        var promise = Promise.Create<int, string>(r => resolver = r);
        // The second Then hangs on what the first one returns. It still gets the 1, so a throwing
        // callback doesn't turn the promise into a rejected one; the exception goes to the log and
        // to reports instead.
        promise.Then(_ => throw new InvalidOperationException("oops")).Then(value => heard.Add($"has {value}"));

        resolver.Resolve(1);

        Assert.Equal(["logged oops", "has 1"], heard);
        var report = Assert.Single(reports);
        Assert.Equal((typeof(int), typeof(string)), (report.ValueType, report.ReasonType));
        Assert.StartsWith("Unhandled Exception for IPromise<Int32, String>: System.InvalidOperationException: oops", report.ToString());
    }

    [Fact]
    public void A_disposed_follower_is_silent_and_its_source_goes_on()
    {
        IResolver resolver = null!;
        var source = Promise.Create(r => resolver = r);
        var follower = source.CreateDisposablePromise();
        follower.Then(() => heard.Add("follower"));
        source.Then(() => heard.Add("source"));

        // Disposing comes before Resolve, so the follower has not yet heard anything. The source
        // must still reach its own callback.
        follower.Dispose();
        resolver.Resolve();

        Assert.Equal(["source"], heard);
    }

    [Fact]
    public void An_executor_that_throws_rejects_with_a_reason_where_one_can_be_made()
    {
        var oops = new InvalidOperationException("oops");
        // With an exception as the reason type, the thrown exception itself becomes the reason.
        Promise.Create<int>((_, _) => throw oops).Handle(e => heard.Add(e.Message));
        Promise.Create<int, string>((_, _) => throw oops, e => $"made of {e.Message}").Handle(heard.Add);
        Promise.Create<int, Fault>((_, _) => throw oops).Handle(fault => heard.Add($"fault {fault.Text}"));
        // The transformer counts for string reasons until the using ends. The last case below
        // relies on its being gone.
        using (PromiseFramework.RegisterErrorTransformer(e => $"from {e.Message}"))
            Promise.Create<int, string>((_, _) => throw oops).Handle(heard.Add);
        Assert.Empty(reports);

        // A string can't be made from the exception here, since neither a function nor a
        // transformer is given. The promise stays open, so Finally isn't called, and the exception
        // is logged and reported.
        Promise.Create<int, string>((_, _) => throw oops).Finally(() => heard.Add("never"));
        Assert.Equal(["oops", "made of oops", "fault oops", "from oops", "logged oops"], heard);
        Assert.Same(oops, Assert.Single(reports).Exception);
    }

    sealed record Fault(string Text)
    {
        /// <summary>
        /// Create finds this private constructor by its attribute and builds the reason from the
        /// thrown exception, which gives "fault oops".
        /// </summary>
        [ReasonConstructor]
        Fault(Exception e) : this(e.Message) { }
    }

    [Fact]
    public void A_reason_that_is_no_exception_travels_in_one()
    {
        IPromise simple = Promise.Reject<int, string>("broken");
        simple.Handle(e => heard.Add(e.Message));
        // The typed continuation isn't run, yet its chain gets the bare "broken" back, not the
        // wrapping message heard one line before.
        simple.ThenContinueWith(() => Promise.Resolve<int, string>(1)).Handle(heard.Add);
        Assert.Equal(["Promise was rejected. reason:\nbroken", "broken"], heard);
    }

    [Fact]
    public void The_hand_off_waits_for_the_main_thread_and_keeps_the_reason()
    {
        Promise.Resolve(3).OnMainThread().Then(value => heard.Add($"value {value}"));
        Promise.Reject(new InvalidOperationException("oops")).OnMainThread().Then(() => heard.Add("resolved"), e => heard.Add(e.Message));
        Promise.Reject<int, string>("typed").OnMainThread().Handle(heard.Add);
        // Even settled promises wait here: nothing is heard until RunPosted, which then delivers
        // them in the order of their hand-off.
        Assert.Empty(heard);

        MainThread.RunPosted();
        Assert.Equal(["value 3", "oops", "typed"], heard);
    }

    [Fact]
    public void A_time_out_rejects_only_what_is_still_pending()
    {
        IResolver<int> resolver = null!;
        var promise = Promise.Create<int>(r => resolver = r);
        promise.Timeout(TimeSpan.FromSeconds(5)).Then(_ => heard.Add("in time"), e => heard.Add(e.GetType().Name));
        Promise.Timeout(Promise.Never<int, string>(), () => "too slow", TimeSpan.FromSeconds(5)).Handle(heard.Add);
        // Already settled, so it passes through without waiting for the clock.
        Promise.Resolve(1).Timeout(TimeSpan.FromSeconds(5)).Then(_ => heard.Add("at once"));

        // 4.9 seconds are short of the limit of 5; another 0.2 make 5.1. The Resolve after that is
        // too late, so "in time" isn't heard.
        MainThread.Scheduler.Advance(TimeSpan.FromSeconds(4.9));
        Assert.Equal(["at once"], heard);
        MainThread.Scheduler.Advance(TimeSpan.FromSeconds(0.2));
        resolver.Resolve(1);
        Assert.Equal(["at once", nameof(TimeoutException), "too slow"], heard);
    }
}

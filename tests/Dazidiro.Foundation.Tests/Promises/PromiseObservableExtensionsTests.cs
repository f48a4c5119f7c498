/*
 * Checks the crossings between Rx streams and promises in both directions. Listen writes what a
 * stream says into the shared list heard: a value as its text, an error as "!" and its message,
 * completion as "end". Promises are read with Outcome from PromiseChainTests. Since entries are
 * added as they happen, the expected lists prove the order as well as the content.
 */
using System.Reactive.Linq;
using System.Reactive.Subjects;
using static Dazidiro.Foundation.Tests.PromiseChainTests;

namespace Dazidiro.Foundation.Tests;

public class PromiseObservableExtensionsTests
{
    readonly List<string> heard = [];

    void Listen<T>(IObservable<T> stream) => stream.Subscribe(value => heard.Add($"{value}"), e => heard.Add($"!{e.Message}"), () => heard.Add("end"));

    [Fact]
    public void The_first_element_of_a_stream_settles_a_promise()
    {
        var stream = new Subject<int>();
        // No element passes the filter, so this stream completes empty. With an exception at hand
        // the promise rejects with it; without one, as in forever, it stays pending.
        var (first, empty) = (stream.FirstToPromise(), stream.Where(value => value > 9).FirstToPromise(new InvalidOperationException("nothing")));
        var forever = stream.Where(value => value > 9).FirstToPromise();
        stream.OnNext(1);
        stream.OnNext(2);
        stream.OnCompleted();

        Assert.Equal("1", Outcome(first));
        Assert.Equal("!nothing", Outcome(empty));
        Assert.Equal("pending", Outcome(forever));
        // A ReactiveProperty speaks its current value on subscription, so the promise is settled
        // at once.
        Assert.Equal("7", Outcome(new ReactiveProperty<int>(7).FirstToPromise()));
        Assert.Equal("!oops", Outcome(Observable.Throw<int>(new InvalidOperationException("oops")).FirstToPromise(e => e.Message)));
        Assert.Equal("1 2", Outcome(Promise.AllToPromise(new[] { 1, 2 }.ToObservable()).ThenSelect(all => string.Join(' ', all))));
    }

    [Fact]
    public void A_promise_gives_every_subscriber_its_outcome_once()
    {
        IResolver<int> resolver = null!;
        var stream = Promise.Create<int>(r => resolver = r).ToObservable();
        Listen(stream);
        // This subscriber leaves before the promise resolves, so "left" must not turn up in the
        // list.
        stream.Subscribe(_ => heard.Add("left")).Dispose();
        resolver.Resolve(4);
        // Subscribing after the settlement brings the value and the end once more.
        Listen(stream);
        Listen(Promise.Reject(new InvalidOperationException("oops")).ToObservable());
        Assert.Equal(["4", "end", "4", "end", "!oops"], heard);
    }

    [Fact]
    public void A_stream_starts_promises_for_each_element_or_for_the_last()
    {
        var stream = new Subject<int>();
        var started = new Dictionary<int, IResolver<string, string>>();
        // Keeps the resolver under its element, so the test can settle the second promise before
        // the first.
        IPromise<string, string> Start(int element) => Promise.Create<string, string>(resolver => started[element] = resolver);

        Listen(stream.SelectMany(Start, reason => $"instead of {reason}"));
        stream.OnNext(1);
        stream.OnNext(2);
        started[2].Resolve("second");
        // The handler makes a value out of the reason, so this rejection doesn't break off the
        // stream. Results come in the order of settlement: 2 before 1.
        started[1].Reject("first");
        stream.OnCompleted();
        Assert.Equal(["second", "instead of first", "end"], heard);

        heard.Clear();
        // The promise is started for the last element alone: 2 gives 20, and no 10 is heard. An
        // empty stream starts none and just ends.
        Listen(new[] { 1, 2 }.ToObservable().ContinueWith(element => Promise.Resolve(element * 10)));
        Listen(Observable.Empty<int>().ContinueWith(element => Promise.Resolve(element * 10)));
        Assert.Equal(["20", "end", "end"], heard);
    }

    [Fact]
    public void What_a_stream_hears_of_a_reason_is_for_the_caller_to_say()
    {
        static IPromise<string, int> Refuse(int element) => Promise.Reject<string, int>(element);
        static Exception Describe(int reason) => new InvalidOperationException($"reason {reason}");

        // A handler that returns a value lets the stream end normally. Describe returns an
        // exception, so the next three streams fail and no "end" follows.
        Listen(Promise.ToObservable(Refuse(1), reason => $"instead of {reason}"));
        Listen(Promise.ToObservable(Refuse(2), Describe));
        Listen(Promise.SelectMany(Observable.Return(3), Refuse, Describe));
        Listen(Promise.ContinueWith(Observable.Return(4), Refuse, Describe));
        Assert.Equal(["instead of 1", "end", "!reason 2", "!reason 3", "!reason 4"], heard);
        // The stream is empty, so the first function supplies the reason 5; the second one, for a
        // failing stream, isn't asked.
        Assert.Equal("!5", Outcome(Promise.FirstToPromise(Observable.Empty<string>(), () => 5, _ => 6)));
    }
}

/*
 * Checks how several promises are joined into one. The constructor leaves three open promises in
 * pending and their resolvers at the same index in resolvers, so a test decides in which order
 * they settle and how. Results are read as text through Outcome and Numbers: "pending" while open,
 * "!" plus the message after a rejection, otherwise the value.
 */
using static Dazidiro.Foundation.Tests.PromiseChainTests;

namespace Dazidiro.Foundation.Tests;

public class CombinedPromiseTests
{
    static readonly Exception X = new InvalidOperationException("x"), Y = new InvalidOperationException("y");

    readonly IResolver<int>[] resolvers = new IResolver<int>[3];
    readonly IPromise<int>[] pending;

    /// <summary>
    /// Create has to call its function at once, or resolvers would still hold nulls when a test
    /// uses them. The spread runs the lazy Select right here. xUnit builds a new instance for each
    /// test, so promises settled by one test don't reach another.
    /// </summary>
    public CombinedPromiseTests() => pending = [.. resolvers.Select((_, i) => Promise.Create<int>(resolver => resolvers[i] = resolver))];

    static string Numbers(IPromise<IReadOnlyList<int>> promise) => Outcome(promise.ThenSelect(values => string.Join(' ', values)));

    [Fact]
    public void All_gives_the_values_in_the_order_of_the_promises()
    {
        var all = Promise.All(pending);
        resolvers[2].Resolve(3);
        resolvers[0].Resolve(1);
        Assert.Equal("pending", Numbers(all));
        resolvers[1].Resolve(2);
        Assert.Equal("1 2 3", Numbers(all));
        // With nothing to wait for, All resolves to an empty list, hence the empty text instead of
        // "pending".
        Assert.Equal("", Numbers(Promise.All<int>()));
        Assert.Equal("6", Outcome(Promise.CombineAll(pending, values => values.Sum())));
    }

    [Fact]
    public void All_and_race_don_t_wait_for_those_that_cannot_decide()
    {
        var (all, race, any) = (Promise.All(pending), Promise.Race(pending), Promise.Any(pending));
        // X arrives first and decides both all and race, while any passes over it and takes the 1.
        // The later Y changes none of the three.
        resolvers[1].Reject(X);
        resolvers[0].Resolve(1);
        resolvers[2].Reject(Y);
        Assert.Equal("!x", Numbers(all));
        Assert.Equal("!x", Outcome(race));
        Assert.Equal("1", Outcome(any));

        Assert.Equal("!x", Numbers(Promise.All(Promise.Resolve(1), Promise.Reject<int>(X), Promise.Reject<int>(Y))));
        Assert.Equal("5", Outcome(Promise.Race(Promise.Never<int>(), Promise.Resolve(5))));
        Assert.Equal("!Trying to Race an empty list of Promises", Outcome(Promise.Race()));
        // A null list ends as a rejected promise; the call itself doesn't throw.
        Assert.StartsWith("!", Numbers(CombineManyExtensions.All((IEnumerable<IPromise<int>>)null!)));
    }

    [Fact]
    public void Aggregate_and_any_gather_every_reason()
    {
        var sum = Promise.Aggregate(pending);
        resolvers[0].Reject(new AggregateException(X, Y));
        resolvers[1].Resolve(1);
        Assert.Equal("pending", Numbers(sum));
        resolvers[2].Reject(X);
        AggregateException? gathered = null;
        sum.Handle(e => gathered = e as AggregateException);
        // The nested AggregateException is opened into its own reasons. Taken promise by promise
        // they would read X, Y, X, so the order is not that of the promises.
        Assert.Equal([X, X, Y], gathered!.InnerExceptions);

        Assert.Equal("!x", Outcome(Promise.Any(Promise.Reject(X))));
        Assert.Equal("!a b", Outcome(Promise.Any(Promise.Reject<int, string>("a"), Promise.Reject<int, string>("b"))
            .ThenSelectError(reasons => string.Join(' ', reasons))));
        Assert.Equal("!x", Outcome(Promise.WaitAll(Promise.Reject(X), Promise.Resolve())));
    }

    [Fact]
    public void All_settled_records_how_each_one_ended()
    {
        var outcomes = Promise.AllSettled(Promise.Resolve(4), Promise.Reject<int>(X));
        Assert.Equal("4 x", Outcome(outcomes.ThenSelect(records => $"{records.Values().Single()} {records.Reasons().Single().Message}")));
        // ToPromise turns the record of a rejection back into a rejected promise.
        Assert.Equal("!x", Outcome(outcomes.ThenContinueWith(records => records[1].ToPromise())));
    }

    [Fact]
    public void Promises_of_different_values_are_combined()
    {
        var (number, text) = (Promise.Resolve(1), Promise.Resolve("a"));
        Assert.Equal("(1, a)", Outcome(number.CombineWith(text)));
        Assert.Equal("1", Outcome(number.CombineWith(Promise.Resolve())));
        Assert.Equal("a", Outcome(Promise.Resolve().CombineWith(text)));
        Assert.Equal("1a1a", Outcome(Promise.All(number, text, number, text, (a, b, c, d) => $"{a}{b}{c}{d}")));
        Assert.Equal("!x", Outcome(Promise.All(Promise.Reject<int>(X), text, Promise.Reject<int>(Y), (a, b, c) => $"{a}{b}{c}")));
        // The first partner never settles, so the rejection has to decide without it.
        Assert.Equal("!broken", Outcome(Promise.Never<int, string>().CombineWith(Promise.Reject<int, string>("broken"))));
    }
}

/*
 * Runs the chaining methods on promises that are already resolved or rejected and compares the
 * ending as text. The Outcome overloads do the translation and are internal so that sibling test
 * classes can import them with using static. The static promises are shared by the tests, which
 * works because a settled promise keeps its outcome and can be followed repeatedly.
 */
using System.Reactive;

namespace Dazidiro.Foundation.Tests;

/// <summary>What promises become when they are chained. Each chain starts settled, so it is complete when it is built.</summary>
public class PromiseChainTests
{
    static readonly Exception Oops = new InvalidOperationException("oops");
    static readonly IPromise Done = Promise.Resolve(), Failed = Promise.Reject(Oops);
    static readonly IPromise<int> Five = Promise.Resolve(5), NoNumber = Promise.Reject<int>(Oops);
    static readonly IPromise<int, string> TypedFive = Promise.Resolve<int, string>(5), TypedNoNumber = Promise.Reject<int, string>("broken");
    static readonly IPromise<bool> Yes = Promise.Resolve(true), No = Promise.Resolve(false);

    [Fact]
    public void A_value_becomes_another_value_and_a_rejection_passes_on()
    {
        Assert.Equal("6", Outcome(Five.ThenSelect(value => value + 1)));
        Assert.Equal("6", Outcome(TypedFive.ThenSelect(value => value + 1)));
        Assert.Equal("7", Outcome(Done.ThenSelect(7)));
        Assert.Equal("7", Outcome(Done.ThenSelect(() => 7)));
        Assert.Equal("7", Outcome(TypedFive.ThenSelect(7)));
        Assert.Equal("!oops", Outcome(NoNumber.ThenSelect(value => value + 1)));
        Assert.Equal("!broken", Outcome(TypedNoNumber.ThenSelect(value => value + 1)));
        // An exception thrown by the function becomes the reason of the new promise instead of
        // escaping from ThenSelect.
        Assert.Equal("!oops", Outcome(Five.ThenSelect<int, int>(_ => throw Oops)));
        Assert.Equal("0", Outcome(NoNumber.ThenSelect(value => value, _ => 0)));
        // The second function turns a reason into a value, so the chain is resolved again:
        // "broken" has 6 letters.
        Assert.Equal("6", Outcome(TypedNoNumber.ThenSelect(value => value, reason => reason.Length)));
    }

    [Fact]
    public void A_chain_follows_the_promise_that_its_function_returns()
    {
        Assert.Equal("done", Outcome(Done.ThenContinueWith(() => Done)));
        Assert.Equal("!oops", Outcome(Five.ThenContinueWith(_ => Failed)));
        Assert.Equal("5", Outcome(Done.ThenContinueWith(() => Five)));
        // The chain takes over the reason type of the promise it follows, here string, although it
        // began with an exception-based one.
        Assert.Equal("!broken", Outcome(Five.ThenContinueWith(_ => TypedNoNumber)));
        Assert.Equal("5", Outcome(TypedFive.ThenContinueWith(_ => TypedFive)));
        Assert.Equal("5", Outcome(TypedNoNumber.ThenContinueWith(_ => TypedNoNumber, _ => TypedFive)));
        // The second function is chosen for a rejected source, so NoNumber is not followed.
        Assert.Equal("5", Outcome(Failed.ThenContinueWith(() => NoNumber, _ => Five)));
        // The cast picks the overload whose function returns a promise without a value. A null
        // from a continuation becomes a rejection that names the expected promise type.
        Assert.Equal("!A Continuation of IPromise returned null", Outcome(Done.ThenContinueWith((Func<IPromise>)(() => null!))));
        Assert.Equal("!A Continuation of IPromise<Int32> returned null", Outcome(Five.ThenContinueWith((Func<int, IPromise<int>>)(_ => null!))));
        // ThenSelect is called on a null promise and still hands back a rejected one. Just the
        // start of the runtime's message is compared.
        Assert.StartsWith("!Object reference", Outcome(((IPromise<int>)null!).ThenSelect(value => value)));

        IResolver<int> resolver = null!;
        // Done is settled, so the continuation runs while later is being built and resolver is set
        // before the next lines use it. The chain then stays open until the inner promise
        // resolves.
        var later = Done.ThenContinueWith(() => Promise.Create<int>(r => resolver = r));
        Assert.Equal("pending", Outcome(later));
        resolver.Resolve(8);
        Assert.Equal("8", Outcome(later));
    }

    [Fact]
    public void Rejections_can_be_caught_replaced_and_renamed()
    {
        Assert.Equal("done", Outcome(Failed.Catch()));
        // On a promise with a value, Catch without a function yields a record of how it ended. The
        // result is resolved in both cases, as the missing "!" in the rejected case below shows.
        Assert.Equal("""{status: "fulfilled", value: 5}""", Outcome(Five.Catch()));
        Assert.Equal("""{status: "rejected", reason: broken}""", Outcome(TypedNoNumber.Catch()));
        Assert.Equal("1", Outcome(NoNumber.Catch(_ => 1)));
        Assert.Equal("5", Outcome(NoNumber.TryToCatch(_ => Five)));
        Assert.Equal("5", Outcome(TypedNoNumber.TryToCatch(_ => TypedFive)));
        // A resolved promise skips the function, so the rejected NoNumber has no effect.
        Assert.Equal("5", Outcome(Five.TryToCatch(_ => NoNumber)));
        Assert.Equal("!OOPS", Outcome(NoNumber.ThenSelectError(e => e.Message.ToUpperInvariant())));
        Assert.Equal("!6", Outcome(TypedNoNumber.ThenSelectError(reason => reason.Length)));
        // 5 > 5 is false, so the value at the border is turned away and the promise becomes a
        // rejection.
        Assert.Equal("!Value '5' did not meet criteria", Outcome(Five.Where(value => value > 5)));
        Assert.Equal("!5 is small", Outcome(TypedFive.Where(value => value > 5, value => $"{value} is small")));
    }

    [Fact]
    public void Both_outcomes_or_one_of_two_can_go_on()
    {
        Assert.Equal("1", Outcome(Failed.FinallySelect(() => 1)));
        Assert.Equal("5", Outcome(Failed.FinallyContinueWith(() => Five)));
        Assert.Equal("5", Outcome(Yes.ThenConditionally(() => Five, () => NoNumber)));
        Assert.Equal("!oops", Outcome(No.ThenConditionally(() => Done, () => Failed)));
        Assert.Equal("!oops", Outcome(No.ThenRejectIfFalse(Oops)));
        // WaitFor keeps the 5 of its source although Done carries no value. A rejection of the
        // awaited promise replaces it, as the next line shows.
        Assert.Equal("5", Outcome(Five.WaitFor(_ => Done)));
        Assert.Equal("!oops", Outcome(Five.WaitFor(_ => Failed)));
        Assert.Equal("5", Outcome(TypedFive.WaitFor(_ => TypedFive)));

        var heard = new List<string>();
        // These methods hand back the very promise they were called on, so the side effects don't
        // add links to the chain. "true" isn't heard because No holds false.
        Assert.Same(No, No.ThenIfTrue(() => heard.Add("true")).ThenIfFalse(() => heard.Add("false")).Finally(() => heard.Add("finally")));
        Assert.Equal(["false", "finally"], heard);

        var unit = Promise.ResolveUnit();
        // A promise that already carries Unit is returned as it is, not wrapped anew.
        Assert.Same(unit, ((IPromise)unit).ToUnitPromise());
        Assert.Equal($"{Unit.Default}", Outcome(Five.ToUnitPromise()));
    }

    [Fact]
    public void A_disposed_source_leaves_its_chain_pending()
    {
        // Catch turns a rejection into a result but can't end a source that doesn't settle.
        Assert.Equal("pending", Outcome(Promise.Never<int>().ThenSelect(value => value).Catch()));
        Assert.Equal("pending", Outcome(Promise.Never().OnMainThread()));
    }

    internal static string Outcome(IPromise promise)
    {
        // The text changes only if a callback runs before Then returns. That holds for settled
        // promises, so "pending" means that nothing has been decided yet.
        var outcome = "pending";
        promise.Then(() => outcome = "done", e => outcome = $"!{e.Message}");
        return outcome;
    }

    internal static string Outcome<A>(IPromise<A> promise)
    {
        var outcome = "pending";
        promise.Then(value => outcome = $"{value}", e => outcome = $"!{e.Message}");
        return outcome;
    }

    /// <summary>
    /// A typed promise can also be seen as a plain IPromise, but there a string reason arrives
    /// wrapped in an exception with a longer message. This overload reads the reason itself, so
    /// "broken" gives "!broken".
    /// </summary>
    internal static string Outcome<A, E>(IPromise<A, E> promise)
    {
        var outcome = "pending";
        promise.Then(value => outcome = $"{value}", reason => outcome = reason is Exception e ? $"!{e.Message}" : $"!{reason}");
        return outcome;
    }
}

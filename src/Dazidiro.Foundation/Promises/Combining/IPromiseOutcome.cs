namespace Dazidiro.Foundation;

/// <summary>The record of how a promise settled.</summary>
public interface IPromiseOutcome<A, E>
{
    /// <returns>True with the value of a resolved promise, false with the reason of a rejected one.</returns>
    bool Get(out A value, out E reason);
}

sealed class ValueOutcome<A, E>(A result) : IPromiseOutcome<A, E>
{
    public static IPromiseOutcome<A, E> Create(A value) => new ValueOutcome<A, E>(value);

    public bool Get(out A value, out E reason)
    {
        (value, reason) = (result, default!);
        return true;
    }

    public override string ToString() => $$"""{status: "fulfilled", value: {{result}}}""";
}

sealed class ReasonOutcome<A, E>(E cause) : IPromiseOutcome<A, E>
{
    public static IPromiseOutcome<A, E> Create(E reason) => new ReasonOutcome<A, E>(reason);

    public bool Get(out A value, out E reason)
    {
        (value, reason) = (default!, cause);
        return false;
    }

    public override string ToString() => $$"""{status: "rejected", reason: {{cause}}}""";
}

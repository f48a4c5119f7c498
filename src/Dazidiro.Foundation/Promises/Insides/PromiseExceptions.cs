namespace Dazidiro.Foundation;

/// <summary>Carries a reason that is no exception to callbacks that take one.</summary>
sealed class PromiseException<E>(E reason) : Exception($"Promise was rejected. reason:\n{reason}")
{
    public E Reason => reason;
}

sealed class WhereException : Exception
{
    public WhereException() : base("Did not meet criteria") { }

    public WhereException(object? value) : base($"Value '{value}' did not meet criteria") { }
}

sealed class EmptyRaceException() : Exception("Trying to Race an empty list of Promises");

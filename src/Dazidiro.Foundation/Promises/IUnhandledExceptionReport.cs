namespace Dazidiro.Foundation;

/// <summary>A failure that no promise could take, and the types of the promise where it happened.</summary>
public interface IUnhandledExceptionReport
{
    Exception Exception { get; }
    Type ValueType { get; }
    Type ReasonType { get; }
}

sealed class UnhandledExceptionReport<A, E>(Exception exception) : IUnhandledExceptionReport
{
    public Exception Exception => exception;
    public Type ValueType => typeof(A);
    public Type ReasonType => typeof(E);

    public override string ToString() => $"Unhandled Exception for IPromise<{ValueType.Name}, {ReasonType.Name}>: {Exception}";
}

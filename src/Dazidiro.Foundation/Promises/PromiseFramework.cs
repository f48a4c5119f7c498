using System.Reactive.Disposables;
using System.Reactive.Linq;
using System.Reactive.Subjects;

namespace Dazidiro.Foundation;

/// <summary>Decides what becomes of an exception inside promises: a reason of the promise it was meant for, or a report.</summary>
public static class PromiseFramework
{
    static readonly Subject<IUnhandledExceptionReport> Unhandled = new();
    static readonly Dictionary<Type, Delegate> ErrorTransformers = [];

    /// <summary>Every failure that no promise could take. Right after that it goes to <see cref="MainThread.Report"/>, and so into the log.</summary>
    public static IObservable<IUnhandledExceptionReport> OnUnhandledException => Unhandled.AsObservable();

    /// <summary>Says how an exception becomes a reason of this type. The last one registered counts, until its handle is disposed.</summary>
    public static IDisposable RegisterErrorTransformer<E>(Func<Exception, E> errorTransformer)
    {
        ErrorTransformers[typeof(E)] = errorTransformer;
        return Disposable.Create(() =>
        {
            if (ErrorTransformers.TryGetValue(typeof(E), out var current) && ReferenceEquals(current, errorTransformer)) ErrorTransformers.Remove(typeof(E));
        });
    }

    /// <summary>Rejects the promise if a reason can be made from the exception. Else the promise never settles, and the exception is reported.</summary>
    internal static void OnFailure<A, E>(PromiseFacade<A, E> facade, Exception exception)
    {
        if (!facade.IsPending) return;
        if (exception is E same)
            facade.Reject(same);
        else if (exception is PromiseException<E> carrier)
            facade.Reject(carrier.Reason);
        else if (TryTransformError<A, E>(exception, out var reason) || ReasonConstructorAttribute.TryCreate<A, E>(exception, out reason))
            facade.Reject(reason);
        else
        {
            facade.Dispose();
            ReportUnhandledException<A, E>(exception);
        }
    }

    internal static void ReportUnhandledException<A, E>(Exception exception)
    {
        Unhandled.OnNext(new UnhandledExceptionReport<A, E>(exception));
        MainThread.Report(exception);
    }

    static bool TryTransformError<A, E>(Exception exception, out E reason)
    {
        reason = default!;
        if (!ErrorTransformers.TryGetValue(typeof(E), out var transformer)) return false;
        try
        {
            reason = ((Func<Exception, E>)transformer)(exception);
            return true;
        }
        catch (Exception e)
        {
            ReportUnhandledException<A, E>(e);
            return false;
        }
    }
}

namespace Dazidiro.Common;

/// <summary>A moment in a time that need not be the calendar's. Moments of different kinds don't mix.</summary>
public interface IVirtualTime : IDisposable
{
    /// <summary>From this moment to the other one; zero if there is none.</summary>
    TimeSpan Diff(IVirtualTime? rhs);
}

public interface IVirtualTimeProvider
{
    IVirtualTime Now { get; }
    IVirtualTime InSecondsFromNow(double seconds);

    /// <summary>Negative once it has passed, zero if there is none.</summary>
    TimeSpan RemainingUntil(IVirtualTime? time);

    bool IsCompatible(IVirtualTime time);
}

/// <summary>Moments of different kinds met, or a date was asked of one that has none.</summary>
public sealed class VirtualTimeConversionException : Exception;

namespace Dazidiro.Common;

/// <summary>The computer's own clock, for times that need not be the server's.</summary>
public interface ITimeService
{
    /// <summary>The earliest time that can be told.</summary>
    DateTime Min { get; }
    DateTime UtcNow { get; }

    /// <summary>Local time.</summary>
    DateTime ClientNow { get; }

    /// <summary>Whole seconds since then. A time in the future counts as now, and is logged.</summary>
    long GetSecondsUntilNow(DateTime fromTimestamp);
}

/// <summary>The same clock, as the shop asks for it.</summary>
public interface IShopTimeService
{
    /// <summary>Local time.</summary>
    DateTime Now { get; }
    DateTime UtcNow { get; }
}

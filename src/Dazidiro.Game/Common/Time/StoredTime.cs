namespace Dazidiro.Common;

/// <summary>What was noted while the computer's clock was ahead would otherwise lock whatever waits for it until that date.</summary>
public static class StoredTime
{
    /// <summary>A moment that has not come yet becomes now, for good, so nobody waits longer than once.</summary>
    public static void BringBackTo(this IReactiveProperty<DateTime> stored, DateTime now)
    {
        if (stored.Value > now) stored.Value = now;
    }

    /// <inheritdoc cref="BringBackTo(IReactiveProperty{DateTime}, DateTime)"/>
    public static void BringBackTo(this ref DateTime stored, DateTime now)
    {
        if (stored > now) stored = now;
    }
}

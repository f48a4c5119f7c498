/*
 * Holds the start and end of a time window as reactive properties, either synced to a savegame
 * record or in memory only, so that a duration model can work with both alike.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Economy;

/// <summary>A time window in UTC.</summary>
public interface IDurationPersistence
{
    /// <summary>
    /// DateTime.MinValue here and in EndsAt means that there is no window; DurationModel writes
    /// both on Reset.
    /// </summary>
    IReactiveProperty<DateTime> StartsAt { get; }
    IReactiveProperty<DateTime> EndsAt { get; }
}

public sealed class DurationPersistence : AbstractPersistence, IDurationPersistence
{
    public DurationPersistence(DurationSavegame savegame, IDisposer disposer) : base(disposer)
    {
        // The record gives the first value, and later changes of the property are written back to
        // it.
        StartsAt = CreateSyncedProperty(savegame.StartsAt, value => savegame.StartsAt = value);
        EndsAt = CreateSyncedProperty(savegame.EndsAt, value => savegame.EndsAt = value);
    }

    public IReactiveProperty<DateTime> StartsAt { get; }
    public IReactiveProperty<DateTime> EndsAt { get; }
}

/// <summary>A window that is forgotten with the one who made it.</summary>
public sealed class InMemoryDurationPersistence(DateTime startsAt, DateTime endsAt) : IDurationPersistence
{
    public IReactiveProperty<DateTime> StartsAt { get; } = new ReactiveProperty<DateTime>(startsAt);
    public IReactiveProperty<DateTime> EndsAt { get; } = new ReactiveProperty<DateTime>(endsAt);
}

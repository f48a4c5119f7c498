/*
 * Holds the start and end of a time window as reactive properties over a savegame record; the
 * callbacks given to CreateSyncedProperty write each new value back into that record.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Economy;

/// <summary>A time window in UTC.</summary>
public interface IDurationPersistence
{
    IReactiveProperty<DateTime> StartsAt { get; }
    IReactiveProperty<DateTime> EndsAt { get; }
}

public sealed class DurationPersistence : AbstractPersistence, IDurationPersistence
{
    public DurationPersistence(DurationSavegame savegame, IDisposer disposer) : base(disposer)
    {
        StartsAt = CreateSyncedProperty(savegame.StartsAt, value => savegame.StartsAt = value);
        EndsAt = CreateSyncedProperty(savegame.EndsAt, value => savegame.EndsAt = value);
    }

    public IReactiveProperty<DateTime> StartsAt { get; }
    public IReactiveProperty<DateTime> EndsAt { get; }
}

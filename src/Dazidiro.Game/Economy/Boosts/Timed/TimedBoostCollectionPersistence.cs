/*
 * Lets models read and change saved boosts without touching the savegame records. The collection
 * first drops records whose duration cannot run, then takes the next free id from the rest; Create
 * appends a record and Remove deletes by id. The wrappers keep no values of their own: each reads
 * and writes its record directly, so an extension or a new start is in the savegame at once.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Economy;

public interface ITimedBoostPersistence
{
    int Id { get; }
    TimedBoostType Type { get; }
    DateTime CreationTime { get; }
    TimeSpan FullDuration { get; }
    void ExtendDuration(TimeSpan additionalDuration);

    /// <summary>It begins now, whatever its date says.</summary>
    void BeginAt(DateTime now);
}

public sealed class TimedBoostPersistence(TimedBoostSavegame savegame) : ITimedBoostPersistence
{
    public int Id => savegame.Id;
    public TimedBoostType Type => savegame.Type;
    public DateTime CreationTime => savegame.CreationTime;
    public TimeSpan FullDuration => TimeSpan.FromSeconds(savegame.FullDuration);
    public void ExtendDuration(TimeSpan additionalDuration) => savegame.FullDuration += additionalDuration.TotalSeconds;
    public void BeginAt(DateTime now) => savegame.CreationTime = now;
}

public interface ITimedBoostCollectionPersistence
{
    IEnumerable<ITimedBoostPersistence> All { get; }
    ITimedBoostPersistence Create(TimedBoostType type, TimeSpan duration);
    void Remove(int id);
}

public sealed class TimedBoostCollectionPersistence : ITimedBoostCollectionPersistence
{
    readonly TimedBoostCollectionSavegame savegame;
    readonly IServerTimeService serverTimeService;
    int nextId;

    public TimedBoostCollectionPersistence(TimedBoostCollectionSavegame savegame, IServerTimeService serverTimeService, ILogger logger)
    {
        this.savegame = savegame;
        this.serverTimeService = serverTimeService;
        savegame.Savegames.RemoveAll(record =>
        {
            // Keeps a duration of zero or more whose end still fits into a DateTime. NaN fails
            // both comparisons and is dropped as well.
            if (record.FullDuration >= 0 && record.FullDuration < (DateTime.MaxValue - record.CreationTime).TotalSeconds) return false;
            logger.Error("Boost {0} of the savegame has no time in which it could run: {1} s from {2}", record.Id, record.FullDuration, record.CreationTime);
            return true;
        });
        // One above the highest saved id: ids 0 and 4 give 5, an empty list gives 0. Dropped
        // records no longer count, so their ids can be given again.
        nextId = savegame.Savegames.Select(record => record.Id + 1).MaxOrDefault(0);
    }

    /// <summary>
    /// Lazy: each pass makes new wrappers over the live list. Compare boosts by Id, not by
    /// reference, and take a copy before removing inside a loop.
    /// </summary>
    public IEnumerable<ITimedBoostPersistence> All => savegame.Savegames.Select(record => new TimedBoostPersistence(record));

    public ITimedBoostPersistence Create(TimedBoostType type, TimeSpan duration)
    {
        var record = new TimedBoostSavegame { Id = nextId++, Type = type, CreationTime = serverTimeService.UtcNow, FullDuration = duration.TotalSeconds };
        savegame.Savegames.Add(record);
        return new TimedBoostPersistence(record);
    }

    public void Remove(int id) => savegame.Savegames.RemoveAll(record => record.Id == id);
}

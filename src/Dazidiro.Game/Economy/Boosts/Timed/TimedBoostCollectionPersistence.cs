using Dazidiro.Savegames;

namespace Dazidiro.Economy;

public interface ITimedBoostPersistence
{
    int Id { get; }
    TimedBoostType Type { get; }
    DateTime CreationTime { get; }
    TimeSpan FullDuration { get; }
    void ExtendDuration(TimeSpan additionalDuration);
}

public sealed class TimedBoostPersistence(TimedBoostSavegame savegame) : ITimedBoostPersistence
{
    public int Id => savegame.Id;
    public TimedBoostType Type => savegame.Type;
    public DateTime CreationTime => savegame.CreationTime;
    public TimeSpan FullDuration => TimeSpan.FromSeconds(savegame.FullDuration);
    public void ExtendDuration(TimeSpan additionalDuration) => savegame.FullDuration += additionalDuration.TotalSeconds;
}

public interface ITimedBoostCollectionPersistence
{
    IEnumerable<ITimedBoostPersistence> All { get; }
    ITimedBoostPersistence Create(TimedBoostType type, TimeSpan duration);
    void Remove(int id);
}

public sealed class TimedBoostCollectionPersistence(TimedBoostCollectionSavegame savegame, IServerTimeService serverTimeService)
    : ITimedBoostCollectionPersistence
{
    int nextId = savegame.Savegames.Select(record => record.Id + 1).MaxOrDefault(0);

    public IEnumerable<ITimedBoostPersistence> All => savegame.Savegames.Select(record => new TimedBoostPersistence(record));

    public ITimedBoostPersistence Create(TimedBoostType type, TimeSpan duration)
    {
        var record = new TimedBoostSavegame { Id = nextId++, Type = type, CreationTime = serverTimeService.UtcNow, FullDuration = duration.TotalSeconds };
        savegame.Savegames.Add(record);
        return new TimedBoostPersistence(record);
    }

    public void Remove(int id) => savegame.Savegames.RemoveAll(record => record.Id == id);
}

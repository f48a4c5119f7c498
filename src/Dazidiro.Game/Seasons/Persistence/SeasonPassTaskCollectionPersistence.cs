/*
 * Keeps the state of a season's tasks in its savegame. The collection fills in entries for tasks
 * that are new in the balance and wraps each in a persistence whose reactive properties write back
 * to their entry. The time of the last reset has no property of its own and goes straight to the
 * savegame. A full reset goes from the collection to each task.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Seasons;

public interface ISeasonPassTaskCollectionPersistence
{
    IReadOnlyList<ITaskRequirementPersistence> Tasks { get; }

    /// <summary>The day of the last moment at which the tasks began anew.</summary>
    DateTime LastResetDateUtc { get; set; }

    void ResetAll(DateTime resetTime);
}

public sealed class SeasonPassTaskCollectionPersistence : ISeasonPassTaskCollectionPersistence
{
    readonly SeasonPassTaskCollectionSavegame savegame;

    public SeasonPassTaskCollectionPersistence(
        int seasonPassId, SeasonPassTaskCollectionSavegame savegame, ISeasonPassDataProvider data, ISeasonPassTaskRequirementSavegameFactory savegames,
        IDisposer disposer)
    {
        this.savegame = savegame;
        // Example: with tasks 4 and 5 in the balance and 4 in the savegame, only 5 is created. An
        // id that the balance names twice still gives one entry, because Except yields distinct
        // values.
        savegame.Savegames.AddRange(data.GetTaskIds(seasonPassId).Except(savegame.Savegames.Select(task => task.Id)).Select(savegames.Create).ToArray());
        Tasks = savegame.Savegames.ConvertAll(task => new SeasonPassTaskRequirementPersistence(task, disposer));
    }

    public IReadOnlyList<ITaskRequirementPersistence> Tasks { get; }
    public DateTime LastResetDateUtc { get => savegame.LastResetDateUtc; set => savegame.LastResetDateUtc = value; }

    /// <summary>
    /// Keeps the time as it is given, without cutting it down to the day. It is written before the
    /// tasks change, so whoever reacts to a task's change already reads the new time.
    /// </summary>
    public void ResetAll(DateTime resetTime)
    {
        LastResetDateUtc = resetTime;
        foreach (var task in Tasks) task.Reset();
    }
}

/// <summary>How far a task is. One that was begun and not finished waits a day: then it can be collected twice.</summary>
public interface ITaskRequirementPersistence
{
    int Id { get; }
    IReactiveProperty<double> Current { get; }

    /// <summary>Today's is collected, so nothing counts until tomorrow.</summary>
    IReactiveProperty<bool> HasCollectedOnCurrentDay { get; }

    /// <summary>False while yesterday's is still open; it is collected first.</summary>
    IReactiveProperty<bool> HasCollectedOnPreviousDay { get; }

    void ReduceCurrent(double amount);
    void Reset();
    void ResetProgress();
}

public sealed class SeasonPassTaskRequirementPersistence : AbstractPersistence, ITaskRequirementPersistence
{
    public SeasonPassTaskRequirementPersistence(SeasonPassTaskRequirementSavegame savegame, IDisposer disposer) : base(disposer)
    {
        Id = savegame.Id;
        Current = CreateSyncedAmount(savegame.Current, value => savegame.Current = value);
        HasCollectedOnCurrentDay = CreateSyncedProperty(savegame.HasCollectedOnCurrentDay, value => savegame.HasCollectedOnCurrentDay = value);
        HasCollectedOnPreviousDay = CreateSyncedProperty(savegame.HasCollectedOnPreviousDay, value => savegame.HasCollectedOnPreviousDay = value);
    }

    public int Id { get; }
    public IReactiveProperty<double> Current { get; }
    public IReactiveProperty<bool> HasCollectedOnCurrentDay { get; }
    public IReactiveProperty<bool> HasCollectedOnPreviousDay { get; }

    /// <summary>
    /// Takes off what was used and keeps the surplus: 7 less 5 leaves 2. It stops at 0, so 3 less 5
    /// gives 0.
    /// </summary>
    public void ReduceCurrent(double amount) => Current.Value = Math.Max(Current.Value - amount, 0);

    /// <summary>
    /// Progress goes first, so whoever reacts to one of the two flags finds it at 0 already.
    /// </summary>
    public void Reset()
    {
        ResetProgress();
        HasCollectedOnCurrentDay.Value = false;
        HasCollectedOnPreviousDay.Value = false;
    }

    /// <summary>
    /// Leaves both flags as they are, unlike Reset.
    /// </summary>
    public void ResetProgress() => Current.Value = 0;
}

public interface ISeasonPassTaskRequirementSavegameFactory
{
    SeasonPassTaskRequirementSavegame Create(int id);
}

public sealed class SeasonPassTaskRequirementSavegameFactory : ISeasonPassTaskRequirementSavegameFactory
{
    /// <summary>
    /// Sets the id alone; the rest keeps the values a new savegame entry starts with.
    /// </summary>
    public SeasonPassTaskRequirementSavegame Create(int id) => new() { Id = id };
}

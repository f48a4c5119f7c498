/*
 * Puts reactive properties over one savegame record, so that models can watch a manager's progress
 * and change it without handling the savegame. Properties start with the saved values and write
 * changes back into the same record. No rules are checked here: costs, caps and the order of
 * changes are up to the models.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Progression;

/// <summary>What the player has reached with a manager or a classic.</summary>
public interface IManagerPersistence
{
    int Id { get; }
    /// <summary>
    /// 0 while locked, set to 1 by the unlock, then raised by upgrades.
    /// </summary>
    IReactiveProperty<int> Level { get; }
    /// <summary>
    /// Counts promotions, and decides with the level whether the next one is due.
    /// ManagerUpgradeModel sets it outright for rarities without promotions.
    /// </summary>
    IReactiveProperty<int> Rank { get; }

    /// <summary>Cards beside the one that unlocked it.</summary>
    IReactiveProperty<int> Copies { get; }
    /// <summary>
    /// May also turn false again, which ManagerStageStats answers by ending his boost.
    /// </summary>
    IReactiveProperty<bool> IsUnlocked { get; }

    /// <summary>Whether random cards may give it.</summary>
    IReactiveProperty<bool> CanBeCollected { get; }

    /// <summary>Whether it has been introduced at its station.</summary>
    IReactiveProperty<bool> DebutPerformed { get; }
}

public class ManagerPersistence : AbstractPersistence, IManagerPersistence
{
    public ManagerPersistence(ManagerSavegame savegame, IDisposer disposer) : base(disposer)
    {
        Id = savegame.Id;
        // The first argument is the starting value, the second writes a change back. Change
        // progress through the property: a direct write to the record would not reach those who
        // watch.
        Level = CreateSyncedProperty(savegame.Level, value => savegame.Level = value);
        Rank = CreateSyncedProperty(savegame.Rank, value => savegame.Rank = value);
        Copies = CreateSyncedProperty(savegame.Copies, value => savegame.Copies = value);
        IsUnlocked = CreateSyncedProperty(savegame.IsUnlocked, value => savegame.IsUnlocked = value);
        CanBeCollected = CreateSyncedProperty(savegame.CanBeCollected, value => savegame.CanBeCollected = value);
        DebutPerformed = CreateSyncedProperty(savegame.DebutPerformed, value => savegame.DebutPerformed = value);
    }

    public int Id { get; }
    public IReactiveProperty<int> Level { get; }
    public IReactiveProperty<int> Rank { get; }
    public IReactiveProperty<int> Copies { get; }
    public IReactiveProperty<bool> IsUnlocked { get; }
    public IReactiveProperty<bool> CanBeCollected { get; }
    public IReactiveProperty<bool> DebutPerformed { get; }
}

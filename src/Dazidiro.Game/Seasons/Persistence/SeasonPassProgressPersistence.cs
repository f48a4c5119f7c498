/*
 * Wraps the savegame of one season's pass in reactive properties. Each property starts with the
 * stored value and gets a callback that writes a new value back into the same savegame object, so
 * that object must be the one that is saved. The season's constructor first adds an entry for each
 * level that the balance knows and the savegame does not, then wraps all entries.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Seasons;

/// <summary>How far the player has come on the ladder, and what he has taken from it.</summary>
public interface ISeasonPassProgressPersistence
{
    IReactiveProperty<bool> HasPremiumPass { get; }
    IReactiveProperty<bool> HasUltimatePass { get; }
    IReactiveProperty<double> ProgressPoints { get; }
    IReadOnlyList<ISeasonPassLevelPersistence> Levels { get; }
}

public sealed class SeasonPassProgressPersistence : AbstractPersistence, ISeasonPassProgressPersistence
{
    public SeasonPassProgressPersistence(int seasonPassId, SeasonPassProgressSavegame savegame, ISeasonPassDataProvider data, IDisposer disposer)
        : base(disposer)
    {
        HasPremiumPass = CreateSyncedProperty(savegame.HasPremiumPass, value => savegame.HasPremiumPass = value);
        HasUltimatePass = CreateSyncedProperty(savegame.HasUltimatePass, value => savegame.HasUltimatePass = value);
        ProgressPoints = CreateSyncedAmount(savegame.ProgressPoints, value => savegame.ProgressPoints = value);
        // Example: the balance has levels 1, 2 and 3, the savegame 1 and 2, so only 3 is added.
        // Known entries keep their state and place, new ones go to the end, and a level that has
        // left the balance stays. ToArray ends the query, which reads this very list, before the
        // list grows.
        savegame.Savegames.AddRange(data.GetLevelIds(seasonPassId).Except(savegame.Savegames.Select(level => level.Id))
            .Select(id => new SeasonPassLevelSavegame { Id = id }).ToArray());
        // Made once, after the filling above; an entry put into the savegame later would have no
        // persistence here.
        Levels = savegame.Savegames.ConvertAll(level => new SeasonPassLevelPersistence(level, Disposer));
    }

    public IReactiveProperty<bool> HasPremiumPass { get; }
    public IReactiveProperty<bool> HasUltimatePass { get; }
    public IReactiveProperty<double> ProgressPoints { get; }
    public IReadOnlyList<ISeasonPassLevelPersistence> Levels { get; }
}

public interface ISeasonPassLevelPersistence
{
    int Id { get; }
    IReactiveProperty<bool> HasClaimedFreeRewards { get; }
    IReactiveProperty<bool> HasClaimedPremiumRewards { get; }
    IReactiveProperty<bool> HasClaimedUltimateRewards { get; }
    void Reset();
}

public sealed class SeasonPassLevelPersistence : AbstractPersistence, ISeasonPassLevelPersistence
{
    public SeasonPassLevelPersistence(SeasonPassLevelSavegame savegame, IDisposer disposer) : base(disposer)
    {
        Id = savegame.Id;
        HasClaimedFreeRewards = CreateSyncedProperty(savegame.HasClaimedFreeRewards, value => savegame.HasClaimedFreeRewards = value);
        HasClaimedPremiumRewards = CreateSyncedProperty(savegame.HasClaimedPremiumRewards, value => savegame.HasClaimedPremiumRewards = value);
        HasClaimedUltimateRewards = CreateSyncedProperty(savegame.HasClaimedUltimateRewards, value => savegame.HasClaimedUltimateRewards = value);
    }

    public int Id { get; }
    public IReactiveProperty<bool> HasClaimedFreeRewards { get; }
    public IReactiveProperty<bool> HasClaimedPremiumRewards { get; }
    public IReactiveProperty<bool> HasClaimedUltimateRewards { get; }

    /// <summary>
    /// Runs from right to left, ultimate first, and each write goes through to the savegame.
    /// </summary>
    public void Reset() => HasClaimedFreeRewards.Value = HasClaimedPremiumRewards.Value = HasClaimedUltimateRewards.Value = false;
}

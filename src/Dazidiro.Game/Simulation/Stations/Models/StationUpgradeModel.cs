/*
 * Offers the levels of a station and of its workers for sale. Two LevelLadder objects do the
 * buying, one for each level, and both pay from the same cash; StationMilestones supplies the
 * progress values. Only the check for ten levels at once is worked out here, from predicted
 * prices. A garage has no second ladder, so what would come from it falls back to constants, and
 * buying worker levels does nothing.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

public sealed class StationUpgradeModel : IStationUpgradeModel
{
    const int ManyLevels = 10;

    readonly IStationPersistence persistence;
    readonly LevelLadder levels;
    readonly LevelLadder? workerLevels;
    readonly StationMilestones milestones;

    public StationUpgradeModel(
        IStationPersistence persistence, IStageCurrencyProvider stageCurrencyProvider, IFeatureUnlockCollectionModel features,
        IStatListenerRegistry statListener, IStatPredictorRegistry statPredictors, CustomFactory factory, IDisposer disposer)
    {
        this.persistence = persistence;
        var cash = stageCurrencyProvider[CurrencyType.Cash];
        var levelStat = new StatId(persistence.StationType.ToStatOwnerType(), persistence.Id, StatNames.Shared.Level, StatCategories.Shared.Current);
        // The ladder writes to the stored level itself, so a purchase shows in Level without any
        // further step here.
        levels = new(persistence.Level, levelStat, persistence.IsUnlocked, cash, statListener, disposer);
        if (persistence.StationType != StationType.Garage)
        {
            // Worker levels need both the open station and the unlocked workers feature.
            var canHaveWorkers = persistence.IsUnlocked.CombineUsingAnd(features[FeatureId.Workers].IsUnlocked);
            // Only the owner is exchanged; the ladder replaces stat name and category itself for
            // price, level and highest level.
            workerLevels = new(persistence.FrictionLevel, levelStat with { OwnerType = persistence.StationType.ToWorkerStatOwner() }, canHaveWorkers, cash,
                statListener, disposer);
        }
        // Both arguments are read through the ladders, so this has to come after them. For a
        // garage, FrictionMaxLevel is the constant 0.
        milestones = factory.Create<StationMilestones>(persistence, MaxLevel, FrictionMaxLevel);

        // A new price tells that the engine knows the new level.
        var prices = statPredictors.GetStatPredictor(levelStat.With(StatNames.Shared.UpgradeCost));
        // Level is only read here, not watched, so the sum is renewed by a new price or a new
        // highest level. At level 47 of 50 the range ends at Min(57, 50) = 50, so near the top
        // fewer than ten levels are priced. CanUpgrade at the end keeps it false when the station
        // is locked, at its highest level or without a known price.
        CanUpgrade10Times = levels.UpgradeCost.CombineLatest(MaxLevel, (_, max) =>
            prices.SumPredictedValues(levelStat, Level.Value, Math.Min(Level.Value + ManyLevels, max)))
            .CombineLatest(cash.Amount, (cost, amount) => cost <= amount).CombineUsingAnd(CanUpgrade)
            .ToReactiveProperty().AddTo(disposer);
    }

    public int Id => persistence.Id;
    public UpgradeableType UpgradeableType => persistence.StationType.ToUpgradeableType();

    public IReadOnlyReactiveProperty<int> Level => persistence.Level;
    public IReadOnlyReactiveProperty<int> MaxLevel => levels.MaxLevel;
    public IReadOnlyReactiveProperty<bool> HasReachedMaxLevel => levels.HasReachedMaxLevel;
    public IReadOnlyReactiveProperty<float> MilestoneProgress => milestones.Progress;
    public IReadOnlyReactiveProperty<double> UpgradeCost => levels.UpgradeCost;
    public IReadOnlyReactiveProperty<bool> CanUpgrade => levels.CanUpgrade;
    public IReadOnlyReactiveProperty<bool> CanUpgrade10Times { get; }
    public void TryUpgrade() => levels.TryUpgrade();

    public IReadOnlyReactiveProperty<int> FrictionLevel => persistence.FrictionLevel;
    public IReadOnlyReactiveProperty<int> FrictionMaxLevel => workerLevels?.MaxLevel ?? Never<int>.Property;
    public IReadOnlyReactiveProperty<bool> HasReachedMaxFrictionLevel => workerLevels?.HasReachedMaxLevel ?? Never<bool>.Property;
    public IReadOnlyReactiveProperty<float> FrictionMilestoneProgress => milestones.WorkerProgress;
    public IReadOnlyReactiveProperty<int> FrictionMilestoneReward => milestones.WorkerReward;
    public IReadOnlyReactiveProperty<double> FrictionUpgradeCost => workerLevels?.UpgradeCost ?? Never<double>.Property;
    public IReadOnlyReactiveProperty<bool> CanUpgradeFriction => workerLevels?.CanUpgrade ?? Never<bool>.Property;
    public void TryUpgradeFriction() => workerLevels?.TryUpgrade();

    /// <summary>
    /// One constant property for each value type, shared by all garages, so nothing may ever cast
    /// it back and write to it.
    /// </summary>
    static class Never<T> where T : struct
    {
        public static readonly IReadOnlyReactiveProperty<T> Property = new ReactiveProperty<T>(default);
    }
}

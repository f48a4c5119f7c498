/*
 * Derives the state of a level's projects from one persisted collection, the ids of those bought.
 * Each change of its count recomputes the spent ideas, the income boost and the tier, and refills
 * the short list of projects on offer. The boost goes on to the stat registry, and the list drives
 * the notification badge. Purchases are not made here: the created models get the same
 * persistence, and this class reacts to what changes in it.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Economy;

public sealed class InvestmentCollectionModel : IInvestmentCollectionModel
{
    const int InvestmentsPerTier = 3;

    static readonly StatId IncomeBoostStat = new(StatOwner.Investments, 0, StatNames.Investments.Value, StatCategories.Investments.Current);

    readonly IInvestmentsPersistence persistence;
    readonly CustomFactory factory;
    readonly int count;
    readonly ReactiveCollection<IInvestmentModel> availableInvestments;
    readonly ReactiveProperty<bool> enabled;

    public InvestmentCollectionModel(
        ILevelStatePersistence levelState, IGameBalanceProvider gameBalanceProvider, IStatRegistry statRegistry, IFeatureUnlockCollectionModel features,
        INotificationBadgesHubModel badges, CustomFactory factory, IDisposer disposer)
    {
        persistence = levelState.InvestmentsPersistence;
        this.factory = factory;
        // The balance is read once, so costs, boosts and the count stay those of this moment for
        // the life of the model.
        var (level, data) = ((int)levelState.LevelId, gameBalanceProvider.CurrentBalance.Value.InvestmentDataProvider);
        count = data.GetInvestmentsCount(level);
        availableInvestments = new ReactiveCollection<IInvestmentModel>().AddTo(disposer);
        enabled = new ReactiveProperty<bool>(count > 0).AddTo(disposer); // events know no projects

        SpentInvestmentCoins = Observe(bought => bought.Sum(id => data.GetInvestmentData(level, id).Cost));
        CurrentIncomeBoost = Observe(bought => bought.Sum(id => data.GetInvestmentData(level, id).IncomeBoost));
        // It counts purchases, whichever they are: 7 bought give tier index 7 / 3 = 2 and a
        // progress of 7 % 3 = 1 third.
        TierIndex = Observe(bought => bought.Count / InvestmentsPerTier);
        TierProgress = Observe(bought => bought.Count % InvestmentsPerTier / (float)InvestmentsPerTier);
        // Without the check on count, a level with no projects would report the last tier at once,
        // as 0 >= 0.
        HasReachedMaxTier = Observe(bought => count > 0 && bought.Count >= count);
        CurrentIncomeBoost.Subscribe(boost => statRegistry.UpdateOrRegisterStat(IncomeBoostStat, boost)).AddTo(disposer);
        // This also runs at once and fills the list, so the factory, the count and the list must
        // be set before it.
        persistence.PurchasedInvestments.ObserveCountChanged(true).Subscribe(_ => UpdateAvailableInvestments()).AddTo(disposer);

        // A changed list means other CanPurchase properties to watch, so they are gathered anew
        // each time. One affordable project is enough for the badge, provided the feature is
        // unlocked and enabled.
        availableInvestments.ObserveCountChanged(true).Select(_ => availableInvestments.Select(investment => investment.CanPurchase))
            .Unwrap(all => all.CombineUsingOr())
            .CombineUsingAnd(features[Common.FeatureId.Investment].IsUnlocked, enabled).DistinctUntilChanged()
            .Subscribe(canPurchase =>
            {
                if (canPurchase) badges.Publish(NotificationBadgeType.CanPurchaseInvestment);
                else badges.Consume(NotificationBadgeType.CanPurchaseInvestment);
            }).AddTo(disposer);

        // Computes the value from the whole collection instead of adding to the last one, so a
        // loaded game and a fresh purchase take the same path. The true makes it start with the
        // present state.
        IReadOnlyReactiveProperty<T> Observe<T>(Func<IReadOnlyReactiveCollection<int>, T> look) =>
            persistence.PurchasedInvestments.ObserveCountChanged(true).Select(_ => look(persistence.PurchasedInvestments)).ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<int> SpentInvestmentCoins { get; }
    public IReadOnlyReactiveProperty<double> CurrentIncomeBoost { get; }
    public IReadOnlyReactiveProperty<int> TierIndex { get; }
    public IReadOnlyReactiveProperty<float> TierProgress { get; }
    public IReadOnlyReactiveProperty<bool> HasReachedMaxTier { get; }
    public IReadOnlyReactiveCollection<IInvestmentModel> AvailableInvestments => availableInvestments;

    public TogglableFeatureId FeatureId => TogglableFeatureId.InvestmentPanel;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;
    public void SetIsEnabled(bool value) => enabled.Value = value;

    /// <summary>Always the first ones that are not bought, in the order of their ids.</summary>
    void UpdateAvailableInvestments()
    {
        // Backwards, because RemoveAt shifts the later entries, which have been checked by then.
        for (var i = availableInvestments.Count - 1; i >= 0; i--)
            if (persistence.PurchasedInvestments.Contains(availableInvestments[i].Id)) availableInvestments.RemoveAt(i);
        // Ids run from 0 to count - 1. Projects still on offer keep their models, and only the
        // gaps are filled: with 0, 1 and 2 on offer, buying 1 leaves 0 and 2, and 3 is added. When
        // too few are left, the list stays shorter than three.
        for (var id = 0; id < count && availableInvestments.Count < InvestmentsPerTier; id++)
            if (!persistence.PurchasedInvestments.Contains(id) && availableInvestments.All(offered => offered.Id != id))
                availableInvestments.Add(factory.Create<InvestmentModel>(id, persistence));
    }
}

/*
 * Keeps a row filled with a card for each unlocked manager. Show watches how many are unlocked,
 * Fill throws the old cards away and builds new ones, and SetUpCard ties one card to its manager's
 * boost, upgrade state and upgrade panel. Cards and their subscriptions hang on one child
 * lifecycle, which Fill resets each time.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Progression;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>One card for each manager whom the player has, the most important first.</summary>
public sealed class IncomeManagerCards(IManagerCollectionModel managers, IManagerUpgradePanelModel upgradePanel, IStatListenerRegistry statListenerRegistry)
{
    /// <summary>Fills the row, and keeps it full until the scope ends.</summary>
    public void Show(Row row, IDisposer lifecycle)
    {
        var cards = CustomLifecycle.Create(lifecycle);
        // Each lock counts as 1 or 0, so the sum is the number of unlocked managers: locks of
        // true, false, true give 2. Switch drops the sum of an older list when a new one comes.
        managers.Managers.Select(all => all.Select(manager => manager.IsUnlocked.Select(isUnlocked => isUnlocked ? 1 : 0)).CombineToSum()).Switch()
            .DistinctUntilChanged().SubscribeBlind(() => Fill(row, cards)).AddTo(lifecycle);
    }

    void Fill(Row row, ICustomLifecycle cards)
    {
        // Has to come first, or the old cards would stay beside the new ones.
        cards.Reset();
        foreach (var manager in managers.Managers.Value.Where(manager => manager.IsUnlocked.Value).OrderByDescending(manager => manager.OrderWeight.Value))
            SetUpCard(row.Add(new IncomeOverviewPanelManagerCardView(manager.Id, manager.Rarity)), manager, cards);
    }

    void SetUpCard(IncomeOverviewPanelManagerCardView card, IManagerModel manager, IDisposer disposer)
    {
        card.AddTo(disposer);
        card.OnClickAsObservable().Subscribe(() => upgradePanel.OpenFor(manager)).AddTo(card.Lifetime);
        statListenerRegistry.RegisterListener(new(StatOwner.Manager, manager.Id, StatNames.Manager.ProfitBoost, StatCategories.Shared.Current)).ValueOrZero()
            .Subscribe(boost => card.IncomeBonusText.Text = $"+{Numbers.MinifiedIncomeBonusPercentage(boost)}").AddTo(disposer);
        // Promotion wins: a manager who can do both gets the Promote mark.
        manager.UpgradeModel.CanPromote.CombineLatest(manager.UpgradeModel.CanUpgrade,
                (canPromote, canUpgrade) => canPromote ? CardMark.Promote : canUpgrade ? CardMark.Upgrade : CardMark.None)
            .DistinctUntilChanged().Subscribe(card.ShowMark).AddTo(disposer);
    }
}

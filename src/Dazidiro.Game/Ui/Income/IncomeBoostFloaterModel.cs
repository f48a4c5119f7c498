/*
 * Watches the income bonus and the cash per second, and shows a floater once the bonus has risen.
 * The cash subscription merely stores its latest change in a field; the bonus subscription starts
 * TryShowFloater, which reads that field after its own wait. Nothing is watched before the loading
 * screen has finished offloading.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Inventory;

namespace Dazidiro.Ui;

/// <summary>Says so when everything pays more from now on, as soon as nothing else is being celebrated.</summary>
public sealed class IncomeBoostFloaterModel(
    IIncomeOverviewPanelModel income, IInstantCurrencyEstimationProviderCollection estimations, IUpgradeFloaterModel floaters,
    IRewardFeedbackModel rewardFeedback, ILoadingScreenModel loadingScreen, IDisposer disposer) : IInitializable
{
    /// <summary>In which the bonus must not have changed: a series of changes is one piece of news.</summary>
    const int QuietFrames = 5;

    /// <summary>
    /// The last step only, not the sum of a series; each change of the rate overwrites it.
    /// </summary>
    double registeredCashDelta;

    public void Initialize() => InitializeAsync().Forget();

    async Task InitializeAsync()
    {
        await Wait.Until(() => !loadingScreen.IsOffloading);
        estimations.ForCurrentStage.AmountPerSecond.Pairwise().Subscribe((previous, current) => registeredCashDelta = current - previous).AddTo(disposer);
        // Pairs are made after the throttle and so compare settled values: 0.1, then quickly 0.2
        // and 0.3, gives one pair from 0.1 to 0.3. The first settled value is just the start.
        // Switch drops a floater still waiting when a newer rise comes.
        income.ProfitBoost.Select(boost => boost.Bonus).ThrottleFrame(QuietFrames).Pairwise().Where(pair => pair.Current > pair.Previous)
            .SubscribeAwait((pair, token) => TryShowFloater(pair.Previous, pair.Current, token), AwaitOperation.Switch).AddTo(disposer);
    }

    async Task TryShowFloater(double previous, double current, CancellationToken cancellation)
    {
        await Wait.Until(() => !rewardFeedback.IsProcessing, cancellation);
        // Compared as texts, so a rise that rounding swallows counts as none.
        var (before, now) = (Numbers.MinifiedIncomeBonusPercentage(previous), Numbers.MinifiedIncomeBonusPercentage(current));
        if (before == now && CashText(registeredCashDelta) == CashText(0)) return; // too little to tell
        floaters.Show(new(LocalizationService.Localize("Panel.Income.IncomeBoosts"), ShowDelta: true)
        {
            Previous = before == now ? "" : before, Current = now, Delta = CashText(registeredCashDelta),
        });

        static string CashText(double more) => LocalizationService.StatAmount(more, UpgradeableStatType.Output, isAdded: true);
    }
}

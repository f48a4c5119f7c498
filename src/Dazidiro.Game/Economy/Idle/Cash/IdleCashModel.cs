/*
 * Turns seconds away into cash, which is either paid at once or kept in the savegame until the
 * player claims it. Trigger receives the capped seconds, asks the calculation for the amount and
 * announces an offer. Claim and TryClaimWithAd both end in Pay, which hands the waiting amount to
 * the reward model and then clears it. Amount and seconds live in the persistence of the stage
 * that was current at construction.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Economy;

/// <summary>The cash that the junkyard earned while the player was away.</summary>
public sealed class IdleCashModel : IIdleCurrencyModel
{
    readonly IIdleCashPersistence persistence;
    readonly IIdleCashCalculationModel calculation;
    readonly IIdleCurrencyData idleCurrencyData;
    readonly IRewardedVideoContextFactory rewardedVideoContextFactory;
    readonly IIdleCurrencyRewardModel reward;
    readonly Subject<Unit> onShowPanel;

    public IdleCashModel(
        IStageStateCollectionPersistence stages, ICurrentStage currentStage, IIdleTimeProvider idleTimeProvider, IStageActiveCashCalculationModel activeCash,
        IIdleCashCalculationModel calculation, IIdleCurrencyData idleCurrencyData, IRewardedVideoContextFactory rewardedVideoContextFactory,
        CustomFactory factory, IDisposer disposer)
    {
        persistence = stages[currentStage.CurrentId.Value].IdleCash;
        this.calculation = calculation;
        this.idleCurrencyData = idleCurrencyData;
        this.rewardedVideoContextFactory = rewardedVideoContextFactory;
        reward = factory.Create<IdleCurrencyRewardModel>(AdLocation.IdleCash, GameItemType.Cash);
        onShowPanel = new Subject<Unit>().AddTo(disposer);
        MaxIdleSeconds = idleTimeProvider.MaxIdleSeconds;
        AmountPerSecond = activeCash.ActiveCashPerSecond;
        IdleTimePercentage = IdleTime.CombineLatest(MaxIdleSeconds, (time, most) => (float)(time / most)).ToReactiveProperty().AddTo(disposer);
        AdBoostFactor = idleCurrencyData.Settings.SelectReferencedProperty(settings => settings.AdBoostFactor, 0);
    }

    public CurrencyType CurrencyType => CurrencyType.Cash;
    public IReadOnlyReactiveProperty<double> UnclaimedAmount => persistence.UnclaimedIdleCash;
    public IReadOnlyReactiveProperty<double> IdleTime => persistence.UnclaimedIdleSeconds;
    public IReadOnlyReactiveProperty<int> MaxIdleSeconds { get; }
    public IReadOnlyReactiveProperty<float> IdleTimePercentage { get; }
    public IReadOnlyReactiveProperty<double> AdBoostFactor { get; }
    public IReadOnlyReactiveProperty<double> AmountPerSecond { get; }
    public IObservable<Unit> OnShowPanel => onShowPanel;

    public void Trigger(long cappedIdleSeconds)
    {
        // Only when nothing is waiting: with a minimum of 60, an absence of 45 seconds is paid at
        // the full rate, without IdleCashFactor. If seconds already wait, even a short absence
        // joins the offer below.
        if (IdleTime.Value == 0 && cappedIdleSeconds < idleCurrencyData.Settings.Value.MinIdleSeconds)
        {
            reward.PaySilently(calculation.GetTotalActiveCurrency(cappedIdleSeconds));
            calculation.ForgetBoosts();
            return;
        }
        // The boosts that ran at first are no longer known to the second absence, so it may only add to the offer.
        var before = IdleTime.Value;
        // Must come before the amount, which is worked out from the new IdleTime. With a limit of
        // 3600, 3000 waiting and 1000 more give 3600, so only 600 are added.
        persistence.UnclaimedIdleSeconds.Value = Math.Min(MaxIdleSeconds.Value, before + cappedIdleSeconds);
        // Either the whole time at today's estimate or the old amount plus the added seconds,
        // whichever is more. Say 100 cash wait for 100 seconds, 50 seconds come, the factor is 0.5
        // and no boosts ran. At 1 cash a second that is 75 against 125, at 4 it is 300 against
        // 200.
        persistence.UnclaimedIdleCash.Value = Math.Max(
            calculation.GetTotalIdleCurrency(IdleTime.Value), UnclaimedAmount.Value + calculation.GetTotalIdleCurrency(Math.Max(0, IdleTime.Value - before)));
        if (UnclaimedAmount.Value > 0) onShowPanel.OnNext(Unit.Default);
    }

    public void Claim() => Pay(reward.Claim);

    public async Task<bool> TryClaimWithAd()
    {
        var context = rewardedVideoContextFactory.CreateIdleCashContext(UnclaimedAmount.Value, IdleTime.Value, MaxIdleSeconds.Value);
        if (!await reward.TryWatchAd(context)) return false;
        Pay(reward.ClaimBoosted);
        return true;
    }

    /// <summary>
    /// The amounts are read here, after a commercial and not before it, so what came in meanwhile
    /// is paid too. They are cleared only after the claim has read them, and a second call then
    /// finds 0 and pays nothing. Boosts are forgotten last, as Trigger needs them while an offer
    /// can still grow.
    /// </summary>
    void Pay(Action<double, double, double> claim)
    {
        if (UnclaimedAmount.Value <= 0) return;
        claim(UnclaimedAmount.Value, IdleTime.Value, MaxIdleSeconds.Value);
        persistence.UnclaimedIdleCash.Value = persistence.UnclaimedIdleSeconds.Value = 0;
        calculation.ForgetBoosts();
        SoundEffectService.Play(SoundEffectId.CashGainSpecial);
    }
}

/*
 * Offers cash for a commercial: the income of a set time, multiplied by a factor for the stage.
 * The constructor wires Amount to the income and the settings, and IsAvailable to the state of the
 * offer, the amount and the use for cash. ShowAd counts the attempt and leaves the rest to the
 * base class, while Pay books what Amount holds at that moment.
 */
using System.Reactive.Linq;

namespace Dazidiro.Economy;

/// <summary>Early Pay: some time of the junkyard's income at once.</summary>
public sealed class InstantCashModel : AbstractInstantCurrencyAdModel, ITogglableFeature
{
    /// <summary>
    /// Taken once at construction, so Pay credits this stage even if the current one has changed
    /// since.
    /// </summary>
    readonly StageId stage;
    readonly ReactiveProperty<bool> enabled;

    public InstantCashModel(
        [Engine.Composition.Id(CurrencyType.Cash)] IInstantCurrencyCrossContextData memory, IInstantCurrencyData data,
        IInstantCashItemModel minutesOfIncome, ICurrentStage currentStage, ICashUse cashUse, InstantOfferServices services)
        : base(AdLocation.VIP, Common.FeatureId.InstantCash, ScheduleKeyOf(currentStage.CurrentId.Value), memory, data.Settings, services)
    {
        stage = currentStage.CurrentId.Value;
        enabled = new ReactiveProperty<bool>(true).AddTo(services.Disposer);
        AdMultiplier = data.CurrentMultiplier;
        // Switch drops the stream for the old hours when new settings arrive. With 2 hours, 5 cash
        // per second and a factor of 3 this gives 2 * 3600 * 5 * 3 = 108000.
        Amount = data.Settings.Select(_ => minutesOfIncome.GetInstantCashAmountObservable(TimeUtils.HoursToMinutes(data.GameHoursOfIncome))).Switch()
            .Select(cash => cash * data.CurrentMultiplier).ToReactiveProperty().AddTo(services.Disposer);
        // While it is looked at, the offer outlasts its active time, but not the loss of its
        // amount or of a use for cash.
        IsAvailable = IsActive.CombineUsingOr(IsLookedAt).CombineUsingAnd(CanBeTaken, Amount.Select(amount => amount > 0), cashUse.HasAny)
            .ToReactiveProperty().AddTo(services.Disposer);
    }

    public override CurrencyType CurrencyType => CurrencyType.Cash;
    public override IReadOnlyReactiveProperty<double> Amount { get; }
    public override double AdMultiplier { get; }
    public override IReadOnlyReactiveProperty<bool> IsAvailable { get; }

    public TogglableFeatureId FeatureId => TogglableFeatureId.InstantCash;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;

    protected override bool IsOffered => enabled.Value;

    public void SetIsEnabled(bool value) => enabled.Value = value;

    public override Task ShowAd()
    {
        // Counted before the commercial starts, whatever comes of it.
        Memory.WatchesSinceSessionStart++;
        return base.ShowAd();
    }

    protected override void Pay(AdResponse watched)
    {
        var amount = Amount.Value;
        if (amount <= 0) return;
        Services.Currencies[CurrencyType.Cash, stage].Add(amount, EconomyTransactionSource.Untracked);
        Celebrate((int)stage, amount);
    }

    /// <summary>An event has an offer of its own.</summary>
    static int ScheduleKeyOf(StageId stage) =>
        stage.IsEventDazidiro() ? StageConstants.EventStageSubtype : StageConstants.MainProgressionStageSubtype;
}

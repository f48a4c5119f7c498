/*
 * Offers a set amount of premium currency for a commercial. The remote settings supply the amount,
 * the times and the switch that IsOffered reads, while the base class gets the shared schedule
 * key, so the schedule does not depend on the stage. Pay books the amount together with a report
 * and then celebrates it.
 */
namespace Dazidiro.Economy;

/// <summary>Marbles that somebody has found. The offer goes when its time is up, looked at or not.</summary>
public sealed class InstantGemsModel : AbstractInstantCurrencyAdModel
{
    readonly IInstantGemsDataProvider data;
    readonly IEconomyTransactionPayloadFactory reports;

    public InstantGemsModel(
        [Engine.Composition.Id(CurrencyType.Premium)] IInstantCurrencyCrossContextData memory, IInstantGemsDataProvider data,
        IEconomyTransactionPayloadFactory reports, InstantOfferServices services)
        : base(AdLocation.InstantPremiumCurrency, FeatureId.InstantPremiumCurrency, StageConstants.SharedStageSubtype, memory, data.Settings, services)
    {
        (this.data, this.reports) = (data, reports);
        // Follows the settings, so a new configuration changes the amount of an offer that is
        // already up.
        Amount = data.Settings.SelectReferencedProperty(now => now.Amount, 0);
        IsAvailable = IsActive.CombineUsingAnd(CanBeTaken).ToReactiveProperty().AddTo(services.Disposer);
    }

    public override CurrencyType CurrencyType => CurrencyType.Premium;
    public override IReadOnlyReactiveProperty<double> Amount { get; }
    /// <summary>
    /// The configured amount is paid as it is, with no factor by stage.
    /// </summary>
    public override double AdMultiplier => 1;
    public override IReadOnlyReactiveProperty<bool> IsAvailable { get; }

    protected override bool IsOffered => data.Settings.Value.IsAvailable;

    protected override void Pay(AdResponse watched)
    {
        // The report repeats the amount and source of the booking and adds the skip reason from
        // the response, so change both together.
        Services.Currencies[CurrencyType.Premium, StageId.Shared].Add(Amount.Value, EconomyTransactionSource.InstantGems,
            reports.CreateAdBoostedGameItemReceivedPayload(
                Amount.Value, EconomyTransactionSource.InstantGems, GameItemType.PremiumCurrency, watched.SkipReason));
        Celebrate(StageConstants.SharedStageSubtype, Amount.Value);
    }
}

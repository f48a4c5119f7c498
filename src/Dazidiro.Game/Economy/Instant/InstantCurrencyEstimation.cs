using System.Reactive.Linq;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Economy;

/// <summary>Says what minutes of income are worth.</summary>
public interface IInstantCurrencyEstimationProvider
{
    /// <summary>0 while it is not known.</summary>
    IReadOnlyReactiveProperty<double> AmountPerSecond { get; }

    /// <summary>The cash, or the time while the income is not known.</summary>
    string FormatInstantCashEstimation(double minutes);
    IObservable<string> GetFormatedInstantCashEstimationObservable(double minutes);

    void UpdateInstantCashConversionRate(double cashPerSecond);
}

public sealed class InstantCurrencyEstimationProvider(IDisposer disposer) : IInstantCurrencyEstimationProvider
{
    readonly ReactiveProperty<double> amountPerSecond = new ReactiveProperty<double>(0).AddTo(disposer);

    public IReadOnlyReactiveProperty<double> AmountPerSecond => amountPerSecond;

    public string FormatInstantCashEstimation(double minutes) => amountPerSecond.Value > 0
        ? Numbers.Minified(amountPerSecond.Value * TimeUtils.MinutesToSeconds(minutes))
        : LocalizationService.InstantCurrencyDuration(minutes);

    public IObservable<string> GetFormatedInstantCashEstimationObservable(double minutes) => amountPerSecond.Select(_ => FormatInstantCashEstimation(minutes));
    public void UpdateInstantCashConversionRate(double cashPerSecond) => amountPerSecond.Value = cashPerSecond;
}

/// <summary>The junkyards of the main progression share one estimate, which outlives their levels; an event has its own.</summary>
public interface IInstantCurrencyEstimationProviderCollection
{
    /// <summary>By the sub type of an item.</summary>
    IInstantCurrencyEstimationProvider this[int subtype] { get; }
    IInstantCurrencyEstimationProvider ForCurrentStage { get; }
}

public sealed class InstantCurrencyEstimationProviderCollection(ICurrentStage currentStage, IDisposer disposer) : IInstantCurrencyEstimationProviderCollection
{
    readonly Dictionary<int, IInstantCurrencyEstimationProvider> providers = [];

    public IInstantCurrencyEstimationProvider this[int subtype] =>
        providers.GetOrAdd(KeyOf((StageId)subtype), () => new InstantCurrencyEstimationProvider(disposer));
    public IInstantCurrencyEstimationProvider ForCurrentStage => this[(int)currentStage.CurrentId.Value];

    static int KeyOf(StageId stage) => stage.IsEventDazidiro() ? (int)stage : StageConstants.MainProgressionStageSubtype;
}

/// <summary>Feeds the estimate with what the junkyard earns that is being played.</summary>
public sealed class InstantCurrencySyncModel(
    IInstantCurrencyEstimationProviderCollection estimations, IStageActiveCashCalculationModel activeCash, IDisposer disposer) : IInitializable
{
    public void Initialize() => activeCash.ActiveCashPerSecond.Subscribe(estimations.ForCurrentStage.UpdateInstantCashConversionRate).AddTo(disposer);
}

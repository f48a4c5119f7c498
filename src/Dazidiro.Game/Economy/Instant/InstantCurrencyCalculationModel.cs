using System.Reactive.Linq;

namespace Dazidiro.Economy;

/// <summary>What some time of income is worth in the junkyard that is being played. 0 while that is not known.</summary>
public interface IInstantCurrencyCalculationModel
{
    IReadOnlyReactiveProperty<double> GetInstantCashPerSecond();

    /// <summary>Follows the income.</summary>
    IObservable<double> GetRawInstantCurrency(double seconds);

    double GetCurrentRawInstantCurrency(double seconds);
}

public sealed class InstantCurrencyCalculationModel(IInstantCurrencyEstimationProviderCollection estimations) : IInstantCurrencyCalculationModel
{
    public IReadOnlyReactiveProperty<double> GetInstantCashPerSecond() => estimations.ForCurrentStage.AmountPerSecond;
    public IObservable<double> GetRawInstantCurrency(double seconds) => GetInstantCashPerSecond().Select(rate => rate * seconds);
    public double GetCurrentRawInstantCurrency(double seconds) => GetInstantCashPerSecond().Value * seconds;
}

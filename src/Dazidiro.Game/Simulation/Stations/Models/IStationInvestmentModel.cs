namespace Dazidiro.Simulation;

/// <summary>Tells when a station's level has brought an idea. The ideas themselves are counted from the levels.</summary>
public interface IStationInvestmentModel
{
    int AmountPerMilestone { get; }

    /// <summary>How many, each time a tenth level is reached.</summary>
    IObservable<int> OnInvestmentCurrencyGiven { get; }
}

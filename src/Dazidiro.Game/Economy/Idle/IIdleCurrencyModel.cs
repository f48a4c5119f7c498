using System.Reactive;

namespace Dazidiro.Economy;

/// <summary>A currency that comes by itself and waits to be fetched.</summary>
public interface IIdleCurrencyModel
{
    CurrencyType CurrencyType { get; }

    /// <summary>What <see cref="Claim"/> pays.</summary>
    IReadOnlyReactiveProperty<double> UnclaimedAmount { get; }

    /// <summary>The seconds in which it came, up to <see cref="MaxIdleSeconds"/>.</summary>
    IReadOnlyReactiveProperty<double> IdleTime { get; }
    IReadOnlyReactiveProperty<int> MaxIdleSeconds { get; }

    /// <summary>0 to 1.</summary>
    IReadOnlyReactiveProperty<float> IdleTimePercentage { get; }

    /// <summary>How many times the amount a commercial brings.</summary>
    IReadOnlyReactiveProperty<double> AdBoostFactor { get; }

    IReadOnlyReactiveProperty<double> AmountPerSecond { get; }

    /// <summary>Something has come that the player should see.</summary>
    IObservable<Unit> OnShowPanel { get; }

    void Claim();

    /// <summary>False, and everything still waits, if the commercial was not watched to its end.</summary>
    Task<bool> TryClaimWithAd();

    void Trigger(long cappedIdleSeconds);
}

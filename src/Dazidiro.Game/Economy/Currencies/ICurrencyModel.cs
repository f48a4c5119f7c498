namespace Dazidiro.Economy;

public interface ICurrencyProvider
{
    CurrencyType CurrencyType { get; }
    IReadOnlyReactiveProperty<double> Amount { get; }
    bool CanAfford(double amount);
}

/// <summary>What the player has of a currency in one stage, or everywhere for the premium currency.</summary>
public interface ICurrencyModel : ICurrencyProvider
{
    /// <summary>The id of its stage.</summary>
    int SubType { get; }

    /// <param name="amount">How much.</param>
    /// <param name="source">Where it comes from; an untracked one is not reported.</param>
    /// <param name="payload">The report, if it says more than amount and source.</param>
    void Add(double amount, EconomyTransactionSource source, EconomyTransactionPayload? payload = null);

    /// <summary>False, and nothing is taken, if there is not enough.</summary>
    /// <inheritdoc cref="Add"/>
    bool TryDeduct(double amount, EconomyTransactionSource source, EconomyTransactionPayload? payload = null);

    /// <summary>Never reported.</summary>
    void SetAmount(double amount);
}

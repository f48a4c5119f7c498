namespace Dazidiro.Economy;

/// <summary>The currencies of the stage that is being played.</summary>
public interface IStageCurrencyProvider
{
    /// <summary>Of the stage at this moment: ask again after a switch.</summary>
    ICurrencyModel this[CurrencyType type] { get; }

    /// <summary>Which look of the currency belongs here; events have their own.</summary>
    int GetCurrencyVisualSubtype(CurrencyType type);

    IRewardItem CreateRewardItem(CurrencyType type, double amount);
}

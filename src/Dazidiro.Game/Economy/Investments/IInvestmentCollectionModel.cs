namespace Dazidiro.Economy;

/// <summary>A project: bought once with ideas, it raises the income, brings workers, and changes the junkyard's look.</summary>
public interface IInvestmentModel
{
    int Id { get; }
    int Cost { get; }

    /// <summary>0.05 for 5 % more.</summary>
    double IncomeBoost { get; }
    int WorkersReward { get; }
    InvestmentType InvestmentType { get; }

    /// <summary>Term of its title.</summary>
    string LocaKey { get; }

    IReadOnlyReactiveProperty<bool> CanPurchase { get; }
    IReadOnlyReactiveProperty<bool> HasBeenPurchased { get; }

    /// <summary>False, and nothing changes, if it is bought already or the ideas do not reach.</summary>
    bool TryPurchase();
}

/// <summary>The projects of the level. They come in tiers of three.</summary>
public interface IInvestmentCollectionModel : ITogglableFeature
{
    IReadOnlyReactiveProperty<int> SpentInvestmentCoins { get; }

    /// <summary>What all bought ones add together.</summary>
    IReadOnlyReactiveProperty<double> CurrentIncomeBoost { get; }

    IReadOnlyReactiveProperty<int> TierIndex { get; }

    /// <summary>0, 1/3 or 2/3.</summary>
    IReadOnlyReactiveProperty<float> TierProgress { get; }

    IReadOnlyReactiveProperty<bool> HasReachedMaxTier { get; }

    /// <summary>The next ones to buy, at most three.</summary>
    IReadOnlyReactiveCollection<IInvestmentModel> AvailableInvestments { get; }
}

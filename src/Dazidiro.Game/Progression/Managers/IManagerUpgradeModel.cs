namespace Dazidiro.Progression;

/// <summary>Levels and ranks of a manager or a classic. Every few levels a promotion is due, which costs copies of the card.</summary>
public interface IManagerUpgradeModel : IUpgradeableModel
{
    /// <summary>Further levels need a promotion.</summary>
    IReadOnlyReactiveProperty<int> CurrentLevelCap { get; }

    CurrencyType CurrencyType { get; }

    /// <summary>0 while it is not known yet.</summary>
    IReadOnlyReactiveProperty<double> UpgradeCost { get; }

    IReadOnlyReactiveProperty<bool> CanUpgrade { get; }
    IReadOnlyReactiveProperty<bool> CanUpgrade10Times { get; }

    IReadOnlyReactiveProperty<int> NeededCopiesForPromotion { get; }
    IReadOnlyReactiveProperty<bool> NeedsPromotion { get; }
    IReadOnlyReactiveProperty<bool> CanPromote { get; }

    /// <summary>Nothing happens while it cannot be done.</summary>
    void TryUpgrade();

    /// <inheritdoc cref="TryUpgrade"/>
    void TryPromote();
}

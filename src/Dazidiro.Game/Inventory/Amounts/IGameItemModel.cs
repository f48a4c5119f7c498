namespace Dazidiro.Inventory;

/// <summary>How much the player has of one item. No change can leave the limits of its kind.</summary>
public interface IGameItemModel
{
    GameItemType GameItemType { get; }
    int SubType { get; }
    double MinAmount { get; }
    double MaxAmount { get; }
    bool HasMaxAmount { get; }

    IReadOnlyReactiveProperty<bool> IsEnabled { get; }
    IReadOnlyReactiveProperty<double> Amount { get; }
    IReadOnlyReactiveProperty<bool> HasAny { get; }

    /// <summary>False while the item is switched off.</summary>
    IReadOnlyReactiveProperty<bool> EffectiveHasAny { get; }

    void AddAmount(double amount);
    void DeductAmount(double amount);
    void SetAmount(double amount);

    /// <summary>False, and nothing changes, if the result would be outside the limits.</summary>
    bool TryAddAmount(double amount);

    /// <inheritdoc cref="TryAddAmount"/>
    bool TryDeductAmount(double amount);
}

namespace Dazidiro.Balance;

/// <summary>The rules of rewards.</summary>
sealed class ItemRules(IGameItemData gameItems)
{
    /// <summary>For a reward that may be missing: then its id is below 0.</summary>
    /// <param name="source">Where the id stands, for the message.</param>
    public (bool, string) IsItem(int id, string source) => id < 0 ? (true, "") : IsKnown(id, source);

    /// <summary>For a reward that must be there.</summary>
    /// <inheritdoc cref="IsItem"/>
    public (bool, string) IsKnown(int id, string source) => (
        gameItems.Has(id),
        $"GameItemId {id} at {source} not found. Please double check the value or pull the latest Game Item configs");

    /// <summary>A list of items needs an amount for each.</summary>
    public IEnumerable<(bool, string)> AreItems(int[] ids, double[] amounts, string source) =>
        ids.Select((id, i) => IsItem(id, $"{source}[{i}]"))
            .Append((ids.Length == amounts.Length, $"{source} has {ids.Length} items and {amounts.Length} amounts"));

    /// <summary>Currencies fly to their counters; cards and boxes are shown in a panel.</summary>
    public bool Flies(int id) => gameItems.Has(id) && gameItems.Get(id).GameItemType.CanFly();
}

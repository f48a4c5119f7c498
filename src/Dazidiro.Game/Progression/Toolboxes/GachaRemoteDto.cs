namespace Dazidiro.Progression;

/// <summary>What may be in each box of prizes. The code calls them toolboxes, and their items gacha.</summary>
[CreateSchema(Configuration = "Gacha")]
public sealed record GachaRemoteDto(GachaToolboxDto[] Toolboxes);

/// <param name="Id">The sub type of the box as an item.</param>
public sealed record GachaToolboxDto(int Id, GachaItemDto[] GachaItems);

/// <param name="Amount">For random cards their number.</param>
/// <param name="Probability">From 1 on it is always there.</param>
/// <param name="Rarity">Of random cards.</param>
public sealed record GachaItemDto(GameItemType GameItemType, int Amount, float Probability, Rarity Rarity);

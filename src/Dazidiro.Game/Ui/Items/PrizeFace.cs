namespace Dazidiro.Ui;

/// <summary>What a prize shows wherever one can win it.</summary>
/// <param name="Icon">Key of its picture.</param>
/// <param name="Amount">How much of it, as it is written.</param>
public sealed record PrizeFace(string Icon, string Amount, Rarity Rarity = Rarity.Common);

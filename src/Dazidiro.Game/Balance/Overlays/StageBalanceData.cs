namespace Dazidiro.Balance;

/// <summary>What one stage changes: sheets in place of the usual ones, and additional sheets that only it has.</summary>
public sealed record StageBalanceData(StageId StageId, GameBalanceData BalanceData, IReadOnlyList<Sheet> AdditionalSheets);

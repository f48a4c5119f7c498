using Newtonsoft.Json.Linq;

namespace Dazidiro.Balance;

/// <summary>A stage balance as it comes from afar. Sheets that it does not change are left out.</summary>
/// <param name="AdditionalSheetTypes">For each additional sheet the full type name of old, which ends in the sheet's name.</param>
[CreateSchema(Configuration = "RemoteStageBalance")]
public sealed record StageBalanceDataDto(StageId StageId, GameBalanceData? BalanceData, List<JObject>? AdditionalSheets, List<string>? AdditionalSheetTypes);

using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Balance;

public interface IStageBalanceService
{
    /// <summary>Lays what the stage changes over the balance, or takes away what the stage before had changed.</summary>
    Task ApplyStageBalance(StageId stageId);

    /// <summary>Nothing for a stage that changes nothing.</summary>
    Task<StageBalanceData?> GetStageBalance(StageId stageId);
}

/// <summary>Finds the balance of a stage: the shipped one, changed by a remote record if there is a sound one.</summary>
public sealed class StageBalanceService(
    IGameBalanceProvider gameBalanceProvider, GameBalanceData shippedBalanceData, BalanceFiles files, BalanceValidator validator,
    IRemoteConfigService remoteConfigService, IEventStageBalanceRegistry eventStageBalanceRegistry, ILogger logger) : IStageBalanceService
{
    public const string DataType = "RemoteStageBalance";

    readonly Dictionary<StageId, StageBalanceData?> cache = [];
    StageId? lastApplied;

    public async Task ApplyStageBalance(StageId stageId)
    {
        if (lastApplied != stageId) cache.Clear();
        lastApplied = stageId;
        if (await GetStageBalance(stageId) is { } balance) gameBalanceProvider.ApplyStageBalanceData(balance);
        else gameBalanceProvider.ResetStageBalanceData();
    }

    public Task<StageBalanceData?> GetStageBalance(StageId stageId) => Task.FromResult(cache.GetOrAdd(stageId, Find));

    StageBalanceData? Find(StageId stageId)
    {
        var shipped = files.ReadStageBalance(stageId);
        var remote = stageId.IsEventDazidiro()
            ? eventStageBalanceRegistry.GetStageBalanceConfig(stageId)
            : remoteConfigService.FindRemoteConfigs<StageBalanceDataDto>(DataType).FirstOrDefault(record => record.StageId == stageId);
        if (shipped is null || remote is null) return shipped; // a remote record only changes a balance that is shipped
        try
        {
            var additional = remote is { AdditionalSheets: { } sheets, AdditionalSheetTypes: { } types }
                ? [.. sheets.Select((sheet, i) => ReadSheet(sheet, types[i]))]
                : shipped.AdditionalSheets;
            var changed = new StageBalanceData(
                stageId, GameBalanceData.CreateWithFallbackForMissingSheets(remote.BalanceData, shipped.BalanceData), additional);
            var faults = validator.Validate(shippedBalanceData, changed);
            if (faults.Count == 0) return changed;
            foreach (var fault in faults) logger.Error("Remote balance of {0} refused: {1}", stageId, fault);
        }
        catch (Exception e) when (e is JsonException or InvalidDataException or ArgumentException)
        {
            logger.Error("Remote balance of {0} refused: {1}", e, stageId, e.Message);
        }
        return shipped;
    }

    static Sheet ReadSheet(JObject sheet, string typeName) =>
        (Sheet)sheet.ToObject(BalanceFiles.AdditionalSheetType(typeName[(typeName.LastIndexOf('.') + 1)..]))!;
}

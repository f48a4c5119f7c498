/*
 * Finds what a stage changes and hands it to the IGameBalanceProvider. Find reads the shipped
 * stage balance, lets Change lay a remote record over it and validates the result; when that
 * fails, the shipped one remains. ApplyStageBalance has a second net for a balance that passes
 * validation but cannot be put in force. Results are cached until another stage is applied.
 */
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

    static readonly JsonSerializer Reader = JsonSerializer.Create(new() { NullValueHandling = NullValueHandling.Ignore }); // null is what a row begins with

    readonly Dictionary<StageId, StageBalanceData?> cache = [];
    StageId? lastApplied;

    public async Task ApplyStageBalance(StageId stageId)
    {
        // Entering another stage drops the cache, so remote records are looked up afresh then;
        // applying the same stage again reuses what was found.
        if (lastApplied != stageId) cache.Clear();
        lastApplied = stageId;
        try
        {
            Apply(await GetStageBalance(stageId));
        }
        catch (Exception e)
        {
            logger.Error("Balance of {0} refused, the shipped one serves: {1}", e, stageId, e.Message);
            // The shipped balance also replaces the failed one in the cache, so the next call for
            // this stage does not run into the same failure. If this one fails as well, the
            // exception reaches the caller.
            Apply(cache[stageId] = files.ReadStageBalance(stageId));
        }
    }

    /// <summary>
    /// Find runs before the task is made, so the task is already complete, and what Find throws
    /// comes straight from this call.
    /// </summary>
    public Task<StageBalanceData?> GetStageBalance(StageId stageId) => Task.FromResult(cache.GetOrAdd(stageId, Find));

    void Apply(StageBalanceData? balance)
    {
        if (balance is null) gameBalanceProvider.ResetStageBalanceData();
        else gameBalanceProvider.ApplyStageBalanceData(balance);
    }

    StageBalanceData? Find(StageId stageId)
    {
        // Read outside the try, because without it there is nothing to fall back on.
        var shipped = files.ReadStageBalance(stageId);
        try
        {
            var remote = FindRemote(stageId);
            if (shipped is not null && remote is not null) return Change(shipped, remote);
            if (remote is { AdditionalSheetTypes.Count: > 0 }) // it can only change a balance that is shipped
                logger.Error("Failed to parse remote stage balance additional sheets: missing local balance data");
        }
        catch (Exception e)
        {
            logger.Error("Remote balance of {0} refused: {1}", e, stageId, e.Message);
        }
        return shipped;
    }

    /// <summary>
    /// An event's record is found by the config id registered for it, and its own StageId is not
    /// compared; for other stages the first record with a matching StageId wins.
    /// </summary>
    StageBalanceDataDto? FindRemote(StageId stageId) => stageId.IsEventDazidiro()
        ? eventStageBalanceRegistry.GetStageBalanceConfig(stageId)
        : remoteConfigService.FindRemoteConfigs<StageBalanceDataDto>(DataType).FirstOrDefault(record => record.StageId == stageId);

    /// <exception cref="InvalidDataException">The result is not sound.</exception>
    StageBalanceData Change(StageBalanceData shipped, StageBalanceDataDto remote)
    {
        // Sheets and type names belong together by position. If both lists are there, they replace
        // the shipped additional sheets as a whole; a name too few throws, and Find then returns
        // the shipped balance.
        var additional = remote is { AdditionalSheets: { } sheets, AdditionalSheetTypes: { } types }
            ? [.. sheets.Select((sheet, i) => ReadSheet(sheet, types[i]))]
            : shipped.AdditionalSheets;
        // A record without BalanceData counts as an overlay with all sheets missing, so the
        // shipped stage sheets stay.
        var data = GameBalanceData.CreateWithFallbackForMissingSheets(remote.BalanceData ?? new(), shipped.BalanceData);
        var changed = new StageBalanceData(shipped.StageId, data, additional);
        var faults = validator.ValidateStage(shippedBalanceData, changed, isShipped: false);
        return faults.Count == 0 ? changed : throw new InvalidDataException(string.Join("; ", faults));
    }

    /// <summary>
    /// Only the part after the last dot counts: "A.B.EventMilestonesSheet" gives
    /// "EventMilestonesSheet". Without a dot, LastIndexOf yields -1 and the whole name is used.
    /// </summary>
    static Sheet ReadSheet(JObject sheet, string typeName) =>
        (Sheet)sheet.ToObject(BalanceFiles.AdditionalSheetType(typeName[(typeName.LastIndexOf('.') + 1)..]), Reader)!;
}

namespace Dazidiro.Balance;

/// <summary>Which remote record changes the balance of an event junkyard; each event may bring its own.</summary>
public interface IEventStageBalanceRegistry
{
    /// <param name="configId">An empty one changes nothing.</param>
    void RegisterStageBalanceConfigId(StageId stageId, string? configId);

    StageBalanceDataDto? GetStageBalanceConfig(StageId stageId);
}

public sealed class EventStageBalanceRegistry(IRemoteConfigService remoteConfigService) : IEventStageBalanceRegistry
{
    readonly Dictionary<StageId, string> configIds = [];

    public void RegisterStageBalanceConfigId(StageId stageId, string? configId)
    {
        if (!string.IsNullOrEmpty(configId)) configIds[stageId] = configId;
    }

    public StageBalanceDataDto? GetStageBalanceConfig(StageId stageId) =>
        configIds.TryGetValue(stageId, out var configId)
            ? remoteConfigService.FindRemoteConfig<StageBalanceDataDto>(configId, StageBalanceService.DataType) : null;
}

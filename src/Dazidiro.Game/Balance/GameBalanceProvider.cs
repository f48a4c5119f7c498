namespace Dazidiro.Balance;

public interface IGameBalanceProvider
{
    /// <summary>The balance in force; it is there from the start.</summary>
    IReadOnlyReactiveProperty<GameBalance> CurrentBalance { get; }

    void ApplyRemoteBalanceData(GameBalanceData remoteBalanceData);
    void ApplyStageBalanceData(StageBalanceData stageBalanceData);
    void ResetStageBalanceData();
}

/// <summary>Lays the sheets over each other: those of the stage win over the remote ones, and these over the shipped ones.</summary>
public sealed class GameBalanceProvider : IGameBalanceProvider
{
    readonly GameBalanceData inProjectBalanceData;
    readonly ILogger logger;
    readonly ReactiveProperty<GameBalance> currentBalance;
    GameBalanceData? remoteBalanceData;
    StageBalanceData? stageBalanceData;

    public GameBalanceProvider(GameBalanceData inProjectBalanceData, ILogger logger)
    {
        this.inProjectBalanceData = inProjectBalanceData;
        this.logger = logger;
        currentBalance = new(Combine(null, null));
    }

    public IReadOnlyReactiveProperty<GameBalance> CurrentBalance => currentBalance;

    public void ApplyRemoteBalanceData(GameBalanceData remoteBalanceData) => Apply(remoteBalanceData, stageBalanceData);
    public void ApplyStageBalanceData(StageBalanceData stageBalanceData) => Apply(remoteBalanceData, stageBalanceData);
    public void ResetStageBalanceData() => Apply(remoteBalanceData, null);

    /// <summary>Data that makes no balance, or none with which all can go on, is not kept: it would spoil every later one.</summary>
    void Apply(GameBalanceData? remote, StageBalanceData? stage)
    {
        var before = currentBalance.Value;
        try
        {
            currentBalance.Value = Combine(remote, stage);
        }
        catch
        {
            currentBalance.Value = before;
            throw;
        }
        (remoteBalanceData, stageBalanceData) = (remote, stage);
    }

    GameBalance Combine(GameBalanceData? remote, StageBalanceData? stage)
    {
        var data = inProjectBalanceData;
        if (remote is not null) data = GameBalanceData.CreateWithFallbackForMissingSheets(remote, data);
        if (stage is not null) data = GameBalanceData.CreateWithFallbackForMissingSheets(stage.BalanceData, data);
        return new(data, stage?.AdditionalSheets ?? [], logger);
    }
}

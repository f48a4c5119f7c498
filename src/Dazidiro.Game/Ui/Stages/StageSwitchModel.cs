using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

public interface IStageSwitchModel
{
    /// <summary>Takes the running game to another junkyard. It shows no loading screen of its own.</summary>
    /// <param name="stageId">Where to.</param>
    /// <param name="persistAsLastStage">Whether the game starts there the next time. Events and visits pass false.</param>
    /// <returns>False for a stage without a level; then nothing has changed.</returns>
    Task<bool> SwitchToStage(StageId stageId, bool persistAsLastStage);
}

public sealed class StageSwitchModel(
    IPanelManagementService panelManagementService, IStageCollectionModel stageCollectionModel, ILevelManagementService levelManagementService,
    IStageBalanceService stageBalanceService, IOrlicketResetModel orlicketResetModel, IOrlicketRunner orlicketRunner, StagesConfig stagesConfig, ILogger logger)
    : IStageSwitchModel
{
    public async Task<bool> SwitchToStage(StageId stageId, bool persistAsLastStage)
    {
        if (stagesConfig.FindLevelId(stageId, logger) is not { } levelId) return false;
        panelManagementService.CloseAllPanels();
        orlicketRunner.Stop();
        try
        {
            await Wait.Frames(1);
            orlicketResetModel.Reset();
            await levelManagementService.UnloadCurrentLevel(LoadingScreenType.None);
            // Everybody hears of the new stage while there is no level that still works with the old one.
            stageCollectionModel.SetCurrentStage(stageId, persistAsLastStage);
            await stageBalanceService.ApplyStageBalance(stageId);
            await Wait.Frames(1);
            while (!await levelManagementService.TryLoadLevel(levelId, LoadingScreenType.None)) await Wait.Frames(1);
        }
        finally
        {
            orlicketRunner.Start();
        }
        return true;
    }
}

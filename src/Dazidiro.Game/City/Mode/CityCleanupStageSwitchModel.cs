using Dazidiro.Balance;
using Dazidiro.Frame;
using Dazidiro.Stats;
using Dazidiro.Ui;

namespace Dazidiro.City;

public sealed class CityCleanupStageSwitchModel(
    IOrlicketRunner orlicketRunner, IOrlicketResetModel orlicketResetModel, IOrlicketConvergeTracker orlicketConvergeTracker,
    IStageBalanceService stageBalanceService, ILevelManagementService levelManagementService, ICurrentStage currentStage, StagesConfig stagesConfig,
    ICityCleanupDataProvider city, IFeedbackBannerModel feedbackBanner, ILogger logger) : ICityCleanupStageSwitchModel
{
    bool isSwitching;

    public async Task SwitchToCityCleanup()
    {
        if (isSwitching || levelManagementService.IsLevelLoading || currentStage.CurrentId.Value.IsEventDazidiro()) return;
        if (!city.IsPlayable)
        {
            logger.Error("Nothing lies at the corner of the city that comes next; the player stays at home");
            feedbackBanner.ShowBannerForLocaKey("CityCleanup.Feedback.Broken");
            return;
        }
        isSwitching = true;
        orlicketRunner.Stop();
        try
        {
            await Wait.Frames(1);
            orlicketResetModel.Reset();
            await stageBalanceService.ApplyStageBalance(StageId.CityCleanup);
            if (!await levelManagementService.TryLoadLevel(LevelId.CityCleanupPatrol, LoadingScreenType.WexelPeek, Settle)) await StayAtHome();
        }
        catch
        {
            await StayAtHome();
            throw;
        }
        finally
        {
            isSwitching = false;
        }
    }

    public async Task SwitchToDazidiro()
    {
        if (isSwitching || levelManagementService.IsLevelLoading) return;
        isSwitching = true;
        try
        {
            await GoHome();
        }
        finally
        {
            isSwitching = false;
        }
    }

    async Task Settle()
    {
        orlicketRunner.Start();
        await Wait.Frames(2);
        await orlicketConvergeTracker.StartTracking();
    }

    /// <summary>The junkyard has lost its numbers, so it begins anew.</summary>
    async Task StayAtHome()
    {
        orlicketRunner.Start();
        while (levelManagementService.IsLevelLoading) await Wait.Frames(1);
        await GoHome();
    }

    async Task GoHome()
    {
        var stage = currentStage.CurrentId.Value;
        await stageBalanceService.ApplyStageBalance(stage);
        await levelManagementService.TryLoadLevel(stagesConfig.FindLevelId(stage, logger) ?? LevelId.Dazidiro_0, LoadingScreenType.WexelPeek);
    }
}

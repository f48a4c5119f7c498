/*
 * Moves the player between the home stage and the city, one switch at a time. Both ways pass
 * TryBegin, which sets isSwitching and waits for the loading screen to fade, then apply the
 * balance of the target and only after that load its level. If the city cannot be reached,
 * StayAtHome starts the runner again and loads the home level anew through GoHome. Every way out
 * clears isSwitching, or no later switch would begin.
 */
using Dazidiro.Balance;
using Dazidiro.Frame;
using Dazidiro.Stats;
using Dazidiro.Ui;

namespace Dazidiro.City;

public sealed class CityCleanupStageSwitchModel(
    IOrlicketRunner orlicketRunner, IOrlicketResetModel orlicketResetModel, IOrlicketConvergeTracker orlicketConvergeTracker,
    IStageBalanceService stageBalanceService, ILevelManagementService levelManagementService, ICurrentStage currentStage, StagesConfig stagesConfig,
    ICityCleanupDataProvider city, IFeedbackBannerModel feedbackBanner, ILoadingScreenModel loadingScreen, ILogger logger) : ICityCleanupStageSwitchModel
{
    bool isSwitching; // until a level is on its way, which keeps others away itself

    public async Task SwitchToCityCleanup()
    {
        if (isSwitching || levelManagementService.IsLevelLoading || currentStage.CurrentId.Value.IsEventDazidiro()) return;
        if (!city.IsPlayable)
        {
            logger.Error("Nothing lies at the corner of the city that comes next; the player stays at home");
            feedbackBanner.ShowBannerForLocaKey("CityCleanup.Feedback.Broken");
            return;
        }
        // Nothing has been stopped or reset yet, so giving up here leaves the stage as it was.
        if (!await TryBegin()) return;
        orlicketRunner.Stop();
        try
        {
            await Wait.Frames(1);
            orlicketResetModel.Reset();
            await stageBalanceService.ApplyStageBalance(StageId.CityCleanup);
            // Settle is handed over as a callback to start the runner again, which was stopped
            // above. The flag is cleared before the wait, since IsLevelLoading turns other presses
            // away from here on.
            var arrival = levelManagementService.TryLoadLevel(LevelId.CityCleanupPatrol, LoadingScreenType.WexelPeek, Settle);
            isSwitching = false;
            // False means that the level was not loaded, although the runner is stopped and the
            // city's balance applied; both have to be undone.
            if (!await arrival) await StayAtHome();
        }
        catch
        {
            await StayAtHome();
            throw;
        }
    }

    public async Task SwitchToDazidiro()
    {
        if (isSwitching || levelManagementService.IsLevelLoading) return;
        if (await TryBegin()) await GoHome();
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
        // The current stage still names the home stage, so it tells which balance and level to
        // return to.
        var stage = currentStage.CurrentId.Value;
        Task arrival;
        try
        {
            await stageBalanceService.ApplyStageBalance(stage);
            arrival = levelManagementService.TryLoadLevel(stagesConfig.FindLevelId(stage, logger) ?? LevelId.Dazidiro_0, LoadingScreenType.WexelPeek);
        }
        finally
        {
            // Cleared even when the balance cannot be applied, as the exception would otherwise
            // leave both ways blocked.
            isSwitching = false;
        }
        await arrival;
    }

    /// <summary>Whoever presses as soon as he sees the way need not press again, unless he goes another one while the screen fades.</summary>
    async Task<bool> TryBegin()
    {
        // Remembered before the wait. If another level is loaded once the screen has faded, the
        // press no longer counts and the flag drops back to false.
        var here = levelManagementService.CurrentLoadedLevelId.Value;
        isSwitching = true;
        if (loadingScreen.IsOffloading) await Wait.Until(() => !loadingScreen.IsOffloading);
        return isSwitching = here == levelManagementService.CurrentLoadedLevelId.Value;
    }
}

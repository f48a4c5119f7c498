using Dazidiro.Frame;

namespace Dazidiro.Ui;

public interface IStageCompletionFlow
{
    /// <summary>Leaves the finished junkyard for the next one. After the last of all only the map opens.</summary>
    void Run();
}

/// <summary>The map shows the way, the next junkyard is built behind the loading screen, and somebody says hello there.</summary>
public sealed class StageCompletionFlow(
    StagesMapPanelController map, ICurrentStage currentStage, NextStageLoader nextStage, IPanelManagementService panels, IUserInputModel userInput,
    IBackButtonService backButton, ILoadingScreenModel loadingScreen, IGameCameraController camera, IInterstitialAdService commercials,
    ITutorialResolver tutorials, StageGreetings greetings) : IStageCompletionFlow
{
    public void Run() => ExecuteFlow().Forget();

    async Task ExecuteFlow()
    {
        using var silence = tutorials.HoldBack(); // the next junkyard may have one that begins at once
        var from = currentStage.CurrentId.Value;
        ToggleUserInputAndBackButton(false);
        try
        {
            panels.CloseAllPanels();
            map.Open();
            await Wait.Frames(1);
            if (nextStage.Next is not { } to) return;
            map.PrepareProgressToNextDazidiroAnimation(from);
            userInput.SetIsEnabled(true);
            await greetings.SayGoodbye(from);
            userInput.SetIsEnabled(false);

            await map.ShowProgressToNextDazidiroAnimation(from);
            await loadingScreen.ShowOrEnqueueLoadingScreen(LoadingScreenType.WexelPeek, nextStage.LoadNextStage);
            if (nextStage.Overview is { } overview) await camera.FocusOn(overview, CameraZoomLevel.Default, storeZoomBeforeFocus: false);
            await camera.Unfocus(restoreZoomBeforeFocus: false);
            await commercials.PlayAd(InterstitialAdLocation.OnDazidiroEnter);
            ToggleUserInputAndBackButton(true);
            await greetings.SayHello(to);
        }
        finally
        {
            ToggleUserInputAndBackButton(true);
        }
    }

    void ToggleUserInputAndBackButton(bool enabled)
    {
        userInput.SetIsEnabled(enabled);
        backButton.SetIsEnabled(enabled);
    }
}

/// <summary>What is said when a junkyard is entered or left, if anything.</summary>
public sealed class StageGreetings(IDazidiroMapSettingsProvider mapSettings, IDialogTriggerMonitoringModel dialogs)
{
    public Task SayHello(StageId stageId) => TryStartDialog(mapSettings.Get(stageId).DialogIdOnBeginning);
    public Task SayGoodbye(StageId stageId) => TryStartDialog(mapSettings.Get(stageId).DialogIdOnCompletion);

    Task TryStartDialog(int? dialogId) => dialogId is { } id ? dialogs.StartDialog(id) : Task.CompletedTask;
}

using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The way home from the patrol, which is closed as long as something moves that pays.</summary>
public interface ICityCleanupPatrolPanelModel
{
    void ReturnToDazidiro();
}

public sealed class CityCleanupPatrolPanelModel(
    ICityCleanupStageSwitchModel stageSwitch, ICityCleanupPatrolAnimationModel animation, IPanelManagementService panels, IBackButtonService backButton,
    ILoadingScreenModel loadingScreen, IRewardFeedbackModel rewardFeedback, IDisposer disposer)
    : ICityCleanupPatrolPanelModel, Engine.Composition.IInitializable
{
    readonly CancellationToken levelEnded = disposer.CreateCancellationTokenSource().Token;

    public void Initialize() => backButton.OnBackButtonPressed.Subscribe(() =>
    {
        if (!loadingScreen.IsOffloading && !panels.TryCloseTopMostPanel()) ReturnToDazidiro();
    }).AddTo(disposer);

    public void ReturnToDazidiro()
    {
        if (!animation.BlockInput.Value) stageSwitch.SwitchToDazidiro().Forget();
        else if (animation.BlockInputClickable.Value) ReturnWhenAllIsDone().Forget();
    }

    /// <summary>Who asks while the crew cleans need not ask again.</summary>
    async Task ReturnWhenAllIsDone()
    {
        await Wait.Until(() => !animation.BlockInput.Value && !rewardFeedback.IsProcessing, levelEnded);
        await stageSwitch.SwitchToDazidiro();
    }
}

/*
 * Leads the player from the patrol back home, by direct call or by the back button. The back
 * button closes the topmost panel if there is one and otherwise takes the same path as the direct
 * call, so both obey the animation's input block.
 */
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The way home from the patrol, which is closed as long as something moves that pays.</summary>
public interface ICityCleanupPatrolPanelModel
{
    void ReturnToDazidiro();
}

public sealed class CityCleanupPatrolPanelModel(
    ICityCleanupStageSwitchModel stageSwitch, ICityCleanupPatrolAnimationModel animation, IPanelManagementService panels, IBackButtonService backButton,
    ILoadingScreenModel loadingScreen, IDisposer disposer) : ICityCleanupPatrolPanelModel, Engine.Composition.IInitializable
{
    public void Initialize() => backButton.OnBackButtonPressed.Subscribe(() =>
    {
        // The loading check stands first, so that a press during offloading does not close a panel
        // either.
        if (!loadingScreen.IsOffloading && !panels.TryCloseTopMostPanel()) ReturnToDazidiro();
    }).AddTo(disposer);

    public void ReturnToDazidiro()
    {
        if (!animation.BlockInput.Value) stageSwitch.SwitchToDazidiro().Forget();
    }
}

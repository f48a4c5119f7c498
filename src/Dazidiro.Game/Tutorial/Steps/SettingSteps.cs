/*
 * Switches parts of the game on or off, or changes the speed of the simulation, and completes at
 * once. Scrolling and speed go back to normal with the tutorial's disposer. The steps for
 * features, the back button and user input register no such return, so a script that switches them
 * off has to switch them on again.
 */
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

public sealed class SetFeatureEnableTutorialStepData : BaseTutorialStepData
{
    public TogglableFeatureId FeatureId { get; set; }
    public bool Enable { get; set; }
}

public sealed class SetFeatureEnableStep(SetFeatureEnableTutorialStepData data, ITogglableFeatureCollectionModel features) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        features.GetTogglableFeature(data.FeatureId).SetIsEnabled(data.Enable);
        Complete();
    }
}

/// <summary>
/// Shared by the steps for the back button, user input and scrolling, which need nothing but on or
/// off.
/// </summary>
public sealed class SwitchTutorialStepData : BaseTutorialStepData
{
    public bool Enable { get; set; }
}

public sealed class SetBackButtonEnableStep(SwitchTutorialStepData data, IBackButtonService backButton) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        backButton.SetIsEnabled(data.Enable);
        Complete();
    }
}

public sealed class ToggleUserInputTutorialStep(SwitchTutorialStepData data, IUserInputModel userInput) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        userInput.SetIsEnabled(data.Enable);
        Complete();
    }
}

public sealed class ToggleScrollingTutorialStep(SwitchTutorialStepData data, IPanelScrollingModel scrolling) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        scrolling.SetIsEnabled(data.Enable);
        // Scrolling comes back on whatever it was before the step.
        data.Context.TutorialDisposer.OnDisposal(() => scrolling.SetIsEnabled(true));
        Complete();
    }
}

public sealed class SetSimulationTimeScaleTutorialStepData : BaseTutorialStepData
{
    public float SimulationTimeScale { get; set; } = 1;
}

/// <summary>The yard runs faster or slower, until the tutorial ends at the latest.</summary>
public sealed class SetSimulationTimeScaleTutorialStep(SetSimulationTimeScaleTutorialStepData data, EntityWorldRegistry entities) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        entities.Runner.SimulationTimeScale = data.SimulationTimeScale;
        // Goes back to 1, not to an earlier scale, and looks up the runner only at that moment.
        data.Context.TutorialDisposer.OnDisposal(() => entities.Runner.SimulationTimeScale = 1);
        Complete();
    }
}

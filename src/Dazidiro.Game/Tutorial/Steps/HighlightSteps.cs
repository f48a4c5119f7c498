/*
 * Puts a cut-out or a shine on the screen and takes it away again. Showing and hiding are separate
 * steps, so a highlight stays while the steps between them run. If the script never gets to the
 * hiding step, the tutorial's disposer clears the highlight.
 */
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

public sealed class ShowCutOutTutorialStepData : BaseTutorialStepData
{
    public CutOutLocation Location { get; set; }
}

public sealed class ShowCutOutTutorialStep(ShowCutOutTutorialStepData data, ITutorialCutOutModel cutOut) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        // Registered before ShowAt begins, so a tutorial that is stopped while that still runs is
        // cleaned up too.
        data.Context.TutorialDisposer.OnDisposal(cutOut.HideCutOut);
        Run(token => cutOut.ShowAt(data.Location, token));
    }
}

public sealed class HideCutOutTutorialStep(NoStepData data, ITutorialCutOutModel cutOut) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        cutOut.HideCutOut();
        Complete();
    }
}

public sealed class ButtonShineTutorialStepData : BaseTutorialStepData
{
    public ShineLocation Location { get; set; }
}

public sealed class ShowButtonShineTutorialStep(ButtonShineTutorialStepData data, TutorialButtonShine shine) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        data.Context.TutorialDisposer.OnDisposal(() => shine.Hide(data.Location));
        Run(token => shine.Show(data.Location, token));
    }
}

public sealed class HideButtonShineTutorialStep(ButtonShineTutorialStepData data, TutorialButtonShine shine) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        // The location has to be the one the showing step was given, since the shine is hidden by
        // location.
        shine.Hide(data.Location);
        Complete();
    }
}

/*
 * Shows a tutorial dialog, waits for it and turns its pages. Showing completes at once, so a
 * script puts a waiting step after it if the text has to be read first. The steps share the dialog
 * only through the model and its trigger, so a waiting step may start when the dialog is already
 * gone.
 */
using System.Reactive.Linq;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>Says the tutorial's next text. Its first page is on the screen when the next step begins.</summary>
public sealed class ShowDialogTutorialStep(NoStepData data, IUserInputModel userInput, ITutorialDialogModel dialogs, IDialogTrigger<TutorialId> trigger)
    : AbstractTutorialStep(data)
{
    public override void Start()
    {
        // Input may still be off from an earlier ToggleUserInputTutorialStep, so it comes on
        // before the text does.
        userInput.Enable();
        trigger.ShowDialog(data.TutorialId, dialogs.GetDialogIndex());
        Complete();
    }
}

public sealed class WaitForDialogTutorialStepData : BaseTutorialStepData
{
    /// <summary>Else only for the next page.</summary>
    public bool WaitForCompletion { get; set; } = true;
}

public sealed class WaitForDialogTutorialStep(WaitForDialogTutorialStepData data, IDialogModel<TutorialId> model, IDialogTrigger<TutorialId> trigger)
    : AbstractTutorialStep(data)
{
    public override void Start()
    {
        // Skip(1) drops the page that is showing now; the next change completes the step, even if
        // that change is the end of the dialog.
        if (!data.WaitForCompletion) CompleteOn(model.Dialog.Skip(1));
        else if (model.Dialog.Value is null) Complete(); // it was over before anybody could wait for it
        else CompleteOn(trigger.DialogCompleted);
    }
}

public sealed class WaitForTimedDialogWithArrowTutorialStepData : BaseTutorialStepData
{
    public ArrowLocation ArrowLocation { get; set; }
    public TutorialArrowAnimation TutorialArrowAnimation { get; set; }
    public float WaitTimeSeconds { get; set; }
}

/// <summary>Shows something for a while.</summary>
public sealed class WaitForTimedDialogWithArrowTutorialStep(
    WaitForTimedDialogWithArrowTutorialStepData data, IDialogModel<TutorialId> model, IDialogTrigger<TutorialId> trigger, ITutorialArrowModel arrow)
    : AbstractTutorialStep(data)
{
    public override void Start()
    {
        // Listens before the timer starts, so a dialog that ends early completes the step without
        // the rest of the wait.
        CompleteOn(trigger.DialogCompleted);
        Run(async token =>
        {
            await arrow.PointAt(data.ArrowLocation, id: null, token, data.TutorialArrowAnimation);
            await Wait.Seconds(data.WaitTimeSeconds, token);
            model.Continue();
        });
    }
}

public sealed class ContinueDialogTutorialStep(NoStepData data, IDialogModel<TutorialId> model) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        if (model.Dialog.Value is not null) model.Continue();
        Complete();
    }
}

using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Savegames;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>
/// While a tutorial runs the player can only do what it shows him, and nothing is saved: a second run finds the game as it
/// was before the first.
/// </summary>
public interface ITutorialModeModel
{
    IReadOnlyReactiveProperty<bool> IsActive { get; }

    /// <summary>No tutorial runs, and nobody has been let go just now.</summary>
    IReadOnlyReactiveProperty<bool> CanEnter { get; }

    void Enter(bool closeTopMostPanel);
    void Exit();

    /// <summary>Leaves it halfway. For some minutes no tutorial begins by itself.</summary>
    void LetGo();
}

public sealed class TutorialModeModel : ITutorialModeModel
{
    const int FramesUntilSaving = 2; // by then it counts as completed
    const double PeaceSeconds = 180;

    readonly ILogger logger;
    readonly IUserInputModel userInput;
    readonly ITutorialArrowModel arrow;
    readonly IPanelManagementService panels;
    readonly ITutorialDialogModel dialogs;
    readonly IBackButtonService backButton;
    readonly ISavegameStateModel saving;
    readonly ISavegameScheduler scheduler;
    readonly ICustomLifecycle savingSoon;
    readonly ITutorialCollectionPersistence tutorials;
    readonly ReactiveProperty<bool> isActive;
    readonly IDurationModel peace;
    bool isSavingSoon;

    public TutorialModeModel(
        ILogger logger, IUserInputModel userInput, ITutorialArrowModel arrow, IPanelManagementService panels, ITutorialDialogModel dialogs,
        IBackButtonService backButton, ISavegameStateModel saving, ISavegameScheduler scheduler, ICustomLifecycle savingSoon,
        ITutorialCollectionPersistence tutorials, IDurationFactory durations, IDispatcher dispatcher, IDisposer disposer)
    {
        (this.logger, this.userInput, this.arrow, this.panels, this.dialogs) = (logger, userInput, arrow, panels, dialogs);
        (this.backButton, this.saving, this.scheduler, this.savingSoon) = (backButton, saving, scheduler, savingSoon);
        this.tutorials = tutorials;
        isActive = new ReactiveProperty<bool>(false).AddTo(disposer);
        peace = durations.CreateInMemory(TimeBaseType.UnscaledTime, disposer);
        CanEnter = isActive.Negate().CombineUsingAnd(peace.IsActive.Negate()).ToReactiveProperty().AddTo(disposer);
        var isQuitting = false;
        dispatcher.OnAppQuit().Subscribe(_ => isQuitting = true).AddTo(disposer);
        // The level may end in the middle of it, or in the frames after it.
        disposer.OnDisposal(() =>
        {
            var isHalfway = isActive.Value;
            if (isHalfway) Release();
            // Saving begins with a save, and whoever quits halfway shall find the game as it was before.
            if (!saving.Enabled.Value && !(isHalfway && isQuitting)) saving.SetIsEnabled(true);
        });
    }

    public IReadOnlyReactiveProperty<bool> IsActive => isActive;
    public IReadOnlyReactiveProperty<bool> CanEnter { get; }

    public void Enter(bool closeTopMostPanel)
    {
        if (isActive.Value)
        {
            logger.Error("Attempted to enter TutorialMode when already active");
            return;
        }
        if (closeTopMostPanel) panels.TryCloseTopMostPanel();
        savingSoon.Reset();
        // Whoever quits halfway comes back to this moment, also if the last tutorial has ended only now.
        if (saving.Enabled.Value || isSavingSoon) scheduler.SaveAll();
        isSavingSoon = false;
        isActive.Value = true;
        saving.SetIsEnabled(false);
        userInput.Disable();
        dialogs.ResetDialogIndex();
        backButton.SetIsEnabled(false);
    }

    public void Exit()
    {
        if (!isActive.Value)
        {
            logger.Error("Attempted to exit TutorialMode when not active");
            return;
        }
        SaveSoon();
        Release();
        isActive.Value = false;
    }

    public void LetGo()
    {
        if (!isActive.Value) return;
        tutorials.HasLetGo = true;
        peace.ExtendBySeconds(PeaceSeconds);
        Exit();
    }

    void SaveSoon()
    {
        isSavingSoon = true;
        var frames = 0;
        MainThread.EveryUpdate.Subscribe(_ =>
        {
            if (++frames < FramesUntilSaving) return;
            savingSoon.Reset();
            isSavingSoon = false;
            saving.SetIsEnabled(true);
        }).AddTo(savingSoon);
    }

    void Release()
    {
        arrow.HideArrows();
        arrow.ForgetWay();
        userInput.Enable();
        dialogs.ResetDialogIndex();
        backButton.SetIsEnabled(true);
    }
}

/// <summary>Counts what was said in a tutorial, so that its next dialog step says the next text.</summary>
public interface ITutorialDialogModel
{
    int GetDialogIndex();
    void ResetDialogIndex();
}

public sealed class TutorialDialogModel : ITutorialDialogModel
{
    int dialogIndex;

    public int GetDialogIndex() => dialogIndex++;
    public void ResetDialogIndex() => dialogIndex = 0;
}

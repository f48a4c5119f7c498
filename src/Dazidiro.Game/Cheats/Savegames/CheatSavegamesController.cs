using System.Reactive.Concurrency;
using Dazidiro.Frame;
using Dazidiro.Savegames;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>Lets a tester play from a quick save, from one of the kept savegames or from the beginning.</summary>
public sealed class CheatSavegamesController(
    IViewFactory<CheatSavegamesView> viewFactory, IPanelControllerDependenciesProvider dependenciesProvider, CheatSavegamesConfig config,
    IDebugSavegamesModel model, Savegame savegame)
    : PanelController<CheatSavegamesView>(viewFactory, dependenciesProvider, OpenPanelType.OnTop, isViewFullScreen: false)
{
    const int QuickSaveSlot = 0;
    const double MessageSeconds = 2;

    readonly ICustomLifecycle messageLifecycle = CustomLifecycle.Create(dependenciesProvider.Disposer);

    protected override void InitializeView()
    {
        View.QuickSaveButton.OnClickAsObservable().Subscribe(QuickSave).AddTo(Disposer);
        View.QuickLoadButton.OnClickAsObservable().Subscribe(() => Load(() => model.QuickLoad(QuickSaveSlot))).AddTo(Disposer);
        View.ResetButton.OnClickAsObservable().Subscribe(model.LoadNewSavegame).AddTo(Disposer);
        View.Show(config.Savegames, chosen => Load(() => model.LoadSavegame(chosen.ReadText())));
    }

    /// <summary>If nothing comes of it, the player is told why, below this panel.</summary>
    void Load(Action load)
    {
        Close(skipTransition: true);
        load();
    }

    void QuickSave()
    {
        model.QuickSave(QuickSaveSlot, savegame);
        messageLifecycle.Reset();
        View.Message = "Quick Saved!";
        MainThread.UnscaledScheduler.Schedule(TimeSpan.FromSeconds(MessageSeconds), () => View.Message = null).AddTo(messageLifecycle);
    }
}

/*
 * Connects the buttons of the savegame panel to the debug model and writes the running game into
 * the folder that CheatSavegamesConfig searches. Loading closes the panel first and then hands the
 * savegame to the model; keeping a game writes a file, refreshes the config and fills the open
 * list again. While the controller lives, it also offers itself through a static property, so that
 * code without access to it can keep the game.
 */
using System.Reactive.Concurrency;
using System.Text;
using Dazidiro.App;
using Dazidiro.Frame;
using Dazidiro.Savegames;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

public interface ICheatSavegameFileFactory
{
    /// <summary>As one more of the kept savegames; the log says where it lies.</summary>
    void SaveCurrentGameToFile();
}

/// <summary>Lets a tester play from a quick save, from one of the kept savegames or from the beginning, and keep what he plays.</summary>
public sealed class CheatSavegamesController : PanelController<CheatSavegamesView>, ICheatSavegameFileFactory
{
    const int QuickSaveSlot = 0;
    const double MessageSeconds = 2;

    readonly CheatSavegamesConfig config;
    readonly IDebugSavegamesModel model;
    readonly Savegame savegame;
    readonly CurrentVersion currentVersion;
    readonly ILogger logger;
    readonly ICustomLifecycle messageLifecycle;

    public CheatSavegamesController(
        IViewFactory<CheatSavegamesView> viewFactory, IPanelControllerDependenciesProvider dependenciesProvider, CheatSavegamesConfig config,
        IDebugSavegamesModel model, Savegame savegame, CurrentVersion currentVersion, ILogger logger)
        : base(viewFactory, dependenciesProvider, OpenPanelType.OnTop, isViewFullScreen: false)
    {
        (this.config, this.model, this.savegame, this.currentVersion, this.logger) = (config, model, savegame, currentVersion, logger);
        // Holds the timer of the message now shown, apart from the controller's other
        // subscriptions, so that it can be dropped alone.
        messageLifecycle = CustomLifecycle.Create(dependenciesProvider.Disposer);
        SavegameFileFactory = this;
        // Without this the static property would keep handing out a disposed controller.
        dependenciesProvider.Disposer.OnDisposal(() => SavegameFileFactory = null);
    }

    /// <summary>For tools that outlive the savegame; null while none is played.</summary>
    public static ICheatSavegameFileFactory? SavegameFileFactory { get; private set; }

    public void SaveCurrentGameToFile()
    {
        var stage = savegame.Data.StageStateCollectionSavegame.LastStageId;
        // The stage id counts from 0 and the name from 1: stage 2 becomes "Junkyard 3".
        var name = stage.IsEventDazidiro() ? "Event" : $"Junkyard {(int)stage + 1}";
        // The folder is named after the version because the config parses that name back to sort
        // and group the list. CreateDirectory does nothing if the folder exists.
        var folder = Directory.CreateDirectory(Path.Combine(config.SavegamesPath, currentVersion.Version));
        var path = GetUniqueFileName(Path.Combine(folder.FullName, $"{name}, game.json"));
        SafeFile.Write(path, Encoding.UTF8.GetBytes(model.GetSavegameJson(savegame)));
        // Must follow the write, or the new file would be missing from the list.
        config.Refresh();
        logger.Log(LogLevel.Information, path);
    }

    protected override void InitializeView()
    {
        View.QuickSaveButton.OnClickAsObservable().Subscribe(QuickSave).AddTo(Disposer);
        View.QuickLoadButton.OnClickAsObservable().Subscribe(() => Load(() => model.QuickLoad(QuickSaveSlot))).AddTo(Disposer);
        View.ResetButton.OnClickAsObservable().Subscribe(model.LoadNewSavegame).AddTo(Disposer);
        View.CreateNewButton.OnClickAsObservable().Subscribe(() =>
        {
            SaveCurrentGameToFile();
            // Fills the list again from the refreshed config while the panel stays open.
            OnOpen();
            ShowMessage("Kept!");
        }).AddTo(Disposer);
    }

    /// <summary>
    /// The list is the one the config last read; opening does not search the disk. A file's text is
    /// read only once its button is clicked.
    /// </summary>
    protected override void OnOpen() => View.Show(config.Savegames, chosen => Load(() => model.LoadSavegame(chosen.ReadText())));

    /// <summary>If nothing comes of it, the player is told why, below this panel.</summary>
    void Load(Action load)
    {
        Close(skipTransition: true);
        load();
    }

    void QuickSave()
    {
        model.QuickSave(QuickSaveSlot, savegame);
        ShowMessage("Quick Saved!");
    }

    void ShowMessage(string message)
    {
        // Drops the timer of an earlier message. Otherwise a message shown 1.5 seconds after
        // another would vanish after half a second.
        messageLifecycle.Reset();
        View.Message = message;
        MainThread.UnscaledScheduler.Schedule(TimeSpan.FromSeconds(MessageSeconds), () => View.Message = null).AddTo(messageLifecycle);
    }

    static string GetUniqueFileName(string filePath)
    {
        for (var number = 1; ; number++)
        {
            // The number goes before the extension: "Junkyard 3, game.json" is tried as "Junkyard
            // 3, game 1.json", then "Junkyard 3, game 2.json", until a name is free.
            var path = Path.ChangeExtension(filePath, null) + $" {number}.json";
            if (!File.Exists(path)) return path;
        }
    }
}

/*
 * Provides three gallery entries, each with a method that builds a debug view and fills it with
 * made-up data. No controller stands behind them, so callbacks do nothing, except that the
 * console's options act on the Example object.
 */
using System.ComponentModel.DataAnnotations;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

sealed class CheatsGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("CheatSavegames", CheatSavegames),
        new("DebugConsole", DebugConsole),
        new("DebugUi", DebugUi),
    ];

    static DebugUiView DebugUi()
    {
        var view = new DebugUiView();
        // Switches on all four parts together, so that one picture shows them side by side.
        view.ForceOnlineSkippedIndicator.Active = view.PopupBlockedIndicator.Active = view.ForceProductionBackendIndicator.Active = view.Tools.Active = true;
        return view;
    }

    static CheatSavegamesView CheatSavegames()
    {
        var view = new CheatSavegamesView { Message = "Quick Saved!" };
        // Two versions among three savegames give two groups. The paths may stay empty because the
        // callback ignores the choice and no file is read.
        view.Show([new(new(1, 1), "Low Tide, first milestone", ""), new(new(1, 0), "A new game", ""), new(new(1, 0), "A rich game", "")], _ => { });
        return view;
    }

    static DebugConsoleView DebugConsole()
    {
        var options = CheatOption.Of(new Example());
        var visited = new ReactiveStack<string>();
        // The visited stack gets the same category that is shown as chosen below, so that both
        // agree.
        visited.Push(options[0].Category);
        var view = new DebugConsoleView(new CameraViewPool(), visited, (option, value) => option.Run(value), _ => { }, _ => { }, () => { }, () => { });
        view.ShowCategories([options[0].Category, "Another"], options[0].Category);
        view.ShowOptions(options);
        view.ShowLog([new(LogLevel.Error, "There is no truck 7 on the road"), new(LogLevel.Information, "Total memory to collect 24.2 MB.")]);
        return view;
    }

    /// <summary>
    /// Members of different shapes, to bring out the different controls of ConsoleOptionRow. The
    /// range of Slider ends at 10, well within the limit for a slider, while Number has no range.
    /// </summary>
    [ColorCategory("One of each", CategoryColors.Feature)]
    sealed class Example : ICheatContainer
    {
        public string Text { get; set; } = "A text";
        public double Number { get; set; } = 1250;
        [Range(0, 10)] public int Slider { get; set; } = 7;
        public bool Toggle { get; set; } = true;
        public StationType Choice { get; set; }
        public string Display => "Only to be read";
        public void Button() { }
    }
}

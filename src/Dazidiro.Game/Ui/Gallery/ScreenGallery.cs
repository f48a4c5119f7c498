using System.ComponentModel.DataAnnotations;
using Dazidiro.Cheats;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>The screens round the game: loading, trouble, tools.</summary>
sealed class ScreenGallery(UiTree tree) : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("LoadingScreen", () => LoadingScreen(LoadingScreenType.Launch)),
        new("LoadingScreen.Peek", () => LoadingScreen(LoadingScreenType.WexelPeek)),
        new("SavegameLoadingError", () => new SavegameLoadingErrorPanelView
        {
            Description = LocalizationService.ErrorTextMigrationErrorDuringSavegameLoading, OffersNewGame = true,
        }),
        new("CloseGameConfirm", () => new CloseGameConfirmPanelView()),
        new("Settings", () => new SettingsPanelView { PlayerIdText = "0.1.0r (1) 5d0f3c2a", Language = "Deutsch" }),
        new("LanguageSetting", () => new LanguageSettingPanelView { Selected = Language.English }),
        new("CheatSavegames", CheatSavegames),
        new("DebugConsole", DebugConsole),
    ];

    LoadingScreenView LoadingScreen(LoadingScreenType type)
    {
        var screen = new LoadingScreenView(tree);
        screen.Show(type).Forget();
        screen.SetProgress(0.9f);
        return screen;
    }

    static CheatSavegamesView CheatSavegames()
    {
        var view = new CheatSavegamesView { Message = "Quick Saved!" };
        view.Show([new(new(1, 1), "Low Tide, first milestone", ""), new(new(1, 0), "A new game", ""), new(new(1, 0), "A rich game", "")], _ => { });
        return view;
    }

    static DebugConsoleView DebugConsole()
    {
        var view = new DebugConsoleView((option, value) => option.Run(value), _ => { }, _ => { }, () => { });
        var options = CheatOption.Of(new Example());
        view.ShowCategories([options[0].Category, "Another"], options[0].Category);
        view.ShowOptions(options);
        view.ShowLog([new(LogLevel.Error, "There is no truck 7 on the road"), new(LogLevel.Information, "Total memory to collect 24.2 MB.")]);
        return view;
    }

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

/*
 * Lists screens by name, each with a function that builds it and fills it with sample data.
 * Nothing is built until that function is called, and each call makes a new screen. The loading
 * screens go through LoadingScreen, as they need the tree and have to be started after they are
 * made.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>The screens round the game: loading and trouble.</summary>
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
        new("GenericFeedback", () => new GenericFeedbackPanelView { Message = new(
            LocalizationService.Localize("Feedback.NotSaved.Title"), LocalizationService.Localize("Feedback.NotSaved"),
            PictureKeys.Speaker("Marga", "Shocked"), Callback: null) }),
        new("CloseGameConfirm", () => new CloseGameConfirmPanelView()),
        new("Settings", () => new SettingsPanelView { PlayerIdText = "0.1.0r (1) 5d0f3c2a", Language = "Deutsch" }),
        new("LanguageSetting", () => new LanguageSettingPanelView { Selected = Language.English }),
    ];

    LoadingScreenView LoadingScreen(LoadingScreenType type)
    {
        var screen = new LoadingScreenView(tree);
        // Not awaited, because an entry has to return its node at once; the progress is set
        // without waiting for the showing to finish.
        screen.Show(type).Forget();
        screen.SetProgress(0.9f);
        return screen;
    }
}

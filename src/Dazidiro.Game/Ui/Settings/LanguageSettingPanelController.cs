/*
 * Lets each language button set its language and reload the level, and marks the current language
 * at each opening.
 */
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>A new language builds the junkyard anew, with all its words.</summary>
public sealed class LanguageSettingPanelController(
    IViewFactory<LanguageSettingPanelView> viewFactory, IPanelControllerDependenciesProvider dependenciesProvider, ILanguageService languageService,
    ISceneManagementService scenes)
    : PanelController<LanguageSettingPanelView>(viewFactory, dependenciesProvider, OpenPanelType.OnTop, isViewFullScreen: false)
{
    protected override void InitializeView()
    {
        foreach (var (language, button) in View.LanguageButtonMapping)
            button.OnClickAsObservable().Subscribe(() =>
            {
                // Set before the reload, because views built anew take texts in their
                // constructors, as the language panel does with its title.
                languageService.SetLanguage(language);
                scenes.ReloadLevel().Forget();
            }).AddTo(Disposer);
    }

    protected override void OnOpen() => View.Selected = languageService.CurrentLanguage.Value;
}

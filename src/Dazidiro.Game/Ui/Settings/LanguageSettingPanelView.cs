/*
 * Shows a grid with one button for each available language, labelled in that language. The
 * constructor builds the buttons and keeps them by language, so that the controller can subscribe
 * to their clicks and Selected can colour them.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public sealed class LanguageSettingPanelView : PopupView
{
    public LanguageSettingPanelView() : base(LocalizationService.Localize("Panel.Settings.Language"))
    {
        // The languages must be distinct, as a repeated key throws, and each needs a name in
        // NameOf, which throws as well.
        LanguageButtonMapping = LocalizationService.AvailableLanguages.ToDictionary(language =>
            language, language => new PushButton(NameOf(language), ButtonStyle.Gray) { Name = language.ToString() });
        Frame.Body.Add(new Grid { Spacing = new(UiStyle.Gap), Children = { LanguageButtonMapping.Values } });
    }

    public IReadOnlyDictionary<Language, PushButton> LanguageButtonMapping { get; }

    /// <summary>
    /// Goes over all buttons, so the one marked before turns gray again without being remembered. A
    /// language that has no button leaves them all gray.
    /// </summary>
    public Language Selected
    {
        set
        {
            foreach (var (language, button) in LanguageButtonMapping) button.Face.ButtonStyle = language == value ? ButtonStyle.Green : ButtonStyle.Gray;
        }
    }

    /// <summary>As its speakers call it, so that everybody finds back.</summary>
    public static string NameOf(Language language) => language switch
    {
        Language.English => "English",
        Language.German => "Deutsch",
        Language.French => "Français",
        Language.SpanishLatam => "Español (LatAm)",
        Language.Spanish => "Español (España)",
        Language.Japanese => "日本語",
        Language.Korean => "한국어",
        Language.PortugueseLatam => "Português (Brasil)",
        Language.Russian => "Русский",
        Language.Italian => "Italiano",
        Language.Czech => "Čeština",
        Language.ChineseTraditional => "繁體中文",
        Language.Polish => "Polski",
        Language.Ukrainian => "Українська",
        Language.Dutch => "Nederlands",
        Language.Danish => "Dansk",
        _ => throw new IncompleteEnumHandlerException<Language>(language),
    };
}

/*
 * Gives testers switches for the localization. Most members only forward to the language service,
 * the static LocalizationService, the cycling service or the debug prefs, so the state lives
 * there. Language alone is kept here, until StoreLanguage passes it on.
 */
using System.ComponentModel;
using System.ComponentModel.DataAnnotations;

namespace Dazidiro.Common;

[Category("Localization")]
public sealed class LocalizationCheatContainer(
    ILanguageService languageService, ICheatLocalizationLanguageCyclingService cycling, IDebugPlayerPrefs debugPlayerPrefs) : ICheatContainer
{
    /// <summary>
    /// Read once, when the container is made. It does not follow later changes, so after a rotation
    /// it can differ from the language on the screen.
    /// </summary>
    [Sort(10)] public Language Language { get; set; } = languageService.CurrentLanguage.Value;
    [Sort(11), DisplayName("Set Language in PlayerPrefs")] public void StoreLanguage() => languageService.SetLanguage(Language);

    [Sort(20), DisplayName("Hide Localized Terms")] public void HideLocalizedTerms() => LocalizationService.SetIsEnabled(false);
    [Sort(21), DisplayName("Show Localized Terms")] public void ShowLocalizedTerms() => LocalizationService.SetIsEnabled(true);
    [Sort(22), DisplayName("Enable Use Longest Terms")] public void EnableLongestTerms() => LocalizationService.SetUseLongestTerm(true);
    [Sort(23), DisplayName("Disable Use Longest Terms")] public void DisableLongestTerms() => LocalizationService.SetUseLongestTerm(false);

    // What the pseudo-language leaves in plain English is not localized.
    [Sort(24)] public void ShowLocalizedTargetsHighlight() => LocalizationService.UsePseudoLanguage = true;
    [Sort(25)] public void HideLocalizedTargetsHighlight() => LocalizationService.UsePseudoLanguage = false;

    /// <summary>
    /// The attribute only describes the range; the setter passes on whatever it gets. A rotation
    /// that is running takes the new value with its next countdown.
    /// </summary>
    [Sort(30), Range(0.1, 10)]
    public float SecondsPerCycle
    {
        get => cycling.SecondsPerChange;
        set => cycling.SecondsPerChange = value;
    }

    /// <summary>
    /// Enabling it again during a rotation begins a new countdown.
    /// </summary>
    [Sort(31), DisplayName("Enable Terms Rotation")] public void EnableLanguageCycling() => cycling.SetRotation(true);
    /// <summary>
    /// The language that was reached last stays; the earlier one does not come back.
    /// </summary>
    [Sort(32), DisplayName("Disable Terms Rotation")] public void DisableLanguageCycling() => cycling.SetRotation(false);

    [Sort(33), DisplayName("Enable Formatted Texts Live Retranslation")]
    public bool EnableFormattedTextsLiveRetranslation
    {
        get => debugPlayerPrefs.EnableFormattedTextsLiveRetranslation;
        set => debugPlayerPrefs.EnableFormattedTextsLiveRetranslation = value;
    }
}

using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Reactive.Disposables;
using System.Reactive.Linq;

namespace Dazidiro.Common;

/// <summary>
/// Turns the key of a term into the text that the player reads. Everybody calls it directly; one for the process.
/// The ready-made texts of the game stand in the files beside this one.
/// </summary>
public static partial class LocalizationService
{
    /// <summary>Seconds with up to two decimals.</summary>
    public const string TimeFormat = "{0:0.##}";

    static readonly HashSet<string> Reported = [];
    static readonly Dictionary<string, Language> longestTermLanguageCache = [];
    static ILanguageService? languageService;
    static ILocalizationData localizationData = new LocalizationImporter();
    static IDebugPlayerPrefs? debugPlayerPrefs;
    static bool isEnabled = true, useLongestTerm;

    /// <summary>The stage whose currencies the texts name and show.</summary>
    public static StageId CurrentStageId { get; set; } = StageId.Shared;

    public static Language Language => languageService?.CurrentLanguage.Value ?? DefaultLanguage;

    /// <summary>As long as no game runs.</summary>
    public static Language DefaultLanguage { get; set; }

    /// <summary>Those that the game can speak.</summary>
    public static IEnumerable<Language> AvailableLanguages => EnumHelper<Language>.Iterator.Where(TermTables.CanShow);

    /// <summary>How numbers are written in the current language.</summary>
    public static CultureInfo Culture => LanguageCulture.Of(Language);

    public static void Initialize(ILanguageService languageService, ILocalizationData localizationData, IDebugPlayerPrefs debugPlayerPrefs)
    {
        LocalizationService.languageService = languageService;
        LocalizationService.localizationData = localizationData;
        LocalizationService.debugPlayerPrefs = debugPlayerPrefs;
    }

    /// <summary>A fresh start for the next game in this process.</summary>
    internal static void Reset()
    {
        languageService = null;
        debugPlayerPrefs = null;
        localizationData = new LocalizationImporter();
        isEnabled = true;
        useLongestTerm = UsePseudoLanguage = false;
        DefaultLanguage = Language.English;
        CurrentStageId = StageId.Shared;
        longestTermLanguageCache.Clear();
        Reported.Clear();
    }

    /// <summary>Without texts every term is empty, so that a screen shows what is not localized.</summary>
    public static void SetIsEnabled(bool isEnabled) => LocalizationService.isEnabled = isEnabled;

    /// <summary>Shows each term in the language in which it is longest, for the layout of screens.</summary>
    public static void SetUseLongestTerm(bool useLongestTerm) => LocalizationService.useLongestTerm = useLongestTerm;

    /// <summary>Makes every term 40 % longer, with letters that no English text has: for layouts before there are translations.</summary>
    public static bool UsePseudoLanguage { get; set; }

    /// <summary>The text in the current language; the key itself when there is no such term.</summary>
    public static string Localize(string key, params object?[] formatValues) => GetTerm(key, formatValues);

    /// <inheritdoc cref="Localize"/>
    public static string GetTerm(string key, params object?[] formatValues) =>
        isEnabled && useLongestTerm ? GetLongestTerm(key, formatValues) : GetTermForLanguage(Language, key, formatValues);

    public static string GetTermForLanguage(Language language, string key, params object?[] formatValues) =>
        isEnabled ? GetTerm(language, key, formatValues) : "";

    public static string GetTerm(Language language, string key, params object?[] formatValues)
    {
        if (localizationData.GetTerm(language, key) is { } term) return Format(language, key, term, formatValues);
        ReportOnce(key, new KeyNotFoundException($"There is no text for {key}"));
        return key;
    }

    public static bool TryGetTerm(string key, [NotNullWhen(true)] out string? term, params object?[] formatValues)
    {
        term = "";
        return !isEnabled || TryGetTerm(Language, key, out term, formatValues);
    }

    public static bool TryGetTerm(Language language, string key, [NotNullWhen(true)] out string? translation, params object?[] formatValues)
    {
        if (!localizationData.TryGetTerm(language, key, out translation)) return false;
        translation = Format(language, key, translation, formatValues);
        return true;
    }

    /// <summary>The language is chosen once for a key, with the values of the first call.</summary>
    public static string GetLongestTerm(string key, params object?[] formatValues)
    {
        if (!longestTermLanguageCache.TryGetValue(key, out var longest))
            longestTermLanguageCache[key] = longest = EnumHelper<Language>.Iterator.MaxBy(language => GetTerm(language, key, formatValues).Length);
        return GetTerm(longest, key, formatValues);
    }

    /// <summary>A text that follows the language until the scope ends.</summary>
    public static IReadOnlyReactiveProperty<string> Synchronise(Func<string> term, IDisposer disposer) =>
        (languageService?.CurrentLanguage.Select(_ => term()) ?? Observable.Return(term())).ToReactiveProperty().AddTo(disposer);

    /// <summary>Runs now, and again whenever the language changes.</summary>
    internal static IDisposable FollowLanguage(Action action)
    {
        if (languageService is not null && debugPlayerPrefs is { EnableFormattedTextsLiveRetranslation: true })
            return languageService.CurrentLanguage.Subscribe(_ => action());
        action();
        return Disposable.Empty;
    }

    public static string LoadingDots() => GetTerm("Label.Loading") + "...";

    static string Format(Language language, string key, string term, object?[] values)
    {
        if (UsePseudoLanguage) term = PseudoLanguage.Stretch(term);
        try
        {
            return string.Format(LanguageCulture.Of(language), term, values);
        }
        catch (FormatException e)
        {
            ReportOnce(key, new FormatException($"The text for {key} in {language} does not fit its {values.Length} values: {term}", e));
            return term;
        }
    }

    // Texts that are localized already pass through here too. They are no keys: keys have dots and no blanks.
    static void ReportOnce(string key, Exception e)
    {
        if (key.Contains('.') && !key.Contains(' ') && Reported.Add(key)) MainThread.Report(e);
    }
}

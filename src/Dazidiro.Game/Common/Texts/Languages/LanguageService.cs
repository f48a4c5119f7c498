/*
 * Settles the language at the start and publishes each later change through CurrentLanguage. The
 * constructor takes the stored choice if it is a member of the enum, else the system's language,
 * else English; SetLanguage then passes it to the fonts, the subscribers and the player's prefs.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Common;

public sealed class LanguageService : ILanguageService
{
    // Latin America where a code stands for two of our languages: players of the others choose theirs.
    static readonly Dictionary<string, Language> SystemLanguages = new()
    {
        ["zh"] = Language.ChineseTraditional,
        ["cs"] = Language.Czech,
        ["da"] = Language.Danish,
        ["nl"] = Language.Dutch,
        ["en"] = Language.English,
        ["fr"] = Language.French,
        ["de"] = Language.German,
        ["it"] = Language.Italian,
        ["ja"] = Language.Japanese,
        ["ko"] = Language.Korean,
        ["pl"] = Language.Polish,
        ["pt"] = Language.PortugueseLatam,
        ["ru"] = Language.Russian,
        ["es"] = Language.SpanishLatam,
        ["uk"] = Language.Ukrainian,
    };

    readonly IPlayerPrefs playerPrefs;
    readonly ISystemLanguage systemLanguage;
    readonly ReactiveProperty<Language> currentLanguage;

    public LanguageService(IPlayerPrefs playerPrefs, ISystemLanguage systemLanguage, IDisposer disposer)
    {
        this.playerPrefs = playerPrefs;
        this.systemLanguage = systemLanguage;
        // English holds until SetLanguage is called, and stays if the check below fails.
        currentLanguage = new ReactiveProperty<Language>(DefaultLanguage).AddTo(disposer);

        var language = (Language)playerPrefs.Language;
        // Only the part before the hyphen counts: "pt_BR" becomes "pt-BR", then "pt", and so
        // PortugueseLatam. A code that is not listed gives English.
        if (!Enum.IsDefined(language)) language = SystemLanguages.GetValueOrDefault(GetDeviceIsoLanguageCode().Split('-')[0], DefaultLanguage);
        if (TermTables.CanShow(language)) SetLanguage(language); // else English for today: the choice waits until it can be shown
    }

    public Language DefaultLanguage => Language.English;
    public IReadOnlyReactiveProperty<Language> CurrentLanguage => currentLanguage;

    public void SetLanguage(Language language)
    {
        // The font comes before the value, because subscribers set their texts anew while the
        // value is being assigned.
        FontMetrics.Prefer(language.ToString());
        currentLanguage.Value = language;
        playerPrefs.Language = (int)language;
    }

    public string GetDeviceIsoLanguageCode() => systemLanguage.Tag.Replace('_', '-');
}
